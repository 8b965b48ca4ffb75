/*
 * Runs the installer switches with a fake shell, whose `quits` counter shows when the application
 * was asked to quit, and a temporary folder that plays the install folder.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import { handleSquirrelEvent } from './installer-switches.ts';

let folder: string;
const { app } = createFakeShell();

beforeEach(() => {
  app.quits = 0;
  folder = mkdtempSync(join(tmpdir(), 'installer-'));
});
afterEach(() => rmSync(folder, { recursive: true }));

const handle = (...launchArguments: string[]) => {
  app.launchArguments = launchArguments;
  handleSquirrelEvent(app, join(folder, 'app-1.0.0', 'tolvix.exe'));
};

test.skipIf(process.platform === 'win32').each([
  ['--squirrel-install', '--createShortcut tolvix.exe'],
  ['--squirrel-uninstall', '--removeShortcut tolvix.exe'],
])('%s hands the shortcuts to the update program, then quits', async (event, given) => {
  // A shell script takes the place of the update program and writes its arguments to a log beside
  // it, hence the skip on Windows.
  writeFileSync(join(folder, 'Update.exe'), '#!/bin/sh\necho "$@" > "$0.log"\n', { mode: 0o755 });
  handle(event);
  // Quitting right away would be too early: it has to wait for the update program to close.
  expect(app.quits).toBe(0);
  await vi.waitUntil(() => app.quits > 0);
  expect(readFileSync(join(folder, 'Update.exe.log'), 'utf8').trim()).toBe(given);
});

test('the application quits when there is nothing to hand over', async () => {
  handle();
  handle('ssh://host');
  expect(app.quits).toBe(0);
  handle('--squirrel-obsolete');
  expect(app.quits).toBe(1);
  // No update program exists here, so the quit comes from the failed spawn, a moment later.
  handle('--squirrel-updated');
  await vi.waitUntil(() => app.quits > 1);
});
