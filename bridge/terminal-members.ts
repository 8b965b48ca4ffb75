import type { KbdIntResponse } from '../model/credential-prompt.ts';
import type { LocalTerminalSpawnRequest } from '../model/local-terminal.ts';
import type { SerialOpenRequest, SerialPortList } from '../model/serial.ts';
import type { ServerStats } from '../model/server-stats.ts';
import type {
  SessionLogDeleteResult,
  SessionLogEntry,
  SessionLogStartRequest,
  SessionLogStartResult,
  SessionLogStatus,
  SessionLogStopResult,
} from '../model/session-log.ts';
import type { Snippet, SnippetInput } from '../model/snippet.ts';
import type {
  AgentHostQuery,
  AgentHostSummary,
  AgentIdRequest,
  AgentListState,
  AgentProbeResult,
  AgentSourceRequest,
  CompanionOpenRequest,
  CompanionStatus,
} from '../model/ssh-agent.ts';
import type {
  ExtraShellRequest,
  KeyAccessResult,
  KeyAccessTestRequest,
  SshAdhocConnectRequest,
  SshConnectFailureDetail,
  SshConnectRequest,
  SshConnectResult,
  SshDiagnostics,
  TerminalResizeRequest,
} from '../model/ssh-session.ts';
import type { TelnetConnectRequest } from '../model/telnet.ts';
import type { TunnelCloseRequest, TunnelOpenRequest, TunnelStatus } from '../model/tunnel.ts';
import { importExport } from './data-members.ts';
import {
  oneWay,
  request,
  requestAnswering,
  sessionSubscription,
  sharedRequest,
  subscription,
} from './members.ts';

type NewSession = { sessionId: string };

export const ssh = {
  connect: request<[SshConnectRequest], SshConnectResult, SshConnectFailureDetail>(),
  connectAdhoc: request<[SshAdhocConnectRequest], SshConnectResult, SshConnectFailureDetail>(),
  disconnect: request<[sessionId: string]>(),
  input: oneWay<[sessionId: string, data: string]>(),
  setFlow: oneWay<[sessionId: string, paused: boolean]>(),
  resize: request<[TerminalResizeRequest]>(),
  openExtraShell: request<[ExtraShellRequest], NewSession>(),
  onData: subscription('sshOutput'),
  onSessionData: sessionSubscription('sshOutput'),
  onError: subscription('sshError'),
  onStatus: subscription('sshStatus'),
  onSessionStatus: sessionSubscription('sshStatus'),
  onReconnectStatus: subscription('sshReconnectStatus'),
  onSessionReconnectStatus: sessionSubscription('sshReconnectStatus'),
  onKeyboardInteractive: subscription('promptAsked'),
  onKeyboardInteractiveCancel: subscription('promptWithdrawn'),
  respondKeyboardInteractive: request<[KbdIntResponse]>(),
  getDiagnostics: request<[sessionId: string], SshDiagnostics>(),
  testKeyAccess: requestAnswering<[KeyAccessTestRequest], KeyAccessResult>(),
  agentList: request<[], AgentListState>(),
  agentTest: request<[AgentSourceRequest], AgentProbeResult>(),
  agentSelect: request<[AgentSourceRequest], AgentListState>(),
  agentApprove: request<[AgentIdRequest]>(),
  agentRevoke: request<[AgentIdRequest], AgentListState>(),
  configAccessGrant: request<[], AgentListState, { annule?: true }>(),
  configAccessRevoke: request<[], AgentListState>(),
  agentForHost: request<[AgentHostQuery?], AgentHostSummary>(),
  agentKeys: request<[AgentHostQuery?], AgentProbeResult>(),
  agentCompanionStatus: request<[], CompanionStatus>(),
  agentCompanionOpen: request<[CompanionOpenRequest]>(),
  getTunnelStatus: request<[sessionId: string], TunnelStatus[]>(),
  closeTunnel: request<[TunnelCloseRequest]>(),
  openTunnel: request<[TunnelOpenRequest], TunnelStatus[]>(),
  parseConfig: sharedRequest('importExport.parseSSHConfig', importExport.parseSSHConfig),
  monitorFetch: request<[sessionId: string], ServerStats>(),
};

export const terminal = {
  spawn: request<[LocalTerminalSpawnRequest], NewSession>(),
  input: oneWay<[sessionId: string, data: string]>(),
  resize: request<[TerminalResizeRequest]>(),
  kill: request<[sessionId: string]>(),
  onData: subscription('terminalOutput'),
  onSessionData: sessionSubscription('terminalOutput'),
};

export const telnet = {
  connect: request<[TelnetConnectRequest], NewSession>(),
  disconnect: request<[sessionId: string]>(),
  input: request<[sessionId: string, data: string]>(),
  resize: request<[TerminalResizeRequest]>(),
  onData: subscription('telnetOutput'),
  onSessionData: sessionSubscription('telnetOutput'),
  onClose: subscription('telnetClose'),
  onSessionClose: sessionSubscription('telnetClose'),
  onError: subscription('telnetError'),
  onSessionError: sessionSubscription('telnetError'),
};

export const serial = {
  list: request<[], SerialPortList>(),
  open: request<[SerialOpenRequest], NewSession>(),
  input: oneWay<[sessionId: string, data: string]>(),
  sendBreak: requestAnswering<[sessionId: string], { success: boolean; error?: string }>(),
  close: request<[sessionId: string]>(),
  onData: subscription('serialOutput'),
  onSessionData: sessionSubscription('serialOutput'),
  onClosed: subscription('serialClose'),
  onSessionClosed: sessionSubscription('serialClose'),
};

export const snippet = {
  getAll: request<[], Snippet[]>(),
  create: request<[SnippetInput], Snippet>(),
  update: request<[id: string, changes: Partial<SnippetInput>], Snippet>(),
  delete: request<[id: string]>(),
  exportFile: request<[], { count: number; path: string }>(),
  importFile: request<[], { added: number }>(),
  reorder: request<[ids: string[]]>(),
};

export const sessionLog = {
  start: requestAnswering<[SessionLogStartRequest], SessionLogStartResult>(),
  stop: requestAnswering<[sessionId: string], SessionLogStopResult>(),
  status: request<[sessionId: string], SessionLogStatus>(),
  list: request<[], SessionLogEntry[]>(),
  delete: request<[paths: string[]], SessionLogDeleteResult>(),
  export: request<[path: string], { path: string }>(),
};
