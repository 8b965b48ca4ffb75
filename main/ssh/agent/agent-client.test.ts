/*
 * Exercises the agent client in two ways. Scripted agents on local sockets return fixed bytes, so
 * listing, key choice, counters and failure texts can be checked without a real agent. The later
 * tests run a real OpenSSH server and agent and log in through ssh2, to cover certificates and a
 * consent that is withdrawn during a session. Sockets and key files share one temporary folder,
 * made before the tests and removed after them.
 */
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer, type Server, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { Client, type ConnectConfig, type ParsedKey } from 'ssh2';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import {
  createTestKey,
  startOpensshServer,
  startTestAgent,
  type TestAgent,
  type TestKey,
  type TestServer,
} from '../../../tests/openssh-server.ts';
import { sshInteger, sshString } from '../wire-format.ts';
import { type AgentClientOptions, enableExtendedAgentKeys, SshAgentClient } from './agent-client.ts';
import { listAgentIdentities } from './agent-identities.ts';
import { Companion } from './companion.ts';

vi.setConfig({ testTimeout: 30_000 });

const companion = new Companion({
  system: 'autre',
  isStoreBuild: false,
  home: '/home/u',
  processHome: '/home/u',
  username: 'u',
  env: {},
});
/**
 * A well-formed Ed25519 blob: the type, then 32 bytes of key. ssh2 can parse it, unlike the next
 * two, which hold little more than a type.
 */
const plainKey = Buffer.concat([sshString('ssh-ed25519'), sshString(Buffer.alloc(32, 7))]);
const rsaCertificate = Buffer.concat([sshString('ssh-rsa-cert-v01@openssh.com'), sshString('nonce')]);
const unknownKey = sshString('ssh-future');

let folder: string;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'agent-'));
});
afterAll(() => rm(folder, { recursive: true }));

/** An agent that says what a test wants to hear, whatever it is asked. */
let scriptedAgent: Server | undefined;
afterEach(() => void scriptedAgent?.close());
/**
 * A connection gets the answer once, on its first chunk of data. A function in place of bytes can
 * close the socket or stay silent. The path is returned when the server is listening, so a client
 * can't come too early.
 */
async function answeringAgent(answer: Buffer | ((socket: Socket) => void)): Promise<string> {
  const path = join(folder, Math.random().toString(36).slice(2));
  const server = createServer((socket) => {
    socket.on('error', () => {});
    socket.once('data', () => (Buffer.isBuffer(answer) ? socket.write(answer) : answer(socket)));
  });
  scriptedAgent = server;
  await new Promise<void>((resolve) => server.listen(path, resolve));
  return path;
}

const message = (...parts: Buffer[]) => sshString(Buffer.concat(parts));
/**
 * Builds the identities answer: type 12, the number of keys, then a blob and a comment for each.
 * Without blobs it is still a valid list, with a count of 0.
 */
const identities = (...blobs: Buffer[]) =>
  message(
    Buffer.from([12]),
    sshInteger(blobs.length),
    ...blobs.flatMap((blob, index) => [sshString(blob), sshString(`key ${index}`)]),
  );

function offeredTypes(client: SshAgentClient): Promise<string[]> {
  return new Promise((resolve, reject) =>
    client.getIdentities((error, keys) =>
      error ? reject(error) : resolve((keys as ParsedKey[]).map(({ type }) => type)),
    ),
  );
}

test('offers certificates first and counts the keys that nothing can use', async () => {
  const client = new SshAgentClient(
    companion,
    await answeringAgent(identities(plainKey, unknownKey, rsaCertificate)),
  );
  expect(await offeredTypes(client)).toEqual(['ssh-ed25519']);
  // Three keys are held. Without the extended ones just the Ed25519 key is usable, so 3 - 1 = 2
  // are ignored. Below, the certificate joins in and moves ahead of the plain key, though the
  // agent listed it last.
  expect(client).toMatchObject({ clesAgent: 3, clesProposees: 1, clesIgnorees: 2 });

  client.etendues = true;
  expect(await offeredTypes(client)).toEqual(['ssh-rsa-cert-v01@openssh.com', 'ssh-ed25519']);
  expect(client).toMatchObject({ clesProposees: 2, clesIgnorees: 1 });
});

test('offers only the chosen key, and none when the agent lacks it', async () => {
  // A SHA-256 digest has 32 bytes, which base64 writes as 43 characters and one "=", so a single
  // replace gives the unpadded form.
  const fingerprint = (blob: Buffer) =>
    `SHA256:${createHash('sha256').update(blob).digest('base64').replace('=', '')}`;
  const path = await answeringAgent(identities(unknownKey, plainKey));
  const withKey = new SshAgentClient(companion, path, { cleChoisie: fingerprint(plainKey) });
  expect(await offeredTypes(withKey)).toEqual(['ssh-ed25519']);
  // The unusable key was already dropped by the choice, before usability is judged, so it isn't
  // counted as ignored.
  expect(withKey).toMatchObject({ clesIgnorees: 0, cleChoisieAbsente: false });

  const without = new SshAgentClient(companion, path, { cleChoisie: fingerprint(rsaCertificate) });
  expect(await offeredTypes(without)).toEqual([]);
  expect(without.cleChoisieAbsente).toBe(true);

  const empty = await answeringAgent(identities());
  const ofEmptyAgent = new SshAgentClient(companion, empty, { cleChoisie: fingerprint(plainKey) });
  expect(await offeredTypes(ofEmptyAgent)).toEqual([]);
  // An agent with no keys at all is a different case from one that lacks the chosen key, so the
  // flag stays false.
  expect(ofEmptyAgent.cleChoisieAbsente).toBe(false);
});

// Rows hold a name, what the agent sends and a part of the expected message. The overlong case
// sends a bare length, so it must fail before any body arrives.
test.each([
  ['a refusal', message(Buffer.from([5])), 'Agent responded with failure'],
  ['another message', message(Buffer.from([6])), 'Agent responded with wrong message type'],
  [
    'fewer keys than announced',
    message(Buffer.from([12]), sshInteger(2), sshString('a'), sshString('b')),
    'Malformed',
  ],
  ['an answer that is too long', sshInteger(262_145), 'Malformed agent response'],
  ['a closed connection', (socket: Socket) => socket.end(), 'Failed to retrieve identities from agent'],
  ['silence', () => {}, 'Agent did not reply in time'],
])('reports %s', async (_case, answer, reported) => {
  const path = await answeringAgent(answer);
  await expect(listAgentIdentities(companion, path, undefined, 200)).rejects.toThrow(reported);
});

// Nothing listens at this path, so connecting gives ENOENT. The error must also carry the path and
// the agent's id, from which the text for the user is built.
test('reports why the socket can not be reached', async () => {
  const chemin = join(folder, 'absent');
  const listing = listAgentIdentities(companion, chemin, '1password');
  await expect(listing).rejects.toMatchObject({ code: 'ENOENT', chemin, idAgent: '1password' });
});

interface Login {
  ready: boolean;
  agent: SshAgentClient;
  connection: Client;
}

function logIn(
  server: TestServer,
  socket: string,
  options: AgentClientOptions = {},
  more: ConnectConfig = {},
) {
  const agent = new SshAgentClient(companion, socket, options);
  const connection = new Client();
  return new Promise<Login>((resolve) => {
    connection.on('ready', () => resolve({ ready: true, agent, connection }));
    // Without an error listener Node would throw the event. A failed login shows as a close before
    // ready; a close after ready changes nothing, as the promise is already settled.
    connection.on('error', () => {}).on('close', () => resolve({ ready: false, agent, connection }));
    connection.connect({
      host: server.host,
      port: server.port,
      username: server.username,
      agent,
      authHandler: (left, _partial, next) => {
        // ssh2 passes null the first time, when no method has been tried. A later call gets false,
        // so the agent is the single method and a refusal ends the login.
        if (left !== null) return next(false as never);
        enableExtendedAgentKeys(agent, connection);
        next({ type: 'agent', username: server.username, agent });
      },
      ...more,
    });
  });
}

async function output(connection: Client, command: string): Promise<string> {
  return new Promise((resolve, reject) =>
    connection.exec(command, (error, channel) => {
      if (error) return reject(error);
      let text = '';
      channel.on('data', (chunk: Buffer) => {
        text += chunk;
      });
      channel.on('close', () => resolve(text));
    }),
  );
}

test.each(['rsa', 'ed25519', 'ecdsa'] as const)(
  'logs in with an %s certificate where only the authority is trusted',
  async (type) => {
    const authority = await createTestKey(folder);
    const key = await createTestKey(folder, { type });
    const agent = await startTestAgent();
    const server = await startOpensshServer({ config: [`TrustedUserCAKeys ${authority.path}.pub`] });
    try {
      await agent.add(key.path);
      // The server doesn't know the plain key and turns it down before asking for a signature,
      // hence 0.
      expect(await logIn(server, agent.socket)).toMatchObject({ ready: false, agent: { signatures: 0 } });

      await agent.remove(key.path);
      const principal = ['-I', 'test', '-n', server.username];
      // ssh-keygen writes the certificate beside the key. The server accepts it for the names
      // given with -n, so the login name has to be among them.
      await promisify(execFile)('ssh-keygen', ['-q', '-s', authority.path, ...principal, `${key.path}.pub`]);
      await agent.add(key.path);
      const login = await logIn(server, agent.socket);
      expect(login).toMatchObject({ ready: true, agent: { signatures: 1 } });
      expect(await output(login.connection, 'echo works')).toBe('works\n');
      login.connection.end();
    } finally {
      await Promise.all([server.stop(), agent.stop()]);
    }
  },
);

test('a withdrawn consent stops a running session from using the agent', async () => {
  const key: TestKey = await createTestKey(folder, { type: 'rsa' });
  const agent: TestAgent = await startTestAgent();
  const server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  try {
    await agent.add(key.path);
    let allowed = true;
    const login = await logIn(server, agent.socket, { autorise: () => allowed }, { agentForward: true });
    expect(login.ready).toBe(true);
    expect(await output(login.connection, 'ssh-add -L')).toContain(key.publicKey);
    allowed = false;
    // Forwarding opens a new agent connection for this command, which asks for the consent again.
    // The redirection brings what ssh-add complains about into the text, as output collects stdout
    // alone.
    expect(await output(login.connection, 'ssh-add -L 2>&1')).not.toContain(key.publicKey);
    const refused = vi.fn();
    login.agent.getStream(refused);
    await vi.waitFor(() => expect(refused).toHaveBeenCalled());
    expect(refused.mock.calls[0]?.[0]).toMatchObject({ code: 'ACCORD_RETIRE' });
    login.connection.end();
  } finally {
    await Promise.all([server.stop(), agent.stop()]);
  }
});
