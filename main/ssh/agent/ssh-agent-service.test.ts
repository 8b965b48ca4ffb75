/*
 * Runs the agent services as the application assembles them, against a fake shell, settings held
 * in memory and a temporary home. Some tests call the service directly, others send the requests a
 * page would send, and one talks to a real test agent. Dialog answers are queued in
 * `shell.dialogs.choices` before the call that needs them; without one the question counts as
 * refused. The settings and the shell are replaced before each test, while the `settings` object
 * is shared by all.
 */
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import { type SettingsChanges, type SettingsRecord, settingsDefaults } from '../../../model/settings.ts';
import { createTestKey, startTestAgent, type TestAgent } from '../../../tests/openssh-server.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { RequestRegistration } from '../../core/register-requests.ts';
import type { Machine } from '../machine.ts';
import { registerAgentHandlers } from './agent-handlers.ts';
import { createSshAgents } from './create-ssh-agents.ts';

const onePassword = '/Library/Group Containers/2BUA8C4S2C.com.1password/t/agent.sock';

let home: string;
let shell: ReturnType<typeof createFakeShell>;
let values: SettingsRecord;
const running: TestAgent[] = [];

beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'h-'));
  shell = createFakeShell();
  // A copy, so that a test which writes to `values` directly leaves the shared defaults alone.
  values = { ...settingsDefaults };
});
afterEach(async () => {
  // `splice(0)` empties the list while handing over its agents, so none is stopped again after the
  // next test. The agents stop before their home is removed, because their sockets lie in it.
  await Promise.all(running.splice(0).map((agent) => agent.stop()));
  rmSync(home, { recursive: true });
});

/**
 * Both functions read the variable `values` when called, so they follow the fresh record of each
 * test and any change made to it midway.
 */
const settings = {
  getAll: () => values,
  update: (changes: SettingsChanges) => {
    values = { ...values, ...changes } as SettingsRecord;
    return values;
  },
};

function open(changes: Partial<Machine> = {}) {
  const machine: Machine = {
    system: 'mac',
    isStoreBuild: false,
    home,
    processHome: home,
    username: 'me',
    env: {},
    ...changes,
  };
  // The machine is passed in, so neither the real home nor the real environment takes part in
  // these tests.
  return createSshAgents({ shell, settings, events: { promptWindow: () => undefined }, machine });
}

function inHome(path: string): string {
  mkdirSync(dirname(join(home, path)), { recursive: true });
  return join(home, path);
}

async function startOnePassword(): Promise<TestAgent> {
  const agent = await startTestAgent(inHome(onePassword));
  running.push(agent);
  return agent;
}

/**
 * The text is written as it stands; `inHome` creates the `.ssh` folder first.
 */
function writeConfig(text: string): void {
  writeFileSync(inHome('.ssh/config'), text);
}

test('follows the rules of ~/.ssh/config, else the system agent', () => {
  writeConfig(`
    Host off
      IdentityAgent none
    Host vault
      IdentityAgent ~/.1password/agent.sock
    Host own
      IdentityAgent \${AGENTS}/%u%%.sock
    Host lost
      IdentityAgent %h.sock
    Host *.corp
      IdentityAgent $SSH_AUTH_SOCK`);
  // The link's target is never created: the agent is recognised by where the link leads.
  symlinkSync(join(home, onePassword), inHome('.1password/agent.sock'));
  const { agents } = open({ env: { SSH_AUTH_SOCK: '/run/system', AGENTS: '/run/agents' } });
  const system = { source: 'system', chemin: '/run/system' };
  // With neither a profile's agent nor a path given, the setting decides, and it is automatic by
  // default. The host is then what selects a rule.
  const found = (host?: string) => agents.sources.resolveAgent(undefined, undefined, host);

  expect(found('off')).toMatchObject({ absence: 'desactive', auto: { identityAgent: { motif: 'off' } } });
  expect(found('vault')).toMatchObject({ source: '1password', nom: '1Password', viaLienVers: '1password' });
  expect(found('own')).toMatchObject({ source: 'custom', chemin: '/run/agents/me%.sock' });
  // Four ways to the same agent: `%h` doesn't expand, `$SSH_AUTH_SOCK` names the system's own, no
  // rule matches, or there is no host to match.
  for (const host of ['lost', 'a.corp', 'other', undefined]) expect(found(host)).toMatchObject(system);
  // No rule matched, so the trace of the automatic choice carries the access state and no
  // `identityAgent`.
  expect(found('other').auto).toEqual({ acces: 'direct' });
});

// The path of 52 accented letters has 53 characters but 105 bytes in UTF-8, and is expected to be
// refused like the relative one. The last row shows that a third-party agent is unknown outside
// macOS, though it keeps its display name.
test.each([
  ['system', undefined, {}, { absence: 'sans-variable' }],
  ['custom', 'relative', {}, { absence: 'sans-chemin' }],
  ['custom', `/${'é'.repeat(52)}`, {}, { absence: 'sans-chemin' }],
  ['custom', '/run/agent', {}, { chemin: '/run/agent', nom: '/run/agent' }],
  ['1password', undefined, {}, { agentTiers: '1password' }],
  ['1password', undefined, { system: 'autre' }, { absence: 'inconnu', nom: '1Password' }],
] as const)('the source %s with the path %s', (source, path, machine, expected) => {
  expect(open(machine).agents.sources.resolveAgentSource(source, path)).toMatchObject(expected);
});

test('asks once for another program, and never for the assistant', async () => {
  const { agents } = open();
  const agent = agents.sources.resolveAgent('1password');
  const texts = getTranslations();

  await expect(agents.exigerAccord(agent, 'mcp')).rejects.toThrow(texts.errAgentConsentMcp('1Password'));
  // The refusal came without any question to the user.
  expect(shell.dialogs.shown).toEqual([]);

  await expect(agents.exigerAccord(agent)).rejects.toThrow(texts.errAgentConsentRefused('1Password'));
  shell.dialogs.choices.push(1);
  // Two calls at once must share one question, as a single answer is queued for both.
  await Promise.all([agents.exigerAccord(agent), agents.exigerAccord(agent)]);
  // One dialog for the refusal above and one for the pair; separate questions would have made
  // three.
  expect(shell.dialogs.shown).toHaveLength(2);
  // The consent given in the interface now covers the assistant as well.
  await agents.exigerAccord(agent, 'mcp');

  // The guard is kept across the withdrawal below to show that it looks up the consent at every
  // call instead of remembering the first answer.
  const isAllowed = agents.gardeAccord(agent);
  expect(isAllowed?.()).toBe(true);
  agents.retirerAccord('1password');
  expect(isAllowed?.()).toBe(false);
  // A custom path that belongs to no known agent needs no consent outside the store build, so
  // there is no guard at all.
  expect(agents.gardeAccord(agents.sources.resolveAgent('custom', '/run/agent'))).toBeUndefined();
});

test('a consent that can not be saved holds until the end', async () => {
  const { agents } = open();
  const agent = agents.sources.resolveAgent('1password');
  shell.dialogs.choices.push(1);
  // The write fails while the consent is being given, yet `exigerAccord` must still succeed.
  const update = vi.spyOn(settings, 'update').mockImplementation(() => {
    throw new Error('disk full');
  });
  await agents.exigerAccord(agent);
  // The spy sits on the shared `settings` object and would break the writes of later tests if it
  // stayed.
  update.mockRestore();
  expect(agents.gardeAccord(agent)?.()).toBe(true);
});

test('reads the keys of an agent, or says why it can not', async () => {
  const agent = await startOnePassword();
  const key = await createTestKey(home, { comment: 'my key' });
  await agent.add(key.path);
  // Nothing exists at this path, so a connection to the system agent fails with ENOENT further
  // down.
  const { agents } = open({ env: { SSH_AUTH_SOCK: join(home, 'gone') } });

  // No answer is queued yet, so the probe reports the refusal as a result instead of throwing.
  expect(await agents.tester('1password')).toMatchObject({ joignable: false, code: 'refus-accord' });
  shell.dialogs.choices.push(1);
  expect(await agents.tester('1password')).toEqual({
    source: '1password',
    nom: '1Password',
    chemin: agent.socket,
    joignable: true,
    cles: [
      { type: 'ssh-ed25519', commentaire: 'my key', empreinte: expect.stringMatching(/^SHA256:.{43}$/) },
    ],
  });
  // The system's socket is no known agent's, so the probe gets past the consent and fails at the
  // connection.
  expect(await agents.clesPourHote('system')).toMatchObject({
    joignable: false,
    code: 'ENOENT',
    message: getTranslations().errAgentSocketMissing(join(home, 'gone')),
  });
  // There is no rule and the missing system socket names no agent, so the suggestion comes from
  // the running agent's socket. `accepte` stems from the answer queued above.
  expect(agents.agentSummaryForHost('any')).toMatchObject({
    mode: 'auto',
    source: 'system',
    suggeres: ['1password'],
    installes: [{ id: '1password', nom: '1Password', accepte: true }],
  });
});

function openHandlers(machine?: Partial<Machine>) {
  const services = open(machine);
  const state = { unlocked: true };
  // The lock is passed as a function, so a test can lock the application after the handlers are
  // registered.
  const requests = new RequestRegistration(shell.messages, () => state.unlocked);
  registerAgentHandlers(requests, { ...services, opener: shell.opener });
  const window = {} as Parameters<typeof shell.messages.ask>[0];
  return {
    state,
    ask: (name: string, ...input: unknown[]) => shell.messages.ask(window, `ssh.${name}`, ...input),
  };
}

test('the page chooses an agent, and keeps the former one when the user refuses', async () => {
  const { ask, state } = openHandlers();
  const texts = getTranslations();
  // Even a refusal sends back the current state, which shows the former choice still in place.
  expect(await ask('agentSelect', { source: '1password' })).toMatchObject({
    success: false,
    error: texts.agentSshNotApproved('1Password'),
    data: { reglage: { source: 'auto' } },
  });
  shell.dialogs.choices.push(1);
  expect(await ask('agentSelect', { source: '1password' })).toMatchObject({
    success: true,
    data: { reglage: { source: '1password' }, accords: ['1password'] },
  });
  // A path of 201 characters is turned down before anything is saved.
  expect(await ask('agentSelect', { source: 'custom', customPath: `/${'x'.repeat(200)}` })).toMatchObject({
    error: texts.errAgentCustomPathInvalid,
  });
  // A field that the request doesn't know makes the whole input invalid.
  expect(await ask('agentSelect', { source: 'auto', more: 1 })).toMatchObject({
    error: texts.errInvalidParams,
  });
  // The mode is `reglage` because the accepted choice is still set; the two failed ones in between
  // didn't change it.
  expect(await ask('agentForHost')).toMatchObject({ success: true, data: { mode: 'reglage' } });
  expect(await ask('agentCompanionOpen', { action: 'ouvrir' })).toMatchObject({
    error: 'compagnon_hors_build',
  });

  state.unlocked = false;
  // The consent must survive the locked request, so the stored list is checked as well as the
  // error.
  expect(await ask('agentRevoke', { id: '1password' })).toMatchObject({ error: texts.errAppLocked });
  expect(values.sshAgentsApproved).toEqual(['1password']);
});

test('the store build reads ~/.ssh/config once the user grants its folder', async () => {
  // The rule for b stands after the general one and can no longer decide, so it is missing from
  // `regles` below.
  writeConfig('Host a\n IdentityAgent none\nHost *\n IdentityAgent /run/x\nHost b\n IdentityAgent none');
  const { ask } = openHandlers({ isStoreBuild: true });
  expect(await ask('agentList')).toMatchObject({ data: { configSsh: { acces: 'a-accorder' } } });
  // The fake folder dialog has no answer prepared, which counts as cancelled.
  expect(await ask('configAccessGrant')).toMatchObject({ success: false, annule: true });

  const pick = vi.spyOn(shell.dialogs, 'showOpenDialog');
  // The home is picked here rather than `.ssh`, and the configuration is found all the same.
  pick.mockResolvedValue({ canceled: false, filePaths: [home], bookmarks: ['bookmark'] } as never);
  expect(await ask('configAccessGrant')).toMatchObject({
    success: true,
    data: {
      configSsh: {
        acces: 'accorde',
        dossier: home,
        lecture: {
          fichier: '~/.ssh/config',
          regles: [{ motif: 'a', valeur: 'none', designe: 'aucun' }],
          autres: { motif: '*', valeur: '/run/x', designe: 'chemin' },
        },
      },
    },
  });

  const released = vi.fn();
  // Replaced after the services were built; it still works because they look the method up at each
  // call.
  shell.mac.startAccessing = () => released;
  rmSync(join(home, '.ssh'), { recursive: true });
  // Points the stored setting at a folder that has just been removed, which the next request has
  // to report as an access to renew.
  values.sshConfigDir = join(home, '.ssh');
  expect(await ask('agentList')).toMatchObject({ data: { configSsh: { acces: 'a-renouveler' } } });
  // Access that was started must be released even though the folder could not be read.
  expect(released).toHaveBeenCalled();
  expect(await ask('configAccessRevoke')).toMatchObject({ data: { configSsh: { acces: 'a-accorder' } } });
});
