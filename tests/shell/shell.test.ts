import { once } from 'node:events';
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, describe, expect, it } from 'vitest';
import { WebSocketServer } from 'ws';
import { startShellTest } from './application.ts';

let application: Awaited<ReturnType<typeof startShellTest>>;
beforeAll(async () => {
  application = await startShellTest();
});
afterAll(() => application.stop());

describe('the way between page and main process', () => {
  it('keeps values as they are, both ways and in order', async () => {
    const differences = await application.page.evaluate(async () => {
      const bytes = Uint8Array.from({ length: 300 }, (_, index) => index);
      const sent = [{ b: undefined, a: null }, Number.NaN, -0, bytes, [undefined], 'é\u2028"\\'];
      const [first, ...others] = (await port.invoke('echo', ...sent)) as typeof sent;
      const found: unknown[] = [];
      if (Object.keys(first as object).join() !== 'b,a') found.push(first);
      if (!Number.isNaN(others[0]) || !Object.is(others[1], -0)) found.push(others);
      if (!(others[2] instanceof Uint8Array) || others[2].join() !== bytes.join()) found.push(others[2]);
      if (!(0 in (others[3] as unknown[])) || others[4] !== sent[5]) found.push(others);

      const told: unknown[] = [];
      const all = new Promise((resolve) => {
        port.on('told', (index) => told.push(index) === 500 && resolve(undefined));
      });
      for (let index = 0; index < 500; index += 1) port.send('tell', index);
      await all;
      if (told.some((value, index) => value !== index)) found.push(told);
      return found;
    });
    expect(differences).toEqual([]);
  });

  it('delivers what the main process tells whole and in order, however long', async () => {
    const received = application.page.evaluate(
      () =>
        new Promise<number[]>((resolve) => {
          const numbers: number[] = [];
          const stop = port.on('numbered', (number, bytes) => {
            numbers.push(
              (bytes as Uint8Array).every((byte) => byte === Number(number) % 256) ? Number(number) : -1,
            );
            if (number !== 199) return;
            stop();
            resolve(numbers);
          });
        }),
    );
    await application.inMain(({ window }) => {
      for (let number = 0; number < 200; number += 1) {
        const length = number % 3 === 0 ? 100_000 : 3;
        window.send('numbered', number, new Uint8Array(length).fill(number));
      }
    });
    expect(await received).toEqual(Array.from({ length: 200 }, (_, number) => number));
  });

  it('is there before the first script of the page, with its values', async () => {
    const found = await application.page.evaluate(() => [
      Reflect.get(globalThis, 'pageStarted'),
      initialValues.home,
      'nothing' in initialValues,
      Reflect.get(globalThis, 'desktopStart'),
    ]);
    expect(found).toEqual(['object', '/home/ada', true, undefined]);
  });

  it('tells why a question failed', async () => {
    const reasons = await application.page.evaluate(() =>
      Promise.all(
        [port.invoke('run', '() => { throw new Error("no") }'), port.invoke('unknown')].map((question) =>
          question.catch((error: Error) => error.message),
        ),
      ),
    );
    expect(reasons).toEqual(['no', 'nobody answers "unknown"']);
  });
});

describe('the clipboard', () => {
  it('is read and written while the window lacks the focus, and names its formats', async () => {
    const found = await application.inMain(async ({ shell: { clipboard } }) => {
      await clipboard.writeText('« ça » "\\');
      return [
        await clipboard.readText(),
        await clipboard.hasFormat('text/plain'),
        await clipboard.hasFormat('x-kde-passwordManagerHint'),
      ];
    });
    expect(found).toEqual(['« ça » "\\', true, false]);
  });
});

describe('the page', () => {
  it('goes nowhere, opens nothing and reaches nothing but this machine', async () => {
    const { page } = application;
    const server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
    await once(server, 'listening');
    const { port: ownPort } = server.address() as AddressInfo;
    const reached = await page.evaluate(async (ownPort) => {
      const tries: Record<string, () => Promise<unknown>> = {
        fetch: () => fetch('https://example.org/'),
        socket: () => connect('wss://example.org/'),
        address: () => connect('ws://10.0.0.1:80/'),
        'this machine': () => connect(`ws://127.0.0.1:${ownPort}/`),
      };
      const connect = (url: string) =>
        new Promise((resolve, reject) => {
          const socket = new WebSocket(url);
          socket.onopen = resolve;
          socket.onerror = reject;
        });
      const open: string[] = [];
      for (const [name, attempt] of Object.entries(tries)) {
        await attempt().then(
          () => open.push(name),
          () => {},
        );
      }
      return open;
    }, ownPort);
    expect(reached).toEqual(['this machine']);
    server.close();

    await page.click('#link');
    await page.click('#plain');
    await page.click('#plain', { modifiers: ['Control'] });
    await page.evaluate(() => {
      open('https://example.org/scripted');
      location.href = 'file:///etc/passwd';
      location.href = 'about:blank';
      location.hash = 'within';
    });
    await expect
      .poll(() => application.inMain(() => requests))
      .toEqual([
        'open https://example.org/',
        'navigate https://example.org/plain',
        'open https://example.org/plain',
        // The browser itself refuses the file.
        'navigate about:blank',
        'open https://example.org/scripted',
      ]);
    expect(page.url()).toBe('https://tolvix/index.html#within');
    expect(page.context().pages()).toHaveLength(1);
  });

  it('takes the colours that the application chooses', async () => {
    const isDark = () => application.page.evaluate(() => matchMedia('(prefers-color-scheme: dark)').matches);
    for (const source of ['dark', 'light'] as const) {
      await application.inMain(({ shell }, source) => shell.theme.setSource(source), source);
      await expect.poll(isDark).toBe(source === 'dark');
    }
  });

  it('may load itself again', async () => {
    const { page } = application;
    await page.evaluate(() => {
      document.title = 'old';
      location.reload();
    });
    await page.waitForFunction(() => document.title === 'Shell' && typeof port === 'object');
    expect(await application.inMain(({ window }) => window.isPageLoaded())).toBe(true);
  });

  it('finds the paths of dropped files at once, in folders too', async () => {
    const folder = await mkdtemp(join(tmpdir(), 'drop-'));
    await mkdir(join(folder, 'inner', 'deep'), { recursive: true });
    const files = [join(folder, 'a b.txt'), join(folder, 'inner', 'deep', 'ü.txt')];
    for (const file of files) await writeFile(file, '');
    const { page } = application;
    const found = page.evaluate(
      () =>
        new Promise((resolve) => {
          addEventListener('dragover', (event) => event.preventDefault());
          addEventListener('drop', async (event) => {
            event.preventDefault();
            const { files = [], items = [] } = event.dataTransfer ?? {};
            const paths = Array.from(files, port.pathForFile);
            const read = async (entry: FileSystemEntry | null | undefined): Promise<void> => {
              if (entry?.isFile) {
                const file = await new Promise<File>((found, failed) =>
                  (entry as FileSystemFileEntry).file(found, failed),
                );
                paths.push(port.pathForFile(file));
              } else if (entry) {
                const reader = (entry as FileSystemDirectoryEntry).createReader();
                const entries = await new Promise<FileSystemEntry[]>((found, failed) =>
                  reader.readEntries(found, failed),
                );
                for (const inner of entries) await read(inner);
              }
            };
            const entries = Array.from(items, (item) => item.webkitGetAsEntry());
            for (const entry of entries) await read(entry);
            resolve([...paths, port.pathForFile(new File([], 'made-up.txt'))]);
          });
        }),
    );
    const devtools = await page.context().newCDPSession(page);
    const data = { items: [], files: [files[0] ?? '', join(folder, 'inner')], dragOperationsMask: 1 };
    for (const type of ['dragEnter', 'dragOver', 'drop'] as const) {
      await devtools.send('Input.dispatchDragEvent', { type, x: 300, y: 300, data });
    }
    expect(await found).toEqual([...data.files, ...files, '']);
    await rm(folder, { recursive: true });
  });
});
