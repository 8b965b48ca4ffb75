import type { IpcResult } from '../../../model/ipc-result.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { AgentRepairInfo } from '../../../model/ssh-agent.ts';
import type { SshConnectFailureDetail, SshConnectResult } from '../../../model/ssh-session.ts';
import { builtViews } from './built-views.ts';
import { SessionStore } from './session-store.ts';

export type SshConnectAnswer = IpcResult<SshConnectResult> & SshConnectFailureDetail;

/** Why the SSH agent made a connection fail, when it did. */
export function agentRepairOf(result: SshConnectFailureDetail): AgentRepairInfo | undefined {
  const { reparationAgent } = result;
  return typeof reparationAgent?.cause === 'string' ? reparationAgent : undefined;
}

/** The tab's field for the agent that signed, when one did. */
export function signingAgentPatch(data: SshConnectResult | undefined): { agentSignataire?: string } {
  return data?.agent ? { agentSignataire: data.agent } : {};
}

/**
 * Shows in a tab how to repair the agent's access, when that is why the connection failed: one tab for each
 * profile and type. Answers whether it did.
 */
export function openAgentRepairTab(
  result: SshConnectFailureDetail,
  profile: ProfileRecord,
  type: 'ssh' | 'sftp',
): boolean {
  const reparationAgent = agentRepairOf(result);
  if (!reparationAgent || !builtViews.agentRepairCard) return false;

  const { sessions, updateSession, setActiveTab, addSession } = SessionStore.getState();
  const existing = [...sessions.values()].find(
    (tab) => tab.profileId === profile.id && tab.type === type && tab.reparationAgent,
  );
  if (existing) {
    updateSession(existing.sessionId, { status: 'error', reparationAgent });
    setActiveTab(existing.sessionId);
    return true;
  }
  addSession({
    sessionId: crypto.randomUUID(),
    profileId: profile.id,
    type,
    ...(type === 'sftp' && { fileProtocol: 'sftp' }),
    status: 'error',
    host: profile.host,
    username: profile.username,
    reparationAgent,
  });
  return true;
}
