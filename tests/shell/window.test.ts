import { afterAll, beforeAll, expect, test } from 'vitest';
import { startDisplay, type TestDisplay } from '../display.ts';
import { startShellTest } from './application.ts';

let display: TestDisplay;
let application: Awaited<ReturnType<typeof startShellTest>>;
beforeAll(async () => {
  display = await startDisplay();
  application = await startShellTest({ hasWindow: true, environment: display.environment });
});
afterAll(async () => {
  await application?.stop();
  display?.stop();
});

const state = () =>
  application.inMain(({ window }) =>
    [
      window.isMaximized() && 'maximized',
      window.isMinimized() && 'minimized',
      window.isFullScreen() && 'full screen',
      window.isFocused() && 'focused',
    ]
      .filter(Boolean)
      .join(', '),
  );

test('a window follows its user and its application', async () => {
  await expect.poll(state).toBe('focused');
  const windowId = (await display.xdotool('search', '--name', '^Shell$')).trim();
  await display.xdotool('windowsize', '--sync', windowId, '1040', '720');
  const bounds = () => application.inMain(({ window }) => window.normalBounds());
  await expect.poll(bounds).toMatchObject({ width: 1040, height: 720 });

  await application.inMain(({ window }) => window.maximize());
  await expect.poll(state).toBe('maximized, focused');
  await application.inMain(({ window }) => window.setFullScreen(true));
  await expect.poll(state).toBe('full screen, focused');
  await application.inMain(({ window }) => window.setFullScreen(false));
  await expect.poll(state).toBe('focused');
  await application.inMain(({ window }) => window.minimize());
  await expect.poll(state).toBe('minimized');
  await application.inMain(({ window }) => {
    window.restore();
    window.focus();
  });
  await expect.poll(state).toBe('focused');
  await expect.poll(bounds).toMatchObject({ width: 1040, height: 720 });
});

test('the clipboard tells of a password that another program marked', async () => {
  const copied = display.run('xclip', '-quiet', '-selection', 'clipboard', '-t', 'x-kde-passwordManagerHint');
  copied.stdin?.end('secret');
  const isMarked = () =>
    application.inMain(({ shell }) => shell.clipboard.hasFormat('x-kde-passwordManagerHint'));
  await expect.poll(isMarked).toBe(true);
  await application.inMain(({ shell }) => shell.clipboard.writeText('no secret'));
  expect(await isMarked()).toBe(false);
});

test('the close button asks the application, and a page that hangs closes all the same', async () => {
  await application.inMain(({ window }) => {
    const hold = window.on('close-requested', (request) => {
      hold();
      request.hold();
      requests.push('held');
    });
  });
  const windowId = (await display.xdotool('search', '--name', '^Shell$')).trim();
  await display.xdotool('windowactivate', '--sync', windowId);
  await display.xdotool('key', 'alt+F4');
  await expect.poll(() => application.inMain(() => requests)).toContain('held');

  const ended = application.ended();
  void application.page
    .evaluate(() => {
      for (;;);
    })
    .catch(() => {});
  await display.xdotool('key', 'alt+F4');
  expect(await ended).toBe(0);
});
