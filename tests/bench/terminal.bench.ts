/*
 * Measures a terminal of the running application against two yardsticks: how long a key takes to
 * be shown against its echo through ssh2 alone, and how long a big file takes against the emulator
 * alone. One OpenSSH server serves both parts. The echo goes through a local proxy that delays the
 * bytes, the output straight to the server. The echo comes first; the output part then opens a
 * second terminal, so the page functions look for the visible one. Functions handed to the page
 * run there and see only their arguments and the page's globals.
 */
import { once } from 'node:events';
import { chmod, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { Client, type ClientChannel } from 'ssh2';
import { RunningApplication } from '../application.ts';
import { createTestAccount, createTestKey, startOpensshServer } from '../openssh-server.ts';
import { openSshTerminal, plainShell } from '../terminal-page.ts';

const megabytes = 100;
/**
 * Here more is better, as the emulator's time is divided by ours: 0.8 allows 1.25 times its time.
 */
const slowestOutput = 0.8;
const rounds = 3;

/** One way; a server in the same country. */
const lineDelayMs = 10;
const slowestEcho = 2;
const keys = 60;

/**
 * Without values it is NaN, which cannot pass for a measured time.
 */
const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** How much slower a terminal is than the emulator alone, and than the connection alone. */
export default async function measure(): Promise<void> {
  const folder = await mkdtemp(join(tmpdir(), 'tolvix-bench-'));
  // The account of the test reads the output there.
  await chmod(folder, 0o755);
  const [key, account] = await Promise.all([createTestKey(folder), createTestAccount()]);
  const server = await startOpensshServer({ authorizedKeys: [key.publicKey], config: [plainShell] });
  const line = await startLine(server.port);
  const application = await RunningApplication.start();
  try {
    // The same server, reached through the line: only the port differs, the one the system chose
    // for listen(0).
    const farServer = { ...server, port: (line.address() as AddressInfo).port };
    const login = { account, privateKeyPath: key.path };
    await openSshTerminal(application, { name: 'Far server', server: farServer, ...login });
    const privateKey = await readFile(key.path);
    await measureEcho(application.page, { port: farServer.port, username: account.name, privateKey });

    await openSshTerminal(application, { server, ...login });
    await measureOutput(application, folder);
  } finally {
    // The application goes first, as its terminals still hold connections through the line and to
    // the server.
    await application.stop();
    line.close();
    await Promise.all([server.stop(), account.remove(), rm(folder, { recursive: true })]);
  }
}

/** A way to the server that takes as long as one through the network. */
async function startLine(port: number): Promise<Server> {
  const carry = (from: Socket, to: Socket) => {
    // Each chunk has a timer of its own with the same delay, so the order is kept and delays do
    // not add up. A key and its echo together take at least 20 ms.
    from.on('data', (bytes) => setTimeout(() => to.write(bytes), lineDelayMs));
    from.on('close', () => to.destroy());
    // Without a listener an error would end the whole process. The close that follows it does the
    // clean-up.
    from.on('error', () => {});
  };
  // Small packets go out at once on both sides; otherwise TCP could hold them back and add to the
  // delay.
  const line = createServer({ noDelay: true }, (near) => {
    const far = connect({ port, host: '127.0.0.1', noDelay: true });
    carry(near, far);
    carry(far, near);
  });
  await once(line.listen(0, '127.0.0.1'), 'listening');
  return line;
}

async function measureEcho(page: Page, login: Login): Promise<void> {
  // With cat in place of the shell, the echo comes from the server's terminal device and no line
  // editor takes part.
  await page.keyboard.type('exec cat\n');
  await page.evaluate(() => {
    const times: number[] = [];
    let pressed = 0;
    window.addEventListener(
      'keydown',
      () => {
        // Caught on the way down from the window, so the clock runs before the terminal handles
        // the key.
        pressed = performance.now();
      },
      true,
    );
    const screen = [...document.querySelectorAll('.xterm-rows')].find((rows) => rows.checkVisibility());
    let text = screen?.textContent;
    // Rows are drawn right before the browser shows them.
    new MutationObserver(() => {
      // Changes in the rows that leave their text alike are not an echo.
      if (screen?.textContent === text) return;
      text = screen?.textContent;
      times.push(performance.now() - pressed);
    }).observe(screen as Element, { subtree: true, childList: true, characterData: true });
    // The observer goes on filling this same array; it is read after the last key.
    Object.assign(globalThis, { echoTimes: times });
  });
  const channel = await openShell(login);
  const alone: number[] = [];
  for (let index = 0; index < keys; index += 1) {
    await page.keyboard.press('x');
    // At any moment between two frames.
    await pause(80 + Math.random() * 20);
    const sent = performance.now();
    channel.write('x');
    await once(channel, 'data');
    alone.push(performance.now() - sent);
  }
  channel.end();
  const shown = await page.evaluate(() => Reflect.get(globalThis, 'echoTimes') as number[]);
  // Two echoes drawn in one change count once, so fewer times than keys means they no longer
  // belong to single keys.
  if (shown.length < keys) throw new Error(`only ${shown.length} of ${keys} keys were shown`);
  const [ours, theirs] = [median(shown), median(alone)];
  console.log(
    `A key is shown after ${(ours / theirs).toFixed(2)} times what its echo takes through ssh2 alone (at most ${slowestEcho})`,
  );
  // Medians of 36 ms and 21 ms, for example, give 1.71 times and 15 ms more.
  console.log(`That is ${(ours - theirs).toFixed(0)} ms more, a frame of the screen included`);
}

type Login = { port: number; username: string; privateKey: Buffer };

async function openShell(login: Login): Promise<ClientChannel> {
  const client = new Client();
  client.connect({ host: '127.0.0.1', ...login });
  await once(client, 'ready');
  const channel = await new Promise<ClientChannel>((resolve, reject) => {
    client.shell((error, opened) => (error ? reject(error) : resolve(opened)));
  });
  // Whoever ends the channel thereby ends the connection too.
  channel.on('close', () => client.end());
  channel.write('exec cat\n');
  // Reads on until the echo of the command has come. The pause after it lets the rest arrive, so
  // that the next data is the echo of a measured key.
  while (!String((await once(channel, 'data'))[0]).includes('exec cat'));
  await pause(500);
  return channel;
}

/** Looking more often would slow what is looked at. */
const seldom = { polling: 50, timeout: 120_000 };

/** In turns, so that what else the machine does slows both. */
async function measureOutput({ page, pid }: RunningApplication, folder: string): Promise<void> {
  const block = Array.from(
    { length: 12_500 },
    (_, line) => `${String(line).padStart(9)} ${'output '.repeat(10)}`,
  );
  // A line has 9 + 1 + 70 characters and a line break, 81 bytes; 12,500 of them make 1,012,500
  // bytes. Repeated 99 times, the file has about 100.2 MB.
  const text = `${block.join('\n')}\n`;
  const path = join(folder, 'output');
  await writeFile(path, text.repeat(Math.round((megabytes * 1e6) / text.length)));
  // Defines the global Terminal that the bare emulator is made from.
  await page.evaluate(await readFile('node_modules/@xterm/xterm/lib/xterm.js', 'utf8'));

  const residentMegabytes = async () =>
    Number(/VmRSS:\s+(\d+)/.exec(await readFile(`/proc/${pid}/status`, 'utf8'))?.[1]) / 1e3;
  const ratios: number[] = [];
  const memory = { main: 0, page: 0 };
  for (let round = 0; round < rounds; round += 1) {
    // The shell drops the two quotes, so only the output has two spaces after "last" and the typed
    // command is not taken for it. The round number tells it from the output of earlier rounds.
    await page.keyboard.type(`clear; cat ${path}; echo the last '' line ${round}`);
    const begun = performance.now();
    await page.keyboard.press('Enter');
    await page.waitForFunction(shownInTerminal, `the last  line ${round}`, seldom);
    const ours = performance.now() - begun;
    memory.main = Math.max(memory.main, await residentMegabytes());
    memory.page = Math.max(memory.page, await page.evaluate(heapMegabytes));
    // The emulator's 8 s against our 10 s would give 0.80.
    ratios.push((await page.evaluate(writeToBareEmulator, { text, megabytes })) / ours);
  }
  console.log(
    `${megabytes} MB of output are shown ${median(ratios).toFixed(2)} times as fast as by the emulator alone (at least ${slowestOutput})`,
  );
  console.log(
    `Meanwhile the page holds ${memory.page.toFixed(0)} MB, the main process ${memory.main.toFixed(0)} MB`,
  );
}

function shownInTerminal(text: string): boolean {
  const views = [...document.querySelectorAll('.terminal-container')];
  return views.some((view) => view.checkVisibility() && view.textContent?.includes(text));
}

function heapMegabytes(): number {
  const { memory } = performance as unknown as { memory: { usedJSHeapSize: number } };
  return memory.usedJSHeapSize / 1e6;
}

/** Runs in the page; answers the milliseconds until the last line is drawn. */
async function writeToBareEmulator(output: { text: string; megabytes: number }): Promise<number> {
  const own = [...document.querySelectorAll<HTMLElement>('.terminal-container')].find((view) =>
    view.checkVisibility(),
  );
  const { left, top, width, height } = (own as HTMLElement).getBoundingClientRect();
  // Lies exactly over the visible terminal, so that the browser has an area of the same size to
  // draw.
  const place = document.createElement('div');
  const style = { position: 'fixed', zIndex: '999', left: `${left}px`, top: `${top}px` };
  Object.assign(place.style, style, { width: `${width}px`, height: `${height}px` });
  document.body.append(place);
  // A status of "120×40" gives 120 columns and 40 rows, the same grid as the application's
  // terminal.
  const [, cols, rows] =
    /(\d+)×(\d+)/.exec(document.querySelector('.terminal-status-size')?.textContent ?? '') ?? [];
  const { Terminal } = globalThis as unknown as { Terminal: typeof import('@xterm/xterm').Terminal };
  const terminal = new Terminal({ cols: Number(cols), rows: Number(rows), scrollback: 10_000, fontSize: 14 });
  terminal.open(place);

  // On the server the terminal device adds the carriage returns. Without them each line would
  // begin below the end of the one before.
  const bytes = new TextEncoder().encode(output.text.replaceAll('\n', '\r\n'));
  const begun = performance.now();
  let pending = 0;
  let goOn = () => {};
  // With the carriage returns a block has 1,025,000 bytes, so 98 blocks are written, about 100.5
  // MB.
  for (let written = 0; written < output.megabytes * 1e6; written += bytes.length) {
    for (let start = 0; start < bytes.length; start += 65_536) {
      const chunk = bytes.subarray(start, start + 65_536);
      pending += chunk.length;
      terminal.write(chunk, () => {
        pending -= chunk.length;
        goOn();
      });
      // At most about 1 MB waits in the emulator. Each processed chunk lowers the count and wakes
      // this loop, which then looks again.
      while (pending > 1e6)
        await new Promise<void>((resolve) => {
          goOn = resolve;
        });
    }
  }
  terminal.write('the last line');
  // The write only queues the text, so every frame checks whether the row has been drawn.
  while (!place.textContent?.includes('the last line')) await new Promise(requestAnimationFrame);
  const time = performance.now() - begun;
  // Removed before the next round, which would otherwise find the old emulator still in the page.
  terminal.dispose();
  place.remove();
  return time;
}
