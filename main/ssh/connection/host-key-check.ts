import { createHash } from 'node:crypto';
import type { ServerHostKeyAlgorithm } from 'ssh2';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logWarn } from '../../core/log.ts';
import { isAt } from '../../stores/server-address.ts';
import type { HostKeyVerdict, SshKnownHostsStore } from '../../stores/ssh-known-hosts-store.ts';
import type { SshConnectParams } from '../connect-params.ts';
import { SshBufferReader } from '../wire-format.ts';
import type { AttemptTimers } from './attempt-timers.ts';

export interface HostKeyCheckOptions {
  params: SshConnectParams;
  knownHosts: Pick<SshKnownHostsStore, 'getAll' | 'verify' | 'promptUser'>;
  timers: Pick<AttemptTimers, 'whileAsking'>;
}

/** Best first. */
const algorithms: readonly ServerHostKeyAlgorithm[] = [
  'ssh-ed25519',
  'ecdsa-sha2-nistp256',
  'ecdsa-sha2-nistp384',
  'ecdsa-sha2-nistp521',
  'rsa-sha2-512',
  'rsa-sha2-256',
  'ssh-rsa',
];

type Untrusted = Exclude<HostKeyVerdict, 'trusted'>;

/** Decides whether a server is the one that the user trusts. */
export class HostKeyCheck {
  readonly #options: HostKeyCheckOptions;
  #accepted: Buffer | undefined;
  #refused: Untrusted | undefined;

  constructor(options: HostKeyCheckOptions) {
    this.#options = options;
  }

  /**
   * In the order in which the server's keys are wanted. It may have several, and would seem to have changed if
   * it showed another one than the user trusts.
   */
  get algorithms(): ServerHostKeyAlgorithm[] {
    const { params, knownHosts } = this.#options;
    const trusted = knownHosts.getAll().find(isAt(params))?.algorithm;
    const isTrusted = (name: string) => name.replace(/^rsa-.*/, 'ssh-rsa') === trusted;
    return [...algorithms.filter(isTrusted), ...algorithms.filter((name) => !isTrusted(name))];
  }

  /**
   * Answers at once wherever nobody is asked. That matters when a session renews its keys: while the SSH
   * client waits for this answer it would go on sending data, and the server ends the connection.
   */
  accepts(key: Buffer): boolean | Promise<boolean> {
    if (this.#accepted?.equals(key)) return true;
    const { host, port } = this.#options.params;
    const status = this.#options.knownHosts.verify(host, port, key);
    if (status === 'trusted') return this.#keep(key);
    return this.#isAccepted(key, status).then((accepted) => {
      if (accepted) return this.#keep(key);
      this.#refused = status;
      return false;
    });
  }

  /** Why the server was turned down, for whoever wanted the connection. */
  get refusal(): string | undefined {
    if (!this.#refused) return undefined;
    const { host, port, origin } = this.#options.params;
    const texts = getTranslations();
    if (origin !== 'mcp') return texts.errCancelled;
    return this.#refused === 'changed'
      ? texts.errMcpHostKeyChanged(host, port)
      : texts.errMcpHostKeyUnknown(host, port);
  }

  #keep(key: Buffer): true {
    this.#accepted = Buffer.from(key);
    return true;
  }

  async #isAccepted(key: Buffer, status: Untrusted): Promise<boolean> {
    const { params, knownHosts, timers } = this.#options;
    const { host, port, origin } = params;
    if (origin === 'mcp') {
      logWarn('Cle hote non approuvee refusee (origine MCP)', { host, port, status });
      return false;
    }
    try {
      return await timers.whileAsking(() =>
        knownHosts.promptUser(host, port, keyAlgorithm(key), key, status),
      );
    } catch (error) {
      logWarn('Cle hote : question impossible', { host, port, error: errorMessage(error) });
      return false;
    }
  }
}

/** SHA-256 of the key, as hex pairs joined by ":". */
export function hostKeyFingerprint(key: Buffer): string {
  return createHash('sha256').update(key).digest('hex').match(/../g)?.join(':') ?? '';
}

function keyAlgorithm(key: Buffer): string {
  const name = new SshBufferReader(key).chaine();
  return name && name.length >= 1 && name.length <= 64 ? name.toString('latin1') : 'SSH';
}
