/** What crosses between two ends of a line. Numbers join an answer to its question. */
export type LineMessage =
  | ['ask', number, string, unknown[]]
  | ['answer', number, unknown]
  | ['failure', number, string]
  | ['tell', string, unknown[]];

/** What one end does with the other's questions and messages. */
export interface Receiver {
  ask(channel: string, ...details: unknown[]): unknown;
  tell(channel: string, ...details: unknown[]): void;
}

interface Waiting {
  resolve(answer: unknown): void;
  reject(error: Error): void;
}

/** One end of a two-way line. Messages arrive in the order in which they were sent. */
export class Line {
  readonly #post: (message: LineMessage) => void;
  readonly #receiver: Receiver;
  readonly #waiting = new Map<number, Waiting>();
  #lastQuestion = 0;
  #hasEnded = false;

  constructor(post: (message: LineMessage) => void, receiver: Receiver) {
    this.#post = post;
    this.#receiver = receiver;
  }

  invoke(channel: string, ...details: unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      if (this.#hasEnded) return reject(new Error('the other side is gone'));
      const question = ++this.#lastQuestion;
      this.#post(['ask', question, channel, details]);
      this.#waiting.set(question, { resolve, reject });
    });
  }

  send(channel: string, ...details: unknown[]): void {
    if (!this.#hasEnded) this.#post(['tell', channel, details]);
  }

  receive(message: LineMessage): void {
    switch (message[0]) {
      case 'ask':
        void this.#answer(message[1], message[2], message[3]);
        break;
      case 'answer':
        this.#settle(message[1])?.resolve(message[2]);
        break;
      case 'failure':
        this.#settle(message[1])?.reject(new Error(message[2]));
        break;
      case 'tell':
        this.#receiver.tell(message[1], ...message[2]);
        break;
    }
  }

  /** Questions without an answer fail; later messages go nowhere. */
  end(): void {
    this.#hasEnded = true;
    for (const { reject } of this.#waiting.values()) reject(new Error('the other side is gone'));
    this.#waiting.clear();
  }

  async #answer(question: number, channel: string, details: unknown[]): Promise<void> {
    try {
      const answer = await this.#receiver.ask(channel, ...details);
      if (!this.#hasEnded) this.#post(['answer', question, answer]);
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      if (!this.#hasEnded) this.#post(['failure', question, message]);
    }
  }

  #settle(question: number): Waiting | undefined {
    const waiting = this.#waiting.get(question);
    this.#waiting.delete(question);
    return waiting;
  }
}
