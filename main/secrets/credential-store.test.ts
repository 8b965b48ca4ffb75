/*
 * Checks the credential store on a real file in a temporary folder, both directly and through the
 * page's requests. The tests cover batches that fail as a whole, files that can't be read, keys
 * that the page may not use, and a keyring that must be refused.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { getTranslations } from '../catalog/message-catalog.ts';
import { type DataChangeEvent, onDataChanged } from '../core/change-notification.ts';
import { blockWrites, openUserData } from '../stores/user-data-fixture.ts';

let folder: string;
let path: string;
let data: ReturnType<typeof openUserData>;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'credentials-'));
  path = join(folder, 'credentials.json');
  data = openUserData(folder);
});

afterEach(() => rmSync(folder, { recursive: true }));

const profileId = '11111111-2222-3333-4444-555555555555';
const t = getTranslations();

it('stores all of a batch or none, and tells which keys changed', () => {
  const { credentials } = data;
  const events: DataChangeEvent[] = [];
  const stop = onDataChanged((event) => events.push(event));
  // The key "a" comes twice: the later value "3" wins, and the event names "a" once.
  expect(
    credentials.storeMany([
      ['a', '1'],
      ['b', '2'],
      ['a', '3'],
    ]),
  ).toBe(true);
  const unblock = blockWrites(folder, 'credentials.json');
  expect([
    credentials.store('a', '4'),
    credentials.storeMany([['c', '5']]),
    credentials.deleteMany(['a', 'b']),
  ]).toEqual([false, false, 0]);
  unblock();
  expect(['a', 'b', 'c'].map((key) => credentials.retrieve(key))).toEqual(['3', '2', undefined]);
  // Of "a", "a" and "c" just one is removed: the repeated key counts once, and "c" was never
  // stored.
  expect([credentials.delete('c'), credentials.deleteMany(['a', 'a', 'c'])]).toEqual([false, 1]);
  stop();
  // Neither the blocked writes nor the deletion of a missing key may appear here.
  expect(events).toEqual([
    { source: 'secrets', cles: ['a', 'b'] },
    { source: 'secrets', cles: ['a'] },
  ]);
});

// A cut-off text, a list and null: the first is no JSON, the others are no record of strings.
// Writing over any of them would destroy what might still be rescued.
it.each(['{"a":"djEx', '["a"]', 'null'])('leaves a file that holds %s as it is', (content) => {
  writeFileSync(path, content);
  const { credentials } = data;
  expect([credentials.retrieve('a'), credentials.store('a', 'b'), credentials.delete('a')]).toEqual([
    undefined,
    false,
    false,
  ]);
  // The keyring works here, so the reason is the file and the caller's own message comes back
  // unchanged.
  expect(credentials.messageEchec(t.errCredentialSaveFailed)).toBe(t.errCredentialSaveFailed);
  expect(readFileSync(path, 'utf8')).toBe(content);
});

it('lets the page store only a profile’s password and pass phrase, and never read them back', async () => {
  expect(await data.ask('credential.store', profileId, 's')).toEqual({ success: true });
  expect(await data.ask('credential.has', profileId)).toEqual({ success: true, data: true });
  // Keys of other kinds, a key with a line break at its end and a value that isn't text. The
  // pattern must match the whole key, not just its beginning.
  const refused = [
    `sshkey:${profileId}`,
    `account:${profileId}`,
    `${profileId}:privateKey`,
    `${profileId}\n`,
    { a: 1 },
  ];
  for (const key of refused) {
    expect(await data.ask('credential.store', key, 's')).toEqual({
      success: false,
      error: t.errInvalidParams,
    });
    expect(await data.ask('credential.has', key)).toEqual({ success: false, error: t.errInvalidParams });
    expect(await data.ask('credential.delete', key)).toEqual({ success: false });
  }
  expect(await data.ask('credential.store', profileId, '')).toEqual({
    success: false,
    error: t.errMissingParams,
  });
});

it('trusts no keyring that seals under a fixed key', () => {
  const { keyring } = data.shell;
  // Replaced after the services were built, so the keyring has to be judged when it is first
  // needed. With no vault open either, nothing can seal the secret.
  keyring.encrypt = (text) => Buffer.from(`v10${text}`);
  expect([data.credentials.store('a', 'b'), data.credentials.raisonEchec()]).toEqual([false, 'trousseau']);
});
