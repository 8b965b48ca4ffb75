import type { MenuRole } from '../menus.ts';
import type { BrowserWindow } from './browser-window.ts';

type Action = (window: BrowserWindow, quit: () => void) => void;

/** The menus' standard actions. Those of macOS alone do nothing. */
const actions: Partial<Record<MenuRole, Action>> = {
  undo: edit('undo'),
  redo: edit('redo'),
  cut: edit('cut'),
  copy: edit('copy'),
  paste: edit('paste'),
  selectAll: edit('selectAll'),
  reload: (window) => window.reload(),
  forceReload: (window) => window.reload(true),
  toggleDevTools: toggleDeveloperTools,
  resetZoom: zoom(0),
  zoomIn: zoom(1),
  zoomOut: zoom(-1),
  minimize: (window) => window.minimize(),
  quit: (_window, quit) => quit(),
};

export function runRole(role: MenuRole, window: BrowserWindow, quit: () => void): void {
  actions[role]?.(window, quit);
}

/** A key press without a key carries the browser's editing command to wherever the focus is. */
function edit(command: string): Action {
  return (window) =>
    window.withSession((session) => {
      session.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', commands: [command] }).catch(() => {});
    });
}

function zoom(step: -1 | 0 | 1): Action {
  return (window) =>
    window.withSession((_session, browser) => void browser.zoom.change(step).catch(() => {}));
}

function toggleDeveloperTools(window: BrowserWindow): void {
  window.withSession(async (_session, { devtools: { browser } }, targetId) => {
    try {
      const { targetId: open } = await browser.send('Target.getDevToolsTarget', { targetId });
      if (open) await browser.send('Target.closeTarget', { targetId: open });
      else await browser.send('Target.openDevTools', { targetId });
    } catch {
      // An older browser has them behind its own keys only.
    }
  });
}
