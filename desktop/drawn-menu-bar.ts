import type { DrawnPages } from './drawn.ts';
import type { Menus } from './menus.ts';

export function createDrawnMenuBar(pages: DrawnPages): Menus {
  void pages;
  return { setApplicationMenu: () => {} };
}
