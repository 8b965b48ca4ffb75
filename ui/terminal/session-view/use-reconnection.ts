import type { Terminal } from '@xterm/xterm';
import { useEffect, useState } from 'react';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { ReconnectStatusEvent } from '../../../model/ssh-session.ts';
import { formatUserHost } from '../../shell/locale/format-user-host.ts';
import { toast } from '../../shell/notifications/toast.ts';
import {
  type BulkItemResult,
  bulkAbandonedResult,
  bulkOpenedResult,
  initialTerminalSize,
} from '../../shell/sessions/open-profile.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { thrownMessage } from '../../shell/thrown-message.ts';
import { resizeSession } from '../emulator/terminal-size.ts';

interface ReconnectingSession {
  sessionId: string;
  profile: ProfileRecord | undefined;
  terminal: Terminal | undefined;
  /** The session has a new shell. */
  onNewShell(): void;
}

/** Connects an ended SSH session again, in the same tab. */
export function useManualReconnection({ sessionId, profile, terminal, onNewShell }: ReconnectingSession) {
  const [isReconnecting, setIsReconnecting] = useState(false);

  const connectAgain = async (): Promise<BulkItemResult> => {
    if (!profile) return bulkAbandonedResult;
    setIsReconnecting(true);
    if (terminal) {
      leaveLostProgram(terminal);
      // The new prompt doesn't go on where the old one stands.
      terminal.write('', () => terminal.buffer.active.cursorX > 0 && terminal.write('\r\n'));
    }
    try {
      const { cols, rows } = terminal ?? initialTerminalSize;
      const request = { profileId: profile.id, cols, rows, reuseSessionId: sessionId };
      const { success, error } = await api.ssh.connect(request);
      if (!success) return { issue: 'echec', ...(error && { erreur: error }) };
      onNewShell();
      if (terminal) resizeSession('ssh', sessionId, terminal);
      SessionStore.getState().updateSessionStatus(sessionId, 'connected');
      return bulkOpenedResult;
    } finally {
      setIsReconnecting(false);
    }
  };

  const reconnect = async () => {
    if (!profile || isReconnecting) return;
    const t = getTranslations();
    try {
      const { issue, erreur } = await connectAgain();
      if (issue === 'ouverte') {
        toast.success(t.terminalReconnected, formatUserHost(profile.username, profile.host, profile.port));
      } else {
        toast.error(t.terminalReconnectFail, erreur || t.unknownSSHError);
      }
    } catch (thrown) {
      toast.error(t.terminalReconnectError, thrownMessage(thrown));
    }
  };
  /** Whoever asked for many sessions tells how they ended. */
  const reconnectSilently = () =>
    connectAgain().catch((thrown): BulkItemResult => ({ issue: 'echec', erreur: thrownMessage(thrown) }));
  return { isReconnecting, reconnect, reconnectSilently };
}

/** Follows the main process while it brings a lost connection back. Answers its last word, while it tries. */
export function useAutomaticReconnection(
  { sessionId, terminal, onNewShell }: Omit<ReconnectingSession, 'profile'>,
  isFollowed: boolean,
): ReconnectStatusEvent | undefined {
  const [progress, setProgress] = useState<ReconnectStatusEvent>();

  useEffect(() => {
    if (!isFollowed) return;
    return api.ssh.onSessionReconnectStatus(sessionId, (event) => {
      const t = getTranslations();
      const { updateSessionStatus } = SessionStore.getState();
      const isUnderWay = event.status === 'verifying' || event.status === 'reconnecting';
      setProgress(isUnderWay ? event : undefined);
      if (event.status === 'reconnect_failed') toast.error(t.sshReconnectFailed);
      else updateSessionStatus(sessionId, isUnderWay ? 'reconnecting' : 'connected');
      if (event.status !== 'reconnected') return;
      onNewShell();
      if (terminal) {
        leaveLostProgram(terminal);
        terminal.write(`\r\n\x1b[2m[ ${t.sshReconnectedFreshShell} ]\x1b[0m\r\n`);
        // It began with the size that the first one had.
        resizeSession('ssh', sessionId, terminal);
      }
      toast.success(t.sshReconnectSuccess, t.sshReconnectedFreshShell);
    });
  }, [sessionId, terminal, onNewShell, isFollowed]);

  return progress;
}

/** A program that went with its connection can't give back the screen, nor what else it changed in the terminal. */
function leaveLostProgram(terminal: Terminal): void {
  if (terminal.buffer.active.type === 'alternate') terminal.write('\x1b[?1049l');
  terminal.write('\x1b[!p');
}
