export interface Size {
  width: number;
  height: number;
}

const margin = 8;
const smallestScrollingHeight = 160;

/** Where a menu opened at a point stands: inside the window, upwards when there is no room below. */
export function placeMenu(
  point: { x: number; y: number },
  menu: Size,
  window: Size,
): { left: number; top: number } {
  const right = window.width - margin;
  const bottom = window.height - margin;
  return {
    left: point.x + menu.width > right ? Math.max(margin, right - menu.width) : point.x,
    top: point.y + menu.height > bottom ? Math.max(margin, point.y - menu.height) : point.y,
  };
}

export function scrollingMenuHeight(y: number, windowHeight: number): number {
  return Math.max(smallestScrollingHeight, Math.floor(windowHeight - y - margin));
}
