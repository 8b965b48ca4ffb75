/*
 * Runs the mouse grab against a real headless terminal, which starts each test with drag tracking
 * on. The tests check what the terminal tracks and what the grab remembers, after output has been
 * parsed.
 */
import headless from '@xterm/headless';
import { beforeEach, expect, test } from 'vitest';
import { type GrabbedTerminal, MouseSelectionGrab, stopMouseTracking } from './mouse-selection-grab.ts';

let terminal: GrabbedTerminal;
/**
 * Resolves once the output is parsed. Writes are handled in order, so printing an empty string
 * waits for the grab's own writes before it.
 */
const print = (output: string) => new Promise<void>((printed) => terminal.write(output, printed));
const tracking = () => terminal.modes.mouseTrackingMode;

beforeEach(async () => {
  terminal = new headless.Terminal({ allowProposedApi: true }) as never;
  await print('\x1b[?1002h');
});

test('a program that keeps asking for the mouse gets it only when the user gives it back', async () => {
  const grab = new MouseSelectionGrab(terminal);
  await print('');
  expect([tracking(), grab.intentionDistant()]).toEqual(['none', 'drag']);
  // Arrives together with what the grab writes itself.
  await print('text\x1b[?1003;1006hmore');
  // The grab answers a mode request with writes of its own; this second wait covers them.
  await print('');
  expect([tracking(), grab.intentionDistant()]).toEqual(['none', 'any']);
  grab.rendre();
  await print('');
  expect(tracking()).toBe('any');
});

test('a program that ended gets nothing back', async () => {
  const grab = new MouseSelectionGrab(terminal);
  void print('\x1b[?1002l');
  await print('');
  grab.rendre();
  await print('');
  expect(tracking()).toBe('none');
});

test('after a reconnection nobody owns the mouse', async () => {
  const grab = new MouseSelectionGrab(terminal);
  await print('\x1b[?1000h');
  // Unlike `rendre`, this writes nothing, so the remembered mode 1000 isn't turned on again.
  grab.liberer();
  stopMouseTracking(terminal);
  await print('');
  expect(tracking()).toBe('none');
});
