/*
 * Creates the main window and ties the helpers of this folder to its events. The stored state
 * shapes the window first; crash recovery, first display, saving, links and key capture then
 * listen to it until it closes. The window and its close confirmation are held as one pair, while
 * crash recovery and the page's focus outlive a single window.
 */
import type { Shell } from '../../../desktop/shell.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import { sendToWindow } from '../event-delivery.ts';
import { logError, logInfo, logWarn } from '../log.ts';
import { isMac } from '../platform.ts';
import { keysToCapture, remoteDesktopChord } from './captured-keys.ts';
import { CloseConfirmation } from './close-confirmation.ts';
import { CrashRecovery } from './crash-recovery.ts';
import { setSimpleFullScreen } from './full-screen.ts';
import { mainWindowOptions } from './main-window-options.ts';
import { openInBrowser } from './page-navigation.ts';
import { keepWindowState, readWindowState, type WindowState } from './window-state.ts';

const showAtLatestMs = 5_000;

export interface MainWindowOptions {
  shell: Shell;
  stateFile: string;
  closeSessions(): void;
}

/** The one window that holds the user interface. */
export class MainWindow {
  readonly #shell: Shell;
  readonly #options: MainWindowOptions;
  readonly #crashRecovery: CrashRecovery;
  readonly #pageFocus = { activeTabType: '', editableFocus: false };
  /**
   * Both change together, so that quitting releases the confirmation of the window that is open
   * now.
   */
  #current: { window: AppWindow; closing: CloseConfirmation } | undefined;

  constructor(options: MainWindowOptions) {
    this.#options = options;
    this.#shell = options.shell;
    const { app, dialogs } = options.shell;
    this.#crashRecovery = new CrashRecovery({ dialogs, closeSessions: options.closeSessions });
    // Quitting never asks; only closing the window does.
    app.on('about-to-quit', () => this.#current?.closing.allowClosing());
  }

  /** Nothing while no main window is open. */
  getMainWindow(): AppWindow | undefined {
    return this.#current?.window;
  }

  createMainWindow(): AppWindow {
    const { stateFile } = this.#options;
    const state = readWindowState(stateFile);
    const window = this.#shell.windows.create(mainWindowOptions(this.#shell.app, state));
    const closing = new CloseConfirmation(window, this.#shell.dialogs);
    this.#current = { window, closing };
    window.on('closed', () => {
      // If a newer window has taken its place, the end of the older one must not clear the newer
      // entry.
      if (this.#current?.window === window) this.#current = undefined;
    });
    // Recovery can end the window without the question about open sessions.
    this.#crashRecovery.watch(window, () => closing.closeWithoutAsking());
    showOncePainted(window, state);
    keepWindowState(stateFile, window);
    window.on('new-window-requested', (url) => openInBrowser(url, this.#shell.opener));
    window.on('page-load-failed', (failure) => logError('Échec chargement page', failure));
    window.on('full-screen-changed', (on) => sendToWindow(window, 'fullscreenChanged', on));
    window.on('key-captured', (key) => {
      const chord = remoteDesktopChord(key);
      if (chord) sendToWindow(window, 'rdpKeyHijack', chord);
    });
    // The tab type and focus may have been set while no window was open, when #captureKeys does
    // nothing, so a new window has to catch up here.
    this.#captureKeys();
    return window;
  }

  /** The type of the page's active tab, empty when there is none. */
  setActiveTabType(type: string): void {
    this.#pageFocus.activeTabType = type;
    this.#captureKeys();
  }

  /** Whether a text field of the page has the focus. */
  setEditableFocus(focused: boolean): void {
    this.#pageFocus.editableFocus = focused;
    this.#captureKeys();
  }

  #captureKeys(): void {
    this.getMainWindow()?.captureKeys(keysToCapture(this.#shell.app.isPackaged, this.#pageFocus));
  }
}

/**
 * The timer only shows the window and leaves the listener in place: a page that paints after 6
 * seconds is shown at 5 and still maximized at 6.
 */
function showOncePainted(window: AppWindow, { isMaximized, isSimpleFullScreen }: WindowState): void {
  const safetyTimer = setTimeout(() => {
    if (window.isVisible()) return;
    window.show();
    logWarn('Fenêtre forcée après timeout (ready-to-show non reçu)');
  }, showAtLatestMs);
  // A window closed before it painted would otherwise be called by the timer after its end.
  window.on('closed', () => clearTimeout(safetyTimer));
  const stopWaiting = window.on('ready-to-show', () => {
    // Once only, or a later ready-to-show would maximize a window the user has since made smaller.
    stopWaiting();
    clearTimeout(safetyTimer);
    // Done before show(), so that the window appears in its final state. When both flags are
    // stored, maximized wins.
    if (isMaximized) window.maximize();
    else if (isSimpleFullScreen && isMac) setSimpleFullScreen(window, true);
    window.show();
    logInfo('Fenêtre principale affichée');
  });
}
