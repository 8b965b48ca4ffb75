/** The SSH agent programs that Tolvix knows besides the system's own agent. */
export const thirdPartyAgentIds = [
  'strongbox',
  '1password',
  'secretive',
  'bitwarden',
  'gnupg',
  'yubikey-agent',
] as const;
export type ThirdPartyAgentId = (typeof thirdPartyAgentIds)[number];

/** What the settings may choose. */
export const agentSourceChoices = ['auto', 'system', ...thirdPartyAgentIds, 'custom'] as const;
export type AgentSourceChoice = (typeof agentSourceChoices)[number];

/** What a profile may choose; without a choice the settings decide. */
export const profileAgentChoices = ['system', ...thirdPartyAgentIds] as const;
export type ProfileAgent = (typeof profileAgentChoices)[number];
