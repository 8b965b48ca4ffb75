import { ivLength, openBytes, sealBytes, tagLength } from './aes-gcm.ts';

const vaultValuePrefix = 'tolvix-coffre-v1:';

/** Whether a stored secret is sealed by the master-password vault, rather than by the system keyring. */
export function isVaultValue(value: string): boolean {
  return value.startsWith(vaultValuePrefix);
}

export function sealVaultValue(masterKey: Uint8Array, secret: string): string {
  const { iv, tag, ciphertext } = sealBytes(masterKey, Buffer.from(secret, 'utf8'));
  return vaultValuePrefix + Buffer.concat([iv, tag, ciphertext]).toString('base64');
}

/** Nothing when the value is damaged or sealed under another key. */
export function openVaultValue(masterKey: Uint8Array, value: string): string | undefined {
  if (!isVaultValue(value)) return undefined;
  const bytes = Buffer.from(value.slice(vaultValuePrefix.length), 'base64');
  try {
    const opened = openBytes(masterKey, {
      iv: bytes.subarray(0, ivLength),
      tag: bytes.subarray(ivLength, ivLength + tagLength),
      ciphertext: bytes.subarray(ivLength + tagLength),
    });
    return opened.toString('utf8');
  } catch {
    return undefined;
  }
}
