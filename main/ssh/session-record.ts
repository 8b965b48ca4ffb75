import type { Client, ClientChannel } from 'ssh2';
import type { AgentSource } from './agent/agent-sources.ts';
import type { SshConnectParams } from './connect-params.ts';
import type { SessionTunnels } from './tunnels/session-tunnels.ts';

/** A session as it begins. */
export interface NewSession {
  readonly sessionId: string;
  /** Empty when the session belongs to no profile. */
  readonly profileId: string;
  readonly client: Client;
  /** The shell; a jump hop has none. */
  readonly channel?: ClientChannel | undefined;
  readonly connectParams: SshConnectParams;
  /** Further shells on the connection of another session have none. */
  readonly tunnels?: SessionTunnels;
  readonly agent?: AgentSource | undefined;
  /** Why the server's programs can't use the user's agent, when they were meant to. */
  readonly forwardingRefused?: string | undefined;
}

/** One live session. */
export interface SshSessionRecord extends NewSession {
  readonly isJumpHop: boolean;
  readonly isExtraShell: boolean;
  /** The hops that the connection goes through, first to last. */
  jumpSessionIds: readonly string[];
  /** The page asked for a pause. */
  flowPaused: boolean;
  /** The shell ended by itself and reported its exit status. */
  shellExited: boolean;
}
