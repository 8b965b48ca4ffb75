/*
 * Lets ssh2 use an SSH agent over a socket or through the companion, with the app's own rules on
 * top. Listing and signing both open a fresh stream through getStream, so the consent check in
 * #connect covers them, and a forwarded agent as well. A listing drops unusable keys, puts
 * certificates first and refreshes the counters that callers read afterwards. Extended keys stay
 * hidden until enableExtendedAgentKeys has switched them on for the connection, so that call must
 * come before the keys are listed.
 */
import { connect, type Socket } from 'node:net';
import { callbackify } from 'node:util';
import {
  type Client,
  type GetStreamCallback,
  type IdentityCallback,
  OpenSSHAgent,
  type ParsedKey,
  type SignCallback,
  type SigningRequestOptions,
  utils,
} from 'ssh2';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import { isWindows } from '../../core/platform.ts';
import { SshBufferReader, sshInteger, sshString } from '../wire-format.ts';
import { ErreurAgent } from './agent-errors.ts';
import {
  type AgentKey,
  agentFailureMessages,
  agentKeyFingerprint,
  agentKeyType,
  agentMessage,
  agentRequest,
  requestAgentKeys,
} from './agent-protocol.ts';
import type { Companion } from './companion.ts';
import {
  acceptExtendedKeys,
  agentSignAlgorithm,
  isCertificateType,
  isExtendedAgentKey,
  isExtendedAgentKeyType,
  makeExtendedAgentKey,
} from './extended-agent-keys.ts';
import { agentLinkTarget } from './link-chain.ts';

export interface AgentClientOptions {
  idAgent?: ThirdPartyAgentId | undefined;
  /** Asked before every connection to the agent, so that taking back a consent works at once. */
  autorise?: (() => boolean) | undefined;
  /** Fingerprint of the one key to offer. */
  cleChoisie?: string | undefined;
}

/** Told around each request, which may wait for the user's approval in the agent. */
export interface AgentWait {
  debut(): void;
  fin(): void;
}

/** An SSH agent as the SSH client uses it, for one connection. Its counters word that connection's errors. */
export class SshAgentClient extends OpenSSHAgent {
  readonly chemin: string;
  readonly idAgent: ThirdPartyAgentId | undefined;
  readonly autorise: (() => boolean) | undefined;
  readonly cleChoisie: string | undefined;
  /** Keys offered at the last listing; undefined before the first. */
  clesProposees: number | undefined;
  /** Keys that the agent holds. */
  clesAgent: number | undefined;
  /** Keys left out because nothing here can use them. */
  clesIgnorees = 0;
  /** The agent holds keys, but not the chosen one. */
  cleChoisieAbsente = false;
  attente: AgentWait | undefined;
  /**
   * Set for the connection by enableExtendedAgentKeys. While it is false, certificates and
   * security keys that ssh2 can't parse count as ignored.
   */
  etendues = false;
  signatures = 0;
  readonly #companion: Companion;

  constructor(companion: Companion, chemin: string, options: AgentClientOptions = {}) {
    super(chemin);
    this.#companion = companion;
    this.chemin = chemin;
    this.idAgent = options.idAgent;
    this.autorise = options.autorise;
    this.cleChoisie = options.cleChoisie;
  }

  override getIdentities(done: IdentityCallback<ParsedKey>): void {
    callbackify(() => this.#waiting(() => this.#offerKeys()))(done);
  }

  override sign(key: ParsedKey | Buffer | string, data: Buffer, ...rest: unknown[]): boolean {
    // The call may come with or without options, so the callback is taken from the end and the
    // options are whatever is left in front.
    const done = rest.pop() as SignCallback;
    const options = rest[0] as SigningRequestOptions | undefined;
    callbackify(() =>
      this.#waiting(async () => {
        const signature = isExtendedAgentKey(key)
          ? await this.#signExtended(key, data)
          : await this.#signOrdinary(key, data, options);
        // Reached only after a signature has come back, so refused or failed requests aren't
        // counted.
        this.signatures += 1;
        return signature;
      }),
    )(done);
    return true;
  }

  override getStream(opened: GetStreamCallback): void {
    callbackify(() => this.#connect())(opened);
  }

  async #connect(): Promise<Socket> {
    const { chemin, idAgent } = this;
    // Without an autorise callback nothing is asked. Only an explicit false stops the connection,
    // before the socket or the companion is touched.
    if (this.autorise?.() === false) throw new ErreurAgent({ code: 'ACCORD_RETIRE', chemin, idAgent });
    if (this.#companion.routesThroughCompanion(chemin)) return this.#companion.connectAgent(chemin, idAgent);
    return new Promise((resolve, reject) => {
      const socket = connect(chemin);
      // The first outcome wins: an error rejects with its code, and the close that follows can't
      // replace it. Once connected, the promise is settled and these listeners merely destroy the
      // socket when the agent ends.
      const fail = (code?: string) => {
        socket.destroy();
        reject(new ErreurAgent({ code, chemin, cible: agentLinkTarget(chemin), idAgent }));
      };
      socket.on('error', (error: NodeJS.ErrnoException) => fail(error.code));
      socket.on('end', () => fail()).on('close', () => fail());
      socket.on('connect', () => resolve(socket));
    });
  }

  async #offerKeys(): Promise<ParsedKey[]> {
    const held = await requestAgentKeys((opened) => this.getStream(opened));
    const kept = this.cleChoisie
      ? held.filter(({ blob }) => agentKeyFingerprint(blob) === this.cleChoisie)
      : held;
    const usable = kept.map((key) => this.#usableKey(key)).filter((key) => key !== undefined);
    const isCertificate = ({ type }: ParsedKey) => isCertificateType(type);
    // A server that only trusts the authority would count the plain keys as failed attempts.
    const offered = [...usable.filter(isCertificate), ...usable.filter((key) => !isCertificate(key))];
    this.clesAgent = held.length;
    // Tells a missing key from an empty agent: 3 held and 0 kept gives true, 0 held gives false.
    this.cleChoisieAbsente = held.length > 0 && kept.length === 0;
    // Counted after the choice, so with 5 held, 1 kept and that one usable, this is 0 rather than
    // 4.
    this.clesIgnorees = kept.length - usable.length;
    this.clesProposees = offered.length;
    return offered;
  }

  #usableKey(key: AgentKey): ParsedKey | undefined {
    const parsed = utils.parseKey(key.blob);
    if (!(parsed instanceof Error)) {
      parsed.comment ||= key.commentaire;
      return parsed;
    }
    const isUsable = this.etendues && isExtendedAgentKeyType(agentKeyType(key.blob));
    return isUsable ? makeExtendedAgentKey(key) : undefined;
  }

  async #signExtended(key: ParsedKey, data: Buffer): Promise<Buffer> {
    const answer = await agentRequest(
      (opened) => this.getStream(opened),
      Buffer.concat([
        Buffer.from([agentMessage.signRequest]),
        sshString(key.getPublicSSH()),
        sshString(data),
        sshInteger(agentSignAlgorithm(key.type).flags),
      ]),
    );
    if (answer[0] === agentMessage.failure) throw new Error(agentFailureMessages.refused);
    const signature = new SshBufferReader(answer.subarray(1)).chaine();
    // A wrong message type and a signature that can't be read end in the same error. A refusal was
    // told apart above, as the user gets another text for it.
    if (answer[0] !== agentMessage.signResponse || !signature) {
      throw new Error(agentFailureMessages.malformed);
    }
    return signature;
  }

  #signOrdinary(
    key: ParsedKey | Buffer | string,
    data: Buffer,
    options: SigningRequestOptions = {},
  ): Promise<Buffer> {
    return new Promise((resolve, reject) => {
      // ssh2 opens its stream through this.getStream, so the consent applies here too. A callback
      // with neither error nor signature becomes a noSignature error instead of a promise that
      // resolves to nothing.
      super.sign(key, data, options, (error, signature) => {
        if (signature) resolve(signature);
        else reject(error ?? new Error(agentFailureMessages.noSignature));
      });
    });
  }

  /**
   * Brackets a whole request, from opening the stream to the answer. The finally reports the end
   * after a failure too, so a waiting notice doesn't outlive its request.
   */
  async #waiting<Answer>(request: () => Promise<Answer>): Promise<Answer> {
    this.attente?.debut();
    try {
      return await request();
    } finally {
      this.attente?.fin();
    }
  }
}

/** A plain path on Windows is left to the SSH client, which knows the agents of that system. */
export type AgentConnector = SshAgentClient | string;

/**
 * Matches a named pipe with either kind of slash, provided a name follows: \\.\pipe\agent and
 * //./pipe/agent match, C:\agent.sock doesn't.
 */
const windowsPipe = /^[/\\][/\\]\.[/\\]pipe[/\\].+/;

export function createAgentClient(
  companion: Companion,
  chemin: string | undefined,
  options?: AgentClientOptions,
): AgentConnector | undefined {
  if (!chemin) return undefined;
  if (isWindows && !windowsPipe.test(chemin)) return chemin;
  return new SshAgentClient(companion, chemin, options);
}

/** Lets one connection use certificates and security keys of the agent. */
export function enableExtendedAgentKeys(agent: AgentConnector | undefined, connection: Client): void {
  if (agent instanceof SshAgentClient) agent.etendues = acceptExtendedKeys(connection);
}

/**
 * Undefined means that no listing has succeeded yet or that the agent is a plain path; 0 means
 * that a listing offered nothing.
 */
export function offeredAgentKeyCount(agent: AgentConnector | undefined): number | undefined {
  return agent instanceof SshAgentClient ? agent.clesProposees : undefined;
}

export function agentSignatureCount(agent: AgentConnector | undefined): number {
  return agent instanceof SshAgentClient ? agent.signatures : 0;
}
