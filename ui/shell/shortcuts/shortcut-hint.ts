import { ShortcutStore } from './shortcut-store.ts';
import type { ShortcutId } from './shortcut-table.ts';

/** The empty text when the action has no key. */
export function currentShortcutKey(id: ShortcutId): string {
  return ShortcutStore.getState().getShortcut(id)?.currentKey ?? '';
}

export function withShortcutHint(label: string, key: string): string {
  return key ? `${label} (${key})` : label;
}
