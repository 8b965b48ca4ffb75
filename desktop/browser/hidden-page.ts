import type { DevtoolsPipe, DevtoolsSession } from './devtools.ts';

/** A page without a window, for what only a page may do. It ends with its browser. */
export async function openHiddenPage(devtools: DevtoolsPipe, url: string): Promise<DevtoolsSession> {
  const { browser } = devtools;
  const { targetId } = await browser.send('Target.createTarget', { url, hidden: true });
  const { sessionId } = await browser.send('Target.attachToTarget', { targetId, flatten: true });
  return devtools.session(sessionId);
}
