/*
 * Checks the text that tells which agent the settings lead to: a fixed choice, a rule of the SSH
 * configuration, the installed agents or the system agent. A helper builds the state for each
 * case, on a Mac throughout, and the expected texts come from the catalog, so that a new wording
 * doesn't break the tests.
 */
import { expect, test } from 'vitest';
import { getTranslations } from '../../../../main/catalog/message-catalog.ts';
import type { AgentListState, IdentityAgentRuleSummary } from '../../../../model/ssh-agent.ts';
import { describeAgentChoice } from './agent-texts.ts';

const t = getTranslations();
const gnupg = { id: 'gnupg', nom: 'GnuPG (gpg-agent)', chemin: '', installe: true, accepte: true } as const;

/**
 * Without `regles` there is no `lecture`, as when the configuration wasn't read; an empty array is
 * one that was read and has no rules. The last two cases differ only in this.
 */
function describe(source: string, regles?: IdentityAgentRuleSummary[], autres?: IdentityAgentRuleSummary) {
  const lecture = regles && { fichier: '', blocsMatch: 0, regles, ...(autres && { autres }) };
  const state: AgentListState = {
    ...{ agentsTiers: true, plateforme: 'mac', reglage: { source, cheminPerso: '' }, accords: [] },
    ...{ systeme: {}, agents: [gnupg], configSsh: { acces: 'direct', ...(lecture && { lecture }) } },
  };
  return describeAgentChoice(state, t);
}

// In the case with two rules, `a` names the system agent and is passed over, so `b` with `/socket`
// is told.
test.each([
  ['the system agent', describe('system'), t.agentPageMacos],
  ['an agent that is listed', describe('gnupg'), gnupg.nom],
  ['an agent that is not', describe('bitwarden'), `Bitwarden (${t.agentSshUnavailable})`],
  [
    'the first rule that names one',
    describe('auto', [
      { designe: 'systeme', motif: 'a', valeur: 'SSH_AUTH_SOCK' },
      { designe: 'chemin', motif: 'b', valeur: '/socket' },
    ]),
    t.connexionAgentAuto(t.connexionAgentFor('/socket', 'b')),
  ],
  [
    'the rule for all other hosts',
    describe('auto', [], { designe: 'aucun', motif: '*', valeur: 'none' }),
    t.connexionAgentAuto(t.agentPageConfigNoAgent),
  ],
  [
    'what is installed, while no rules are read',
    describe('auto'),
    t.connexionAgentAuto(t.connexionAgentDetected(1)),
  ],
  ['the system agent without any rule', describe('auto', []), t.connexionAgentAuto(t.connexionAgentMacos)],
])('the automatic choice tells %s', (_name, text, expected) => {
  expect(text).toBe(expected);
});
