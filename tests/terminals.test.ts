import { writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';
import {
  createTestAccount,
  createTestKey,
  startOpensshServer,
  type TestAccount,
  type TestServer,
} from './openssh-server.ts';
import { openSshTerminal, plainShell, terminalScreen, terminalShows } from './terminal-page.ts';

let application: RunningApplication;
const page = () => application.page;
const type = (text: string) => page().keyboard.type(text);
const press = (keys: string) => page().keyboard.press(keys);
const tabs = () => page().getByRole('tab');
const lastRow = async () =>
  (await terminalScreen(page()).locator('> div').allTextContents()).filter(Boolean).at(-1);
/** As `stty size` tells it. */
const shownSize = async () =>
  (await page().locator('.terminal-status-size').textContent())?.split('×').reverse().join(' ') ?? '';

describe('a local terminal', () => {
  beforeAll(async () => {
    application = await RunningApplication.start({
      environment: { SHELL: '/bin/sh', PS1: 'local$ ', TMPDIR: '/var/tmp', ENV: '' },
    });
  });
  afterAll(() => application.stop());
  beforeEach(async () => {
    // The keys of the menus work once the window is there.
    await page().getByPlaceholder('Search profiles').waitFor();
    await press('Control+t');
    await terminalShows(page(), 'local$');
  });
  afterEach(async () => {
    if ((await tabs().count()) === 0) return;
    await press('Control+c');
    await type('exit\n');
    await tabs().first().waitFor({ state: 'detached' });
  });

  test('works at once, with the variables of the desktop, and closes with its shell', async () => {
    await type('echo "$TERM in $TMPDIR"\n');
    await terminalShows(page(), 'xterm-256color in /var/tmp');
    await type('exit\n');
    await tabs().first().waitFor({ state: 'detached' });
  });

  test('tells full-screen programs its size, and gives the screen back', async () => {
    await type(
      'printf "\\033[?1049h\\033[2J"; stty size; read key; stty size; read key; printf "\\033[?1049l"\n',
    );
    const size = await shownSize();
    await terminalShows(page(), size);
    expect(await terminalScreen(page()).textContent()).not.toContain('local$');

    await page().setViewportSize({ width: 900, height: 600 });
    await expect.poll(shownSize).not.toBe(size);
    await press('Enter');
    await terminalShows(page(), await shownSize());
    await press('Enter');
    await terminalShows(page(), /^local\$ printf.*local\$/);
  });

  test('copies what is selected, interrupts when nothing is, and pastes line by line', async () => {
    await type('echo one two; sleep 60\n');
    await terminalScreen(page())
      .getByText(/^one two/)
      .dblclick({ position: { x: 4, y: 8 }, force: true });
    await press('Control+c');
    await page().getByText('Text copied to clipboard', { exact: true }).waitFor();
    expect((await application.api.clipboard.readText()).data).toBe('one');
    await press('Control+c');
    await terminalShows(page(), /\^C.*local\$/);

    await application.api.clipboard.writeText('echo first$((1))\necho second$((2))\n');
    await press('Control+v');
    await terminalShows(page(), /first1.*second2/);
    await application.api.clipboard.writeText('echo third$((3))\n');
    await terminalScreen(page()).click({ button: 'middle', force: true });
    await terminalShows(page(), 'third3');
  });

  test('suggests a command typed before, never a secret', async () => {
    const suggestion = page().locator('.terminal-suggestion:visible');
    await type('echo hello\n');
    await terminalShows(page(), /hello.*hello.*local\$/);
    await type('stty -echo; printf "PIN> "; read pin; stty echo; echo got $pin\n');
    await terminalShows(page(), /got \$pin.*PIN>/);
    await type('echo1234\n');
    await terminalShows(page(), 'got echo1234');
    await type('echo');
    await suggestion.waitFor();
    expect(await suggestion.textContent()).toBe(' hello');
    await press('ArrowRight');
    await press('Enter');
    await expect
      .poll(async () => (await terminalScreen(page()).textContent())?.match(/hello/g)?.length)
      .toBe(4);
  });

  test('is searched, split and cleared', async () => {
    await type('for i in 1 2 3; do echo needle $i; done\n');
    await terminalShows(page(), 'needle 3');
    await page().getByRole('button', { name: 'Search', exact: true }).click();
    await type('NEEDLE 2');
    await page().getByText('1/1').waitFor();
    await press('Escape');

    await press('Control+Shift+d');
    await page().getByText('Pane 2').waitFor();
    await terminalShows(page(), /^local\$/);
    await type('exit\n');
    await page().getByText('Pane 2').waitFor({ state: 'detached' });
    await type('echo main pane\n');
    await terminalShows(page(), /needle 3.*main pane/);
    await press('Control+Shift+k');
    await expect.poll(() => terminalScreen(page()).textContent()).not.toContain('needle');
  });
});

describe('a terminal over SSH', () => {
  let account: TestAccount;
  let server: TestServer;

  beforeAll(async () => {
    account = await createTestAccount();
    const key = await createTestKey(account.home);
    // The key alone isn't enough: the second factor is asked for in the dialog.
    const config = [
      plainShell,
      'AuthenticationMethods publickey,keyboard-interactive',
      'KbdInteractiveAuthentication yes',
    ];
    server = await startOpensshServer({ authorizedKeys: [key.publicKey], config });
    application = await RunningApplication.start();
    const login = { privateKeyPath: key.path, secondFactor: account.password };
    await openSshTerminal(application, { server, account, ...login });
  });
  afterAll(async () => {
    await application?.stop();
    await server?.stop();
    await account?.remove();
  });

  test('shows 30 MB of output to the last line, and the window answers meanwhile', async () => {
    const lines = Array.from({ length: 15_000 }, (_, index) => `${index} `.padEnd(100, 'output ')).join('\n');
    const path = join(account.home, 'much');
    await writeFile(path, lines);
    await type(`for i in $(seq 20); do cat ${path}; done; echo; echo the last "line"\n`);
    await terminalShows(page(), /\d output/);
    const search = page().getByRole('button', { name: 'Search', exact: true });
    await search.click({ timeout: 5_000 });
    await press('Escape');
    await terminalShows(page(), 'the last line', 120_000);
    expect(await lastRow()).toMatch(/^ready\$/);
  }, 150_000);

  test('a lost connection comes back in its tab, with a code from the vault at hand', async () => {
    await application.api.otp.createVault('vault password');
    await application.api.otp.add({ issuer: 'Example', secret: 'GEZDGNBVGY3TQOJQ' });
    await type('printf "\\033[?1049hfull screen"; read key\n');
    await terminalShows(page(), /^full screen/);
    server.dropConnections();
    await page()
      .getByText(/^(Reconnecting|Verifying)/)
      .first()
      .waitFor();
    await page().getByRole('button', { name: 'OTP', exact: true }).click();
    await page()
      .getByRole('button', { name: /^Example/ })
      .click();
    expect(await page().getByLabel('Password:').inputValue()).toMatch(/^\d{6}$/);
    await press('Control+a');
    await type(`${account.password}\n`);
    await terminalShows(page(), /the last line.*new shell session.*ready\$/);
    await type('stty size\n');
    await terminalShows(page(), await shownSize());
    expect(await tabs().count()).toBe(1);
  });

  test('the shell takes the tab with it, and what was typed for all reaches it', async () => {
    await press('Control+Shift+b');
    await type('echo for all $((1 + 1))\n');
    await terminalShows(page(), 'for all 2');
    await press('Escape');
    await type('exit\n');
    await tabs().first().waitFor({ state: 'detached' });
  });
});
