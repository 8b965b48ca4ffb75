/*
 * Lists the events pushed to the page, each with its payload type and its routing. At run time an
 * entry holds the routing alone, from which `createApi` picks a multiplexer, or none for direct
 * events. The key of an entry is also the channel name given to the port, so renaming it changes
 * what the page listens to. The member helpers take names and payload types from here, which keeps
 * listeners in step with the table.
 */
import type { Account } from '../model/account.ts';
import type { AiStreamEvent } from '../model/ai.ts';
import type { BackupState } from '../model/backup.ts';
import type { CloudSyncStatus } from '../model/cloud-sync.ts';
import type { KbdIntCancelEvent, KbdIntPromptRequest } from '../model/credential-prompt.ts';
import type { McpActivityEvent, McpSessionOpenedEvent, SshAssistantActivity } from '../model/mcp.ts';
import type { ToolCompleteEvent, ToolOutputEvent } from '../model/network-tools.ts';
import type { ProfileRecord } from '../model/profile.ts';
import type { AssistantAction, RdpRemoteClipboardEvent, RdpStatusEvent } from '../model/rdp.ts';
import type { ReconnectStatusEvent, SessionStatusEvent, SshErrorEvent } from '../model/ssh-session.ts';
import type { TransferCompleteEvent, TransferFailedEvent, TransferProgressEvent } from '../model/transfer.ts';
import type { UpdateStatus } from '../model/update-status.ts';
import type { VncStatusEvent } from '../model/vnc.ts';
import type { FocusSessionEvent, RdpKeyHijackEvent, SshUrlEvent } from '../model/window-events.ts';

/**
 * How an event finds its listeners in the page: by the session id that comes first, by the `sessionId`
 * of its record, or without any key. "direct" events attach one listener for each subscription.
 */
export type EventRouting = 'first-argument' | 'session-field' | 'unkeyed' | 'direct';

/**
 * `Route` stays a literal type so that `sessionSubscription` can accept keyed events only. Widened
 * to `EventRouting`, no entry would pass that test and no event could be subscribed to by session.
 */
export interface EventKind<Payload extends unknown[], Route extends EventRouting = EventRouting> {
  /**
   * Has to fit the payload: 'first-argument' needs the id as a string in first place,
   * 'session-field' a record with a string `sessionId`. Otherwise listeners of one session hear
   * nothing. For `sshOutput` with `('a', chunk)` those of 'a' get only the chunk; for `sshStatus`
   * they get the whole record.
   */
  readonly routing: Route;
  /** Only for the compiler. */
  readonly payload?: Payload;
}

/**
 * Two calls are needed because TypeScript doesn't infer the remaining type arguments once one is
 * written out: the first call fixes the payload, the second infers the route.
 */
function event<Payload extends unknown[]>() {
  // `payload` is never set, which its optional type allows; reading it at run time gives
  // undefined.
  return <Route extends EventRouting>(routing: Route): EventKind<Payload, Route> => ({ routing });
}

/** Everything that the main process pushes to the page. */
export const events = {
  sshOutput: event<[sessionId: string, chunk: Uint8Array]>()('first-argument'),
  sshError: event<[SshErrorEvent]>()('direct'),
  sshStatus: event<[SessionStatusEvent]>()('session-field'),
  sshReconnectStatus: event<[ReconnectStatusEvent]>()('session-field'),
  promptAsked: event<[KbdIntPromptRequest]>()('direct'),
  promptWithdrawn: event<[KbdIntCancelEvent]>()('direct'),
  focusSession: event<[FocusSessionEvent]>()('direct'),

  transferProgress: event<[TransferProgressEvent]>()('unkeyed'),
  transferComplete: event<[TransferCompleteEvent]>()('unkeyed'),
  transferFailed: event<[TransferFailedEvent]>()('unkeyed'),

  terminalOutput: event<[sessionId: string, text: string]>()('first-argument'),
  telnetOutput: event<[sessionId: string, text: string]>()('first-argument'),
  telnetClose: event<[sessionId: string]>()('first-argument'),
  telnetError: event<[sessionId: string, message: string]>()('first-argument'),
  serialOutput: event<[sessionId: string, text: string]>()('first-argument'),
  serialClose: event<[sessionId: string, reason: string]>()('first-argument'),

  rdpStatus: event<[RdpStatusEvent]>()('unkeyed'),
  rdpRemoteClipboard: event<[RdpRemoteClipboardEvent]>()('unkeyed'),
  rdpKeyHijack: event<[RdpKeyHijackEvent]>()('unkeyed'),
  rdpAssistantAction: event<[AssistantAction]>()('unkeyed'),
  vncStatus: event<[VncStatusEvent]>()('unkeyed'),

  openSettings: event<[]>()('direct'),
  newConnection: event<[]>()('direct'),
  newLocalTerminal: event<[]>()('direct'),
  closeTab: event<[]>()('direct'),
  switchTab: event<[index: number]>()('direct'),
  clearTerminal: event<[]>()('direct'),
  openShortcuts: event<[]>()('direct'),
  connectProfile: event<[profileId: string]>()('direct'),
  sshUrl: event<[SshUrlEvent]>()('direct'),
  fullscreenChanged: event<[isFullscreen: boolean]>()('unkeyed'),
  screenReaderChanged: event<[active: boolean]>()('unkeyed'),
  appLocked: event<[]>()('direct'),

  mcpActivity: event<[McpActivityEvent]>()('direct'),
  mcpSessionOpened: event<[McpSessionOpenedEvent]>()('direct'),
  mcpSessionClosed: event<[{ sessionId: string }]>()('direct'),
  sshAssistantActivity: event<[SshAssistantActivity]>()('direct'),
  aiStream: event<[AiStreamEvent]>()('direct'),
  toolOutput: event<[ToolOutputEvent]>()('direct'),
  toolComplete: event<[ToolCompleteEvent]>()('direct'),

  cloudStatusChanged: event<[CloudSyncStatus]>()('direct'),
  cloudProfilesChanged: event<[ProfileRecord[]]>()('direct'),
  cloudAccountsChanged: event<[Account[]]>()('direct'),
  updateState: event<[UpdateStatus]>()('direct'),
  backupState: event<[BackupState]>()('direct'),
};

/**
 * Being derived from the table, it turns a misspelt event name in a member into a compile error.
 */
export type EventName = keyof typeof events;
/**
 * The field is optional, so its type includes undefined; `NonNullable` removes that and leaves the
 * tuple, such as `[index: number]` for `switchTab`.
 */
export type EventPayload<Name extends EventName> = NonNullable<(typeof events)[Name]['payload']>;
