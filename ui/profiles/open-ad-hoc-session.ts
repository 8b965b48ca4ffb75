/*
 * Connects over SSH to a bare address, then records the session in the store and tells the
 * success. A refusal is handed to `handleIpcResult` and adds no session. A rejected request isn't
 * caught here, so the caller has to tell it.
 */
import { getTranslations } from '../../main/catalog/message-catalog.ts';
import { adHocProfileId } from '../../model/history-entry.ts';
import { formatUserHost } from '../shell/locale/format-user-host.ts';
import { handleIpcResult } from '../shell/notifications/handle-ipc-result.ts';
import { toast } from '../shell/notifications/toast.ts';
import { initialTerminalSize } from '../shell/sessions/open-profile.ts';
import { SessionStore } from '../shell/sessions/session-store.ts';

export interface AdHocTarget {
  username: string;
  host: string;
  port: number;
}

/** Opens an SSH terminal that no saved profile stands behind. */
export async function openAdHocSession({ username, host, port }: AdHocTarget): Promise<void> {
  const t = getTranslations();
  const result = await api.ssh.connectAdhoc({ host, port, username, ...initialTerminalSize });
  if (!result.data) {
    handleIpcResult(result, { errorPrefix: t.connectionFailed });
    return;
  }
  // These sessions share one `profileId` and have no profile to look up, so each carries its own
  // host and username.
  SessionStore.getState().addSession({
    sessionId: result.data.sessionId,
    profileId: adHocProfileId,
    type: 'ssh',
    status: 'connected',
    connectedAt: new Date().toISOString(),
    host,
    username,
  });
  toast.success(t.connected, formatUserHost(username, host, port));
}
