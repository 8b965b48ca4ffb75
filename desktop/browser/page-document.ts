import type { DrawnPage } from '../drawn.ts';
import { Handlers } from '../handlers.ts';
import { Line, type LineMessage, type Receiver } from '../line.ts';
import type { AppWindow } from '../window.ts';
import { type LineName, WireCodec } from '../wire.ts';
import { bytesAsBase64 } from './bytes-as-base64.ts';
import type { DevtoolsSession } from './devtools.ts';

/** More at once gives no more speed, and fills the browser's memory when the page is slow. */
const evaluationsAtOnce = 8;

/** Small messages travel together up to this length. */
const batchLength = 32 * 1024;

/** With so much waiting, more would only make the page show later what happens now. */
const behindLength = 1_024 * 1_024;

const hangMs = 10_000;

/** A page that hangs while nothing is sent to it would keep its window from closing, unnoticed. */
const heartbeatMs = 5_000;

const codec = new WireCodec(bytesAsBase64);

export interface DocumentOptions {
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
  readonly #outbox: string[] = [];
  #outboxLength = 0;
  #evaluations = 0;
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
      if (this.#evaluations === 0) void this.#evaluate('');
    }, heartbeatMs);
  }

  get contextId(): number {
    return this.#options.contextId;
  }

  get isBehind(): boolean {
    return this.#outboxLength > behindLength;
  }

  receive(text: string): void {
    const [name, message] = codec.decode(text) as [LineName, LineMessage];
    const line = { page: this.page, shell: this.shell, drawn: this.#drawnLine }[name];
    line.receive(message);
  }

  end(): void {
    this.#hasEnded = true;
    this.#outbox.length = 0;
    this.#outboxLength = 0;
    clearTimeout(this.#hangTimer);
    clearInterval(this.#heartbeat);
    for (const line of [this.page, this.shell, this.#drawnLine]) line.end();
  }

  #post(line: LineName, message: LineMessage): void {
    const text = codec.encode([line, message]);
    this.#outbox.push(text);
    this.#outboxLength += text.length;
    // What is sent in one go travels together.
    if (this.#outbox.length === 1) queueMicrotask(() => this.#pump());
  }

  #pump(): void {
    while (this.#outbox.length > 0 && this.#evaluations < evaluationsAtOnce && !this.#hasEnded) {
      let expression = '';
      do {
        const text = this.#outbox.shift() as string;
        this.#outboxLength -= text.length;
        expression += `receiveFromShell(${JSON.stringify(text)});`;
      } while (this.#outbox[0] && expression.length + this.#outbox[0].length < batchLength);
      void this.#evaluate(expression);
    }
  }

  async #evaluate(expression: string): Promise<void> {
    this.#evaluations += 1;
    this.#hangTimer ??= setTimeout(() => this.#setHangs(true), hangMs);
    try {
      const { session, contextId } = this.#options;
      await session.send('Runtime.evaluate', { expression, contextId, silent: true });
    } catch {
      // The document is going away; what was sent is lost with it.
    }
    this.#evaluations -= 1;
    clearTimeout(this.#hangTimer);
    this.#hangTimer = undefined;
    this.#setHangs(false);
    this.#pump();
  }

  #setHangs(hangs: boolean): void {
    if (hangs === this.#hangs || this.#hasEnded) return;
    this.#hangs = hangs;
    this.#options.onHangChanged(hangs);
    // Ends the script that runs on and on; the page and its sessions go on living.
    if (hangs) this.#options.session.send('Runtime.terminateExecution').catch(() => {});
  }
}
