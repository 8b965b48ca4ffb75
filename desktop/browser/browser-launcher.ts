import { setTimeout as pause } from 'node:timers/promises';
import { type BrowserOptions, BrowserProcess, generalFailure } from './browser-process.ts';

/** A browser left over from a main process that was killed notices it, and then lets go of the profile. */
const attempts = 20;
const pauseMs = 250;

/** Starts browsers one after the other: a profile belongs to one at a time. */
export class BrowserLauncher {
  #former: Promise<void> = Promise.resolve();

  launch(options: BrowserOptions): Promise<BrowserProcess> {
    const launched = this.#former.then(() => this.#start(options));
    this.#former = launched.then(
      async (browser) => void (await browser.ended),
      () => {},
    );
    return launched;
  }

  /** Resolves when every browser has ended. */
  allEnded(): Promise<void> {
    return this.#former;
  }

  async #start(options: BrowserOptions): Promise<BrowserProcess> {
    let errors = '';
    for (let attempt = 1; attempt <= attempts; attempt += 1) {
      const browser = new BrowserProcess(options);
      if (await browser.isUp()) return browser;
      errors = browser.errors();
      if ((await browser.ended) === generalFailure) break;
      await pause(pauseMs);
    }
    throw new Error(`${options.executable} does not start.\n${errors}`);
  }
}
