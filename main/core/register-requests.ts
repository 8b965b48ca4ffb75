import {
  type OneWayInput,
  type OneWayName,
  type RequestAnswer,
  type RequestInput,
  type RequestName,
  requestNames,
} from '../../bridge/table.ts';
import type { PageMessages } from '../../desktop/shell.ts';
import type { AppWindow } from '../../desktop/window.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from './error-message.ts';
import { logError } from './log.ts';

type Answer<Name extends RequestName> = RequestAnswer<Name> | Promise<RequestAnswer<Name>>;
type RequestHandler<Name extends RequestName> = (...input: RequestInput<Name>) => Answer<Name>;
type Call = (...input: unknown[]) => unknown;

/**
 * What a locked application refuses although no service stands behind it yet; a service that comes gates its
 * own requests.
 */
const gatedBeforeTheirService: ReadonlySet<RequestName> = new Set([
  ...(['ftp.connect', 'telnet.connect', 'telnet.input', 'serial.open', 'serial.sendBreak'] as const),
  ...(['rdp.connect', 'rdp.paste', 'rdp.assistantResume', 'vnc.connect', 'vnc.passwordRetry'] as const),
  ...(['mcp.localFoldersAdd', 'miseAJour.installer'] as const),
  ...(['sauvegarde.configurer', 'sauvegarde.maintenant', 'sauvegarde.desactiver'] as const),
  ...(['sauvegarde.ouvrirDossier', 'sauvegarde.choisirFichier', 'sauvegarde.restaurer'] as const),
  'sauvegarde.rappel',
]);

export function failure(error: string): { success: false; error: string } {
  return { success: false, error };
}

/**
 * Ties the page's requests and one-way inputs to the services, one handler for each member of the bridge's
 * table. What the page sends is unchecked: a handler validates it before use.
 */
export class RequestRegistration {
  readonly #registered = new Set<RequestName>();
  readonly #messages: PageMessages;
  readonly #isUnlocked: () => boolean;

  /** `isUnlocked` is true while App Lock is off too. */
  constructor(messages: PageMessages, isUnlocked: () => boolean) {
    this.#messages = messages;
    this.#isUnlocked = isUnlocked;
  }

  /** What the handler throws makes the page's call fail instead of answering it. */
  registerHandler<Name extends RequestName>(name: Name, handler: RequestHandler<Name>): void {
    this.#register(name, (_caller, ...input) => (handler as Call)(...input));
  }

  /** For the few handlers that act on the window that asked. */
  registerCallerHandler<Name extends RequestName>(
    name: Name,
    handler: (caller: AppWindow, ...input: RequestInput<Name>) => Answer<Name>,
  ): void {
    this.#register(name, handler as (caller: AppWindow, ...input: unknown[]) => unknown);
  }

  /** What the handler throws becomes the answer's error. */
  registerGuardedHandler<Name extends RequestName>(name: Name, handler: RequestHandler<Name>): void {
    this.#register(name, async (_caller, ...input) => {
      try {
        return await (handler as Call)(...input);
      } catch (thrown) {
        const error = errorMessage(thrown);
        logError('Handler IPC en echec', { canal: name, error });
        return failure(error || getTranslations().unexpectedError);
      }
    });
  }

  /** Refused while the application is locked, before the input is looked at. */
  registerGatedHandler<Name extends RequestName>(name: Name, handler: RequestHandler<Name>): void {
    this.#register(name, (_caller, ...input) =>
      this.#isUnlocked() ? (handler as Call)(...input) : failure(getTranslations().errAppLocked),
    );
  }

  registerInput<Name extends OneWayName>(name: Name, listener: (...input: OneWayInput<Name>) => void): void {
    this.#messages.on(name, (_caller, ...input) => (listener as Call)(...input));
  }

  /** Dropped without a word while the application is locked. */
  registerGatedInput<Name extends OneWayName>(
    name: Name,
    listener: (...input: OneWayInput<Name>) => void,
  ): void {
    this.#messages.on(name, (_caller, ...input) => {
      if (this.#isUnlocked()) (listener as Call)(...input);
    });
  }

  /** Answers every request that has no service yet, so that none is left pending or taken for done. */
  refuseTheRest(): void {
    for (const name of requestNames()) {
      if (this.#registered.has(name)) continue;
      this.#register(name, () => {
        const isLockedOut = gatedBeforeTheirService.has(name) && !this.#isUnlocked();
        return failure(isLockedOut ? getTranslations().errAppLocked : `${name}: not available yet`);
      });
    }
  }

  #register(name: RequestName, handler: (caller: AppWindow, ...input: unknown[]) => unknown): void {
    this.#registered.add(name);
    this.#messages.handle(name, handler);
  }
}
