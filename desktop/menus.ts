import type { AppWindow } from './window.ts';

export interface Menus {
  /** Replaces the menu bar of every window, open ones included. */
  setApplicationMenu(menus: readonly MenuItem[]): void;
}

/**
 * Actions that the shell does itself. Each has a standard accelerator, which `accelerator` replaces;
 * those of macOS alone do nothing elsewhere.
 */
export type MenuRole =
  | 'undo'
  | 'redo'
  | 'cut'
  | 'copy'
  | 'paste'
  | 'selectAll'
  | 'reload'
  | 'forceReload'
  | 'toggleDevTools'
  | 'resetZoom'
  | 'zoomIn'
  | 'zoomOut'
  | 'minimize'
  | 'quit'
  | MacMenuRole;

export type MacMenuRole = 'about' | 'services' | 'hide' | 'hideOthers' | 'unhide' | 'zoom' | 'front';

export type MenuItem =
  | { type: 'separator' }
  | { role: MenuRole; label: string; accelerator?: string }
  | {
      label: string;
      /** Parts joined by "+", the key last: "CmdOrCtrl+Shift+K", "Ctrl+Cmd+F", "F11", "CmdOrCtrl+,". */
      accelerator?: string;
      enabled?: boolean;
      /** Gets the window whose menu was used, when there is one. */
      click(window: AppWindow | undefined): void;
    }
  | { label: string; submenu: readonly MenuItem[] };
