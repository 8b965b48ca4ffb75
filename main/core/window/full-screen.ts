import type { AppWindow } from '../../../desktop/window.ts';
import { sendToWindow } from '../event-delivery.ts';
import { isMac } from '../platform.ts';

/** macOS's simple full screen raises no event of its own, so the page is told here. */
export function setSimpleFullScreen(window: AppWindow, on: boolean): void {
  window.setSimpleFullScreen(on);
  window.setMenuBarVisible(!on);
  sendToWindow(window, 'fullscreenChanged', on);
}

/** Gives the new state. */
export function toggleFullScreen(window: AppWindow): boolean {
  if (isMac) {
    const on = !window.isSimpleFullScreen();
    setSimpleFullScreen(window, on);
    return on;
  }
  window.setFullScreen(!window.isFullScreen());
  return window.isFullScreen();
}
