import { type Clipboard, NotAvailableError } from '../shell.ts';
import type { BrowserWindows } from './browser-windows.ts';

export class BrowserClipboard implements Clipboard {
  readonly #windows: BrowserWindows;
  constructor(windows: BrowserWindows) {
    this.#windows = windows;
  }
  async readText(): Promise<string> {
    void this.#windows;
    throw new NotAvailableError('clipboard');
  }
  async writeText(): Promise<void> {
    throw new NotAvailableError('clipboard');
  }
  async hasFormat(): Promise<boolean> {
    throw new NotAvailableError('clipboard formats');
  }
}
