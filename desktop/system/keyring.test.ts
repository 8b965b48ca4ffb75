/*
 * Tries the keyring on entries held in memory. One test walks through the ways in which opening
 * fails; the other seals with one instance and opens with a second that shares its entry.
 */
import { expect, it } from 'vitest';
import { type KeyringEntry, SystemKeyring } from './keyring.ts';

/**
 * The parameter itself is the store: `setSecret` overwrites it, and later reads see the new value.
 */
function entryWith(secret: ArrayLike<number> | null): KeyringEntry {
  return {
    getSecret: async () => secret,
    setSecret: async (made) => {
      secret = made;
    },
  };
}

it('never seals without a key that the keyring keeps', async () => {
  const refusals: [string, () => Promise<KeyringEntry>, string][] = [
    ['no keyring', () => Promise.reject(new Error('AccessDenied')), 'basic_text'],
    ['one that forgets', async () => ({ ...entryWith(null), setSecret: async () => {} }), 'basic_text'],
    ['one that is silent', () => new Promise(() => {}), 'unknown'],
  ];
  for (const [name, findEntry, backend] of refusals) {
    const keyring = new SystemKeyring('linux');
    // The short limit ends the wait for the entry that never settles.
    await keyring.open(findEntry, 20);
    expect([name, keyring.isAvailable(), keyring.backend()]).toEqual([name, false, backend]);
    expect(() => keyring.encrypt('secret')).toThrow('not available');
  }
});

it('opens with the kept key what was sealed before, and nothing else', async () => {
  const entry = entryWith(null);
  const [first, later, other] = [0, 0, 0].map(() => new SystemKeyring('linux'));
  await first?.open(async () => entry);
  await later?.open(async () => entry);
  await other?.open(async () => entryWith(null));
  const sealed = first?.encrypt('clé') ?? new Uint8Array();
  expect(later?.decrypt(sealed)).toBe('clé');
  // Another key fails the authentication tag, so `final` throws.
  expect(() => other?.decrypt(sealed)).toThrow();
  // 20 bytes are fewer than prefix, IV and tag need (3 + 12 + 16 = 31).
  expect(() => later?.decrypt(sealed.subarray(0, 20))).toThrow('not sealed');
});
