import type { Prompt } from 'ssh2';
import type { CredentialPrompt, CredentialPromptRequest } from '../../../model/credential-prompt.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import type { SshConnectParams } from '../connect-params.ts';

export interface ServerChallenge {
  name: string;
  instructions: string;
  prompts: readonly Prompt[];
}

export interface KeyboardAnswersOptions {
  sessionId: string;
  params: SshConnectParams;
  /** Null when the user doesn't answer. */
  ask(question: Omit<CredentialPromptRequest, 'requestId'>): Promise<string[] | null>;
  /** Whether the server lists the password method, which has failed then. */
  passwordMethodFailed(): boolean;
  /** Why the agent could not be used, when it was to log in. */
  agentErrorText(): string | undefined;
}

/** Answers a server's challenges: with the saved password where it is asked for, else by asking the user. */
export class KeyboardAnswers {
  readonly #options: KeyboardAnswersOptions;
  readonly #password: string | undefined;
  #sentAutomatically = false;
  /** Challenges so far. */
  count = 0;
  savedPasswordRefused = false;
  answeredByUser = false;
  dismissed = false;

  constructor(options: KeyboardAnswersOptions) {
    this.#options = options;
    // A password beside a key isn't offered, so it doesn't answer for the user either.
    this.#password = options.params.privateKey ? undefined : options.params.password;
  }

  /** Nothing when the login is over: a test must not succeed with another password than the one it tries. */
  async answer({ name, instructions, prompts }: ServerChallenge): Promise<string[] | undefined> {
    const round = this.count;
    this.count += 1;
    const password = this.#password;
    const asksPassword = prompts.some(isPasswordPrompt);
    const refusedByMethod = round === 0 && password !== undefined && this.#options.passwordMethodFailed();
    const refusedAnswer = round === 1 && this.#sentAutomatically && asksPassword;
    if (refusedByMethod || refusedAnswer) this.savedPasswordRefused = true;
    if (this.savedPasswordRefused && asksPassword && this.#options.params.isTest) return undefined;

    const answers: (string | undefined)[] = prompts.map((prompt) =>
      round === 0 && !refusedByMethod && isPasswordPrompt(prompt) ? password : undefined,
    );
    this.#sentAutomatically = answers.some((answer) => answer !== undefined);
    const open = prompts.flatMap((prompt, index) =>
      answers[index] === undefined ? [{ prompt, index }] : [],
    );
    if (open.length === 0) return answers as string[];

    /** What an empty field stands for. */
    const standIn = (prompt: Prompt) => (refusedByMethod && isPasswordPrompt(prompt) ? password : undefined);
    const texts = getTranslations();
    const agentError = this.#options.agentErrorText();
    const paragraphs = [instructions];
    if (agentError) paragraphs.push(texts.kbdintAgentFallback(agentError));
    if (refusedByMethod && asksPassword) paragraphs.push(texts.kbdintSavedPasswordRetry);
    else if (refusedByMethod || refusedAnswer) paragraphs.push(texts.kbdintSavedPasswordRefused);
    const typed = await this.#ask(
      name,
      paragraphs.filter(Boolean).join('\n\n'),
      open.map(({ prompt }) => ({
        prompt: prompt.prompt,
        echo: prompt.echo === true,
        ...(standIn(prompt) && { enregistre: true }),
      })),
    );
    if (!typed) {
      this.dismissed = true;
      return prompts.map(() => '');
    }
    this.answeredByUser = true;
    for (const [position, { prompt, index }] of open.entries()) {
      answers[index] = typed[position] || standIn(prompt) || '';
    }
    return answers as string[];
  }

  #ask(name: string, instructions: string, prompts: CredentialPrompt[]): Promise<string[] | null> {
    const { sessionId, params } = this.#options;
    const { host, username, origin = 'ui' } = params;
    return this.#options.ask({
      sessionId,
      host,
      username,
      name,
      instructions,
      prompts,
      origin,
    });
  }
}

/** Whole words only, since a prompt may name the user: "coder@host's password". */
const oneTimePrompt =
  /one[-_ ]?time|usage unique|(?<![a-z])([th]?otp|codes?|tokens?|passcodes?|verification)(?![a-z])/i;

/** One-time passwords and codes are hidden too, and no saved password answers them. */
function isPasswordPrompt({ prompt, echo }: Prompt): boolean {
  if (echo) return false;
  if (oneTimePrompt.test(prompt)) return false;
  return /mot[ -]de[ -]passe|password|passwd/i.test(prompt);
}
