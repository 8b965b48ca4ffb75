import type { ProfileSecretKind } from './profile.ts';

/** Why a secret was refused: no protection on this machine, or the file couldn't be written. */
export type CredentialFailureReason = 'trousseau' | 'ecriture';

export const maxSecretLength = 65_536;

export function profileCredentialKey(profileId: string, kind: ProfileSecretKind = 'password'): string {
  return kind === 'password' ? profileId : `${profileId}:${kind}`;
}

export function accountCredentialKey(accountId: string): string {
  return `account:${accountId}`;
}

export function managedKeyCredentialKey(keyId: string): string {
  return `sshkey:${keyId}`;
}

export function managedKeyPassphraseKey(keyId: string): string {
  return `${managedKeyCredentialKey(keyId)}:passphrase`;
}
