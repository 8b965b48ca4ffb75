import type { AuthMethod } from './profile.ts';
import type { AgentRepairInfo } from './ssh-agent.ts';

export interface SshConnectRequest {
  profileId: string;
  cols: number;
  rows: number;
  /** Reconnects the tab that holds this session, under the same id. */
  reuseSessionId?: string | undefined;
}

export interface SshAdhocConnectRequest {
  host: string;
  port: number;
  username: string;
  cols: number;
  rows: number;
}

export interface TerminalResizeRequest {
  sessionId: string;
  cols: number;
  rows: number;
}

export interface ExtraShellRequest {
  parentSessionId: string;
  cols?: number | undefined;
  rows?: number | undefined;
}

export interface SshConnectResult {
  sessionId: string;
  banner: string;
  /** Name of the third-party agent that signed for this connection. */
  agent?: string;
}

/** What the answer to a failed connect carries beside its error, when an agent is the reason. */
export interface SshConnectFailureDetail {
  reparationAgent?: AgentRepairInfo;
}

/** How a connection was negotiated; what is not known yet is missing. Times are epoch milliseconds. */
export interface SshDiagnostics {
  timing: { startMs: number; handshakeMs?: number; readyMs?: number };
  banner?: string;
  cipher?: string;
  mac?: string;
  compression?: string;
  keyExchange?: string;
  hostKeyAlgo?: string;
  /** SHA-256 of the host key, as hex pairs joined by ":". */
  fingerprint?: string;
  authMethod?: AuthMethod;
}

export interface SessionStatusEvent {
  sessionId: string;
  status: 'disconnected';
  /** The remote shell ended by itself and reported its exit status. */
  cleanExit?: boolean;
  message?: string;
}

export interface SshErrorEvent {
  sessionId: string;
  code: 'SSH_ERROR' | 'TUNNEL_FAILED' | 'AGENT_FORWARD_INACTIVE';
  message: string;
}

export type ReconnectStatus = 'reconnecting' | 'reconnected' | 'reconnect_failed' | 'verifying' | 'verified';

export interface ReconnectStatusEvent {
  sessionId: string;
  status: ReconnectStatus;
  attempt: number;
  maxAttempts: number;
}

export interface KeyAccessTestRequest {
  keyPath: string;
  /** Security-scoped bookmark of the key file, in the macOS store build. */
  bookmark?: string | undefined;
}

export interface KeyAccessResult {
  accessible: boolean;
  error?: string;
}
