import type { ProfileInput } from './profile.ts';

/** A host of the user's SSH configuration, as the profile that it could become. */
export interface SshConfigProfileCandidate extends ProfileInput {
  type: 'ssh';
  /** The value as written, and again when no agent is known by it. */
  identityAgent?: string;
  identityAgentInconnu?: string;
  proxyJumpRaw?: string;
}

export interface SshConfigPreviewEntry extends SshConfigProfileCandidate {
  isDuplicate: boolean;
  jumpChain: string[];
}
