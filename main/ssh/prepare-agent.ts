/*
 * Resolves the SSH agent for a connection and has the user's consent checked before the agent is
 * used. A connection that needs no agent gets nothing.
 */
import { logWarn } from '../core/log.ts';
import type { AgentSource } from './agent/agent-sources.ts';
import { ErreurAccordAgent, type SshAgentService } from './agent/ssh-agent-service.ts';
import { isAgentOnly, type SshConnectParams } from './connect-params.ts';

/** Finds the agent that a connection logs in with or forwards, and makes sure that the user allows it. */
export async function preparerAgent(
  params: SshConnectParams,
  agents: SshAgentService,
): Promise<AgentSource | undefined> {
  const { host, sshAgent, origin = 'ui', agentForward } = params;
  const agentOnly = isAgentOnly(params);
  if (!agentOnly && !agentForward) return undefined;
  const agent = agents.sources.resolveAgent(sshAgent, undefined, host);
  try {
    await agents.exigerAccord(agent, origin);
    return agent;
  } catch (error) {
    // An agent needed for the login can't be done without. If it was just to be forwarded, the
    // assistant's session goes on without it, but other errors still end the attempt.
    if (agentOnly || origin !== 'mcp' || !(error instanceof ErreurAccordAgent)) throw error;
    logWarn("Agent SSH tiers non accorde : session de l'assistant sans transfert");
    // Without its path the agent can't be reached by mistake, while the reason for its absence
    // stays available for messages.
    const { chemin: _unusable, ...rest } = agent;
    return { ...rest, absence: 'sans-accord' };
  }
}
