/*
 * Retries a lost session's connection up to five times, with a pause before each attempt that
 * doubles from one second. The runs are kept in a map by session id, and a run goes on only while
 * the map still holds its own entry. Cancelling or starting anew changes that entry, so the loop
 * checks it after each wait. A run ends in success, in giving up, which also calls `ended`, or
 * silently when it is no longer the current one.
 */
import type { ReconnectStatus } from '../../model/ssh-session.ts';
import { errorMessage } from '../core/error-message.ts';
import { logInfo, logWarn } from '../core/log.ts';
import { ErreurAccordAgent } from './agent/ssh-agent-service.ts';
import { ConnectionDeclined, HostKeyRefused } from './connection/attempt-errors.ts';

const maxAttempts = 5;
const maxDelayMs = 30_000;

export interface LostSession {
  sessionId: string;
  profileId: string;
  isJumpHop: boolean;
}

export interface ReconnectionsOptions {
  isProfileDeleted(profileId: string): boolean;
  report(sessionId: string, status: ReconnectStatus, attempt: number, maxAttempts: number): void;
  /** The session is given up. */
  ended(session: LostSession): void;
}

/** Brings lost sessions back, each in a run of its own that closing the tab cancels. */
export class Reconnections {
  readonly #options: ReconnectionsOptions;
  /**
   * At most one run for each session id. The entry stays during `connect`, so `has` is true until
   * the outcome is known.
   */
  readonly #runs = new Map<string, { session: LostSession; abort: AbortController }>();

  constructor(options: ReconnectionsOptions) {
    this.#options = options;
  }

  get sessionIds(): string[] {
    return [...this.#runs.keys()];
  }

  has(sessionId: string): boolean {
    return this.#runs.has(sessionId);
  }

  /**
   * Gives back the session because a cancelled run calls neither `report` nor `ended`: telling of
   * the end is left to the caller. An unknown id gives undefined.
   */
  cancel(sessionId: string): LostSession | undefined {
    const run = this.#runs.get(sessionId);
    this.#runs.delete(sessionId);
    run?.abort.abort();
    return run?.session;
  }

  /** `connect` makes the connection again, with all that it carried. */
  async attemptReconnect(
    session: LostSession,
    connect: (signal: AbortSignal) => Promise<void>,
  ): Promise<void> {
    const { sessionId, profileId } = session;
    const { report, isProfileDeleted } = this.#options;
    const abort = new AbortController();
    const run = { session, abort };
    // A session that is lost again while its tunnels come back starts anew: its former run is over.
    this.#runs.set(sessionId, run);
    // Compares the run object and not just the id, since a newer run for the same session uses the
    // same key.
    const isCurrent = () => this.#runs.get(sessionId) === run;

    for (let attempt = 1; attempt <= maxAttempts; attempt += 1) {
      // Attempt 1 waits 1,000 ms and attempt 3 waits 1,000 * 2 ** 2 = 4,000 ms.
      const delayMs = Math.min(1_000 * 2 ** (attempt - 1), maxDelayMs);
      logInfo('Tentative de reconnexion', { sessionId, attempt, maxAttempts, delayMs });
      report(sessionId, 'reconnecting', attempt, maxAttempts);
      await pause(delayMs, abort.signal);
      if (!isCurrent()) {
        logInfo("Reconnexion abandonnee : onglet ferme par l'utilisateur", { sessionId });
        return;
      }
      if (isProfileDeleted(profileId)) {
        this.#giveUp(session, 'Reconnexion abandonnee : profil supprime');
        return;
      }
      try {
        await connect(abort.signal);
      } catch (error) {
        // An abort usually makes `connect` fail as well. That error must not count as a failed
        // attempt or give up a session that a newer run is bringing back.
        if (!isCurrent()) {
          logInfo('Reconnexion abandonnee pendant la connexion : onglet ferme', { sessionId });
          return;
        }
        const declined = declinedMessage(error);
        if (declined) {
          this.#giveUp(session, declined);
          return;
        }
        logWarn('Tentative de reconnexion echouee', { sessionId, attempt, error: errorMessage(error) });
        continue;
      }
      if (!isCurrent()) return;
      // Removed before the report, so that a listener that asks `has` already gets false.
      this.#runs.delete(sessionId);
      logInfo('Reconnexion reussie', { oldSessionId: sessionId, newSessionId: sessionId });
      report(sessionId, 'reconnected', attempt, maxAttempts);
      return;
    }
    this.#giveUp(session, 'Reconnexion echouee apres max tentatives');
  }

  /**
   * Reports the attempt number as the maximum even when an early attempt was declined, so a
   * refusal at attempt 1 is also told as 5 of 5.
   */
  #giveUp(session: LostSession, message: string): void {
    const { sessionId } = session;
    this.#runs.delete(sessionId);
    logWarn(message, { sessionId });
    this.#options.report(sessionId, 'reconnect_failed', maxAttempts, maxAttempts);
    this.#options.ended(session);
  }
}

/** Why another attempt would only ask the user again. */
function declinedMessage(error: unknown): string | undefined {
  if (error instanceof ErreurAccordAgent) return 'Reconnexion abandonnee : agent SSH non accepte';
  if (error instanceof HostKeyRefused) return 'Reconnexion abandonnee : cle hote refusee';
  if (error instanceof ConnectionDeclined) return 'Reconnexion abandonnee : saisie du mot de passe annulee';
  return undefined;
}

/**
 * Resolves on abort too, rather than rejecting, so the caller has to check afterwards whether its
 * run is still current.
 */
function pause(delayMs: number, signal: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, delayMs);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
}
