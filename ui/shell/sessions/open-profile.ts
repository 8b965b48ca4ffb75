/*
 * Connects a profile by the API that fits its type and records the session as a tab in
 * `SessionStore`. SSH, file, telnet and local sessions get their tab after the connection
 * succeeded, with the session id from the answer. Remote desktops get it before, under an id made
 * here, and so must check after the wait whether the tab still exists. The endings are reported as
 * a `BulkItemResult`, and `OpeningTitles` decides whether a notification goes with it.
 */
import type { IpcResult } from '../../../model/ipc-result.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { RdpConnectResult } from '../../../model/rdp.ts';
import type { VncConnectResult } from '../../../model/vnc.ts';
import { ignoreFailure } from '../ignore-failure.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import { handleIpcResult } from '../notifications/handle-ipc-result.ts';
import { toast } from '../notifications/toast.ts';
import { thrownMessage } from '../thrown-message.ts';
import { openAgentRepairTab, signingAgentPatch } from './agent-repair.ts';
import { builtViews } from './built-views.ts';
import { computeRdpResolution } from './rdp-resolution.ts';
import { SessionStore } from './session-store.ts';
import { localProfileId, type SessionTab, type SessionTabPatch } from './session-tab.ts';

/** How opening one profile ended. "abandon": its tab was closed meanwhile, so there is nothing to tell. */
export interface BulkItemResult {
  /**
   * "ouverte": the session was opened; "reparation": a tab shows how to repair the agent; "echec":
   * it failed.
   */
  issue: 'ouverte' | 'reparation' | 'echec' | 'abandon';
  /**
   * Goes with "echec", and may be missing or empty when no reason was given.
   */
  erreur?: string;
}
export const bulkOpenedResult: BulkItemResult = { issue: 'ouverte' };
export const bulkAbandonedResult: BulkItemResult = { issue: 'abandon' };

/** Titles of the notifications; without one nothing is shown. */
export interface OpeningTitles {
  connected?: string;
  /** In place of the address that was reached. */
  connectedDetail?: string;
  /**
   * Heads the notification of a failure, with the error as its detail.
   */
  failed?: string;
}

/** Until the terminal is on screen and measured. */
export const initialTerminalSize = { cols: 80, rows: 24 };

/** Connects a saved profile and adds its tab: the one way by which the page opens profiles. */
export async function openProfile(profile: ProfileRecord, titles: OpeningTitles): Promise<BulkItemResult> {
  switch (profile.type) {
    case 'ssh':
      return openOverSsh(profile, titles, 'ssh');
    case 'sftp':
      if (!builtViews.fileManager) return failed(titles, 'sftp: not available yet');
      // A profile without a file protocol counts as SFTP, which runs over SSH; the other protocols
      // go to the FTP API.
      return (profile.fileProtocol ?? 'sftp') === 'sftp'
        ? openOverSsh(profile, titles, 'sftp')
        : openFtp(profile, titles);
    case 'telnet':
      return openTelnet(profile, titles);
    case 'rdp':
    case 'vnc':
      return openRemoteDesktop(profile, titles, profile.type);
    case 'local':
      return openLocalShell(titles);
    default:
      return { issue: 'echec' };
  }
}

async function openOverSsh(
  profile: ProfileRecord,
  titles: OpeningTitles,
  type: 'ssh' | 'sftp',
): Promise<BulkItemResult> {
  const result = await api.ssh.connect({ profileId: profile.id, ...initialTerminalSize });
  // A success without data counts as a failure too, since there is no session id to make a tab of.
  // The agent repair is tried first; only if it opens no tab is the refusal reported.
  if (!result.success || !result.data) {
    return openAgentRepairTab(result, profile, type) ? { issue: 'reparation' } : refused(titles, result);
  }
  addTab(profile, {
    sessionId: result.data.sessionId,
    type,
    ...(type === 'sftp' && { fileProtocol: 'sftp' }),
    ...signingAgentPatch(result.data),
  });
  return connected(titles, formatUserHost(profile.username, profile.host, profile.port));
}

async function openFtp(profile: ProfileRecord, titles: OpeningTitles): Promise<BulkItemResult> {
  const { data, error } = await api.ftp.connect({ profileId: profile.id });
  if (!data) return failed(titles, error);
  const { fileProtocol } = profile;
  // FTP tabs have the type "sftp" as well. `fileProtocol` tells them apart, and
  // `disconnectSession` needs it to choose the API that ends the connection.
  addTab(profile, { sessionId: data.sessionId, type: 'sftp', ...(fileProtocol && { fileProtocol }) });
  return connected(titles, formatUserHost('', profile.host, profile.port));
}

async function openTelnet(profile: ProfileRecord, titles: OpeningTitles): Promise<BulkItemResult> {
  const { id: profileId, host, port, username } = profile;
  // An empty user name is left out of the request instead of being sent as "".
  const { data, error } = await api.telnet.connect({
    host,
    port,
    ...initialTerminalSize,
    ...(username && { username }),
    profileId,
  });
  if (!data) return failed(titles, error);
  addTab(profile, { sessionId: data.sessionId, type: 'telnet' });
  return connected(titles, formatUserHost('', host, port));
}

async function openLocalShell(titles: OpeningTitles): Promise<BulkItemResult> {
  const { data, error } = await api.terminal.spawn(initialTerminalSize);
  if (!data) return failed(titles, error);
  // `tabFolder` gives no folder for this profile id, so local shells are not grouped by folder.
  addLocalTerminalTab(data.sessionId, localProfileId);
  return bulkOpenedResult;
}

export function addLocalTerminalTab(sessionId: string, profileId: '' | typeof localProfileId): void {
  const connectedAt = new Date().toISOString();
  SessionStore.getState().addSession({
    sessionId,
    profileId,
    type: 'local',
    status: 'connected',
    connectedAt,
  });
}

/** The tab stands there from the first moment, so that the user sees it connect and can close it. */
async function openRemoteDesktop(
  profile: ProfileRecord,
  titles: OpeningTitles,
  type: 'rdp' | 'vnc',
): Promise<BulkItemResult> {
  const { id: profileId, host, username, rdpResolution } = profile;
  // Made here because the tab needs an id before there is an answer. The request carries the same
  // id, so the connection can later be ended by it.
  const sessionId = crypto.randomUUID();
  addTab(profile, { sessionId, type, status: 'connecting' });
  const { updateSession, removeSession } = SessionStore.getState();
  try {
    const result = await (type === 'rdp'
      ? api.rdp.connect({ profileId, sessionId, ...computeRdpResolution(rdpResolution) })
      : api.vnc.connect({ profileId, sessionId }));
    // The state is read anew, because the tab may have been closed during the wait. A connection
    // that succeeded all the same would have no tab left to close it, so it is ended here.
    if (!SessionStore.getState().sessions.has(sessionId)) {
      if (result.success) ignoreFailure(api[type].disconnect(sessionId));
      return bulkAbandonedResult;
    }
    if (!result.success || !result.data) {
      // The early tab has to go again, so that a failure leaves no tab that connects forever.
      removeSession(sessionId);
      return refused(titles, result);
    }
    // Only the VNC answer has `wsUrl`; this also narrows the type for the two field functions.
    if ('wsUrl' in result.data) {
      // The VNC view itself completes the connection, and tells of it.
      updateSession(sessionId, vncFields(result.data));
      return bulkOpenedResult;
    }
    updateSession(sessionId, rdpFields(result.data));
    return connected(titles, formatUserHost(username, host));
  } catch (thrown) {
    // A thrown error ends like a refusal: the tab goes and the message becomes the `erreur`.
    removeSession(sessionId);
    return failed(titles, thrownMessage(thrown));
  }
}

/**
 * The stream is ready with the answer, so this patch also ends the "connecting" status.
 */
function rdpFields({ streamUrl, width, height }: RdpConnectResult): SessionTabPatch {
  return { rdpStreamUrl: streamUrl, rdpWidth: width, rdpHeight: height, status: 'connected' };
}

/**
 * Sets no status, so the tab stays "connecting" for now. A null password or user name becomes
 * undefined, the form the tab's fields take.
 */
function vncFields({ wsUrl, password, username }: VncConnectResult): SessionTabPatch {
  return { vncStreamUrl: wsUrl, vncPassword: password ?? undefined, vncUsername: username ?? undefined };
}

function addTab(
  { id: profileId, host, username }: ProfileRecord,
  fields: Pick<SessionTab, 'sessionId' | 'type'> & Partial<SessionTab>,
): void {
  const connectedAt = new Date().toISOString();
  // `fields` comes last so that it can override the defaults: a remote desktop starts as
  // "connecting", the others stay "connected".
  SessionStore.getState().addSession({
    profileId,
    status: 'connected',
    connectedAt,
    host,
    username,
    ...fields,
  });
}

/**
 * The title only controls the notification; the result is the same without it.
 */
function connected({ connected: title, connectedDetail }: OpeningTitles, address: string): BulkItemResult {
  if (title) toast.success(title, connectedDetail ?? address);
  return bulkOpenedResult;
}

/** A refusal without a reason is not worth a notification. */
function refused({ failed: title }: OpeningTitles, result: IpcResult<unknown>): BulkItemResult {
  if (title) handleIpcResult(result, { errorPrefix: title });
  return { issue: 'echec', ...(result.error !== undefined && { erreur: result.error }) };
}

/**
 * A missing error becomes "", so here `erreur` is set in any case, unlike in `refused`.
 */
function failed({ failed: title }: OpeningTitles, error = ''): BulkItemResult {
  if (title) toast.error(title, error);
  return { issue: 'echec', erreur: error };
}
