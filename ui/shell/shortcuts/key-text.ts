/** The fields of a keyboard event that name a key combination. */
export type KeyStroke = Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'metaKey' | 'altKey' | 'shiftKey'>;

/**
 * A keydown names one of these when the modifier itself goes down, before any other key has joined
 * it. An accent key that waits for its letter says "Dead".
 */
const keysWithoutMeaningAlone = ['Meta', 'Control', 'Alt', 'Shift', 'Dead'];

/** "Ctrl+Shift+K": nothing for keys that only type. */
export function keyComboFromEvent(stroke: KeyStroke, onMac: boolean): string | undefined {
  const { key } = stroke;
  if (keysWithoutMeaningAlone.includes(key)) return undefined;
  const modifiers = [
    onMac && stroke.metaKey && 'Cmd',
    stroke.ctrlKey && 'Ctrl',
    stroke.altKey && 'Alt',
    stroke.shiftKey && 'Shift',
  ].filter((modifier) => modifier !== false);
  // Tab may stand alone. A plain "a" or "F5" gives nothing.
  if (modifiers.length === 0 && key !== 'Tab') return undefined;
  // With Shift the browser says "K", without it "k"; both become "K". Longer names such as
  // "ArrowUp" stay as they are.
  const keyName = key === ' ' ? 'Space' : key.length === 1 ? key.toUpperCase() : key;
  return [...modifiers, keyName].join('+');
}

export interface ShortcutParts {
  modifiers: string[];
  keys: string[];
}

/** The order in which macOS shows them. */
const macModifiers = ['Ctrl', 'Alt', 'Shift', 'Cmd'];

export function parseShortcut(keyText: string, onMac: boolean): ShortcutParts {
  // The plus sign is also the separator: "Ctrl++" is cut to "Ctrl", and "+" is put back as the
  // key.
  const hasPlusKey = keyText.endsWith('++');
  const parts = (hasPlusKey ? keyText.slice(0, -2) : keyText).split('+').filter(Boolean);
  const modifiers = parts.filter((part) => macModifiers.includes(part));
  const keys = parts.filter((part) => !macModifiers.includes(part));
  if (hasPlusKey) keys.push('+');
  return { modifiers: onMac ? macModifiers.filter((name) => modifiers.includes(name)) : modifiers, keys };
}

/**
 * A key that isn't here has no sign, and its name is drawn instead.
 */
export const macGlyphs: Readonly<Record<string, string>> = {
  Ctrl: '⌃',
  Alt: '⌥',
  Shift: '⇧',
  Cmd: '⌘',
  Tab: '⇥',
  Enter: '↩',
  Backspace: '⌫',
  Delete: '⌦',
  Escape: '⎋',
  ArrowUp: '↑',
  ArrowDown: '↓',
  ArrowLeft: '←',
  ArrowRight: '→',
};
