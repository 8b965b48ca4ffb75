import { createPrivateKey, type KeyObject } from 'node:crypto';
import { sshInteger, sshString } from '../wire-format.ts';
import { WrongPassphraseError, writeOpenSshKey } from './openssh-key-decryption.ts';

const firstLine = /-----BEGIN (ENCRYPTED )?PRIVATE KEY-----/;

/** Whether the text is a private key as OpenSSL writes it: OpenSSH reads this form, the SSH client doesn't. */
export function isPkcs8Key(text: string): boolean {
  return firstLine.test(text);
}

/** The same key without its pass phrase, in a form that the SSH client reads. Throws when it doesn't open. */
export function convertPkcs8Key(text: string, passphrase?: string): string {
  const isEncrypted = firstLine.exec(text)?.[1] !== undefined;
  if (isEncrypted && !passphrase) {
    throw new Error('Cannot parse privateKey: Encrypted private key detected, but no passphrase given');
  }
  const key = openKey(text, passphrase, isEncrypted);
  switch (key.asymmetricKeyType) {
    case 'rsa':
      return key.export({ type: 'pkcs1', format: 'pem' }).toString();
    case 'ec':
      return key.export({ type: 'sec1', format: 'pem' }).toString();
    case 'ed25519':
      return writeEd25519Key(key);
    default:
      throw new Error(`Cannot parse privateKey: Unsupported key type ${key.asymmetricKeyType}`);
  }
}

function openKey(text: string, passphrase: string | undefined, isEncrypted: boolean): KeyObject {
  try {
    return createPrivateKey({ key: text, ...(passphrase && { passphrase }) });
  } catch {
    // Now and then a wrong pass phrase decrypts to nonsense, which fails like a damaged key.
    if (isEncrypted) throw new WrongPassphraseError();
    throw new Error('Cannot parse privateKey: Malformed private key');
  }
}

function writeEd25519Key(key: KeyObject): string {
  const { d = '', x = '' } = key.export({ format: 'jwk' });
  const [seed, publicKey] = [Buffer.from(d, 'base64url'), Buffer.from(x, 'base64url')];
  const type = sshString('ssh-ed25519');
  const fields = Buffer.concat([
    // Two equal numbers tell that a decryption was right; here there was none.
    ...[sshInteger(0), sshInteger(0)],
    ...[type, sshString(publicKey), sshString(Buffer.concat([seed, publicKey])), sshString('')],
  ]);
  const padding = Buffer.from([1, 2, 3, 4, 5, 6, 7]).subarray(0, -fields.length & 7);
  return writeOpenSshKey(Buffer.concat([type, sshString(publicKey)]), Buffer.concat([fields, padding]));
}
