/*
 * Drives the built application through its page, its processes and its files: menus and quitting,
 * a second start, lost output, and sudden death. A fresh application with a data folder of its own
 * is started before each test and removed after it, so a test may kill it or damage its files. The
 * stop after a test copes with an application that has ended already.
 */
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { smallestWindow } from '../main/core/window/window-state.ts';
import type { SshUrlEvent } from '../model/window-events.ts';
import { RunningApplication } from './application.ts';

let application: RunningApplication;

beforeEach(async () => {
  application = await RunningApplication.start({ environment: { LANG: 'fr_FR.UTF-8', LC_ALL: '' } });
});
afterEach(() => application.stop());

const settingsFile = () => join(application.userDataDir, 'settings.json');

async function chooseInMenu(menu: string, item: string): Promise<void> {
  await application.page.getByRole('menubar').getByRole('menuitem', { name: menu }).click();
  await application.page.getByRole('menuitem', { name: item }).click();
}

test('the menus change their language at once, and quitting asks about open sessions', async () => {
  const { api, page } = application;
  await chooseInMenu('Fichier', 'Nouveau terminal local');
  await page.getByRole('tab').waitFor();
  await api.settings.update({ language: 'de' });
  await chooseInMenu('Datei', 'Tolvix beenden');
  const question = page.getByRole('dialog', { name: 'Aktive Sitzungen' });
  await question.getByRole('button', { name: 'Abbrechen' }).click();
  // The dialog has to be gone before the second try, or the next click could meet the old one.
  await question.waitFor({ state: 'hidden' });

  await chooseInMenu('Datei', 'Tolvix beenden');
  await question.getByRole('button', { name: 'Beenden' }).click();
  expect(await application.ended()).toBe(0);
  // The log stays French, the language of the start, though the menus are German by now.
  expect(application.log()).toContain('Terminal local tué');
});

test('a second start hands its link to the first one and ends', async () => {
  // Not awaited yet: it settles when the link arrives, which the second start below brings about.
  const link = application.page.evaluate(
    () => new Promise<SshUrlEvent>((resolve) => void api.app.onSSHUrl(resolve)),
  );
  expect(await application.startBeside('ssh://kim@host.example:2222')).toBe(0);
  expect(await link).toEqual({ host: 'host.example', port: 2222, username: 'kim' });

  // In the smallest window, what is told of the link leaves the buttons of the dialog that it opens free.
  const { page } = application;
  await page.setViewportSize(smallestWindow);
  await page.locator('.toast-visible').waitFor();
  const buttons = page.getByRole('dialog').locator('header button, footer button');
  await buttons.last().waitFor();
  // A button is free when the topmost element at its centre is the button or lies in it: one at x
  // 100 and y 20, 80 wide and 30 high, is tested at 140, 35.
  const covered = await buttons.evaluateAll((all) =>
    all.filter((button) => {
      const { x, y, width, height } = button.getBoundingClientRect();
      return !button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    }),
  );
  expect(covered).toEqual([]);
});

test('it goes on when nobody reads its output any more, and still ends when told to', async () => {
  application.closeOutput();
  expect(await application.api.settings.update({ copyOnSelect: true })).toMatchObject({ success: true });
  await application.quit();
  // The output is closed, so the log file has to tell how it ended.
  const log = await readFile(join(application.userDataDir, 'logs', 'tolvix.log'), 'utf8');
  expect(log).toContain('Nettoyage terminé');
  expect(log).not.toContain('EPIPE');
});

test('settings survive a sudden death, and a damaged file is set aside', async () => {
  let confirmed = 0;
  // Saves one port after another without a pause until the kill makes a call fail, which ends the
  // loop quietly.
  const updates = (async () => {
    for (let mcpPort = 2_000; ; mcpPort += 1) {
      const { success } = await application.api.settings.update({ mcpPort });
      if (success) confirmed = mcpPort;
    }
  })().catch(() => {});
  await vi.waitUntil(() => confirmed > 2_020, { timeout: 10_000 });
  await application.quit('SIGKILL');
  await updates;
  const { mcpPort } = JSON.parse(await readFile(settingsFile(), 'utf8'));
  // One more save may have reached the file without its answer getting back: with 2,025 confirmed,
  // 2,025 or 2,026 passes, but 2,024 would be a lost setting.
  expect(mcpPort).toBeGreaterThanOrEqual(confirmed);

  await writeFile(settingsFile(), '{"theme":');
  await application.start();
  expect(await application.api.settings.getAll()).toMatchObject({ success: true, data: { mcpPort: 49_422 } });
  const kept = (await readdir(application.userDataDir)).find((name) => name.includes('unreadable'));
  expect(await readFile(join(application.userDataDir, kept ?? ''), 'utf8')).toBe('{"theme":');
});
