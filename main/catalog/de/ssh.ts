/*
 * Supplies the German text for SSH connections: defaults, reconnection, jump hosts, tunnels,
 * diagnostics, trusted host keys and the import of an SSH config. Most of it is fixed wording,
 * while the functions near the end report the outcome of an import. Those come in two groups: one
 * lists files or agents that could not be used, the other counts imported, skipped and repaired
 * entries. Each returns an independent sentence or phrase, so a caller can show just those that
 * apply.
 */
import type { SshTexts } from '../fr/ssh.ts';

export const ssh: SshTexts = {
  sshDefaultPort: 'Standardport',
  sshDefaultPortDesc: 'Wird beim Erstellen eines SSH- oder SFTP-Profils vorgeschlagen',
  sshKeepalive: 'Verbindung aufrechterhalten',
  sshKeepaliveDesc: 'Abstand zwischen den Keepalive-Signalen, 0 schaltet sie aus',
  sshTimeout: 'Zeitlimit für die Verbindung',
  sshTimeoutDesc: 'Zeit, die der Server vor der Anmeldung zum Antworten hat (mindestens 1 s)',
  autoReconnect: 'Automatisch erneut verbinden',
  autoReconnectDesc: 'Stellt eine SSH-Sitzung wieder her, deren Verbindung verloren ging',

  sshVerifyingConnection: 'Verbindung wird geprüft…',
  sshReconnecting: 'Verbindung wird wiederhergestellt…',
  // Both numbers come from the caller, so the text follows the configured limit: 2 and 10 give
  // “(Versuch 2/10)”. The attempt is printed as given and should therefore count from 1.
  sshReconnectAttempt: (attempt, maximum) =>
    `Verbindung wird wiederhergestellt… (Versuch ${attempt}/${maximum})`,
  sshReconnectSuccess: 'Verbindung wiederhergestellt',
  sshReconnectFailed: 'Die Verbindung konnte nicht automatisch wiederhergestellt werden',
  sshReconnectedFreshShell:
    'Wieder verbunden (neue Shell: voriger Ordner, Umgebung und Prozesse sind verloren)',
  unknownSSHError: 'Unbekannter SSH-Fehler',

  sshJumpChain: 'Jump-Hosts',
  sshAddHop: 'Jump-Host hinzufügen',
  sshRemoveHop: 'Jump-Host entfernen',
  sshMaxHops: 'Höchstzahl von 5 Jump-Hosts erreicht',
  jumpHostNone: 'Keiner (direkte Verbindung)',
  jumpTargetDefault: 'Ziel',

  localTunnels: 'Lokale Tunnel',
  localTunnelAdd: '+ Hinzufügen',
  localTunnelNone: 'Keine lokalen Tunnel',
  localHostPlaceholder: 'lokaler Host',
  localPortPlaceholder: 'lokaler Port',
  socksProxy: 'SOCKS5-Proxy',
  socksProxyDesc: 'Port auf diesem Computer',
  socksProxyPlaceholder: 'z. B. 1080',

  tunnelStatus: 'SSH-Tunnel',
  tunnelLocal: 'Lokal',
  tunnelRemote: 'Server',
  tunnelSocks: 'SOCKS',
  tunnelClose: 'Tunnel schließen',
  tunnelConnections: 'Verbindung(en)',
  tunnelNew: 'Neuer Tunnel',
  tunnelCreate: 'Tunnel erstellen',
  tunnelCreateError: 'Der Tunnel konnte nicht erstellt werden',
  tunnelNotStarted: 'Tunnel nicht gestartet',
  tunnelLocalPortLabel: 'Lokaler Port',
  tunnelRemoteHostLabel: 'Remote-Host',
  tunnelRemotePortLabel: 'Remote-Port',
  tunnelLocalHostLabel: 'Lokaler Host',

  sshDiagnostics: 'SSH-Diagnose',
  sshCipher: 'Verschlüsselung',
  sshMac: 'MAC',
  sshCompression: 'Komprimierung',
  sshKeyExchange: 'Schlüsselaustausch',
  sshHostKeyAlgo: 'Algorithmus des Host-Schlüssels',
  sshAuthMethod: 'Anmeldeverfahren',
  sshFingerprint: 'Fingerabdruck des Servers',
  sshTiming: 'Dauer des Verbindungsaufbaus',
  sshBanner: 'Begrüßungstext des Servers',
  sshDiagExport: 'Diagnose exportieren',
  sshSecurityExcellent: 'Ausgezeichnet',
  sshSecurityBon: 'Gut',
  sshSecurityMauvais: 'Schwach',
  sshSecurityDangereux: 'Gefährlich',
  sshSecurityWeaknesses: 'Schwache Algorithmen gefunden',
  diagnosisUnavailable: 'Diagnose nicht verfügbar',

  knownHostsTitle: 'Vertrauenswürdige Host-Schlüssel',
  knownHostsDesc:
    'SSH-Server, deren Schlüssel Sie akzeptiert haben. Entfernen Sie einen Server nach einer Neuinstallation oder um seinen Schlüssel bei der nächsten Verbindung zu prüfen.',
  knownHostsEmpty: 'Keine bekannten Hosts',
  knownHostsAlgorithm: 'Algorithmus',
  knownHostsAddedAt: 'Hinzugefügt am',
  knownHostsRemove: 'Entfernen',
  knownHostsRemoveConfirm: 'Entfernen bestätigen',
  knownHostsRemoved: 'Host aus den vertrauenswürdigen Schlüsseln entfernt',

  sshUrlReceived: 'SSH-Link empfangen',
  sshUrlCreateProfile: 'kein Profil für diesen Server: Erstellen Sie eines',

  sshConfigSelectFolderDialogTitle: '.ssh-Ordner auswählen',
  sshConfigSelectFolderDialogMessage:
    'Wählen Sie den .ssh-Ordner in Ihrem Benutzerordner: Tolvix liest dort die Datei config, die darin eingebundenen Dateien und Ihre Schlüssel.',
  // The list is inserted as it arrives, so separators such as a comma and space must already be in
  // it. It belongs to a non-empty list, since the sentence would otherwise end in a colon followed
  // by a full stop.
  sshConfigIncludesUnreadable: (files) =>
    `Eingebundene Dateien nicht lesbar, ihre Hosts wurden nicht importiert: ${files}.`,
  // Concerns keys rather than included files: here the remedy is to select each one in its
  // profile, whereas the message above says that hosts were left out.
  sshConfigKeysUnreachable: (files) =>
    `Schlüssel nicht lesbar, im Profil über „Durchsuchen“ auswählen: ${files}.`,
  // The agents are named in the middle of the text, and the second sentence explains which agent
  // the affected servers use instead. As above, the caller supplies the list ready to display.
  sshConfigIdentityAgentUnknown: (agents) =>
    `IdentityAgent nicht übernommen, Tolvix kennt diesen Agenten nicht: ${agents}. Diese Server verwenden den Agenten aus Einstellungen › Verbindung › SSH-Agent oder den aus ihrem Profil.`,
  sshConfigOutsideFolderHint:
    'Tolvix liest nur den ausgewählten Ordner: Liegt eine Datei anderswo, starten Sie den Import erneut und wählen Sie einen Ordner, der sie enthält.',
  // The count is converted for the comparison alone and printed in its original form. “1” gives “1
  // Profil importiert” and “12” gives “12 Profile importiert”. Text that is not numeric converts
  // to NaN, for which the comparison is false, so the singular is used.
  sshConfigImportedCount: (profiles) =>
    `${profiles} ${Number(profiles) > 1 ? 'Profile' : 'Profil'} importiert`,
  // Uses the same conversion for its own noun: 1 gives “1 Duplikat übersprungen”, 2 gives “2
  // Duplikate übersprungen”.
  sshConfigSkippedCount: (duplicates) =>
    `${duplicates} ${Number(duplicates) > 1 ? 'Duplikate' : 'Duplikat'} übersprungen`,
  // The count sits inside the sentence, after “für”, where the accusative forms equal the
  // nominative, so the same two nouns as in the import message fit: 2 gives “für 2 Profile”.
  sshConfigRepairedCount: (profiles) =>
    `Schlüsselzugriff für ${profiles} ${Number(profiles) > 1 ? 'Profile' : 'Profil'} wiederhergestellt`,
};
