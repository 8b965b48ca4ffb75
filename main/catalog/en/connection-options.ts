/*
 * Supplies the English texts of the form for creating or editing a connection: file protocol,
 * folder, tags, colours, saved password, startup command and remote tunnels. Every entry is a
 * constant, so nothing is computed here. Some texts also tell the user how the app behaves, for
 * example that plain FTP sends data unencrypted or that the startup command runs once the session
 * opens, and they must stay true to that behaviour.
 */
import type { ConnectionOptionsTexts } from '../fr/connection-options.ts';

/**
 * Similar entries are not interchangeable: "New Connection" and "New connection…" differ in
 * capitals and in the ellipsis.
 */
export const connectionOptions: ConnectionOptionsTexts = {
  newConnection: 'New Connection',
  newConnectionShort: 'New connection…',
  editConnection: 'Edit Connection',

  fileProtocolLabel: 'Protocol',
  fileProtocolSftpHint: 'SFTP: file transfer over SSH (encrypted, recommended).',
  fileProtocolFtpsHint: 'FTPS: FTP over TLS (encrypted connection).',
  fileProtocolFtpWarning:
    'Plain FTP: credentials and files are sent UNENCRYPTED. Avoid unless on a trusted network.',

  folder: 'Folder',
  groupNone: 'No folder',
  groupNew: 'New folder…',
  groupNamePlaceholder: 'Folder name',
  tags: 'Tags',
  tagsPlaceholder: 'Add a tag…',

  couleurRouge: 'Red',
  couleurOrange: 'Orange',
  couleurJaune: 'Yellow',
  couleurVert: 'Green',
  couleurCyan: 'Cyan',
  couleurBleu: 'Blue',
  couleurViolet: 'Purple',
  couleurRose: 'Pink',

  searchAccount: 'Search accounts…',
  savePassword: 'Save password (stored securely)',

  advancedOptions: 'Advanced options',
  startupCommandLabel: 'Startup command',
  startupCommandPlaceholder: 'e.g. tmux attach',
  startupCommandHint: 'Runs in the terminal as soon as the session opens.',
  remoteTunnels: 'Remote tunnels',
  remoteTunnelAdd: '+ Add',
  remoteTunnelNone: 'No remote tunnels',
  remoteHostPlaceholder: 'remote host',
  remotePortPlaceholder: 'remote port',
};
