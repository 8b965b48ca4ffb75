import { ShortcutStore } from '../../shell/shortcuts/shortcut-store.ts';
import type { ShortcutId } from '../../shell/shortcuts/shortcut-table.ts';

/** The empty text when the action has no key. */
export function currentShortcutKey(id: ShortcutId): string {
  return ShortcutStore.getState().getShortcut(id)?.currentKey ?? '';
}

export function withShortcutHint(label: string, key: string): string {
  return key ? `${label} (${key})` : label;
}
