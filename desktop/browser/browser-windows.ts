/*
 * Keeps the list of open application windows, starts a browser for each and passes their events on
 * as events of the whole. A browser may be launched ahead, and the next window built takes it. The
 * same class hands out pages to draw in: it prefers an open window and builds a blank one of its
 * own when there is none, which the caller must release.
 */
import type { DrawnPage, DrawnPages, DrawnPagesEvents } from '../drawn.ts';
import { Events } from '../events.ts';
import type { Handlers } from '../handlers.ts';
import type { MenuRole } from '../menus.ts';
import type { AppWindow, WindowOptions, Windows } from '../window.ts';
import type { BrowserLauncher } from './browser-launcher.ts';
import { type PageScripts, scriptWithValues } from './browser-page.ts';
import type { BrowserProcess } from './browser-process.ts';
import { BrowserWindow, type WindowReports } from './browser-window.ts';
import { runRole } from './roles.ts';

/** For a dialog that comes while no window is open. */
const dialogWindow = { title: 'Tolvix', width: 900, height: 600, minimumWidth: 0, minimumHeight: 0 };

/**
 * How long a request for a page to draw in waits before it fails.
 */
const pageLimitMs = 10_000;

export interface BrowserWindowsOptions {
  launcher: BrowserLauncher;
  executable: string;
  profileDir: string;
  scripts: PageScripts;
  messages: Handlers<[AppWindow]>;
  /** Switches for the browser, as the user gave them. */
  switches(): string[];
  isOpenToTools: boolean;
  /** The browser's own menu where text is edited; it leads to the developer tools too. */
  allowsBrowserMenu: boolean;
  quit(): void;
}

interface WindowsEvents {
  opened: [window: BrowserWindow];
  focused: [window: BrowserWindow];
  'all-closed': [];
  'dark-changed': WindowReports['dark-changed'];
  'screen-lock-changed': WindowReports['screen-lock-changed'];
  'notification-clicked': WindowReports['notification-clicked'];
}

export class BrowserWindows implements Windows {
  readonly events = new Events<WindowsEvents>();
  readonly drawnPages: DrawnPages;
  readonly #options: BrowserWindowsOptions;
  /**
   * In the order of creation, so the first entry is the oldest window still open.
   */
  readonly #open: BrowserWindow[] = [];
  readonly #drawnEvents = new Events<DrawnPagesEvents>();
  /**
   * A browser launched ahead. It belongs to nobody until `#build` takes it and clears this field.
   */
  #prepared: Promise<BrowserProcess> | undefined;
  #lastId = 0;
  #language = 'en';

  constructor(options: BrowserWindowsOptions) {
    this.#options = options;
    this.drawnPages = {
      on: (event, listener) => this.#drawnEvents.on(event, listener),
      acquire: (over) => this.#acquirePage(over),
      runRole: (role: MenuRole, window: AppWindow) => {
        // The role needs more than the general interface offers, so windows of another kind are
        // passed over.
        if (window instanceof BrowserWindow) runRole(role, window, options.quit);
      },
      language: () => this.#language,
    };
  }

  all = (): readonly BrowserWindow[] => this.#open;
  focused = () => this.#open.find((window) => window.isFocused());

  setLanguage(language: string): void {
    this.#language = language;
    this.#drawnEvents.emit('language-changed');
  }

  /** The browser that shows the windows; nothing while none is open. */
  async browser(): Promise<BrowserProcess | undefined> {
    return this.#open[0]?.browser;
  }

  prepare(options: WindowOptions): void {
    // A second call while one is waiting changes nothing; the options of the first call hold.
    this.#prepared ??= this.#launch(options);
    // `create` meets the failure.
    this.#prepared.catch(() => {});
  }

  create(options: WindowOptions): BrowserWindow {
    const window = this.#build(options, false);
    this.#open.push(window);
    window.on('closed', () => {
      // The window leaves the list before the count is checked, so `all-closed` comes with the
      // last one.
      this.#open.splice(this.#open.indexOf(window), 1);
      if (this.#open.length === 0) this.events.emit('all-closed');
    });
    window.on('focused', () => this.events.emit('focused', window));
    const { reports } = window;
    reports.on('document-opened', ({ drawn }) => {
      // A blank document put in the place of a crashed page isn't announced as opened.
      if (!window.showsBlank) this.#drawnEvents.emit('opened', drawn);
    });
    reports.on('menu-bar-visible-changed', (visible) =>
      this.#drawnEvents.emit('menu-bar-visible-changed', window, visible),
    );
    for (const event of ['dark-changed', 'screen-lock-changed'] as const) {
      reports.on(event, (value) => this.events.emit(event, value));
    }
    reports.on('notification-clicked', (id) => this.events.emit('notification-clicked', id));
    this.events.emit('opened', window);
    return window;
  }

  /** Ends what runs without a window, and waits for what is ending. */
  async end(): Promise<void> {
    // Only a browser that no window has taken is ended here; those in use are ended by their
    // windows, and the launcher waits for them.
    this.#prepared?.then(
      (browser) => browser.end(),
      () => {},
    );
    await this.#options.launcher.allEnded();
  }

  #build(options: WindowOptions, isBlank: boolean): BrowserWindow {
    const browser = this.#prepared ?? this.#launch(options);
    // Cleared at once, so that the next window launches a browser of its own instead of sharing
    // this one.
    this.#prepared = undefined;
    const { scripts, messages, isOpenToTools, allowsBrowserMenu } = this.#options;
    const scriptsWithValues = {
      shell: scriptWithValues(scripts.shell, { isOpenToTools, allowsBrowserMenu }),
      bridge: scriptWithValues(scripts.bridge, options.initialValues),
    };
    return new BrowserWindow({
      ...{
        id: ++this.#lastId,
        options,
        browser,
        scripts: scriptsWithValues,
        messages,
        isBlank,
      },
    });
  }

  #launch({ backgroundColor, title, width, height, position }: WindowOptions): Promise<BrowserProcess> {
    const { launcher, executable, profileDir, switches } = this.#options;
    return launcher.launch({
      ...{ executable, profileDir, backgroundColor, title, width, height },
      ...(position && { position }),
      switches: switches(),
    });
  }

  async #acquirePage(over?: AppWindow): Promise<{ page: DrawnPage; release(): void }> {
    // The window asked for comes first, if it is still open, then the focused one, then the
    // oldest.
    const window = this.#open.find((open) => open === over) ?? this.focused() ?? this.#open[0];
    if (window) {
      window.openBlankIfGone();
      // The window isn't the caller's, so releasing its page does nothing.
      return { page: await drawnPageOf(window), release: () => {} };
    }
    // Built without joining `#open`, so it doesn't show up in `all` and its end raises no
    // `all-closed`.
    const own = this.#build(
      {
        ...dialogWindow,
        backgroundColor: '#1a1b26',
        pageDir: '',
        initialValues: {},
        mayNavigate: () => false,
      },
      true,
    );
    return { page: await drawnPageOf(own), release: () => own.destroy() };
  }
}

/** The window's document, or the next one while none is there. */
function drawnPageOf(window: BrowserWindow): Promise<DrawnPage> {
  const { document } = window;
  // A document exists a little before its page has begun; until then it can't be drawn in, so the
  // wait below covers that time too.
  if (document?.hasBegun) return Promise.resolve(document.drawn);
  return new Promise((resolve, reject) => {
    const giveUp = () => {
      // `settle` is defined further down, which works because nothing calls this before the
      // promise's setup has run through.
      settle();
      reject(new Error('the window has no page to draw in'));
    };
    const timer = setTimeout(giveUp, pageLimitMs);
    const endings = [
      window.on('closed', giveUp),
      window.reports.on('document-opened', ({ drawn }) => {
        settle();
        resolve(drawn);
      }),
    ];
    // Stops the timer and takes both listeners off, so that whichever outcome comes first is the
    // only one.
    const settle = () => {
      clearTimeout(timer);
      for (const end of endings) end();
    };
  });
}
