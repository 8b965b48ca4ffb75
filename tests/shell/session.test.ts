import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startKeyring, type TestKeyring } from '../keyring.ts';
import { startShellTest } from './application.ts';

const run = promisify(execFile);

let session: TestKeyring;
let application: Awaited<ReturnType<typeof startShellTest>>;
beforeAll(async () => {
  session = await startKeyring();
  application = await startShellTest({ environment: session.environment });
});
afterAll(async () => {
  await application?.stop();
  await session?.stop();
});

test("texts are sealed under a key of the session's keyring, and open after a restart", async () => {
  const sealed = await application.inMain(({ shell: { keyring } }) => [
    keyring.isAvailable(),
    keyring.backend(),
    [...keyring.encrypt('top secret')],
  ]);
  expect(sealed.slice(0, 2)).toEqual([true, 'secret_service']);
  const bytes = sealed[2] as number[];
  expect(Buffer.from(bytes).toString('latin1')).toMatch(/^v11(?!.*secret)/s);

  await application.restart();
  const open = (sealed: number[]) =>
    application.inMain(({ shell }, sealed) => {
      try {
        return shell.keyring.decrypt(new Uint8Array(sealed));
      } catch {
        return 'refused';
      }
    }, sealed);
  expect(await open(bytes)).toBe('top secret');
  expect(await open(bytes.with(-1, (bytes.at(-1) ?? 0) ^ 1))).toBe('refused');
});

test('a screen reader is noticed when it starts', async () => {
  const isOn = () => application.inMain(({ shell }) => shell.accessibility.isScreenReaderOn());
  expect(await isOn()).toBe(false);
  const property = ['string:org.a11y.Status', 'string:ScreenReaderEnabled', 'variant:boolean:true'];
  await run(
    'dbus-send',
    [
      '--session',
      '--print-reply',
      '--dest=org.a11y.Bus',
      '/org/a11y/bus',
      'org.freedesktop.DBus.Properties.Set',
      ...property,
    ],
    { env: { ...process.env, ...session.environment } },
  );
  await expect.poll(isOn, { timeout: 10_000 }).toBe(true);
});
