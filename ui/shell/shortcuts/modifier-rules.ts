import type { KeyStroke } from './key-text.ts';
import type { ShortcutId } from './shortcut-table.ts';

/**
 * Keys that the remote shell needs must reach it: on macOS everything with Ctrl, elsewhere what Ctrl alone
 * does in a terminal.
 */
type Modifiers = Omit<KeyStroke, 'key'>;

export const splitShortcutIds: readonly ShortcutId[] = ['split-horizontal', 'split-vertical'];

export function hasSidebarModifiers({ metaKey, ctrlKey }: Modifiers, onMac: boolean): boolean {
  return onMac ? metaKey && !ctrlKey : metaKey || ctrlKey;
}

export function hasSplitModifiers(modifiers: Modifiers, onMac: boolean): boolean {
  if (onMac) return hasSidebarModifiers(modifiers, onMac);
  return modifiers.ctrlKey && modifiers.shiftKey && !modifiers.altKey && !modifiers.metaKey;
}

/** Whether a key would never reach the action, because it breaks the action's rule. */
export function violatesShortcutModifierRule(id: ShortcutId, keyText: string, onMac: boolean): boolean {
  const isSplit = splitShortcutIds.includes(id);
  if (!keyText || (!isSplit && id !== 'toggle-sidebar')) return false;
  const parts = keyText.toLowerCase().split('+');
  const modifiers = {
    metaKey: onMac && parts.includes('cmd'),
    ctrlKey: parts.includes('ctrl'),
    altKey: parts.includes('alt'),
    shiftKey: parts.includes('shift'),
  };
  return !(isSplit ? hasSplitModifiers : hasSidebarModifiers)(modifiers, onMac);
}
