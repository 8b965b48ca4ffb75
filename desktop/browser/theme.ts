import { Events } from '../events.ts';
import type { Theme, ThemeSource } from '../shell.ts';
import type { BrowserWindow } from './browser-window.ts';
import type { BrowserWindows } from './browser-windows.ts';

/** Which colours pages are told to use. */
export class BrowserTheme extends Events<{ changed: [] }> implements Theme {
  readonly #windows: BrowserWindows;
  #source: ThemeSource = 'system';
  #systemIsDark = false;

  constructor(windows: BrowserWindows) {
    super();
    this.#windows = windows;
    windows.events.on('opened', (window) => {
      this.#apply(window);
      // What a page was told is gone when it crashed.
      window.reports.on('document-opened', () => this.#apply(window));
    });
    windows.events.on('dark-changed', (isDark) => {
      // With a source of its own the page reports only what it was told.
      if (this.#source !== 'system' || this.#systemIsDark === isDark) return;
      this.#systemIsDark = isDark;
      this.emit('changed');
    });
  }

  source = () => this.#source;
  isDark = () => (this.#source === 'system' ? this.#systemIsDark : this.#source === 'dark');

  setSource(source: ThemeSource): void {
    this.#source = source;
    for (const window of this.#windows.all()) this.#apply(window);
    this.emit('changed');
  }

  #apply(window: BrowserWindow): void {
    const value = this.#source === 'system' ? '' : this.#source;
    window.withSession((session) => {
      const features = [{ name: 'prefers-color-scheme', value }];
      session.send('Emulation.setEmulatedMedia', { features }).catch(() => {});
    });
  }
}
