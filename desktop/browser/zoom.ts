import type { DevtoolsPipe, DevtoolsSession } from './devtools.ts';
import { openHiddenPage } from './hidden-page.ts';

/**
 * The browser zooms by its own keys, and offers no command for it. Its built-in PDF viewer may: a page of the
 * viewer's, never seen, zooms for the menu. A browser with another viewer zooms by keys only.
 */
const viewerPage = 'chrome-extension://mhjfbmdgcfjbbpaeojofohoefgiehjai/index.html';

/** The browser's own steps, so that keys and menu meet. */
const factors = [0.25, 0.33, 0.5, 0.67, 0.75, 0.8, 0.9, 1, 1.1, 1.25, 1.5, 1.75, 2, 2.5, 3, 4, 5];

/** Runs in the viewer's page; a browser of ours has a single tab. */
const zoomTab = `async (step, factors) => {
  const [tab] = await chrome.tabs.query({});
  const now = await chrome.tabs.getZoom(tab.id);
  const further = step > 0 ? factors.find((factor) => factor > now + 0.01) : factors.findLast((factor) => factor < now - 0.01);
  await chrome.tabs.setZoom(tab.id, step === 0 ? 1 : (further ?? now));
}`;

export class Zoom {
  readonly #devtools: DevtoolsPipe;
  #viewer: Promise<DevtoolsSession> | undefined;

  constructor(devtools: DevtoolsPipe) {
    this.#devtools = devtools;
  }

  /** One step larger or smaller, or back to normal. */
  async change(step: -1 | 0 | 1): Promise<void> {
    this.#viewer ??= openHiddenPage(this.#devtools, viewerPage);
    const viewer = await this.#viewer;
    const expression = `(${zoomTab})(${step}, ${JSON.stringify(factors)})`;
    await viewer.send('Runtime.evaluate', { expression, awaitPromise: true });
  }
}
