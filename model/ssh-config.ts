import type { ProfileAgent } from './agent-choices.ts';
import type { LocalForward, RemoteForward } from './profile.ts';

/** A host of the user's SSH configuration, as the profile it would become. */
export interface SshConfigProfileCandidate {
  name: string;
  type: 'ssh';
  host: string;
  port: number;
  username: string;
  authMethod: 'password' | 'privateKey' | 'agent';
  privateKeyPath?: string;
  agentForward?: boolean;
  sshAgent?: ProfileAgent;
  identityAgentInconnu?: string;
  identityAgent?: string;
  proxyJumpRaw?: string;
  localForwards?: LocalForward[];
  remoteForwards?: RemoteForward[];
  socksPort?: number;
  group: string;
}

export interface SshConfigPreviewEntry extends SshConfigProfileCandidate {
  isDuplicate: boolean;
  jumpChain: string[];
}
