import { Handlers } from '../handlers.ts';
import { Line, type LineMessage } from '../line.ts';
import type { PagePort } from '../page-port.ts';
import { FilePaths } from './file-paths.ts';
import { type PortAnswer, type PortMessage, portGreeting } from './port-messages.ts';
import { takeStartValues } from './start-values.ts';

/**
 * Called once by the application's bridge script, before any other script of the page. `start` runs at once,
 * with the values that the main process gave with `WindowOptions.initialValues`.
 */
export function connectPage(
  start: (port: PagePort, initialValues: Readonly<Record<string, unknown>>) => void,
): void {
  const values = takeStartValues() as Record<string, unknown>;
  const { post, onAnswer } = connectPort();
  const events = new Handlers<[]>();
  const line = new Line(post, events);
  const paths = new FilePaths((id, files) => post({ id, files }));
  onAnswer((answer) => {
    if (Array.isArray(answer)) line.receive(answer);
    else if ('courier' in answer) listenToCourier(answer.courier, line);
    else paths.receive(answer);
  });

  // The browser would refuse; the main process may open the address elsewhere.
  window.open = (address) => {
    const url = String(address ?? '');
    if (URL.canParse(url, location.href)) post({ open: new URL(url, location.href).href });
    return null;
  };

  start(
    {
      invoke: (channel, ...details) => line.invoke(channel, ...details),
      send: (channel, ...details) => line.send(channel, ...details),
      on: (channel, listener) => events.on(channel, listener),
      pathForFile: (file) => paths.of(file),
    },
    values,
  );
}

function listenToCourier(courier: MessagePort, line: Line): void {
  courier.onmessage = ({ data }: MessageEvent<LineMessage | null>) => {
    if (data) line.receive(data);
    else courier.postMessage(null);
  };
}

/** What is said before the shell's world has sent its port waits for it. */
function connectPort() {
  const early: PortMessage[] = [];
  let port: MessagePort | undefined;
  let receive: (answer: PortAnswer) => void = () => {};

  const onGreeting = (event: MessageEvent) => {
    if (event.data !== portGreeting || !event.ports[0]) return;
    event.stopImmediatePropagation();
    window.removeEventListener('message', onGreeting, true);
    port = event.ports[0];
    port.onmessage = ({ data }: MessageEvent<PortAnswer>) => receive(data);
    for (const message of early) port.postMessage(message);
  };
  window.addEventListener('message', onGreeting, true);

  return {
    post(message: PortMessage): void {
      if (port) port.postMessage(message);
      else early.push(message);
    },
    onAnswer(listener: (answer: PortAnswer) => void): void {
      receive = listener;
    },
  };
}
