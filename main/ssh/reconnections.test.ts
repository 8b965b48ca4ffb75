/*
 * Runs the reconnection loop under fake timers, so that pauses of many seconds pass at once and
 * their lengths can be checked exactly. The mocks `report` and `ended` stand for the owner of the
 * sessions, and each test passes its own `connect` to decide how an attempt turns out. The mocks
 * and the `deleted` flag are shared by the tests, so both are put back around each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ConnectionDeclined } from './connection/attempt-errors.ts';
import { Reconnections } from './reconnections.ts';

const session = { sessionId: 's', profileId: 'p', isJumpHop: false };
const report = vi.fn();
const ended = vi.fn();
let deleted = false;
const createReconnections = () => new Reconnections({ report, ended, isProfileDeleted: () => deleted });
const statuses = () => report.mock.calls.map(([, status]) => status);

beforeEach(() => {
  vi.useFakeTimers();
  deleted = false;
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

test('tries five times with growing pauses, then gives the session up', async () => {
  const start = Date.now();
  const attempts: number[] = [];
  const run = createReconnections().attemptReconnect(session, async () => {
    attempts.push((Date.now() - start) / 1_000);
    throw new Error('refused');
  });
  // The pauses of 1, 2, 4, 8 and 16 seconds add up to 31, the moment of the fifth attempt.
  await vi.advanceTimersByTimeAsync(31_000);
  await run;
  expect(attempts).toEqual([1, 3, 7, 15, 31]);
  expect(statuses()).toEqual([...Array(5).fill('reconnecting'), 'reconnect_failed']);
  expect(ended).toHaveBeenCalledOnce();
});

test('does not ask again what the user declined, nor for a deleted profile', async () => {
  const connect = vi.fn(async () => {
    throw new ConnectionDeclined('no');
  });
  void createReconnections().attemptReconnect(session, connect);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(connect).toHaveBeenCalledOnce();
  // The profile is looked at after the pause and before `connect`, so the call count stays at one
  // while `ended` is called a second time.
  deleted = true;
  void createReconnections().attemptReconnect(session, connect);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(connect).toHaveBeenCalledOnce();
  expect(ended).toHaveBeenCalledTimes(2);
});

test('a session lost again while its tunnels come back is left to the newer run', async () => {
  const reconnections = createReconnections();
  let restored = () => {};
  void reconnections.attemptReconnect(session, () => new Promise((resolve) => (restored = resolve)));
  await vi.advanceTimersByTimeAsync(1_000);
  void reconnections.attemptReconnect(session, async () => {});
  // The first run's connection succeeds only now, after the second run took its place, so it must
  // neither report success nor remove the newer entry.
  restored();
  await vi.advanceTimersByTimeAsync(0);
  expect(reconnections.has('s')).toBe(true);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(statuses()).toEqual(['reconnecting', 'reconnecting', 'reconnected']);
  expect(reconnections.has('s')).toBe(false);
});
