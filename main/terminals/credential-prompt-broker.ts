/*
 * Sends a question to a window and keeps a promise open under a random request id until it is
 * answered, cancelled or out of time. `demander` opens each question, and the password methods
 * wrap it with a single hidden field. Every ending of an open question goes through `#settle`,
 * which takes the entry out of the map, so the first ending wins and later ones find nothing.
 * `#withdraw` also tells the window to drop the question.
 */
import { randomUUID } from 'node:crypto';
import type { AppWindow } from '../../desktop/window.ts';
import type { CredentialPromptRequest } from '../../model/credential-prompt.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { type EventDelivery, sendToWindow } from '../core/event-delivery.ts';
import { logError, logWarn } from '../core/log.ts';

export interface PromptOutcome {
  /** Null when the user refused, or nobody answered in time. */
  reponses: string[] | null;
  enregistrer: boolean;
}

interface PendingPrompt {
  settle(outcome: PromptOutcome): void;
  timer: NodeJS.Timeout;
  sessionId: string;
  window: AppWindow;
}

type PromptQuestion = Omit<CredentialPromptRequest, 'requestId'>;

interface PasswordQuestion {
  host: string;
  username: string;
  origin?: 'ui' | 'mcp' | undefined;
}

const defaultLimitMs = 150_000;
/** The assistant waits for its answer and gives up sooner than a person. */
const assistantPasswordLimitMs = 60_000;

const refusal: PromptOutcome = { reponses: null, enregistrer: false };

/** Asks the user for passwords and second factors while a connection is being made. */
export class CredentialPromptBroker {
  readonly #events: Pick<EventDelivery, 'promptWindow'>;
  readonly #pending = new Map<string, PendingPrompt>();

  constructor(events: Pick<EventDelivery, 'promptWindow'>) {
    this.#events = events;
  }

  async requestPrompts(question: PromptQuestion, limitMs?: number): Promise<string[] | null> {
    return (await this.demander(question, limitMs)).reponses;
  }

  async demander(question: PromptQuestion, limitMs = defaultLimitMs): Promise<PromptOutcome> {
    const window = this.#events.promptWindow();
    // Without a window nobody could answer, so the refusal comes at once instead of after the time
    // limit.
    if (!window || window.isDestroyed()) {
      logWarn('keyboard-interactive : aucune fenetre pour la saisie 2FA');
      return refusal;
    }
    const requestId = randomUUID();
    return new Promise((settle) => {
      const timer = setTimeout(() => {
        logWarn('keyboard-interactive : timeout de saisie 2FA', { requestId });
        this.#withdraw(requestId);
      }, limitMs);
      // The entry must be there before the question is sent: an answer, or the `catch` below, can
      // settle only what is in the map.
      this.#pending.set(requestId, { settle, timer, sessionId: question.sessionId, window });
      try {
        sendToWindow(window, 'promptAsked', { ...question, requestId });
      } catch (error) {
        logError('keyboard-interactive : envoi du prompt echoue', { error: errorMessage(error) });
        // The question did not get through, so it is settled without the withdrawal notice that
        // `#withdraw` would send.
        this.#settle(requestId, refusal);
      }
    });
  }

  /** An answer to a question that is no longer open is ignored. */
  submitResponse(requestId: string, responses: string[] | null, enregistrer = false): void {
    // The wish to save counts only together with an answer; a null answer turns it off.
    this.#settle(requestId, { reponses: responses, enregistrer: responses !== null && enregistrer });
  }

  /** Withdraws every question of a session. */
  cancel(sessionId: string): void {
    // Password questions carry no session id, so an empty one here would withdraw all of them.
    if (!sessionId) return;
    // A `Map` allows entries to be deleted while it is iterated, so the remaining questions are
    // still visited.
    for (const [requestId, pending] of this.#pending) {
      if (pending.sessionId === sessionId) this.#withdraw(requestId);
    }
  }

  /** The empty text when the user left the field empty; null when there is no answer. */
  async demanderMotDePasse(question: PasswordQuestion): Promise<string | null> {
    const { reponses } = await this.#askPassword(question, getTranslations().passwordPromptHint);
    // Null passes through as null, while a list without a first item becomes the empty text.
    return reponses && (reponses[0] ?? '');
  }

  /** After the server refused a password; an empty field counts as no answer. */
  async redemanderMotDePasse(
    question: PasswordQuestion & { proposerEnregistrement?: boolean | undefined },
  ): Promise<{ motDePasse: string; enregistrer: boolean } | null> {
    const { passwordPromptRefused } = getTranslations();
    const { reponses, enregistrer } = await this.#askPassword(question, passwordPromptRefused);
    const motDePasse = reponses?.[0];
    // Both null and the empty text are falsy, so neither is returned as a password to try again.
    return motDePasse ? { motDePasse, enregistrer } : null;
  }

  #askPassword(
    question: PasswordQuestion & { proposerEnregistrement?: boolean | undefined },
    instructions: string,
  ): Promise<PromptOutcome> {
    const { host, username, origin = 'ui', proposerEnregistrement } = question;
    // The name, the instructions and the one prompt are fixed here; `echo: false` asks for hidden
    // input. A question from 'mcp' gets 60,000 ms, any other 150,000.
    return this.demander(
      {
        sessionId: '',
        host,
        username,
        name: '',
        instructions,
        prompts: [{ prompt: getTranslations().password, echo: false }],
        origin,
        kind: 'password',
        ...(proposerEnregistrement && { proposerEnregistrement }),
      },
      origin === 'mcp' ? assistantPasswordLimitMs : defaultLimitMs,
    );
  }

  #withdraw(requestId: string): void {
    const window = this.#settle(requestId, refusal)?.window;
    // The notice goes to the window that was asked, kept in the entry, since `promptWindow` might
    // name another by now. It may have been closed in the meantime.
    if (window && !window.isDestroyed()) sendToWindow(window, 'promptWithdrawn', { requestId });
  }

  #settle(requestId: string, outcome: PromptOutcome): PendingPrompt | undefined {
    const pending = this.#pending.get(requestId);
    if (!pending) return undefined;
    // Removed before the promise settles, so a late answer or timeout for the same id returns
    // above without effect.
    this.#pending.delete(requestId);
    clearTimeout(pending.timer);
    pending.settle(outcome);
    return pending;
  }
}
