/*
 * Supplies the German texts for VNC sessions: connecting and reconnecting, sign-in, checking the
 * server's identity, unsupported sign-in methods, clipboard and display. Failures come in two
 * forms, fixed sentences and functions that add an error text or the methods a server offers.
 * Those inserted parts are not translated here, so they appear in the language the caller passes.
 */
import type { VncTexts } from '../fr/vnc.ts';

export const vnc: VncTexts = {
  vncConnectingMessage: 'VNC-Verbindung wird aufgebaut…',
  vncConnecting: 'VNC-Verbindung wird aufgebaut…',
  // Prints attempt before maximum, so 2 and 5 give "(Versuch 2/5)". Nothing is added to the
  // attempt, which therefore has to count from 1 to read naturally.
  vncReconnectingProgress: (attempt, maximum) =>
    `Verbindung wird wiederhergestellt… (Versuch ${attempt}/${maximum})`,
  vncReconnect: 'Erneut verbinden',
  vncDisconnected: 'Vom VNC-Server getrennt',
  vncConnectionInterrupted: 'Die VNC-Verbindung wurde unterbrochen.',
  vncVideoStreamLost: 'Verbindung zum VNC-Server verloren',
  // Starts with the same words as the fixed text just above, which serves when there is no error
  // to quote. A change of wording belongs in both.
  vncTransportFailed: (error) => `Verbindung zum VNC-Server verloren: ${error}`,
  vncNegotiationFailed: (error) => `Aushandlung mit dem VNC-Server fehlgeschlagen: ${error}`,
  vncInitError: 'Der VNC-Client konnte nicht gestartet werden',
  vncErrorWithMessage: (error) => `VNC-Fehler: ${error}`,

  vncAuthenticationDenied: 'VNC-Anmeldung abgelehnt',
  vncEnterPasswordAgain: 'Passwort erneut eingeben',
  vncCredentialsRequired: 'Der VNC-Server verlangt eine Anmeldung',
  vncUsernameRequiredByServer:
    'Dieser Server verlangt außer dem Passwort auch einen Benutzernamen. Tragen Sie ihn im Profil ein und verbinden Sie sich erneut.',
  vncPasswordRequiredByServer:
    'Dieser Server verlangt ein Passwort. Tragen Sie es im Profil ein und verbinden Sie sich erneut.',

  vncSecurityDowngraded:
    'Verbindung abgebrochen: Dieser Server hat sich bisher mit einem Schlüssel ausgewiesen und tut es nicht mehr.',
  vncServerRejected: 'Verbindung abgelehnt: Die Identität des VNC-Servers wurde nicht bestätigt',
  vncServerKeyMissing: 'Der VNC-Server hat keinen brauchbaren Identitätsschlüssel vorgelegt',
  vncServerKeyNotStored: 'Fingerabdruck des Servers nicht gespeichert',
  vncServerKeyNotStoredDetail:
    'Die Verbindung läuft weiter, aber Tolvix wird Sie beim nächsten Mal erneut bitten, diesen Server zu prüfen.',

  // For a server with which no sign-in method is shared. The list ends the sentence and is
  // inserted as it is, so it must arrive in readable form, for example "A, B".
  vncProbeIncompatible: (methods) =>
    `Tolvix unterstützt keines der Anmeldeverfahren dieses Servers. Er bietet an: ${methods}`,
  // Takes a single method, not a list: the method is known but cannot be carried through to the
  // end, whereas the entry above covers a server whose methods are all unsupported.
  vncProbeNotCompletable: (method) =>
    `Dieser Server verlangt ${method}. Dieses Anmeldeverfahren unterstützt Tolvix nicht vollständig.`,
  // The closing sentence states as a fact that Tolvix does not use methods sending credentials in
  // clear text. If the connection code ever changes that policy, this text has to change with it.
  vncProbeCleartextOnly: (methods) =>
    `Dieser Server akzeptiert nur Verfahren, die die Anmeldedaten im Klartext senden würden (${methods}). Tolvix verwendet sie nicht.`,
  // Tests whether there is anything to list: 'X' gives the sentence ending in "(X).", an empty
  // string gives the one saying that the server offers no VeNCrypt method. Without the test the
  // user would see empty brackets.
  vncProbeNoUsableSubtype: (methods) =>
    methods
      ? `Tolvix unterstützt keines der VeNCrypt-Verfahren dieses Servers (${methods}).`
      : 'Dieser Server bietet kein VeNCrypt-Verfahren an.',

  vncPasteClipboard: 'Einfügen',
  vncClipboardSentTitle: 'Zwischenablage an den Remotedesktop gesendet',
  vncClipboardSentDetail:
    'Dieser Text lässt sich nicht automatisch tippen: Fügen Sie ihn auf dem Remotedesktop ein.',
  vncClipboardSync: 'Zwischenablage an den VNC-Server senden',
  vncViewOnly: 'Nur ansehen',
  vncQualityHigh: 'Hoch',
  vncQualityBalanced: 'Ausgewogen',
  vncQualityLow: 'Niedrig',
  vncScaleAdapt: 'Einpassen',
  vncScale1to1: 'Originalgröße (1:1)',
  vncFullscreen: 'Vollbild',
  vncExitFullscreen: 'Vollbild beenden',

  vncKnownServersTitle: 'Vertrauenswürdige VNC-Server',
  vncKnownServersDesc:
    'Server, deren Identitätsschlüssel Sie für RSA-AES-verschlüsselte Verbindungen akzeptiert haben. Entfernen Sie einen Server nach einer Neuinstallation oder um seinen Schlüssel bei der nächsten Verbindung zu prüfen.',
  vncKnownServersEmpty: 'Kein VNC-Server gespeichert',
  vncKnownServersRemoved: 'VNC-Server entfernt',
};
