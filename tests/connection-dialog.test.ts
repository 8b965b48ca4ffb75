/*
 * Drives the connection dialog of the running application against a real OpenSSH server:
 * connections by password, key file and shared account are filled in, tested and partly saved and
 * opened. One keyring, account, server and application serve all tests. The tests depend on their
 * order, as the restart test edits "By key" and opens "By password", which earlier ones made. The
 * keyring has to run before the application starts, because its bus address is handed over in the
 * environment.
 */
import { mkdir, rename, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';
import { startKeyring, type TestKeyring } from './keyring.ts';
import {
  createTestAccount,
  createTestKey,
  startOpensshServer,
  type TestAccount,
  type TestServer,
} from './openssh-server.ts';

let keyring: TestKeyring;
let account: TestAccount;
let server: TestServer;
let application: RunningApplication;

beforeAll(async () => {
  [keyring, account] = await Promise.all([startKeyring(), createTestAccount()]);
  // HOME points the application to this account's home, so the test can pick the key in the file
  // list without typing a path.
  const sshFolder = join(account.home, '.ssh');
  await mkdir(sshFolder);
  const key = await createTestKey(sshFolder, { passphrase: 'open sesame' });
  // The test looks for the key by this name.
  await rename(key.path, join(sshFolder, 'id_test'));
  server = await startOpensshServer({ authorizedKeys: [key.publicKey] });
  application = await RunningApplication.start({
    environment: { ...keyring.environment, HOME: account.home },
  });
});
afterAll(async () => {
  // If the setup failed halfway, some of these are undefined and the others must still be stopped.
  // The account goes last, after everything that uses it or its home.
  await application?.stop();
  await Promise.all([server?.stop(), keyring?.stop()]);
  await account?.remove();
});

/**
 * Asked anew on each use, so that the helpers below also work after a restart.
 */
const page = () => application.page;
const dialog = () => page().getByRole('dialog', { name: /^(New|Edit) Connection$/ });
/**
 * Without an exact match, "Name" would also find "Username".
 */
const field = (label: string) => dialog().getByLabel(label, { exact: true });
const press = (name: string) => dialog().getByRole('button', { name, exact: true }).click();
const profileRow = (name: string) => page().getByRole('treeitem', { name });
const notification = (title: string) => page().locator('.toast-title', { hasText: title });

/**
 * More than one button may match, and Playwright refuses to click when a locator finds several.
 */
const openDialog = () =>
  page()
    .getByRole('button', { name: /^New connection/i })
    .first()
    .click();

async function fill(values: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(values)) await field(label).fill(value);
}

/** An earlier test's notification must be gone: the next one is this test's. */
async function expectLogin(): Promise<void> {
  const success = notification('SSH test successful');
  await success.waitFor({ state: 'detached' });
  await press('Test connection');
  await success.waitFor();
}

test('a connection by password is made, tested and opened', async () => {
  await openDialog();
  await fill({ Host: 'my server', Username: account.name });
  await page().keyboard.press('Enter');
  // The focus on the first invalid field shows that the check has run. Reading the alerts does not
  // wait by itself.
  await field('Name').and(page().locator(':focus')).waitFor();
  expect(await dialog().getByRole('alert').allTextContents()).toEqual([
    'Name is required',
    'Invalid host: characters not allowed',
  ]);

  await fill({
    Name: 'By password',
    Host: server.host,
    Port: String(server.port),
    Password: 'wrong',
  });
  await press('Test connection');
  // The first contact asks whether to trust the server's key. Later logins expect no such
  // question, even though this one fails for its password.
  await page().getByRole('button', { name: 'Trust and continue' }).click();
  await dialog().getByRole('alert').filter({ hasText: 'Failed: Authentication failed' }).waitFor();
  await fill({ Password: account.password });
  await press('Test connection');
  await notification('SSH test successful').waitFor();
  // Testing a connection must not save it: the list is still empty before Create.
  expect(await application.api.profile.getAll()).toEqual({ success: true, data: [] });

  await press('Create');
  await dialog().waitFor({ state: 'detached' });
  await profileRow('By password').dblclick();
  await notification('Connected to By password').waitFor();
  // Only the opened connection counts; the two tests before it leave no entry.
  expect((await application.api.history.getAll()).data).toHaveLength(1);
});

test('a connection by key file is made and tested', async () => {
  await openDialog();
  await fill({ Name: 'By key', Host: server.host, Port: String(server.port), Username: server.username });
  await press('Private Key');
  await press('Browse');
  await page().getByRole('option', { name: 'id_test', exact: true }).dblclick();
  await dialog().getByRole('img', { name: 'Key file accessible' }).waitFor();
  await dialog().getByLabel('Key protected by a passphrase').check();
  await fill({ Passphrase: 'open sesame' });
  await expectLogin();
  await press('Create');
  await dialog().waitFor({ state: 'detached' });
});

test('a shared account is made in place, logs in and is deleted', async () => {
  await openDialog();
  // The name stays empty, as testing does not need one and the form is cancelled in the end.
  await fill({ Host: server.host, Port: String(server.port) });
  await press('New Account');
  const newAccount = dialog().getByRole('group', { name: 'New Account' });
  await newAccount.getByLabel('Account name').fill('Operations');
  await newAccount.getByLabel('Username').fill(account.name);
  await newAccount.getByLabel('Password').fill(account.password);
  // Enter in this group saves the account and not the connection: the dialog stays open and names
  // the account it will use.
  await page().keyboard.press('Enter');
  await dialog().getByText(`Will use: ${account.name}`).waitFor();
  await expectLogin();

  await press('Shared Accounts');
  await page().getByRole('button', { name: 'Delete Operations' }).click();
  await page()
    .getByRole('dialog', { name: 'Delete this account?' })
    .getByText('Delete', { exact: true })
    .click();
  await page().getByText('No shared accounts').waitFor();
  // Escape closes the list of accounts, and Cancel then the connection dialog beneath it.
  await page().keyboard.press('Escape');
  await press('Cancel');
});

test('a changed connection and its secrets are there after a restart', async () => {
  await profileRow('By key').hover();
  await profileRow('By key').getByRole('button', { name: 'Edit' }).click();
  // Only the name is touched, so the passphrase has to survive the edit as well.
  await fill({ Name: 'Renamed' });
  await press('Save');
  await profileRow('Renamed').waitFor();

  // The keyring runs on meanwhile. No password or passphrase is typed afterwards, so connecting
  // shows that both were kept.
  await application.restart();
  for (const name of ['By password', 'Renamed']) {
    await profileRow(name).dblclick();
    await notification(`Connected to ${name}`).waitFor();
  }
}, 60_000);

test('a refused save leaves the form as it was', async () => {
  const file = join(application.userDataDir, 'profiles.json');
  await rename(file, `${file}.away`);
  // A folder that is not empty takes the place of the file, which can then be neither written nor
  // replaced by renaming another over it.
  await mkdir(join(file, 'in the way'), { recursive: true });
  await openDialog();
  await fill({ Name: 'Refused', Host: 'localhost', Username: 'ada', Password: 'typed' });
  await press('Create');
  await dialog().getByRole('alert').filter({ hasText: 'Change not saved' }).waitFor();
  expect(await field('Password').inputValue()).toBe('typed');

  await rm(file, { recursive: true });
  await rename(`${file}.away`, file);
  // The same form is sent again without filling anything in, which works only if the refusal left
  // every value in place.
  await press('Create');
  await profileRow('Refused').waitFor();
});
