/*
 * Holds the German labels, placeholders and hints for creating or editing a connection, from
 * protocol and folder to tags, colours and tunnels. All values are fixed strings, so nothing is
 * computed here and the object can be read at any time.
 */
import type { ConnectionOptionsTexts } from '../fr/connection-options.ts';

/**
 * Keys are lookup names and stay untranslated, which is why the colour keys are French words with
 * German values. When rewording the protocol texts, keep the contrast between the encrypted
 * choices and plain FTP, which sends credentials in the clear.
 */
export const connectionOptions: ConnectionOptionsTexts = {
  newConnection: 'Neue Verbindung',
  newConnectionShort: 'Neue Verbindung…',
  editConnection: 'Verbindung bearbeiten',

  fileProtocolLabel: 'Protokoll',
  fileProtocolSftpHint: 'SFTP: Dateiübertragung über SSH (verschlüsselt, empfohlen).',
  fileProtocolFtpsHint: 'FTPS: FTP über TLS (verschlüsselte Verbindung).',
  fileProtocolFtpWarning:
    'Einfaches FTP: Anmeldedaten und Dateien werden UNVERSCHLÜSSELT gesendet. Nur in einem vertrauenswürdigen Netzwerk verwenden.',

  folder: 'Ordner',
  groupNone: 'Ohne Ordner',
  groupNew: 'Neuer Ordner…',
  groupNamePlaceholder: 'Ordnername',
  tags: 'Schlagwörter',
  tagsPlaceholder: 'Schlagwort hinzufügen…',

  couleurRouge: 'Rot',
  couleurOrange: 'Orange',
  couleurJaune: 'Gelb',
  couleurVert: 'Grün',
  couleurCyan: 'Cyan',
  couleurBleu: 'Blau',
  couleurViolet: 'Violett',
  couleurRose: 'Rosa',

  searchAccount: 'Konten durchsuchen…',
  savePassword: 'Passwort sicher speichern',

  advancedOptions: 'Erweiterte Optionen',
  startupCommandLabel: 'Startbefehl',
  startupCommandPlaceholder: 'z. B. tmux attach',
  startupCommandHint: 'Wird im Terminal ausgeführt, sobald die Sitzung geöffnet ist.',
  remoteTunnels: 'Tunnel vom Server',
  remoteTunnelAdd: '+ Hinzufügen',
  remoteTunnelNone: 'Keine Tunnel vom Server',
  remoteHostPlaceholder: 'Remote-Host',
  remotePortPlaceholder: 'Remote-Port',
};
