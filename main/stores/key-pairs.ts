import { type ParsedKey, utils } from 'ssh2';
import type { ManagedKeyType } from '../../model/managed-key.ts';

export interface KeyPair {
  privateKey: string;
  publicKey: string;
}

const keySizes: Record<ManagedKeyType, { bits?: number }> = {
  ed25519: {},
  rsa: { bits: 4096 },
  ecdsa: { bits: 256 },
};

/** A new pair in OpenSSH's format; with a pass phrase the private key is encrypted. */
export function generateKeyPair(
  type: ManagedKeyType,
  comment: string,
  passphrase?: string,
): Promise<KeyPair> {
  const options = {
    comment,
    ...keySizes[type],
    ...(passphrase && { passphrase, cipher: 'aes256-ctr' }),
  };
  return new Promise((resolve, reject) => {
    utils.generateKeyPair(type, options, (error, pair) =>
      error ? reject(error) : resolve({ privateKey: pair.private, publicKey: pair.public }),
    );
  });
}

/** Throws with the reason when the text holds no private key or the pass phrase doesn't open it. */
export function parsePrivateKey(text: string, passphrase?: string): ParsedKey {
  const parsed = utils.parseKey(text, passphrase || undefined);
  const key = Array.isArray(parsed) ? parsed[0] : parsed;
  if (key instanceof Error) throw key;
  if (!key?.isPrivateKey()) throw new Error('privateKey value does not contain a (valid) private key');
  return key;
}

/** Whether both halves belong together and open again: a key that fails only at the server is worthless. */
export function keyPairMatches({ privateKey, publicKey }: KeyPair, passphrase?: string): boolean {
  const [typeName, blob] = publicKey.trim().split(/\s+/);
  const publicHalf = utils.parseKey(`${typeName} ${blob}`);
  if (publicHalf instanceof Error) return false;
  try {
    return publicHalf.getPublicSSH().equals(parsePrivateKey(privateKey, passphrase).getPublicSSH());
  } catch {
    return false;
  }
}
