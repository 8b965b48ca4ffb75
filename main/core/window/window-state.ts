import { readFileSync } from 'node:fs';
import type { AppWindow, Rectangle } from '../../../desktop/window.ts';
import { writeFileWhole } from '../../stores/write-file-whole.ts';
import { errorMessage } from '../error-message.ts';
import { logWarn } from '../log.ts';
import { isMac } from '../platform.ts';

export const smallestWindow = { width: 900, height: 600 };
const firstSize = { width: 1200, height: 800 };

/** How much of a window must lie on the display, on each axis, for the user to get hold of it. */
const reachableMargin = 50;

export interface WindowState {
  width: number;
  height: number;
  /** Without it the system chooses a place. */
  position?: { x: number; y: number };
  isMaximized: boolean;
  isSimpleFullScreen: boolean;
}

function readRecord(path: string): Record<string, unknown> {
  try {
    const document: unknown = JSON.parse(readFileSync(path, 'utf8'));
    return typeof document === 'object' && document !== null ? { ...document } : {};
  } catch {
    return {};
  }
}

function isNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

function atLeast(minimum: number, value: unknown): number | undefined {
  return isNumber(value) && value >= minimum ? value : undefined;
}

export function readWindowState(path: string): WindowState {
  const { x, y, width, height, isMaximized, isSimpleFullScreen } = readRecord(path);
  const state: WindowState = {
    width: atLeast(smallestWindow.width, width) ?? firstSize.width,
    height: atLeast(smallestWindow.height, height) ?? firstSize.height,
    isMaximized: isMaximized === true,
    isSimpleFullScreen: isSimpleFullScreen === true,
  };
  if (isNumber(x) && isNumber(y)) state.position = { x, y };
  return state;
}

/** False for a place on a display that is gone, or where next to nothing of the window would show. */
export function isReachable(window: Rectangle, workArea: Rectangle): boolean {
  return (
    window.x < workArea.x + workArea.width - reachableMargin &&
    window.y < workArea.y + workArea.height - reachableMargin &&
    window.x + window.width > workArea.x + reachableMargin &&
    window.y + window.height > workArea.y + reachableMargin
  );
}

export function saveWindowState(path: string, window: AppWindow): void {
  const { x, y, width, height } = window.normalBounds();
  const isMaximized = window.isMaximized();
  const isSimpleFullScreen = isMac && window.isSimpleFullScreen();
  try {
    writeFileWhole(path, JSON.stringify({ x, y, width, height, isMaximized, isSimpleFullScreen }));
  } catch (error) {
    logWarn("Impossible de sauvegarder l'état de la fenêtre", { error: errorMessage(error) });
  }
}

const saveDelayMs = 400;

/** Moves and changes of size come in swarms: one save follows them, at the latest when the window closes. */
export function keepWindowState(path: string, window: AppWindow): void {
  let pendingSave: NodeJS.Timeout | undefined;
  const save = () => {
    clearTimeout(pendingSave);
    pendingSave = undefined;
    if (!window.isDestroyed()) saveWindowState(path, window);
  };
  const saveSoon = () => {
    clearTimeout(pendingSave);
    pendingSave = setTimeout(save, saveDelayMs);
  };
  window.on('moved', saveSoon);
  window.on('resized', saveSoon);
  window.on('maximized', save);
  window.on('unmaximized', save);
  window.on('full-screen-changed', save);
  window.on('close-requested', () => {
    if (pendingSave) save();
  });
  window.on('closed', () => clearTimeout(pendingSave));
}
