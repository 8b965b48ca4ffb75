import type { EventSource } from './events.ts';

export interface Rectangle {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Windows {
  /**
   * Optional: starts the browser for a window that `create` will ask for with the same options, so that
   * it comes up while the services do.
   */
  prepare(options: WindowOptions): void;
  create(options: WindowOptions): AppWindow;
  /** Open windows, oldest first. */
  all(): readonly AppWindow[];
  focused(): AppWindow | undefined;
}

export interface WindowOptions {
  title: string;
  width: number;
  height: number;
  /** Without a position the system chooses. */
  position?: { x: number; y: number };
  /**
   * Asked once the displays are known, with the work area of the one that holds most of the window.
   * A refused position gives way to the system's choice.
   */
  acceptsPosition?(workArea: Rectangle): boolean;
  minimumWidth: number;
  minimumHeight: number;
  /** Shown until the page has painted. */
  backgroundColor: string;
  /** A PNG file; for systems that show a window icon. */
  icon?: string;
  /** Where macOS puts the window's buttons when the title bar is hidden. */
  windowButtonPosition?: { x: number; y: number };
  /** Folder of the page's built files; the window opens its index.html. */
  pageDir: string;
  /** Plain data that the bridge script finds before any other script of the page runs. */
  initialValues: Readonly<Record<string, unknown>>;
  /** Whether the page may go from one address to another; moving within the same document isn't asked. */
  mayNavigate(target: string, current: string): boolean;
}

/**
 * Reading a window's state answers at once from what the shell last saw or asked for.
 * A browser window can't be created hidden: until `show` it holds nothing but its background colour.
 */
export interface AppWindow extends EventSource<WindowEvents> {
  readonly id: number;
  isDestroyed(): boolean;
  isVisible(): boolean;
  isFocused(): boolean;
  isMinimized(): boolean;
  isMaximized(): boolean;
  isFullScreen(): boolean;
  isSimpleFullScreen(): boolean;
  /** The bounds that the window has, or returns to, when it is neither maximized nor full screen. */
  normalBounds(): Rectangle;

  show(): void;
  focus(): void;
  minimize(): void;
  /** Back from minimized. */
  restore(): void;
  maximize(): void;
  unmaximize(): void;
  setFullScreen(on: boolean): void;
  /** macOS's full screen without a space of its own; elsewhere the same as `setFullScreen`. */
  setSimpleFullScreen(on: boolean): void;
  setMenuBarVisible(visible: boolean): void;

  /** Sends an event to the page: in order, never waits, never fails. Lost when no listener is there. */
  send(channel: string, ...details: unknown[]): void;
  /** The page takes what it is sent more slowly than it comes: whoever sends much should wait. */
  isBehind(): boolean;
  /** Evaluates an expression in the page; fails when the page doesn't answer within the limit. */
  evaluate(expression: string, limitMs?: number): Promise<unknown>;
  /** Whether the page has finished loading; "page-loaded" tells when it has. */
  isPageLoaded(): boolean;
  reload(): void;

  /**
   * Key presses that neither the page nor the menu gets; each raises "key-captured". Replaces the former
   * list. The page itself filters, so patterns must say all there is to decide.
   */
  captureKeys(patterns: readonly KeyPattern[]): void;

  /** Asks to close, as the close button does. */
  close(): void;
  /** Closes without asking. */
  destroy(): void;
}

export interface WindowEvents {
  /** The page has painted for the first time; a page may never do so. */
  'ready-to-show': [];
  'page-loaded': [];
  'page-load-failed': [failure: { errorCode: number; errorDescription: string; validatedURL: string }];
  'page-gone': [details: { reason: PageGoneReason; exitCode: number }];
  /** The page stopped answering, and answers again. */
  unresponsive: [];
  responsive: [];
  /** A link or script asked for a new window; the shell never opens one. */
  'new-window-requested': [url: string];
  'key-captured': [key: KeyPress];
  /** Comes at the end of a move or a change of size. */
  moved: [];
  resized: [];
  maximized: [];
  unmaximized: [];
  'full-screen-changed': [on: boolean];
  focused: [];
  blurred: [];
  'close-requested': [request: CloseRequest];
  closed: [];
}

export interface CloseRequest {
  /** Keeps the window open; `close` or `destroy` may follow later. */
  hold(): void;
}

export type PageGoneReason = 'clean-exit' | 'killed' | 'crashed' | 'oom';

export interface KeyPress {
  /** As the page's own key events name it: "a", "F12", "Escape". */
  key: string;
  code: string;
  ctrl: boolean;
  meta: boolean;
  alt: boolean;
  shift: boolean;
}

/** A modifier that isn't named may be held or not. */
export interface KeyPattern {
  /** Compared without regard to case. */
  keys: readonly string[];
  ctrl?: boolean;
  meta?: boolean;
  alt?: boolean;
  shift?: boolean;
}
