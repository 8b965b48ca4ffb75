/**
 * Shapes for a VNC session: probing a host, connecting through a saved profile, verifying a public
 * key, retrying a password and reporting status. A probe needs only host and port, while the
 * verify, retry and status shapes carry the sessionId that the connect result gives.
 */
export interface VncConnectRequest {
  profileId: string;
  sessionId?: string;
}

export interface VncConnectResult {
  sessionId: string;
  wsUrl: string;
  /**
   * The key is required, and null marks a missing password.
   */
  password: string | null;
  username: string | null;
  hasPinnedKey: boolean;
}

export interface VncProbeRequest {
  host: string;
  port: number;
}

export interface VncProbeResult {
  protocol: string;
  securityTypes: number[];
  vencryptSubtypes?: number[];
}

export interface VncVerifyRequest {
  sessionId: string;
  publicKey: string;
}

export interface VncVerifyResult {
  approved: boolean;
  persisted: boolean;
  stale?: boolean;
}

export interface VncCredentials {
  password: string | null;
  username: string | null;
  hasPinnedKey: boolean;
  fatalError: string | null;
  fatalMotif: string | null;
}

export interface VncPasswordRetryRequest {
  sessionId: string;
  absent?: boolean;
}

export type VncStatus = 'connected' | 'error' | 'disconnected';

export interface VncStatusEvent {
  sessionId: string;
  status: VncStatus;
  message?: string;
}
