import { utils } from 'ssh2';
import { getTranslations } from '../../catalog/message-catalog.ts';

const timeLimitMs = 20_000;

/** Runs one command on the server of an open session. */
export interface RemoteCommands {
  execCommand(
    sessionId: string,
    command: string,
    timeLimitMs: number,
  ): Promise<{ stdout: string; stderr: string; code: number | null; sansCode?: boolean }>;
}

// No single quotes in here: the login shell, whichever it is, hands it over to sh between two of them.
const installScript = [
  'mkdir -p ~/.ssh',
  'chmod 700 ~/.ssh',
  'cd ~/.ssh',
  'touch authorized_keys',
  'chmod 600 authorized_keys',
  `if grep -qxF -e "$1" authorized_keys; then echo TOLVIX_ALREADY; else ${[
    '{ [ -z "$(tail -c 1 authorized_keys)" ] || echo >> authorized_keys; }',
    'printf "%s\\n" "$1" >> authorized_keys',
    'echo TOLVIX_ADDED',
  ].join(' && ')}; fi`,
].join(' && ');

/**
 * Adds a public key to the authorized keys of the account behind a session. Only the script's own word
 * counts as done: a lost connection also ends without an error. Throws the text for the user.
 */
export async function deployKey(
  commands: RemoteCommands,
  sessionId: string,
  publicKey: string,
): Promise<{ already: boolean }> {
  const line = canonicalKeyLine(publicKey);
  if (!line) throw new Error(getTranslations().errKeyDeployInvalidKey);
  const command = `sh -c '${installScript}' sh '${line}'`;
  const { stdout, stderr, code, sansCode } = await commands.execCommand(sessionId, command, timeLimitMs);
  if (stdout.includes('TOLVIX_ALREADY')) return { already: true };
  if (stdout.includes('TOLVIX_ADDED')) return { already: false };
  if (sansCode) throw new Error(getTranslations().errConnReset);
  throw new Error(stderr.trim() || `exit ${code ?? '?'}`);
}

/** The key written anew, so that nothing of the stored text reaches the remote shell unchecked. */
function canonicalKeyLine(publicKey: string): string | undefined {
  const words = /^(\S+)\s+([A-Za-z0-9+/=]+)(?:\s+([\s\S]*))?$/.exec(publicKey.trim());
  if (!words) return undefined;
  const [, type, blob, comment = ''] = words;
  const key = utils.parseKey(`${type} ${blob}`);
  if (key instanceof Error) return undefined;
  return `${key.type} ${key.getPublicSSH().toString('base64')} ${plainComment(comment)}`.trim();
}

/** Printable ASCII without single quotes: safe between two of them, and the same at every deployment. */
function plainComment(comment: string): string {
  return comment
    .replace(/\s/g, ' ')
    .normalize('NFKD')
    .replace(/[^\x20-\x7e]|'/g, '')
    .trim();
}
