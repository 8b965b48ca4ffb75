import { useEffect, useState } from 'react';
import type { ProfileAgent } from '../../../../model/agent-choices.ts';
import type { AgentHostQuery, AgentHostSummary } from '../../../../model/ssh-agent.ts';

const typingPauseMs = 300;

/** Empty fields are left out of the question. */
export function agentHostQuery(host: string, sshAgent: ProfileAgent | ''): AgentHostQuery {
  return { ...(host && { host }), ...(sshAgent && { sshAgent }) };
}

/** Which agent would sign for the host, asked once the user stops typing. A new `turn` asks again. */
export function useAgentSummary(
  host: string,
  sshAgent: ProfileAgent | '',
  turn: number,
): AgentHostSummary | undefined {
  const [summary, setSummary] = useState<AgentHostSummary>();

  useEffect(() => {
    let isCurrent = true;
    const keep = (data?: AgentHostSummary) => isCurrent && setSummary(data);
    const timer = setTimeout(() => {
      api.ssh.agentForHost(agentHostQuery(host, sshAgent)).then(
        ({ data }) => keep(data),
        () => keep(),
      );
    }, typingPauseMs);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [host, sshAgent, turn]);

  return summary;
}
