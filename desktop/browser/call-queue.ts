/** More at once gives no more speed, and fills the browser's memory when the page is slow. */
const evaluationsAtOnce = 8;

/** Small messages travel together up to this length. */
const batchLength = 32 * 1024;

export interface Call {
  /** About how long its text is. */
  readonly length: number;
  /** Asked for only when its turn comes: long texts that wait would keep the garbage collector busy. */
  toText(): string;
}

/** Calls that one thread of a page is to make, in the order in which they were added. */
export class CallQueue {
  readonly #evaluate: (expression: string) => Promise<unknown>;
  readonly #waiting: Call[] = [];
  #length = 0;
  #evaluations = 0;
  #isHeld = false;

  /** `evaluate` never fails. */
  constructor(evaluate: (expression: string) => Promise<unknown>) {
    this.#evaluate = evaluate;
  }

  /** Characters that wait for their turn. */
  get length(): number {
    return this.#length;
  }

  get isIdle(): boolean {
    return this.#evaluations === 0;
  }

  add(call: Call): void {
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
  clear(): Call[] {
    this.#length = 0;
    return this.#waiting.splice(0);
  }

  #evaluateNext(): void {
    while (!this.#isHeld && this.#waiting.length > 0 && this.#evaluations < evaluationsAtOnce) {
      this.#evaluations += 1;
      void this.#evaluate(this.#nextExpression()).then(() => {
        this.#evaluations -= 1;
        this.#evaluateNext();
      });
    }
  }

  #nextExpression(): string {
    let expression = '';
    do {
      const call = this.#waiting.shift() as Call;
      this.#length -= call.length;
      expression += call.toText();
    } while (this.#waiting[0] && expression.length + this.#waiting[0].length < batchLength);
    return expression;
  }
}
