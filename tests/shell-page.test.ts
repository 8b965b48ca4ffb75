import { afterAll, beforeAll, expect, it } from 'vitest';
import { RunningApplication } from './application.ts';

let application: RunningApplication;
beforeAll(async () => {
  application = await RunningApplication.start();
});
afterAll(() => application.stop());

it('answers', async () => {
  expect(await application.api.settings.getAll()).toMatchObject({ success: true });
});
