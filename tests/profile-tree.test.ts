import { afterAll, beforeAll, expect, test } from 'vitest';
import type { RunningApplication } from './application.ts';
import { startWithProfiles } from './application-with-profiles.ts';

let application: RunningApplication;
beforeAll(async () => {
  const farm = Array.from({ length: 310 }, (_, index) => ({ name: `server-${index}`, group: 'Farm' }));
  application = await startWithProfiles([{ name: 'web', group: 'Customers/Sites' }, ...farm]);
});
afterAll(() => application?.stop());

const page = () => application.page;
const press = (...keys: string[]) =>
  keys.reduce((before, key) => before.then(() => page().keyboard.press(key)), Promise.resolve());
const search = () => page().getByRole('searchbox', { name: 'Search profiles' });
const row = (name: string) => page().getByRole('treeitem', { name: new RegExp(`^${name},`) });
const rows = () => page().getByRole('treeitem');
const focusedRow = () =>
  page().evaluate(() => document.activeElement?.getAttribute('aria-label')?.split(',')[0]);

test('a profile is found in a collapsed folder, copied, marked and deleted by keyboard', async () => {
  await row('Customers').click();
  await row('web').waitFor({ state: 'detached' });

  await search().fill('sites');
  await press('ArrowDown', 'Shift+F10');
  await page().getByRole('menuitem', { name: 'Duplicate' }).press('Enter');
  await row('web \\(copy\\)').waitFor();
  expect(await focusedRow()).toBe('web');

  await press('Shift+F10');
  await page().getByRole('menuitem', { name: 'Add to favorites' }).press('Enter');
  await page().getByRole('region', { name: 'Favorites' }).getByRole('button', { name: /^web,/ }).waitFor();

  await press('Shift+F10', 'End', 'Enter');
  const question = page().getByRole('dialog', { name: 'Delete this profile?' });
  await question.getByText('Delete', { exact: true }).click();
  await row('web').waitFor({ state: 'detached' });
  await expect.poll(focusedRow).toBe('web (copy)');

  await search().fill('');
  await row('web \\(copy\\)').waitFor({ state: 'detached' });
  await row('Customers').waitFor();
});

test('in a long list the focused row keeps the keyboard while it is out of sight', async () => {
  expect(await rows().count()).toBeLessThan(100);
  await row('Customers').focus();
  await press('End', 'ArrowUp');
  const name = await focusedRow();
  await row('Customers').waitFor({ state: 'detached' });

  await page()
    .locator('.sidebar-scroller')
    .evaluate((list) => list.scrollTo(0, 0));
  await row('Customers').waitFor();
  expect(await focusedRow()).toBe(name);
  await press('ArrowDown', 'ArrowUp');
  expect(await focusedRow()).toBe(name);

  // Collapsed, the list is short enough to be drawn whole.
  await press('Home', 'f', 'ArrowLeft');
  await expect.poll(() => rows().count()).toBe(2);
  expect(await focusedRow()).toBe('Farm');
});
