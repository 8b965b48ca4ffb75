/*
 * Breaks live SSH sessions in different ways (dropped, frozen, server replaced, shell killed) and
 * checks that they come back under the same id or end just once. Each test gets its own server and
 * application, because it damages the connections or swaps the server. Progress is read from the
 * status events the page receives: statuses lists those of one session in order, so a repeated or
 * missing step shows up. The tests wait for an expected event first and compare the whole list
 * afterwards.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import type { ProfileInput } from '../model/profile.ts';
import {
  createTestAccount,
  createTestKey,
  freePort,
  startOpensshServer,
  type TestAccount,
  type TestKey,
  type TestServer,
} from './openssh-server.ts';
import { startApplication, type TestApplication, until } from './ssh-application.ts';

const folder = mkdtempSync(join(tmpdir(), 'reconnection-'));
let key: TestKey;
let account: TestAccount;
let server: TestServer;
let app: TestApplication;

beforeAll(async () => {
  [key, account] = await Promise.all([createTestKey(folder), createTestAccount()]);
});
afterAll(async () => {
  await account.remove();
  rmSync(folder, { recursive: true });
});
beforeEach(async () => {
  server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  app = await startApplication();
});
// Stops whatever server the variable holds by then, so a test that replaces the server must assign
// the new one to it.
afterEach(async () => {
  await app.stop();
  await server.stop();
});

/**
 * A function, because the key and the account do not exist until beforeAll has run.
 */
const login = () => ({ authMethod: 'privateKey', privateKeyPath: key.path, username: account.name }) as const;

async function connect(profile: Partial<ProfileInput> = {}): Promise<string> {
  // Queues one choice per call, for the unknown key of a new server. Once the server is trusted,
  // the choice stays in the queue for a later dialog.
  app.shell.dialogs.choices.push(1);
  const { id } = app.addProfile(server, { ...login(), ...profile });
  const answer = await app.connect(id);
  expect(answer).toMatchObject({ success: true });
  return answer.data?.sessionId as string;
}

const statuses = (sessionId: string) =>
  app
    .received('sshReconnectStatus')
    .flatMap(([event]) => (event.sessionId === sessionId ? [event.status] : []));

test('a lost session comes back under its id, with its jump hosts and tunnels', async () => {
  const [localPort, remotePort, socksPort] = [await freePort(), await freePort(), await freePort()];
  const sessionId = await connect({
    jumpChain: [app.addProfile(server, login()).id],
    localForwards: [{ localPort, remoteHost: 'localhost', remotePort: server.port }],
    remoteForwards: [{ remotePort, localHost: 'localhost', localPort: server.port }],
    socksPort,
    startupCommand: 'echo started$((1 + 1))',
  });
  const tunnels = (await app.ask('ssh.getTunnelStatus', sessionId)).data;
  // One local forward, one remote forward and the SOCKS proxy.
  expect(tunnels).toHaveLength(3);
  await until(() => app.output(sessionId).includes('started2'));

  server.dropConnections();
  await until(() => statuses(sessionId).includes('reconnected'));
  expect(statuses(sessionId)).toEqual(['reconnecting', 'reconnected']);
  expect((await app.ask('ssh.getTunnelStatus', sessionId)).data).toEqual(tunnels);
  // The destination and its jump host, with no remains of the two lost connections.
  expect(app.sshSessions.sessions.getSessionIds()).toHaveLength(2);
  app.tell('ssh.input', sessionId, 'echo back$((1 + 1))\n');
  await until(() => app.output(sessionId).includes('back2'));
  // Two pieces mean that "started2" occurs once: the startup command did not run again on
  // reconnection.
  expect(app.output(sessionId).split('started2')).toHaveLength(2);
  // A session that comes back is not reported as disconnected in between.
  expect(app.received('sshStatus')).toEqual([]);
}, 20_000);

test('after a wake-up, connections that no longer answer are made again', async () => {
  const hop = app.addProfile(server, login());
  // One session is direct and one goes through a hop, so both kinds have to notice that the
  // connection is dead.
  const asleep = [await connect(), await connect({ jumpChain: [hop.id] })];
  const [parentSessionId] = asleep;
  const split = (await app.ask('ssh.openExtraShell', { parentSessionId })).data?.sessionId as string;
  server.freezeConnections();
  // Opened after the freeze, this connection still answers, and the probe must leave it alone.
  const awake = await connect();

  app.probeSessions();
  for (const sessionId of asleep) await until(() => statuses(sessionId).includes('reconnected'), 15_000);
  expect(asleep.map(statuses)).toEqual(Array(2).fill(['verifying', 'reconnecting', 'reconnected']));
  expect(statuses(awake)).toEqual(['verifying', 'verified']);
  // The further shell is not made again: it ends with the connection that carried it, while its
  // parent returns.
  expect(app.received('sshStatus')).toEqual([
    [{ sessionId: split, status: 'disconnected', cleanExit: false }],
  ]);
}, 30_000);

test('a server that refuses a second channel still answers', async () => {
  await server.stop();
  // The session's own shell takes up the one channel allowed, so the server turns down another. A
  // refusal is an answer too, and must not lead to a reconnection.
  server = await startOpensshServer({ authorizedKeys: [key.publicKey], config: ['MaxSessions 1'] });
  const sessionId = await connect();
  app.probeSessions();
  await until(() => statuses(sessionId).length === 2);
  expect(statuses(sessionId)).toEqual(['verifying', 'verified']);
});

test('a server that comes back with another key is not asked about again and again', async () => {
  const sessionId = await connect();
  const { port } = server;
  await server.stop();
  // Same port, new host key: to the application the known server has changed its identity.
  server = await startOpensshServer({ port, authorizedKeys: [key.publicKey] });
  await until(() => statuses(sessionId).includes('reconnect_failed'));
  // One dialog came from the first connection and one from the reconnection. That one finds no
  // queued choice, so the attempts stop there.
  expect(app.shell.dialogs.shown).toHaveLength(2);
});

test('a killed shell leaves no connection behind, and its server port is free for the next', async () => {
  const remotePort = await freePort();
  // The new connection asks for the same remote port. If the old connection still held it, the
  // forward would fail and leave an error in the list checked below.
  const sessionId = await connect({
    remoteForwards: [{ remotePort, localHost: 'localhost', localPort: server.port }],
  });
  // A shell killed by a signal did not exit by itself, so the session is restored instead of
  // closed.
  app.tell('ssh.input', sessionId, 'kill -9 $$\n');
  await until(() => statuses(sessionId).includes('reconnected'));
  expect((await app.ask('ssh.getTunnelStatus', sessionId)).data).toHaveLength(1);
  expect(app.received('sshError')).toEqual([]);
});

test('ends once: when the shell exits, and when the tab is closed while the session is lost', async () => {
  const exited = await connect();
  const split = (await app.ask('ssh.openExtraShell', { parentSessionId: exited })).data?.sessionId;
  app.tell('ssh.input', exited, 'exit\n');
  // Both the shell that exits and the further shell on its connection report their end, and just
  // the first counts as a clean exit.
  await until(() => app.received('sshStatus').length === 2);

  const closed = await connect();
  server.dropConnections();
  // Waits for "reconnecting", so that the tab is closed between the loss and the next attempt.
  await until(() => statuses(closed).length === 1);
  await app.ask('ssh.disconnect', closed);
  // Longer than the pause before the attempt that was called off.
  await new Promise((resolve) => setTimeout(resolve, 1_500));
  expect(statuses(closed)).toEqual(['reconnecting']);
  expect(app.received('sshStatus')).toEqual([
    [{ sessionId: exited, status: 'disconnected', cleanExit: true }],
    [{ sessionId: split, status: 'disconnected', cleanExit: false }],
    [{ sessionId: closed, status: 'disconnected', cleanExit: false }],
  ]);
  expect(app.sshSessions.sessions.getSessionIds()).toEqual([]);
  expect(app.shell.notifications.shown).toEqual([]);
});
