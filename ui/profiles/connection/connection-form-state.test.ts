/*
 * Checks what a filled connection form turns into: the profile to store, the temporary profile for
 * a connection test, and the secrets that go with that test. One form with many fields filled
 * serves as the base, and each case overrides only the inputs it is about. Fields with a value and
 * fields present as `undefined` are looked at apart, since the latter are how a change removes
 * something.
 */
import { expect, test } from 'vitest';
import type { Account } from '../../../model/account.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { buildProfileRecord, snapshotConnectionForm } from './connection-form-state.ts';
import { type ConnectionInputs, loadConnectionForm } from './connection-inputs.ts';
import { defaultPorts } from './default-ports.ts';
import { buildTestProfileRecord, testSecretsForForm } from './test-connection.ts';

/**
 * The only account in the snapshots, so the id `deleted` further down finds none.
 */
const account = { id: 'account', name: 'Ops', username: 'ops', domain: 'CORP' } as Account;

/**
 * The outer spaces and the empty last hop are there on purpose: ` Web ` has to become `Web`, and
 * `['hop', '']` has to become `['hop']`.
 */
const fullForm: Partial<ConnectionInputs> = {
  ...{ name: ' Web ', host: ' web.example.com ', username: ' ada ', group: ' Clients ', tags: ['prod'] },
  ...{ managedKeyId: 'key', privateKeyPath: '/k', privateKeyBookmark: 'b', hasPassphrase: true },
  ...{ agentForward: true, sshAgent: 'system', agentKey: 'SHA256:x', startupCommand: ' tmux ', domain: 'D' },
  ...{ jumpChain: ['hop', ''], localForwards: [{ localPort: 1, remoteHost: 'h', remotePort: 2 }] },
  ...{ socksPort: 1080, rdpResolution: '1280x720', allowLegacyRdp: true, color: '#ff0000' },
};

/**
 * Later spreads win: the defaults, then the full form, then the inputs of the case.
 */
const snapshot = (inputs: Partial<ConnectionInputs>, edited?: Partial<ProfileRecord>) =>
  snapshotConnectionForm(
    { ...loadConnectionForm(undefined, defaultPorts), ...fullForm, ...inputs },
    [account],
    edited as ProfileRecord | undefined,
  );

/** The fields that carry a value, and the names of those that are there without one. */
function record(inputs: Partial<ConnectionInputs>, edited?: Partial<ProfileRecord>) {
  // `toEqual` takes a key with the value `undefined` for a missing one, so the names of such
  // fields are gathered to be checked on their own.
  const entries = Object.entries(buildProfileRecord(snapshot(inputs, edited)));
  const removed = entries.filter(([, value]) => value === undefined).map(([field]) => field);
  return { kept: Object.fromEntries(entries.filter(([, value]) => value !== undefined)), removed };
}

test('a profile keeps what its type and login use, and loses the rest', () => {
  // No case sets a port, so 22 comes from the defaults and stays even when a case changes the
  // type.
  const common = { name: 'Web', host: 'web.example.com', port: 22, group: 'Clients', tags: ['prod'] };
  const always = { ...common, color: '#ff0000', domain: 'D', username: 'ada' };
  const sshOnly = {
    ...{ agentForward: true, startupCommand: 'tmux', socksPort: 1080 },
    ...{ jumpChain: ['hop'], jumpHostProfileId: 'hop', localForwards: fullForm.localForwards },
  };
  // Without a managed key the fields of the key file are kept. A chain with a single hop also
  // fills `jumpHostProfileId`.
  expect(record({ authMethod: 'privateKey', managedKeyId: '' }).kept).toEqual({
    ...{ ...always, ...sshOnly, type: 'ssh', authMethod: 'privateKey', sshAgent: 'system' },
    ...{ privateKeyPath: '/k', privateKeyBookmark: 'b', hasPassphrase: true },
  });
  // With a managed key its id replaces the fields of the key file, and SFTP loses the forwards,
  // the jump hosts and the startup command.
  expect(record({ type: 'sftp', authMethod: 'privateKey' }).kept).toEqual({
    ...{ ...always, type: 'sftp', fileProtocol: 'sftp', authMethod: 'privateKey', sshAgent: 'system' },
    managedKeyId: 'key',
  });
  expect(record({ type: 'rdp', savePassword: false }).kept).toEqual({
    ...{ ...always, type: 'rdp', authMethod: 'password', savePasswordInKeychain: false },
    ...{ rdpQuality: 'balanced', rdpResolution: '1280x720', allowLegacyRdpSecurity: true },
  });
});

test('a change removes what the profile had', () => {
  // `sshAgent` and `agentKey` are both emptied, but the edited profile only had the first, so only
  // that one may be named as removed.
  const toAgent = record({ authMethod: 'agent', sshAgent: '', agentKey: '' }, { sshAgent: 'system' });
  expect(toAgent.removed).toEqual(expect.arrayContaining(['privateKeyPath', 'hasPassphrase', 'sshAgent']));
  expect(toAgent.removed).not.toContain('agentKey');
  // Two hops don't fit into the single `jumpHostProfileId`, so it has to go.
  expect(record({ jumpChain: ['a', 'b'] }).removed).toContain('jumpHostProfileId');
});

test('a shared account gives its user name and domain', () => {
  // The account's `ops` and `CORP` win over the form's own ` ada ` and `D`.
  expect(record({ accountId: 'account' }).kept).toMatchObject({ username: 'ops', domain: 'CORP' });
  // An id without an account is kept, yet the user name becomes empty and doesn't fall back on the
  // form's.
  expect(record({ accountId: 'deleted' }).kept).toMatchObject({ accountId: 'deleted', username: '' });
});

test('a test only logs in, with the secrets that the login uses', () => {
  // The second argument ends up in the name: 1 gives `__test_1`.
  const tested = buildTestProfileRecord(snapshot({ authMethod: 'privateKey', managedKeyId: '' }), 1);
  expect(tested).toMatchObject({ name: '__test_1', jumpChain: ['hop'], privateKeyPath: '/k' });
  expect(tested).not.toHaveProperty('startupCommand');
  expect(tested).not.toHaveProperty('localForwards');

  const typed = { password: 'pw', passphrase: 'pp' };
  const secrets = (inputs: Partial<ConnectionInputs>) => testSecretsForForm(snapshot(inputs), typed);
  expect(secrets({})).toEqual({ password: 'pw' });
  // A shared account leaves the typed password out.
  expect(secrets({ accountId: 'account' })).toEqual({});
  // The passphrase belongs to a key file; with the managed key of the next case neither typed
  // secret is sent.
  expect(secrets({ authMethod: 'privateKey', managedKeyId: '' })).toEqual({ passphrase: 'pp' });
  expect(secrets({ authMethod: 'privateKey' })).toEqual({});
  // Telnet sends the password although the form still holds the agent login.
  expect(secrets({ type: 'telnet', authMethod: 'agent' })).toEqual({ password: 'pw' });
});
