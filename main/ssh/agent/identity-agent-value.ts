/*
 * Works out what an `IdentityAgent` value means on this machine: no agent, the system's agent, a
 * known third-party agent or some other socket. The fixed words are tested first, then the value
 * is expanded to a path, and that path is compared with the known agents.
 */
import { isAbsolute, normalize } from 'node:path';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { Machine } from '../machine.ts';
import { identifyThirdPartyAgent } from './known-agents.ts';

/** What the value of an `IdentityAgent` directive designates. */
export type IdentityAgentValue =
  | { genre: 'aucun' }
  | { genre: 'systeme' }
  | { genre: 'agent'; id: ThirdPartyAgentId; chemin: string }
  /** A socket of an agent that isn't known; without a path when the value doesn't expand here. */
  | { genre: 'inconnu'; valeur: string; chemin?: string };

export function resolveIdentityAgentValue(valeur: string, machine: Machine): IdentityAgentValue {
  if (valeur.toLowerCase() === 'none') return { genre: 'aucun' };
  // This has to come before the expansion, which would turn the variable into a plain path and
  // lose the fact that the system agent was meant.
  if (/^(\$?SSH_AUTH_SOCK|\$\{SSH_AUTH_SOCK\})$/.test(valeur)) return { genre: 'systeme' };
  const expanded = expandAgentPath(valeur, machine);
  if (!expanded || !isAbsolute(expanded)) return { genre: 'inconnu', valeur };
  // Known agents are found by comparing strings, so `/a/../b` must become `/b` first.
  const chemin = normalize(expanded);
  const { agentTiers } = identifyThirdPartyAgent(chemin, machine);
  return agentTiers ? { genre: 'agent', id: agentTiers, chemin } : { genre: 'inconnu', valeur, chemin };
}

/** Nothing when a part of the value has no meaning here. */
function expandAgentPath(valeur: string, machine: Machine): string | undefined {
  // This form applies when the variable is the whole value; `$NAME/x` doesn't match and keeps its
  // dollar sign.
  const variable = /^\$([A-Za-z_][A-Za-z0-9_]*)$/.exec(valeur)?.[1];
  if (variable) return readVariable(variable, machine);
  const tokens: Record<string, string> = { '%%': '%', '%d': machine.home, '%u': machine.username };
  let failed = false;
  const expanded = valeur
    .replace(/^~(?=\/|$)/, () => machine.home)
    .replace(/%.?|\$\{([^}]*)\}/g, (token, name?: string) => {
      // With AGENTS=/run/agents and the user me, `${AGENTS}/%u%%.sock` becomes
      // `/run/agents/me%.sock`. One unknown token, such as `%h`, makes the whole value fail.
      const value = name === undefined ? tokens[token] : readVariable(name, machine);
      failed ||= value === undefined;
      return value ?? '';
    });
  return failed ? undefined : expanded;
}

function readVariable(name: string, { env, home }: Machine): string | undefined {
  // An empty variable counts as unset, and HOME comes from the machine even if `env` holds another
  // value.
  return name === 'HOME' ? home : env[name] || undefined;
}
