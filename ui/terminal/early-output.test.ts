/*
 * Checks how output is kept for a terminal that doesn't exist yet, by sending events through a
 * fake port under the real api. The kept output lives in the module and outlasts a test, so each
 * case uses session ids of its own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createApi, type SystemValues } from '../../bridge/api.ts';
import { keepEarlyOutput, onTerminalOutput } from './early-output.ts';

/**
 * Holds one listener for each event name: a later registration replaces the earlier.
 */
const listeners = new Map<string, (...payload: unknown[]) => void>();
const emit = (event: string, ...payload: unknown[]) => listeners.get(event)?.(...payload);

beforeEach(() => {
  const port = {
    on(event: string, listener: (...payload: unknown[]) => void) {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  };
  vi.stubGlobal('api', createApi(port as never, {} as SystemValues));
  // Vitest runs a function returned from beforeEach after the test, which here ends the
  // subscriptions.
  return keepEarlyOutput();
});

test('a terminal gets what its session said before it was there, then the rest', () => {
  emit('terminalOutput', 'mine', 'Welcome\n');
  emit('terminalOutput', 'other', 'not for us');
  emit('terminalOutput', 'mine', '$ ');
  const seen: string[] = [];
  const leave = onTerminalOutput('terminal', 'mine', (text) => seen.push(text));
  emit('terminalOutput', 'mine', 'ls');
  expect(seen).toEqual(['Welcome\n', '$ ', 'ls']);

  leave();
  emit('terminalOutput', 'mine', 'the last words of a closed tab');
  emit('sshStatus', { sessionId: 'mine', status: 'disconnected' });
  emit('terminalOutput', 'mine', 'Connected again');
  onTerminalOutput('terminal', 'mine', (text) => seen.push(text))();
  expect(seen.slice(3)).toEqual(['Connected again']);
});

test('what a session said is dropped at its end, and never grows without bounds', () => {
  const seen: number[] = [];
  emit('sshOutput', 'ended', new Uint8Array(3));
  emit('sshStatus', { sessionId: 'ended', status: 'disconnected' });
  onTerminalOutput('ssh', 'ended', (bytes) => seen.push(bytes.length))();
  expect(seen).toEqual([]);

  for (let length = 1; length <= 40; length++) emit('sshOutput', 'flood', new Uint8Array(65_536 + length));
  // Each chunk is longer than 65,536, a sixteenth of the limit, so sixteen never fit. The newest
  // fifteen add up to 983,535 and stay.
  onTerminalOutput('ssh', 'flood', (bytes) => seen.push(bytes.length))();
  expect(seen).toHaveLength(15);
  expect(seen.at(-1)).toBe(65_576);
});
