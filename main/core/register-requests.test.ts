/*
 * Tests the registration through a fake shell, asking and telling as a page's window would. The
 * cases cover errors turned into answers, the gate of the lock for requests and for inputs, and
 * the refusal of whatever has no handler. Each test starts with a fresh registration, so handlers
 * don't carry over.
 */
import { expect, it, vi } from 'vitest';
import { requestNames } from '../../bridge/table.ts';
import { createFakeShell } from '../../desktop/fake-shell.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { RequestRegistration } from './register-requests.ts';

function startRegistration() {
  const { messages, windows } = createFakeShell();
  // An object, so that a test can flip `open` after the registration was made and the function
  // passed to it sees the change.
  const lock = { open: true };
  const registration = new RequestRegistration(messages, () => lock.open);
  const caller = windows.create();
  return {
    registration,
    lock,
    // Requests and inputs come from the same fake window, so a test gives only the channel and the
    // input.
    ask: (channel: string, ...input: unknown[]) => messages.ask(caller, channel, ...input),
    tell: (channel: string, ...input: unknown[]) => messages.tell(caller, channel, ...input),
  };
}

it('turns what a guarded handler throws into the answer', async () => {
  const { registration, ask } = startRegistration();
  // Thrown one after the other: the first message is passed on as it is, the empty one gives way
  // to the general text, so that the page never shows a blank error.
  const thrown = [new Error('disk full'), new Error('')];
  registration.registerGuardedHandler('snippet.delete', async () => {
    throw thrown.shift();
  });
  expect(await ask('snippet.delete', 'id')).toEqual({ success: false, error: 'disk full' });
  expect(await ask('snippet.delete', 'id')).toEqual({
    success: false,
    error: getTranslations().unexpectedError,
  });
});

it('refuses gated requests and drops gated inputs while locked', async () => {
  const { registration, lock, ask, tell } = startRegistration();
  const connect = vi.fn(() => ({ success: true }));
  const input = vi.fn();
  registration.registerGatedHandler('ssh.connect', connect);
  registration.registerGatedInput('ssh.input', input);
  lock.open = false;
  expect(await ask('ssh.connect', {})).toEqual({ success: false, error: getTranslations().errAppLocked });
  // A dropped input leaves no answer to compare; only the mock's count of calls shows that the
  // listener wasn't reached.
  tell('ssh.input', 's', 'x');
  expect([connect, input].map((mock) => mock.mock.calls.length)).toEqual([0, 0]);
  // The handlers stay registered, so opening the lock is enough for the same calls to go through.
  lock.open = true;
  expect(await ask('ssh.connect', {})).toEqual({ success: true });
  tell('ssh.input', 's', 'x');
  expect(input).toHaveBeenCalledWith('s', 'x');
});

it('answers every request, and never with success where no service stands behind it', async () => {
  const { registration, ask } = startRegistration();
  // The only real handler, and so the only success to be expected among all the answers.
  registration.registerHandler('appLock.isEnabled', () => ({ success: true, data: false }));
  registration.refuseTheRest();
  // A request left pending would hold this up until the test times out, and one that rejects would
  // fail it at once.
  const answers = await Promise.all(requestNames().map((name) => ask(name)));
  expect(answers.filter((answer) => (answer as { success: boolean }).success)).toHaveLength(1);
});
