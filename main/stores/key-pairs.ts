import { once } from 'node:events';
import { createRequire } from 'node:module';
import { Worker } from 'node:worker_threads';
import { type ParsedKey, utils } from 'ssh2';
import type { ManagedKeyType } from '../../model/managed-key.ts';
import { decryptOpenSshKey } from '../ssh/keys/openssh-key-decryption.ts';
import { convertPkcs8Key, isPkcs8Key } from '../ssh/keys/pkcs8-key.ts';

export interface KeyPair {
  privateKey: string;
  publicKey: string;
}

const keySizes: Record<ManagedKeyType, { bits?: number }> = {
  ed25519: {},
  rsa: { bits: 4096 },
  ecdsa: { bits: 256 },
};

// A text, not a file: it needs no entry of its own in the build.
const worker = `
  const { parentPort, workerData } = require('node:worker_threads');
  const { utils } = require(workerData.library);
  const pair = utils.generateKeyPairSync(workerData.type, workerData.options);
  parentPort.postMessage({ privateKey: pair.private, publicKey: pair.public });
`;

/**
 * A new pair in OpenSSH's format; with a pass phrase the private key is encrypted. That takes a while by
 * design, so it runs on a thread of its own.
 */
export async function generateKeyPair(
  type: ManagedKeyType,
  comment: string,
  passphrase?: string,
): Promise<KeyPair> {
  const encryption = passphrase && { passphrase, cipher: 'aes256-ctr' };
  const options = { comment, ...keySizes[type], ...encryption };
  const library = createRequire(import.meta.url).resolve('ssh2');
  const thread = new Worker(worker, { eval: true, execArgv: [], workerData: { type, options, library } });
  const [pair] = (await once(thread, 'message')) as [KeyPair];
  return pair;
}

/** Throws with the reason when the text holds no private key or the pass phrase doesn't open it. */
export async function parsePrivateKey(text: string, passphrase?: string): Promise<ParsedKey> {
  const parsed = utils.parseKey(await openKey(text, passphrase), passphrase || undefined);
  const key = Array.isArray(parsed) ? parsed[0] : parsed;
  if (key instanceof Error) throw key;
  if (!key?.isPrivateKey()) throw new Error('privateKey value does not contain a (valid) private key');
  return key;
}

/** The key in a form that the library reads, opened where the library would block everything else. */
async function openKey(text: string, passphrase: string | undefined): Promise<string> {
  if (isPkcs8Key(text)) return convertPkcs8Key(text, passphrase);
  return (passphrase && (await decryptOpenSshKey(text, passphrase))) || text;
}

/** Whether both halves belong together and open again: a key that fails only at the server is worthless. */
export async function keyPairMatches(
  { privateKey, publicKey }: KeyPair,
  passphrase?: string,
): Promise<boolean> {
  const [typeName, blob] = publicKey.trim().split(/\s+/);
  const publicHalf = utils.parseKey(`${typeName} ${blob}`);
  if (publicHalf instanceof Error) return false;
  try {
    const privateHalf = await parsePrivateKey(privateKey, passphrase);
    return publicHalf.getPublicSSH().equals(privateHalf.getPublicSSH());
  } catch {
    return false;
  }
}
