/*
 * Holds the German messages for SSH connections: keys, authentication, jump hosts, tunnels, extra
 * shells, diagnostics and reading an SSH config folder. Fixed causes are complete sentences, while
 * function entries weave in a port, path, session id or underlying error text. That inner text is
 * inserted as received, so it stays in whatever language it arrived in. The object has no state,
 * and the choice between similar entries rests with the caller.
 */
import type { ErrorsSshTexts } from '../fr/errors-ssh.ts';

/**
 * Some entries are hints rather than whole messages, such as errKeyFileMissingHint and
 * errKeyFilePermissionHint: they say "die Datei" without naming it, so the path has to be shown by
 * other text, for example errSshKeyUnreadable.
 */
export const errorsSsh: ErrorsSshTexts = {
  errKeyNotFound: 'Schlüssel nicht gefunden',
  errKeyFileUnreadable: 'Die Schlüsseldatei ist nicht lesbar: Wählen Sie sie über „Durchsuchen“ erneut aus.',
  errSshKeyMissing: 'Der SSH-Schlüssel fehlt: Wählen Sie die Schlüsseldatei im Profil erneut aus.',
  // The flag picks the likely cause, not the remedy. True blames a deletion or a pending iCloud
  // sync, false blames a deletion or an unreadable system keychain; both branches end with the
  // same advice, so keep those endings in step.
  errManagedKeyUnavailable: (syncedByIcloud) =>
    syncedByIcloud
      ? 'Verwalteter Schlüssel auf diesem Gerät nicht verfügbar (gelöscht oder noch nicht über iCloud synchronisiert). Erzeugen Sie den Schlüssel neu oder wählen Sie im Profil eine Datei.'
      : 'Verwalteter Schlüssel auf diesem Computer nicht verfügbar (gelöscht oder im Systemschlüsselbund nicht lesbar). Erzeugen Sie den Schlüssel neu oder wählen Sie im Profil eine Datei.',
  errDiagnosticsUnavailable: 'Für diese Sitzung ist keine Diagnose verfügbar',
  errMetricsUnavailable: 'Die Messwerte konnten nicht abgerufen werden',
  errSSHOpenShell: (error) => `Die Shell konnte nicht geöffnet werden: ${error}`,
  errJumpHostTunnel: (error) => `Der Tunnel über den Jump-Host ist fehlgeschlagen: ${error}`,
  // Only a label precedes the error: port 8080 with "belegt" gives "Port 8080: belegt". The error
  // text must therefore explain the failure by itself, unlike errTunnelLocalFailed, which forms a
  // sentence around it.
  errLocalForwardPort: (port, error) => `Port ${port}: ${error}`,
  // Says that the forward starts at the server, because a bare port number would read like the
  // local port of errLocalForwardPort.
  errRemoteForwardPort: (port, error) => `Weiterleitung vom Server, Port ${port}: ${error}`,
  errSOCKSPort: (port, error) => `SOCKS-Port ${port}: ${error}`,
  errParentSessionNotFound: (sessionId) => `Übergeordnete Sitzung ${sessionId} nicht gefunden`,
  errSSHOpenExtraShell: (error) => `Eine weitere Shell konnte nicht geöffnet werden: ${error}`,
  errSessionNotFoundExec: (sessionId) => `Sitzung ${sessionId} nicht gefunden`,
  // The number is printed unconverted with "ms" after it, so pass milliseconds: 30000 reads "nach
  // 30000 ms".
  errExecTimeout: (milliseconds) => `Zeitüberschreitung nach ${milliseconds} ms`,
  errAuthFailed: 'Anmeldung fehlgeschlagen: Prüfen Sie Benutzername, Passwort, Schlüssel oder Passphrase',
  errCipherMismatch: 'Verschlüsselungsverfahren nicht mit dem Server kompatibel',
  errConnRefused: 'Verbindung abgelehnt (SSH-Port geschlossen oder Server nicht erreichbar)',
  errServerNotFound: 'Server nicht gefunden: Prüfen Sie die Adresse (Hostname oder IP)',
  errConnTimeout: 'Zeitüberschreitung: Der Server antwortet nicht',
  errTunnelRemoteFailed: (serverPort, error) =>
    `Der Tunnel auf Port ${serverPort} des Servers konnte nicht geöffnet werden: ${error}`,
  // Separate from errTunnelRemoteFailed because a reconnect has its own likely cause: the server
  // can go on holding the port for the dropped connection until it notices the loss. The template
  // puts a full stop after the error, so pass the error without one.
  errTunnelRemoteRestoreFailed: (serverPort, error) =>
    `Der Tunnel auf Port ${serverPort} des Servers wurde nach dem erneuten Verbinden nicht wiederhergestellt: ${error}. Möglicherweise reserviert der Server den Port noch für die abgebrochene Verbindung.`,
  errTunnelSocksFailed: (port, error) =>
    `Der SOCKS-Proxy auf Port ${port} konnte nicht geöffnet werden: ${error}`,
  errLocalNetworkBlocked:
    'Host nicht erreichbar. Möglicherweise blockiert macOS den Zugriff von Tolvix auf das lokale Netzwerk: Öffnen Sie Systemeinstellungen › Datenschutz & Sicherheit › Lokales Netzwerk, schalten Sie Tolvix ein und verbinden Sie sich erneut. Ist Tolvix dort schon eingeschaltet, prüfen Sie, ob das Gerät läuft und im selben Netzwerk ist.',
  errPasswordPromptCancelled: 'Verbindung abgebrochen: kein Passwort eingegeben',
  errConnReset: 'Der Server hat die Verbindung unterbrochen',
  errAuthAbandonedByServer:
    'Der Server hat die Verbindung während der Anmeldung geschlossen. Versuchen Sie es erneut und beantworten Sie seine Anfrage schneller.',
  errAuthTooMany: 'Der Server hat die Verbindung nach zu vielen Anmeldeversuchen getrennt (MaxAuthTries).',
  // Each key an agent offers can count as one attempt against the server's MaxAuthTries, so a
  // well-filled agent may use up the limit before the right key comes up. Showing the number, say
  // 6, explains the advice to pick one key in the profile. "Schlüssel" is the same in singular and
  // plural, so no case split is needed.
  errAuthTooManyAgentKeys: (agent, keys) =>
    `Der Server hat die Verbindung nach zu vielen Anmeldeversuchen getrennt (MaxAuthTries): Der SSH-Agent (${agent}) hat ihm ${keys} Schlüssel angeboten. Wählen Sie im Profil den Schlüssel, der verwendet werden soll.`,
  errConnLostBeforeHandshake:
    'Der Server hat die Verbindung gleich nach dem Aufbau getrennt. Vielleicht erhält er zu viele Verbindungen auf einmal (MaxStartups) oder sperrt diese Adresse nach Fehlversuchen eine Weile aus. Warten Sie eine Minute und versuchen Sie es dann erneut.',
  errAuthAbandonedPasswordRefused:
    'Der Server hat das gespeicherte Passwort abgelehnt und die Verbindung geschlossen. Prüfen Sie das Passwort im Profil.',
  errSSHUnknown: 'Unbekannter SSH-Verbindungsfehler',
  // Keeps two failures in one message: the server's refusal, and the earlier agent error that
  // would otherwise be hidden behind it.
  errAuthFailedAfterAgent: (agentError) =>
    `Der Server hat Ihre Antworten abgelehnt, und der SSH-Agent war zuvor nicht verwendbar: ${agentError}`,
  errSSHSessionNotFound: (sessionId) => `SSH-Sitzung ${sessionId} nicht gefunden`,
  errTunnelLocalFailed: (port, error) =>
    `Der lokale Tunnel auf Port ${port} konnte nicht geöffnet werden: ${error}`,
  errKeyDeployInvalidKey:
    'Unerwartetes Format des öffentlichen Schlüssels: Installation sicherheitshalber abgelehnt.',
  errCannotResolveHostname: (host) => `Der Hostname konnte nicht aufgelöst werden: ${host}`,
  errJumpHopClientUnavailable: (hop) => `Die Verbindung zu Jump-Host ${hop} ist nicht verfügbar`,
  errJumpHopConnectFailed: (hop, error) => `Verbindung zu Jump-Host ${hop} fehlgeschlagen: ${error}`,
  // The most general of the jump host texts: it names the hop and leaves the cause to the error,
  // where errJumpHopConnectFailed already says that connecting failed.
  errJumpHopFailed: (hop, error) => `Jump-Host ${hop}: ${error}`,
  errKeyFileMissingHint:
    'Die Datei wurde vielleicht verschoben oder gelöscht: Wählen Sie sie im Profil über „Durchsuchen“ erneut aus.',
  errKeyFilePermissionHint:
    'Tolvix darf die Datei nicht lesen: Wählen Sie sie im Profil über „Durchsuchen“ erneut aus.',
  errSshKeyUnreadable: (path) => `Auf den SSH-Schlüssel kann nicht zugegriffen werden: ${path}`,

  errNoSshConfigEntries: 'Keine Einträge in ~/.ssh/config gefunden',
  errSshConfigAccessNotKept:
    'macOS hat den Zugriff auf diesen Ordner nicht beibehalten. Wählen Sie ihn erneut aus.',
  errSshConfigNotInFolder:
    'In diesem Ordner gibt es keine config-Datei. Wählen Sie den .ssh-Ordner in Ihrem Benutzerordner.',
  errSshConfigUnreadable: (path) => `Die config-Datei ist nicht lesbar: ${path}.`,
};
