import { execFile, spawn } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync } from 'node:fs';
import { chmod, mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir, userInfo } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { promisify } from 'node:util';

const run = promisify(execFile);

export interface TestKey {
  /** The private key's file; its public half lies beside it with ".pub". */
  path: string;
  privateKey: string;
  /** One authorized_keys line. */
  publicKey: string;
}

export interface TestKeyOptions {
  type?: 'ed25519' | 'rsa' | 'ecdsa';
  passphrase?: string;
  comment?: string;
  /** More arguments for ssh-keygen, such as a cipher. */
  keygen?: string[];
}

export async function createTestKey(folder: string, options: TestKeyOptions = {}): Promise<TestKey> {
  const { type = 'ed25519', passphrase = '', comment = 'test', keygen = [] } = options;
  const path = join(folder, `id_${type}_${randomBytes(4).toString('hex')}`);
  await run('ssh-keygen', ['-q', '-t', type, '-N', passphrase, '-C', comment, '-f', path, ...keygen]);
  return {
    path,
    privateKey: await readFile(path, 'utf8'),
    publicKey: (await readFile(`${path}.pub`, 'utf8')).trim(),
  };
}

export interface TestAgent {
  socket: string;
  add(keyPath: string): Promise<void>;
  remove(keyPath: string): Promise<void>;
  stop(): Promise<void>;
}

export async function startTestAgent(path?: string): Promise<TestAgent> {
  const folder = await mkdtemp(join(tmpdir(), 'agent-'));
  const socket = path ?? join(folder, 's');
  const agent = await startService('ssh-agent', ['-D', '-a', socket]);
  await untilTrue(
    () => existsSync(socket),
    () => 'ssh-agent does not start',
  );
  const env = { ...process.env, SSH_AUTH_SOCK: socket };
  return {
    socket,
    add: async (keyPath) => void (await run('ssh-add', ['-q', keyPath], { env })),
    remove: async (keyPath) => void (await run('ssh-add', ['-q', '-d', keyPath], { env })),
    async stop() {
      await agent.stop();
      await rm(folder, { recursive: true, force: true });
    },
  };
}

/** A throw-away account of this machine that a password opens. Needs root. */
export interface TestAccount {
  name: string;
  password: string;
  home: string;
  remove(): Promise<void>;
}

export async function createTestAccount(): Promise<TestAccount> {
  const name = `tolvix-${randomBytes(4).toString('hex')}`;
  const password = randomBytes(12).toString('hex');
  const home = join(tmpdir(), name);
  // Another test may hold the lock on /etc/passwd.
  await retry(() => run('useradd', ['--create-home', '--home-dir', home, '--shell', '/bin/bash', name]));
  await retry(async () => {
    const chpasswd = run('chpasswd');
    chpasswd.child.stdin?.end(`${name}:${password}\n`);
    await chpasswd;
  });
  return {
    name,
    password,
    home,
    async remove() {
      await retry(() => run('userdel', ['--force', name]));
      await rm(home, { recursive: true, force: true });
    },
  };
}

export interface TestServerOptions {
  /** Public keys that may log in, whatever the account. */
  authorizedKeys?: string[];
  /** More lines for sshd_config; they come first, so they win over the helper's own. */
  config?: string[];
  /** A fixed port, to start again where another server ran. */
  port?: number;
}

export interface TestServer {
  host: string;
  port: number;
  /** The account that runs the server: keys open it. */
  username: string;
  /** The host's public key, as in a .pub file. */
  hostKey: string;
  folder: string;
  /** What the server logged so far. */
  log(): string;
  /** Cuts every connection, as a lost network would; the server stays up. */
  dropConnections(): void;
  /** Leaves every connection without an answer, as a machine asleep would. */
  freezeConnections(): void;
  stop(): Promise<void>;
}

/** A private OpenSSH server on 127.0.0.1. As root it lets every account in, else only the user's own. */
export async function startOpensshServer(options: TestServerOptions = {}): Promise<TestServer> {
  const folder = await mkdtemp(join(tmpdir(), 'sshd-'));
  // sshd reads the authorized keys as the account that logs in.
  await chmod(folder, 0o755);
  const isRoot = process.getuid?.() === 0;
  if (isRoot) await mkdir('/run/sshd', { recursive: true, mode: 0o755 });

  const hostKey = await createTestKey(folder);
  const port = options.port ?? (await freePort());
  const authorizedKeys = join(folder, 'authorized_keys');
  await writeFile(authorizedKeys, (options.authorizedKeys ?? []).map((line) => `${line}\n`).join(''));
  const config = join(folder, 'sshd_config');
  await writeFile(
    config,
    [
      ...(options.config ?? []),
      'ListenAddress 127.0.0.1',
      `Port ${port}`,
      `HostKey ${hostKey.path}`,
      `AuthorizedKeysFile ${authorizedKeys}`,
      'PidFile none',
      'StrictModes no',
      'PermitRootLogin yes',
      'PrintMotd no',
      'PrintLastLog no',
      'MaxStartups 200',
      'LogLevel VERBOSE',
      'Subsystem sftp internal-sftp',
      ...(isRoot ? ['UsePAM yes'] : []),
      '',
    ].join('\n'),
  );

  const server = await startService('/usr/sbin/sshd', ['-D', '-e', '-f', config]);
  await untilTrue(
    () => accepts(port),
    () => `sshd does not start: ${server.log()}`,
  );

  const signalConnections = (signal: NodeJS.Signals) => {
    for (const pid of childrenOf(server.pid)) kill(pid, signal);
  };
  return {
    host: '127.0.0.1',
    port,
    username: userInfo().username,
    hostKey: hostKey.publicKey,
    folder,
    log: server.log,
    dropConnections: () => signalConnections('SIGKILL'),
    freezeConnections: () => signalConnections('SIGSTOP'),
    async stop() {
      // First the server, so that nobody connects anew while the connections end.
      const connections = childrenOf(server.pid);
      await server.stop();
      for (const pid of connections) kill(pid);
      await rm(folder, { recursive: true, force: true });
    },
  };
}

export async function freePort(): Promise<number> {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const address = probe.address();
  probe.close();
  await once(probe, 'close');
  if (address === null || typeof address === 'string') throw new Error('no port');
  return address.port;
}

async function accepts(port: number): Promise<boolean> {
  const socket = connect(port, '127.0.0.1');
  try {
    await once(socket, 'connect');
    return true;
  } catch {
    return false;
  } finally {
    socket.destroy();
  }
}

function childrenOf(pid: number): number[] {
  try {
    const children = readFileSync(`/proc/${pid}/task/${pid}/children`, 'utf8').split(' ').filter(Boolean);
    return children.map(Number).flatMap((child) => [...childrenOf(child), child]);
  } catch {
    return [];
  }
}

function kill(pid: number, signal: NodeJS.Signals = 'SIGKILL'): void {
  try {
    process.kill(pid, signal);
  } catch {
    // It ended by itself.
  }
}

interface Service {
  pid: number;
  /** What it wrote to its error output. */
  log(): string;
  stop(): Promise<void>;
}

/** Runs until it is stopped or the tests end, however they end: then the guard's input closes. */
async function startService(command: string, args: string[]): Promise<Service> {
  const guard = '"$@" >&2 & echo $!; cat; kill $!; wait $!';
  const shell = spawn('sh', ['-c', guard, 'sh', command, ...args]);
  const [pid] = (await once(shell.stdout, 'data')) as [Buffer];
  let log = '';
  shell.stderr.on('data', (chunk: Buffer) => {
    log += chunk;
  });
  return {
    pid: Number(pid),
    log: () => log,
    async stop() {
      if (shell.exitCode !== null) return;
      const exited = once(shell, 'exit');
      shell.stdin.end();
      await exited;
    },
  };
}

async function untilTrue(check: () => boolean | Promise<boolean>, failure: () => string): Promise<void> {
  for (const deadline = Date.now() + 10_000; Date.now() < deadline; await pause(20)) {
    if (await check()) return;
  }
  throw new Error(failure());
}

async function retry(action: () => Promise<unknown>, attempts = 20): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    try {
      await action();
      return;
    } catch (error) {
      if (attempt === attempts) throw error;
      await pause(100);
    }
  }
}
