import { afterAll, beforeAll, expect, test } from 'vitest';
import { RunningApplication } from './application.ts';

let application: RunningApplication;

beforeAll(async () => {
  application = await RunningApplication.start();
});
afterAll(() => application?.stop());

test('tabs that find no room are counted, and the active one stays in sight', async () => {
  const { page } = application;
  const tabs = page.getByRole('tab');
  const overflow = page.getByRole('button', { name: /out of view$/ });
  const newTerminal = page.getByRole('button', { name: 'Local terminal' }).first();
  const rightEdgeOf = (selector: string) =>
    page
      .locator(selector)
      .last()
      .evaluate((element) => element.getBoundingClientRect().right);
  const isLastTabWhole = async () =>
    (await rightEdgeOf('[role=tab]')) <= (await rightEdgeOf('.tab-strip-area'));

  for (let count = 1; count <= 3; count++) {
    await newTerminal.click();
    await expect.poll(() => tabs.count()).toBe(count);
  }
  const width = Math.ceil(await rightEdgeOf('[role=tab]')) + 8;
  await page.setViewportSize({ width, height: 600 });
  expect(await overflow.count()).toBe(0);

  // The mark of unread output needs room too.
  await tabs.first().click();
  await page.keyboard.type('until [ -e seen ]; do sleep 0.1; done; echo done\n');
  await tabs.last().click();
  await page.keyboard.type('touch seen\n');
  await overflow.waitFor();
  await expect.poll(isLastTabWhole).toBe(true);
});
