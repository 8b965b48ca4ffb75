/*
 * Tests a forwarded agent from this side by opening a connection to it and closing it at once. The
 * answer is a text for the user, or nothing when no problem was found within the time limit.
 */
import { setTimeout as pause } from 'node:timers/promises';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { SshAgentClient } from '../agent/agent-client.ts';
import { ErreurAgent } from '../agent/agent-errors.ts';
import { type AgentSource, describeMissingAgent } from '../agent/agent-sources.ts';
import type { SshAgentService } from '../agent/ssh-agent-service.ts';

const limitMs = 2_000;

/** Why programs on the server can't reach the agent that a session forwards; nothing when they can. */
export async function forwardingProblem(
  agent: AgentSource | undefined,
  agents: SshAgentService,
): Promise<string | undefined> {
  const connector = agent && agents.connecteur(agent);
  // No connector means that there is nothing to open: either the agent is known but absent, or
  // none was found.
  if (!connector) return agent ? describeMissingAgent(agent) : getTranslations().errAgentNoSocketVar;
  // Other kinds of connector are not tested and count as working.
  if (!(connector instanceof SshAgentClient)) return undefined;
  const reached = new Promise<string | undefined>((resolve) => {
    connector.getStream((error, stream) => {
      stream?.destroy();
      // Errors of other classes are not reported as a forwarding problem.
      resolve(error instanceof ErreurAgent ? agents.describeAgentError(error) : undefined);
    });
  });
  // A slow agent counts as working after two seconds. The timer doesn't keep the process alive.
  return Promise.race([reached, pause(limitMs, undefined, { ref: false })]);
}
