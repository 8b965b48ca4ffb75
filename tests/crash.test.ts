/*
 * Crashes the page through the DevTools protocol, connects anew and checks that the offered reload
 * brings back a page with a working API.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';

let application: RunningApplication;
beforeAll(async () => {
  application = await RunningApplication.start();
});
afterAll(() => application.stop());

test('a window whose page crashed offers to load it again', async () => {
  const devtools = await application.page.context().newCDPSession(application.page);
  // Not awaited, as a crashed page may never answer. The log tells when it has happened.
  devtools.send('Page.crash').catch(() => {});
  await expect.poll(() => application.log(), { timeout: 10_000 }).toContain('Renderer process gone');
  await application.connect();
  await application.page.getByRole('dialog').getByRole('button', { name: 'Reload' }).click();
  await application.page.getByText('New Connection', { exact: true }).waitFor();
  expect(await application.api.settings.getAll()).toMatchObject({ success: true });
});
