/*
 * Connects the session manager's listeners to the windows, the session log and the file channel.
 * Output is gathered in batches by session, then broadcast and written to the log if one is
 * active. Errors, reconnection changes and ends first flush the waiting batch, so that the page
 * gets the text that came before the event ahead of it. A session that ends neither cleanly nor by
 * the user's wish can also raise a system notification.
 */
import type { Notifications } from '../../desktop/shell.ts';
import type { Windows } from '../../desktop/window.ts';
import type { SshErrorEvent } from '../../model/ssh-session.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import type { EventDelivery } from '../core/event-delivery.ts';
import { OutputBrake } from '../core/output-brake.ts';
import type { SettingsService } from '../core/settings/settings-service.ts';
import type { ProfileStore } from '../stores/profile-store.ts';
import { OutputBatches } from '../terminals/output-batches.ts';
import type { SessionFollowers } from './session-followers.ts';
import type { SshSessionManager } from './session-manager.ts';

export interface SessionEventServices {
  sessions: SshSessionManager;
  events: EventDelivery;
  settings: Pick<SettingsService, 'getAll'>;
  profiles: Pick<ProfileStore, 'getById'>;
  notifications: Notifications;
  windows: Pick<Windows, 'focused'>;
  followers: SessionFollowers;
}

/** Tells the page, the session log and the file channel what happens to SSH sessions. */
export function sendSessionEvents(services: SessionEventServices): void {
  const { sessions, events, followers } = services;
  // Lets the brake hold back the output of the sessions as a whole; it is checked after each batch
  // sent to the windows.
  const brake = new OutputBrake(events, (held) => sessions.holdOutput(held));
  const output = new OutputBatches<Uint8Array>(Buffer.concat, (sessionId, bytes) => {
    events.broadcastToWindows('sshOutput', sessionId, bytes);
    brake.check();
    if (followers.sessionLog?.isActive(sessionId)) followers.sessionLog.write(sessionId, bytes);
  });
  const sendError = (sessionId: string, code: SshErrorEvent['code'], message: string) => {
    output.flush(sessionId);
    events.broadcastToWindows('sshError', { sessionId, code, message });
  };

  sessions.onData = (sessionId, chunk) => output.add(sessionId, chunk);
  sessions.onTunnelFailure = (sessionId, message) => sendError(sessionId, 'TUNNEL_FAILED', message);
  sessions.onReconnect = (sessionId, status, attempt, maxAttempts) => {
    output.flush(sessionId);
    // The file channel belonged to the former connection.
    if (status === 'reconnected') followers.sftp?.disconnect(sessionId);
    events.broadcastToWindows('sshReconnectStatus', { sessionId, status, attempt, maxAttempts });
  };
  sessions.onClose = (sessionId, profileId, cleanExit, userInitiated) => {
    // Flushed before the log is stopped, as the last batch is still written to the log on its way
    // out.
    output.flush(sessionId);
    followers.sessionLog?.stop(sessionId);
    // After a loss both flags are false, so `abandon` is false and the transfers may be taken up
    // again.
    followers.sftp?.disconnect(sessionId, { abandon: cleanExit || userInitiated });
    events.broadcastToWindows('sshStatus', { sessionId, status: 'disconnected', cleanExit });
    if (!cleanExit && !userInitiated) notifyLoss(services, sessionId, profileId);
  };
}

/** Tells of a lost session while the user works in another application. */
function notifyLoss(
  { settings, profiles, notifications, windows, events }: SessionEventServices,
  sessionId: string,
  profileId: string,
): void {
  // Only an explicit false turns notifications off; a setting that was never stored counts as on.
  const isWanted = settings.getAll().systemNotifications !== false && notifications.isSupported();
  if (!isWanted || windows.focused()) return;
  // Without a stored profile, the body is the first eight characters of the profile id, or of the
  // session id when the profile id is empty.
  notifications.show({
    title: getTranslations().notifSessionDisconnected,
    body: profiles.getById(profileId)?.name ?? (profileId || sessionId).slice(0, 8),
    onClick: () => events.bringFirstWindowForward('focusSession', { sessionId }),
  });
}
