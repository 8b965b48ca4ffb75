/*
 * Checks which key presses answer to a menu's accelerator and which chords are withheld from the
 * browser. The presses are written as short strings that press turns into the fields a keyboard
 * event would have, so that boards of several countries can be tried without a browser.
 */
import { describe, expect, test } from 'vitest';
import { parseAccelerator } from '../../drawn-accelerators.ts';
import { isBrowserChord, matchesChord } from './chords.ts';

/** "Ctrl+Shift ? Slash": modifiers, the key as typed, and its place on the board. */
function press(described: string) {
  // A leading space leaves the modifiers empty: " F11 F11" is the key alone.
  const [modifiers = '', key = '', code = ''] = described.split(' ');
  const held = (name: string) => modifiers.split('+').includes(name);
  return {
    ...{
      key,
      code,
      ctrlKey: held('Ctrl'),
      metaKey: held('Meta'),
      altKey: held('Alt'),
      shiftKey: held('Shift'),
    },
    // AltGraph sets none of the four flags above. It shows here only, and both functions ask for
    // it before anything else.
    getModifierState: (name: string) => held(name),
  };
}

describe('an accelerator', () => {
  test.each([
    ['CmdOrCtrl+N', 'Ctrl n KeyN', true],
    ['CmdOrCtrl+N', 'Ctrl+Shift N KeyN', false],
    ['CmdOrCtrl+N', 'Ctrl+Alt n KeyN', false],
    ['CmdOrCtrl+N', 'Ctrl т KeyN', true], // Cyrillic board
    ['CmdOrCtrl+W', 'Ctrl z KeyW', false], // French board
    ['CmdOrCtrl+W', 'Ctrl w KeyZ', true],
    ['CmdOrCtrl+3', 'Ctrl 3 Digit3', true],
    ['CmdOrCtrl+3', 'Ctrl " Digit3', true], // French board
    ['CmdOrCtrl+3', 'Ctrl+AltGraph # Digit3', false],
    ['CmdOrCtrl+Shift+/', 'Ctrl+Shift ? Slash', true],
    ['CmdOrCtrl+Shift+/', 'Ctrl+Shift / Digit7', true], // German board
    ['CmdOrCtrl+Plus', 'Ctrl = Equal', true],
    ['CmdOrCtrl+Plus', 'Ctrl+Shift + Equal', true],
    ['CmdOrCtrl+,', 'Ctrl , Comma', true],
    ['F11', ' F11 F11', true],
  ])('%s answers to "%s": %s', (accelerator, keys, expected) => {
    expect(matchesChord(press(keys), parseAccelerator(accelerator, 'linux'))).toBe(expected);
  });
});

test('the browser loses its own chords and keeps those that edit text', () => {
  const taken = [
    'Ctrl p KeyP',
    'Ctrl t KeyT',
    'Ctrl+Shift C KeyC',
    'Ctrl Tab Tab',
    ' F5 F5',
    'Alt ArrowLeft ArrowLeft',
  ];
  const left = [
    'Ctrl c KeyC',
    'Ctrl v KeyV',
    'Ctrl+Shift V KeyV',
    'Ctrl ArrowLeft ArrowLeft',
    ' a KeyA',
    'Ctrl+AltGraph @ KeyQ',
  ];
  // Comparing the exceptions with an empty list makes a failure name the chords concerned. The
  // false means no Mac, so Ctrl is the key that counts.
  expect(taken.filter((keys) => !isBrowserChord(press(keys), false))).toEqual([]);
  expect(left.filter((keys) => isBrowserChord(press(keys), false))).toEqual([]);
});
