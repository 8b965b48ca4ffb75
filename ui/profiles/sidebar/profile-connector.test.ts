/*
 * Checks that a profile is connected only once at a time, that each outcome is told in one toast,
 * and that the profile is free again afterwards. The `api` calls are mocked while the session and
 * toast stores are the real ones, so results are read from the stores, which are put back after
 * each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { ProfileRecord } from '../../../model/profile.ts';
import { ToastStore } from '../../shell/notifications/toast-store.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { ProfileConnector } from './profile-connector.ts';

const profile = (id: string) =>
  ({ id, name: id, type: 'ssh', host: 'h', port: 22, username: 'u' }) as ProfileRecord;

const connect = vi.fn();
const inFlight = vi.fn();
const toasts = () => ToastStore.getState().toasts.map(({ type, message }) => `${type}: ${message}`);

beforeEach(() => {
  vi.stubGlobal('api', { ssh: { connect }, usage: { errorShown: async () => {} } });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.resetAllMocks();
  ToastStore.getState().clear();
  // `true` replaces the whole state instead of merging into it, so sessions added by a test don't
  // survive.
  SessionStore.setState(SessionStore.getInitialState(), true);
});

test('a profile that is being connected is not connected again', async () => {
  // The mock puts its `resolve` here, which lets the test decide when the connection is answered.
  let answer = (_result: unknown) => {};
  connect.mockImplementation(() => new Promise((resolve) => (answer = resolve)));
  const connector = new ProfileConnector(inFlight);

  // Not awaited, since the first connection must still be open when the second call comes. That
  // second call returns without a request, so it can be awaited before any answer.
  const first = connector.connectProfile(profile('a'));
  await connector.connectProfile(profile('a'));
  expect(connect).toHaveBeenCalledTimes(1);
  answer({ success: true, data: { sessionId: 's', banner: '' } });
  await first;

  expect([...SessionStore.getState().sessions.keys()]).toEqual(['s']);
  expect(toasts()).toEqual(['success: u@h:22']);
  // Two calls for two clicks: the ignored one never reached `onInFlight`.
  expect(inFlight.mock.calls).toEqual([['a'], [undefined]]);

  // This request gets no answer, so awaiting it would hang the test.
  void connector.connectProfile(profile('a'));
  expect(connect).toHaveBeenCalledTimes(2);
});

// One row answers with a failure and the other rejects; they take different paths to the same
// single toast. The second attempt shows that neither leaves the profile blocked.
test.each([
  ['a refusal', () => Promise.resolve({ success: false, error: 'wrong password' }), 'error: wrong password'],
  ['a broken request', () => Promise.reject(new Error('gone')), 'error: gone'],
])('%s is told once and frees the profile', async (_case, answer, told) => {
  connect.mockImplementation(answer);
  const connector = new ProfileConnector(inFlight);
  await connector.connectProfile(profile('a'));
  expect(toasts()).toEqual([told]);
  expect(SessionStore.getState().sessions.size).toBe(0);
  await connector.connectProfile(profile('a'));
  expect(connect).toHaveBeenCalledTimes(2);
});
