/*
 * Checks which of two side-by-side displays a window is given to, by the larger overlap or else by
 * nearness.
 */
import { expect, it } from 'vitest';
import { bestMatch } from './window-position.ts';

const left = { x: 0, y: 0, width: 1920, height: 1080 };
const right = { x: 1920, y: 0, width: 2560, height: 1440 };

// At x 1200 the window covers 720 pixels of the left display's width and 480 of the right one's;
// at x 1500 it is 420 and 780.
it.each([
  ['mostly left', { x: 1200, y: 0 }, left],
  ['mostly right', { x: 1500, y: 0 }, right],
  ['beyond the right one', { x: 9000, y: 100 }, right],
  ['far below the left one', { x: 100, y: 5000 }, left],
])('a window %s belongs to that display', (_name, position, display) => {
  expect(bestMatch({ ...position, width: 1200, height: 800 }, [left, right])).toBe(display);
});
