/*
 * Measures memory, time to a shell and output speed of the application's SSH sessions, the latter
 * two against the ssh command on the same server. It sets up a key, an account, the server and the
 * application, runs the three measurements in turn and takes everything down again. The two
 * comparisons share the application's one onData handler, which each replaces with its own. The
 * run starts when the module is loaded.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import type { ProfileRecord } from '../../model/profile.ts';
import { createTestAccount, createTestKey, startOpensshServer } from '../openssh-server.ts';
import { startApplication, type TestApplication, until } from '../ssh-application.ts';

const rounds = 15;
const outputBytes = 30_000_000;
const idleSessions = 100;

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] as number;

/** Everything against OpenSSH's own client, in turns, over the same server. */
async function measure(): Promise<void> {
  const folder = await mkdtemp(join(tmpdir(), 'bench-'));
  const [key, account] = await Promise.all([createTestKey(folder), createTestAccount()]);
  const server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  const app = await startApplication();
  app.shell.dialogs.choices.push(1);
  const profile = app.addProfile(server, {
    ...{ authMethod: 'privateKey', privateKeyPath: key.path, username: account.name },
  });
  const openssh = (stdout: 'ignore' | 'pipe') => {
    const options = ['StrictHostKeyChecking=no', 'UserKnownHostsFile=/dev/null', 'LogLevel=ERROR'];
    const login = ['-i', key.path, '-p', String(server.port), `${account.name}@${server.host}`];
    // -tt asks for a terminal although stdin is a pipe, and -F none leaves the user's own
    // configuration out.
    const args = ['-tt', '-F', 'none', ...options.flatMap((option) => ['-o', option]), ...login];
    return spawn('ssh', args, { stdio: ['pipe', stdout, 'ignore'] });
  };
  try {
    // First, while the process holds nothing else.
    await measureMemory(app, profile);
    // The idle sessions must not weigh on the comparisons that follow.
    app.sshSessions.sessions.disconnectAll();
    await measureTimeToShell(app, profile, () => openssh('pipe'));
    await measureOutput(app, profile, account.home, () => openssh('ignore'));
  } finally {
    await app.stop();
    await server.stop();
    await account.remove();
    await rm(folder, { recursive: true });
  }
}

type Openssh = () => ReturnType<typeof spawn>;

async function openShell(app: TestApplication, profile: ProfileRecord): Promise<string> {
  const { data, error } = await app.connect(profile.id);
  if (!data) throw new Error(error);
  return data.sessionId;
}

async function measureTimeToShell(app: TestApplication, profile: ProfileRecord, openssh: Openssh) {
  const [ours, theirs]: [number[], number[]] = [[], []];
  // The terminal echoes the typed line, but only a shell that has run it prints ready2, so the
  // echo can't be taken for the answer.
  const typed = 'echo ready$((1 + 1))\n';
  for (let round = 0; round < rounds; round += 1) {
    let start = performance.now();
    const answered = new Promise<void>((resolve) => {
      let output = '';
      app.sshSessions.sessions.onData = (_session, chunk) => {
        // Collected, since the word may come split over two chunks.
        output += chunk;
        if (output.includes('ready2')) resolve();
      };
    });
    const sessionId = await openShell(app, profile);
    app.tell('ssh.input', sessionId, typed);
    await answered;
    ours.push(performance.now() - start);
    await app.ask('ssh.disconnect', sessionId);

    start = performance.now();
    const client = openssh();
    client.stdin?.write(typed);
    let output = '';
    for await (const chunk of client.stdout ?? []) {
      output += chunk;
      if (output.includes('ready2')) break;
    }
    theirs.push(performance.now() - start);
    client.kill();
  }
  console.log(
    `A shell takes ${(median(ours) / median(theirs)).toFixed(2)} times as long as with ssh (at most 1.3)`,
  );
}

/**
 * Both clients take the same output at the same time, so that what else the machine does slows both. The time
 * is taken on the server: it ends when the command has got rid of its output.
 */
async function measureOutput(app: TestApplication, profile: ProfileRecord, home: string, openssh: Openssh) {
  // The shell starts in the home folder, so the nanoseconds land in a file there. The final exit
  // ends the session, which is what both waits below look for.
  const command = (timeFile: string) =>
    `s=$(date +%s%N); head -c ${outputBytes} /dev/zero | tr '\\0' a; echo $(($(date +%s%N) - s)) > ${timeFile}; exit\n`;
  const ratios: number[] = [];
  let received = 0;
  app.sshSessions.sessions.onData = (_session, chunk) => {
    received += chunk.length;
  };
  for (let round = 0; round < rounds; round += 1) {
    received = 0;
    const sessionId = await openShell(app, profile);
    const client = openssh();
    client.stdin?.write(command('theirs'));
    app.tell('ssh.input', sessionId, command('ours'));
    await Promise.all([
      until(() => !app.sshSessions.sessions.isConnected(sessionId), 60_000),
      once(client, 'exit'),
    ]);
    // Timing on the server says nothing of what arrived here, so a run that lost output is
    // refused.
    if (received < outputBytes) throw new Error(`only ${received} bytes came`);
    const [ours, theirs] = await Promise.all(
      ['ours', 'theirs'].map(async (name) => Number(await readFile(join(home, name), 'utf8'))),
    );
    // These are times, so theirs is divided by ours: 3 s against 2 s gives 1.5, half as fast
    // again.
    ratios.push((theirs as number) / (ours as number));
  }
  console.log(
    `A command's output comes ${median(ratios).toFixed(2)} times as fast as with ssh (at least 0.9)`,
  );
}

async function measureMemory(app: TestApplication, profile: ProfileRecord) {
  setFlagsFromString('--expose-gc');
  // The flag adds gc to contexts made after it, hence the new one.
  const collectGarbage = runInNewContext('gc') as () => void;
  const used = () => {
    collectGarbage();
    // Buffers keep their bytes outside the V8 heap, where they count under external.
    const { heapUsed, external } = process.memoryUsage();
    return heapUsed + external;
  };
  // The first session pays for what is set up once, so it comes before the first reading and isn't
  // counted.
  await openShell(app, profile);
  const before = used();
  for (let count = 0; count < idleSessions; count += 1) await openShell(app, profile);
  // A growth of 200,000,000 bytes over 100 sessions gives 2 MB each.
  const each = (used() - before) / idleSessions / 1e6;
  console.log(`An idle session takes ${each.toFixed(2)} MB (at most 5)`);
}

void measure().then(() => process.exit(0));
