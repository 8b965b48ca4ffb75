import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { EventName, EventPayload } from '../bridge/events.ts';
import type { OneWayName, RequestAnswer, RequestName } from '../bridge/table.ts';
import { createFakeShell } from '../desktop/fake-shell.ts';
import { registerIpcHandlers } from '../main/core/register-ipc-handlers.ts';
import { createServices } from '../main/core/services.ts';
import type { CredentialPromptRequest } from '../model/credential-prompt.ts';
import type { ProfileInput } from '../model/profile.ts';
import type { TestServer } from './openssh-server.ts';

/** What the user answers to a question for passwords or codes; null refuses. */
type Answer = string[] | null | { responses: string[]; enregistrer: boolean };

export type TestApplication = Awaited<ReturnType<typeof startApplication>>;

/** The application with all its services and without a window: the test speaks as the page does. */
export async function startApplication() {
  const userDataDir = await mkdtemp(join(tmpdir(), 'tolvix-'));
  const shell = createFakeShell({ userDataDir });
  const services = createServices(shell);
  registerIpcHandlers(shell, services);
  const page = shell.windows.create();

  const questions: CredentialPromptRequest[] = [];
  const answers: Answer[] = [];
  const send = page.send.bind(page);
  page.send = (channel, ...details) => {
    send(channel, ...details);
    if (channel !== 'promptAsked') return;
    const question = details[0] as CredentialPromptRequest;
    questions.push(question);
    const answer = answers.shift();
    if (answer === undefined) return;
    const response = Array.isArray(answer) || answer === null ? { responses: answer } : answer;
    void ask('ssh.respondKeyboardInteractive', { requestId: question.requestId, ...response });
  };

  const ask = <Name extends RequestName>(name: Name, ...input: unknown[]) =>
    shell.messages.ask(page, name, ...input) as Promise<RequestAnswer<Name>>;
  const tell = (name: OneWayName, ...input: unknown[]) => shell.messages.tell(page, name, ...input);
  const received = <Name extends EventName>(name: Name) =>
    page.sent.filter(([channel]) => channel === name).map(([, ...payload]) => payload as EventPayload<Name>);

  return {
    ...services,
    shell,
    page,
    ask,
    tell,
    received,
    questions,
    answers,
    output: (sessionId: string) =>
      Buffer.concat(
        received('sshOutput').flatMap(([id, bytes]) => (id === sessionId ? [bytes] : [])),
      ).toString(),
    connect: (profileId: string, more = {}) => ask('ssh.connect', { profileId, cols: 80, rows: 24, ...more }),
    /** A profile for the server; what a test doesn't say is the same in every one. */
    addProfile: ({ host, port, username }: TestServer, more: Partial<ProfileInput> = {}) =>
      services.profiles.create({
        name: 'server',
        type: 'ssh',
        authMethod: 'agent',
        host,
        port,
        username,
        ...more,
      }),
    async stop() {
      services.sshSessions.sessions.disconnectAll();
      await rm(userDataDir, { recursive: true, force: true });
    },
  };
}

export async function until(condition: () => boolean | Promise<boolean>, limitMs = 10_000): Promise<void> {
  for (const deadline = Date.now() + limitMs; !(await condition()); await pause(20)) {
    if (Date.now() > deadline) throw new Error(`never true: ${condition}`);
  }
}
