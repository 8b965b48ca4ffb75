/*
 * Checks how an ssh link is read, what an unreadable one leaves in the log, and when a link is
 * sent to a window. The log is directed into one string that the tests share and that is emptied
 * before each of them. A fake shell provides the windows and records what they are sent.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import type { FakeWindow } from '../../../desktop/fake-window.ts';
import { configureLog } from '../log.ts';
import { parseSshLink, SshLinks } from './ssh-link.ts';

let logged: string;

beforeEach(() => {
  logged = '';
  const write = (...line: unknown[]) => {
    logged += JSON.stringify(line);
  };
  configureLog([{ level: 'debug', write }]);
});
afterEach(() => configureLog([]));

test.each([
  ['ssh://kim@host.example', { host: 'host.example', port: 22, username: 'kim' }],
  ['SSH://host.example:2222/path', { host: 'host.example', port: 2222, username: '' }],
  ['ssh://a%40b@[2001:db8::1]:22', { host: '[2001:db8::1]', port: 22, username: 'a%40b' }],
  ['https://host.example', undefined],
])('%s is read as a link request', (link, request) => {
  expect(parseSshLink(link)).toEqual(request);
});

test('an unreadable link is logged without what it carries', () => {
  const links = new SshLinks(createFakeShell().windows);
  links.handleSshUrl('ssh://kim:p@ss@word@host:port');
  expect(logged).toContain('URL SSH invalide');
  expect(logged).toContain('ssh://host:port');
  expect(logged).not.toMatch(/kim|ss@/);
});

test('a link waits for the first window and its page; without a window it is dropped later on', () => {
  const { windows } = createFakeShell();
  const links = new SshLinks(windows);
  const event = (host: string) => ['sshUrl', { host, port: 22, username: '' }];
  links.handleSshUrl('ssh://first');
  const window: FakeWindow = windows.create();
  // With the page still loading, the window already comes to the front but the link is held back.
  window.pageLoaded = false;
  window.minimize();
  links.firstWindowCreated();
  expect([window.sent, window.hasFocus, window.isMinimized()]).toEqual([[], true, false]);
  window.pageLoaded = true;
  window.emit('page-loaded');
  links.handleSshUrl('ssh://second');
  // A second load must not send the first link again: its listener is gone after one use.
  window.emit('page-loaded');
  expect(window.sent).toEqual([event('first'), event('second')]);
  window.destroy();
  links.handleSshUrl('ssh://third');
  expect(window.sent).toHaveLength(2);
});
