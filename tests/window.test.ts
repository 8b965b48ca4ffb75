import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';
import { createTestKey, startOpensshServer, type TestServer } from './openssh-server.ts';

let keyFolder: string;
let server: TestServer;
let application: RunningApplication;

beforeAll(async () => {
  keyFolder = await mkdtemp(join(tmpdir(), 'keys-'));
  const key = await createTestKey(keyFolder);
  server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  application = await RunningApplication.start();
  for (const name of ['web', 'database', 'mail']) {
    await application.api.profile.create({
      name,
      type: 'ssh',
      host: server.host,
      port: server.port,
      username: server.username,
      authMethod: 'privateKey',
      privateKeyPath: key.path,
    });
  }
  // The page reads the profiles when it starts.
  await application.restart();
});
afterAll(async () => {
  await application?.stop();
  await server?.stop();
  await rm(keyFolder, { recursive: true, force: true });
});

const patience = { timeout: 10_000 };
const page = () => application.page;
const press = async (...keys: string[]) => {
  for (const key of keys) await page().keyboard.press(key);
};
const type = (text: string) => page().keyboard.type(text);
const search = () => page().getByPlaceholder('Search profiles');
const tab = (name: string) => page().getByRole('tab', { name: new RegExp(`^${name},`) });
const group = (name: string) => page().getByRole('button', { name: new RegExp(`^Group: ${name},`) });

/** The strip as it reads: pills in brackets, the active tab with a star. */
const strip = () =>
  page()
    .locator('[data-strip-key]')
    .evaluateAll((elements) =>
      elements
        .map((element) => {
          const name = element
            .getAttribute('aria-label')
            ?.replace(/^Group: /, '')
            .split(',')[0];
          if (element.getAttribute('role') !== 'tab') return `[${name}]`;
          return element.getAttribute('aria-selected') === 'true' ? `${name}*` : name;
        })
        .join(' '),
    );
const stripBecomes = (text: string) => expect.poll(strip, patience).toBe(text);
const hears = (text: string) =>
  page().getByRole('status').filter({ hasText: text }).waitFor({ state: 'attached' });
const focusedName = () => page().evaluate(() => document.activeElement?.getAttribute('aria-label'));

test('everything is within reach of the keyboard', async () => {
  await search().waitFor();
  await search().focus();
  await type('data');
  await press('Tab', 'Enter');
  await page().getByRole('button', { name: 'Trust and continue' }).waitFor();
  await press('Enter');
  await hears('Connected to database');

  // In the terminal, Ctrl+T belongs to the shell.
  await press('Control+Shift+ArrowUp', 'Control+t');
  await stripBecomes('database Local Terminal*');
  await press('Control+Tab');
  await stripBecomes('database* Local Terminal');

  await press('Control+Shift+ArrowUp', 'Alt+ArrowRight');
  await hears('Tab moved to position 2 of 2');
  expect(await focusedName()).toBe('database, Connected');
  await press('Shift+F10', 'Enter');
  await type('Production');
  await press('Enter');
  await stripBecomes('Local Terminal [Production] database*');
  await expect.poll(focusedName, patience).toMatch(/^Group: Production/);
  await press('Enter');
  await hears('Group collapsed: Production');
  await press('Enter', 'Escape');

  // The terminal has the keyboard again, also when the search goes with its sidebar.
  await search().focus();
  await press('Control+b');
  await type('typed into the shell');
  await page().locator('.xterm-rows:visible').filter({ hasText: 'typed into the shell' }).waitFor();
  await press('Control+Shift+ArrowUp', 'Control+b', 'Control+w');
  await stripBecomes('Local Terminal*');
  await press('Control+Shift+ArrowUp', 'Control+w');
  await stripBecomes('');
});

test('everything is within reach of the mouse', async () => {
  await search().fill('');
  for (const name of ['web', 'mail']) {
    await page().getByRole('treeitem', { name }).dblclick();
    await tab(name).waitFor();
  }
  await page().getByRole('button', { name: 'Local terminal' }).first().click();
  await stripBecomes('web mail Local Terminal*');

  await tab('Local Terminal').dragTo(tab('web'), { targetPosition: { x: 4, y: 10 } });
  await stripBecomes('Local Terminal* web mail');
  await tab('web').click({ button: 'right' });
  await page().getByRole('menuitem', { name: 'New group with this tab' }).click();
  await page().getByRole('button', { name: 'Green' }).click();
  await page().getByRole('button', { name: 'OK' }).click();
  await tab('mail').dragTo(group('Group 1'));
  await stripBecomes('Local Terminal* [Group 1] web mail');
  await group('Group 1').click();
  await stripBecomes('Local Terminal* [Group 1]');

  await group('Group 1').click({ button: 'right' });
  await page().getByRole('button', { name: 'Close 2 sessions' }).click();
  await page().getByRole('button', { name: 'Close', exact: true }).last().click();
  await stripBecomes('Local Terminal*');
  await tab('Local Terminal').hover();
  await tab('Local Terminal').getByRole('button', { name: 'Close' }).click();
  await page().getByText('SSH / SFTP / RDP / VNC Client').waitFor();
});

test('the last sessions come back, behind the lock', async () => {
  await application.api.settings.update({ startupAction: 'restoreLast' });
  for (const name of ['mail', 'web']) {
    await page().getByRole('treeitem', { name }).dblclick();
    await tab(name).waitFor();
  }
  await application.api.appLock.enable('correct horse');
  await application.restart();

  const lock = page().getByRole('dialog', { name: 'Application locked' });
  await lock.waitFor();
  expect(await page().getByRole('treeitem').count(), 'nothing behind the lock can be reached').toBe(0);
  await press('Control+t');
  await type('wrong\n');
  await lock.getByRole('alert').filter({ hasText: 'Incorrect password' }).waitFor();
  await type('correct horse\n');
  await lock.waitFor({ state: 'detached' });
  await stripBecomes('mail web*');
});

test('the lock covers a half-filled dialog, and lets no open question through', async () => {
  await page().getByRole('button', { name: 'New Connection' }).first().click();
  await type('half a na');
  const isConfirmed = application.api.app.confirm({ texte: 'Delete everything?' });
  await page().getByRole('dialog', { name: 'Delete everything?' }).waitFor();
  await application.api.appLock.lock();
  expect(await isConfirmed).toEqual({ success: true, data: false });

  const lock = page().getByRole('dialog', { name: 'Application locked' });
  await lock.waitFor();
  await type('correct horse\n');
  await lock.waitFor({ state: 'detached' });
  await type('me');
  expect(await page().evaluate(() => (document.activeElement as HTMLInputElement).value)).toBe('half a name');
});
