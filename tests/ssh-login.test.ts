/*
 * Logs in to OpenSSH servers in the ways a profile allows, and checks the dialogs, questions and
 * error texts on the way there. The main server, the keys, the account and the agent last for the
 * whole run, while each test gets a new application that already trusts the main server's host
 * key. Dialog choices and answers to password questions are queues, filled before the connection
 * that uses them. The agent is shared, so a test that adds keys must take them out again: the last
 * test counts on finding it empty.
 */
import { execFile } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { type AddressInfo, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { getTranslations } from '../main/catalog/message-catalog.ts';
import type { ProfileInput } from '../model/profile.ts';
import {
  createTestAccount,
  createTestKey,
  freePort,
  startOpensshServer,
  startTestAgent,
  type TestAccount,
  type TestAgent,
  type TestKey,
  type TestServer,
} from './openssh-server.ts';
import { startApplication, type TestApplication, until } from './ssh-application.ts';

const folder = mkdtempSync(join(tmpdir(), 'keys-'));
let key: TestKey;
let encryptedKey: TestKey;
let account: TestAccount;
let agent: TestAgent;
let server: TestServer;
let app: TestApplication;

beforeAll(async () => {
  [key, encryptedKey, account, agent] = await Promise.all([
    createTestKey(folder),
    createTestKey(folder, { type: 'rsa', passphrase: 'sésame' }),
    createTestAccount(),
    startTestAgent(),
  ]);
  // Points the application at the test agent instead of one belonging to whoever runs the tests.
  vi.stubEnv('SSH_AUTH_SOCK', agent.socket);
  const authorizedKeys = [key.publicKey, encryptedKey.publicKey];
  server = await startOpensshServer({ authorizedKeys, config: ['KbdInteractiveAuthentication yes'] });
});
afterAll(async () => {
  await Promise.all([server.stop(), agent.stop(), account.remove()]);
  rmSync(folder, { recursive: true });
});

beforeEach(async () => {
  app = await startApplication();
  // With the main server trusted beforehand, queued dialog choices are left for the other servers
  // a test starts.
  trust(server, server.hostKey);
});
afterEach(() => app.stop());

/**
 * A public key line reads "type base64", so splitting at the space gives the key type and its
 * encoded bytes; a trailing comment would be ignored. Uses the current app, so it must run after
 * startApplication.
 */
function trust({ host, port }: TestServer, hostKey: string): void {
  const [type = '', blob = ''] = hostKey.split(' ');
  app.identities.ssh.trust(host, port, type, Buffer.from(blob, 'base64'));
}

const addProfile = (to: TestServer, profile: Partial<ProfileInput>) =>
  app.addProfile({ ...to, username: account.name }, profile);

/** Whether the session has a working shell. */
async function expectShell(sessionId: string): Promise<void> {
  // The echo of the typed line shows the sum unsolved, so "shell42" proves that the shell ran it.
  app.tell('ssh.input', sessionId, 'echo shell$((40 + 2))\n');
  await until(() => app.output(sessionId).includes('shell42'));
}

/**
 * Connects with a new profile and fails the test at once if the login does not succeed, so callers
 * can use the session id without checking it.
 */
async function connected(profile: Partial<ProfileInput>, to = server): Promise<string> {
  const answer = await app.connect(addProfile(to, profile).id);
  expect(answer).toMatchObject({ success: true });
  return answer.data?.sessionId as string;
}

test('logs in with a key, an encrypted key, the agent and a password', async () => {
  const byKey = await connected({ authMethod: 'privateKey', privateKeyPath: key.path });
  await expectShell(byKey);

  const encrypted = addProfile(server, { authMethod: 'privateKey', privateKeyPath: encryptedKey.path });
  // A key's passphrase is stored under the profile id with ":passphrase" added, a login password
  // under the bare id.
  app.credentials.store(`${encrypted.id}:passphrase`, 'sésame');
  expect(await app.connect(encrypted.id)).toMatchObject({ success: true });

  // The key stays in the agent just for the agent logins. It goes out again before the password
  // login and before the tests that follow.
  await agent.add(key.path);
  const byAgent = await connected({ authMethod: 'agent' });
  const address = { host: server.host, port: server.port, username: account.name, cols: 80, rows: 24 };
  expect(await app.ask('ssh.connectAdhoc', address)).toMatchObject({ success: true });
  // A connection without a profile enters the history under a name made of user and host.
  expect(app.history.getRecent(1)).toMatchObject([
    { profileName: `${account.name}@127.0.0.1`, success: true },
  ]);
  const refused = await app.ask('ssh.connectAdhoc', { ...address, username: 'a b' });
  const texts = getTranslations();
  expect(refused.error).toContain(texts.errInvalidUsername);
  await agent.remove(key.path);
  // The pattern asks for 32 hex pairs, 31 followed by a colon and one last: the 32 bytes of a
  // SHA-256 digest.
  expect((await app.ask('ssh.getDiagnostics', byAgent)).data).toMatchObject({
    authMethod: 'agent',
    fingerprint: expect.stringMatching(/^([0-9a-f]{2}:){31}[0-9a-f]{2}$/),
  });

  app.answers.push([account.password]);
  await expectShell(await connected({ authMethod: 'password' }));
  // One question in the whole test means that the key, passphrase and agent logins above asked
  // nothing.
  expect(app.questions).toHaveLength(1);
});

test('goes on to the second factor after a certificate of the agent', async () => {
  // One key acts as the certificate authority, one gets certified, and three more are there to
  // fill the agent.
  const [authority, certified, ...others] = (await Promise.all(
    Array.from({ length: 5 }, () => createTestKey(folder, { type: 'rsa' })),
  )) as [TestKey, TestKey, ...TestKey[]];
  // The account name goes in as the certificate's principal, since sshd by default accepts a
  // certificate from a trusted authority just for the login names listed in it. ssh-keygen writes
  // the certificate next to the public key.
  const sign = ['-q', '-s', authority.path, '-I', 'test', '-n', account.name, `${certified.path}.pub`];
  await promisify(execFile)('ssh-keygen', sign);
  const twoFactors = await startOpensshServer({
    config: [
      `TrustedUserCAKeys ${authority.path}.pub`,
      'AuthenticationMethods publickey,keyboard-interactive',
      'MaxAuthTries 3',
    ],
  });
  // The three unknown keys go in first. Offered in that order, they would use up the three tries
  // of MaxAuthTries before the certificate had its turn.
  for (const { path } of [...others, certified]) await agent.add(path);
  app.shell.dialogs.choices.push(1);
  app.answers.push([account.password]);
  await expectShell(await connected({ authMethod: 'agent' }, twoFactors));
  // The certificate alone does not finish the login: the server goes on to ask for the password,
  // which is the single question seen here.
  expect(app.questions).toMatchObject([{ prompts: [{ prompt: 'Password: ', echo: false }] }]);
  for (const { path } of [...others, certified]) await agent.remove(path);
  await twoFactors.stop();
});

test('lets programs on the server use the agent, and says so when they cannot', async () => {
  const withoutForwarding = await startOpensshServer({
    authorizedKeys: [key.publicKey],
    config: ['AllowAgentForwarding no'],
  });
  await agent.add(key.path);
  const profile = { agentForward: true, authMethod: 'privateKey', privateKeyPath: key.path } as const;
  const sessionId = await connected(profile);
  // ssh-add runs on the server and can list the test key just when it reaches the local agent
  // through the connection.
  app.tell('ssh.input', sessionId, 'ssh-add -l\n');
  await until(() => app.output(sessionId).includes('(ED25519)'));
  expect(app.received('sshError')).toEqual([]);

  app.shell.dialogs.choices.push(1);
  // Forwarding that fails is a warning, not an error that ends the session: the shell must work
  // all the same.
  await expectShell(await connected(profile, withoutForwarding));
  // The variable changes while the application runs, and the next connection already notices, so
  // the socket is looked up for the connection and not once at the start.
  vi.stubEnv('SSH_AUTH_SOCK', '');
  await expectShell(await connected(profile));
  vi.stubEnv('SSH_AUTH_SOCK', agent.socket);
  // Two warnings are due, in the order of the connections: first the server's refusal, then the
  // missing local agent. The first connection of this test must add none.
  await until(() => app.received('sshError').length === 2);
  const texts = getTranslations();
  expect(app.received('sshError').map(([{ code, message }]) => [code, message])).toEqual([
    [
      'AGENT_FORWARD_INACTIVE',
      texts.warnAgentForwardInactive('server', 'Unable to request agent forwarding'),
    ],
    ['AGENT_FORWARD_INACTIVE', texts.warnAgentForwardInactive('server', texts.errAgentNoSocketVar)],
  ]);
  await agent.remove(key.path);
  await withoutForwarding.stop();
});

test('asks for the password where there is none, or a refused one, and keeps the right one', async () => {
  // With keyboard-interactive switched off, the password has to go through SSH's plain password
  // method.
  const passwordOnly = await startOpensshServer({ config: ['KbdInteractiveAuthentication no'] });
  const profile = addProfile(passwordOnly, { authMethod: 'password' });
  app.credentials.store(profile.id, 'wrong');
  app.shell.dialogs.choices.push(1);
  // Three passwords are tried in turn: the stored "wrong", then "wrong too", then the right one.
  // That makes two questions, and enregistrer in the second answer has its password saved over the
  // refused one.
  app.answers.push(['wrong too'], { responses: [account.password], enregistrer: true });
  const answer = await app.connect(profile.id);
  expect(answer).toMatchObject({ success: true });
  expect(app.questions).toMatchObject(Array(2).fill({ kind: 'password', proposerEnregistrement: true }));
  expect(app.credentials.retrieve(profile.id)).toBe(account.password);

  app.answers.push([account.password]);
  const { host, port } = passwordOnly;
  const adhoc = { host, port, username: account.name, cols: 80, rows: 24 };
  expect(await app.ask('ssh.connectAdhoc', adhoc)).toMatchObject({ success: true });
  await passwordOnly.stop();
}, 20_000);

test('trusts a server once the user does, and warns when it changes', async () => {
  // Trust belongs to a host and port, so the three servers of this test take turns on the same
  // port.
  const port = await freePort();
  const first = await startOpensshServer({ port, authorizedKeys: [key.publicKey] });
  const { id } = addProfile(first, { authMethod: 'privateKey', privateKeyPath: key.path });
  // Connects as an assistant, not as the user. Such a connection fails with its own error text
  // where the user would get a dialog, as the list of dialogs at the end confirms.
  const assistant = () =>
    app.sshSessions.profileConnector.connectSshProfile({ profileId: id, cols: 80, rows: 24, origin: 'mcp' });
  const texts = getTranslations();

  expect(await assistant()).toMatchObject({ error: texts.errMcpHostKeyUnknown('127.0.0.1', port) });
  // No choice is queued, so the dialog counts as cancelled and the key stays unknown; the next
  // attempt has to ask again.
  expect(await app.connect(id)).toMatchObject({ error: texts.errCancelled });
  app.shell.dialogs.choices.push(1);
  expect(await app.connect(id)).toMatchObject({ success: true });
  // The trust the user has just given also holds for the assistant.
  expect(await assistant()).toMatchObject({ success: true });
  await first.stop();

  // A newly started server has a new host key, so the address is known but its key no longer
  // matches.
  const second = await startOpensshServer({ port, authorizedKeys: [key.publicKey] });
  expect(await assistant()).toMatchObject({ error: texts.errMcpHostKeyChanged('127.0.0.1', port) });
  expect(await app.connect(id)).toMatchObject({ error: texts.errCancelled });
  await second.stop();

  // A server that got one more key still has the one that is trusted.
  const older = await createTestKey(folder, { type: 'rsa' });
  const third = await startOpensshServer({
    port,
    authorizedKeys: [key.publicKey],
    config: [`HostKey ${older.path}`],
  });
  // Makes the older key the trusted one for this address, in place of the first server's key.
  trust(third, older.publicKey);
  expect(await app.connect(id)).toMatchObject({ success: true });
  await third.stop();
  // The user connected four times but saw three dialogs: the last connection found the trusted key
  // among those of the server and had nothing to ask.
  expect(app.shell.dialogs.shown.map(({ options }) => options.title)).toEqual([
    texts.dlgSshUnknownKey,
    texts.dlgSshUnknownKey,
    texts.dlgSshSecurityWarning,
  ]);
});

test('reaches a server through a chain of hosts', async () => {
  const hop = { authMethod: 'privateKey', privateKeyPath: key.path } as const;
  // Both hops and the destination are the same server, reached by separate connections, which
  // makes three sessions of which one counts as the user's.
  const jumpChain = [1, 2].map(() => addProfile(server, hop).id);
  const sessionId = await connected({ ...hop, jumpChain });
  await expectShell(sessionId);
  expect(app.sshSessions.sessions.countUserSessions()).toBe(1);
  expect(app.sshSessions.sessions.getSessionIds()).toHaveLength(3);

  await app.ask('ssh.disconnect', sessionId);
  // Closing the destination closes its hops too, and the page hears of the one session it knows.
  expect(app.sshSessions.sessions.getSessionIds()).toEqual([]);
  expect(app.received('sshStatus')).toEqual([[{ sessionId, status: 'disconnected', cleanExit: false }]]);

  const { port } = server;
  // The two working hops come first, so the failure happens at the third one, whose place in the
  // chain the error has to give.
  const unreachable = addProfile({ ...server, port: await freePort() }, hop).id;
  const refused = await app.connect(
    addProfile({ ...server, port }, { ...hop, jumpChain: [...jumpChain, unreachable] }).id,
  );
  expect(refused.error).toMatch(/3.*Connection refused/);
  // The two hops that did open must not outlive the failed attempt.
  expect(app.sshSessions.sessions.getSessionIds()).toEqual([]);
});

test('says what keeps it from connecting', async () => {
  const texts = getTranslations();
  // The silent server accepts a connection and says nothing, which leads to the timeout. The rude
  // one hangs up before the handshake; resume throws away what the client sends, so that the
  // socket can close.
  const [silent, rude] = await Promise.all([listen(() => {}), listen((socket) => socket.resume().end())]);
  const old = await startOpensshServer({ config: ['Ciphers 3des-cbc'] });
  const keysOnly = await startOpensshServer({ config: ['AuthenticationMethods publickey'] });
  const impatient = await startOpensshServer({
    config: ['AuthenticationMethods publickey', 'MaxAuthTries 1'],
  });
  // These keys are valid, but no server here accepts them.
  const strangers = await Promise.all([1, 2].map(() => createTestKey(folder)));
  // Shortens the wait for the silent server to one second.
  app.settings.update({ sshConnectionTimeout: 1_000 });
  app.shell.dialogs.choices.push(1, 1, 1);

  const password = { authMethod: 'password' } as const;
  // Makes a new profile for each call, so nothing stored for one case leaks into the next. The
  // wrong password kept under its id matters to the password login, which has it refused before
  // asking.
  const errorOf = async (
    to: Partial<TestServer>,
    profile: Partial<ProfileInput> = { authMethod: 'agent' },
  ) => {
    const { id } = addProfile({ ...server, ...to }, profile);
    app.credentials.store(id, 'wrong');
    return (await app.connect(id)).error;
  };
  expect(await errorOf({ port: await freePort() })).toBe(texts.errConnRefused);
  // "localhost" may stand for an IPv6 and an IPv4 address; failing on several addresses must read
  // the same as failing on one.
  expect(await errorOf({ host: 'localhost', port: await freePort() })).toBe(texts.errConnRefused);
  // The "invalid" top-level domain is reserved and does not resolve.
  expect(await errorOf({ host: 'nowhere.invalid' })).toBe(texts.errServerNotFound);
  expect(await errorOf({ port: silent.port })).toBe(texts.errConnTimeout);
  expect(await errorOf({ port: rude.port })).toBe(texts.errConnLostBeforeHandshake);
  expect(await errorOf(old)).toBe(texts.errCipherMismatch);

  // The lock ends all sessions, and those that are about to begin.
  const waiting = errorOf({ port: silent.port });
  // Waits until the attempt has reached the server, so that disconnectAll meets a connection in
  // the making, and not one that has yet to start.
  await once(silent.listener, 'connection');
  app.sshSessions.sessions.disconnectAll();
  expect(await waiting).toBe(texts.errCancelled);

  // Nothing exists at this path. It serves as a missing key file here and as a missing agent
  // socket further down.
  const privateKeyPath = join(folder, 'gone');
  const missingFile = `${texts.errSshKeyUnreadable(privateKeyPath)}\n${texts.errKeyFileMissingHint}`;
  expect(await errorOf({}, { authMethod: 'privateKey', privateKeyPath })).toBe(missingFile);
  expect(await errorOf(keysOnly, { authMethod: 'privateKey', privateKeyPath: strangers[0]?.path })).toBe(
    texts.errAuthFailed,
  );
  const sealed = { authMethod: 'privateKey', privateKeyPath: encryptedKey.path } as const;
  // The stored "wrong" is a login password, not a passphrase, so the encrypted key counts as
  // having none.
  expect(await errorOf({}, sealed)).toBe(texts.errEncryptedFilePassphraseRequired);
  const { id: sealedId } = addProfile(server, sealed);
  app.credentials.store(`${sealedId}:passphrase`, 'wrong');
  expect((await app.connect(sealedId)).error).toBe(texts.errIncorrectPassphraseOrCorruptFile);
  // A null answer dismisses the question that follows the refusal of the stored password.
  app.answers.push(null);
  expect(await errorOf({}, password)).toBe(texts.errAuthFailed);

  const name = texts.agentSshSystemName;
  // Needs an empty agent, so a key left behind by an earlier test would change this message.
  expect(await errorOf(keysOnly)).toBe(`${texts.errAgentNoKeys(name)} ${texts.hintAgentAddKey}`);
  for (const { path } of strangers) await agent.add(path);
  expect(await errorOf(keysOnly)).toBe(texts.errAgentKeysRefused(name, 2));
  // This server hangs up after one refused key, so the second is not tried and the text differs
  // from that of a plain refusal.
  expect(await errorOf(impatient)).toBe(texts.errAuthTooManyAgentKeys(name, 2));
  // 43 characters is the length of a SHA-256 digest in unpadded base64, so the fingerprint is well
  // formed but matches neither of the two keys.
  expect(await errorOf(keysOnly, { agentKey: `SHA256:${'a'.repeat(43)}` })).toBe(
    texts.errAgentChosenKeyAbsent(name, 2),
  );
  for (const { path } of strangers) await agent.remove(path);
  // A variable that points to a missing socket and one that is empty give different messages.
  vi.stubEnv('SSH_AUTH_SOCK', privateKeyPath);
  expect(await errorOf(keysOnly)).toBe(texts.errAgentSocketMissing(privateKeyPath));
  vi.stubEnv('SSH_AUTH_SOCK', '');
  expect(await errorOf(keysOnly)).toBe(texts.errAgentNoSocketVar);
  vi.stubEnv('SSH_AUTH_SOCK', agent.socket);
  await Promise.all([silent.stop(), rude.stop(), old.stop(), keysOnly.stop(), impatient.stop()]);
}, 30_000);

/**
 * Port 0 lets the system choose a free port, which is known once the server listens. The listener
 * is handed out too, so that a test can wait for a connection.
 */
async function listen(greet: (socket: Socket) => void) {
  const listener = createServer(greet).listen(0, '127.0.0.1');
  await once(listener, 'listening');
  return { listener, port: (listener.address() as AddressInfo).port, stop: () => void listener.close() };
}
