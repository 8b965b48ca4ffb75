/*
 * Builds the menu bar as plain data for one platform, one kind of build and the current language.
 * A context made once per build carries the options, the translations and two helpers that turn a
 * window action or a page event into a click handler, and each menu takes from it what it needs.
 * Labels are fixed while building, so a change of language needs a new menu bar. The main window
 * is looked up at each click instead, so the same menu goes on working when the window is closed
 * and created again.
 */
import type { EventName, EventPayload } from '../../../bridge/events.ts';
import type { MenuItem } from '../../../desktop/menus.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { sendToWindow } from '../event-delivery.ts';
import { bringForward } from '../window/bring-forward.ts';
import { toggleFullScreen } from '../window/full-screen.ts';
import { separateGroups } from './menu-groups.ts';

export interface ApplicationMenuOptions {
  /**
   * Decides where settings and quit appear, the full-screen shortcut and the contents of the
   * window menu.
   */
  isMac: boolean;
  /**
   * False adds the reload and developer tools items to the view menu.
   */
  isPackaged: boolean;
  /** The store's sandbox allows no local terminal. */
  isStoreBuild: boolean;
  /**
   * Asked at the moment of a click; undefined means there is no main window, and commands meant
   * for it do nothing.
   */
  getMainWindow(): AppWindow | undefined;
  /**
   * Called from the macOS window menu when there is no window to show.
   */
  createMainWindow(): void;
  openProductPage(page: 'docs' | 'privacy'): void;
  reportProblem(): void;
  copySupportAddress(): void;
}

function createContext(options: ApplicationMenuOptions) {
  // Wraps an action into a click handler that fetches the window when it runs. Fetching it here,
  // while the menu is built, would tie the item to a window that may be gone by the time of the
  // click.
  const inMainWindow = (action: (window: AppWindow) => void) => () => {
    const window = options.getMainWindow();
    if (window) action(window);
  };
  // The event and its payload are bound now and sent at the click. The type parameter ties the
  // payload to the event's name, so a payload that doesn't fit fails to compile.
  const tell = <Name extends EventName>(event: Name, ...payload: EventPayload<Name>) =>
    inMainWindow((window) => sendToWindow(window, event, ...payload));
  // Spreading copies own properties only, and some menus call the functions detached from the
  // options. The options therefore have to be a plain object whose functions don't rely on `this`.
  return { ...options, t: getTranslations(), inMainWindow, tell };
}

/**
 * Derived from the function, so a helper added there is typed for the menus at once.
 */
type Context = ReturnType<typeof createContext>;

function settingsItem({ t, tell }: Context): MenuItem {
  return { label: t.menuPreferences, accelerator: 'CmdOrCtrl+,', click: tell('openSettings') };
}

/** The first menu of macOS. */
function tolvixMenu(context: Context): MenuItem[] {
  const { t } = context;
  return separateGroups([
    [{ role: 'about', label: t.menuAbout }],
    [settingsItem(context)],
    [{ role: 'services', label: 'Services' }],
    [
      { role: 'hide', label: t.menuHide },
      { role: 'hideOthers', label: t.menuHideOthers },
      { role: 'unhide', label: t.menuShowAll },
    ],
    [{ role: 'quit', label: t.menuQuit }],
  ]);
}

function fileMenu(context: Context): MenuItem[] {
  const { isMac, isStoreBuild, t, tell, inMainWindow } = context;
  const newConnection = {
    label: t.menuNewConnection,
    accelerator: 'CmdOrCtrl+N',
    click: tell('newConnection'),
  };
  const newLocalTerminal = {
    label: t.menuNewLocalTerminal,
    accelerator: 'CmdOrCtrl+T',
    click: tell('newLocalTerminal'),
  };
  // Labels and shortcuts count from 1 but the event counts from 0: the item for tab 3 has
  // CmdOrCtrl+3 and sends switchTab with 2.
  const tabs = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => ({
    label: t.menuTab(number),
    accelerator: `CmdOrCtrl+${number}`,
    click: tell('switchTab', number - 1),
  }));
  // Closing the window asks about open sessions, which quitting doesn't.
  const quit = { label: t.menuQuit, accelerator: 'Ctrl+Q', click: inMainWindow((window) => window.close()) };
  // On macOS settings and quit belong to the first menu, so their groups are empty here and vanish
  // together with their separators.
  return separateGroups([
    isStoreBuild ? [newConnection] : [newConnection, newLocalTerminal],
    [{ label: t.menuCloseTab, accelerator: 'CmdOrCtrl+W', click: tell('closeTab') }],
    tabs,
    isMac ? [] : [settingsItem(context)],
    isMac ? [] : [quit],
  ]);
}

function editMenu({ t }: Context): MenuItem[] {
  // These items name a role and have no click handler: their effect comes from the role, not from
  // the page's events.
  return separateGroups([
    [
      { role: 'undo', label: t.undo },
      { role: 'redo', label: t.redo },
    ],
    [
      { role: 'cut', label: t.cut },
      { role: 'copy', label: t.copy },
      { role: 'paste', label: t.paste },
      { role: 'selectAll', label: t.selectAll },
    ],
  ]);
}

function viewMenu({ isMac, isPackaged, t, tell, inMainWindow }: Context): MenuItem[] {
  const development: MenuItem[] = [
    { role: 'reload', label: t.menuReload },
    { role: 'forceReload', label: t.menuForceReload },
    { role: 'toggleDevTools', label: t.menuDevTools },
  ];
  const fullScreen = {
    label: t.menuFullscreen,
    accelerator: isMac ? 'Ctrl+Cmd+F' : 'F11',
    click: inMainWindow(toggleFullScreen),
  };
  // In a packaged build the first group is empty, so the menu starts with the zoom items and no
  // separator stands above them.
  return separateGroups([
    isPackaged ? [] : development,
    [
      { role: 'resetZoom', label: t.menuResetZoom },
      { role: 'zoomIn', label: t.menuZoomIn },
      { role: 'zoomOut', label: t.menuZoomOut },
    ],
    [{ label: t.menuClearTerminal, accelerator: 'CmdOrCtrl+Shift+K', click: tell('clearTerminal') }],
    [fullScreen],
  ]);
}

function windowMenu({ isMac, t, inMainWindow, getMainWindow, createMainWindow }: Context): MenuItem[] {
  const minimize: MenuItem = { role: 'minimize', label: t.menuMinimize };
  // The state is read at the click, so one item both maximizes and restores. Only the menu for
  // systems other than macOS uses it.
  const maximize = inMainWindow((window) => (window.isMaximized() ? window.unmaximize() : window.maximize()));
  if (!isMac) return [minimize, { label: t.menuMaximize, click: maximize }];
  // Unlike the commands sent to the page, this one creates a window when there is none, since an
  // application on macOS can keep running with all its windows closed.
  const showMainWindow = () => {
    const window = getMainWindow();
    if (window) bringForward(window);
    else createMainWindow();
  };
  return separateGroups([
    [minimize, { role: 'zoom', label: t.menuZoom }],
    [{ role: 'front', label: t.menuBringToFront }],
    [{ label: t.menuMainWindow, click: showMainWindow }],
  ]);
}

function helpMenu({ t, tell, openProductPage, reportProblem, copySupportAddress }: Context): MenuItem[] {
  // Only the shortcuts item needs the main window; the others call the options directly and run
  // without one.
  return separateGroups([
    [{ label: t.menuKeyboardShortcuts, accelerator: 'CmdOrCtrl+Shift+/', click: tell('openShortcuts') }],
    [
      { label: t.menuDocumentation, click: () => openProductPage('docs') },
      { label: t.menuReportBug, click: reportProblem },
      { label: t.supportCopyAddress, click: copySupportAddress },
    ],
    [{ label: t.menuPrivacyPolicy, click: () => openProductPage('privacy') }],
  ]);
}

/** The menu bar, in the current language. */
export function applicationMenu(options: ApplicationMenuOptions): MenuItem[] {
  // One context for all menus, so that their labels come from the same set of translations.
  const context = createContext(options);
  const { isMac, t } = context;
  return [
    ...(isMac ? [{ label: 'Tolvix', submenu: tolvixMenu(context) }] : []),
    { label: t.menuFile, submenu: fileMenu(context) },
    { label: t.menuEdit, submenu: editMenu(context) },
    { label: t.menuView, submenu: viewMenu(context) },
    { label: t.menuWindow, submenu: windowMenu(context) },
    { label: t.menuHelp, submenu: helpMenu(context) },
  ];
}
