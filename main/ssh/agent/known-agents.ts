/*
 * Recognises third-party agents by the paths in the model's table, and uses the same table to tell
 * which are installed and which to suggest. The table's paths are first resolved against the
 * machine's home, then compared as strings with the hops of a link chain, or by file identity
 * where links can't tell. Outside macOS recognition, the table of installed agents and the
 * suggestions all come back empty.
 */
import { existsSync } from 'node:fs';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import {
  type AgentPath,
  getThirdPartyAgent,
  type ThirdPartyAgent,
  thirdPartyAgents,
} from '../../../model/third-party-agents.ts';
import { linkStatsOf, statsOf } from '../file-stats.ts';
import type { Machine } from '../machine.ts';
import { agentLinkChain, isSocket } from './link-chain.ts';

export interface RecognisedAgent {
  agentTiers?: ThirdPartyAgentId;
  /** The same id when a link led to the agent, not its own socket path. */
  viaLienVers?: ThirdPartyAgentId;
}

/** Which third-party agent listens at a path. */
export function identifyThirdPartyAgent(path: string, machine: Machine): RecognisedAgent {
  if (machine.system !== 'mac') return {};
  // The chain begins with the path itself, so the nearest known hop decides. It needn't exist for
  // that.
  for (const hop of agentLinkChain(path)) {
    const agent = thirdPartyAgents.find((known) => pathsOf(known, machine).includes(hop));
    if (!agent) continue;
    // An agent's usual link also equals `path` when asked for directly, but it isn't a socket of
    // its own and so counts as reached through a link.
    const isOwnSocket = hop === path && socketsOf(agent, machine).includes(hop);
    return isOwnSocket ? { agentTiers: agent.id } : { agentTiers: agent.id, viaLienVers: agent.id };
  }
  // Inside the sandbox one socket can have several paths that no link connects.
  const identity = machine.isStoreBuild ? fileIdentity(path) : undefined;
  // Stopping here matters: the comparison below would otherwise find undefined equal to undefined
  // and name an agent whose files are missing.
  if (identity === undefined) return {};
  const agent = thirdPartyAgents.find((known) =>
    pathsOf(known, machine).some((other) => fileIdentity(other) === identity),
  );
  if (!agent) return {};
  return isLink(path) ? { agentTiers: agent.id, viaLienVers: agent.id } : { agentTiers: agent.id };
}

/** Of an agent's sockets the one used last, else the first. */
export function preferredAgentSocket(id: ThirdPartyAgentId, machine: Machine): string {
  const sockets = socketsOf(getThirdPartyAgent(id), machine);
  // Of two sockets modified at 100 and 200 the second is taken. Paths that aren't sockets drop out
  // before the sort.
  const [newest] = sockets
    .filter(isSocket)
    .map((path) => ({ path, modified: linkStatsOf(path)?.mtimeMs ?? 0 }))
    .sort((a, b) => b.modified - a.modified);
  return newest?.path ?? (sockets[0] as string);
}

export function installedAgentTable(machine: Machine) {
  if (machine.system !== 'mac') return [];
  return thirdPartyAgents.map((agent) => ({
    id: agent.id,
    nom: agent.nom,
    chemin: preferredAgentSocket(agent.id, machine),
    installe: socketsOf(agent, machine).some(isSocket),
  }));
}

/** The agents that this computer seems to use, by the surest sign there is. */
export function suggestedAgents(machine: Machine): ThirdPartyAgentId[] {
  if (machine.system !== 'mac') return [];
  const ownerOf = (socket: string) =>
    thirdPartyAgents.find((agent) => socketsOf(agent, machine).includes(socket))?.id;

  const links = thirdPartyAgents.flatMap((agent) => resolvePaths(agent.liens, machine)).filter(isLink);
  // The link itself is skipped and the first hop that is an agent's own socket names the agent.
  // Reading a link doesn't need its target, so an agent that isn't running is found too.
  const linked = links.map((link) => agentLinkChain(link).slice(1).map(ownerOf).find(Boolean));
  const designated = new Set(linked.filter((id) => id !== undefined));
  if (designated.size > 0) return [...designated];

  const systemSocket = machine.env.SSH_AUTH_SOCK;
  const system = systemSocket ? identifyThirdPartyAgent(systemSocket, machine).agentTiers : undefined;
  if (system) return [system];

  // Any existing file at a socket path counts here, whereas `installe` asks for a real socket.
  const present = thirdPartyAgents.filter((agent) => socketsOf(agent, machine).some(existsSync));
  return present.map(({ id }) => id);
}

function socketsOf(agent: ThirdPartyAgent, machine: Machine): string[] {
  return resolvePaths(agent.sockets, machine);
}

function pathsOf(agent: ThirdPartyAgent, machine: Machine): string[] {
  return resolvePaths([...agent.sockets, ...agent.liens], machine);
}

function resolvePaths(paths: AgentPath[], { home }: Machine): string[] {
  // A home of `/` would otherwise give `//x/agent.sock`, which never equals `/x/agent.sock` in the
  // string comparisons.
  return paths.map((path) => ('home' in path ? `${home === '/' ? '' : home}${path.home}` : path.absolute));
}

function fileIdentity(path: string): string | undefined {
  const stats = statsOf(path);
  // Inode numbers are unique within one device, so the device belongs to the identity.
  return stats && `${stats.dev}:${stats.ino}`;
}

function isLink(path: string): boolean {
  return linkStatsOf(path)?.isSymbolicLink() ?? false;
}
