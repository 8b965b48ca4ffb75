import type { Notifications } from '../shell.ts';
import type { BrowserWindows } from './browser-windows.ts';

/** System notifications, shown by the browser for the application's window. */
export class BrowserNotifications implements Notifications {
  readonly #windows: BrowserWindows;
  readonly #clicks = new Map<number, () => void>();
  #lastId = 0;

  constructor(windows: BrowserWindows) {
    this.#windows = windows;
    windows.events.on('notification-clicked', (id) => this.#clicks.get(id)?.());
  }

  isSupported = () => this.#windows.all().some((window) => window.document !== undefined);

  show({ title, body, onClick }: Parameters<Notifications['show']>[0]): void {
    const id = ++this.#lastId;
    if (onClick) this.#clicks.set(id, onClick);
    const document = this.#windows.all().find((window) => window.document)?.document;
    // Nobody waits for a notification; one that can't be shown is missed.
    document?.shell.invoke('notify', id, title, body).catch(() => this.#clicks.delete(id));
  }
}
