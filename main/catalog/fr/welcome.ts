/**
 * Provides the French texts of the welcome screen: capabilities grouped in columns, hints for
 * shortcuts, and the notice about detected agents, whose wording follows their number.
 */
export const welcome = {
  welcomeSubtitle: 'Client SSH / SFTP / RDP / VNC',
  welcomeCapImportSSH: 'Importer ~/.ssh/config',

  // agents is an already joined text, so count must be passed separately and match it. 1 gives
  // "détecté", 2 gives "détectés"; 0 stays singular, as French requires.
  accueilAgentsDetectes: (agents: string, count: number) => `${agents} détecté${count > 1 ? 's' : ''}`,
  // The return type is spelled out because TypeScript would otherwise infer the union of these two
  // French literals, which no translation could satisfy.
  accueilAgentsUtiliser: (count: number): string => (count > 1 ? 'Les utiliser' : "L'utiliser"),

  accueilColonneProtocoles: 'Protocoles',
  welcomeCapSSH: 'SSH et SFTP',
  welcomeCapRDP: 'RDP',
  welcomeCapVNC: 'VNC',
  welcomeCapTunnels: 'Tunnels SSH',
  accueilColonneOutils: 'Outils',
  welcomeCapOTP: 'Codes à usage unique',
  welcomeCapNetworkTools: 'Outils réseau',
  welcomeCapMCP: 'Serveur MCP',
  accueilColonneIdentites: 'Identités',
  welcomeCapKeys: 'Clés SSH',
  welcomeCapAccounts: 'Comptes partagés',

  welcomeHintQuickConnect: 'Connexion rapide',
  welcomeHintHistory: "Recherche dans l'historique",
  welcomeHintNewConnection: 'Nouvelle connexion',
  welcomeHintLocalTerminal: 'Terminal local',
  welcomeHintBroadcast: 'Diffuser à toutes les sessions',
  welcomeHintSftp: 'Panneau SFTP',
  welcomeHintDoubleClick: 'Double-cliquez sur un profil pour vous connecter',
  accueilRaccourciPanneau: 'Panneau des connexions',
  accueilRaccourciCommandes: 'Commandes rapides',
  accueilTousRaccourcis: 'Tous les raccourcis',
};
export type WelcomeTexts = typeof welcome;
