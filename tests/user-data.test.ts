import { execFileSync } from 'node:child_process';
import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import type { ProfileInput } from '../model/profile.ts';
import { RunningApplication } from './application.ts';
import { startKeyring, type TestKeyring } from './keyring.ts';
import {
  createTestAccount,
  startOpensshServer,
  type TestAccount,
  type TestServer,
} from './openssh-server.ts';

vi.setConfig({ testTimeout: 90_000 });

let keyring: TestKeyring;
let account: TestAccount;
let server: TestServer;
let application: RunningApplication | undefined;

beforeAll(async () => {
  [keyring, account] = await Promise.all([startKeyring(), createTestAccount()]);
  server = await startOpensshServer({ config: ['AuthorizedKeysFile .ssh/authorized_keys'] });
});
afterAll(async () => {
  await Promise.all([server?.stop(), keyring?.stop()]);
  await account?.remove();
});

afterEach(() => application?.stop());

const passphrase = 'open sesame';
const masterPassword = 'correct horse battery';

/** The files that show the secret, as it is or as a part of something in base64. */
async function filesShowing(secret: string, folder: string): Promise<string[]> {
  const encoded = [0, 1, 2].map((shift) =>
    Buffer.from(' '.repeat(shift) + secret)
      .toString('base64')
      .slice(shift && 4, -4),
  );
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const paths = entries.filter((entry) => entry.isFile()).map((entry) => join(entry.parentPath, entry.name));
  // The browser may still be tidying up.
  const contents = await Promise.all(paths.map((path) => readFile(path, 'latin1').catch(() => '')));
  return paths.filter((_, index) => [secret, ...encoded].some((form) => contents[index]?.includes(form)));
}

test.each([
  ['a keyring', true],
  ['a master password', false],
])('connections and secrets last, and stay secret, under %s', async (_protection, hasKeyring) => {
  application = await RunningApplication.start({
    environment: hasKeyring ? keyring.environment : { DBUS_SESSION_BUS_ADDRESS: 'unix:path=/nowhere' },
  });
  const { api, page } = application;
  const profileOf = async (fields: Partial<ProfileInput>) => {
    const login = { host: server.host, port: server.port, username: account.name, authMethod: 'password' };
    const { data } = await api.profile.create({
      name: 'web',
      type: 'ssh',
      ...login,
      ...fields,
    } as ProfileInput);
    return data?.id ?? '';
  };
  const connect = (profileId: string) => api.ssh.connect({ profileId, cols: 80, rows: 24 });
  const stored = async () =>
    Promise.all([api.profile.getAll(), api.keys.getAll(), api.knownHosts.getAll(), api.history.getAll()]);

  const byPassword = await profileOf({ group: 'Paris', color: '#ff0000' });
  if (!hasKeyring) {
    expect(await api.credential.store(byPassword, account.password)).toMatchObject({ raison: 'trousseau' });
    expect(await api.appLock.enable(masterPassword)).toEqual({ success: true });
  }
  expect(await api.credential.store(byPassword, account.password)).toEqual({ success: true });
  const connecting = connect(byPassword);
  await page.getByRole('button', { name: 'Trust and continue' }).click();
  const sessionId = (await connecting).data?.sessionId ?? '';

  // OpenSSL's own form of a private key, which the SSH client doesn't read by itself.
  const options = ['genpkey', '-algorithm', 'ed25519', '-aes256', '-pass', `pass:${passphrase}`];
  const privateKey = execFileSync('openssl', options, { encoding: 'utf8' });
  const managedKeyId = (await api.keys.import({ name: 'mine', privateKey, passphrase })).data?.id ?? '';
  expect(await api.keys.deploy({ keyId: managedKeyId, sessionId })).toMatchObject({ success: true });
  const byKey = await profileOf({ name: 'db', group: 'Paris', authMethod: 'privateKey', managedKeyId });

  await api.profile.update(byPassword, { name: 'www', color: undefined });
  const updates = [byKey, byPassword].map((id, index) => ({ id, sortOrder: index }));
  await api.profile.reorder({ updates });
  await api.profile.moveFolder('Paris', 'Clients/Paris');
  await api.profile.delete(await profileOf({ name: 'old' }));
  const before = await stored();
  const group = 'Clients/Paris';
  expect(before[0].data).toMatchObject([
    { name: 'www', group, sortOrder: 1 },
    { name: 'db', group, sortOrder: 0 },
  ]);
  expect(before[0].data?.[0]).not.toHaveProperty('color');

  await application.restart();
  expect(await stored()).toEqual(before);
  if (!hasKeyring) {
    expect((await connect(byPassword)).success).toBe(false);
    expect(await api.appLock.unlock(masterPassword)).toEqual({ success: true });
  }
  for (const profileId of [byPassword, byKey]) {
    expect(await connect(profileId)).toMatchObject({ success: true });
  }

  await application.quit();
  for (const secret of [account.password, passphrase, masterPassword, privateKey.split('\n')[1] ?? '']) {
    expect(application.log()).not.toContain(secret);
    expect(await filesShowing(secret, application.configDir)).toEqual([]);
  }
});
