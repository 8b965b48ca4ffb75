/*
 * Works the application's menu, its questions and its file dialogs mostly by keyboard, and checks
 * which keys reach the page meanwhile. The setup adds an input and listeners to the page, which
 * note keys and menu actions in two global arrays. Both arrays are emptied and the input is
 * focused before each test, so no test sees the keys of another.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';

/**
 * Both exist in the page only; the test process reads them through evaluate.
 */
declare global {
  var opened: string[];
  var keysSeen: string[];
}

let application: RunningApplication;
let folder = '';

beforeAll(async () => {
  // LC_ALL would override LANG, and the tests look for English names.
  application = await RunningApplication.start({ environment: { LANG: 'en_US.UTF-8', LC_ALL: '' } });
  folder = await mkdtemp(join(tmpdir(), 'files-'));
  for (const name of ['alpha.txt', 'beta.txt', 'beta.json']) await writeFile(join(folder, name), name);
  await application.page.evaluate(() => {
    globalThis.opened = [];
    globalThis.keysSeen = [];
    api.app.onClearTerminal(() => void opened.push('clear terminal'));
    api.app.onSwitchTab((index) => void opened.push(`tab ${index}`));
    addEventListener('keydown', (event) => keysSeen.push(event.key), true);
    const field = document.body.appendChild(document.createElement('input'));
    field.id = 'field';
    // Stands for a page that keeps a chord for itself: 2 is kept, any other key is left to the
    // menu.
    field.addEventListener('keydown', (event) => event.key === '2' && event.preventDefault());
  });
});
afterAll(async () => {
  await application.stop();
  await rm(folder, { recursive: true, force: true });
});
beforeEach(() =>
  application.page.evaluate(() => {
    // Shortens the arrays in place.
    opened.length = keysSeen.length = 0;
    document.getElementById('field')?.focus();
  }),
);

const focused = () => application.page.evaluate(() => document.activeElement?.id);
const press = async (...keys: string[]) => {
  for (const key of keys) await application.page.keyboard.press(key);
};

test('the menu is used by keyboard and gives the focus back', async () => {
  const { page } = application;
  await press('F10', 'v');
  await page.getByRole('menuitem', { name: 'Zoom In' }).waitFor();
  await press('c', 'Enter');
  await page.waitForFunction(() => opened.includes('clear terminal'));
  expect(await focused()).toBe('field');
  // The page sees the key that it could have kept, and none of those typed in the menu.
  expect(await page.evaluate(() => keysSeen)).toEqual(['F10']);
});

test('a chord is the menu’s only when the page leaves it', async () => {
  // Tabs count from 0, so Control+3 reports "tab 2". Had the menu also taken Control+2, "tab 1"
  // would be in the list.
  await press('Control+2', 'Control+3');
  await application.page.waitForFunction(() => opened.length > 0);
  expect(await application.page.evaluate(() => opened)).toEqual(['tab 2']);
});

test('a question keeps the keys from the page until it is answered', async () => {
  const { page } = application;
  const ask = () => page.evaluate(() => api.app.confirm({ texte: 'Delete?\nFor good.', destructif: true }));
  // Asked at once, but shown one after the other: the second waits until the first is answered.
  const answers = [ask(), ask()];
  const question = page.getByRole('dialog', { name: 'Delete?' });
  await question.getByRole('button', { name: 'Cancel' }).waitFor();
  expect(await question.count()).toBe(1);
  // The x does nothing, Tab moves to the confirming button and Enter answers the first question
  // with true. Escape then answers the second with false.
  await press('x', 'Tab', 'Enter');
  await press('Escape');
  expect(await Promise.all(answers)).toEqual([
    { success: true, data: true },
    { success: true, data: false },
  ]);
  expect(await focused()).toBe('field');
  expect(await page.evaluate(() => keysSeen)).toEqual([]);
});

test('a file is found by typing its name, and replaced only on demand', async () => {
  const { page } = application;
  const filters = [{ name: 'Text', extensions: ['txt'] }];
  const opening = application.api.app.showOpenDialog({ defaultPath: folder, filters });
  await page.getByRole('option', { name: 'beta.txt' }).waitFor();
  // The filter hides beta.json, so b can only mean beta.txt.
  expect(await page.getByRole('option').allTextContents()).toHaveLength(2);
  await press('b', 'Enter');
  expect(await opening).toMatchObject({ success: true, data: [join(folder, 'beta.txt')] });

  const saving = application.api.app.showSaveDialog({ defaultPath: join(folder, 'alpha.txt'), filters });
  await page.getByRole('option', { name: 'alpha.txt' }).waitFor();
  // Accepts the suggested name, which exists already. Cancelling the question returns to the file
  // dialog, and the save is still pending.
  await press('Enter');
  await page
    .getByRole('dialog', { name: 'Replace the file?' })
    .getByRole('button', { name: 'Cancel' })
    .click();
  // The extension comes from the filter, and as gamma.txt does not exist, no question follows.
  await page.getByRole('textbox', { name: 'Name' }).fill('gamma');
  await press('Enter');
  expect(await saving).toEqual({ success: true, data: join(folder, 'gamma.txt') });
});
