import type { EventDelivery } from './event-delivery.ts';

const checkMs = 20;

/**
 * Holds a source of much output while a page can't keep up. Without it, all that a server prints would pile
 * up here, and the page would still show it long after the user has stopped it.
 */
export class OutputBrake {
  readonly #events: Pick<EventDelivery, 'isBehind'>;
  readonly #hold: (held: boolean) => void;
  #timer: NodeJS.Timeout | undefined;

  constructor(events: Pick<EventDelivery, 'isBehind'>, hold: (held: boolean) => void) {
    this.#events = events;
    this.#hold = hold;
  }

  /** To be called when output was sent. */
  check(): void {
    if (this.#timer || !this.#events.isBehind()) return;
    this.#hold(true);
    this.#timer = setInterval(() => {
      if (this.#events.isBehind()) return;
      clearInterval(this.#timer);
      this.#timer = undefined;
      this.#hold(false);
    }, checkMs);
  }
}
