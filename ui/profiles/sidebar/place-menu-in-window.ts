import type { Size } from '../../shell/menus/place-menu.ts';

const margin = 8;

/** Where a menu opened at a point stands. Without room below or beside, it opens upwards or to the left. */
export function placeMenuInWindow(
  point: { x: number; y: number },
  menu: Size,
  window: Size,
): { left: number; top: number } {
  return {
    left: point.x + menu.width > window.width - margin ? Math.max(margin, point.x - menu.width) : point.x,
    top: point.y + menu.height > window.height - margin ? Math.max(margin, point.y - menu.height) : point.y,
  };
}
