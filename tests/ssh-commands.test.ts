/*
 * Runs commands and shells over one live SSH connection to an OpenSSH server and checks what comes
 * back: output, exit codes, signals, timeouts and held-back data. The account, server, application
 * and session are made once in beforeAll and shared, so a test that ended the main session would
 * break those after it. Most checks go through run, which executes a command on that session; the
 * last two tests talk to shells the way the page does, with messages. The test on further shells
 * counts status events since the application started, so no earlier test may cause one.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { getTranslations } from '../main/catalog/message-catalog.ts';
import type { ExecOptions } from '../main/ssh/remote-command.ts';
import {
  createTestAccount,
  createTestKey,
  startOpensshServer,
  type TestAccount,
  type TestServer,
} from './openssh-server.ts';
import { startApplication, type TestApplication, until } from './ssh-application.ts';

const folder = mkdtempSync(join(tmpdir(), 'commands-'));
let account: TestAccount;
let server: TestServer;
let app: TestApplication;
let sessionId: string;

beforeAll(async () => {
  const key = await createTestKey(folder);
  account = await createTestAccount();
  server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  app = await startApplication();
  // The server's host key is unknown to this new application, so the answer to that dialog has to
  // be queued before connecting.
  app.shell.dialogs.choices.push(1);
  const login = { authMethod: 'privateKey', privateKeyPath: key.path, username: account.name } as const;
  sessionId = (await app.connect(app.addProfile(server, login).id)).data?.sessionId as string;
});
afterAll(async () => {
  await app.stop();
  await server.stop();
  await account.remove();
  rmSync(folder, { recursive: true });
});

/**
 * Reads sessionId when called, not when defined, because beforeAll fills it later.
 */
const run = (command: string, limitMs?: number, options?: ExecOptions) =>
  app.sshSessions.sessions.execCommand(sessionId, command, limitMs, options);

// The last command prints 9,000,000 bytes, 611,392 more than the 8,388,608 (8 MiB) that are kept,
// and its result then has no exit code.
test.each<[command: string, result: object]>([
  // "é" arrives in two halves.
  [
    "printf 'caf\\303'; sleep 0.2; printf '\\251'; echo no >&2; exit 3",
    { stdout: 'café', stderr: 'no\n', code: 3 },
  ],
  ['kill -TERM $$', { code: 0, signal: 'SIGTERM' }],
  ['head -c 9000000 /dev/zero | tr "\\0" a', { stdout: 'a'.repeat(8_388_608), truncated: true, code: null }],
])('gathers what "%s" prints and how it ends', async (command, result) => {
  // The defaults come first, so a row names just what differs from a quiet, complete run.
  expect(await run(command)).toEqual({ stdout: '', stderr: '', truncated: false, ...result });
});

test('hands a command its input', async () => {
  // "é" takes two bytes in UTF-8, so 100,000 of them count as 200,000. wc prints its count once
  // its input ends, so this also shows that the input gets closed.
  expect(await run('wc -c', 5_000, { entree: 'é'.repeat(100_000) })).toMatchObject({
    stdout: '200000\n',
    code: 0,
  });
});

test('at the time limit fails, gives what there is, or lets the command go on', async () => {
  // The 300 ms limit falls within the one-second sleep: "begun" is out by then, "done" and the
  // exit code are not.
  const command = 'echo begun; sleep 1; echo done; exit 4';
  await expect(run(command, 300)).rejects.toThrow(getTranslations().errExecTimeout(300));
  const partial = { stdout: 'begun\n', timedOut: true, code: null };
  expect(await run(command, 300, { resolveOnTimeout: true })).toMatchObject(partial);

  // The result comes at the limit here too, but suite follows the command to its real end, and
  // lire gives the output from the beginning, not just the part after the limit.
  const { suite, ...result } = await run(command, 300, { garderOuvert: true });
  expect(result).toMatchObject(partial);
  expect(await suite?.fin).toEqual({ code: 4, sansCode: false, truncated: false });
  expect(suite?.lire().stdout).toBe('begun\ndone\n');
});

test('stops a command, also one whose input is closed or that does not listen', async () => {
  // The stop comes after 300 ms, far below the 10-second limit, so it is the stop that ends the
  // command. The delay also gives the shell time to set its trap.
  const stopped = (command: string) =>
    run(command, 10_000, { entree: '', surOuverture: (arreter) => setTimeout(arreter, 300) });
  expect(await stopped('sleep 9')).toMatchObject({ signal: 'SIGTERM', code: 0 });
  // An ignored signal stays ignored in child processes, so neither the shell nor its sleep reacts
  // to TERM, and the call has to return without a confirmed end.
  const unwilling = "trap '' TERM; sleep 9 & wait; wait";
  expect(await stopped(unwilling)).toMatchObject({ arretNonConfirme: true, sansCode: true, code: 0 });
});

test('opens further shells on the same connection, and reads the server’s figures over it', async () => {
  const parentSessionId = sessionId;
  const split = (await app.ask('ssh.openExtraShell', { parentSessionId, cols: 100, rows: 30 })).data
    ?.sessionId as string;
  // stty prints rows before columns, hence "30 100" for a shell opened with 100 columns and 30
  // rows.
  app.tell('ssh.input', split, 'stty size; stty -a; exit\n');
  await until(() => app.received('sshStatus').length === 1);
  expect(app.output(split)).toContain('30 100');
  expect(app.output(split), 'one Backspace takes a whole character').toMatch(/\siutf8/);
  expect(app.received('sshStatus')).toEqual([
    [{ sessionId: split, status: 'disconnected', cleanExit: true }],
  ]);
  expect((await app.ask('ssh.monitorFetch', sessionId)).data).toMatchObject({ os: 'Linux' });
  const unknown = await app.ask('ssh.openExtraShell', { parentSessionId: 'x' });
  expect(unknown.error).toBe(getTranslations().errParentSessionNotFound('x'));
});

test('lets the server wait while the page cannot keep up', async () => {
  const bytes = () => app.output(sessionId).length;
  app.page.behind = true;
  // The terminal echoes the typed line, which holds the sum unsolved. "fin2" therefore appears
  // once the command has really run.
  app.tell('ssh.input', sessionId, "head -c 9000000 /dev/zero | tr '\\0' a; echo fin$((1 + 1))\n");
  await new Promise((resolve) => setTimeout(resolve, 500));
  const heldBack = bytes();
  // Some data may still pass before the brake takes hold, so the bound is a third of the 9,000,000
  // bytes, not zero.
  expect(heldBack).toBeLessThan(3_000_000);
  app.tell('ssh.setFlow', sessionId, false);
  expect(bytes()).toBe(heldBack);
  app.page.behind = false;
  await until(() => app.output(sessionId).includes('fin2'));
  // What was held back arrives in full: waiting must not turn into dropping.
  expect(bytes()).toBeGreaterThan(9_000_000);
});
