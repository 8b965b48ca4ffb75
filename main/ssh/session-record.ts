import type { Client, ClientChannel } from 'ssh2';
import type { AgentSource } from './agent/agent-sources.ts';
import type { SshConnectParams } from './connect-params.ts';
import type { SessionTunnels } from './tunnels/session-tunnels.ts';

/** One live session. */
export interface SshSessionRecord {
  readonly sessionId: string;
  /** Empty when the session belongs to no profile. */
  readonly profileId: string;
  readonly client: Client;
  /** The shell; a jump hop has none. */
  readonly channel?: ClientChannel;
  readonly connectParams: SshConnectParams;
  /** Extra shells have none. */
  readonly tunnels?: SessionTunnels;
  /** The hops that the connection goes through, first to last. */
  jumpSessionIds: readonly string[];
  readonly isJumpHop: boolean;
  /** A further shell on the connection of another session. */
  readonly isExtraShell: boolean;
  /** The page asked for a pause. */
  flowPaused: boolean;
  /** The shell ended by itself and reported its exit status. */
  shellExited: boolean;
  readonly agent?: AgentSource | undefined;
  /** Why the server's programs can't use the user's agent, when they were meant to. */
  readonly forwardingRefused?: string | undefined;
}
