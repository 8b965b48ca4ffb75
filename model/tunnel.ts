import type { LocalForward, RemoteForward } from './profile.ts';

export type TunnelOpenRequest =
  | ({ type: 'local'; sessionId: string } & LocalForward)
  | ({ type: 'remote'; sessionId: string } & RemoteForward)
  | { type: 'socks'; sessionId: string; localPort: number };

export type TunnelCloseRequest =
  | { type: 'local' | 'socks'; sessionId: string; localPort: number }
  | { type: 'remote'; sessionId: string; remotePort: number };

export type TunnelType = TunnelOpenRequest['type'];

export interface TunnelStatus {
  type: TunnelType;
  localPort: number;
  /** Where the connections go: for a remote forward that is a host reached from this computer. */
  remoteHost?: string;
  remotePort?: number;
  status: 'active';
  connections: number;
  bytesTransferred: number;
}
