import { setTimeout as pause } from 'node:timers/promises';
import { type BrowserOptions, BrowserProcess } from './browser-process.ts';

/** A browser left over from a main process that was killed notices it, and then lets go of the profile. */
const attempts = 20;
const pauseMs = 250;

/** Starts browsers one after the other: a profile belongs to one at a time. */
export class BrowserLauncher {
  #former: Promise<void> = Promise.resolve();
  /** What the last browser that didn't come up had to say. */
  failure = '';

  launch(options: BrowserOptions): Promise<BrowserProcess> {
    const launched = this.#former.then(() => this.#start(options));
    this.#former = launched.then(
      (browser) => browser.ended,
      () => {},
    );
    return launched;
  }

  /** Resolves when every browser has ended. */
  allEnded(): Promise<void> {
    return this.#former;
  }

  async #start(options: BrowserOptions): Promise<BrowserProcess> {
    for (let attempt = 1; attempt <= attempts; attempt += 1) {
      const browser = new BrowserProcess(options);
      const isUp = await browser.isUp();
      if (isUp) return browser;
      this.failure = browser.errors();
      await pause(pauseMs);
    }
    throw new Error('the browser does not start');
  }
}
