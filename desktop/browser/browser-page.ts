import { WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';
import type { DevtoolsPipe, DevtoolsSession } from './devtools.ts';
import { blankPage, type PageFiles, pageOrigin } from './page-files.ts';

/** What the application's own pages may do without asking, by the names of the web's permissions. */
const permissions = [
  'clipboard-read',
  'clipboard-write',
  'notifications',
  'idle-detection',
  // Without it no page may open a WebSocket to this machine. Older browsers don't know it, nor ask for it.
  'loopback-network',
];

/** The name of the shell's own world in each document. */
export const shellWorld = 'shell';

export interface PageScripts {
  /** For the shell's own world. */
  shell: string;
  /** For the page's world, ahead of the page's own scripts. */
  bridge: string;
}

/** Puts a script's values in front of it; `takeStartValues` takes them there. */
export function scriptWithValues(script: string, values: Readonly<Record<string, unknown>>): string {
  const encoded = new WireCodec(bytesAsBase64).encode(values);
  return `globalThis.desktopStart = ${JSON.stringify(encoded)};\n${script}`;
}

/**
 * Grants, guards and scripts. Only when the browser has confirmed them do they hold for the next document,
 * which may get a process of its own: until then no document is delivered.
 */
export function preparePage(
  devtools: DevtoolsPipe,
  session: DevtoolsSession,
  files: PageFiles,
  scripts: PageScripts,
): void {
  for (const name of permissions) {
    devtools.browser
      .send('Browser.setPermission', { permission: { name }, setting: 'granted', origin: pageOrigin })
      .catch(() => {});
  }
  const prepared = Promise.all([
    session.send('Fetch.enable', { patterns: [{ urlPattern: '*' }] }),
    session.send('Page.enable'),
    session.send('Page.setLifecycleEventsEnabled', { enabled: true }),
    session.send('Runtime.enable'),
    session.send('Runtime.addBinding', { name: 'sendToShell', executionContextName: shellWorld }),
    session.send('Page.addScriptToEvaluateOnNewDocument', { source: scripts.shell, worldName: shellWorld }),
    session.send('Page.addScriptToEvaluateOnNewDocument', { source: scripts.bridge }),
  ]);
  answerRequests(session, files, prepared);
}

/** Takes every request that the page makes: there is no network behind it. */
export function answerRequests(
  session: DevtoolsSession,
  files: PageFiles,
  prepared: Promise<unknown> = Promise.resolve(),
): void {
  session.on('Fetch.requestPaused', ({ requestId, request, resourceType }) => {
    const isWayOut = resourceType === 'Document' && !isOwnDocument(request.url);
    const answered = isWayOut
      ? refuse(session, requestId)
      : prepared.then(() => answer(session, files, requestId, request.url));
    // The page may have gone away meanwhile.
    answered.catch(() => {});
  });
}

export const indexPage = `${pageOrigin}/index.html`;

export function isOwnDocument(url: string): boolean {
  return url === blankPage || url.split(/[?#]/)[0] === indexPage;
}

async function refuse(session: DevtoolsSession, requestId: string): Promise<void> {
  await session.send('Fetch.failRequest', { requestId, errorReason: 'Aborted' });
}

async function answer(
  session: DevtoolsSession,
  files: PageFiles,
  requestId: string,
  url: string,
): Promise<void> {
  const { status, headers, body } = await files.read(url);
  await session.send('Fetch.fulfillRequest', {
    requestId,
    responseCode: status,
    responseHeaders: Object.entries(headers).map(([name, value]) => ({ name, value })),
    body,
  });
}
