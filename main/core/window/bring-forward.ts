import type { AppWindow } from '../../../desktop/window.ts';

export function restoreAndFocus(window: AppWindow): void {
  if (window.isMinimized()) window.restore();
  window.focus();
}

/** Also for a window that was hidden. */
export function bringForward(window: AppWindow): void {
  if (window.isMinimized()) window.restore();
  window.show();
  window.focus();
}
