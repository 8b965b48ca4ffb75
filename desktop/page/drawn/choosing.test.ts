/*
 * Pins how a choice moves along a row of items, by arrow steps in nextUsable and by typed letters
 * in findTyped. Each case names a starting index and the index expected; −1 means no choice yet at
 * the start and nothing found at the end.
 */
import { expect, test } from 'vitest';
import { findTyped, nextUsable } from './choosing.ts';

test.each([
  { name: 'passes over separators', usable: [true, false, true], from: 0, step: 1 as const, next: 2 },
  { name: 'goes round at the end', usable: [true, false, true], from: 2, step: 1 as const, next: 0 },
  { name: 'goes round at the start', usable: [false, true, true], from: 1, step: -1 as const, next: 2 },
  { name: 'begins with the first', usable: [false, true, true], from: -1, step: 1 as const, next: 1 },
  { name: 'stays on the only one', usable: [false, true, false], from: 1, step: -1 as const, next: 1 },
  { name: 'finds none', usable: [false, false], from: 0, step: 1 as const, next: -1 },
])('moving in a menu $name', ({ usable, from, step, next }) => {
  expect(nextUsable(usable, from, step)).toBe(next);
});

test.each([
  { name: 'finds the first match', from: -1, typed: 'f', found: 1 },
  { name: 'walks on with the same letter', from: 1, typed: 'ff', found: 3 },
  { name: 'goes round', from: 3, typed: 'f', found: 1 },
  { name: 'stays on an item that still fits', from: 1, typed: 'fi', found: 1 },
  { name: 'narrows to another item', from: 1, typed: 'fo', found: 3 },
  { name: 'reads accents as plain letters', from: 0, typed: 'ed', found: 2 },
  { name: 'finds nothing', from: 0, typed: 'x', found: -1 },
])('typing $name', ({ from, typed, found }) => {
  // "ff" from 1 counts as one letter, so the search starts at 2, passes "edition" and ends at 3.
  // "fi" starts at 1 itself, where "fichier" still fits.
  expect(findTyped(['Affichage', 'Fichier', 'Édition', 'Fondu'], from, typed)).toBe(found);
});
