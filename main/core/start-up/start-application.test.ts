/*
 * Runs startApplication on a fake desktop shell with a real temporary folder, then looks at the
 * menu, the language, the windows and the answers to requests. Each test calls start, which
 * returns the shell, the first window and helpers that read from them. The folder is new for each
 * test, so a file or folder placed in it before start is what the application finds on launch.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { RequestName } from '../../../bridge/table.ts';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import { getTranslations, setLocale } from '../../catalog/message-catalog.ts';
import { SshLinks } from './ssh-link.ts';
import { startApplication } from './start-application.ts';

let userDataDir: string;

beforeEach(() => {
  vi.useFakeTimers();
  userDataDir = mkdtempSync(join(tmpdir(), 'start-'));
});

afterEach(() => {
  vi.useRealTimers();
  // The language is state of the catalog module, so a start in German would otherwise carry over
  // into the next test.
  setLocale('fr');
  rmSync(userDataDir, { recursive: true });
});

/**
 * Arguments and languages are set before startApplication runs, because it reads both during the
 * start.
 */
function start(launchArguments: string[] = []) {
  const shell = createFakeShell({ userDataDir });
  shell.app.launchArguments = launchArguments;
  shell.app.languages = ['de_CH'];
  startApplication(shell, new SshLinks(shell.windows));
  const [window] = shell.windows.created;
  if (!window) throw new Error('no window');
  const ask = (name: RequestName, ...input: unknown[]) => shell.messages.ask(window, name, ...input);
  const firstMenu = () => {
    const [menu] = shell.menus.applicationMenu;
    return menu && 'label' in menu ? menu.label : undefined;
  };
  return { shell, window, ask, firstMenu };
}

test('the first start speaks the language of the system, and the page can change it at once', async () => {
  const { ask, firstMenu, shell } = start();
  expect([firstMenu(), shell.app.language]).toEqual(['Datei', 'de']);
  expect(await ask('settings.update', { language: 'en' })).toMatchObject({ data: { language: 'en' } });
  expect([firstMenu(), shell.app.language]).toEqual(['File', 'en']);
  // Italian is refused, and the expected error is in English, since the update before it took
  // effect.
  expect(await ask('settings.update', { language: 'it' })).toEqual({
    success: false,
    error: getTranslations().errInvalidParams,
  });
  expect(await ask('settings.reset')).toMatchObject({ success: true, data: { theme: 'dark' } });
});

test('a link on the command line reaches the page', () => {
  const { window } = start(['--flag', 'ssh://kim@host.example']);
  expect(window.sent).toContainEqual(['sshUrl', { host: 'host.example', port: 22, username: 'kim' }]);
});

test('a disk that takes no writes still gives a window', () => {
  // A folder with this name can't be written as a file, so a save that goes through it fails.
  mkdirSync(join(userDataDir, 'settings.json.tmp'));
  expect(start().shell.windows.created).toHaveLength(1);
});

test('a damaged settings file still gives a window, and stays', async () => {
  // The text breaks off before the value, so the "dark" below can't come from the file.
  writeFileSync(join(userDataDir, 'settings.json'), '{"theme":');
  const { ask } = start();
  expect(await ask('settings.getAll')).toMatchObject({ success: true, data: { theme: 'dark' } });
});
