import { createHash } from 'node:crypto';
import { type Derive, decryptOpenSshKey, isOpenSshKey } from './openssh-key-decryption.ts';
import { convertPkcs8Key, isPkcs8Key } from './pkcs8-key.ts';

const lifetimeMs = 30 * 60_000;
const maxEntries = 64;
const minPurgeDelayMs = 1_000;

/** What the SSH client takes to log in with a private key. */
export interface KeyMaterial {
  privateKey: string;
  passphrase?: string;
}

export type DecryptedKeyCache = ReturnType<typeof createDecryptedKeyCache>;

/** Keeps decrypted private keys in memory for a while, so that a reconnection needn't derive again. */
export function createDecryptedKeyCache(derive?: Derive) {
  /** Least recently used first. */
  const entries = new Map<string, { privateKey: string; expiry: number }>();
  const underway = new Map<string, Promise<string | undefined>>();
  let purgeTimer: NodeJS.Timeout | undefined;

  /** Throws `WrongPassphraseError`: the SSH client would only find out by freezing everything else. */
  async function decryptOpenSshKeyCached(privateKey: string, passphrase?: string): Promise<KeyMaterial> {
    if (isPkcs8Key(privateKey)) return { privateKey: convertPkcs8Key(privateKey, passphrase) };
    if (!passphrase) return { privateKey };
    if (!isOpenSshKey(privateKey)) return { privateKey, passphrase };
    const id = createHash('sha256').update(`${privateKey}\0${passphrase}`).digest('hex');
    const decrypted = takeFresh(id) ?? (await decryptOnce(id, privateKey, passphrase));
    return decrypted === undefined ? { privateKey, passphrase } : { privateKey: decrypted };
  }

  function clearDecryptedKeyCache(): void {
    entries.clear();
    underway.clear();
    clearTimeout(purgeTimer);
    purgeTimer = undefined;
  }

  function takeFresh(id: string): string | undefined {
    const entry = entries.get(id);
    entries.delete(id);
    if (!entry || entry.expiry <= Date.now()) return undefined;
    keep(id, entry.privateKey);
    return entry.privateKey;
  }

  /** Connections that start together share one derivation. */
  function decryptOnce(id: string, privateKey: string, passphrase: string): Promise<string | undefined> {
    const running = underway.get(id);
    if (running) return running;
    const decryption = decryptOpenSshKey(privateKey, passphrase, derive);
    underway.set(id, decryption);
    const finish = (decrypted?: string) => {
      // Cleared meanwhile, so the key must not come back.
      if (underway.get(id) !== decryption) return;
      underway.delete(id);
      if (decrypted !== undefined) keep(id, decrypted);
    };
    decryption.then(finish, () => finish());
    return decryption;
  }

  function keep(id: string, privateKey: string): void {
    entries.set(id, { privateKey, expiry: Date.now() + lifetimeMs });
    for (const oldest of entries.keys()) {
      if (entries.size <= maxEntries) break;
      entries.delete(oldest);
    }
    purgeTimer ??= schedulePurge();
  }

  function schedulePurge(): NodeJS.Timeout | undefined {
    // Every use renews an entry, so the least recently used one expires first.
    const [next] = entries.values();
    if (!next) return undefined;
    return setTimeout(purge, Math.max(next.expiry - Date.now(), minPurgeDelayMs)).unref();
  }

  function purge(): void {
    for (const [id, { expiry }] of entries) if (expiry <= Date.now()) entries.delete(id);
    purgeTimer = schedulePurge();
  }

  return { decryptOpenSshKeyCached, clearDecryptedKeyCache };
}
