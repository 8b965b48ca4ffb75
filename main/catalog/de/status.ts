/*
 * Provides German status bar text, with counters that inflect their noun and fixed names for the
 * connection states.
 */
import type { StatusTexts } from '../fr/status.ts';

export const status: StatusTexts = {
  statusBarNoSession: 'Keine Sitzung',
  statusBarSessions: (count) => `${count} Sitzung${count > 1 ? 'en' : ''}`,
  statusBarSSHSession: (count) => `${count} SSH-Sitzung${count > 1 ? 'en' : ''}`,
  statusBarRDPSession: (count) => `${count} RDP-Sitzung${count > 1 ? 'en' : ''}`,
  // Adjective and noun change together: “1 lokales Terminal”, “2 lokale Terminals”.
  statusBarLocalTerminal: (count) => `${count} ${count > 1 ? 'lokale Terminals' : 'lokales Terminal'}`,
  // “Tunnel” is identical in singular and plural, so no case distinction is needed.
  statusBarTunnels: (count) => `${count} Tunnel`,
  statusBarJumps: (count) => `${count} Jump-Host${count > 1 ? 's' : ''}`,
  noActiveTunnel: 'Kein aktiver Tunnel',
  statusLoadLabel: 'Last',

  statusDotConnected: 'Verbunden',
  statusDotConnecting: 'Verbindung wird aufgebaut',
  statusDotDisconnecting: 'Verbindung wird getrennt',
  statusDotDisconnected: 'Getrennt',
  statusDotReconnecting: 'Verbindung wird wiederhergestellt',
  statusDotError: 'Fehler',
};
