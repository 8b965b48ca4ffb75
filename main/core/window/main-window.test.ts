/*
 * Drives MainWindow through a fake shell: a test opens a window, emits the events a real one would
 * send, and reads what the fake recorded. The setup gives each test its own folder, shell and
 * MainWindow, while the closeSessions mock is shared and has to be cleared. Time stands still
 * unless a test advances it.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell, type FakeShell } from '../../../desktop/fake-shell.ts';
import { MainWindow } from './main-window.ts';
import { mayNavigate } from './page-navigation.ts';
import { pageHomeFolder } from './system-values.ts';

let folder: string;
let stateFile: string;
let shell: FakeShell;
let mainWindow: MainWindow;
const closeSessions = vi.fn();

beforeEach(() => {
  // Under the fake clock the 400 ms save delay and the five-second wait pass only when a test
  // advances the time.
  vi.useFakeTimers({ now: 0 });
  folder = mkdtempSync(join(tmpdir(), 'window-'));
  stateFile = join(folder, 'windowState.json');
  shell = createFakeShell();
  closeSessions.mockClear();
  mainWindow = new MainWindow({ shell, stateFile, closeSessions });
});

afterEach(() => {
  vi.useRealTimers();
  rmSync(folder, { recursive: true });
});

function openWindow() {
  mainWindow.createMainWindow();
  const window = shell.windows.created.at(-1);
  if (!window) throw new Error('no window');
  return window;
}

/**
 * Advancing by zero lets pending promises finish without reaching any delayed timer.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);

// The sizes 899 and 599 each miss the minimum of 900 by 600 by one, so the first size of 1200 by
// 800 takes over, and an x without a y gives no position at all. The empty array parses as an
// object without fields, so every value falls back.
test.each([
  [
    'a place on the display',
    { x: 10, y: 20, width: 900, height: 600 },
    { x: 10, y: 20, width: 900, height: 600 },
  ],
  [
    'a place that is gone',
    { x: 3000, y: 20, width: 1000, height: 700 },
    { x: 0, y: 0, width: 1000, height: 700 },
  ],
  [
    '50 pixels left to see',
    { x: -950, y: 0, width: 1000, height: 700 },
    { x: 0, y: 0, width: 1000, height: 700 },
  ],
  ['half a place, too small', { x: 10, width: 899, height: 599 }, { x: 0, y: 0, width: 1200, height: 800 }],
  ['no record', [], { x: 0, y: 0, width: 1200, height: 800 }],
])('a window comes back to where it was left: %s', (_case, stored, bounds) => {
  writeFileSync(stateFile, JSON.stringify(stored));
  expect(openWindow().bounds).toEqual(bounds);
});

test('the last place is saved, also when the window closes right after a move', () => {
  const window = openWindow();
  window.bounds = { x: 5, y: 6, width: 1000, height: 700 };
  window.emit('moved');
  window.close();
  // The move has only started a 400 ms timer, and no time passes here, so the file can only have
  // been written by the save that closing brings forward.
  return settle().then(() => {
    expect(JSON.parse(readFileSync(stateFile, 'utf8'))).toEqual({
      ...{ x: 5, y: 6, width: 1000, height: 700 },
      ...{ isMaximized: false, isSimpleFullScreen: false },
    });
  });
});

test('a window is shown once its page has painted, or after five seconds', () => {
  writeFileSync(stateFile, '{"isMaximized":true}');
  const painted = openWindow();
  expect(painted.visible).toBe(false);
  painted.emit('ready-to-show');
  expect([painted.visible, painted.state]).toEqual([true, 'maximized']);
  // This window never gets ready-to-show, which leaves the timer as the only thing that can show
  // it.
  const blank = openWindow();
  vi.advanceTimersByTime(5_000);
  expect(blank.visible).toBe(true);
});

test('closing asks once while sessions are open, and quitting never asks', async () => {
  const window = openWindow();
  window.evaluation = 2;
  window.close();
  // The second close arrives while the first is still waiting for its answer and must not open
  // another dialog.
  window.close();
  await settle();
  expect(shell.dialogs.shown).toHaveLength(1);
  expect(shell.dialogs.shown[0]?.options.message).toContain('2 sessions actives');
  expect(window.destroyed).toBe(false);

  shell.dialogs.choices.push(1);
  window.close();
  await settle();
  expect(window.destroyed).toBe(true);
  expect(mainWindow.getMainWindow()).toBeUndefined();

  const next = openWindow();
  next.evaluation = 2;
  shell.app.quit();
  // There is no settle() after this close: once the application is quitting, the window has to go
  // without waiting for the page or a dialog.
  next.close();
  expect(next.destroyed).toBe(true);
  // The two dialogs come from the two attempts on the first window; quitting added none.
  expect(shell.dialogs.shown).toHaveLength(2);
});

// A page that fails to answer counts like one with 0 sessions, otherwise a hanging page could
// never be closed.
test.each([0, new Error('the page hangs')])(
  'a window without sessions closes at once (%s)',
  async (evaluation) => {
    const window = openWindow();
    window.evaluation = evaluation;
    window.close();
    await settle();
    expect(window.destroyed).toBe(true);
    expect(shell.dialogs.shown).toEqual([]);
  },
);

test('a crashed page is reloaded without its sessions, three times a minute at most', async () => {
  const window = openWindow();
  const crash = async (reason: 'crashed' | 'killed' = 'crashed') => {
    window.emit('page-gone', { reason, exitCode: 1 });
    await settle();
  };
  // A killed page ends the sessions but brings no dialog, and it uses up none of the three
  // reloads, as the counts below show.
  await crash('killed');
  expect([shell.dialogs.shown.length, closeSessions.mock.calls.length]).toEqual([0, 1]);
  closeSessions.mockClear();
  shell.dialogs.choices.push(0, 0, 0, 0);
  await crash();
  await crash();
  await crash();
  expect([window.reloads, closeSessions.mock.calls.length]).toEqual([3, 3]);
  // The clock hasn't moved, so this is the fourth crash within one minute: the dialog offers only
  // to quit, the reload count stays at 3 and the window is destroyed.
  await crash();
  expect(shell.dialogs.shown.at(-1)?.options).toMatchObject({ buttons: ['Quitter'] });
  expect([window.reloads, window.destroyed]).toEqual([3, true]);
});

test('only a remote desktop gets the editing chords, and only outside text fields', () => {
  const window = openWindow();
  mainWindow.setActiveTabType('rdp');
  expect(window.capturedKeys).toEqual([{ keys: ['a', 'c', 'v', 'x'], meta: true, alt: false, shift: false }]);
  // The key arrives as a capital V and has to reach the page as a small v.
  window.emit('key-captured', { key: 'V', code: 'KeyV', ctrl: true, meta: true, alt: false, shift: false });
  expect(window.sent).toEqual([['rdpKeyHijack', { key: 'v', code: 'KeyV', meta: true, ctrl: true }]]);
  mainWindow.setEditableFocus(true);
  expect(window.capturedKeys).toEqual([]);
});

test('the page stays where it is, and its links open in the browser', async () => {
  const page = 'https://tolvix.app/index.html';
  // Two addresses that differ only in the part after # are the same page.
  expect(mayNavigate(`${page}#settings`, `${page}#top`)).toBe(true);
  expect(
    ['https://tolvix.app/other', 'file:///etc/passwd', 'nowhere'].some((to) => mayNavigate(to, page)),
  ).toBe(false);
  const window = openWindow();
  for (const url of ['https://a.example/', 'file:///etc/passwd', 'mailto:a@b.example', 'http://b.example/']) {
    window.emit('new-window-requested', url);
  }
  await settle();
  expect(shell.opener.opened).toEqual(['https://a.example/', 'http://b.example/']);
});

// A home that begins with "/" wins. Otherwise HOME is used, with a container path cut back to the
// user's folder, and "/Users" is the last resort.
test.each([
  ['/Users/ada', undefined, '/Users/ada'],
  ['C:\\Users\\ada', '/Users/ada/Library/Containers/app.tolvix/Data', '/Users/ada'],
  ['C:\\Users\\ada', undefined, '/Users'],
  ['', '', '/Users'],
])('the page takes %j and HOME %j as home folder %j', (home, variable, expected) => {
  expect(pageHomeFolder(home, variable)).toBe(expected);
});
