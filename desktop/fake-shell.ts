/*
 * Builds an in-memory desktop whose parts record requests in public fields and answer from other
 * public fields, which a test reads and sets directly. The factory makes new parts on each call,
 * so no state passes between two desktops. Some parts are event tables, on which the test emits
 * what the system would report. Windows are made by one part and then given as the caller to the
 * message part, which passes them to handlers and listeners. Answers to dialogs wait in queues, so
 * a test fills these before the code under test asks.
 */
import type { Dialogs, MessageBoxOptions, OpenDialogOptions, SaveDialogOptions } from './dialogs.ts';
import { Events } from './events.ts';
import { FakeWindow } from './fake-window.ts';
import type { Dock, MacFeatures, UpdaterEvents } from './mac.ts';
import type { MenuItem } from './menus.ts';
import {
  type Application,
  type ApplicationEvents,
  type IdleState,
  NotAvailableError,
  type Shell,
  type ThemeSource,
} from './shell.ts';
import type { AppWindow, Rectangle, WindowOptions } from './window.ts';

/**
 * A desktop for unit tests. It does at once what it is asked, keeps it for the test to read, and answers
 * what the test sets. `emit` on its parts plays the user and the system.
 */
export type FakeShell = ReturnType<typeof createFakeShell>;

export function createFakeShell(options: { userDataDir?: string; workArea?: Rectangle } = {}) {
  const windows = new FakeWindows(options.workArea ?? { x: 0, y: 0, width: 1920, height: 1080 });
  const shell = {
    app: new FakeApplication(options.userDataDir ?? '/nowhere'),
    windows,
    messages: new FakeMessages(),
    menus: {
      applicationMenu: [] as readonly MenuItem[],
      setApplicationMenu(menus: readonly MenuItem[]) {
        this.applicationMenu = menus;
      },
    },
    dialogs: new FakeDialogs(),
    clipboard: new FakeClipboard(),
    notifications: new FakeNotifications(),
    theme: new FakeTheme(),
    power: new FakePower(),
    accessibility: new FakeAccessibility(),
    keyring: new FakeKeyring(),
    opener: new FakeOpener(),
    mac: new FakeMac(),
  };
  // `satisfies` checks the parts against `Shell` but leaves the inferred type, so tests still
  // reach `picks`, `created` and other fields of the fakes without a cast.
  return shell satisfies Shell;
}

class FakeApplication extends Events<ApplicationEvents> implements Application {
  version = '1.0.0';
  versions = { browser: 'none', node: process.versions.node };
  isPackaged = false;
  isStoreBuild = false;
  applicationDir = '/application';
  resourcesDir = '/application/resources';
  tempDir = '/tmp';
  launchArguments: string[] = [];
  languages = ['en-US'];
  language = '';
  ready = true;
  lockHeldElsewhere = false;
  quits = 0;
  exitStatus: number | undefined;
  linkSchemes: string[] = [];
  applicationId = '';
  spellCheckLanguages: readonly string[] | undefined;
  readonly given = new Map<string, string>();

  constructor(readonly userDataDir: string) {
    super();
  }

  /**
   * Arrow functions keep `this` on the application although they are called on `switches`. `value`
   * gives the empty text both for a switch without a value and for one never appended; `has` tells
   * them apart.
   */
  readonly switches = {
    has: (name: string) => this.given.has(name),
    value: (name: string) => this.given.get(name) ?? '',
    append: (name: string, value = '') => void this.given.set(name, value),
  };

  preferredLanguages = () => this.languages;
  isReady = () => this.ready;
  requestSingleInstanceLock = () => !this.lockHeldElsewhere;
  isLinkHandler = (scheme: string) => this.linkSchemes.includes(scheme);

  setLanguage(language: string): void {
    this.language = language;
  }

  /**
   * Only counts and emits: the windows stay open and the process goes on, so a test can see a
   * second request too.
   */
  quit(): void {
    this.quits += 1;
    this.emit('about-to-quit');
  }

  /** Throws, so that nothing behind it runs, as in a real end. */
  exit(status: number): never {
    this.exitStatus = status;
    throw new Error(`exit ${status}`);
  }

  becomeLinkHandler(scheme: string): boolean {
    this.linkSchemes.push(scheme);
    return true;
  }

  setApplicationId(id: string): void {
    this.applicationId = id;
  }

  setSpellCheckLanguages(languages: readonly string[]): void {
    this.spellCheckLanguages = languages;
  }
}

class FakeWindows {
  readonly created: FakeWindow[] = [];

  constructor(readonly workArea: Rectangle) {}

  prepare(): void {}

  /** What a test doesn't say is the same in every window. */
  create(given: Partial<WindowOptions> = {}): FakeWindow {
    const options: WindowOptions = {
      ...{ title: '', width: 900, height: 600, minimumWidth: 0, minimumHeight: 0 },
      ...{ backgroundColor: '', pageDir: '', initialValues: {}, mayNavigate: () => false },
      ...given,
    };
    // Ids count from 1. Destroyed windows stay in `created`, so an id isn't given out twice.
    const window = new FakeWindow(this.created.length + 1, options);
    // Only an explicit false moves the window; without `acceptsPosition` the call gives undefined
    // and the position stands. In the default work area a refused position of x 3000, y 50 becomes
    // 0, 0, while width and height stay as given.
    if (options.position && options.acceptsPosition?.(this.workArea) === false) {
      Object.assign(window.bounds, { x: this.workArea.x, y: this.workArea.y });
    }
    this.created.push(window);
    return window;
  }

  all = () => this.created.filter((window) => !window.destroyed);
  /**
   * The oldest open window with the flag wins. `FakeWindow.focus` doesn't clear the flag on other
   * windows, so a test that moves the focus resets it on the one that lost it.
   */
  focused = () => this.all().find((window) => window.hasFocus);
}

class FakeMessages {
  readonly #handlers = new Map<string, (caller: AppWindow, ...details: unknown[]) => unknown>();
  readonly #told = new Events<Record<string, [AppWindow, ...unknown[]]>>();

  handle(channel: string, handler: (caller: AppWindow, ...details: unknown[]) => unknown): void {
    if (this.#handlers.has(channel)) throw new Error(`a handler for "${channel}" exists already`);
    this.#handlers.set(channel, handler);
  }

  on(channel: string, listener: (caller: AppWindow, ...details: unknown[]) => void) {
    return this.#told.on(channel, listener);
  }

  /** Asks as a page would. */
  async ask(caller: AppWindow, channel: string, ...details: unknown[]): Promise<unknown> {
    // A missing handler and one that throws both end as a rejection, since the method is async;
    // `tell` on a channel without listeners just does nothing.
    const handler = this.#handlers.get(channel);
    if (!handler) throw new Error(`no handler for "${channel}"`);
    return handler(caller, ...details);
  }

  /** Tells as a page would. */
  tell(caller: AppWindow, channel: string, ...details: unknown[]): void {
    this.#told.emit(channel, caller, ...details);
  }

  channels = () => [...this.#handlers.keys()];
}

/** Without an answer set by the test, a box answers its cancel button and a picker "cancelled". */
class FakeDialogs implements Dialogs {
  readonly shown: {
    options: MessageBoxOptions | OpenDialogOptions | SaveDialogOptions;
    over: AppWindow | undefined;
  }[] = [];
  /** Indices of the buttons to choose, one for each box to come. */
  readonly choices: number[] = [];
  /** Paths to choose, one list for each picker to come. */
  readonly picks: string[][] = [];

  async showMessageBox(options: MessageBoxOptions, over?: AppWindow): Promise<number> {
    this.shown.push({ options, over });
    // With `choices` at [2, 0] the first box answers 2, the second 0, and a third its cancel
    // button, or 0 without one. `??` matters here: 0 is a valid index that `||` would skip.
    return this.choices.shift() ?? options.cancelButton ?? 0;
  }

  async showOpenDialog(options: OpenDialogOptions, over?: AppWindow) {
    this.shown.push({ options, over });
    // An empty list in the queue counts as a choice of nothing, not as a cancel; only a missing
    // one cancels.
    const filePaths = this.picks.shift();
    return { canceled: !filePaths, filePaths: filePaths ?? [] };
  }

  async showSaveDialog(options: SaveDialogOptions, over?: AppWindow) {
    this.shown.push({ options, over });
    // Draws on the same queue as the open picker, so the lists must stand in the order of the
    // pickers. Of a list only the first path counts, and an empty list cancels.
    const filePath = this.picks.shift()?.[0];
    return { canceled: filePath === undefined, filePath: filePath ?? '' };
  }

  cancelAll(): void {}
}

class FakeClipboard {
  text = '';
  formats: string[] = ['text/plain'];
  failure: Error | undefined;

  async readText(): Promise<string> {
    if (this.failure) throw this.failure;
    return this.text;
  }

  async writeText(text: string): Promise<void> {
    this.text = text;
  }

  async hasFormat(format: string): Promise<boolean> {
    if (this.failure) throw this.failure;
    return this.formats.includes(format);
  }
}

class FakeNotifications {
  supported = true;
  readonly shown: { title: string; body: string; onClick?: () => void }[] = [];

  isSupported = () => this.supported;
  show = (notification: { title: string; body: string; onClick?: () => void }) =>
    void this.shown.push(notification);
}

class FakeTheme extends Events<{ changed: [] }> {
  chosen: ThemeSource = 'system';
  /**
   * Setting this tells nobody; a test emits `changed` itself afterwards.
   */
  systemIsDark = false;

  source = () => this.chosen;
  isDark = () => (this.chosen === 'system' ? this.systemIsDark : this.chosen === 'dark');

  setSource(source: ThemeSource): void {
    this.chosen = source;
    this.emit('changed');
  }
}

class FakePower extends Events<{ suspend: []; resume: []; 'lock-screen': []; 'unlock-screen': [] }> {
  /** An error is thrown. */
  idle: IdleState | Error = 'active';

  async idleState(): Promise<IdleState> {
    if (this.idle instanceof Error) throw this.idle;
    return this.idle;
  }
}

class FakeAccessibility extends Events<{ 'screen-reader-changed': [on: boolean] }> {
  screenReader = false;

  isScreenReaderOn = () => this.screenReader;
}

/** Turns every byte around, so that a test sees whether a secret lies in the clear. */
class FakeKeyring {
  available = true;
  name = 'secret_service';

  isAvailable = () => this.available;
  backend = () => this.name;

  encrypt(text: string): Uint8Array {
    if (!this.available) throw new NotAvailableError('keyring');
    // The text "A" is byte 0x41 and becomes 0xbe behind the three bytes of the mark, so the result
    // is three bytes longer than the text in UTF-8.
    return Buffer.concat([Buffer.from('v11'), Buffer.from(text).map((byte) => byte ^ 0xff)]);
  }

  decrypt(sealed: Uint8Array): string {
    if (!this.available) throw new NotAvailableError('keyring');
    const bytes = Buffer.from(sealed);
    // latin1 reads one character for each byte, so the comparison works on foreign bytes as well;
    // fewer than three bytes fail it too.
    if (bytes.toString('latin1', 0, 3) !== 'v11') throw new Error('not sealed by this keyring');
    return Buffer.from(bytes.subarray(3).map((byte) => byte ^ 0xff)).toString();
  }
}

class FakeOpener {
  readonly opened: string[] = [];
  /** What keeps the system from opening anything; the empty text when nothing does. */
  failure = '';

  async openExternal(url: string): Promise<void> {
    if (this.failure) throw new Error(this.failure);
    this.opened.push(url);
  }

  async openPath(path: string): Promise<string> {
    // Reports a failure as its answer, where `openExternal` rejects; neither records what wasn't
    // opened.
    if (!this.failure) this.opened.push(path);
    return this.failure;
  }
}

/** Nothing is available until a test puts it there. */
class FakeMac implements MacFeatures {
  dock?: Dock;
  touchId = {
    canPrompt: () => false,
    prompt: (_reason: string): Promise<void> => Promise.reject(new NotAvailableError('Touch ID')),
  };
  /**
   * The methods are added to the event table itself: a spread copy would lose `on` and `emit`,
   * which live on the prototype and need its private field.
   */
  updater = Object.assign(new Events<UpdaterEvents>(), {
    setFeed: (_feed: { url: string }): void => {},
    checkForUpdates: (): void => {},
    quitAndInstall: (): void => {},
  });
  loadAddOn = (name: string): unknown => {
    throw new NotAvailableError(name);
  };
  startAccessing = (_bookmark: string): (() => void) => {
    return () => {};
  };
}
