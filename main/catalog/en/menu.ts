/*
 * Names the English entries of the application menus and of the Dock menu. Wording such as `Hide
 * Others` and `Bring All to Front` follows the usual macOS menu labels, and an ellipsis marks an
 * item that leads to a further window or asks for more input.
 */
import type { MenuTexts } from '../fr/menu.ts';

export const menu: MenuTexts = {
  menuAbout: 'About Tolvix',
  menuPreferences: 'Settings…',
  menuHide: 'Hide Tolvix',
  menuHideOthers: 'Hide Others',
  menuShowAll: 'Show All',
  menuQuit: 'Quit Tolvix',

  menuFile: 'File',
  menuNewConnection: 'New Connection…',
  menuNewLocalTerminal: 'New Local Terminal',
  menuCloseTab: 'Close Tab',
  // The number is printed as received, so the caller decides where counting starts: 1 gives `Tab
  // 1`.
  menuTab: (number) => `Tab ${number}`,

  menuEdit: 'Edit',

  menuView: 'View',
  menuReload: 'Reload',
  menuForceReload: 'Force Reload',
  menuDevTools: 'Developer Tools',
  menuResetZoom: 'Actual Size',
  menuZoomIn: 'Zoom In',
  menuZoomOut: 'Zoom Out',
  menuClearTerminal: 'Clear Terminal',
  menuFullscreen: 'Full Screen',

  menuWindow: 'Window',
  menuMinimize: 'Minimize',
  menuZoom: 'Zoom',
  menuMaximize: 'Maximize',
  menuBringToFront: 'Bring All to Front',
  menuMainWindow: 'Tolvix Main Window',

  menuHelp: 'Help',
  menuKeyboardShortcuts: 'Keyboard Shortcuts',
  menuDocumentation: 'Documentation',
  menuReportBug: 'Report a Problem',
  menuPrivacyPolicy: 'Privacy Policy',

  dockMenuRecentConnections: 'Recent Connections',
  dockMenuNoRecents: 'No recent connections',
};
