import type { DrawnPage } from '../drawn.ts';
import { Handlers } from '../handlers.ts';
import { Line, type LineMessage, type Receiver } from '../line.ts';
import type { AppWindow } from '../window.ts';
import { courierName, type LineName, WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';
import { type Call, CallQueue } from './call-queue.ts';
import type { DevtoolsPipe, DevtoolsSession } from './devtools.ts';

/** Longer messages come from sessions that say much: from then on a courier carries what the page is told. */
const longMessage = 16 * 1024;

/**
 * With so much waiting, more would only make the page show later what happens now. It lasts until servers that
 * had to wait send again.
 */
const behindLength = 4 * 1_024 * 1_024;

const hangMs = 10_000;

/** A page that hangs while nothing is sent to it would keep its window from closing, unnoticed. */
const heartbeatMs = 5_000;

const codec = new WireCodec(bytesAsBase64);

interface AttachedTarget {
  sessionId: string;
  targetInfo: { type: string; title: string };
}

export interface DocumentOptions {
  devtools: DevtoolsPipe;
  session: DevtoolsSession;
  /** The shell's isolated world in the document. */
  contextId: number;
  window: AppWindow | undefined;
  /** What the bridge's questions and messages go to. */
  page: Receiver;
  /** What the shell's own script in the page reports to. */
  shell: Receiver;
  onHangChanged(hangs: boolean): void;
}

/** The main process's end of the lines to one loaded document. */
export class PageDocument {
  readonly page: Line;
  readonly shell: Line;
  readonly drawn: DrawnPage;
  /** The shell's own script has run: what is sent from now on arrives. */
  hasBegun = false;
  readonly #options: DocumentOptions;
  readonly #drawnLine: Line;
  readonly #calls = new CallQueue((expression) => this.#evaluate(expression));
  /** What the page is told, once that no longer goes through its own thread. */
  #deliveries: CallQueue | undefined;
  #courierSession: string | undefined;
  #hangTimer: NodeJS.Timeout | undefined;
  readonly #heartbeat: NodeJS.Timeout;
  #hangs = false;
  #hasEnded = false;

  constructor(options: DocumentOptions) {
    this.#options = options;
    const drawnHandlers = new Handlers<[]>();
    this.page = new Line((message) => this.#post('page', message), options.page);
    this.shell = new Line((message) => this.#post('shell', message), options.shell);
    this.#drawnLine = new Line((message) => this.#post('drawn', message), drawnHandlers);
    this.drawn = {
      window: options.window,
      invoke: (channel, ...details) => this.#drawnLine.invoke(channel, ...details),
      send: (channel, ...details) => this.#drawnLine.send(channel, ...details),
      handle: (channel, handler) => drawnHandlers.handle(channel, handler),
      on: (channel, listener) => drawnHandlers.on(channel, listener),
    };
    this.#heartbeat = setInterval(() => {
      if (this.#calls.isIdle) this.#calls.add({ length: 0, toText: () => '' });
    }, heartbeatMs);
  }

  get contextId(): number {
    return this.#options.contextId;
  }

  get isBehind(): boolean {
    return this.#calls.length + (this.#deliveries?.length ?? 0) > behindLength;
  }

  receive(text: string): void {
    const [name, message] = codec.decode(text) as [LineName, LineMessage];
    const line = { page: this.page, shell: this.shell, drawn: this.#drawnLine }[name];
    line.receive(message);
  }

  end(): void {
    this.#hasEnded = true;
    this.#calls.clear();
    this.#deliveries?.clear();
    if (this.#courierSession) this.#options.devtools.endSession(this.#courierSession);
    clearTimeout(this.#hangTimer);
    clearInterval(this.#heartbeat);
    for (const line of [this.page, this.shell, this.#drawnLine]) line.end();
  }

  #post(line: LineName, message: LineMessage): void {
    const attachments: Uint8Array[] = [];
    if (line !== 'page') {
      const text = codec.encode([line, message], attachments);
      this.#calls.add(callTo('receiveFromShell', text, attachments));
      return;
    }
    const text = codec.encode(message, attachments);
    const call = callTo('deliver', text, attachments);
    (this.#deliveries ?? this.#calls).add(call);
    if (call.length > longMessage && !this.#deliveries) void this.#hireCourier();
  }

  async #hireCourier(): Promise<void> {
    let courier: DevtoolsSession | undefined;
    const deliveries = new CallQueue((calls) => {
      const expression = `${calls}taken()`;
      const delivery = { expression, awaitPromise: true, silent: true };
      return (courier as DevtoolsSession).send('Runtime.evaluate', delivery).catch(() => {});
    });
    // Nothing may overtake what the page's own thread still has to take.
    deliveries.hold();
    this.#deliveries = deliveries;
    try {
      courier = await this.#attachCourier();
      deliveries.release();
    } catch {
      for (const call of deliveries.clear()) this.#calls.add(call);
      this.#deliveries = this.#calls;
    }
  }

  async #attachCourier(): Promise<DevtoolsSession> {
    const { session, devtools } = this.#options;
    const attached = new Promise<string>((resolve) => {
      const look = ({ sessionId, targetInfo: { type, title } }: AttachedTarget) => {
        if (type !== 'worker' || title !== courierName) return;
        session.off('Target.attachedToTarget', look);
        resolve(sessionId);
      };
      session.on('Target.attachedToTarget', look);
    });
    const options = { autoAttach: true, waitForDebuggerOnStart: false, flatten: true };
    await session.send('Target.setAutoAttach', options);
    await this.shell.invoke('hire-courier');
    this.#courierSession = await attached;
    return devtools.session(this.#courierSession);
  }

  async #evaluate(expression: string): Promise<void> {
    this.#hangTimer ??= setTimeout(() => this.#setHangs(true), hangMs);
    try {
      const { session, contextId } = this.#options;
      await session.send('Runtime.evaluate', { expression, contextId, silent: true });
    } catch {
      // The document is going away; what was sent is lost with it.
    }
    clearTimeout(this.#hangTimer);
    this.#hangTimer = undefined;
    this.#setHangs(false);
  }

  #setHangs(hangs: boolean): void {
    if (hangs === this.#hangs || this.#hasEnded) return;
    this.#hangs = hangs;
    this.#options.onHangChanged(hangs);
    // Ends the script that runs on and on; the page and its sessions go on living.
    if (hangs) this.#options.session.send('Runtime.terminateExecution').catch(() => {});
  }
}

function callTo(name: string, text: string, attachments: readonly Uint8Array[]): Call {
  const toText = () => {
    // Base64 needs no escapes.
    const quoted = attachments.map((bytes) => `"${bytesAsBase64.toText(bytes)}"`);
    return `${name}(${[JSON.stringify(text), ...quoted].join()});`;
  };
  return { length: attachments.reduce((sum, { length }) => sum + (length * 4) / 3, text.length), toText };
}
