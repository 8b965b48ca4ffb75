/*
 * Drives the power events through a fake shell and the Linux polling through a fake clock. The
 * first test covers the delay that merges wake events and the lock on sleep; the second feeds one
 * idle state per poll and counts the locks so far.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import type { IdleState } from '../../../desktop/shell.ts';
import { followPowerEvents, watchLinuxSessionLock } from './power-events.ts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a burst of wake events gives one probe, and a sleeping machine locks the application', () => {
  const { power } = createFakeShell();
  const probeSessions = vi.fn();
  let isUnlocked = true;
  const appLock = { isEnabled: () => true, getIsUnlocked: () => isUnlocked, lock: vi.fn() };
  followPowerEvents({ power, appLock, probeSessions });
  for (const event of ['resume', 'unlock-screen', 'resume'] as const) {
    power.emit(event);
    vi.advanceTimersByTime(100);
  }
  // The last event came at 200 ms and the clock stands at 300, so the probe is due at 700: 399 ms
  // more is just too early.
  vi.advanceTimersByTime(399);
  expect(probeSessions).toHaveBeenCalledTimes(0);
  vi.advanceTimersByTime(1);
  expect(probeSessions).toHaveBeenCalledTimes(1);

  power.emit('suspend');
  // The fake lock changes no state, so the test does it; the following lock-screen event must then
  // be ignored.
  isUnlocked = false;
  power.emit('lock-screen');
  expect(appLock.lock).toHaveBeenCalledTimes(1);
});

test('a locked Linux session locks the application once, until it was seen unlocked', async () => {
  let state: IdleState | Error = 'locked';
  let isEnabled = true;
  const surVerrou = vi.fn();
  const stop = watchLinuxSessionLock({
    actif: () => isEnabled,
    surVerrou,
    lireEtat: async () => {
      if (state instanceof Error) throw state;
      return state;
    },
  });
  const locksAfterPoll = async (next: IdleState | Error) => {
    state = next;
    await vi.advanceTimersByTimeAsync(5_000);
    return surVerrou.mock.calls.length;
  };
  expect(await locksAfterPoll('locked')).toBe(1);
  // A failed reading leaves the remembered lock as it was, so the next 'locked' is nothing new.
  expect(await locksAfterPoll(new Error('unreadable'))).toBe(1);
  expect(await locksAfterPoll('locked')).toBe(1);
  expect(await locksAfterPoll('active')).toBe(1);
  expect(await locksAfterPoll('locked')).toBe(2);
  isEnabled = false;
  expect(await locksAfterPoll('locked')).toBe(2);
  isEnabled = true;
  // The poll while switched off forgot the lock, so the same locked session counts afresh.
  expect(await locksAfterPoll('locked')).toBe(3);
  stop();
});
