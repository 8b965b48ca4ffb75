/*
 * Tests the profile requests and the store behind them against real files in a temporary folder
 * that each test gets for itself. Some tests go through ask, which checks the input and answers
 * with success or an error, while others call the store directly, where a failed write throws.
 * What was saved is checked by reading the file again or by opening a second set of stores on the
 * same folder. Blocked writes and damaged files show that a failure loses nothing.
 */
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ProfileInput, ProfileRecord } from '../../model/profile.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { blockWrites, openUserData } from './user-data-fixture.ts';

let folder: string;
let path: string;
let data: ReturnType<typeof openUserData>;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'profiles-'));
  path = join(folder, 'profiles.json');
  data = openUserData(folder);
});

afterEach(() => {
  // Done here and not in the test that fakes the clock, so that a failed expectation there can't
  // leave later tests with a stopped clock.
  vi.useRealTimers();
  rmSync(folder, { recursive: true });
});

const sshProfile: ProfileInput = {
  name: 'web',
  type: 'ssh',
  host: 'web.example.org',
  port: 22,
  username: 'root',
  authMethod: 'password',
};
const key = Buffer.from('host key');
/**
 * Reads the disk, while names asks the store. Comparing the two shows whether memory and file
 * agree.
 */
const stored = () => JSON.parse(readFileSync(path, 'utf8')) as ProfileRecord[];
const names = () => data.profiles.getAll().map((profile) => profile.name);

/**
 * Goes straight to the store, so the request schemas don't check or change these fields.
 */
function add(fields: Partial<ProfileInput> = {}): ProfileRecord {
  return data.profiles.create({ ...sshProfile, ...fields });
}

it('keeps what the page created, changed, cleared, ordered and moved across a restart', async () => {
  const { ask } = data;
  const created = await ask('profile.create', {
    ...sshProfile,
    group: 'Paris',
    color: '#ff0000',
    mcpAllowed: true,
  });
  const first = created.data as ProfileRecord;
  // Being allowed is the default, so the true that the page sent isn't stored.
  expect(first).not.toHaveProperty('mcpAllowed');
  const second = (await ask('profile.create', { ...sshProfile, name: 'db', group: 'Paris' }))
    .data as ProfileRecord;
  // Three ways to give no value: undefined itself, an empty string for a clearable field, and a
  // chain whose only hop is blank.
  await ask('profile.update', first.id, { name: 'www', color: undefined, sshAgent: '', jumpChain: [' '] });
  await ask('profile.reorder', {
    updates: [
      { id: first.id, sortOrder: 2048 },
      { id: second.id, sortOrder: 1024 },
    ],
  });
  // Both profiles are in Paris itself, so their group becomes the new path and their places stay.
  await ask('profile.moveFolder', { from: 'Paris', to: 'Clients/Paris' });
  const dropped = (await ask('profile.create', { ...sshProfile, name: 'old' })).data as ProfileRecord;
  await ask('profile.delete', dropped.id);
  const before = (await ask('profile.getAll')).data;
  expect(before).toMatchObject([
    { name: 'www', group: 'Clients/Paris', sortOrder: 2048 },
    { name: 'db', group: 'Clients/Paris', sortOrder: 1024 },
  ]);
  expect(before?.[0]).not.toHaveProperty('color');
  expect(before?.[0]).not.toHaveProperty('jumpChain');
  // A second set of stores on the same folder has nothing in memory yet, so equal lists prove that
  // everything reached the disk.
  expect((await openUserData(folder).ask('profile.getAll')).data).toEqual(before);
  // The lower nine bits are the permissions, and 0o600 lets only the owner read and write the
  // file.
  expect(statSync(path).mode & 0o777).toBe(0o600);
});

describe('requests', () => {
  // The last column names a translation key or the refused field, and undefined means that the
  // request succeeds. The name of 101 characters shows that a failed length check doesn't hide the
  // missing user name, while the unknown type shows that the user name rule waits for a valid
  // type.
  it.each<[string, Partial<Record<keyof ProfileInput, unknown>>, string | undefined]>([
    ['no user name for SSH', { username: '' }, 'usernameRequired'],
    [
      'no user name beside a name that is too long',
      { username: '', name: 'x'.repeat(101) },
      'usernameRequired',
    ],
    ['no user name for VNC', { username: '', type: 'vnc' }, undefined],
    ['an unknown type', { type: 'serial', username: '' }, 'type'],
    ['no host', { host: '' }, 'hostRequired'],
    ['an underscore in the host', { host: 'a_b' }, 'errHostInvalidChars'],
    ['an IPv6 host', { host: '::ffff:10.0.0.1' }, undefined],
    ['a host of too many groups', { host: '1:2:3:4:5:6:7:8:9' }, 'errHostInvalidChars'],
    ['six hops', { jumpChain: Array(6).fill('00000000-0000-0000-0000-000000000000') }, 'jumpChain'],
    ['a null hop', { jumpHostProfileId: null }, 'jumpHostProfileId'],
    ['a blank folder', { group: ' ' }, undefined],
    ['an unprivileged port below the range', { socksPort: 1023 }, 'socksPort'],
  ])('%s', async (_case, fields, issue) => {
    // The schema has no password field, so Zod drops this one. The accepted cases check that it
    // didn't get into the file.
    const answer = await data.ask('profile.create', { ...sshProfile, ...fields, password: 'dropped' });
    expect(answer.success).toBe(issue === undefined);
    if (issue === undefined) return expect(readFileSync(path, 'utf8')).not.toContain('dropped');
    const t = getTranslations() as unknown as Record<string, string>;
    // An issue without a translation is looked for under its own name, as with jumpChain.
    expect(answer.error).toContain(t[issue] ?? issue);
  });

  it('refuses to take away what every profile has, and to put a folder into itself', async () => {
    const { id } = add({ group: 'a' });
    // The key is present with undefined, which would clear an optional field. A required field may
    // be left out but not be given as undefined.
    expect((await data.ask('profile.update', id, { host: undefined })).success).toBe(false);
    expect((await data.ask('profile.update', id, { host: '' })).error).toContain(
      getTranslations().hostRequired,
    );
    const error = getTranslations().errFolderIntoItself;
    expect(await data.ask('profile.moveFolder', { from: 'a', to: 'a/b' })).toEqual({ success: false, error });
    expect(data.profiles.getById(id)).toMatchObject({ host: 'web.example.org', group: 'a' });
  });
});

it('places new profiles behind the last of their folder, and unnumbered ones nowhere', () => {
  add({ group: 'a', sortOrder: 1024 });
  // The first two follow 1024 in folder a, the second of them counting on from the first. The
  // third has no folder, and nothing there has a number to follow.
  expect(
    data.profiles.createMany([{ ...sshProfile, group: 'a' }, { ...sshProfile, group: 'a' }, sshProfile]),
  ).toMatchObject([
    { sortOrder: 2048 },
    { sortOrder: 3072 },
    expect.not.objectContaining({ sortOrder: expect.anything() }),
  ]);
});

it('moves a folder with what lies below it and leaves its namesakes alone', () => {
  // AB begins with the same letter but is another folder, so a plain prefix comparison would
  // wrongly move it too.
  for (const group of ['A', 'A/x', 'AB']) add({ group, sortOrder: 5 });
  expect(data.profiles.moveFolder('A', 'B')).toBe(2);
  expect(data.profiles.getAll().map((profile) => profile.group)).toEqual(['B', 'B/x', 'AB']);
  expect(data.profiles.moveFolder('B', null)).toBe(2);
  // Dissolving B takes the group and the place from both profiles, including the one in B/x, while
  // AB keeps its 5.
  expect(stored().map(({ group, sortOrder }) => [group, sortOrder])).toEqual([
    [undefined, undefined],
    [undefined, undefined],
    ['AB', 5],
  ]);
});

describe('when the file can’t be written', () => {
  it('changes nothing, in memory or on disk, and says so', async () => {
    const profile = add({ group: 'a', managedKeyId: 'k' });
    // The bare profile id is the key of the password. The other kinds add a suffix to it.
    data.credentials.store(profile.id, 'hunter2');
    const before = stored();
    const unblock = blockWrites(folder, 'profiles.json');
    const { profiles } = data;
    // Wrapped in functions so that each call runs inside expect, which has to catch what it
    // throws.
    const writes: (() => unknown)[] = [
      () => profiles.create(sshProfile),
      () => profiles.createMany([sshProfile]),
      () => profiles.update(profile.id, { name: 'x' }),
      () => profiles.updateMany([{ id: profile.id, data: { name: 'x' } }]),
      () => profiles.applyOrder([{ id: profile.id, sortOrder: 1 }]),
      () => profiles.moveFolder('a', 'b'),
      () => profiles.setMcpAllowed([{ id: profile.id, allowed: false }]),
      () => profiles.clearManagedKeyReferences('k'),
      () => profiles.delete(profile.id),
      () => profiles.deleteMany([profile.id]),
    ];
    for (const write of writes) expect(write).toThrow(getTranslations().errWriteFailed);
    // The same failure through a request comes back as an answer and isn't thrown.
    expect(await data.ask('profile.delete', profile.id)).toEqual({
      success: false,
      error: getTranslations().errWriteFailed,
    });
    unblock();
    expect(profiles.getAll()).toEqual(before);
    expect(stored()).toEqual(before);
    // The deletions failed, so the profile must not count as deleted, and its password below must
    // still be there.
    expect(profiles.aEteSupprime(profile.id)).toBe(false);
    expect(data.credentials.retrieve(profile.id)).toBe('hunter2');
  });

  it('survives a crash in the middle of a write', () => {
    add();
    // Imitates what an interrupted write leaves behind: half a record, with wider permissions than
    // the real file has. The next save has to succeed without taking over either of them.
    writeFileSync(`${path}.tmp`, '[{"na', { mode: 0o644 });
    data = openUserData(folder);
    add({ name: 'db' });
    expect([names(), statSync(path).mode & 0o777]).toEqual([['web', 'db'], 0o600]);
  });

  // The cases are JSON that breaks off, valid JSON that is no list, and a list whose entry is no
  // record.
  it.each(['[{"id":"1"', '{"profiles":[]}', '[null]'])(
    'never writes over a file that holds %s',
    (content) => {
      writeFileSync(path, content);
      expect(data.profiles.getAll()).toEqual([]);
      // The list looks empty, but writing it would destroy content that someone may still repair,
      // so the store refuses.
      expect(() => add()).toThrow(getTranslations().errWriteFailed);
      expect(readFileSync(path, 'utf8')).toBe(content);
      // Once the file is repaired, the same store reads it again at the next access, so the new
      // profile joins the repaired one without a restart.
      writeFileSync(path, JSON.stringify([{ ...sshProfile, id: '1', name: 'repaired' }]));
      add({ name: 'new' });
      expect(names()).toEqual(['repaired', 'new']);
    },
  );
});

describe('deleting', () => {
  it('takes the secrets, and the trusted identity once no profile needs it', async () => {
    const { credentials, identities, profiles } = data;
    const { host, port } = sshProfile;
    identities.ssh.trust(host, port, 'ssh-ed25519', key);
    identities.vnc.trust(host, port, key);
    const first = add();
    // An SFTP profile on the same host and port relies on the same SSH identity as the first one,
    // so that identity has to outlive the first deletion.
    const second = add({ type: 'sftp' });
    const ftps = add({ type: 'sftp', fileProtocol: 'ftps' });
    credentials.storeMany(
      [first.id, `${first.id}:passphrase`, `${first.id}:privateKey`, second.id].map((k) => [k, 's']),
    );
    await data.ask('profile.delete', first.id);
    expect(JSON.parse(readFileSync(join(folder, 'credentials.json'), 'utf8'))).toEqual({
      [second.id]: expect.any(String),
    });
    expect(identities.ssh.verify(host, port, key)).toBe('trusted');
    // Now no profile uses the SSH identity any more, and only the option keeps it.
    profiles.deleteMany([second.id], { garderEmpreintes: true });
    expect(identities.ssh.verify(host, port, key)).toBe('trusted');
    // A further profile is added just to be deleted without the option. The FTPS profile has the
    // same host and port but doesn't count as a user of the SSH identity.
    profiles.delete(add().id);
    expect(identities.ssh.verify(host, port, key)).toBe('unknown');
    expect(profiles.getAll()).toEqual([ftps]);
    // No VNC profile was deleted, so the identity for VNC stays although its host and port are the
    // same.
    expect(identities.vnc.estEpingle(host, port)).toBe(true);
    expect(profiles.aEteSupprime(first.id)).toBe(true);
  });
});

describe('test profiles', () => {
  it('inherit the saved secrets for the same login only', async () => {
    const saved = add({ authMethod: 'privateKey', privateKeyPath: '/k', hasPassphrase: true });
    data.credentials.storeMany([
      [saved.id, 'pw'],
      [`${saved.id}:passphrase`, 'pp'],
      [`${saved.id}:privateKey`, 'pk'],
    ]);
    const test = async (fields: Partial<ProfileInput>, secrets?: object) => {
      const profil = { ...saved, ...fields };
      const answer = await data.ask('profile.createEphemeral', {
        profil,
        secrets,
        heriterSecretsDe: saved.id,
      });
      const id = answer.data?.id ?? '';
      return (['password', 'passphrase', 'privateKey'] as const).map((kind) =>
        data.profiles.secretDe(id, kind),
      );
    };
    // The case of the host name makes no difference, so this is still the same login.
    expect(await test({ host: 'WEB.example.org' })).toEqual(['pw', 'pp', 'pk']);
    // Another key file keeps the password but not the stored private key, and a typed passphrase
    // takes precedence over the saved one.
    expect(await test({ privateKeyPath: '/other' }, { passphrase: 'typed' })).toEqual([
      'pw',
      'typed',
      undefined,
    ]);
    // With another user or another host nothing is inherited, so a saved secret doesn't go to a
    // login it wasn't saved for.
    expect(await test({ username: 'admin' })).toEqual([undefined, undefined, undefined]);
    expect(await test({ host: 'evil.example.org' })).toEqual([undefined, undefined, undefined]);
  });

  it('live for a minute, unlisted and unwritten', () => {
    // The clock has to be faked before the profile is created, or its minute would run in real
    // time.
    vi.useFakeTimers();
    const { id } = data.profiles.createEphemeral(sshProfile, { password: 'pw' });
    expect([data.profiles.getAll(), data.profiles.getById(id)?.name]).toEqual([[], 'web']);
    vi.advanceTimersByTime(60_000);
    expect(data.profiles.getById(id)).toBeUndefined();
  });
});

it('forgets the stored private key when the profile takes its key from elsewhere', async () => {
  const { id } = add({ authMethod: 'privateKey', privateKeyPath: '/k' });
  const keyName = `${id}:privateKey`;
  data.credentials.store(keyName, 'pk');
  // The store's own update doesn't touch secrets, so the test has to go through the request. A new
  // name alone must leave the key in place.
  await data.ask('profile.update', id, { name: 'renamed' });
  expect(data.credentials.has(keyName)).toBe(true);
  const unblock = blockWrites(folder, 'profiles.json');
  await data.ask('profile.update', id, { privateKeyPath: '/new' });
  unblock();
  // The write failed, so the profile still points to /k and needs its stored key.
  expect(data.credentials.has(keyName)).toBe(true);
  await data.ask('profile.update', id, { privateKeyPath: '/new' });
  expect(data.credentials.has(keyName)).toBe(false);
});

it('turns the former list of allowed profiles into exclusions, once', () => {
  // The index becomes the id, so 0 was allowed, 1 had no mark and 2 was already excluded.
  const former = [true, undefined, false].map((mcpAllowed, id) => ({
    ...sshProfile,
    id: `${id}`,
    mcpAllowed,
  }));
  writeFileSync(path, JSON.stringify(former));
  const unblock = blockWrites(folder, 'profiles.json');
  // A blocked write gives 0 here instead of throwing, and the old marks stay for the next attempt.
  expect(data.profiles.migrerPorteeMcp()).toBe(0);
  unblock();
  // Only profile 1 is newly excluded. The second call finds no true left and changes nothing.
  expect([data.profiles.migrerPorteeMcp(), data.profiles.migrerPorteeMcp()]).toEqual([1, 0]);
  expect(stored().map((profile) => profile.mcpAllowed)).toEqual([undefined, false, false]);
  expect(data.profiles.lireExclusionsMcpSurDisque()).toEqual({
    lisible: true,
    existe: true,
    exclus: new Set(['1', '2']),
  });
  // Profile 0 is reachable already, so only profile 1 counts as a change.
  expect(
    data.profiles.setMcpAllowed([
      { id: '0', allowed: true },
      { id: '1', allowed: true },
    ]),
  ).toBe(1);
});
