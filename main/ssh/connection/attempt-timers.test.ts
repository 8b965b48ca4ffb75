/*
 * Checks `AttemptTimers` on a fake clock, with a connection limit of 10 seconds started before
 * each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AttemptTimers } from './attempt-timers.ts';

const expired = vi.fn();
const approvalExpired = vi.fn();
let timers: AttemptTimers;

beforeEach(() => {
  vi.useFakeTimers();
  timers = new AttemptTimers({ connectLimitMs: 10_000, expired, approvalExpired });
  timers.start();
});
afterEach(() => {
  vi.useRealTimers();
  vi.clearAllMocks();
});

test('no time passes while a question is open; then the limit starts anew', async () => {
  vi.advanceTimersByTime(9_000);
  const answers: (() => void)[] = [];
  // Both questions open at once, as `whileAsking` calls its function before it first waits;
  // `answers` is therefore filled before the clock moves on.
  const questions = [1, 2].map(() =>
    timers.whileAsking(() => new Promise<void>((answer) => answers.push(answer))),
  );
  timers.agentWait.debut();
  timers.agentWait.debut();
  vi.advanceTimersByTime(100_000);
  for (const answer of answers) answer();
  await Promise.all(questions);
  timers.agentWait.fin();
  // One agent request is still open, so the limit stays off. The agent has waited 115 seconds by
  // now, just under its own limit of 120.
  vi.advanceTimersByTime(15_000);
  expect(expired).not.toHaveBeenCalled();
  timers.agentWait.fin();
  vi.advanceTimersByTime(9_999);
  expect(expired).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(expired).toHaveBeenCalledOnce();
  expect(approvalExpired).not.toHaveBeenCalled();
});

test('an agent may wait two minutes for its user, and nothing expires after the end', async () => {
  timers.agentWait.debut();
  vi.advanceTimersByTime(120_000);
  expect(approvalExpired).toHaveBeenCalledOnce();
  timers.stop();
  // These calls would start the limit again if `stop` had not come first.
  timers.agentWait.fin();
  timers.keysExchanged();
  vi.advanceTimersByTime(200_000);
  expect(expired).not.toHaveBeenCalled();
});
