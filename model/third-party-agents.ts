import { type ThirdPartyAgentId, thirdPartyAgentIds } from './agent-choices.ts';

/** Where an agent program of macOS listens. Paths are absolute, or relative to the home folder. */
export interface ThirdPartyAgent {
  id: ThirdPartyAgentId;
  nom: string;
  /** Sockets of the agent itself. */
  sockets: AgentPath[];
  /** Symbolic links that the agent places to its socket. */
  liens: AgentPath[];
}

export type AgentPath = { home: string } | { absolute: string };

export const thirdPartyAgents: readonly ThirdPartyAgent[] = [
  {
    id: 'strongbox',
    nom: 'Strongbox',
    sockets: [{ home: '/Library/Group Containers/group.strongbox.mac.mcguill/agent.sock' }],
    liens: [{ home: '/.strongbox/agent.sock' }],
  },
  {
    id: '1password',
    nom: '1Password',
    sockets: [{ home: '/Library/Group Containers/2BUA8C4S2C.com.1password/t/agent.sock' }],
    liens: [{ home: '/.1password/agent.sock' }],
  },
  {
    id: 'secretive',
    nom: 'Secretive',
    sockets: [{ home: '/Library/Containers/com.maxgoedjen.Secretive.SecretAgent/Data/socket.ssh' }],
    liens: [],
  },
  {
    id: 'bitwarden',
    nom: 'Bitwarden',
    sockets: [
      { home: '/Library/Containers/com.bitwarden.desktop/Data/.bitwarden-ssh-agent.sock' },
      { home: '/.bitwarden-ssh-agent.sock' },
    ],
    liens: [],
  },
  { id: 'gnupg', nom: 'GnuPG (gpg-agent)', sockets: [{ home: '/.gnupg/S.gpg-agent.ssh' }], liens: [] },
  {
    id: 'yubikey-agent',
    nom: 'yubikey-agent',
    sockets: [
      { absolute: '/opt/homebrew/var/run/yubikey-agent.sock' },
      { absolute: '/usr/local/var/run/yubikey-agent.sock' },
    ],
    liens: [],
  },
];

export function isThirdPartyAgentId(value: unknown): value is ThirdPartyAgentId {
  return (thirdPartyAgentIds as readonly unknown[]).includes(value);
}

export function getThirdPartyAgent(id: ThirdPartyAgentId): ThirdPartyAgent {
  return thirdPartyAgents.find((agent) => agent.id === id) as ThirdPartyAgent;
}

/** The socket of the agent that macOS itself starts. */
export const launchdAgentSocketPattern = /^\/(?:private\/)?tmp\/com\.apple\.launchd\.[^/]+\/Listeners$/;
