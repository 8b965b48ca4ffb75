/*
 * Times two programs from spawn to a usable page, the bare browser with a static page and the
 * built application, and prints the ratio of their medians. One function starts either: it learns
 * the debugging port from a file in the profile folder, asks that port for the page's address and
 * evaluates an expression there until it is true. A single temporary folder holds both profiles.
 * dist/main/main.cjs has to be built beforehand, since nothing here builds it.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { WebSocket } from 'ws';
import { findBrowser } from '../../desktop/browser/find-browser.ts';

const rounds = 9;
const limit = 1.5;

interface Start {
  command: string;
  options: string[];
  environment?: NodeJS.ProcessEnv;
  /** Where the browser notes its port. */
  profileDir: string;
  /** True in the page once it can be used. */
  isUsable: string;
}

/** Milliseconds from the start of the process until its page can be used. */
async function timeToPage({ command, options, environment, profileDir, isUsable }: Start): Promise<number> {
  const portFile = join(profileDir, 'DevToolsActivePort');
  // A file left from the round before would name a port that nobody listens on any more.
  await rm(portFile, { force: true });
  const begun = performance.now();
  const child = spawn(command, [...options, '--headless', '--remote-debugging-port=0'], {
    env: { ...process.env, ...environment },
    stdio: 'ignore',
  });
  try {
    // The port is the first line of the file. An empty file gives an empty string, which counts as
    // not found yet.
    const port = await until(async () => (await readFile(portFile, 'utf8')).split('\n')[0]);
    const address = await until(async () => {
      const targets = (await (await fetch(`http://127.0.0.1:${port}/json/list`)).json()) as Target[];
      return targets.find(({ type }) => type === 'page')?.webSocketDebuggerUrl;
    });
    await untilTrueIn(address, isUsable);
    return performance.now() - begun;
  } finally {
    await end(child);
  }
}

interface Target {
  type: string;
  webSocketDebuggerUrl: string;
}

async function until<Found>(find: () => Promise<Found | undefined>): Promise<Found> {
  for (;;) {
    // A failure only means "not yet": the file is missing or the port still refuses connections.
    const found = await find().catch(() => undefined);
    if (found) return found;
    await pause(2);
  }
}

async function untilTrueIn(address: string, expression: string): Promise<void> {
  const socket = new WebSocket(address);
  await once(socket, 'open');
  for (let isTrue = false, id = 1; !isTrue; id += 1) {
    socket.send(JSON.stringify({ id, method: 'Runtime.evaluate', params: { expression } }));
    // No events are subscribed to, so the next message is the answer to the request just sent.
    const [answer] = await once(socket, 'message');
    isTrue = JSON.parse(String(answer)).result?.result?.value === true;
  }
  socket.close();
}

async function end(child: ChildProcess): Promise<void> {
  // Listening starts before the kill, so that the exit cannot be missed. The next start with this
  // profile needs the old process gone.
  const ended = once(child, 'exit');
  child.kill();
  await ended;
}

/**
 * Nine times give index 4, the fifth smallest; without times it is 0.
 */
const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)] ?? 0;

/** How much longer Tolvix takes to a usable page than its browser takes to a page without anything. */
export default async function measure(): Promise<void> {
  const folder = await mkdtemp(join(tmpdir(), 'tolvix-bench-'));
  const bareProfile = join(folder, 'bare');
  const bare: Start = {
    command: findBrowser() ?? '',
    options: [
      `--user-data-dir=${bareProfile}`,
      '--no-first-run',
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      '--app=data:text/html,<title>Static</title><h1>Static</h1>',
    ],
    profileDir: bareProfile,
    isUsable: 'document.querySelector("h1") !== null && document.readyState === "complete"',
  };
  const application: Start = {
    command: process.execPath,
    options: [resolve('dist/main/main.cjs')],
    environment: { XDG_CONFIG_HOME: folder },
    profileDir: join(folder, 'Tolvix', 'browser'),
    isUsable: 'document.querySelector(".sidebar input") !== null',
  };
  const times = { bare: [] as number[], application: [] as number[] };
  // The first start makes the profiles.
  for (let round = 0; round <= rounds; round += 1) {
    // The awaits run one after the other, so the two starts never compete for the machine.
    const [bareTime, applicationTime] = [await timeToPage(bare), await timeToPage(application)];
    if (round === 0) continue;
    times.bare.push(bareTime);
    times.application.push(applicationTime);
  }
  await rm(folder, { recursive: true, force: true, maxRetries: 20, retryDelay: 100 });
  if (process.env.VERBOSE) console.log(times);
  // Medians of 600 ms and 400 ms give 1.50.
  const ratio = median(times.application) / median(times.bare);
  console.log(
    `A usable page takes ${ratio.toFixed(2)} times as long as a static one in the bare browser (at most ${limit})`,
  );
}
