/*
 * Turns events about AI clients into tabs and toasts. Most activity is told at once, but the
 * pieces of a chunked write go to one `AssistantWrites` per subscription, which sums them until
 * the path changes or the pieces pause. Unsubscribing also drops what was gathered, so no late
 * timer shows a toast.
 */
import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { McpActivityEvent, McpSessionOpenedEvent } from '../../../model/mcp.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import { toast } from '../notifications/toast.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { together } from './subscriptions.ts';

/** A file that is written piece by piece is told once, this long after its last piece. */
const writeQuietMs = 800;

/** The session events tell of these. */
const toolsToldElsewhere = ['ssh_connect', 'ssh_disconnect'];

/** Shows what AI clients do with the user's machines. */
export function listenToAssistantEvents(): Unsubscribe {
  const writes = new AssistantWrites();
  return together(
    api.mcp.onActivity((event) => reportActivity(event, writes)),
    api.mcp.onSessionOpened(addAssistantSession),
    api.mcp.onSessionClosed(({ sessionId }) => {
      const { sessions, removeSession } = SessionStore.getState();
      // Read before the removal, as the toast needs its names. A repeated event finds no tab and
      // stays silent.
      const tab = sessions.get(sessionId);
      removeSession(sessionId);
      if (tab) toast.info(getTranslations().appShellMcpSessionClosed(formatUserHost(tab.username, tab.host)));
    }),
    () => writes.forget(),
  );
}

function reportActivity({ tool, remotePath, bytes }: McpActivityEvent, writes: AssistantWrites): void {
  // A piece without a path can't be gathered, so it falls through to an ordinary toast.
  if (tool === 'sftp_write_file_chunk' && remotePath) writes.add(remotePath, bytes ?? 0);
  else if (!toolsToldElsewhere.includes(tool)) {
    toast.info(getTranslations().appShellMcpActivity(tool), remotePath);
  }
}

function addAssistantSession({ sessionId, profileId, host, username }: McpSessionOpenedEvent): void {
  const connectedAt = new Date().toISOString();
  const tab = { sessionId, profileId, host, username, connectedAt };
  SessionStore.getState().addSession({ ...tab, type: 'ssh', status: 'connected' }, true);
  toast.info(getTranslations().appShellMcpSessionOpened(formatUserHost(username, host)));
}

/** The pieces of the file that is being written. */
class AssistantWrites {
  #path = '';
  #bytes = 0;
  #count = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;

  add(path: string, bytes: number): void {
    // Another path closes the previous file first, so their sums don't mix. Two files written in
    // turns are told at each change.
    if (path !== this.#path) this.#report();
    this.#path = path;
    this.#bytes += bytes;
    this.#count++;
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => this.#report(), writeQuietMs);
  }

  forget(): void {
    clearTimeout(this.#timer);
    this.#path = '';
    this.#bytes = 0;
    this.#count = 0;
  }

  #report(): void {
    if (this.#count > 0) {
      // 30 pieces of 65,536 bytes are told as 1920 KB; fewer than 512 bytes round to 0.
      const kilobytes = Math.round(this.#bytes / 1_024);
      toast.info(getTranslations().appShellMcpFileWritten(this.#path, this.#count, kilobytes));
    }
    // Also cancels the timer that is still running when a change of path caused the report.
    this.forget();
  }
}
