/** Small messages travel together up to this length. */
const batchLength = 32 * 1024;

/** Calls that one thread of a page is to make, in the order in which they were added. */
export class CallQueue {
  readonly #evaluate: (expression: string) => Promise<void>;
  readonly #atOnce: number;
  readonly #waiting: string[] = [];
  #length = 0;
  #evaluations = 0;
  #isHeld = false;

  /** `evaluate` never fails. `atOnce` bounds what fills the browser's memory when the page is slow. */
  constructor(evaluate: (expression: string) => Promise<void>, atOnce: number) {
    this.#evaluate = evaluate;
    this.#atOnce = atOnce;
  }

  /** Characters that wait for their turn. */
  get length(): number {
    return this.#length;
  }

  get isIdle(): boolean {
    return this.#evaluations === 0;
  }

  add(call: string): void {
    this.#waiting.push(call);
    this.#length += call.length;
    // What is added in one go travels together.
    if (this.#waiting.length === 1) queueMicrotask(() => this.#evaluateNext());
  }

  hold(): void {
    this.#isHeld = true;
  }

  release(): void {
    this.#isHeld = false;
    this.#evaluateNext();
  }

  /** Empties the queue and answers what waited. */
  clear(): string[] {
    this.#length = 0;
    return this.#waiting.splice(0);
  }

  #evaluateNext(): void {
    while (!this.#isHeld && this.#waiting.length > 0 && this.#evaluations < this.#atOnce) {
      let expression = '';
      do {
        const call = this.#waiting.shift() as string;
        this.#length -= call.length;
        expression += call;
      } while (this.#waiting[0] && expression.length + this.#waiting[0].length < batchLength);
      this.#evaluations += 1;
      void this.#evaluate(expression).then(() => {
        this.#evaluations -= 1;
        this.#evaluateNext();
      });
    }
  }
}
