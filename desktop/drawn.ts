import type { EventSource, Unsubscribe } from './events.ts';
import type { MenuRole } from './menus.ts';
import type { AppWindow } from './window.ts';

/**
 * Menu bar, message boxes and pickers are drawn by the shell itself, over the page but out of its reach.
 * `page/drawn/start.ts` draws; the drivers in drawn-dialogs.ts and drawn-menu-bar.ts decide. A line joins the
 * two, with the same four operations at either end; what the messages are called is between them alone.
 */
export interface DrawnLine {
  /** Fails when the other end goes away before it answers. */
  invoke(channel: string, ...details: unknown[]): Promise<unknown>;
  send(channel: string, ...details: unknown[]): void;
  handle(channel: string, handler: (...details: unknown[]) => unknown): void;
  on(channel: string, listener: (...details: unknown[]) => void): Unsubscribe;
}

/** The main process's end: one for each loaded document, a new one after every reload. */
export interface DrawnPage extends DrawnLine {
  /** Nothing for the small window that the shell opens when a dialog has no window to stand in. */
  readonly window: AppWindow | undefined;
}

export interface DrawnPages extends EventSource<DrawnPagesEvents> {
  /**
   * A page to draw in: that of the window; without one that of the focused or oldest window; an empty one in
   * the place of a page that is gone. With no window open it gets one, which closes on `release`.
   */
  acquire(over?: AppWindow): Promise<{ page: DrawnPage; release(): void }>;
  /** Does a standard action on what has the focus in the page: give the focus back first. */
  runRole(role: MenuRole, window: AppWindow): void;
  /** The words to use, as `Application.setLanguage` chose. */
  language(): string;
}

export interface DrawnPagesEvents {
  /** A document of an application window has begun and can be drawn in. */
  opened: [page: DrawnPage];
  'language-changed': [];
  /** `AppWindow.setMenuBarVisible`, and full screen, in which the bar hides. */
  'menu-bar-visible-changed': [window: AppWindow, visible: boolean];
}
