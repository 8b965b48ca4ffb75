import type { DrawnLine } from '../drawn.ts';
import { Handlers } from '../handlers.ts';
import { Line, type LineMessage } from '../line.ts';
import type { KeyPattern } from '../window.ts';
import { type LineName, WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';
import { startDrawnParts } from './drawn/start.ts';
import { FilesOnTheWay } from './files-on-the-way.ts';
import { hireCourier } from './hire-courier.ts';
import { watchIdleness } from './idleness.ts';
import { captureKeys } from './key-capture.ts';
import { type PortMessage, portGreeting } from './port-messages.ts';
import { takeStartValues } from './start-values.ts';
import { keepInPlace } from './staying-in-place.ts';
import { watchWindow } from './window-watch.ts';

/**
 * The shell's own script in each document: a world that the page's scripts can't see into. It joins the page
 * to the main process, guards the way out, and draws what the shell draws.
 */
declare global {
  /** The way to the main process, put here by the browser. */
  var sendToShell: (text: string) => void;
  /** The main process calls these. */
  var receiveFromShell: (text: string, ...attachments: string[]) => void;
  /** For the page's own code; the courier has the same. */
  var deliver: (text: string, ...attachments: string[]) => void;
  var takeFiles: FilesOnTheWay['take'];
}

const start = takeStartValues() as { isOpenToTools: boolean; allowsBrowserMenu: boolean };
const codec = new WireCodec(bytesAsBase64);
const post = (line: LineName) => (message: LineMessage) => sendToShell(codec.encode([line, message]));

const chores = new Handlers<[]>();
const shell = new Line(post('shell'), chores);
const drawnHandlers = new Handlers<[]>();
const drawn = new Line(post('drawn'), drawnHandlers);
const { port1: toPage, port2: fromPage } = new MessageChannel();

globalThis.receiveFromShell = (text, ...attachments) => {
  const [line, message] = codec.decode(text, attachments) as [LineName, LineMessage];
  (line === 'shell' ? shell : drawn).receive(message);
};
globalThis.deliver = (text, ...attachments) => toPage.postMessage(codec.decode(text, attachments));

const files = new FilesOnTheWay((id) => shell.invoke('file-paths', id));
globalThis.takeFiles = files.take;

toPage.onmessage = async ({ data }: MessageEvent<PortMessage>) => {
  if (Array.isArray(data)) post('page')(data);
  else if ('open' in data) shell.send('new-window-requested', data.open);
  else toPage.postMessage({ id: data.id, paths: await files.pathsOf(data.files) });
};
// The page's first script is the first to listen, and lets nobody else hear it.
window.postMessage(portGreeting, location.origin, [fromPage]);

captureKeys(
  (listener) => chores.on('capture-keys', (patterns) => listener(patterns as KeyPattern[])),
  (key) => shell.send('key-captured', key),
);
keepInPlace(shell, start.allowsBrowserMenu);
watchWindow(shell);
watchIdleness(shell, chores);

chores.handle('hire-courier', () => hireCourier(toPage));
chores.handle('notify', (id, title, body) => {
  const notification = new Notification(String(title), { body: String(body), icon: '/favicon.ico' });
  notification.onclick = () => shell.send('notification-clicked', id);
});

const line: DrawnLine = {
  invoke: (channel, ...details) => drawn.invoke(channel, ...details),
  send: (channel, ...details) => drawn.send(channel, ...details),
  handle: (channel, handler) => drawnHandlers.handle(channel, handler),
  on: (channel, listener) => drawnHandlers.on(channel, listener),
};
startDrawnParts(line, start.isOpenToTools);
shell.send('begun');
