/*
 * Checks the address ranges, the recognition of a refusal and the retries that follow it. The
 * clock is fake and starts at 0 for each test, so the retry window runs without real waiting and
 * attempts can be counted exactly. Platform and kernel are passed as arguments, which keeps the
 * results the same on every system.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  isLocalNetworkAddress,
  isLocalNetworkBlockedError,
  needsLocalNetworkPermission,
} from './local-network-permission.ts';
import { ErreurReseauLocal, LocalNetworkRetrier } from './local-network-retrier.ts';

beforeEach(() => void vi.useFakeTimers({ now: 0 }));
afterEach(() => void vi.useRealTimers());

test('local addresses are told from all others', () => {
  const local = [
    ...['Printer.LOCAL.', '10.1.2.3', '172.16.0.1', '172.31.255.255', '192.168.1.1', '169.254.10.20'],
    ...['::ffff:192.168.1.10', '[fe80::1%en0]', 'febf::1', 'fc00::1', 'fd12:3456::1'],
  ];
  // Neighbours just outside the ranges, and names that only look local: 10.1.2 lacks a fourth
  // part, and fd.example.org is no IPv6 address.
  const other = [
    ...['local', 'a.localdomain', '172.15.0.1', '172.32.0.1', '100.64.0.1', '127.0.0.1', '8.8.8.8'],
    ...['fec0::1', '::1', '2a01::1', '::ffff:8.8.8.8', '10.1.2', 'fd.example.org'],
  ];
  expect(local.filter((host) => !isLocalNetworkAddress(host))).toEqual([]);
  expect(other.filter(isLocalNetworkAddress)).toEqual([]);
});

test('only an unreachable local address on a recent macOS may be a refusal', () => {
  const failure = (address: string) => Object.assign(new Error('connect'), { code: 'EHOSTUNREACH', address });
  expect(needsLocalNetworkPermission(true, '24.0.0')).toBe(true);
  expect(needsLocalNetworkPermission(true, '23.6.0')).toBe(false);
  expect(needsLocalNetworkPermission(false, '24.0.0')).toBe(false);
  expect(isLocalNetworkBlockedError(failure('10.0.0.1'), '10.0.0.1', false)).toBe(false);
  expect(isLocalNetworkBlockedError(failure('8.8.8.8'), 'example.org', true)).toBe(false);
  // The name isn't local and neither is the first address; the second attempt alone makes this a
  // possible refusal.
  const attempts = new AggregateError([failure('8.8.8.8'), failure('10.0.0.1')]);
  expect(isLocalNetworkBlockedError(attempts, 'example.org', true)).toBe(true);
  expect(isLocalNetworkBlockedError(new Error('ECONNREFUSED'), '10.0.0.1', true)).toBe(false);
});

test('refusals are retried each second while the one alert is shown, then fail at once', async () => {
  const retrier = new LocalNetworkRetrier();
  const refused = vi.fn(() => Promise.reject(new ErreurReseauLocal('refus')));
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const first = expect(retrier.executer(refused)).rejects.toThrow('refus');
  await vi.advanceTimersByTimeAsync(15_000);
  await first;
  // Attempts run at 0, 1, and so on up to 15 seconds. At 14 000 the next one still fits (15 000 <=
  // 15 000); at 15 000 it doesn't, which makes 16.
  expect(refused).toHaveBeenCalledTimes(16);

  refused.mockClear();
  // The window isn't opened again for a later call, so this one fails without a timer to advance.
  await expect(retrier.executer(refused)).rejects.toThrow('refus');
  expect(refused).toHaveBeenCalledTimes(1);
});

test('a connection that succeeds in time is returned, and other failures are not retried', async () => {
  const retrier = new LocalNetworkRetrier();
  const allowedLater = vi.fn(async () => {
    if (Date.now() < 5_000) throw new ErreurReseauLocal('refus');
    return 'connected';
  });
  const connection = retrier.executer(allowedLater);
  // The attempts at 0 to 4 seconds are refused and the one at 5 seconds gets through.
  await vi.advanceTimersByTimeAsync(5_000);
  expect(await connection).toBe('connected');

  const broken = vi.fn(() => Promise.reject(new Error('autre')));
  await expect(retrier.executer(broken)).rejects.toThrow('autre');
  expect(broken).toHaveBeenCalledTimes(1);
});
