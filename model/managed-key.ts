export const managedKeyTypes = ['ed25519', 'rsa', 'ecdsa'] as const;
export type ManagedKeyType = (typeof managedKeyTypes)[number];

/** An SSH key pair that Tolvix keeps. The private key and its pass phrase are with the secrets. */
export interface ManagedKey {
  id: string;
  name: string;
  type: ManagedKeyType;
  /** One authorized_keys line. */
  publicKey: string;
  hasPassphrase: boolean;
  createdAt: string;
}

export interface KeyGenerateRequest {
  name: string;
  type: ManagedKeyType;
  passphrase?: string | undefined;
}

export interface KeyImportRequest {
  name: string;
  privateKey: string;
  passphrase?: string | undefined;
}

export interface KeyFileImportRequest {
  name: string;
  path: string;
  bookmark?: string | undefined;
  passphrase?: string | undefined;
}

export interface KeyDeployRequest {
  keyId: string;
  sessionId: string;
}

/** A private key that profiles use without it being a managed key. */
export interface ProfileKeySummary {
  /** Null for a key that can't be read without its pass phrase. */
  fingerprint: string | null;
  type: string;
  hasPassphrase: boolean;
  profileNames: string[];
}

export const managedKeyLimits = {
  name: 100,
  minPrivateKey: 20,
  privateKey: 100_000,
  path: 4_096,
  passphrase: 500,
} as const;
