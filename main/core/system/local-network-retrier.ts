import { logInfo } from '../log.ts';

/** macOS may have refused the connection because the user hasn't allowed local devices yet. */
export class ErreurReseauLocal extends Error {
  override readonly name = 'ErreurReseauLocal';
}

/**
 * Retries refused connections while macOS shows its alert. The system shows it once, so the first refusal
 * of any caller opens the one window in which all of them retry.
 */
export class LocalNetworkRetrier {
  private finFenetre: number | undefined;

  constructor(
    private readonly attenteMs = 15_000,
    private readonly pasMs = 1_000,
  ) {}

  async executer<Result>(operation: () => Promise<Result>): Promise<Result> {
    for (;;) {
      try {
        return await operation();
      } catch (error) {
        if (!(error instanceof ErreurReseauLocal) || !this.mayRetry()) throw error;
      }
      await new Promise((resolve) => setTimeout(resolve, this.pasMs));
    }
  }

  private mayRetry(): boolean {
    const now = Date.now();
    if (this.finFenetre === undefined) {
      this.finFenetre = now + this.attenteMs;
      logInfo("Reseau local refuse par macOS : nouvelles tentatives le temps de l'alerte", {
        attenteMs: this.attenteMs,
      });
    }
    return now + this.pasMs <= this.finFenetre;
  }
}
