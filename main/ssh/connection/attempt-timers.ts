import type { AgentWait } from '../agent/agent-client.ts';

const authenticationLimitMs = 90_000;
const agentApprovalLimitMs = 120_000;

export interface AttemptTimersOptions {
  /** Until keys are exchanged. */
  connectLimitMs: number;
  /** The server took too long. */
  expired(): void;
  /** The user didn't approve the agent's request. */
  approvalExpired(): void;
}

/**
 * Limits how long a server may take to let us in. Time in which the user is asked something doesn't count:
 * the limit starts anew, in full, once no question is open.
 */
export class AttemptTimers {
  readonly #options: AttemptTimersOptions;
  #limitMs: number;
  #limitTimer: NodeJS.Timeout | undefined;
  #approvalTimer: NodeJS.Timeout | undefined;
  #openQuestions = 0;
  #agentRequests = 0;
  #stopped = false;

  constructor(options: AttemptTimersOptions) {
    this.#options = options;
    this.#limitMs = options.connectLimitMs;
  }

  start(): void {
    clearTimeout(this.#limitTimer);
    if (this.#stopped || this.#openQuestions > 0) return;
    this.#limitTimer = setTimeout(this.#options.expired, this.#limitMs);
  }

  keysExchanged(): void {
    this.#limitMs = authenticationLimitMs;
    this.start();
  }

  stop(): void {
    this.#stopped = true;
    clearTimeout(this.#limitTimer);
    clearTimeout(this.#approvalTimer);
  }

  async whileAsking<Answer>(question: () => Promise<Answer>): Promise<Answer> {
    this.#questionOpened();
    try {
      return await question();
    } finally {
      this.#questionClosed();
    }
  }

  get agentIsAsked(): boolean {
    return this.#agentRequests > 0;
  }

  /** Agents may ask the user themselves, so their time counts like a question's, with a limit of its own. */
  readonly agentWait: AgentWait = {
    debut: () => {
      this.#agentRequests += 1;
      if (this.#agentRequests > 1 || this.#stopped) return;
      this.#questionOpened();
      this.#approvalTimer = setTimeout(this.#options.approvalExpired, agentApprovalLimitMs);
    },
    fin: () => {
      this.#agentRequests -= 1;
      if (this.#agentRequests > 0 || this.#stopped) return;
      clearTimeout(this.#approvalTimer);
      this.#questionClosed();
    },
  };

  #questionOpened(): void {
    this.#openQuestions += 1;
    clearTimeout(this.#limitTimer);
  }

  #questionClosed(): void {
    this.#openQuestions -= 1;
    this.start();
  }
}
