import { createHash } from 'node:crypto';

/** "SHA256:" and the unpadded base64 of the hash, as OpenSSH writes it. */
export function fingerprintOf(identity: Uint8Array): string {
  const hash = createHash('sha256').update(identity).digest('base64');
  return `SHA256:${hash.replace(/=+$/, '')}`;
}
