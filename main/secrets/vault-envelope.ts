import { randomBytes, scrypt } from 'node:crypto';
import { openBytes, sealBytes } from './aes-gcm.ts';

export const masterKeyLength = 32;

/** The master key of the vault, wrapped by one password; every field is base64. */
export interface MasterVaultEnvelope {
  sel: string;
  iv: string;
  tag: string;
  cle: string;
}

/** Node's own memory limit is just too low for these costs, and exceeding it looks like a wrong password. */
const vaultScryptParams = { N: 32_768, r: 8, p: 1, maxmem: 64 * 1024 * 1024 };

export function isMasterVaultEnvelope(value: unknown): value is MasterVaultEnvelope {
  if (typeof value !== 'object' || value === null) return false;
  const { sel, iv, tag, cle } = value as Record<string, unknown>;
  return [sel, iv, tag, cle].every((field) => typeof field === 'string');
}

function deriveVaultWrappingKey(password: string, salt: Buffer): Promise<Buffer> {
  return new Promise((resolve, reject) => {
    scrypt(password.normalize('NFC'), salt, 32, vaultScryptParams, (error, key) =>
      error ? reject(error) : resolve(key),
    );
  });
}

export async function wrapMasterKey(masterKey: Uint8Array, password: string): Promise<MasterVaultEnvelope> {
  // The vault may close, and zero its key, while the password is being worked on.
  const ownKey = Buffer.from(masterKey);
  const salt = randomBytes(16);
  const { iv, tag, ciphertext } = sealBytes(await deriveVaultWrappingKey(password, salt), ownKey);
  ownKey.fill(0);
  return {
    sel: salt.toString('base64'),
    iv: iv.toString('base64'),
    tag: tag.toString('base64'),
    cle: ciphertext.toString('base64'),
  };
}

/** Nothing when the password is another one or the envelope is damaged. */
export async function unwrapMasterKey(
  { sel, iv, tag, cle }: MasterVaultEnvelope,
  password: string,
): Promise<Buffer | undefined> {
  try {
    const masterKey = openBytes(await deriveVaultWrappingKey(password, Buffer.from(sel, 'base64')), {
      iv: Buffer.from(iv, 'base64'),
      tag: Buffer.from(tag, 'base64'),
      ciphertext: Buffer.from(cle, 'base64'),
    });
    return masterKey.length === masterKeyLength ? masterKey : undefined;
  } catch {
    return undefined;
  }
}
