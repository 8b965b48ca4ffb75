/*
 * Drives the broker with fake timers and a fake shell, and reads the events sent to its windows to
 * learn the request ids and the withdrawals. Questions are started without awaiting them, since
 * their promises settle only after a later answer, cancellation or advance of the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell } from '../../desktop/fake-shell.ts';
import type { CredentialPromptRequest } from '../../model/credential-prompt.ts';
import { EventDelivery } from '../core/event-delivery.ts';
import { CredentialPromptBroker } from './credential-prompt-broker.ts';

const server = { host: 'h', username: 'u' };
const challenge = { ...server, name: '', instructions: '', prompts: [], origin: 'mcp' as const };
let shell = createFakeShell();
let broker: CredentialPromptBroker;

beforeEach(() => {
  vi.useFakeTimers();
  shell = createFakeShell();
  broker = new CredentialPromptBroker(new EventDelivery(shell.windows));
});
afterEach(() => void vi.useRealTimers());

const sent = (channel: string) =>
  shell.windows.created.flatMap((window) =>
    window.sent.flatMap(([name, payload]) => (name === channel ? [payload as CredentialPromptRequest] : [])),
  );

test('settles each question once, and tells an empty field from no answer', async () => {
  shell.windows.create();
  const first = broker.demanderMotDePasse(server);
  const again = broker.redemanderMotDePasse({ ...server, proposerEnregistrement: true });
  const [asked, askedAgain] = sent('promptAsked').map(({ requestId }) => requestId);
  broker.submitResponse(asked ?? '', ['']);
  // The question is already settled, so this must not replace the first answer.
  broker.submitResponse(asked ?? '', ['late']);
  // After a refused password an empty field gives null, even with the wish to save it.
  broker.submitResponse(askedAgain ?? '', [''], true);
  expect(await first).toBe('');
  expect(await again).toBeNull();
  // This is past the 150,000 ms limit: a timer left running by an answered question would show up
  // as a withdrawal.
  vi.advanceTimersByTime(200_000);
  expect(sent('promptWithdrawn')).toEqual([]);
});

test('withdraws what a session or the time has overtaken', async () => {
  // No window exists yet, so the answer is null at once and no event is sent.
  expect(await broker.requestPrompts({ ...challenge, sessionId: 's' })).toBeNull();
  shell.windows.create();
  const cancelled = broker.requestPrompts({ ...challenge, sessionId: 's' });
  const other = broker.requestPrompts({ ...challenge, sessionId: 't' });
  const password = broker.demanderMotDePasse({ ...server, origin: 'mcp' });
  const [first, second, third] = sent('promptAsked').map(({ requestId }) => ({ requestId }));
  broker.cancel('s');
  // Password questions belong to no session; this call must leave the pending one open.
  broker.cancel('');
  expect(await cancelled).toBeNull();
  vi.advanceTimersByTime(60_000);
  expect(await password).toBeNull();
  // Together with the 60,000 ms before, this reaches the default limit of 150,000.
  vi.advanceTimersByTime(90_000);
  expect(await other).toBeNull();
  // The order is that of the endings: cancelled, out of time at 60,000 ms, out of time at 150,000.
  expect(sent('promptWithdrawn')).toEqual([first, third, second]);
});
