/*
 * Turns what was read from `~/.ssh/config` into plain data for the settings. One path lists the
 * agent rules together with what their values designate on this machine; the other builds the
 * shorter preview that goes with an automatic choice. Both start from `summariseRule`, and both
 * expect the configuration to have been read already.
 */
import type {
  AgentConfigPreview,
  AgentListState,
  IdentityAgentMatch,
  IdentityAgentRuleSummary,
} from '../../../model/ssh-agent.ts';
import { displayHomePath } from '../config/home-path.ts';
import { appliesToEveryHost, type IdentityAgentRule, summariseRule } from '../config/identity-agent-rules.ts';
import type { SshConfigAccessState } from '../config/ssh-config-access.ts';
import type { SshConfigReadReport } from '../config/ssh-config-reader.ts';
import type { Machine } from '../machine.ts';
import { resolveIdentityAgentValue } from './identity-agent-value.ts';

/** The agent rules of `~/.ssh/config` as the settings show them: single hosts first, then all others. */
export function describeConfigRules(
  fichier: string,
  { identityAgents, blocsMatch }: SshConfigReadReport,
  machine: Machine,
): NonNullable<AgentListState['configSsh']['lecture']> {
  const describe = (rule: IdentityAgentRule) => describeIdentityAgentRule(rule, machine);
  // With rules for a, * and b this gives `regles` [a] and `autres` *: what follows the first
  // general rule is left out, since ssh keeps the first value that applies. Without a general rule
  // the index is -1, `autres` is undefined and the slice takes the whole list.
  const general = identityAgents.findIndex(appliesToEveryHost);
  const autres = identityAgents[general];
  return {
    fichier: displayHomePath(fichier, machine.home),
    regles: identityAgents.slice(0, autres ? general : undefined).map(describe),
    ...(autres && { autres: describe(autres) }),
    blocsMatch,
  };
}

/** What the configuration said in the automatic mode, with the rule that decided. */
export function previewConfig(
  { acces, fichier, lecture }: SshConfigAccessState,
  retenu: IdentityAgentMatch | undefined,
): AgentConfigPreview {
  return {
    acces,
    ...(fichier && { fichier }),
    identityAgents: (lecture?.identityAgents ?? []).map(summariseRule),
    blocsMatch: lecture?.blocsMatch ?? 0,
    ...(retenu && { retenu }),
  };
}

function describeIdentityAgentRule(rule: IdentityAgentRule, machine: Machine): IdentityAgentRuleSummary {
  const summary = summariseRule(rule);
  const designated = resolveIdentityAgentValue(rule.valeur, machine);
  switch (designated.genre) {
    case 'aucun':
      return { ...summary, designe: 'aucun' };
    case 'agent':
      return { ...summary, designe: 'agent', agent: designated.id };
    case 'systeme':
      return { ...summary, designe: 'systeme' };
    case 'inconnu':
      // A value that doesn't expand to an absolute path, such as `%h.sock`, has no `chemin`. It is
      // shown as the system agent, which is what the search for an agent falls back to.
      return { ...summary, designe: designated.chemin ? 'chemin' : 'systeme' };
  }
}
