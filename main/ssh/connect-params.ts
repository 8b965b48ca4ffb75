import type { Client } from 'ssh2';
import type { TunnelDefinitions } from './tunnels/session-tunnels.ts';

/** Who opened a session. The assistant ("mcp") is never asked to trust a server or an agent. */
export type SessionOrigin = 'ui' | 'mcp';

/** All that a connection is made from, kept with its session so that it can be made again. */
export interface SshConnectParams extends TunnelDefinitions {
  host: string;
  port: number;
  username: string;
  password?: string | undefined;
  privateKey?: string | undefined;
  passphrase?: string | undefined;
  cols?: number | undefined;
  rows?: number | undefined;
  /** Empty or absent when the session belongs to no profile. */
  profileId?: string | undefined;
  origin?: SessionOrigin | undefined;
  /** Seconds; 0 turns keep-alives off. Absent: the setting decides. */
  keepAliveInterval?: number | undefined;
  agentForward?: boolean | undefined;
  sshAgent?: string | undefined;
  /** Fingerprint of the one agent key to offer. */
  agentKey?: string | undefined;
  /** Typed into the session's first shell. */
  startupCommand?: string | undefined;
  /** Only tries whether the login works, with this very password. */
  isTest?: boolean | undefined;
  /** A connection that only carries others: it has no shell. */
  isJumpHop?: boolean | undefined;
  /** The hop through which this connection goes. */
  jumpClient?: Client | undefined;
  /** The session that this connection continues. */
  reuseSessionId?: string | undefined;
  /** Passwords typed for the hops, by profile id. */
  motsDePasseRebonds?: ReadonlyMap<string, string> | undefined;
}

/** With neither key nor password the agent is the first to log in. */
export function isAgentOnly({ privateKey, password }: SshConnectParams): boolean {
  return !privateKey && !password;
}
