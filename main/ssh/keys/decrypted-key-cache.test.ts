/*
 * Runs the decrypted key cache on real generated keys and checks which ones it opens, how often it
 * derives and that the event loop keeps turning meanwhile. One key with a passphrase is made up
 * front and shared, while each test creates its own cache, so the derivation counts don't mix.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { utils } from 'ssh2';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { createTestKey, type TestKey } from '../../../tests/openssh-server.ts';
import { deriveWithBcrypt } from './bcrypt-derivation.ts';
import { createDecryptedKeyCache } from './decrypted-key-cache.ts';

// Real derivations are slow by design, and several tests also generate keys.
vi.setConfig({ testTimeout: 30_000 });

let folder: string;
let key: TestKey;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'keys-'));
  key = await createTestKey(folder, { passphrase: 'sésame' });
});
afterAll(() => rm(folder, { recursive: true }));
afterEach(() => void vi.useRealTimers());

/**
 * The spy calls the real derivation, so a test can count the runs and still get a key that was
 * truly opened.
 */
function createCountedCache() {
  const derive = vi.fn(deriveWithBcrypt);
  return { derive, ...createDecryptedKeyCache(derive) };
}

test.each([
  ['ed25519', 'aes256-ctr'],
  ['rsa', 'aes128-cbc'],
  ['ecdsa', 'aes256-gcm@openssh.com'],
] as const)('opens an %s key of ssh-keygen in %s', async (type, cipher) => {
  const { privateKey, publicKey } = await createTestKey(folder, {
    type,
    passphrase: 'secret',
    keygen: ['-Z', cipher],
  });
  const { decryptOpenSshKeyCached } = createDecryptedKeyCache();

  // Windows line ends must not keep a key from being opened.
  const material = await decryptOpenSshKeyCached(privateKey.replaceAll('\n', '\r\n'), 'secret');
  expect(material.passphrase).toBeUndefined();
  const parsed = utils.parseKey(material.privateKey);
  expect(parsed).not.toBeInstanceOf(Error);
  // Parsing alone would not show that it is the right key, so its public half is compared with the
  // one generated beside it.
  expect(publicKey).toContain((parsed as { getPublicSSH(): Buffer }).getPublicSSH().toString('base64'));

  await expect(decryptOpenSshKeyCached(privateKey, 'wrong')).rejects.toThrow('bad passphrase');
});

test('derives once for connections that start together or follow within half an hour', async () => {
  // Only the clock and these timers are faked, since the derivation waits for a message from a
  // real worker thread.
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const { derive, decryptOpenSshKeyCached } = createCountedCache();
  const open = () => decryptOpenSshKeyCached(key.privateKey, 'sésame');
  const [first, second] = await Promise.all([open(), open()]);
  expect(second).toEqual(first);

  vi.advanceTimersByTime(29 * 60_000);
  await open();
  vi.advanceTimersByTime(29 * 60_000);
  await open();
  expect(derive).toHaveBeenCalledTimes(1);

  // The two steps of 29 minutes add up to 58 with a single derivation, so each use starts the half
  // hour anew. These 31 minutes without use exceed it, and the key is derived again.
  vi.advanceTimersByTime(31 * 60_000);
  await open();
  expect(derive).toHaveBeenCalledTimes(2);
});

test('forgets a key that was still being opened when the cache was cleared', async () => {
  const { derive, decryptOpenSshKeyCached, clearDecryptedKeyCache } = createCountedCache();
  // Not awaited, so the cache is cleared while the key is still being opened. That call must still
  // finish, but its result must not be kept, hence two derivations.
  const opening = decryptOpenSshKeyCached(key.privateKey, 'sésame');
  clearDecryptedKeyCache();
  await opening;
  await decryptOpenSshKeyCached(key.privateKey, 'sésame');
  expect(derive).toHaveBeenCalledTimes(2);
});

test('leaves other keys to the SSH client', async () => {
  const { derive, decryptOpenSshKeyCached } = createCountedCache();
  const pem = await createTestKey(folder, { type: 'rsa', passphrase: 'secret', keygen: ['-m', 'PEM'] });
  const lines = key.privateKey.trim().split('\n');
  const body = Buffer.from(lines.slice(1, -1).join(''), 'base64');
  // The extra byte leaves valid base64 around a key with something after its end. Such a key must
  // come back unchanged with its passphrase, without a derivation.
  const withTrailingByte = Buffer.concat([body, Buffer.from([0])]).toString('base64');
  const damaged = [lines[0], withTrailingByte, lines.at(-1)].join('\n');
  for (const privateKey of [pem.privateKey, damaged]) {
    expect(await decryptOpenSshKeyCached(privateKey, 'secret')).toEqual({ privateKey, passphrase: 'secret' });
  }
  expect(derive).not.toHaveBeenCalled();
});

test('everything else goes on while a key is opened', async () => {
  // The option -a sets the rounds of the key derivation; 100 of them make it last long enough to
  // measure.
  const slow = await createTestKey(folder, { passphrase: 'secret', keygen: ['-a', '100'] });
  let turns = 0;
  const pulse = setInterval(() => {
    turns += 1;
  }, 5);
  await createDecryptedKeyCache().decryptOpenSshKeyCached(slow.privateKey, 'secret');
  clearInterval(pulse);
  // More than 20 turns of 5 ms take at least about 100 ms. A derivation on this thread would hold
  // the interval back until it had finished.
  expect(turns).toBeGreaterThan(20);
});
