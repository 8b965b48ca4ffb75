import { type Dictionary, getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { ErreurAgent } from '../agent/agent-errors.ts';
import type { SshAgentService } from '../agent/ssh-agent-service.ts';

/** The SSH client marks its errors with the layer that they come from. */
export type ConnectionError = Error & { level?: string | undefined };

type PlainTextKey = {
  [Key in keyof Dictionary]: Dictionary[Key] extends string ? Key : never;
}[keyof Dictionary];

const authenticationRefusal = /authentication methods? failed|all configured authentication/i;

/** The first match gives the text. */
const textKeys: readonly [pattern: RegExp, key: PlainTextKey][] = [
  [authenticationRefusal, 'errAuthFailed'],
  [/too many authentication failures/i, 'errAuthTooMany'],
  [/connection lost before handshake/i, 'errConnLostBeforeHandshake'],
  [/no matching (key exchange|host key|(c->s |s->c )?(cipher|mac))/i, 'errCipherMismatch'],
  [/no passphrase given/i, 'errEncryptedFilePassphraseRequired'],
  [/bad passphrase|bad decrypt/i, 'errIncorrectPassphraseOrCorruptFile'],
  [/refused/i, 'errConnRefused'],
  [/enotfound|getaddrinfo|lookup|nodename|servname/i, 'errServerNotFound'],
  [/timeout|timed out|etimedout/i, 'errConnTimeout'],
  [/ehostunreach|enetunreach|network (is )?unreachable/i, 'errNetworkUnreachable'],
  [/keepalive|econnreset/i, 'errConnReset'],
];

/** The server took none of the ways to log in. */
export function isAuthenticationRefusal(error: Error): boolean {
  return authenticationRefusal.test(error.message);
}

/** What went wrong with a connection, for the user. */
export function sshErrorMessage(
  error: ConnectionError,
  agents: Pick<SshAgentService, 'describeAgentError' | 'describeAgentFailure'>,
  agentName?: string,
): string {
  if (error instanceof ErreurAgent) return agents.describeAgentError(error);
  if (error.level === 'agent') return agents.describeAgentFailure(error.message, agentName);
  const message = wordingOf(error);
  const key = textKeys.find(([pattern]) => pattern.test(message))?.[1];
  return key ? getTranslations()[key] : message || getTranslations().errSSHUnknown;
}

/** A host with several addresses fails with an error for each, and without a message of its own. */
function wordingOf(error: Error): string {
  if (error.message || !(error instanceof AggregateError)) return error.message;
  return error.errors.map(errorMessage).join(', ');
}
