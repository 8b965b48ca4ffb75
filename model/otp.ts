export const otpAlgorithms = ['SHA1', 'SHA256', 'SHA512'] as const;
export type OtpAlgorithm = (typeof otpAlgorithms)[number];

/** What an otpauth link tells. */
export interface OtpUriFields {
  issuer: string;
  account: string;
  /** Base32, as `normalizeOtpSecret` gives it. */
  secret: string;
  algorithm: OtpAlgorithm;
  digits: number;
  /** Seconds for which a code is valid. */
  period: number;
}

/** One time-based one-time-password entry of the vault. */
export interface OtpToken extends OtpUriFields {
  id: string;
  folder?: string;
  createdAt: string;
  updatedAt: string;
}

export interface OtpTokenInput {
  issuer: string;
  account?: string | undefined;
  secret: string;
  algorithm?: OtpAlgorithm | undefined;
  digits?: number | undefined;
  period?: number | undefined;
  folder?: string | undefined;
}

/** A field without a value is removed; an absent one stays as it is. */
export type OtpTokenPatch = { [K in keyof OtpTokenInput]?: OtpTokenInput[K] | undefined };

export interface OtpCode {
  tokenId: string;
  code: string;
  /** Whole seconds left in the current period, from 1 to `period`. */
  remaining: number;
  period: number;
}

export const otpImportFormats = ['uri', 'aegis'] as const;
export type OtpImportFormat = (typeof otpImportFormats)[number];

export interface OtpImportRequest {
  content: string;
  format: OtpImportFormat;
}

export interface OtpImportResult {
  imported: number;
  skipped: number;
  tokens: OtpToken[];
}

export const otpLimits = {
  issuer: 200,
  account: 200,
  secret: 500,
  folder: 100,
  minPeriod: 10,
  maxPeriod: 120,
  minVaultPassword: 8,
  vaultPassword: 128,
} as const;

export function normalizeOtpSecret(secret: string): string {
  return secret.replace(/\s/g, '').toUpperCase();
}

export function isValidOtpSecret(secret: string): boolean {
  return /^[A-Z2-7]+=*$/.test(normalizeOtpSecret(secret));
}

export function normalizeOtpAlgorithm(name: string): OtpAlgorithm | undefined {
  const normalized = name.toUpperCase().replaceAll('-', '');
  return otpAlgorithms.find((algorithm) => algorithm === normalized);
}
