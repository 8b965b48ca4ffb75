/** The SSH agent programs that Tolvix knows besides the system's own agent. */
export const agentProgramIds = [
  'strongbox',
  '1password',
  'secretive',
  'bitwarden',
  'gnupg',
  'yubikey-agent',
] as const;
export type AgentProgramId = (typeof agentProgramIds)[number];

export const agentSourceChoices = ['auto', 'system', ...agentProgramIds, 'custom'] as const;
export type AgentSource = (typeof agentSourceChoices)[number];

export const profileAgentChoices = ['system', ...agentProgramIds] as const;
export type ProfileAgent = (typeof profileAgentChoices)[number];
