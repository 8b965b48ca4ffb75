/*
 * Routes by channel name in two ways: a question goes to the one handler of its channel and brings
 * back its answer, a message goes to any number of listeners and brings back nothing.
 */
import { Events, type Unsubscribe } from './events.ts';

/** What answers questions and hears messages, by channel. `Context` comes before the sender's own details. */
export class Handlers<Context extends unknown[]> {
  readonly #handlers = new Map<string, (...details: [...Context, ...unknown[]]) => unknown>();
  readonly #listeners = new Events<Record<string, [...Context, ...unknown[]]>>();

  handle(channel: string, handler: (...details: [...Context, ...unknown[]]) => unknown): void {
    if (this.#handlers.has(channel)) throw new Error(`a handler for "${channel}" exists already`);
    this.#handlers.set(channel, handler);
  }

  on(channel: string, listener: (...details: [...Context, ...unknown[]]) => void): Unsubscribe {
    return this.#listeners.on(channel, listener);
  }

  ask(channel: string, ...details: [...Context, ...unknown[]]): unknown {
    const handler = this.#handlers.get(channel);
    if (!handler) throw new Error(`nobody answers "${channel}"`);
    // What the handler throws or returns passes straight through, a promise included, so awaiting
    // it is up to the caller.
    return handler(...details);
  }

  tell(channel: string, ...details: [...Context, ...unknown[]]): void {
    this.#listeners.emit(channel, ...details);
  }
}
