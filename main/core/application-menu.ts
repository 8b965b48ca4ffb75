/*
 * Builds the whole menu bar as plain data from the platform, the kind of build and a few
 * callbacks. Labels are fixed when the function runs, whereas the target window is looked up at
 * the moment of a click. Most commands are sent to the page of the main window as events; others
 * act on the window, call back into the options or carry a role. After a change of language the
 * menu has to be built again.
 */
import type { EventName, EventPayload } from '../../bridge/events.ts';
import type { MenuItem } from '../../desktop/menus.ts';
import type { AppWindow } from '../../desktop/window.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { bringForward } from './bring-forward.ts';
import { sendToWindow } from './event-delivery.ts';
import { toggleFullScreen } from './full-screen.ts';
import { separateGroups } from './menu-groups.ts';

export interface ApplicationMenuOptions {
  isMac: boolean;
  isPackaged: boolean;
  /** The store's sandbox allows no local terminal. */
  isStoreBuild: boolean;
  /**
   * Asked again at every click, because a menu can outlive the window that was open when it was
   * built.
   */
  getMainWindow(): AppWindow | undefined;
  createMainWindow(): void;
  openProductPage(page: 'docs' | 'privacy'): void;
  reportProblem(): void;
  copySupportAddress(): void;
}

/** The menu bar, in the current language. */
export function applicationMenu(options: ApplicationMenuOptions): MenuItem[] {
  // getMainWindow is detached from options here, so an implementation must not depend on `this`.
  // The same holds for reportProblem and copySupportAddress, which are handed over as click
  // handlers.
  const { isMac, isPackaged, isStoreBuild, getMainWindow } = options;
  const t = getTranslations();

  // Wraps an action into a click handler that does nothing while no main window is open.
  const inMainWindow = (action: (window: AppWindow) => void) => () => {
    const window = getMainWindow();
    if (window) action(window);
  };
  // The payload is bound while the menu is built, and the types tie it to the event name:
  // tell('switchTab', 0) sends 0 at every click.
  const tell = <Name extends EventName>(event: Name, ...payload: EventPayload<Name>) =>
    inMainWindow((window) => sendToWindow(window, event, ...payload));

  // Defined once because its place differs: the application menu on macOS, the File menu
  // elsewhere.
  const settings: MenuItem = {
    label: t.menuPreferences,
    accelerator: 'CmdOrCtrl+,',
    click: tell('openSettings'),
  };
  // Labels and shortcuts count from 1 but the page counts tabs from 0, so CmdOrCtrl+1 sends 0 and
  // CmdOrCtrl+9 sends 8.
  const tabs = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => ({
    label: t.menuTab(number),
    accelerator: `CmdOrCtrl+${number}`,
    click: tell('switchTab', number - 1),
  }));

  // Built on every platform, but added to the result on macOS alone.
  const application = separateGroups([
    [{ role: 'about', label: t.menuAbout }],
    [settings],
    [{ role: 'services', label: 'Services' }],
    [
      { role: 'hide', label: t.menuHide },
      { role: 'hideOthers', label: t.menuHideOthers },
      { role: 'unhide', label: t.menuShowAll },
    ],
    [{ role: 'quit', label: t.menuQuit }],
  ]);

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
  // Closing the window asks about open sessions, which quitting doesn't.
  const quit = { label: t.menuQuit, accelerator: 'Ctrl+Q', click: inMainWindow((window) => window.close()) };
  // Each inner array is one group. Conditions yield an empty array instead of leaving the group
  // out, so separateGroups has to cope with empty groups.
  const file = separateGroups([
    isStoreBuild ? [newConnection] : [newConnection, newLocalTerminal],
    [{ label: t.menuCloseTab, accelerator: 'CmdOrCtrl+W', click: tell('closeTab') }],
    tabs,
    isMac ? [] : [settings],
    isMac ? [] : [quit],
  ]);

  const edit = separateGroups([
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

  // Reloading and the developer tools appear in unpackaged runs only.
  const development: MenuItem[] = [
    { role: 'reload', label: t.menuReload },
    { role: 'forceReload', label: t.menuForceReload },
    { role: 'toggleDevTools', label: t.menuDevTools },
  ];
  const view = separateGroups([
    isPackaged ? [] : development,
    [
      { role: 'resetZoom', label: t.menuResetZoom },
      { role: 'zoomIn', label: t.menuZoomIn },
      { role: 'zoomOut', label: t.menuZoomOut },
    ],
    [{ label: t.menuClearTerminal, accelerator: 'CmdOrCtrl+Shift+K', click: tell('clearTerminal') }],
    [
      {
        label: t.menuFullscreen,
        accelerator: isMac ? 'Ctrl+Cmd+F' : 'F11',
        click: inMainWindow(toggleFullScreen),
      },
    ],
  ]);

  const minimize: MenuItem = { role: 'minimize', label: t.menuMinimize };
  // The state is read at the click, so the same item maximizes and restores.
  const maximize = inMainWindow((window) => (window.isMaximized() ? window.unmaximize() : window.maximize()));
  // Unlike the handlers made by inMainWindow, this one has work to do without a window: on macOS
  // an application can keep running after its last window closes.
  const showMainWindow = () => {
    const window = getMainWindow();
    if (window) bringForward(window);
    else options.createMainWindow();
  };
  // macOS gets its own zoom and front roles, plus an item that brings back the main window; the
  // other platforms get the toggle above.
  const window = isMac
    ? separateGroups([
        [minimize, { role: 'zoom', label: t.menuZoom }],
        [{ role: 'front', label: t.menuBringToFront }],
        [{ label: t.menuMainWindow, click: showMainWindow }],
      ])
    : [minimize, { label: t.menuMaximize, click: maximize }];

  const help = separateGroups([
    [{ label: t.menuKeyboardShortcuts, accelerator: 'CmdOrCtrl+Shift+/', click: tell('openShortcuts') }],
    [
      { label: t.menuDocumentation, click: () => options.openProductPage('docs') },
      { label: t.menuReportBug, click: options.reportProblem },
      { label: t.supportCopyAddress, click: options.copySupportAddress },
    ],
    [{ label: t.menuPrivacyPolicy, click: () => options.openProductPage('privacy') }],
  ]);

  // macOS shows the first menu as the application's own, so that one must lead the list.
  return [
    ...(isMac ? [{ label: 'Tolvix', submenu: application }] : []),
    { label: t.menuFile, submenu: file },
    { label: t.menuEdit, submenu: edit },
    { label: t.menuView, submenu: view },
    { label: t.menuWindow, submenu: window },
    { label: t.menuHelp, submenu: help },
  ];
}
