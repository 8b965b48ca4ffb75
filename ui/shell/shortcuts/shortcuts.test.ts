/*
 * Checks how key presses become text, how the user's own keys displace defaults, and which keys
 * the modifier rules refuse. The modules are loaded anew for each platform, after the globals they
 * read have been replaced. What they store goes into a map that outlives such a reload, so a
 * second load within one test acts as a restart of the app.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { KeyStroke } from './key-text.ts';

const stored = new Map<string, string>();

async function shortcutsOn(platform: 'linux' | 'darwin') {
  // The default keys are settled while the table loads. Without the reset, the platform of the
  // first load would hold for the later tests too.
  vi.resetModules();
  vi.stubGlobal('api', { system: { isMac: platform === 'darwin', isMas: false, platform } });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
    removeItem: (key: string) => stored.delete(key),
  });
  return {
    ...(await import('./shortcut-store.ts')),
    ...(await import('./key-text.ts')),
    ...(await import('./modifier-rules.ts')),
  };
}

/** "Ctrl+Shift+k" as the keyboard event that it causes. */
function stroke(text: string): KeyStroke {
  // The last part is the key, and modifiers have the browser's names, "Meta" rather than "Cmd".
  // "Shift+Shift" is thus the Shift key itself, pressed.
  const parts = text.split('+');
  return {
    key: parts.at(-1) ?? '',
    metaKey: parts.includes('Meta'),
    ctrlKey: parts.includes('Ctrl'),
    altKey: parts.includes('Alt'),
    shiftKey: parts.includes('Shift'),
  };
}

beforeEach(() => stored.clear());

// Meta has a name only on macOS, where it comes first; on Linux it is dropped from the text.
test.each([
  ['linux', 'a', undefined],
  ['linux', 'Shift+Shift', undefined],
  ['linux', 'Tab', 'Tab'],
  ['linux', 'Ctrl+Shift+Tab', 'Ctrl+Shift+Tab'],
  ['linux', 'Ctrl+Meta+k', 'Ctrl+K'],
  ['darwin', 'Ctrl+Meta+k', 'Cmd+Ctrl+K'],
  ['linux', 'Alt+ ', 'Alt+Space'],
] as const)('on %s the keys %s read %s', async (platform, keys, expected) => {
  const { keyComboFromEvent } = await shortcutsOn(platform);
  expect(keyComboFromEvent(stroke(keys), platform === 'darwin')).toBe(expected);
});

describe("the user's own keys", () => {
  test('take a default away from its action, last, and give it back', async () => {
    const { ShortcutStore, matchesShortcut } = await shortcutsOn('linux');
    const { updateShortcut, resetShortcut, getShortcut } = ShortcutStore.getState();
    // In lower case on purpose: it must still displace the default "Ctrl+B" and match the key
    // press.
    updateShortcut('quick-connect', 'ctrl+b');
    expect(getShortcut('toggle-sidebar')?.currentKey).toBe('');
    expect(matchesShortcut(stroke('Ctrl+b'), 'quick-connect', false)).toBe(true);
    expect(matchesShortcut(stroke('Ctrl+b'), 'toggle-sidebar', false)).toBe(false);

    // The new store knows only what was written, the one override, and must find again that the
    // sidebar lost its key.
    const { ShortcutStore: afterRestart } = await shortcutsOn('linux');
    expect(afterRestart.getState().getShortcut('toggle-sidebar')?.currentKey).toBe('');
    resetShortcut('quick-connect');
    expect(getShortcut('toggle-sidebar')?.currentKey).toBe('Ctrl+B');
    // No key differs from its default any more, so there is nothing left to store.
    expect(stored.get('tolvix-shortcuts')).toBe('{}');
  });

  test('never silence a command of the menu', async () => {
    const { ShortcutStore } = await shortcutsOn('linux');
    ShortcutStore.getState().updateShortcut('quick-connect', 'Ctrl+N');
    expect(ShortcutStore.getState().getShortcut('new-connection')?.currentKey).toBe('Ctrl+N');
  });

  test('fall back to the defaults when what is stored makes no sense', async () => {
    // The closing brace is missing, so the text isn't JSON at all.
    stored.set('tolvix-shortcuts', '{"quick-connect": 7, "gone": "Ctrl+B"');
    const { ShortcutStore } = await shortcutsOn('darwin');
    expect(ShortcutStore.getState().getShortcut('quick-connect')?.currentKey).toBe('Cmd+K');
  });
});

// True means that the key would never reach the action. Elsewhere than on macOS "Cmd" counts for
// nothing, so "Cmd+D" has no modifier there; "next-tab" has no rule to break.
test.each([
  ['toggle-sidebar', 'Ctrl+B', true, false],
  ['toggle-sidebar', 'Alt+B', true, true],
  ['split-vertical', 'Cmd+D', false, true],
  ['split-vertical', 'Ctrl+D', true, true],
  ['split-vertical', 'Ctrl+Shift+D', true, false],
  ['next-tab', 'Ctrl+D', false, false],
] as const)('%s by %s is out of reach on macOS: %s, elsewhere: %s', async (id, key, onMac, elsewhere) => {
  const { violatesShortcutModifierRule } = await shortcutsOn('linux');
  expect(violatesShortcutModifierRule(id, key, true)).toBe(onMac);
  expect(violatesShortcutModifierRule(id, key, false)).toBe(elsewhere);
});

test('a shortcut is shown in the order of its platform', async () => {
  const { parseShortcut } = await shortcutsOn('darwin');
  expect(parseShortcut('Cmd+Shift+K', true)).toEqual({ modifiers: ['Shift', 'Cmd'], keys: ['K'] });
  // The key after the separator is the plus sign itself.
  expect(parseShortcut('Ctrl++', false)).toEqual({ modifiers: ['Ctrl'], keys: ['+'] });
  expect(parseShortcut('', false)).toEqual({ modifiers: [], keys: [] });
});
