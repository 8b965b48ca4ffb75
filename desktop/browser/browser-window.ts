/*
 * Runs one application window as a page of a browser process, steered over a devtools session. The
 * constructor returns before the browser is there: orders given early wait in a queue until the
 * first page target is adopted, then run in the order they came. From then on protocol events
 * drive the state: a new shell context makes the current document, a crash or a navigation ends
 * it, and dialogs and reports from the page become window events. Ending goes through one private
 * method, which sets the destroyed flag that the other methods check before they act.
 */
import { Events } from '../events.ts';
import { Handlers } from '../handlers.ts';
import type { Receiver } from '../line.ts';
import type { AppWindow, KeyPattern, KeyPress, Rectangle, WindowEvents, WindowOptions } from '../window.ts';
import { indexPage, isOwnDocument, type PageScripts, preparePage, shellWorld } from './browser-page.ts';
import type { BrowserProcess } from './browser-process.ts';
import type { DevtoolsPipe, DevtoolsSession } from './devtools.ts';
import { evaluate } from './evaluate.ts';
import { readFilePaths } from './file-paths.ts';
import { PageDocument } from './page-document.ts';
import { blankPage, PageFiles } from './page-files.ts';
import { pageGoneReason } from './page-gone.ts';
import { type Place, WindowPlace, type WindowState } from './window-place.ts';
import { findBetterPosition } from './window-position.ts';

const evaluateLimitMs = 5_000;

/** What a window tells the rest of the shell. */
export interface WindowReports {
  'document-opened': [document: PageDocument];
  'menu-bar-visible-changed': [visible: boolean];
  'dark-changed': [isDark: boolean];
  'screen-lock-changed': [isLocked: boolean];
  'notification-clicked': [id: number];
}

/**
 * The browser comes as a promise, so a window can be built, listened to and given orders while its
 * browser is still starting.
 */
export interface BrowserWindowOptions {
  id: number;
  options: WindowOptions;
  browser: Promise<BrowserProcess>;
  scripts: PageScripts;
  /** Where the page's questions and messages go. */
  messages: Handlers<[AppWindow]>;
  /** Opens without the application's page, to draw in. */
  isBlank?: boolean;
}

/**
 * Filled in one go when the page is adopted and not cleared afterwards, so `destroy` can still
 * read the target after the window has counted itself as closed.
 */
interface AttachedPage {
  browser: BrowserProcess;
  session: DevtoolsSession;
  targetId: string;
  place: WindowPlace;
}

/** An application window: one page of a browser of its own. */
export class BrowserWindow extends Events<WindowEvents> implements AppWindow {
  readonly id: number;
  readonly reports = new Events<WindowReports>();
  readonly #options: BrowserWindowOptions;
  /**
   * One set of handlers serves the window for its whole life and is handed to each new document,
   * so the listeners are registered only once.
   */
  readonly #shellReports = new Handlers<[]>();
  readonly #files: PageFiles;
  #attached: AttachedPage | undefined;
  #document: PageDocument | undefined;
  /** Orders that came before there was a page. */
  #early: ((page: AttachedPage) => void)[] = [];
  /**
   * Kept here because a new document knows nothing of them: they are sent again each time one
   * begins.
   */
  #capturedKeys: readonly KeyPattern[] = [];
  /**
   * The state asked for before there is a page. It lets `isMaximized` and the like answer at once
   * as if the order had been carried out.
   */
  #askedState: WindowState | undefined;
  #showsBlank: boolean;
  /**
   * Set when the page crashes and cleared when the next shell context appears. In between, the
   * target is still attached and can be navigated, but has no document.
   */
  #isGone = false;
  /**
   * True while a reload or a navigation to the application's own document is under way. It decides
   * whether a `beforeunload` question is accepted.
   */
  #isLeaving = false;
  /** The page asked to go to another address, which it won't reach. */
  #isLedAway = false;
  #isDestroyed = false;
  #isVisible = false;
  #isFocused = false;
  #isPageLoaded = false;
  /**
   * Unlike `#isPageLoaded`, this isn't reset with the document, so `ready-to-show` comes at most
   * once in the life of a window.
   */
  #hasPainted = false;
  #isMenuBarVisible = true;

  constructor(options: BrowserWindowOptions) {
    super();
    this.id = options.id;
    this.#options = options;
    this.#showsBlank = options.isBlank === true;
    this.#files = new PageFiles(options.options.pageDir, options.options.icon);
    if (!this.#showsBlank) void this.#files.readAhead(indexPage);
    this.#hearShellReports();
    // A browser that fails to start closes the window like any other ending, so listeners to
    // `closed` still run; the exit code keeps the failure visible to whoever started the program.
    options.browser.then(
      (browser) => this.#attach(browser),
      (error: Error) => {
        console.error(error.message);
        process.exitCode = 1;
        this.#close();
      },
    );
  }

  get document(): PageDocument | undefined {
    return this.#document;
  }

  get browser(): Promise<BrowserProcess> {
    return this.#options.browser;
  }

  get showsBlank(): boolean {
    return this.#showsBlank;
  }

  isDestroyed = () => this.#isDestroyed;
  isVisible = () => this.#isVisible;
  /**
   * The last focus report can outlive a minimize, so a minimized window never counts as focused.
   */
  isFocused = () => this.#isFocused && !this.isMinimized();
  isMinimized = () => this.#state() === 'minimized';
  isMaximized = () => this.#state() === 'maximized';
  isFullScreen = () => this.#state() === 'fullscreen';
  isSimpleFullScreen = () => this.isFullScreen();
  isPageLoaded = () => this.#isPageLoaded;
  isBehind = () => this.#document?.isBehind === true;

  normalBounds(): Rectangle {
    const { width, height, position } = this.#options.options;
    // Before a page is adopted the bounds come from the options. The order of the spread matters:
    // a position of x 40 and y 60 replaces the zeros, and a missing one leaves them.
    return this.#attached?.place.normalBounds ?? { x: 0, y: 0, ...position, width, height };
  }

  /**
   * Only changes what `isVisible` answers; nothing is sent to the browser.
   */
  show(): void {
    this.#isVisible = true;
  }

  focus(): void {
    this.#withPage(({ session }) => void session.send('Page.bringToFront').catch(() => {}));
  }

  minimize = () => this.#setState('minimized');
  maximize = () => this.#setState('maximized');
  setFullScreen = (on: boolean) => this.#setState(on ? 'fullscreen' : 'normal');
  setSimpleFullScreen = (on: boolean) => this.setFullScreen(on);

  restore(): void {
    // Without the check, restoring a maximized or full-screen window would shrink it to its normal
    // size.
    if (this.isMinimized()) this.#setState('normal');
  }

  unmaximize(): void {
    if (this.isMaximized()) this.#setState('normal');
  }

  setMenuBarVisible(visible: boolean): void {
    this.#isMenuBarVisible = visible;
    this.#reportMenuBar();
  }

  send(channel: string, ...details: unknown[]): void {
    // A message sent while there is no document is dropped, not kept for the next one.
    this.#document?.page.send(channel, ...details);
  }

  /**
   * Doesn't wait for a page as the orders do: without a session, or after a crash, it fails at
   * once, so the caller isn't left hanging.
   */
  async evaluate(expression: string, limitMs = evaluateLimitMs): Promise<unknown> {
    const session = this.#attached?.session;
    if (!session || this.#isGone) throw new Error('the window has no page');
    return evaluate(session, expression, limitMs);
  }

  reload(ignoreCache = false): void {
    this.#withPage(({ session }) => {
      // Must be set before the browser is told, since the page may answer with a `beforeunload`
      // question, which would otherwise be taken for a click on the close button.
      this.#isLeaving = true;
      // A crashed or blank page has nothing worth reloading, so the application's page is opened
      // from its address instead.
      if (this.#isGone || this.#showsBlank) this.#open(indexPage);
      else session.send('Page.reload', { ignoreCache }).catch(() => {});
    });
  }

  /** Puts an empty document in the place of a page that is gone. */
  openBlankIfGone(): void {
    if (this.#isGone && !this.#showsBlank) this.#open(blankPage);
  }

  captureKeys(patterns: readonly KeyPattern[]): void {
    this.#capturedKeys = patterns;
    this.#document?.shell.send('capture-keys', patterns);
  }

  /**
   * The polite way to end: listeners may keep the window open by calling `hold`, but only before
   * `emit` returns, because the answer is read right after it.
   */
  close(): void {
    if (this.#isDestroyed) return;
    let isHeld = false;
    const hold = () => {
      isHeld = true;
    };
    this.emit('close-requested', { hold });
    if (!isHeld) this.destroy();
  }

  destroy(): void {
    if (this.#isDestroyed) return;
    const page = this.#attached;
    // Comes before the target is closed, so that the detach event which follows finds the window
    // already destroyed and doesn't start over.
    this.#close();
    page?.browser.devtools.browser.send('Target.closeTarget', { targetId: page.targetId }).catch(() => {});
    // Waits for the promise, so that a window destroyed while its browser is still starting ends
    // that browser too.
    void this.#options.browser.then((browser) => browser.end());
  }

  /** For what only the browser can do to a page: the session, once there is one. */
  withSession(order: (session: DevtoolsSession, browser: BrowserProcess, targetId: string) => void): void {
    this.#withPage(({ session, browser, targetId }) => order(session, browser, targetId));
  }

  /**
   * Runs an order at once if there is a page, keeps it if there is none yet, and drops it once the
   * window is destroyed.
   */
  #withPage(order: (page: AttachedPage) => void): void {
    if (this.#isDestroyed) return;
    if (this.#attached) order(this.#attached);
    else this.#early.push(order);
  }

  #state(): WindowState {
    // The asked state comes first, then what the page's place tells, then `normal` while neither
    // is known.
    return this.#askedState ?? this.#attached?.place.state ?? 'normal';
  }

  #setState(state: WindowState): void {
    if (!this.#attached) this.#askedState = state;
    this.#withPage(({ place }) => {
      // Cleared only when the order runs; from here on the place is what tells the state.
      this.#askedState = undefined;
      place.setState(state);
    });
  }

  #attach(browser: BrowserProcess): void {
    // The window may have been destroyed while the browser was starting; `destroy` then sees to
    // ending it.
    if (this.#isDestroyed) return;
    // The listeners below go on the browser's own session and are in place before auto-attach is
    // turned on, because that reports targets which already exist.
    const { browser: root } = browser.devtools;
    root.on('Target.attachedToTarget', ({ sessionId, targetInfo: { targetId, type } }) => {
      // The first one is the window's; later ones have no window, or belong to tools.
      if (type === 'page' && !this.#attached) this.#adopt(browser, sessionId, targetId);
    });
    root.on('Target.detachedFromTarget', ({ targetId, sessionId }) => {
      browser.devtools.endSession(sessionId);
      // The page went away without the window asking for it, so the rest of the window and its
      // browser go too.
      if (targetId === this.#attached?.targetId) this.destroy();
    });
    root.on('Target.targetCrashed', ({ targetId, status, errorCode: exitCode }) => {
      if (targetId !== this.#attached?.targetId) return;
      this.#isGone = true;
      // The document ends before `page-gone` is sent, so listeners already find the window without
      // one and may reload it.
      this.#endDocument();
      this.emit('page-gone', { reason: pageGoneReason(status), exitCode });
    });
    root.send('Target.setDiscoverTargets', { discover: true }).catch(() => {});
    root
      .send('Target.setAutoAttach', { autoAttach: true, waitForDebuggerOnStart: false, flatten: true })
      .catch(() => {});
    // With the browser gone there is no target left to close, so only the window's own state is
    // ended.
    void browser.ended.then(() => this.#close());
  }

  /**
   * The order counts. The starting bounds are read while nothing is attached, so they come from
   * the options. `#attached` is set before `#open`, which would otherwise join the queue; the
   * listeners and page scripts are in place before the first navigation; and the early orders run
   * last, on a page that is already on its way.
   */
  #adopt(browser: BrowserProcess, sessionId: string, targetId: string): void {
    const { scripts } = this.#options;
    const { devtools } = browser;
    const session = devtools.session(sessionId);
    const place = new WindowPlace(
      devtools.browser,
      targetId,
      { state: 'normal', normal: this.normalBounds() },
      (former, now) => this.#reportPlace(former, now),
    );
    const page = { browser, session, targetId, place };
    this.#attached = page;
    this.#followDocuments(devtools, session);
    this.#followNavigation(session);
    this.#followLoading(session);
    session.on('Page.javascriptDialogOpening', ({ type }) => void this.#answerDialog(session, type));
    preparePage(devtools, session, this.#files, scripts);
    this.#open(this.#showsBlank ? blankPage : indexPage);
    // An older browser doesn't tell its displays; its window manager places the window.
    findBetterPosition(session, this.#options.options).then(
      (position) => position && place.setBounds(position),
      () => {},
    );
    for (const order of this.#early.splice(0)) order(page);
  }

  #open(url: string): void {
    this.#withPage(async ({ session }) => {
      this.#isLeaving = true;
      this.#showsBlank = url === blankPage;
      // A refused command and a failed navigation are brought into the same shape, so both end in
      // `page-load-failed`.
      const { errorText } = await session
        .send('Page.navigate', { url })
        .catch((error: Error) => ({ errorText: error.message }));
      if (!errorText || this.#isDestroyed) return;
      const failure = { errorCode: -2, errorDescription: errorText, validatedURL: url };
      this.emit('page-load-failed', failure);
    });
  }

  /** Each document brings a new world of the shell's, and so new lines. */
  #followDocuments(devtools: DevtoolsPipe, session: DevtoolsSession): void {
    session.on('Runtime.executionContextCreated', ({ context }) => {
      // A page has several contexts, its frames and its main world among them; only the shell's
      // own world on an https origin starts a document.
      if (context.name !== shellWorld || !context.origin.startsWith('https:')) return;
      // A crash takes the keyboard from the window.
      if (this.#isGone && this.isFocused()) this.focus();
      // Ends the former document even if its context was never reported as destroyed, as may
      // happen after a crash.
      this.#endDocument();
      this.#isGone = false;
      this.#isLeaving = false;
      const document = new PageDocument({
        devtools,
        session,
        contextId: context.id,
        window: this.#options.isBlank ? undefined : this,
        page: this.#pageReceiver(),
        shell: this.#shellReports,
        onHangChanged: (hangs) => this.emit(hangs ? 'unresponsive' : 'responsive'),
      });
      this.#document = document;
    });
    session.on('Runtime.executionContextDestroyed', ({ executionContextId }) => {
      // The ids are compared because news of an old context may come after the new document is in
      // place, and must not end that one.
      if (this.#document?.contextId === executionContextId) this.#endDocument();
    });
    session.on('Runtime.bindingCalled', ({ executionContextId, payload }) => {
      if (this.#document?.contextId === executionContextId) this.#document.receive(payload);
    });
  }

  /** A reload or a way out raises the same question as the close button; this tells them apart. */
  #followNavigation(session: DevtoolsSession): void {
    const follow = ({ url, navigationType }: { url: string; navigationType?: string }) => {
      // Moves within the same document, such as to an anchor, unload nothing and so raise no
      // question.
      if (navigationType?.toLowerCase().includes('samedocument')) return;
      // Only ever turns the flag on, so a reload that was already noted isn't forgotten. For a
      // foreign address it leaves the flag as it was and the next line marks the page as led away.
      this.#isLeaving ||= isOwnDocument(url);
      this.#isLedAway = !isOwnDocument(url);
    };
    session.on('Page.frameRequestedNavigation', follow);
    session.on('Page.frameStartedNavigating', follow);
    session.on('Page.frameStoppedLoading', () => {
      this.#isLeaving = false;
      this.#isLedAway = false;
    });
  }

  #followLoading(session: DevtoolsSession): void {
    session.on('Page.lifecycleEvent', ({ name }) => {
      if (!this.#document || this.#showsBlank) return;
      if (name === 'firstPaint' && !this.#hasPainted) {
        this.#hasPainted = true;
        this.emit('ready-to-show');
      }
      // `#endDocument` resets the flag, so each new document reports its loading once.
      if (name !== 'load' || this.#isPageLoaded) return;
      this.#isPageLoaded = true;
      // The browser asks before closing only where the user has done something.
      session.send('Runtime.evaluate', { expression: '0', userGesture: true }).catch(() => {});
      // Nothing lies before the application's page.
      session.send('Page.resetNavigationHistory').catch(() => {});
      this.emit('page-loaded');
    });
  }

  /**
   * Puts this window in front of the page's own arguments, so that the shared handlers know who is
   * asking.
   */
  #pageReceiver(): Receiver {
    const { messages } = this.#options;
    return {
      ask: (channel, ...details) => messages.ask(channel, this, ...details),
      tell: (channel, ...details) => messages.tell(channel, this, ...details),
    };
  }

  #endDocument(): void {
    this.#document?.end();
    this.#document = undefined;
    this.#isPageLoaded = false;
  }

  #hearShellReports(): void {
    const reports = this.#shellReports;
    // Only now can the page's side listen, so what it must know is sent here: the captured keys
    // and whether the menu bar shows.
    reports.on('begun', () => {
      const document = this.#document;
      if (!document) return;
      document.hasBegun = true;
      document.shell.send('capture-keys', this.#capturedKeys);
      this.reports.emit('document-opened', document);
      this.#reportMenuBar();
    });
    reports.on('new-window-requested', (url) => this.emit('new-window-requested', String(url)));
    reports.on('navigation-requested', (url, current) => {
      // There is but one document to go to.
      if (this.#options.options.mayNavigate(String(url), String(current))) this.reload();
    });
    reports.on('key-captured', (press) => this.emit('key-captured', press as KeyPress));
    reports.on('focus-changed', (isFocused) => {
      // Repeated reports of the same focus raise no event.
      if (this.#isFocused === isFocused) return;
      this.#isFocused = isFocused === true;
      this.emit(isFocused ? 'focused' : 'blurred');
    });
    reports.on('place-changed', () => void this.#attached?.place.refresh());
    reports.on('dark-changed', (isDark) => this.reports.emit('dark-changed', isDark === true));
    reports.on('screen-lock-changed', (isLocked) =>
      this.reports.emit('screen-lock-changed', isLocked === true),
    );
    reports.on('notification-clicked', (id) => this.reports.emit('notification-clicked', Number(id)));
    reports.handle('file-paths', (id) => {
      // Without a page or document there is no context in which to look the files up, so the
      // answer is an empty list.
      if (!this.#attached || !this.#document) return [];
      return readFilePaths(this.#attached.session, this.#document.contextId, Number(id));
    });
  }

  #reportPlace(former: Place, now: Place): void {
    const { minimumWidth, minimumHeight } = this.#options.options;
    const { x, y, width, height } = now.normal;
    // Bounds below the minimum are corrected, not reported. With a minimum of 400 by 300, a window
    // dragged to 350 by 500 is set to 400 by 500.
    if (width < minimumWidth || height < minimumHeight) {
      this.#attached?.place.setBounds({
        width: Math.max(width, minimumWidth),
        height: Math.max(height, minimumHeight),
      });
      return;
    }
    if (former.state !== now.state) this.#reportState(former.state, now.state);
    if (former.normal.x !== x || former.normal.y !== y) this.emit('moved');
    if (former.normal.width !== width || former.normal.height !== height) this.emit('resized');
  }

  /**
   * One change can raise several events: from maximized to full screen gives `unmaximized`, then
   * the menu bar's report, then `full-screen-changed` with true.
   */
  #reportState(former: WindowState, now: WindowState): void {
    if (former === 'maximized') this.emit('unmaximized');
    if (now === 'maximized') this.emit('maximized');
    if (former === 'fullscreen' || now === 'fullscreen') {
      this.#reportMenuBar();
      this.emit('full-screen-changed', now === 'fullscreen');
    }
  }

  #reportMenuBar(): void {
    // Full screen hides the bar without touching the wish, so it comes back on leaving full
    // screen.
    this.reports.emit('menu-bar-visible-changed', this.#isMenuBarVisible && !this.isFullScreen());
  }

  /**
   * Alerts are accepted, and confirm and prompt dialogs are dismissed. A `beforeunload` is
   * accepted when the page is leaving for its own document. Otherwise it is dismissed, which keeps
   * the page; if it wasn't led away either, the close button was clicked, and `close` asks the
   * application.
   */
  async #answerDialog(session: DevtoolsSession, type: string): Promise<void> {
    // Worked out before the first `await`, since navigation events may change both flags while the
    // answer is on its way.
    const isClosing = type === 'beforeunload' && !this.#isLeaving && !this.#isLedAway;
    const accept = type === 'alert' || (type === 'beforeunload' && this.#isLeaving);
    this.#isLedAway = false;
    await session.send('Page.handleJavaScriptDialog', { accept }).catch(() => {});
    if (!isClosing || this.#isDestroyed) return;
    // A move right before the click on the close button counts.
    await this.#attached?.place.refresh();
    this.close();
  }

  #close(): void {
    if (this.#isDestroyed) return;
    // Set before `closed` is sent, so that a listener which calls `destroy` or `close` again does
    // nothing.
    this.#isDestroyed = true;
    this.#isFocused = false;
    this.#endDocument();
    this.emit('closed');
  }
}
