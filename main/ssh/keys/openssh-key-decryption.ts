import { type CipherGCMTypes, createDecipheriv } from 'node:crypto';
import { utils } from 'ssh2';
import { SshBufferReader, sshInteger, sshString } from '../wire-format.ts';
import { type BcryptDerivation, deriveWithBcrypt } from './bcrypt-derivation.ts';

export type Derive = (derivation: BcryptDerivation) => Promise<Buffer>;

/** Worded as the SSH client words it when it opens a key itself. */
export class WrongPassphraseError extends Error {
  constructor() {
    super('Cannot parse privateKey: OpenSSH key integrity check failed -- bad passphrase?');
  }
}

const magic = Buffer.from('openssh-key-v1\0');
const firstLine = '-----BEGIN OPENSSH PRIVATE KEY-----';
const lastLine = '-----END OPENSSH PRIVATE KEY-----';
const armour = new RegExp(`^${firstLine}\\r?\\n([A-Za-z0-9+/=\\s]+)\\r?\\n${lastLine}$`);

const blockLength = 16;
const ciphers: Record<string, { name: string; key: number; iv: number; tag: number }> = {
  'aes128-ctr': { name: 'aes-128-ctr', key: 16, iv: 16, tag: 0 },
  'aes192-ctr': { name: 'aes-192-ctr', key: 24, iv: 16, tag: 0 },
  'aes256-ctr': { name: 'aes-256-ctr', key: 32, iv: 16, tag: 0 },
  'aes128-cbc': { name: 'aes-128-cbc', key: 16, iv: 16, tag: 0 },
  'aes192-cbc': { name: 'aes-192-cbc', key: 24, iv: 16, tag: 0 },
  'aes256-cbc': { name: 'aes-256-cbc', key: 32, iv: 16, tag: 0 },
  'aes128-gcm@openssh.com': { name: 'aes-128-gcm', key: 16, iv: 12, tag: 16 },
  'aes256-gcm@openssh.com': { name: 'aes-256-gcm', key: 32, iv: 12, tag: 16 },
};
type KeyCipher = (typeof ciphers)[string];

interface EncryptedKey {
  cipher: KeyCipher;
  salt: Buffer;
  rounds: number;
  publicKey: Buffer;
  encrypted: Buffer;
  tag: Buffer;
}

export function isOpenSshKey(text: string): boolean {
  return text.includes(firstLine);
}

/**
 * The same key without its pass phrase, or nothing when the text is no encrypted key that is understood
 * here. Throws `WrongPassphraseError`.
 */
export async function decryptOpenSshKey(
  text: string,
  passphrase: string,
  derive: Derive = deriveWithBcrypt,
): Promise<string | undefined> {
  const key = readEncryptedKey(text);
  if (!key) return undefined;
  const { cipher, salt, rounds } = key;
  const derivation = { passphrase: Buffer.from(passphrase), salt, rounds, length: cipher.key + cipher.iv };
  const derived = await derive(derivation).catch(() => undefined);
  if (!derived) return undefined;
  const section = decryptSection(key, derived);
  const decrypted = writeOpenSshKey(key.publicKey, section);
  section.fill(0);
  return hasPublicKey(decrypted, key.publicKey) ? decrypted : undefined;
}

function readEncryptedKey(text: string): EncryptedKey | undefined {
  const body = armour.exec(text.trim())?.[1];
  if (body === undefined) return undefined;
  const reader = new SshBufferReader(Buffer.from(body, 'base64'));
  if (!reader.octetsBruts(magic.length)?.equals(magic)) return undefined;

  const cipher = ciphers[reader.chaine()?.toString('latin1') ?? ''];
  const derivation = reader.chaine()?.toString('latin1');
  const derivationOptions = reader.chaine();
  if (!cipher || derivation !== 'bcrypt' || !derivationOptions) return undefined;
  const options = new SshBufferReader(derivationOptions);
  const salt = options.chaine();
  const rounds = options.entier();

  const keyCount = reader.entier();
  const publicKey = reader.chaine();
  const encrypted = reader.chaine();
  const tag = reader.octetsBruts(cipher.tag);
  if (!salt || rounds === undefined || keyCount !== 1 || !publicKey || !tag || !reader.fin) return undefined;
  if (!encrypted?.length || encrypted.length % blockLength !== 0) return undefined;
  return { cipher, salt, rounds, publicKey, encrypted, tag };
}

function decryptSection({ cipher, encrypted, tag }: EncryptedKey, derived: Buffer): Buffer {
  const decipher = createDecipheriv(
    cipher.name as CipherGCMTypes,
    derived.subarray(0, cipher.key),
    derived.subarray(cipher.key),
  );
  derived.fill(0);
  decipher.setAutoPadding(false);
  if (cipher.tag) decipher.setAuthTag(tag);
  const section = decipher.update(encrypted);
  try {
    decipher.final();
  } catch {
    section.fill(0);
    throw new WrongPassphraseError();
  }
  // The two leading numbers are equal only after a right decryption.
  if (section.readUInt32BE(0) !== section.readUInt32BE(4)) {
    section.fill(0);
    throw new WrongPassphraseError();
  }
  return section;
}

/** An unencrypted key file; `section` holds the private fields, padded. */
export function writeOpenSshKey(publicKey: Buffer, section: Buffer): string {
  const none = sshString('none');
  const bytes = Buffer.concat([
    magic,
    none,
    none,
    sshString(''),
    sshInteger(1),
    sshString(publicKey),
    sshInteger(section.length),
    section,
  ]);
  const lines = bytes.toString('base64').match(/.{1,70}/g) ?? [];
  bytes.fill(0);
  return [firstLine, ...lines, lastLine, ''].join('\n');
}

function hasPublicKey(privateKey: string, publicKey: Buffer): boolean {
  const parsed = utils.parseKey(privateKey);
  return !(parsed instanceof Error) && parsed.isPrivateKey() && parsed.getPublicSSH().equals(publicKey);
}
