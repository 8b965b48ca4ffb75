export type KeyPress = Pick<
  KeyboardEvent,
  'type' | 'key' | 'code' | 'keyCode' | 'ctrlKey' | 'metaKey' | 'altKey' | 'shiftKey'
>;

/** "force-copy" never reaches the session, "copy" does when nothing is selected. */
export type ClipboardChord = 'copy' | 'force-copy' | 'paste';

export function clipboardChord(press: KeyPress, onMac: boolean): ClipboardChord | undefined {
  const { ctrlKey, metaKey, shiftKey } = press;
  if ((metaKey || (ctrlKey && !onMac)) && isLetter(press, 'v')) return 'paste';
  if ((metaKey || (ctrlKey && (shiftKey || !onMac))) && isLetter(press, 'c')) {
    return shiftKey ? 'force-copy' : 'copy';
  }
  return undefined;
}

/** On a keyboard whose letters aren't Latin the place of the key counts. */
function isLetter({ key, code, keyCode }: KeyPress, letter: 'c' | 'v'): boolean {
  if (key.toLowerCase() === letter) return true;
  const isForeignLetter = /^\p{L}$/u.test(key) && !/^\p{Script=Latin}$/u.test(key);
  const capital = letter.toUpperCase();
  return isForeignLetter && (code === `Key${capital}` || keyCode === capital.charCodeAt(0));
}
