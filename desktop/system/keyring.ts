import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import { setTimeout as pause } from 'node:timers/promises';
import { type Keyring, NotAvailableError } from '../shell.ts';

const prefix = Buffer.from('v11');
const ivLength = 12;
const tagLength = 16;
const keyLength = 32;

/** A locked keyring asks the user first; a broken one must not keep the window away for ever. */
const openLimitMs = 20_000;

/** One secret of the system's keyring. */
export interface KeyringEntry {
  getSecret(): Promise<ArrayLike<number> | null>;
  setSecret(secret: Uint8Array): Promise<void>;
}

/** The key's own entry; fails where the system has no keyring. */
export async function systemKeyringEntry(application: string): Promise<KeyringEntry> {
  const { AsyncEntry } = await import('@napi-rs/keyring');
  // Left to itself the library falls back to the kernel's keys, which a restart of the machine forgets.
  return new AsyncEntry(application, 'encryption key', { linux: { store: 'secret-service' } });
}

/** Texts sealed under a key that never leaves the system's keyring but for this process's memory. */
export class SystemKeyring implements Keyring {
  readonly #platform: NodeJS.Platform;
  #key: Buffer | undefined;
  #state: 'closed' | 'open' | 'absent' | 'silent' = 'closed';

  constructor(platform = process.platform) {
    this.#platform = platform;
  }

  /** Fetches the key, or makes it at the first start. */
  async open(findEntry: () => Promise<KeyringEntry>, limitMs = openLimitMs): Promise<void> {
    const opening = this.#readKey(findEntry);
    const limit = new AbortController();
    const tooLate = pause(limitMs, undefined, { signal: limit.signal, ref: false }).catch(() => {});
    await Promise.race([opening, tooLate]);
    limit.abort();
    if (this.#state === 'closed') this.#state = 'silent';
  }

  isAvailable = () => this.#key !== undefined;

  backend(): string {
    if (this.#platform === 'darwin') return 'keychain';
    if (this.#platform === 'win32') return 'credential_manager';
    if (this.#state === 'open') return 'secret_service';
    return this.#state === 'absent' ? 'basic_text' : 'unknown';
  }

  encrypt(text: string): Uint8Array {
    const iv = randomBytes(ivLength);
    const cipher = createCipheriv('aes-256-gcm', this.#requireKey(), iv);
    const sealed = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
    return Buffer.concat([prefix, iv, cipher.getAuthTag(), sealed]);
  }

  decrypt(sealed: Uint8Array): string {
    const key = this.#requireKey();
    const bytes = Buffer.from(sealed);
    const start = prefix.length + ivLength + tagLength;
    if (bytes.length < start || !bytes.subarray(0, prefix.length).equals(prefix)) {
      throw new Error('not sealed by this keyring');
    }
    const decipher = createDecipheriv(
      'aes-256-gcm',
      key,
      bytes.subarray(prefix.length, prefix.length + ivLength),
    );
    decipher.setAuthTag(bytes.subarray(start - tagLength, start));
    return Buffer.concat([decipher.update(bytes.subarray(start)), decipher.final()]).toString('utf8');
  }

  async #readKey(findEntry: () => Promise<KeyringEntry>): Promise<void> {
    try {
      const entry = await findEntry();
      if (!(await entry.getSecret())) await entry.setSecret(randomBytes(keyLength));
      // Read back: another instance may have been first, and what isn't kept must not be used.
      const key = Buffer.from((await entry.getSecret()) ?? []);
      if (key.length !== keyLength) throw new Error('the keyring does not keep the key');
      this.#key = key;
      this.#state = 'open';
    } catch {
      this.#state = 'absent';
    }
  }

  #requireKey(): Buffer {
    if (!this.#key) throw new NotAvailableError('keyring');
    return this.#key;
  }
}
