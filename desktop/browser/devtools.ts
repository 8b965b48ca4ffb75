/*
 * Carries debugging commands to the browser and sorts what comes back. Sending takes the next id,
 * parks a promise under it and writes the encoded message; decoded input with an id settles that
 * promise, and input without one is emitted as an event on its session. Ids run on through all
 * sessions, while events are kept apart by session id, with undefined for the browser itself.
 */
import { EventEmitter } from 'node:events';
import type { Readable, Writable } from 'node:stream';
import type { CDPSession } from 'playwright-core';
import { CborMessages, encodeCbor } from './cbor.ts';

/** One conversation with the browser, or with one of its pages: commands and events by their protocol names. */
export interface DevtoolsSession {
  send: CDPSession['send'];
  on: CDPSession['on'];
  off: CDPSession['off'];
}

interface Message {
  id?: number;
  sessionId?: string;
  method?: string;
  params?: unknown;
  result?: unknown;
  error?: { message: string };
}

interface Waiting {
  sessionId: string | undefined;
  resolve(result: unknown): void;
  reject(error: Error): void;
}

/** The browser's debugging pipe: messages in CBOR, for many sessions side by side. */
export class DevtoolsPipe {
  readonly browser: DevtoolsSession;
  readonly #output: Writable;
  readonly #waiting = new Map<number, Waiting>();
  readonly #sessions = new Map<string | undefined, EventEmitter>();
  #lastId = 0;
  #isClosed = false;

  constructor(output: Writable, input: Readable) {
    this.#output = output;
    this.browser = this.session(undefined);
    const messages = new CborMessages();
    input.on('data', (piece: Buffer) => {
      for (const message of messages.add(piece)) this.#deliver(message as Message);
    });
    input.on('close', () => this.#close());
    // A browser that ends closes its end while we may still be writing.
    for (const stream of [output, input]) stream.on('error', () => this.#close());
  }

  /**
   * Asking again for an id gives the same emitter, so a listener added through one session object
   * can be removed through another.
   */
  session(sessionId: string | undefined): DevtoolsSession {
    const events = this.#sessions.get(sessionId) ?? new EventEmitter();
    this.#sessions.set(sessionId, events);
    const send = (method: string, params?: unknown) => this.#send(method, params, sessionId);
    const [on, off] = [events.on.bind(events), events.off.bind(events)];
    return { send, on, off } as unknown as DevtoolsSession;
  }

  /**
   * Later events for this id find no emitter and are dropped; commands still unanswered are
   * rejected instead of staying pending.
   */
  endSession(sessionId: string): void {
    this.#sessions.delete(sessionId);
    this.#failWaiting((waiting) => waiting.sessionId === sessionId);
  }

  #send(method: string, params: unknown, sessionId: string | undefined): Promise<unknown> {
    return new Promise((resolve, reject) => {
      if (this.#isClosed) return reject(new Error('the browser has ended'));
      const id = ++this.#lastId;
      this.#waiting.set(id, { sessionId, resolve, reject });
      // Uncorking on the next tick lets the parts of a message, and of others sent in the same
      // tick, leave together.
      this.#output.cork();
      for (const part of encodeCbor({ id, sessionId, method, params })) this.#output.write(part);
      process.nextTick(() => this.#output.uncork());
    });
  }

  #deliver({ id, sessionId, method, params, result, error }: Message): void {
    if (id === undefined) {
      if (method) this.#sessions.get(sessionId)?.emit(method, params);
      return;
    }
    // An answer to a command that was already given up finds nothing here and is ignored.
    const waiting = this.#waiting.get(id);
    this.#waiting.delete(id);
    if (error) waiting?.reject(new Error(error.message));
    else waiting?.resolve(result);
  }

  #close(): void {
    // Both streams can report the end, so this may run more than once; a repeat finds nothing
    // waiting.
    this.#isClosed = true;
    this.#failWaiting(() => true);
  }

  #failWaiting(concerns: (waiting: Waiting) => boolean): void {
    for (const [id, waiting] of this.#waiting) {
      if (!concerns(waiting)) continue;
      this.#waiting.delete(id);
      waiting.reject(new Error('the page or its browser has ended'));
    }
  }
}
