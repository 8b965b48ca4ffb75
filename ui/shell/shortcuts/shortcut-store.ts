/*
 * Joins the table of default shortcuts with the keys that the user chose, and keeps that choice in
 * the browser storage. Each change goes the same way: the overrides are drawn from the present
 * list, altered, resolved into a whole new list, then stored and published. Key handlers ask
 * matchesShortcut, which reads the list afresh at each press.
 */
import { create } from 'zustand';
import { readStoredJson, removeStored, writeStoredJson } from '../browser-storage.ts';
import { type KeyStroke, keyComboFromEvent } from './key-text.ts';
import { type ShortcutDefinition, type ShortcutId, ShortcutTable } from './shortcut-table.ts';

const storageKey = 'tolvix-shortcuts';

/**
 * The values are unknown because they come from storage; resolveShortcutKeys takes only texts that
 * aren't empty.
 */
type ShortcutOverrides = Readonly<Record<string, unknown>>;

/** A default key that the user gave to another action no longer works for its own. */
export function resolveShortcutKeys(overrides: ShortcutOverrides): ShortcutDefinition[] {
  const shortcuts = ShortcutTable.map((shortcut) => {
    const override = overrides[shortcut.id];
    return {
      ...shortcut,
      currentKey: typeof override === 'string' && override ? override : shortcut.defaultKey,
    };
  });
  const isDefault = ({ currentKey, defaultKey }: ShortcutDefinition) => currentKey === defaultKey;
  // Only keys that differ from their own default can push another action aside.
  const taken = shortcuts
    .filter((shortcut) => !isDefault(shortcut))
    .map(({ currentKey }) => currentKey.toLowerCase());
  // An action of the menu keeps its key even when the user gave the same one to another action.
  return shortcuts.map((shortcut) =>
    shortcut.editable && isDefault(shortcut) && taken.includes(shortcut.currentKey.toLowerCase())
      ? { ...shortcut, currentKey: '' }
      : shortcut,
  );
}

export function shortcutOverridesOf(shortcuts: readonly ShortcutDefinition[]): Record<string, string> {
  // A key that was taken away is empty and isn't stored. It is worked out anew each time, so it
  // comes back once the other action lets go of it.
  const changed = shortcuts.filter(({ currentKey, defaultKey }) => currentKey && currentKey !== defaultKey);
  return Object.fromEntries(changed.map(({ id, currentKey }) => [id, currentKey]));
}

function storedOverrides(): ShortcutOverrides {
  const stored = readStoredJson(storageKey);
  return typeof stored === 'object' && stored !== null ? (stored as ShortcutOverrides) : {};
}

interface ShortcutState {
  readonly shortcuts: readonly ShortcutDefinition[];
  getShortcut(id: ShortcutId): ShortcutDefinition | undefined;
  updateShortcut(id: ShortcutId, keyText: string): void;
  resetShortcut(id: ShortcutId): void;
  resetAll(): void;
}

/** The keyboard shortcuts with the user's own keys. */
export const ShortcutStore = create<ShortcutState>()((set, get) => {
  const change = (overrides: ShortcutOverrides) => {
    const shortcuts = resolveShortcutKeys(overrides);
    writeStoredJson(storageKey, shortcutOverridesOf(shortcuts));
    set({ shortcuts });
  };
  return {
    shortcuts: resolveShortcutKeys(storedOverrides()),
    getShortcut: (id) => get().shortcuts.find((shortcut) => shortcut.id === id),
    // An empty text counts as no override, so the action falls back to its default.
    updateShortcut: (id, keyText) => change({ ...shortcutOverridesOf(get().shortcuts), [id]: keyText }),
    resetShortcut(id) {
      const { [id]: _dropped, ...others } = shortcutOverridesOf(get().shortcuts);
      change(others);
    },
    resetAll() {
      removeStored(storageKey);
      set({ shortcuts: resolveShortcutKeys({}) });
    },
  };
});

/**
 * The texts are compared whole, without regard to case. The modifiers must therefore stand in the
 * order that keyComboFromEvent writes: Cmd, Ctrl, Alt, Shift.
 */
export function matchesShortcut(stroke: KeyStroke, id: ShortcutId, onMac: boolean): boolean {
  const currentKey = ShortcutStore.getState().getShortcut(id)?.currentKey;
  if (!currentKey) return false;
  return keyComboFromEvent(stroke, onMac)?.toLowerCase() === currentKey.toLowerCase();
}
