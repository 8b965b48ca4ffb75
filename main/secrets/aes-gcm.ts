import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';

export const ivLength = 12;
export const tagLength = 16;

export interface SealedBytes {
  iv: Buffer;
  tag: Buffer;
  ciphertext: Buffer;
}

/** AES-256-GCM under a fresh random IV. */
export function sealBytes(key: Uint8Array, plaintext: Uint8Array): SealedBytes {
  const iv = randomBytes(ivLength);
  const cipher = createCipheriv('aes-256-gcm', key, iv, { authTagLength: tagLength });
  const ciphertext = Buffer.concat([cipher.update(plaintext), cipher.final()]);
  return { iv, tag: cipher.getAuthTag(), ciphertext };
}

/** Throws for a wrong key and for bytes that were changed. */
export function openBytes(key: Uint8Array, { iv, tag, ciphertext }: SealedBytes): Buffer {
  // Without a fixed length Node accepts tags of 4 bytes, which can be guessed.
  const decipher = createDecipheriv('aes-256-gcm', key, iv, { authTagLength: tagLength });
  decipher.setAuthTag(tag);
  return Buffer.concat([decipher.update(ciphertext), decipher.final()]);
}
