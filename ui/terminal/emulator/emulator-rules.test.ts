/*
 * Checks the exact limits of the output flow, and which clipboard sequences yield a text.
 */
import { expect, test } from 'vitest';
import { OutputFlow } from './output-flow.ts';
import { remoteClipboardText } from './remote-clipboard.ts';

test('a flood is stopped once, let go on once, and never left stopped', () => {
  const signals: boolean[] = [];
  const flow = new OutputFlow((isPaused) => signals.push(isPaused));
  flow.received(1_048_576);
  expect(signals).toEqual([]);
  flow.received(1);
  flow.received(70_000);
  flow.written(70_000);
  // Leaves 262,144 pending, which isn't below the lower limit yet. The single unit written next
  // brings it to 262,143 and lets the session go on.
  flow.written(1_048_577 - 262_144);
  expect(signals).toEqual([true]);
  flow.written(1);
  expect(signals).toEqual([true, false]);
  flow.received(2_000_000);
  // The first call lifts the pause, the second finds none and sends no signal.
  flow.end();
  flow.end();
  expect(signals).toEqual([true, false, true, false]);
});

test.each([
  ['c;aMOpbGxv', 'héllo'],
  ['aGk=', 'hi'],
  ['c;?', undefined],
  ['c;', undefined],
  ['c;***', undefined],
  ['c;/w==', undefined],
  [`c;${'QUFB'.repeat(131_072)}`, 'A'.repeat(393_216)],
  [`c;${'QUFB'.repeat(131_072)}Q`, undefined],
])('sequence %# for the remote clipboard', (sequence, text) => {
  expect(remoteClipboardText(sequence)).toBe(text);
});
