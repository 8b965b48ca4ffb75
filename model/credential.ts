/** Why a secret was refused: no protection on this machine, or the file couldn't be written. */
export type CredentialFailureReason = 'trousseau' | 'ecriture';

export const maxSecretLength = 65_536;

/** The key under which a profile's password is kept. */
export function profilePasswordKey(profileId: string): string {
  return profileId;
}

export function profilePassphraseKey(profileId: string): string {
  return `${profileId}:passphrase`;
}

export function profilePrivateKeyKey(profileId: string): string {
  return `${profileId}:privateKey`;
}
