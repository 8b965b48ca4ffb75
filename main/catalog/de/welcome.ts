/*
 * Supplies the German labels of the welcome screen: its column headings, the capabilities listed
 * under them and the names of the keyboard shortcuts. The key combinations themselves are not part
 * of these texts. Apart from two entries written as functions, everything is a constant.
 */
import type { WelcomeTexts } from '../fr/welcome.ts';

export const welcome: WelcomeTexts = {
  welcomeSubtitle: 'Client für SSH, SFTP, RDP und VNC',
  welcomeCapImportSSH: '~/.ssh/config importieren',

  // "gefunden" does not change with the number, so no plural case is needed: 1 gives "1 gefunden",
  // 3 gives "3 gefunden".
  accueilAgentsDetectes: (agents) => `${agents} gefunden`,
  // Returns the same word whatever it is given, but still has to be called and not read as a
  // string. TypeScript accepts a function with fewer parameters than its type declares.
  accueilAgentsUtiliser: () => 'Verwenden',

  accueilColonneProtocoles: 'Protokolle',
  welcomeCapSSH: 'SSH und SFTP',
  welcomeCapRDP: 'RDP',
  welcomeCapVNC: 'VNC',
  welcomeCapTunnels: 'SSH-Tunnel',
  accueilColonneOutils: 'Extras',
  welcomeCapOTP: 'Einmalcodes',
  welcomeCapNetworkTools: 'Netzwerktools',
  welcomeCapMCP: 'MCP-Server',
  accueilColonneIdentites: 'Identitäten',
  welcomeCapKeys: 'SSH-Schlüssel',
  welcomeCapAccounts: 'Gemeinsame Konten',

  welcomeHintQuickConnect: 'Schnellverbindung',
  welcomeHintHistory: 'Suche im Verlauf',
  welcomeHintNewConnection: 'Neue Verbindung',
  welcomeHintLocalTerminal: 'Lokales Terminal',
  welcomeHintBroadcast: 'An alle Sitzungen senden',
  welcomeHintSftp: 'SFTP-Bereich',
  welcomeHintDoubleClick: 'Doppelklicken Sie auf ein Profil, um sich zu verbinden',
  accueilRaccourciPanneau: 'Seitenleiste',
  accueilRaccourciCommandes: 'Schnellbefehle',
  accueilTousRaccourcis: 'Alle Tastenkürzel',
};
