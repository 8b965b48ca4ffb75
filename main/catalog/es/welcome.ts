/*
 * Holds the Spanish texts of the welcome screen: the capability columns, the hints beside
 * shortcuts and the line about detected agents.
 */
import type { WelcomeTexts } from '../fr/welcome.ts';

export const welcome: WelcomeTexts = {
  welcomeSubtitle: 'Cliente SSH / SFTP / RDP / VNC',
  welcomeCapImportSSH: 'Importar ~/.ssh/config',

  // The agents text arrives already joined, so its length cannot tell how many there are; count is
  // passed separately to make the participle agree. A count of 2 gives "detectados".
  accueilAgentsDetectes: (agents, count) => `${agents} detectado${count > 1 ? 's' : ''}`,
  // Returns a fixed word yet is a function, so callers must invoke it to get the text.
  accueilAgentsUtiliser: () => 'Usar',

  accueilColonneProtocoles: 'Protocolos',
  welcomeCapSSH: 'SSH y SFTP',
  welcomeCapRDP: 'RDP',
  welcomeCapVNC: 'VNC',
  welcomeCapTunnels: 'Túneles SSH',
  accueilColonneOutils: 'Herramientas',
  welcomeCapOTP: 'Códigos de un solo uso',
  welcomeCapNetworkTools: 'Herramientas de red',
  welcomeCapMCP: 'Servidor MCP',
  accueilColonneIdentites: 'Identidades',
  welcomeCapKeys: 'Claves SSH',
  welcomeCapAccounts: 'Cuentas compartidas',

  welcomeHintQuickConnect: 'Conexión rápida',
  welcomeHintHistory: 'Búsqueda en el historial',
  welcomeHintNewConnection: 'Nueva conexión',
  welcomeHintLocalTerminal: 'Terminal local',
  welcomeHintBroadcast: 'Enviar a todas las sesiones',
  welcomeHintSftp: 'Panel SFTP',
  welcomeHintDoubleClick: 'Haz doble clic en un perfil para conectarte',
  accueilRaccourciPanneau: 'Panel de conexiones',
  accueilRaccourciCommandes: 'Comandos rápidos',
  accueilTousRaccourcis: 'Todos los atajos',
};
