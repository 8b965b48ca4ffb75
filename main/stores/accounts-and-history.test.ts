import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import type { Account } from '../../model/account.ts';
import { adHocProfileId, type HistoryEntry } from '../../model/history-entry.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { blockWrites, openUserData } from './user-data-fixture.ts';

let folder: string;
let data: ReturnType<typeof openUserData>;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'accounts-'));
  data = openUserData(folder);
});

afterEach(() => rmSync(folder, { recursive: true }));

const file = (name: string) => join(folder, name);
const stored = (name: string) => JSON.parse(readFileSync(file(name), 'utf8')) as unknown;
const t = getTranslations();

it('keeps an account’s fields in its file and its password with the secrets', async () => {
  const input = { name: 'admins', username: 'root', domain: 'CORP', password: 'hunter2' };
  const { id } = (await data.ask('account.create', input)).data as Account;
  await data.ask('account.update', id, { name: 'all', domain: undefined });
  expect(stored('accounts.json')).toEqual([
    { id, name: 'all', username: 'root', createdAt: expect.any(String), updatedAt: expect.any(String) },
  ]);
  expect(openUserData(folder).accounts.retrievePassword(id)).toBe('hunter2');
  const unknown = await data.ask('account.update', 'nobody', { name: 'x', password: 'y' });
  expect(unknown).toEqual({ success: false, error: t.errAccountNotFound });
  expect(await data.ask('account.delete', id)).toEqual({ success: true });
  expect(stored('credentials.json')).toEqual({});
});

it('leaves no account behind whose password could not be kept', async () => {
  const create = () => data.ask('account.create', { name: 'a', username: 'b', password: 'c' });
  const unblock = blockWrites(folder, 'credentials.json');
  expect(await create()).toEqual({ success: false, error: t.errCredentialSaveFailed });
  unblock();
  const withoutKeyring = openUserData(folder);
  withoutKeyring.shell.keyring.available = false;
  const answer = await withoutKeyring.ask('account.create', { name: 'a', username: 'b', password: 'c' });
  expect(answer).toEqual({ success: false, error: t.errTrousseauIndisponible });
  expect(stored('accounts.json')).toEqual([]);
});

it('remembers the newest 200 attempts and lists each profile once', () => {
  const { history, profiles } = data;
  const profile = profiles.create({
    name: 'web',
    type: 'ssh',
    host: 'h',
    port: 22,
    username: 'u',
    authMethod: 'agent',
  });
  const attempt = (profileId: string, profileName: string) =>
    history.addEntry({
      profileId,
      profileName,
      type: 'ssh',
      host: 'h',
      username: 'u',
      port: 22,
      success: true,
    });
  for (let count = 0; count < 199; count += 1) attempt(profile.id, `web ${count}`);
  attempt(adHocProfileId, 'u@one');
  attempt(adHocProfileId, 'u@two');
  expect(attempt(profile.id, '__test_12')).toBeUndefined();
  expect(attempt(profile.id, '__test_12b')).toBeDefined();
  expect(history.getAll()).toHaveLength(200);
  expect(history.getRecent().map((entry) => entry.profileName)).toEqual(['__test_12b', 'u@two']);
  profiles.delete(profile.id);
  expect(history.getAll().map((entry) => entry.profileName)).toEqual(['u@two', 'u@one']);
});

it('drops the test connections that earlier versions recorded, and clears only what it can write', async () => {
  const entry = { id: '1', profileId: adHocProfileId, profileName: '__test_1', type: 'ssh' } as HistoryEntry;
  const kept = { ...entry, profileName: 'u@h' };
  writeFileSync(file('history.json'), JSON.stringify([entry, kept]));
  expect(data.history.getAll()).toEqual([kept]);
  expect(stored('history.json')).toEqual([kept]);
  const unblock = blockWrites(folder, 'history.json');
  expect(await data.ask('history.clear')).toEqual({ success: false, error: t.errWriteFailed });
  unblock();
  expect(data.history.getAll()).toEqual([kept]);
  expect(await data.ask('history.removeProfile', '')).toEqual({
    success: false,
    error: t.errInvalidProfileId,
  });
});
