/*
 * Supplies the English wording of the welcome screen: the subtitle, the column headings with the
 * features under them, and the shortcut hints. Two functions serve the notice about detected
 * agents and are meant to be read together, one as the message and one as its action.
 */
import type { WelcomeTexts } from '../fr/welcome.ts';

export const welcome: WelcomeTexts = {
  welcomeSubtitle: 'SSH / SFTP / RDP / VNC Client',
  welcomeCapImportSSH: 'Import ~/.ssh/config',

  // agents is text naming what was found, not a count; the count goes to the function below.
  accueilAgentsDetectes: (agents) => `${agents} detected`,
  // Takes the number of agents so that the pronoun matches: "Use it" for one, "Use them" from two.
  accueilAgentsUtiliser: (count) => (count > 1 ? 'Use them' : 'Use it'),

  accueilColonneProtocoles: 'Protocols',
  welcomeCapSSH: 'SSH & SFTP',
  welcomeCapRDP: 'RDP',
  welcomeCapVNC: 'VNC',
  welcomeCapTunnels: 'SSH Tunnels',
  accueilColonneOutils: 'Tools',
  welcomeCapOTP: 'OTP Authenticator',
  welcomeCapNetworkTools: 'Network Tools',
  welcomeCapMCP: 'MCP Server',
  accueilColonneIdentites: 'Identities',
  welcomeCapKeys: 'SSH Keys',
  welcomeCapAccounts: 'Shared Accounts',

  welcomeHintQuickConnect: 'Quick connect',
  welcomeHintHistory: 'History search',
  welcomeHintNewConnection: 'New connection',
  welcomeHintLocalTerminal: 'Local terminal',
  welcomeHintBroadcast: 'Broadcast to all sessions',
  welcomeHintSftp: 'SFTP panel',
  welcomeHintDoubleClick: 'Double-click a profile to connect',
  accueilRaccourciPanneau: 'Connections panel',
  accueilRaccourciCommandes: 'Quick commands',
  accueilTousRaccourcis: 'All shortcuts',
};
