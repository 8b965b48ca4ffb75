import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { mkdirSync, rmSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:net';
import { join } from 'node:path';

const socketName = 'instance';
const answerLimitMs = 3_000;
const longestMessage = 1024 * 1024;

/** For several starts at once after a crash. */
const attempts = 20;
const pauseMs = 100;
const longestTurnMs = 10_000;

/** Hands the arguments to whoever listens. Its own process, so that the answer can be waited for. */
const messenger = `
const [address, message] = process.argv.slice(1);
const socket = require('node:net').connect(address, () => socket.end(message));
socket.on('data', () => process.exit(0));
socket.on('error', () => process.exit(1));
`;

/**
 * One instance for each user-data folder. The lock is a listening socket: it ends with its process, however
 * that ends, and it takes the arguments of those that come later.
 */
export class SingleInstance {
  readonly #userDataDir: string;
  readonly #onArguments: (launchArguments: string[]) => void;
  #server: Server | undefined;

  constructor(userDataDir: string, onArguments: (launchArguments: string[]) => void) {
    this.#userDataDir = userDataDir;
    this.#onArguments = onArguments;
  }

  request(launchArguments: readonly string[]): boolean {
    if (this.#server) return true;
    try {
      mkdirSync(this.#userDataDir, { recursive: true, mode: 0o700 });
      for (let attempt = 1; attempt <= attempts; attempt += 1) {
        if (this.#listen()) return true;
        if (this.#reach(launchArguments)) return false;
        if (this.#takeOver()) return true;
      }
    } catch {
      // A disk that takes no lock holds none either, and must not keep the application from starting.
    }
    return true;
  }

  /**
   * Replaces a socket that a crash left behind. Of several starts only one may do so at a time, or each would
   * remove the socket that another has just made.
   */
  #takeOver(): boolean {
    const turn = join(this.#userDataDir, `${socketName}.turn`);
    if (!takeTurn(turn)) return false;
    try {
      if (this.#reach([])) return false;
      rmSync(join(this.#userDataDir, socketName), { force: true });
      return this.#listen();
    } finally {
      rmSync(turn, { recursive: true, force: true });
    }
  }

  release(): void {
    if (!this.#server) return;
    this.#server.close();
    this.#server = undefined;
    // It goes by the name under which it was made, which means nothing outside its folder.
    rmSync(join(this.#userDataDir, socketName), { force: true });
  }

  #listen(): boolean {
    const server = createServer({ allowHalfOpen: true }, (socket) => {
      const chunks: Buffer[] = [];
      let length = 0;
      socket.on('data', (chunk) => {
        length += chunk.length;
        if (length > longestMessage) socket.destroy();
        else chunks.push(chunk);
      });
      socket.on('end', () => {
        socket.end('ok');
        this.#take(Buffer.concat(chunks).toString());
      });
      socket.on('error', () => {});
    });
    server.on('error', () => {});
    inFolder(this.#userDataDir, () => server.listen(addressIn(this.#userDataDir)));
    // Node.js binds local sockets at once, and tells of failures later.
    if (!server.listening) return false;
    server.unref();
    this.#server = server;
    return true;
  }

  #reach(launchArguments: readonly string[]): boolean {
    const { status } = spawnSync(
      process.execPath,
      ['-e', messenger, addressIn(this.#userDataDir), JSON.stringify(launchArguments)],
      { cwd: this.#userDataDir, timeout: answerLimitMs, stdio: 'ignore' },
    );
    // One that took the call but is too busy to answer holds the lock all the same.
    return status !== 1;
  }

  #take(message: string): void {
    try {
      const launchArguments: unknown = JSON.parse(message);
      if (Array.isArray(launchArguments)) this.#onArguments(launchArguments.map(String));
    } catch {
      // Not one of us.
    }
  }
}

/** Relative, for the full path may be longer than a socket's address can be. */
function addressIn(folder: string): string {
  if (process.platform !== 'win32') return socketName;
  return `\\\\.\\pipe\\${createHash('sha256').update(folder).digest('hex')}`;
}

function inFolder(folder: string, action: () => void): void {
  const former = process.cwd();
  process.chdir(folder);
  try {
    action();
  } finally {
    process.chdir(former);
  }
}

/** False, after a while, when it is another's turn. */
function takeTurn(turn: string): boolean {
  try {
    mkdirSync(turn);
    return true;
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  }
  const begun = statSync(turn, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
  if (Date.now() - begun > longestTurnMs) rmSync(turn, { recursive: true, force: true });
  Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, pauseMs);
  return false;
}
