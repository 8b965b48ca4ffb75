/*
 * Checks the placing of menus with plain numbers, without a DOM.
 */
import { expect, test } from 'vitest';
import { placeMenu, scrollingMenuHeight } from './place-menu.ts';

const window = { width: 900, height: 600 };

// At the right edge, 900 - 200 - 8 gives 692. Near the bottom the menu ends at the point instead:
// 500 - 300 gives 200.
test.each([
  ['where it was opened', { x: 100, y: 50 }, { width: 200, height: 300 }, { left: 100, top: 50 }],
  ['inside the right edge', { x: 880, y: 50 }, { width: 200, height: 300 }, { left: 692, top: 50 }],
  ['upwards near the bottom', { x: 100, y: 500 }, { width: 200, height: 300 }, { left: 100, top: 200 }],
  ['at the top at most', { x: 100, y: 250 }, { width: 200, height: 580 }, { left: 100, top: 8 }],
  ['at the left when too wide', { x: 100, y: 50 }, { width: 950, height: 10 }, { left: 8, top: 50 }],
])('a menu stands %s', (_place, point, menu, expected) => {
  expect(placeMenu(point, menu, window)).toEqual(expected);
});

test('a scrolling menu keeps room for a few entries', () => {
  // 600 - 42.5 - 8 is 549.5, expected as 549. From 500 only 92 pixels would remain, so the minimum
  // of 160 applies.
  expect(scrollingMenuHeight(42.5, 600)).toBe(549);
  expect(scrollingMenuHeight(500, 600)).toBe(160);
});
