/*
 * Gives the interface its actions on sessions: open a profile, end a connection, close a tab and
 * reconnect an SSH tab. Opening is left to `openProfile`, with the notification titles chosen
 * here. Closing and reconnecting work on the tab in `SessionStore`, whose type and file protocol
 * select the API to call. Tabs can disappear while a call is pending, so the store is read again
 * after the wait.
 */
import { type Dictionary, getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { ignoreFailure } from '../ignore-failure.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import { handleIpcResult } from '../notifications/handle-ipc-result.ts';
import { toast } from '../notifications/toast.ts';
import { thrownMessage } from '../thrown-message.ts';
import { agentRepairOf, type SshConnectAnswer, signingAgentPatch } from './agent-repair.ts';
import { type BulkItemResult, initialTerminalSize, openProfile } from './open-profile.ts';
import { SessionStore } from './session-store.ts';
import type { SessionTab } from './session-tab.ts';

/** Opens a saved profile in a new tab and tells how it went; `enLot`, one of many, tells nothing. */
export function openProfileSession(
  profile: ProfileRecord,
  t: Dictionary,
  { enLot = false }: { enLot?: boolean } = {},
): Promise<BulkItemResult> {
  // Without titles `openProfile` shows no notification of its own; the caller learns the ending
  // from the result.
  if (enLot) return openProfile(profile, {});
  return openProfile(profile, {
    connected: t.connectedToProfile(profile.name),
    failed: failureTitle(profile, t),
  });
}

function failureTitle({ type, name }: ProfileRecord, t: Dictionary): string {
  if (type === 'rdp') return t.rdpConnectionFailedToProfile(name);
  return type === 'local' ? t.localTerminalError : t.connectionFailedToProfile(name);
}

/** Ends the connection behind a tab. The tab itself stays: `removeSession` takes it away. */
export async function disconnectSession({ sessionId, type, fileProtocol }: SessionTab): Promise<void> {
  switch (type) {
    case 'ssh':
      await api.ssh.disconnect(sessionId);
      break;
    case 'sftp':
      // A missing protocol means SFTP here as it does in `openProfile`, so such a tab is closed
      // over SSH.
      await (fileProtocol === 'ftp' || fileProtocol === 'ftps' ? api.ftp : api.ssh).disconnect(sessionId);
      break;
    case 'local':
      await api.terminal.kill(sessionId);
      break;
    case 'rdp':
    case 'vnc':
    case 'telnet':
      // For these three the type is also the name of the API.
      await api[type].disconnect(sessionId);
      break;
    case 'serial':
      await api.serial.close(sessionId);
      break;
    case 'tools':
      break;
  }
}

/** What a tab's close button does: the tab goes at once, its connection ends meanwhile. */
export function closeTab(sessionId: string): void {
  const { sessions, removeSessions } = SessionStore.getState();
  const tab = sessions.get(sessionId);
  // The tab is looked up before its removal, as its type and protocol are needed to disconnect.
  // The call isn't awaited and its failure is ignored, so a dead connection can't hold up the
  // closing.
  if (tab) ignoreFailure(disconnectSession(tab));
  removeSessions([sessionId]);
}

/** Connects an SSH tab again under the same id, once the agent's access is repaired. */
export async function reconnectSshSession(sessionId: string): Promise<boolean> {
  const t = getTranslations();
  const { sessions, profiles, updateSession, removeSession } = SessionStore.getState();
  const profileId = sessions.get(sessionId)?.profileId;
  const profile = profiles.find(({ id }) => id === profileId);
  // If the tab or its profile is gone, this ends without a notification or a change to the tab.
  if (!profile) return false;

  const { name, host, port, username } = profile;
  updateSession(sessionId, { status: 'connecting' });
  let result: SshConnectAnswer;
  try {
    const request = { profileId: profile.id, ...initialTerminalSize, reuseSessionId: sessionId };
    result = await api.ssh.connect(request);
  } catch (thrown) {
    // After a thrown error the tab stays, marked as failed, whereas a refusal without a repair
    // removes it below.
    updateSession(sessionId, { status: 'error' });
    toast.error(t.connectionFailedToProfile(name), thrownMessage(thrown));
    return false;
  }
  // `sessions` from above is the state before the wait, so a tab closed meanwhile shows only in a
  // fresh read.
  if (!SessionStore.getState().sessions.has(sessionId)) {
    if (result.success) ignoreFailure(api.ssh.disconnect(sessionId));
    return false;
  }
  if (!result.success) {
    // A refusal that still concerns the agent keeps the tab and renews its repair details.
    const reparationAgent = agentRepairOf(result);
    if (reparationAgent) updateSession(sessionId, { status: 'error', reparationAgent });
    else removeSession(sessionId);
    handleIpcResult(result, { errorPrefix: t.connectionFailedToProfile(name) });
    return false;
  }
  // The undefined values clear the repair and the former signing agent. `signingAgentPatch` comes
  // after them, so that an agent it names isn't cleared again.
  updateSession(sessionId, {
    status: 'connected',
    connectedAt: new Date().toISOString(),
    reparationAgent: undefined,
    agentSignataire: undefined,
    ...signingAgentPatch(result.data),
  });
  toast.success(t.connectedToProfile(name), formatUserHost(username, host, port));
  return true;
}
