import { pbkdf2 } from 'node:crypto';
import { promisify } from 'node:util';
import type { OtpToken } from '../../model/otp.ts';
import { readRecordList } from '../stores/json-file.ts';
import { openBytes, sealBytes } from './aes-gcm.ts';

/** The vault on disk; all but the version is base64. */
export interface OtpVaultFile {
  version: 1;
  salt: string;
  iv: string;
  data: string;
  tag: string;
}

/** The password counts as typed, without normalisation. */
export function deriveOtpVaultKey(password: string, salt: Buffer): Promise<Buffer> {
  return promisify(pbkdf2)(password, salt, 100_000, 32, 'sha512');
}

export function sealOtpVault(tokens: readonly OtpToken[], key: Buffer, salt: Buffer): string {
  const { iv, tag, ciphertext } = sealBytes(key, Buffer.from(JSON.stringify(tokens), 'utf8'));
  const file: OtpVaultFile = {
    version: 1,
    salt: salt.toString('base64'),
    iv: iv.toString('base64'),
    data: ciphertext.toString('base64'),
    tag: tag.toString('base64'),
  };
  return JSON.stringify(file, null, 2);
}

export interface OpenedOtpVault {
  key: Buffer;
  salt: Buffer;
  tokens: readonly OtpToken[];
}

/** Throws for a wrong password as for a damaged file: the two can't be told apart. */
export async function openOtpVault(text: string, password: string): Promise<OpenedOtpVault> {
  const file = JSON.parse(text) as OtpVaultFile;
  const salt = Buffer.from(file.salt, 'base64');
  const key = await deriveOtpVaultKey(password, salt);
  const plaintext = openBytes(key, {
    iv: Buffer.from(file.iv, 'base64'),
    tag: Buffer.from(file.tag, 'base64'),
    ciphertext: Buffer.from(file.data, 'base64'),
  });
  return { key, salt, tokens: readRecordList<OtpToken>(JSON.parse(plaintext.toString('utf8'))) };
}
