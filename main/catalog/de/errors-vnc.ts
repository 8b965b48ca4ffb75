/*
 * Provides the German messages for VNC sessions, from starting the local proxy through version and
 * VeNCrypt negotiation to sign-in and certificate confirmation. Entries for similar failures
 * differ in how much the server revealed, so the caller needs to pick the one matching the details
 * it has.
 */
import type { ErrorsVncTexts } from '../fr/errors-vnc.ts';

export const errorsVnc: ErrorsVncTexts = {
  errVncProfileNotFound: 'VNC-Profil nicht gefunden',
  errVncProxyPortDetermined: 'Der Port des VNC-Proxys konnte nicht ermittelt werden',
  errVncConnectionRefused:
    'Der Server hat die Verbindung abgelehnt (Port geschlossen oder VNC ausgeschaltet)',
  errVncTimeout: 'Zeitüberschreitung: Der Server antwortet nicht',
  errVncUnknown: 'Unbekannter VNC-Verbindungsfehler',
  errVncProxyStartFailed: (error) => `Der VNC-Proxy konnte nicht gestartet werden: ${error}`,
  errVncUnsupportedVersion: (version) => `Nicht unterstützte Version des VNC-Protokolls: ${version}`,
  errVncNotAVncServer: 'Dieser Port antwortet nicht wie ein VNC-Server',
  // The version stands in brackets at the end, so the sentence still reads well whatever format
  // the value has.
  errVncVencryptVersion: (version) =>
    `Dieser Server spricht eine VeNCrypt-Version, die Tolvix nicht kennt (${version}).`,
  errVncVencryptRejected: 'Der Server hat die VeNCrypt-Aushandlung abgelehnt.',
  errVncSubtypeRejected:
    'Der Server hat das von Tolvix angebotene verschlüsselte Anmeldeverfahren abgelehnt.',
  errVncBridgeUsernameRequired:
    'Dieser Server verlangt neben dem Passwort auch einen Benutzernamen. Tragen Sie ihn im Profil ein.',
  errVncBridgePasswordRequired: 'Dieser Server verlangt ein Passwort. Tragen Sie es im Profil ein.',
  errVncCredentialsTooLong: 'Benutzername oder Passwort zu lang: Dieser Server begrenzt sie auf 255 Byte.',
  errVncCertificateRefused: 'Verbindung abgebrochen: Das Serverzertifikat wurde nicht bestätigt.',
  errVncAuthFailed: 'Der Server hat diese Anmeldedaten abgelehnt.',
  // Variant of errVncAuthFailed for a server that sends an explanation. The reason is the server's
  // own text and isn't translated.
  errVncAuthFailedReason: (reason) => `Der Server hat diese Anmeldedaten abgelehnt: ${reason}`,
  // "ein Anmeldeverfahren" stays singular whatever methods contains; several names need their
  // separators already in the value.
  errVncNoUsableSubtype: (methods) =>
    `Dieser Server akzeptiert nur ein Anmeldeverfahren, das Tolvix nicht unterstützt (${methods}).`,
  errVncHandshakeIncomplete: 'Der VNC-Server hat die Verbindung während der Aushandlung geschlossen',
  errVncSessionNotFound: 'VNC-Sitzung nicht gefunden',
  // Tells the user that the credentials are withheld and that the change has to be made on the
  // server; method names the refused scheme.
  errVncCleartextOnly: (method) =>
    `Dieser Server akzeptiert nur ein Verfahren, das Benutzername und Passwort unverschlüsselt über das Netzwerk senden würde (${method}). Tolvix überträgt sie so nicht: Auf dem Server muss ein anderes Anmeldeverfahren eingeschaltet werden.`,
};
