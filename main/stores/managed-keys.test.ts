/*
 * Checks the managed keys against the real ssh-keygen, in both directions: it reads the keys
 * generated here, and keys that it wrote are imported. The remaining tests look at what is left on
 * disk after a failure. Each test has its own temporary folder, where records and secrets lie in
 * separate files that can be blocked one at a time.
 */
import { execFileSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ManagedKey, ManagedKeyType } from '../../model/managed-key.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { blockWrites, openUserData } from './user-data-fixture.ts';

// Large keys take their time, the more so beside other tests.
vi.setConfig({ testTimeout: 30_000 });

let folder: string;
let data: ReturnType<typeof openUserData>;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'keys-'));
  data = openUserData(folder);
});

afterEach(() => rmSync(folder, { recursive: true }));

const sshKeygen = (...args: string[]) => execFileSync('ssh-keygen', args, { encoding: 'utf8' }).trim();
/**
 * Only the names of the stored secrets, read afresh from the disk. It throws while no secret has
 * ever been saved, since the file doesn't exist then.
 */
const secretsOnDisk = () => Object.keys(JSON.parse(readFileSync(join(folder, 'credentials.json'), 'utf8')));

// Each pattern is the listing that ssh-keygen gives for the key: its size in bits first, its type
// in brackets last.
it.each<[ManagedKeyType, string, RegExp]>([
  ['ed25519', '', /^256 .*\(ED25519\)$/],
  ['ecdsa', 'pass phrase', /^256 .*\(ECDSA\)$/],
  ['rsa', 'pass phrase', /^4096 .*\(RSA\)$/],
])('generates %s pairs that OpenSSH reads', async (type, passphrase, description) => {
  const { data: key } = await data.ask('keys.generate', { name: 'my key', type, passphrase });
  const { id, publicKey, hasPassphrase } = key as ManagedKey;
  expect(hasPassphrase).toBe(passphrase !== '');
  const path = join(folder, 'key');
  // ssh-keygen refuses a private key file that other users can read, hence the mode.
  writeFileSync(path, data.managedKeys.getPrivateKey(id) ?? '', { mode: 0o600 });
  // Derives the public half from the private one, which proves that the pass phrase opens the key
  // and that both halves belong together.
  expect(sshKeygen('-y', '-P', passphrase, '-f', path)).toBe(publicKey);
  expect(sshKeygen('-l', '-f', path)).toMatch(description);
  // Without encryption any pass phrase would do, so the wrong one is tried only on protected keys.
  if (passphrase)
    expect(() => execFileSync('ssh-keygen', ['-y', '-P', 'wrong', '-f', path], { stdio: 'pipe' })).toThrow();
  expect(data.managedKeys.getPassphrase(id)).toBe(passphrase || undefined);
});

// Covers OpenSSH's own format, PEM and PKCS8, with and without encryption, and curve sizes that
// aren't generated here.
it.each([
  ['ed25519', '', []],
  ['ecdsa', 'pass phrase', ['-b', '384']],
  ['rsa', 'pass phrase', ['-m', 'PEM']],
  ['rsa', 'pass phrase', ['-m', 'PKCS8']],
  ['ecdsa', '', ['-m', 'PKCS8', '-b', '521']],
])('imports %s keys that OpenSSH wrote', async (type, passphrase, options) => {
  const path = join(folder, 'key');
  sshKeygen('-q', '-t', type, '-N', passphrase, '-C', 'theirs', '-f', path, ...options);
  const privateKey = readFileSync(path, 'utf8');
  const key = await data.managedKeys.import({ name: 'mine', privateKey, passphrase });
  const [typeName, blob] = readFileSync(`${path}.pub`, 'utf8').split(' ');
  // The blob must be the one that ssh-keygen wrote, but the comment changes from theirs to one
  // made of the new name.
  expect(key).toMatchObject({ type, publicKey: `${typeName} ${blob} mine@tolvix` });
});

it('stores nothing of a text that is no private key or that the pass phrase does not open', async () => {
  const path = join(folder, 'key');
  sshKeygen('-q', '-t', 'ed25519', '-N', 'right', '-f', path);
  // In order: a real key with the wrong pass phrase, a public key, and plain text.
  const texts = [
    readFileSync(path, 'utf8'),
    readFileSync(`${path}.pub`, 'utf8'),
    'nothing that looks like a key',
  ];
  for (const privateKey of texts) {
    expect(await data.managedKeys.import({ name: 'k', privateKey, passphrase: 'wrong' })).toEqual({
      error: expect.any(String),
    });
  }
  expect(data.managedKeys.getAll()).toEqual([]);
  // The credentials file was never created, so the imports failed before they stored a secret.
  expect(secretsOnDisk).toThrow('ENOENT');
});

it('keeps records and secrets together when the disk refuses one of them', async () => {
  const generate = () => data.ask('keys.generate', { name: 'k', type: 'ed25519', passphrase: 'pp' });
  const { id } = (await generate()).data as ManagedKey;
  const t = getTranslations();
  let unblock = blockWrites(folder, 'keys.json');
  // The secrets were saved before the record failed, and must be gone again by the check below.
  expect(await generate()).toEqual({ success: false, error: t.errWriteFailed });
  // The record can't be removed, so the deletion stops before it touches the secrets.
  expect(() => data.managedKeys.delete(id)).toThrow(t.errWriteFailed);
  unblock();
  unblock = blockWrites(folder, 'credentials.json');
  // Now the secrets fail first, and no record may be written.
  expect(await generate()).toEqual({ success: false, error: t.errCredentialSaveFailed });
  unblock();
  expect(data.managedKeys.getAll()).toMatchObject([{ id }]);
  // Three generations and one failed deletion later, the first key alone remains, with its private
  // key and its pass phrase.
  expect(secretsOnDisk()).toEqual([`sshkey:${id}`, `sshkey:${id}:passphrase`]);
  expect(data.managedKeys.delete(id)).toBe(true);
  expect(secretsOnDisk()).toEqual([]);
});
