/*
 * Gives the German messages for serial consoles, local terminals, session logs and Telnet, mostly
 * as fixed strings the caller picks by key.
 */
import type { ErrorsTerminalsTexts } from '../fr/errors-terminals.ts';

export const errorsTerminals: ErrorsTerminalsTexts = {
  errSerialInvalidDevice: 'Ungültiges serielles Gerät',
  errSerialInvalidSession: 'Ungültige Sitzung',
  errSerialUnavailable: 'Die serielle Konsole ist auf diesem Rechner nicht verfügbar',
  // The group names are literal system identifiers and must stay untranslated. Logging out and in
  // again is part of the remedy because Linux assigns group membership at login, so a running
  // session doesn't gain it.
  errSerialPermissionLinux: (path) =>
    `Zugriff auf ${path} verweigert. Nehmen Sie Ihr Benutzerkonto in die Gruppe des Ports auf („dialout“ unter Debian, Ubuntu und Fedora, „uucp“ unter Arch) und melden Sie sich dann ab und wieder an.`,
  errLocalTerminalUnavailable: 'Lokales Terminal nicht verfügbar (Mac App Store)',
  errLogFileNotFound: 'Protokolldatei nicht gefunden',
  errSessionLogAlreadyActive: 'Diese Sitzung wird bereits protokolliert',
  errTelnetTimeout: 'Zeitüberschreitung: Der Telnet-Server antwortet nicht',
  errTerminalNotAvailableMas: 'In der Version aus dem Mac App Store gibt es kein lokales Terminal',
  errTelnetConnRefused: 'Verbindung abgelehnt (Telnet-Port geschlossen oder Server nicht erreichbar)',
  errTelnetGeneric: 'Telnet-Verbindungsfehler',
};
