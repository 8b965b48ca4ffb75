import type { Chord } from '../../drawn-messages.ts';

export type KeyPress = Pick<
  KeyboardEvent,
  'key' | 'code' | 'ctrlKey' | 'metaKey' | 'altKey' | 'shiftKey' | 'getModifierState'
>;

/** Signs that a US board has on one key with another. */
const unshifted: Partial<Record<string, string>> = { '?': '/', '=': '+' };

/**
 * The key as a menu names it. Digits go by their place, because French boards give them with Shift only;
 * so do letters on boards that have none of the Latin ones.
 */
function keyName({ key, code, shiftKey }: KeyPress): string {
  const digit = /^Digit(\d)$/.exec(code)?.[1];
  if (digit && !shiftKey) return digit;
  const letter = /^Key([A-Z])$/.exec(code)?.[1];
  if (letter && key.length === 1 && key > '\u007f') return letter;
  return unshifted[key] ?? (key.length === 1 ? key.toUpperCase() : key);
}

export function matchesChord(press: KeyPress, chord: Chord): boolean {
  // AltGr types a sign, whatever modifiers the system reports with it.
  if (press.getModifierState('AltGraph')) return false;
  return (
    press.ctrlKey === chord.ctrl &&
    press.metaKey === chord.meta &&
    press.altKey === chord.alt &&
    // Some boards have the plus sign above another one.
    (press.shiftKey === chord.shift || chord.key === '+') &&
    keyName(press) === chord.key
  );
}

/**
 * Chords with which the browser would print, search, open tabs or leave the page. Those that edit text are
 * not among them: the browser does that part of its work for us.
 */
export function isBrowserChord(press: KeyPress, isMac: boolean): boolean {
  const { key, altKey, shiftKey, ctrlKey, metaKey } = press;
  if (press.getModifierState('AltGraph')) return false;
  if (/^F\d+$/.test(key) || key.startsWith('Browser')) return true;
  if (ctrlKey && (key === 'Tab' || key === 'PageUp' || key === 'PageDown')) return true;
  if (isMac ? metaKey : ctrlKey) {
    return key.length === 1 && !(shiftKey ? /[vz]/i : /[acvxyz ]/i).test(key);
  }
  return altKey && !isMac && /^(ArrowLeft|ArrowRight|Home|[a-z])$/i.test(key);
}
