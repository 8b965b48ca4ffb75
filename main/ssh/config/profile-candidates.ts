/*
 * Turns the hosts read from an SSH configuration into profile candidates for an import. The agent
 * value is resolved first, because the login method, the chosen agent and the forwarding flag
 * depend on it. A missing port becomes 22 and a missing user the machine's user name, while other
 * settings that the entry lacks are left out of the candidate.
 */
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { AuthMethod } from '../../../model/profile.ts';
import type { SshConfigProfileCandidate } from '../../../model/ssh-config.ts';
import { type IdentityAgentValue, resolveIdentityAgentValue } from '../agent/identity-agent-value.ts';
import type { Machine } from '../machine.ts';
import type { SshConfigEntry } from './ssh-config-entries.ts';

export function toProfileData(
  entries: readonly SshConfigEntry[],
  machine: Machine,
): SshConfigProfileCandidate[] {
  return entries.filter(({ hostname, host }) => hostname || host).map((entry) => toCandidate(entry, machine));
}

function toCandidate(entry: SshConfigEntry, machine: Machine): SshConfigProfileCandidate {
  const { host, identityFile, identityAgent, forwardAgent, localForwards, remoteForwards } = entry;
  // Without an `IdentityAgent` this stays undefined, which differs from the kind "aucun":
  // undefined still lets `ForwardAgent yes` choose the agent, "aucun" doesn't.
  const agent = identityAgent ? resolveIdentityAgentValue(identityAgent, machine) : undefined;
  const authMethod = chooseAuthMethod(entry, agent);
  const sshAgent = chosenAgent(agent);
  return {
    name: host,
    type: 'ssh',
    host: entry.hostname || host,
    port: entry.port ?? 22,
    username: entry.user || machine.username,
    authMethod,
    group: 'Import SSH',
    ...(authMethod === 'privateKey' && identityFile && { privateKeyPath: identityFile }),
    ...(forwardAgent !== undefined && agent?.genre !== 'aucun' && { agentForward: forwardAgent }),
    ...(sshAgent && { sshAgent }),
    ...(agent?.genre === 'inconnu' && { identityAgentInconnu: agent.valeur }),
    ...(identityAgent && { identityAgent }),
    ...(entry.proxyJump && { proxyJumpRaw: entry.proxyJump }),
    ...(localForwards && { localForwards }),
    ...(remoteForwards && { remoteForwards }),
    ...(entry.dynamicForward && { socksPort: entry.dynamicForward }),
  };
}

function chooseAuthMethod(
  { identityFile, forwardAgent }: SshConfigEntry,
  agent: IdentityAgentValue | undefined,
): AuthMethod {
  // An agent of unknown kind counts as used too, so without a private key file the login method is
  // still the agent.
  const usesAgent = agent !== undefined && agent.genre !== 'aucun';
  // A public key only tells the agent which of its keys to use.
  if (usesAgent && (!identityFile || /\.pub$/i.test(identityFile))) return 'agent';
  if (identityFile) return 'privateKey';
  // Reached with neither a key file nor a named agent: `ForwardAgent yes` alone gives agent login,
  // with `IdentityAgent none` it gives password login.
  return forwardAgent && agent?.genre !== 'aucun' ? 'agent' : 'password';
}

function chosenAgent(agent: IdentityAgentValue | undefined): 'system' | ThirdPartyAgentId | undefined {
  if (agent?.genre === 'systeme') return 'system';
  return agent?.genre === 'agent' ? agent.id : undefined;
}
