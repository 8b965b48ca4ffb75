/*
 * Measures how fast binary pieces get from the main process to the page of the shell test
 * application, with a plain WebSocket as the yardstick. The page adds up the lengths and reports
 * them back, and the sender uses these reports to bound what is under way. A shorter run comes
 * first as a warm-up, then the heap is read before and after the long one.
 */
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { startShellTest } from '../shell/application.ts';

const pieceSize = 64 * 1024;
const slowestMegabytes = 80;
const warmUp = 2_000;
const pieces = 32_768;

type Application = Awaited<ReturnType<typeof startShellTest>>;

/** Sends pieces from the main process to the page, as a busy session does; answers megabytes a second. */
async function throughput({ page, inMain }: Application, count: number): Promise<number> {
  // Listens before the sending starts, but is awaited only after it, as it settles with the last
  // byte.
  const received = page.evaluate(
    ([count, pieceSize]) =>
      new Promise<void>((resolve) => {
        let sum = 0;
        const stop = port.on('piece', (bytes) => {
          sum += (bytes as Uint8Array).length;
          // Reports after every eighth piece, which is 524,288 bytes; that must stay well below
          // the sender's limit, or both sides would wait for each other.
          if (sum % (8 * pieceSize) === 0) port.send('received', sum);
          if (sum < count * pieceSize) return;
          stop();
          resolve();
        });
      }),
    [count, pieceSize] as const,
  );
  const begun = performance.now();
  await inMain(
    ({ shell, window }, count, pieceSize) =>
      new Promise<void>((resolve) => {
        const piece = new Uint8Array(pieceSize).map((_, index) => index * 7);
        let sent = 0;
        // As a session does, that pauses its server while the page is behind.
        const sendMore = (received: number) => {
          // Sends while less than 4 MB is unreported: the first call sends up to 62 pieces, since
          // 61 make 3,997,696 bytes and 62 make 4,063,232. Then it waits for the next report.
          for (; sent < count && sent * pieceSize - received < 4e6; sent += 1) window.send('piece', piece);
          if (sent < count) return;
          stop();
          resolve();
        };
        const stop = shell.messages.on('received', (_window, received) => sendMore(Number(received)));
        // Only now, when stop is assigned: a count of 62 or fewer is sent whole in this call,
        // which then calls stop.
        sendMore(0);
      }),
    count,
    pieceSize,
  );
  await received;
  // Bytes by 1e3 by milliseconds are megabytes a second: 2,147,483,648 bytes in 10,000 ms give
  // about 215.
  return (count * pieceSize) / 1e3 / (performance.now() - begun);
}

/** The same bytes over a socket of this machine: what would be possible if nothing had to be kept apart. */
async function socketThroughput({ page }: Application, count: number): Promise<number> {
  const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await once(server, 'listening');
  server.on('connection', async (socket) => {
    const piece = new Uint8Array(pieceSize);
    for (let sent = 0; sent < count; sent += 1) {
      // Waits for each piece to be written out, so that the server doesn't pile up the whole
      // amount.
      await new Promise((resolve) => socket.send(piece, resolve));
    }
  });
  const begun = performance.now();
  await page.evaluate(
    ([ownPort, total]) =>
      new Promise<void>((resolve) => {
        const socket = new WebSocket(`ws://127.0.0.1:${ownPort}/`);
        socket.binaryType = 'arraybuffer';
        let sum = 0;
        socket.onmessage = ({ data }) => {
          sum += data.byteLength;
          if (sum === total) resolve();
        };
      }),
    [(server.address() as AddressInfo).port, count * pieceSize] as const,
  );
  const speed = (count * pieceSize) / 1e3 / (performance.now() - begun);
  for (const socket of server.clients) socket.terminate();
  server.close();
  return speed;
}

const heapMegabytes = async ({ page }: Application) => {
  const devtools = await page.context().newCDPSession(page);
  const { usedSize } = await devtools.send('Runtime.getHeapUsage');
  await devtools.detach();
  return usedSize / 1e6;
};

/** How fast bytes reach the page in pieces of 64 KiB, and whether any of 2 GB stay there. */
export default async function measure(): Promise<void> {
  const application = await startShellTest();
  try {
    await throughput(application, warmUp);
    const before = await heapMegabytes(application);
    const speed = await throughput(application, pieces);
    const growth = (await heapMegabytes(application)) - before;
    const share = speed / (await socketThroughput(application, warmUp));
    console.log(`Bytes reach the page with ${speed.toFixed(0)} MB/s (at least ${slowestMegabytes})`);
    console.log(`That is ${share.toFixed(2)} times the speed of a socket on this machine`);
    console.log(`2 GB later its memory has grown by ${growth.toFixed(0)} MB (about none)`);
  } finally {
    await application.stop();
  }
}
