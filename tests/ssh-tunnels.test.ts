/*
 * Sends data through local, remote and SOCKS5 tunnels of an SSH session and checks that it arrives
 * unchanged. The server and the account are shared, while each test has a new application and
 * session. The targets are small local servers that return what they get; they are collected in a
 * list and closed after each test. They answer after the sender has finished, so a tunnel has to
 * pass on the end of one direction while the other stays open.
 */
import { execFile } from 'node:child_process';
import { createHash, randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createServer as createHttpServer } from 'node:http';
import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { getTranslations } from '../main/catalog/message-catalog.ts';
import {
  createTestAccount,
  createTestKey,
  freePort,
  startOpensshServer,
  type TestAccount,
  type TestServer,
} from './openssh-server.ts';
import { startApplication, type TestApplication } from './ssh-application.ts';

const folder = mkdtempSync(join(tmpdir(), 'tunnels-'));
/**
 * Random bytes make lost, repeated or swapped pieces show up in the hash. At 50 MiB one direction
 * passes the server's 20M limit for renewing keys at least twice.
 */
const payload = randomBytes(50 * 1024 * 1024);
/**
 * Comparing digests keeps a failed check readable, where comparing buffers would involve 50 MiB on
 * either side.
 */
const hash = (bytes: Buffer) => createHash('sha256').update(bytes).digest('hex');
const listeners: Server[] = [];
let server: TestServer;
let keyPath: string;
let account: TestAccount;
let app: TestApplication;
let sessionId: string;

beforeAll(async () => {
  const key = await createTestKey(folder);
  keyPath = key.path;
  account = await createTestAccount();
  // Keys are renewed while the tunnels carry their load.
  server = await startOpensshServer({ authorizedKeys: [key.publicKey], config: ['RekeyLimit 20M'] });
});
afterAll(async () => {
  await server.stop();
  await account.remove();
  rmSync(folder, { recursive: true });
});

beforeEach(async () => {
  app = await startApplication();
  app.shell.dialogs.choices.push(1);
  const profile = app.addProfile(server, {
    authMethod: 'privateKey',
    privateKeyPath: keyPath,
    username: account.name,
  });
  sessionId = (await app.connect(profile.id)).data?.sessionId as string;
});
afterEach(async () => {
  // splice empties the shared list while handing out its content, so the next test does not close
  // these listeners again.
  for (const listener of listeners.splice(0)) listener.close();
  await app.stop();
});

async function listen(listener: Server): Promise<number> {
  listeners.push(listener.listen(0, '127.0.0.1'));
  await once(listener, 'listening');
  return (listener.address() as AddressInfo).port;
}

/** Sends everything back, but only once the other side has finished sending. */
function listenAndReturn(): Promise<number> {
  // Without allowHalfOpen, Node would end the socket as soon as the other side finished, before
  // the answer is written.
  return listen(
    createServer({ allowHalfOpen: true }, async (socket) => {
      socket.end(await readAll(socket));
    }),
  );
}

/** Leaves the socket open for answers. */
async function readAll(socket: Socket): Promise<Buffer> {
  const chunks: Buffer[] = [];
  socket.on('data', (chunk) => chunks.push(chunk));
  // once rejects when the socket reports an error, which is how a refused connection reaches the
  // callers of exchange.
  await once(socket, 'end');
  return Buffer.concat(chunks);
}

async function exchange(port: number, bytes: Buffer): Promise<Buffer> {
  // end finishes the sending side at once; allowHalfOpen keeps the receiving side open for the
  // bytes that come back.
  const socket = connect({ port, host: '127.0.0.1', allowHalfOpen: true });
  socket.end(bytes);
  return readAll(socket);
}

test('carries 50 MiB each way through local and remote forwards, also when one side has finished', async () => {
  const target = await listenAndReturn();
  const [localPort, remotePort] = [await freePort(), await freePort()];
  const local = { type: 'local', sessionId, localPort, remoteHost: 'localhost', remotePort: target };
  const remote = { type: 'remote', sessionId, remotePort, localHost: '127.0.0.1', localPort: target };
  expect((await app.ask('ssh.openTunnel', local)).success).toBe(true);
  // The answer lists the tunnels of the session, not just the new one, hence two.
  expect((await app.ask('ssh.openTunnel', remote)).data).toHaveLength(2);

  expect(hash(await exchange(localPort, payload))).toBe(hash(payload));
  expect(hash(await exchange(remotePort, payload))).toBe(hash(payload));
  // Bytes count in both directions: 52,428,800 out and as many back make 104,857,600.
  const carried = { connections: 1, bytesTransferred: 2 * payload.length };
  // A remote tunnel reports its target's address as remoteHost, although the request calls it
  // localHost.
  expect((await app.ask('ssh.getTunnelStatus', sessionId)).data).toEqual([
    { type: 'local', localPort, remoteHost: 'localhost', remotePort: target, status: 'active', ...carried },
    { type: 'remote', localPort: target, remoteHost: '127.0.0.1', remotePort, status: 'active', ...carried },
  ]);

  // The first tunnel still holds the port, so opening the same one again has to fail.
  const inUse = await app.ask('ssh.openTunnel', local);
  expect(inUse.error).toContain(getTranslations().errLocalForwardPort(localPort, ''));
  for (const tunnel of [local, remote])
    expect(await app.ask('ssh.closeTunnel', tunnel)).toEqual({ success: true });
  // The error name is cut to "ECONN" to match a refused connection as well as a reset one.
  for (const port of [localPort, remotePort]) await expect(exchange(port, payload)).rejects.toThrow('ECONN');
}, 30_000);

test('lets curl go through the SOCKS5 proxy', async () => {
  // Sends the request body straight back, so the file curl downloads must equal the one it
  // uploads.
  const web = await listen(createHttpServer((request, response) => void request.pipe(response)));
  const localPort = await freePort();
  await app.ask('ssh.openTunnel', { type: 'socks', sessionId, localPort });
  const [upload, download] = [join(folder, 'upload'), join(folder, 'download')];
  writeFileSync(upload, payload);
  // The first option has curl send an IP address to the proxy; the second sends the host name and
  // leaves resolving it to the proxy.
  for (const [option, host] of [
    ['--socks5', '127.0.0.1'],
    ['--socks5-hostname', 'localhost'],
  ] as const) {
    const proxy = [option, `127.0.0.1:${localPort}`];
    const address = `http://${host}:${web}/`;
    await promisify(execFile)('curl', [
      '-sSf',
      '--noproxy',
      '',
      ...proxy,
      '-T',
      upload,
      '-o',
      download,
      address,
    ]);
    expect(hash(readFileSync(download))).toBe(hash(payload));
  }
}, 30_000);

test('speaks SOCKS5 with clients that send in pieces, and refuses what it cannot do', async () => {
  const target = await listenAndReturn();
  const localPort = await freePort();
  await app.ask('ssh.openTunnel', { type: 'socks', sessionId, localPort });
  // SOCKS5 carries a port as two bytes, the high one first: 8080 becomes 31 and 144.
  const port = [target >> 8, target & 255];
  const done = [5, 0, 0, 1, 0, 0, 0, 0, 0, 0];
  // Includes the greeting's answer (5, 0) in front of the ten-byte reply, whereas done is the
  // reply alone.
  const refused = (code: number) => [5, 0, 5, code, 0, 1, 0, 0, 0, 0, 0, 0];
  const hello = [...Buffer.from('hello')];
  // Nothing listens on this port, so connecting to it is refused.
  const closed = await freePort();

  // A request joins the greeting, the connect request and sometimes the data. In the first case 5,
  // 1, 0 offers one method, no login; 5, 1, 0, 1 asks to connect to an IPv4 address; "hello"
  // follows without waiting for the reply and must still reach the target. The others use a host
  // name, a closed port over IPv4 and IPv6, an unsupported command (7), an unknown address type
  // (8), a greeting without a usable method (255), and SOCKS version 4, which gets no answer.
  const cases: [request: number[], answer: number[]][] = [
    [
      [5, 1, 0, 5, 1, 0, 1, 127, 0, 0, 1, ...port, ...hello],
      [5, 0, ...done, ...hello],
    ],
    [
      [5, 2, 2, 0, 5, 1, 0, 3, 9, ...Buffer.from('localhost'), ...port, ...hello],
      [5, 0, ...done, ...hello],
    ],
    [[5, 1, 0, 5, 1, 0, 1, 127, 0, 0, 1, closed >> 8, closed & 255], refused(5)],
    [[5, 1, 0, 5, 1, 0, 4, ...Array(15).fill(0), 1, closed >> 8, closed & 255], refused(5)],
    [[5, 1, 0, 5, 2, 0, 1, 127, 0, 0, 1, ...port], refused(7)],
    [[5, 1, 0, 5, 1, 0, 9, 127, 0, 0, 1, ...port], refused(8)],
    [
      [5, 1, 2],
      [5, 255],
    ],
    [[4, 1, 0, 80, 127, 0, 0, 1, 0], []],
  ];
  for (const [request, answer] of cases) {
    const socket = connect({ port: localPort, host: '127.0.0.1', allowHalfOpen: true, noDelay: true });
    // One that speaks another protocol is cut off.
    socket.on('error', () => {});
    // Reading starts before the first byte goes out, so an early end or answer is not missed.
    const received = readAll(socket);
    for (const byte of request) await write(socket, Buffer.of(byte));
    socket.end();
    expect([...(await received)]).toEqual(answer);
  }
});

/**
 * Waits until the byte is handed over and then lets the event loop turn once more, so that the
 * bytes tend to arrive singly and not joined together.
 */
function write(socket: Socket, bytes: Buffer): Promise<void> {
  return new Promise((written) => socket.write(bytes, () => setImmediate(written)));
}
