import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RequestName } from '../../../bridge/table.ts';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import type { IpcResult } from '../../../model/ipc-result.ts';
import type { ManagedKey } from '../../../model/managed-key.ts';
import type { ProfileInput } from '../../../model/profile.ts';
import { createTestKey } from '../../../tests/openssh-server.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { RequestRegistration } from '../../core/register-requests.ts';
import { openUserData } from '../../stores/user-data-fixture.ts';
import { registerKeyHandlers } from './key-handlers.ts';

vi.setConfig({ testTimeout: 30_000 });

let folder: string;
let data: ReturnType<typeof openUserData>;
let unlocked: boolean;
let ask: (name: RequestName, ...input: unknown[]) => Promise<IpcResult<unknown>>;
const mirror = { retirerCleSupprimee: vi.fn() };

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'keys-'));
  data = openUserData(folder);
  unlocked = true;
  const { messages, windows } = createFakeShell();
  ask = (name, ...input) => messages.ask(windows.create(), name, ...input) as ReturnType<typeof ask>;
  registerKeyHandlers(new RequestRegistration(messages, () => unlocked), {
    ...data,
    sessions: { execCommand: async () => ({ stdout: 'TOLVIX_ADDED\n', stderr: '', code: 0 }) },
    startAccessing: data.shell.mac.startAccessing,
    keychainMirror: mirror,
  });
});
afterEach(() => rmSync(folder, { recursive: true }));

function addProfile(name: string, fields: Partial<ProfileInput>) {
  const server = { type: 'ssh', host: 'h', port: 22, username: 'u', authMethod: 'privateKey' } as const;
  return data.profiles.create({ name, ...server, ...fields });
}

test('lists each key file once, with the profiles that use it', async () => {
  const open = await createTestKey(folder, { type: 'ecdsa' });
  const locked = await createTestKey(folder, { passphrase: 'secret' });
  addProfile('a', { privateKeyPath: open.path });
  addProfile('b', { privateKeyPath: locked.path });
  addProfile('c', { privateKeyPath: open.path });
  addProfile('c', { privateKeyPath: open.path });
  addProfile('gone', { privateKeyPath: join(folder, 'gone') });
  addProfile('managed', { privateKeyPath: open.path, managedKeyId: crypto.randomUUID() });
  expect((await ask('keys.getProfileKeys')).data).toEqual([
    {
      fingerprint: expect.stringMatching(/^SHA256:/),
      type: 'ecdsa',
      hasPassphrase: false,
      profileNames: ['a', 'c'],
    },
    { fingerprint: null, type: '—', hasPassphrase: true, profileNames: ['b'] },
  ]);
});

test('imports a key file, installs it on a server and deletes it everywhere', async () => {
  const texts = getTranslations();
  const file = await createTestKey(folder, { passphrase: 'secret' });
  const importing = { name: 'mine', path: file.path, passphrase: 'secret' };
  const key = (await ask('keys.importFromFile', importing)).data as ManagedKey;
  expect(key).toMatchObject({ type: 'ed25519', hasPassphrase: true });
  const missing = await ask('keys.importFromFile', { ...importing, path: join(folder, 'gone') });
  expect(missing.error).toBe(texts.errKeyFileUnreadable);

  const deployment = { keyId: key.id, sessionId: 's' };
  expect(await ask('keys.deploy', deployment)).toEqual({ success: true, data: { already: false } });
  unlocked = false;
  expect((await ask('keys.deploy', deployment)).error).toBe(texts.errAppLocked);

  const profile = addProfile('p', { managedKeyId: key.id });
  data.credentials.store(`${profile.id}:privateKey`, file.privateKey);
  expect(await ask('keys.delete', key.id)).toEqual({ success: true, data: { clearedProfiles: 1 } });
  expect(data.profiles.getById(profile.id)).not.toHaveProperty('managedKeyId');
  expect(data.profiles.secretDe(profile.id, 'privateKey')).toBeUndefined();
  expect(mirror.retirerCleSupprimee).toHaveBeenCalledWith(profile.id, [file.privateKey], ['secret']);
  expect((await ask('keys.delete', key.id)).error).toBe(texts.errKeyNotFound);
});
