/*
 * Checks the key filter, the wrapping of pasted text and the tracking of Option keys without a
 * real keyboard or terminal. Key presses are built from short texts, and the filter is judged by
 * its answer and by its calls to the given actions. It is imported inside the tests, so that it
 * first loads when the stubs for api and localStorage are in place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { KeyPress } from './clipboard-chord.ts';
import { normalizeOptionAsMeta, OptionKeys } from './option-as-meta.ts';
import { wrapBracketedPaste } from './wrap-bracketed-paste.ts';

beforeEach(() => {
  vi.stubGlobal('api', { system: { isMac: false, isMas: false } });
  vi.stubGlobal('localStorage', { getItem: () => null });
});

/** "Ctrl+Shift+c", or "Ctrl+м/KeyV" where the key's place isn't its letter's. */
function press(text: string): KeyPress {
  // "Ctrl+м/KeyV" gives the key "м" and the code "KeyV"; without a slash the code is empty. As
  // keyCode stays 0, a letter that isn't Latin is recognized by its code alone.
  const [chord = '', code = ''] = text.split('/');
  const parts = chord.split('+');
  return {
    type: 'keydown',
    key: parts.at(-1) ?? '',
    code,
    keyCode: 0,
    ctrlKey: parts.includes('Ctrl'),
    metaKey: parts.includes('Meta'),
    altKey: parts.includes('Alt'),
    shiftKey: parts.includes('Shift'),
  };
}

// "é" is a Latin letter, so the V place of its key doesn't make it a paste, while the Cyrillic "м"
// at that place does. Ctrl with Alt goes to the session before any clipboard chord is looked for.
test.each([
  // keys, system, with a selection, to the session?, copies?
  ['Ctrl+c', 'linux', true, false, true],
  ['Ctrl+c', 'linux', false, true, true],
  ['Ctrl+Shift+c', 'linux', false, false, true],
  ['Ctrl+с/KeyC', 'linux', true, false, true],
  ['Ctrl+v', 'linux', false, false, false],
  ['Ctrl+м/KeyV', 'linux', false, false, false],
  ['Ctrl+é/KeyV', 'linux', false, true, false],
  ['Ctrl+Alt+v', 'linux', true, true, false],
  ['Ctrl+f', 'linux', false, true, false],
  ['Ctrl+Tab', 'linux', false, false, false],
  ['Ctrl+3/Digit3', 'linux', false, false, false],
  ['Ctrl+Shift+3/Digit3', 'linux', false, true, false],
  ['Ctrl+c', 'mac', true, true, false],
  ['Ctrl+v', 'mac', true, true, false],
  ['Ctrl+3/Digit3', 'mac', false, true, false],
  ['Meta+c', 'mac', true, false, true],
  ['Meta+м/KeyV', 'mac', false, false, false],
] as const)('%s on %s, selection: %s', async (keys, system, hasSelection, reachesSession, copies) => {
  const { filterTerminalKey } = await import('./filter-terminal-key.ts');
  const copySelection = vi.fn(() => hasSelection);
  const actions = { acceptSuggestion: () => false, copySelection };
  expect(filterTerminalKey(press(keys), system === 'mac', actions)).toBe(reachesSession);
  // Counts attempts, not successful copies: Ctrl+c without a selection still calls copySelection,
  // whose false answer lets the key through.
  expect(copySelection).toHaveBeenCalledTimes(copies ? 1 : 0);
});

test('the right arrow accepts a suggestion, and moves when there is none', async () => {
  const { filterTerminalKey } = await import('./filter-terminal-key.ts');
  const actions = { acceptSuggestion: () => true, copySelection: () => false };
  expect(filterTerminalKey(press('ArrowRight'), false, actions)).toBe(false);
  // With a modifier the suggestion isn't even asked for, so the key reaches the session.
  expect(filterTerminalKey(press('Shift+ArrowRight'), false, actions)).toBe(true);
  expect(filterTerminalKey(press('End'), false, { ...actions, acceptSuggestion: () => false })).toBe(true);
});

test('pasted text can neither leave its brackets nor keep foreign line ends', () => {
  expect(wrapBracketedPaste('a\r\nb\nc', false)).toBe('a\rb\rc');
  // Taking out the inner end mark joins the text around it into another one, so a single pass
  // wouldn't be enough.
  expect(wrapBracketedPaste('a\x1b[20\x1b[201~1~rm\n', true)).toBe('\x1b[200~arm\r\x1b[201~');
});

test('one Option key can be Meta while the other types characters', () => {
  const keys = new OptionKeys();
  const isMeta = () => (['left', 'right', 'both', 'off'] as const).filter((setting) => keys.isMeta(setting));
  keys.follow({ type: 'keydown', code: 'AltLeft', altKey: true });
  expect(isMeta()).toEqual(['left', 'both']);
  keys.follow({ type: 'keyup', code: 'AltLeft', altKey: false });
  keys.follow({ type: 'keydown', code: 'AltRight', altKey: true });
  expect(isMeta()).toEqual(['right', 'both']);
  // Another key pressed without Alt shows that the Option key was let go unnoticed, so both sides
  // count as released; "both" doesn't depend on them.
  keys.follow({ type: 'keydown', code: 'KeyB', altKey: false });
  expect(isMeta()).toEqual(['both']);
  expect(normalizeOptionAsMeta('')).toBe('off');
});
