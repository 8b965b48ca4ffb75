/*
 * Turns the stored window state into the options for a new main window. The size is passed on as
 * it stands, because readWindowState has already replaced one below the minimum.
 */
import { join } from 'node:path';
import type { Application } from '../../../desktop/shell.ts';
import type { WindowOptions } from '../../../desktop/window.ts';
import { isLinux, isMac } from '../platform.ts';
import { mayNavigate } from './page-navigation.ts';
import { systemValues } from './system-values.ts';
import { isReachable, smallestWindow, type WindowState } from './window-state.ts';

/** The main window as the user left it. */
export function mainWindowOptions(app: Application, { width, height, position }: WindowState): WindowOptions {
  const icons = app.isPackaged
    ? join(app.resourcesDir, 'icons')
    : join(app.applicationDir, 'build', 'linux', 'icons');
  return {
    title: 'Tolvix',
    width,
    height,
    ...(position && {
      position,
      // Uses the stored size, not only the corner: x -950 with width 1000 puts the right edge at
      // 50, which isn't beyond 0 + 50, so that place is refused.
      acceptsPosition: (workArea) => isReachable({ ...position, width, height }, workArea),
    }),
    minimumWidth: smallestWindow.width,
    minimumHeight: smallestWindow.height,
    backgroundColor: '#1a1b26',
    ...(isLinux && { icon: join(icons, '512x512.png') }),
    ...(isMac && { windowButtonPosition: { x: 15, y: 15 } }),
    pageDir: join(app.applicationDir, 'dist', 'renderer', 'main_window'),
    initialValues: { ...systemValues(app) },
    mayNavigate,
  };
}
