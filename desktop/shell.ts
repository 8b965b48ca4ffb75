import type { Dialogs } from './dialogs.ts';
import type { EventSource, Unsubscribe } from './events.ts';
import type { MacFeatures } from './mac.ts';
import type { Menus } from './menus.ts';
import type { AppWindow, Windows } from './window.ts';

/**
 * The desktop as the main process sees it; nothing outside this folder knows that the window is Chromium.
 * `createShell` (create-shell.ts) gives the real one, `createFakeShell` (fake-shell.ts) one for tests.
 * What a system can't do answers "not available": false, nothing, or a `NotAvailableError`.
 */
export interface Shell {
  readonly app: Application;
  readonly windows: Windows;
  readonly messages: PageMessages;
  readonly menus: Menus;
  readonly dialogs: Dialogs;
  readonly clipboard: Clipboard;
  readonly notifications: Notifications;
  readonly theme: Theme;
  readonly power: Power;
  readonly accessibility: Accessibility;
  readonly keyring: Keyring;
  readonly opener: Opener;
  readonly mac: MacFeatures;
}

export class NotAvailableError extends Error {
  override name = 'NotAvailableError';

  constructor(what: string) {
    super(`${what}: not available on this system`);
  }
}

export interface Application extends EventSource<ApplicationEvents> {
  readonly version: string;
  /** For the log. That of the browser is the one that ran last, so the very first start knows none. */
  readonly versions: { browser: string; node: string };
  readonly isPackaged: boolean;
  readonly isStoreBuild: boolean;
  readonly userDataDir: string;
  /** Folder of package.json and the built files. */
  readonly applicationDir: string;
  readonly resourcesDir: string;
  readonly tempDir: string;
  /** What the user gave behind the program: switches and links, without interpreter and script. */
  readonly launchArguments: readonly string[];
  readonly switches: Switches;

  /** Best first, as "fr-FR"; empty when the system names none. */
  preferredLanguages(): string[];
  /** The words of the shell's own menus and pickers, "fr", "en", "es" or "de". */
  setLanguage(language: string): void;

  isReady(): boolean;
  /**
   * False when another instance holds this user-data folder; it has then been given this one's arguments.
   * The lock ends with the process, however that ends.
   */
  requestSingleInstanceLock(): boolean;
  /** Raises "about-to-quit", then asks every window to close; one that holds back calls the end off. */
  quit(): void;
  /** Ends the process now, without clean-up. */
  exit(status: number): never;

  /** Outside macOS and Windows false: links are registered by the package. */
  isLinkHandler(scheme: string): boolean;
  becomeLinkHandler(scheme: string): boolean;
  /** Windows groups the windows of one application by this name. */
  setApplicationId(id: string): void;
  setSpellCheckLanguages(languages: readonly string[]): void;
}

export interface ApplicationEvents {
  /** Once, after the main script has run to its end. */
  ready: [];
  /** At once inside `quit`, before any window is asked to close. */
  'about-to-quit': [];
  /** Not while quitting. Nothing else happens by itself. */
  'all-windows-closed': [];
  /** macOS: the dock icon was clicked. */
  activated: [];
  'window-focused': [window: AppWindow];
  'second-instance': [launchArguments: string[]];
  /** macOS: the system hands over a link. */
  'link-opened': [url: string];
  'spell-check-download': [language: string];
}

/** Switches of the command line; those appended before the first window reach the browser too. */
export interface Switches {
  has(name: string): boolean;
  /** Empty when the switch has no value or isn't there. */
  value(name: string): string;
  append(name: string, value?: string): void;
}

/** What pages ask and tell; `caller` is the window of the page. Several pages may speak, handlers are shared. */
export interface PageMessages {
  /** One handler for each channel. Its result, or the message of its error, goes back to the page. */
  handle(channel: string, handler: (caller: AppWindow, ...details: unknown[]) => unknown): void;
  on(channel: string, listener: (caller: AppWindow, ...details: unknown[]) => void): Unsubscribe;
}

/** Works while no window has the focus. */
export interface Clipboard {
  readText(): Promise<string>;
  writeText(text: string): Promise<void>;
  /** Whether the clipboard holds this native format, without reading it; fails where that can't be told. */
  hasFormat(format: string): Promise<boolean>;
}

export interface Notifications {
  isSupported(): boolean;
  show(notification: { title: string; body: string; onClick?: () => void }): void;
}

export type ThemeSource = 'dark' | 'light' | 'system';

export interface Theme extends EventSource<{ changed: [] }> {
  source(): ThemeSource;
  setSource(source: ThemeSource): void;
  isDark(): boolean;
}

export type IdleState = 'active' | 'idle' | 'locked' | 'unknown';

/** A system that doesn't announce "suspend" raises it on waking, right before "resume". */
export interface Power
  extends EventSource<{ suspend: []; resume: []; 'lock-screen': []; 'unlock-screen': [] }> {
  idleState(thresholdSeconds: number): Promise<IdleState>;
}

export interface Accessibility extends EventSource<{ 'screen-reader-changed': [on: boolean] }> {
  /** False where the system can't tell. */
  isScreenReaderOn(): boolean;
}

/**
 * Encrypts texts under a key that the system's keyring holds. There is no other key: without a keyring,
 * `isAvailable` is false and both operations throw.
 */
export interface Keyring {
  isAvailable(): boolean;
  /** On Linux "secret_service", "basic_text" (none wanted or none there) or "unknown" (it didn't answer). */
  backend(): string;
  /** The result begins with "v11". */
  encrypt(text: string): Uint8Array;
  decrypt(sealed: Uint8Array): string;
}

export interface Opener {
  /** Hands an address to the system's default program for it; fails when there is none. */
  openExternal(url: string): Promise<void>;
  /** Opens a file or folder; answers the empty text, or why it failed. */
  openPath(path: string): Promise<string>;
}
