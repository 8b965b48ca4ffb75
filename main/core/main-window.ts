/*
 * Creates the main window, restores its saved state and connects its events to crash recovery,
 * close confirmation, the browser and the page. MainWindow keeps the current window together with
 * its confirmation, and forgets both once the window is closed. What the page reports about its
 * active tab and text focus is stored separately and decides which keys are captured. The window
 * stays hidden until it is ready to show or a time limit passes.
 */
import { join } from 'node:path';
import type { Shell } from '../../desktop/shell.ts';
import type { AppWindow, WindowOptions } from '../../desktop/window.ts';
import { keysToCapture, remoteDesktopChord } from './captured-keys.ts';
import { CloseConfirmation } from './close-confirmation.ts';
import { CrashRecovery } from './crash-recovery.ts';
import { sendToWindow } from './event-delivery.ts';
import { setSimpleFullScreen } from './full-screen.ts';
import { logError, logInfo, logWarn } from './log.ts';
import { mayNavigate, openInBrowser } from './page-navigation.ts';
import { isLinux, isMac } from './platform.ts';
import {
  isReachable,
  keepWindowState,
  readWindowState,
  smallestWindow,
  type WindowState,
} from './window-state.ts';

/**
 * Upper limit for the wait, in case ready-to-show doesn't arrive.
 */
const showAtLatestMs = 5_000;

export interface MainWindowOptions {
  shell: Shell;
  stateFile: string;
  /** What the page knows from its first line on. */
  initialValues: WindowOptions['initialValues'];
  closeSessions(): void;
}

/** The one window that holds the user interface. */
export class MainWindow {
  readonly #shell: Shell;
  readonly #options: MainWindowOptions;
  readonly #crashRecovery: CrashRecovery;
  /**
   * Kept outside #current, so a report that arrives without a window still counts for the next
   * one.
   */
  readonly #pageFocus = { activeTabType: '', editableFocus: false };
  /**
   * Window and confirmation are set and cleared as a pair, so quitting can't reach the
   * confirmation of another window.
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

  /** Lets the window come up while the services are built. */
  prepareMainWindow(): void {
    // Uses the same options as createMainWindow, built from the state saved at this moment.
    this.#shell.windows.prepare(this.#windowOptions(readWindowState(this.#options.stateFile)));
  }

  /**
   * Replaces #current without checking for an open window, so callers should first ask
   * getMainWindow.
   */
  createMainWindow(): AppWindow {
    const { stateFile } = this.#options;
    const state = readWindowState(stateFile);
    const window = this.#shell.windows.create(this.#windowOptions(state));
    const closing = new CloseConfirmation(window, this.#shell.dialogs);
    // Has to precede #captureKeys below, which finds the window through this field.
    this.#current = { window, closing };
    window.on('closed', () => {
      // A newer window may have taken the place by the time this one reports its closing; the
      // comparison keeps that one registered.
      if (this.#current?.window === window) this.#current = undefined;
    });
    // Recovery gets a way to close the window that skips the question about closing.
    this.#crashRecovery.watch(window, () => closing.closeWithoutAsking());
    showOncePainted(window, state);
    keepWindowState(stateFile, window);
    window.on('new-window-requested', (url) => openInBrowser(url, this.#shell.opener));
    window.on('page-load-failed', (failure) => logError('Échec chargement page', failure));
    window.on('full-screen-changed', (on) => sendToWindow(window, 'fullscreenChanged', on));
    window.on('key-captured', (key) => {
      // A captured key that forms no remote desktop chord is not passed on from here.
      const chord = remoteDesktopChord(key);
      if (chord) sendToWindow(window, 'rdpKeyHijack', chord);
    });
    // A new window starts without the keys chosen for the last one, so they are set from the
    // stored focus at once.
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

  /**
   * Called after every change of focus and after creation; without a window it does nothing.
   */
  #captureKeys(): void {
    this.getMainWindow()?.captureKeys(keysToCapture(this.#shell.app.isPackaged, this.#pageFocus));
  }

  #windowOptions(state: WindowState): WindowOptions {
    const { app } = this.#shell;
    const { width, height, position } = state;
    // An unpackaged run takes the icons from the project's build folder instead of the installed
    // resources.
    const icons = app.isPackaged
      ? join(app.resourcesDir, 'icons')
      : join(app.applicationDir, 'build', 'linux', 'icons');
    return {
      title: 'Tolvix',
      width,
      height,
      ...(position && {
        position,
        // The saved position is judged together with the size against a work area, since a screen
        // may have gone since the last run.
        acceptsPosition: (workArea) => isReachable({ ...position, width, height }, workArea),
      }),
      minimumWidth: smallestWindow.width,
      minimumHeight: smallestWindow.height,
      backgroundColor: '#1a1b26',
      ...(isLinux && { icon: join(icons, '512x512.png') }),
      ...(isMac && { windowButtonPosition: { x: 15, y: 15 } }),
      pageDir: join(app.applicationDir, 'dist', 'renderer', 'main_window'),
      initialValues: this.#options.initialValues,
      mayNavigate,
    };
  }
}

function showOncePainted(window: AppWindow, { isMaximized, isSimpleFullScreen }: WindowState): void {
  // If this shows the window first, a late ready-to-show still runs the handler below and applies
  // the saved state.
  const safetyTimer = setTimeout(() => {
    if (window.isVisible()) return;
    window.show();
    logWarn('Fenêtre forcée après timeout (ready-to-show non reçu)');
  }, showAtLatestMs);
  // Without this, the timer could call into a window that was closed during the wait.
  window.on('closed', () => clearTimeout(safetyTimer));
  const stopWaiting = window.on('ready-to-show', () => {
    // Unsubscribes at the first event, so a later one can't maximize or show the window again.
    stopWaiting();
    clearTimeout(safetyTimer);
    // The state is applied before show(), so the window doesn't first appear at its normal size.
    // If both flags are set, maximized wins.
    if (isMaximized) window.maximize();
    else if (isSimpleFullScreen && isMac) setSimpleFullScreen(window, true);
    window.show();
    logInfo('Fenêtre principale affichée');
  });
}
