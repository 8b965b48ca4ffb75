import { type Clipboard, NotAvailableError } from '../shell.ts';
import { readClipboardFormats } from '../system/clipboard-formats.ts';
import { answerRequests } from './browser-page.ts';
import type { BrowserProcess } from './browser-process.ts';
import type { BrowserWindows } from './browser-windows.ts';
import type { DevtoolsSession } from './devtools.ts';
import { evaluate } from './evaluate.ts';
import { openHiddenPage } from './hidden-page.ts';
import { blankPage, PageFiles } from './page-files.ts';

const answerLimitMs = 5_000;

/** Where the browser keeps the clipboard: its own without a display, the system's with one. */
export type ClipboardPlace = 'browser' | 'x11' | 'wayland' | 'system';

/**
 * The clipboard through a page that nobody sees: browsers let only pages with the focus use it, and this one
 * is told that it has it, whatever the user does meanwhile.
 */
export class BrowserClipboard implements Clipboard {
  readonly #windows: BrowserWindows;
  readonly #place: () => ClipboardPlace;
  readonly #pages = new WeakMap<BrowserProcess, Promise<DevtoolsSession>>();

  constructor(windows: BrowserWindows, place: () => ClipboardPlace) {
    this.#windows = windows;
    this.#place = place;
  }

  async readText(): Promise<string> {
    return String(await this.#evaluate('navigator.clipboard.readText()'));
  }

  async writeText(text: string): Promise<void> {
    await this.#evaluate(`navigator.clipboard.writeText(${JSON.stringify(text)})`);
  }

  async hasFormat(format: string): Promise<boolean> {
    const place = this.#place();
    if (place !== 'browser') return (await readClipboardFormats(place === 'wayland')).includes(format);
    const formats = 'navigator.clipboard.read().then((items) => items.flatMap(({ types }) => types))';
    return ((await this.#evaluate(formats)) as string[]).includes(format);
  }

  async #evaluate(expression: string): Promise<unknown> {
    const browser = await this.#windows.browser();
    if (!browser) throw new NotAvailableError('clipboard without a window');
    const opening = this.#pages.get(browser) ?? openClipboardPage(browser);
    this.#pages.set(browser, opening);
    try {
      return await evaluate(await opening, expression, answerLimitMs);
    } catch (error) {
      // The page may have gone down with another; the next one tries a new one.
      this.#pages.delete(browser);
      throw error;
    }
  }
}

async function openClipboardPage({ devtools }: BrowserProcess): Promise<DevtoolsSession> {
  const session = await openHiddenPage(devtools, 'about:blank');
  answerRequests(session, new PageFiles(''));
  await session.send('Fetch.enable', { patterns: [{ urlPattern: '*' }] });
  await session.send('Emulation.setFocusEmulationEnabled', { enabled: true });
  await session.send('Page.navigate', { url: blankPage });
  return session;
}
