/*
 * Runs the handlers and the manager together against real shells, with a fake window in place of
 * the page. Each test opens a page, which builds a new manager, then sends requests and input and
 * reads back what the window was sent. The manager and the lock state are shared variables: hooks
 * reset the lock before each test and kill the remaining shells afterwards. Shells answer in their
 * own time, so the tests wait for a result with a time limit.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell } from '../../desktop/fake-shell.ts';
import { EventDelivery } from '../core/event-delivery.ts';
import { RequestRegistration } from '../core/register-requests.ts';
import { registerTerminalHandlers } from './local-terminal-handlers.ts';
import { LocalTerminalManager } from './local-terminal-manager.ts';
import { loadPseudoTerminals } from './pseudo-terminals.ts';

const size = { cols: 80, rows: 24 };
/**
 * Read through a closure at each check, so a test can lock and unlock a page that is already open.
 */
let isUnlocked = true;
let terminals: LocalTerminalManager;

function openPage(isStoreBuild = false) {
  const { messages, windows } = createFakeShell();
  const window = windows.create();
  terminals = new LocalTerminalManager(loadPseudoTerminals(isStoreBuild));
  registerTerminalHandlers(
    new RequestRegistration(messages, () => isUnlocked),
    terminals,
    new EventDelivery(windows),
  );
  return {
    ask: (request: string, ...details: unknown[]) => messages.ask(window, `terminal.${request}`, ...details),
    type: (sessionId: string, text: string) => messages.tell(window, 'terminal.input', sessionId, text),
    setFlow: (sessionId: string, paused: boolean) => messages.tell(window, 'ssh.setFlow', sessionId, paused),
    // Joins all batches, as the text may be cut at any point between two messages.
    output: () =>
      window.sent
        .filter(([event]) => event === 'terminalOutput')
        .map(([, , text]) => text)
        .join(''),
    statuses: () => window.sent.filter(([event]) => event === 'sshStatus').map(([, status]) => status),
  };
}

async function openShell(page: ReturnType<typeof openPage>): Promise<string> {
  const { data } = (await page.ask('spawn', size)) as { data: { sessionId: string } };
  return data.sessionId;
}

beforeEach(() => {
  isUnlocked = true;
  vi.stubEnv('SHELL', '/bin/sh');
  // Vitest runs a function returned from beforeEach as clean-up after the test.
  return () => vi.unstubAllEnvs();
});
afterEach(() => terminals.killAll());

test('a shell takes input and sizes, and tells once how it ended, after its last words', async () => {
  const page = openPage();
  const sessionId = await openShell(page);
  await page.ask('resize', { sessionId, cols: 101, rows: 31 });
  // `exit 3` gives a code that can't be mistaken for an ordinary end.
  page.type(sessionId, 'stty size; printf "%s\\n" "$TERM"; exit 3\r');
  await vi.waitFor(() => expect(page.statuses()).not.toEqual([]), 5_000);
  // stty prints rows before columns, so 31 101 shows that the resize arrived.
  expect(page.output()).toContain('31 101\r\nxterm-256color\r\n');
  // Compares the whole list, so a second status would fail the test.
  expect(page.statuses()).toEqual([
    { sessionId, status: 'disconnected', cleanExit: true, message: 'Sortie : 3' },
  ]);
});

test('a shell that could not start keeps its tab', async () => {
  // This program ends at once with code 1. Nothing was typed, so the status must come without
  // cleanExit.
  vi.stubEnv('SHELL', '/bin/false');
  const page = openPage();
  const sessionId = await openShell(page);
  await vi.waitFor(() => expect(page.statuses()).not.toEqual([]), 5_000);
  expect(page.statuses()).toEqual([{ sessionId, status: 'disconnected', message: 'Sortie : 1' }]);
});

test('a paused shell waits, and loses nothing', async () => {
  const page = openPage();
  const sessionId = await openShell(page);
  page.setFlow(sessionId, true);
  // The quotes keep the echoed command line from containing `the end`; only the output of echo
  // does.
  page.type(sessionId, "seq -f 'line %.0f' 50000; echo the 'end'\r");
  await pause(300);
  // The shell may fill the system's buffer, but must not get this far while nobody reads.
  expect(page.output()).not.toContain('line 40000');
  page.setFlow(sessionId, false);
  // Not `expect`, which would word the whole output each time that the end is still missing.
  await vi.waitUntil(() => page.output().includes('line 50000\r\nthe end\r\n'), 10_000);
  // The typed command holds `line %.0f`, which the pattern doesn't match, so only printed lines
  // count.
  expect(page.output().match(/line \d+\r\n/g)).toHaveLength(50_000);
});

test('a shell that starts while all output is held waits too', async () => {
  const page = openPage();
  // Held before the shell exists, so that only the check made in spawn can pause it.
  terminals.holdOutput(true);
  const sessionId = await openShell(page);
  page.type(sessionId, 'echo he""re\r');
  await pause(300);
  // Not even the prompt or the echo of the typed line may come through.
  expect(page.output()).toBe('');
  terminals.holdOutput(false);
  await vi.waitFor(() => expect(page.output()).toContain('here'), 5_000);
});

test('a locked application starts no shell and types nothing, but lets shells live', async () => {
  const page = openPage();
  const sessionId = await openShell(page);
  isUnlocked = false;
  expect(await page.ask('spawn', size)).toMatchObject({ success: false });
  // If this got through, the shell would end and the later echo would never print.
  page.type(sessionId, 'exit\r');
  isUnlocked = true;
  page.type(sessionId, 'echo still he""re\r');
  await vi.waitFor(() => expect(page.output()).toContain('still here'), 5_000);
});

test('the store build has no local shells', async () => {
  const page = openPage(true);
  expect(await page.ask('spawn', size)).toMatchObject({
    success: false,
    error: expect.stringMatching(/App Store/),
  });
  // No input handler is registered in this mode; the message must simply go unheard.
  page.type('any', 'text');
  expect(() => terminals.spawn(80, 24)).toThrow(/App Store/);
});
