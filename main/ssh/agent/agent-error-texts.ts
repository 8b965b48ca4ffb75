/*
 * Turns agent errors into translated sentences for the user. One function handles an agent that
 * couldn't be reached, by error code, route and platform; the other handles an agent that was
 * reached, by comparing the message with known failure texts. Many of the texts name the agent
 * when its id or name is known.
 */
import {
  getThirdPartyAgent,
  launchdAgentSocketPattern,
  thirdPartyAgents,
} from '../../../model/third-party-agents.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import type { Machine } from '../machine.ts';
import type { ErreurAgent } from './agent-errors.ts';
import { agentFailureMessages } from './agent-protocol.ts';

/** Why an agent can't be reached, for the user. */
export function describeAgentError(
  error: ErreurAgent,
  machine: Machine,
  companionSocketPath: string,
): string {
  const texts = getTranslations();
  const { code, chemin, cible, idAgent, viaCompagnon, causeCompagnon } = error;
  // Shows both ends of a link, such as "/a/agent.sock → /b/real.sock", or just the path when there
  // is no target.
  const socket = cible ? `${chemin} → ${cible}` : chemin;
  const agent = idAgent && getThirdPartyAgent(idAgent).nom;

  if (code === 'COMPAGNON_ABSENT') {
    if (causeCompagnon === 'arrete' || causeCompagnon === 'muet') {
      return texts.errAgentCompanionStopped(companionSocketPath, agent);
    }
    return causeCompagnon === 'chemin-trop-long'
      ? texts.errAgentCompanionPathTooLong(companionSocketPath)
      : texts.errAgentCompanionMissing(companionSocketPath, agent);
  }
  // These codes have texts of their own when they come through the companion. There is no default:
  // a code such as ENOENT falls through to the general switch below.
  if (viaCompagnon) {
    switch (code) {
      case 'BUSY':
        return texts.errAgentCompanionBusy(socket);
      case 'REFUSED':
        return texts.errAgentCompanionRefused(socket);
      case 'VERSION':
        return texts.errAgentCompanionVersion(socket);
      case 'NOT_SOCKET':
        return texts.errAgentCompanionNotSocket(socket, agent);
      case 'NOT_OWNER':
        return texts.errAgentCompanionNotOwner(socket, agent);
      case 'BAD_REQUEST':
        return texts.errAgentCompanionBadRequest(socket);
    }
  }
  switch (code) {
    case 'ACCORD_RETIRE':
      return agent ? texts.errAgentConsentWithdrawn(agent) : texts.errAgentConsentMissing(socket);
    case 'EPERM':
      // The sandbox is named as the cause only for a store build that connected directly. The
      // checks below then go from the most specific case to the general list: a known agent, a
      // launchd socket that isn't a link, a system other than macOS.
      if (!machine.isStoreBuild || viaCompagnon) return texts.errAgentNotPermitted(socket, agent);
      if (agent) return texts.errAgentSandboxDenied(socket, agent);
      if (!cible && launchdAgentSocketPattern.test(chemin)) return texts.errAgentMacosTmpDenied(socket);
      if (machine.system !== 'mac') return texts.errAgentSandboxDenied(socket);
      return texts.errAgentSandboxDeniedUnlisted(
        socket,
        [...thirdPartyAgents.map(({ nom }) => nom), texts.agentSshMacosName].join(', '),
      );
    case 'ENOENT':
    case 'ENOTDIR':
      return texts.errAgentSocketMissing(socket, agent);
    case 'ECONNREFUSED':
      return texts.errAgentNotListening(socket, agent);
    case 'EACCES':
      return texts.errAgentAccessDenied(socket, agent);
    default:
      return texts.errAgentUnreachable(socket, code, agent);
  }
}

/** What went wrong with an agent that was reached, for the user. */
export function describeAgentFailure(message: string, machine: Machine, agent?: string): string {
  const texts = getTranslations();
  if (message === agentFailureMessages.refused) {
    if (machine.system === 'mac') return agent ? texts.errAgentRefusedBy(agent) : texts.errAgentRefused;
    return agent ? texts.errAgentRefusedByNotMac(agent) : texts.errAgentRefusedNotMac;
  }
  const noReply: string[] = [
    agentFailureMessages.noIdentities,
    agentFailureMessages.noSignature,
    'No reply from server',
  ];
  // Whole strings are compared, so a message with even one extra word goes to errAgentOther, which
  // is given the message itself.
  if (noReply.includes(message)) return agent ? texts.errAgentNoReplyFrom(agent) : texts.errAgentNoReply;
  return texts.errAgentOther(message, agent);
}
