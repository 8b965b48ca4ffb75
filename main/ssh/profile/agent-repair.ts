/*
 * Translates a connection error into a hint that the interface can act on. The error is first
 * reduced to a cause and the agent involved, then combined with the state of the agents for the
 * profile's host. Errors unrelated to the agent, and faults for which there is nothing to offer,
 * give no hint.
 */
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { AgentRepairCause, AgentRepairInfo } from '../../../model/ssh-agent.ts';
import { getThirdPartyAgent } from '../../../model/third-party-agents.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logWarn } from '../../core/log.ts';
import { ErreurAccordAgent, type SshAgentService } from '../agent/ssh-agent-service.ts';
import { ErreurAuthAgent } from '../connection/attempt-errors.ts';

interface AgentFault {
  cause: AgentRepairCause;
  agentEssaye: string;
  cles?: number | undefined;
  agentAccord?: ThirdPartyAgentId | undefined;
}

/** What helps the user when a connection failed because of the SSH agent; nothing when it was not that. */
export function agentRepairFor(
  error: unknown,
  profile: ProfileRecord,
  agents: SshAgentService,
): AgentRepairInfo | undefined {
  // The hint is an extra on top of a connection error. If building it fails, that is logged, and
  // the caller can still report the connection error.
  try {
    const fault = findFault(error, agents);
    if (!fault) return undefined;
    const { cause, agentEssaye, cles, agentAccord } = fault;
    const etat = agents.agentSummaryForHost(profile.host, profile.sshAgent);
    // A hint needs a way out: the companion, an agent to allow, another agent installed or
    // suggested, or an SSH configuration that waits for consent.
    const canHelp =
      cause === 'compagnon' ||
      agentAccord !== undefined ||
      etat.installes.length > 0 ||
      etat.suggeres.length > 0 ||
      etat.configSsh === 'a-accorder' ||
      etat.configSsh === 'a-renouveler';
    if (!canHelp) return undefined;
    // The count of keys is compared with undefined because 0 is a meaningful count and must not be
    // dropped.
    return {
      ...{ cause, profileId: profile.id, nomProfil: profile.name, agentEssaye, etat },
      ...(cles !== undefined && { cles }),
      ...(agentAccord && { agentAccord }),
    };
  } catch (failure) {
    logWarn("Reparation de l'agent SSH indisponible", { error: errorMessage(failure) });
    return undefined;
  }
}

function findFault(error: unknown, agents: SshAgentService): AgentFault | undefined {
  // The agent was resolved, but consent for it is missing, so the error itself names the one to
  // allow.
  if (error instanceof ErreurAccordAgent) {
    const { nom } = getThirdPartyAgent(error.idAgent);
    return { cause: 'accord-refuse', agentEssaye: nom, agentAccord: error.idAgent };
  }
  // Depends on the error's class, so callers must pass the error as thrown and not just its text.
  if (!(error instanceof ErreurAuthAgent)) return undefined;
  const { raison: cause, agent, clesProposees: cles, erreurAgent } = error.details;
  const agentEssaye = agents.sources.agentDisplayName(agent);
  switch (cause) {
    case 'cles':
      // A third-party agent shows its keys itself.
      return agent.agentTiers ? undefined : { cause, agentEssaye, cles };
    case 'bac-a-sable':
    case 'compagnon':
      return { cause, agentEssaye };
    default: {
      const atSocket = erreurAgent && agents.sources.identifyThirdPartyAgent(erreurAgent.chemin).agentTiers;
      // Goes from the most direct evidence to the least: the id in the agent's error, then the
      // agent recognised by its socket path, then the one that the connection had chosen.
      const agentAccord = erreurAgent?.idAgent ?? atSocket ?? agent.agentTiers;
      // Without a known third-party agent there is nothing to allow, and the fault is dropped.
      return agentAccord && { cause, agentEssaye, agentAccord };
    }
  }
}
