/*
 * Checks two rules of the inputs: how a change of connection type or file protocol resets port and
 * login method, and how a stored profile's new values merge with what the user has typed.
 */
import { expect, test } from 'vitest';
import type { ProfileRecord } from '../../../model/profile.ts';
import { changeKind, followStoredProfile, loadConnectionForm } from './connection-inputs.ts';
import { defaultPorts } from './default-ports.ts';

const profile = (fields: Partial<ProfileRecord>) => ({ tags: ['a'], ...fields }) as ProfileRecord;
const load = (fields: Partial<ProfileRecord>) => loadConnectionForm(profile(fields), defaultPorts);

test('FTP always takes a password, by whichever way it is chosen', () => {
  // Neither port is a usual default, so a match proves that it was taken from this argument.
  const ports = { ssh: 2222, rdp: 3390 };
  const key = { ...load({}), authMethod: 'privateKey' as const };
  const ftp = changeKind({ ...key, type: 'sftp' }, { fileProtocol: 'ftp' }, ports);
  expect(ftp).toEqual({ type: 'sftp', fileProtocol: 'ftp', port: 21, authMethod: 'password' });
  expect(changeKind({ ...key, fileProtocol: 'ftps' }, { type: 'sftp' }, ports)).toMatchObject({
    port: 21,
    authMethod: 'password',
  });
  // Only the port comes back with SFTP. The private key chosen before FTP isn't restored, since
  // the method had already become a password.
  expect(changeKind(ftp, { fileProtocol: 'sftp' }, ports)).toMatchObject({ port: 2222 });
  expect(changeKind(key, { type: 'rdp' }, ports)).toMatchObject({ port: 3390, authMethod: 'privateKey' });
});

test('a profile changed elsewhere comes in around what was typed', () => {
  const loaded = load({ name: 'old', host: 'old' });
  const typed = { ...loaded, host: 'typed', password: 'secret', tags: ['a', 'b'] };
  const followed = followStoredProfile(typed, loaded, load({ name: 'new', host: 'new', tags: ['c'] }));
  expect(followed).toMatchObject({ name: 'new', host: 'typed', password: 'secret', tags: ['a', 'b'] });
});
