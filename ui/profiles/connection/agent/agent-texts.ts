/*
 * Turns the state of the SSH agents into words for the user: the agent that the settings choose,
 * the one that a configuration rule names, and labels for the profile's options. The functions
 * work only from the state and dictionary passed to them and keep nothing between calls. Agent
 * programs go through one filter that gives none while `agentsTiers` is off, and the system agent
 * is named differently on a Mac.
 */
import type { Dictionary } from '../../../../main/catalog/message-catalog.ts';
import type { ThirdPartyAgentId } from '../../../../model/agent-choices.ts';
import type {
  AgentListState,
  IdentityAgentRuleSummary,
  InstalledAgent,
} from '../../../../model/ssh-agent.ts';
import { getThirdPartyAgent, isThirdPartyAgentId } from '../../../../model/third-party-agents.ts';

/** How to make each agent program ready, by the key of the text. */
export const agentHelpMessageKeys = {
  strongbox: 'agentSshHelpStrongbox',
  '1password': 'agentSshHelp1password',
  secretive: 'agentSshHelpSecretive',
  bitwarden: 'agentSshHelpBitwarden',
  gnupg: 'agentSshHelpGnupg',
  'yubikey-agent': 'agentSshHelpYubikey',
} as const satisfies Record<ThirdPartyAgentId, keyof Dictionary>;

/**
 * Gives an empty list both before the state has arrived and while `agentsTiers` is off, so callers
 * needn't tell the two apart.
 */
export function listedThirdPartyAgents(state: AgentListState | undefined): readonly InstalledAgent[] {
  return state?.agentsTiers ? state.agents : [];
}

function systemAgentName(onMac: boolean, t: Dictionary): string {
  return onMac ? t.agentPageMacos : t.agentSshSystemName;
}

/** The agent that a rule of `~/.ssh/config` names. */
export function describeConfigRuleAgent(
  { designe, agent, valeur }: IdentityAgentRuleSummary,
  onMac: boolean,
  t: Dictionary,
): string {
  if (designe === 'agent' && isThirdPartyAgentId(agent)) return getThirdPartyAgent(agent).nom;
  if (designe === 'aucun') return t.agentPageConfigNoAgent;
  return designe === 'chemin' ? valeur : systemAgentName(onMac, t);
}

/** The agent that the settings choose; in the automatic mode, what that leads to. */
export function describeAgentChoice(state: AgentListState, t: Dictionary): string {
  const onMac = state.plateforme === 'mac';
  const { source } = state.reglage;
  const listed = listedThirdPartyAgents(state);
  if (source === 'system') return systemAgentName(onMac, t);
  if (source === 'custom') return t.agentSshCustomName;
  // A fixed choice keeps its name even when the program isn't listed, with a note that it is
  // unavailable. An id that isn't known is shown as it stands.
  if (source !== 'auto') {
    if (!isThirdPartyAgentId(source)) return source;
    const { nom } = getThirdPartyAgent(source);
    return listed.some(({ id }) => id === source) ? nom : `${nom} (${t.agentSshUnavailable})`;
  }

  const { lecture } = state.configSsh;
  // Only the automatic mode gets here, and the order decides: first a host rule that names
  // something other than the system agent, then the rule for all other hosts, then the installed
  // programs, and last the system agent.
  const rule = lecture?.regles.find(({ designe }) => designe !== 'systeme');
  if (rule)
    return t.connexionAgentAuto(t.connexionAgentFor(describeConfigRuleAgent(rule, onMac, t), rule.motif));
  if (lecture?.autres && lecture.autres.designe !== 'systeme') {
    return t.connexionAgentAuto(describeConfigRuleAgent(lecture.autres, onMac, t));
  }
  const installed = listed.filter(({ installe }) => installe).length;
  // Installed programs count only while the configuration wasn't read. Once it was, even without
  // any rule, the system agent is told.
  if (!lecture && installed > 0) return t.connexionAgentAuto(t.connexionAgentDetected(installed));
  return t.connexionAgentAuto(onMac ? t.connexionAgentMacos : t.connexionAgentSystem);
}

/** The name of the settings' choice inside the profile's "default" option; none when there is no word for it. */
export function settingsAgentName(
  state: AgentListState | undefined,
  onMac: boolean,
  t: Dictionary,
): string | undefined {
  // Before the state arrives this is `undefined`: no case matches, the list is empty, and no name
  // is answered.
  const source = state?.reglage.source;
  if (source === 'auto') return t.agentSshAutoName;
  if (source === 'system') return systemOptionName(onMac, t);
  if (source === 'custom') return t.agentSshCustomName;
  return listedThirdPartyAgents(state).find(({ id }) => id === source)?.nom;
}

/**
 * Differs from `systemAgentName` only on a Mac, where the option has a text of its own.
 */
export function systemOptionName(onMac: boolean, t: Dictionary): string {
  return onMac ? t.agentSshMacosOption : t.agentSshSystemName;
}
