/** About what crosses to the page fastest in one message. */
const flushLength = 65_536;

interface Batch<Chunk> {
  chunks: Chunk[];
  length: number;
}

/**
 * Gathers what a session says within one turn of the event loop into one message: a busy shell speaks in
 * thousands of small pieces a second.
 */
export class OutputBatches<Chunk extends { readonly length: number }> {
  readonly #join: (chunks: Chunk[]) => Chunk;
  readonly #deliver: (sessionId: string, output: Chunk) => void;
  readonly #pending = new Map<string, Batch<Chunk>>();

  constructor(join: (chunks: Chunk[]) => Chunk, deliver: (sessionId: string, output: Chunk) => void) {
    this.#join = join;
    this.#deliver = deliver;
  }

  add(sessionId: string, chunk: Chunk): void {
    let batch = this.#pending.get(sessionId);
    if (!batch) {
      batch = { chunks: [], length: 0 };
      this.#pending.set(sessionId, batch);
      setImmediate(() => this.flush(sessionId));
    }
    batch.chunks.push(chunk);
    batch.length += chunk.length;
    if (batch.length >= flushLength) this.flush(sessionId);
  }

  /** Before anything else is told of a session, so that the page has all that it said until then. */
  flush(sessionId: string): void {
    const batch = this.#pending.get(sessionId);
    if (!batch) return;
    this.#pending.delete(sessionId);
    const [first, ...others] = batch.chunks;
    if (first) this.#deliver(sessionId, others.length === 0 ? first : this.#join(batch.chunks));
  }
}
