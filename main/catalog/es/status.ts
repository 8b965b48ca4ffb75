/*
 * Provides the Spanish texts for the status bar and the connection state dots. The counters take a
 * number and return the complete phrase, with the plural starting at 2.
 */
import type { StatusTexts } from '../fr/status.ts';

export const status: StatusTexts = {
  statusBarNoSession: 'Ninguna sesión',
  // Both forms are written whole because the accent in "sesión" disappears in "sesiones".
  statusBarSessions: (count) => (count > 1 ? `${count} sesiones` : `${count} sesión`),
  statusBarSSHSession: (count) => (count > 1 ? `${count} sesiones SSH` : `${count} sesión SSH`),
  statusBarRDPSession: (count) => (count > 1 ? `${count} sesiones RDP` : `${count} sesión RDP`),
  statusBarLocalTerminal: (count) => (count > 1 ? `${count} terminales locales` : `${count} terminal local`),
  statusBarTunnels: (count) => (count > 1 ? `${count} túneles` : `${count} túnel`),
  // Here a suffix is enough, since "salto" takes a plain s: 1 gives "1 salto" and 3 gives "3
  // saltos".
  statusBarJumps: (count) => `${count} salto${count > 1 ? 's' : ''}`,
  noActiveTunnel: 'No hay túneles activos',
  statusLoadLabel: 'carga',

  statusDotConnected: 'Conectado',
  statusDotConnecting: 'Conectando',
  statusDotDisconnecting: 'Desconectando',
  statusDotDisconnected: 'Desconectado',
  statusDotReconnecting: 'Reconectando',
  statusDotError: 'Error',
};
