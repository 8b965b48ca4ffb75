const pauseAbove = 1_048_576;
const resumeBelow = 262_144;

/**
 * Bounds what a session has sent and the emulator hasn't written yet. Between the two limits nothing changes,
 * so that a steady stream isn't stopped and started all the time.
 */
export class OutputFlow {
  readonly #setPaused: (paused: boolean) => void;
  #pending = 0;
  #isPaused = false;

  constructor(setPaused: (paused: boolean) => void) {
    this.#setPaused = setPaused;
  }

  received(length: number): void {
    this.#pending += length;
    if (!this.#isPaused && this.#pending > pauseAbove) this.#change(true);
  }

  written(length: number): void {
    this.#pending -= length;
    if (this.#isPaused && this.#pending < resumeBelow) this.#change(false);
  }

  /** A session outlives its view: nobody else would let it go on. */
  end(): void {
    if (this.#isPaused) this.#change(false);
  }

  #change(isPaused: boolean): void {
    this.#isPaused = isPaused;
    this.#setPaused(isPaused);
  }
}
