/*
 * Provides the status bar counters and the connection state labels in English. The counters share
 * one plural rule, an s from 2 upwards, and each carries its own noun so that several can stand
 * side by side.
 */
import type { StatusTexts } from '../fr/status.ts';

export const status: StatusTexts = {
  statusBarNoSession: 'No session',
  statusBarSessions: (count) => `${count} session${count > 1 ? 's' : ''}`,
  statusBarSSHSession: (count) => `${count} SSH session${count > 1 ? 's' : ''}`,
  statusBarRDPSession: (count) => `${count} RDP session${count > 1 ? 's' : ''}`,
  statusBarLocalTerminal: (count) => `${count} local terminal${count > 1 ? 's' : ''}`,
  statusBarTunnels: (count) => `${count} tunnel${count > 1 ? 's' : ''}`,
  // Calls jump hosts "hops", the word also used by the jump host settings in the SSH texts.
  statusBarJumps: (count) => `${count} hop${count > 1 ? 's' : ''}`,
  noActiveTunnel: 'No active tunnels',
  statusLoadLabel: 'load',

  statusDotConnected: 'Connected',
  statusDotConnecting: 'Connecting',
  statusDotDisconnecting: 'Disconnecting',
  statusDotDisconnected: 'Disconnected',
  statusDotReconnecting: 'Reconnecting',
  statusDotError: 'Error',
};
