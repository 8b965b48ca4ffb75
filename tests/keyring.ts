import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

export interface TestKeyring {
  /** What an application needs to find it. */
  environment: NodeJS.ProcessEnv;
  stop(): Promise<void>;
}

/** A session bus with an open keyring of its own, as a desktop session has. It ends with the tests. */
export async function startKeyring(): Promise<TestKeyring> {
  const folder = await mkdtemp(join(tmpdir(), 'keyring-'));
  const session = [
    'printf secret | gnome-keyring-daemon --unlock --components=secrets >&2',
    'echo "$DBUS_SESSION_BUS_ADDRESS"',
    'cat',
  ].join('\n');
  const bus = spawn('dbus-run-session', ['--', 'sh', '-c', session], {
    // The desktop's settings are nobody's business: what a test changes there goes with the bus.
    env: { ...process.env, XDG_DATA_HOME: folder, XDG_RUNTIME_DIR: folder, GSETTINGS_BACKEND: 'memory' },
    stdio: ['pipe', 'pipe', 'ignore'],
  });
  const [address] = (await once(bus.stdout, 'data')) as [Buffer];
  return {
    environment: { DBUS_SESSION_BUS_ADDRESS: address.toString().trim() },
    async stop() {
      const ended = once(bus, 'exit');
      bus.stdin.end();
      await ended;
      await rm(folder, { recursive: true, force: true });
    },
  };
}
