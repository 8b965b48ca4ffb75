/**
 * Supplies the French text of the status bar and the names of the connection states; the counters
 * take a number and add the plural from 2 upwards.
 */
export const status = {
  statusBarNoSession: 'Aucune session',
  statusBarSessions: (count: number) => `${count} session${count > 1 ? 's' : ''}`,
  // The s belongs to the noun, before the protocol name: 2 gives "2 sessions SSH".
  statusBarSSHSession: (count: number) => `${count} session${count > 1 ? 's' : ''} SSH`,
  statusBarRDPSession: (count: number) => `${count} session${count > 1 ? 's' : ''} RDP`,
  // "Terminal" becomes "terminaux", so the whole phrase is swapped instead of adding an s.
  statusBarLocalTerminal: (count: number) =>
    count > 1 ? `${count} terminaux locaux` : `${count} terminal local`,
  statusBarTunnels: (count: number) => `${count} tunnel${count > 1 ? 's' : ''}`,
  statusBarJumps: (count: number) => `${count} rebond${count > 1 ? 's' : ''}`,
  noActiveTunnel: 'Aucun tunnel actif',
  statusLoadLabel: 'charge',

  statusDotConnected: 'Connecté',
  statusDotConnecting: 'Connexion en cours',
  statusDotDisconnecting: 'Déconnexion en cours',
  statusDotDisconnected: 'Déconnecté',
  statusDotReconnecting: 'Reconnexion en cours',
  statusDotError: 'Erreur',
};
export type StatusTexts = typeof status;
