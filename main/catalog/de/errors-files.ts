/*
 * Supplies the German messages for file access and transfers over SFTP, FTP and FTPS, including
 * path checks and size limits. Functions add the session or path concerned; the other entries are
 * constants.
 */
import type { ErrorsFilesTexts } from '../fr/errors-files.ts';

/**
 * The 10 MB limit is written into two of these texts as words, so a new limit means editing both
 * by hand.
 */
export const errorsFiles: ErrorsFilesTexts = {
  errPathMissing: 'Pfad fehlt',
  errResumeNothingToSend:
    'Nichts zu senden: Die Datei auf dem Server ist bereits so groß wie die lokale. Starten Sie die Übertragung neu, statt sie fortzusetzen.',
  errFileTooLarge: 'Datei zu groß (> 10 MB): Verwenden Sie die SFTP-Übertragung',
  // Says the channel was closed and suggests trying again, whereas errSftpSubsystemMissing
  // describes a server without SFTP, where a retry would not help.
  errCannotGetSFTPChannel: (sessionId) =>
    `Der SFTP-Kanal der Sitzung ${sessionId} wurde geschlossen. Versuchen Sie es erneut.`,
  errFTPSessionNotFound: (sessionId) => `FTP-Sitzung ${sessionId} nicht gefunden`,
  errFileNotFound: (path) => `Datei nicht gefunden: ${path}`,
  errSftpChannelLost: 'Die SFTP-Verbindung ging verloren, bevor der Vorgang beendet war',
  errSftpSubsystemMissing:
    'Dieser Server bietet kein SFTP an: Das Terminal funktioniert, der Zugriff auf Dateien nicht.',
  errFtpsIdentityRejected:
    'FTPS-Verbindung abgebrochen: Die Identität des Servers wurde nicht bestätigt. Es wurden keine Anmeldedaten gesendet.',
  errFtpsDataIdentity:
    'Übertragung abgebrochen: Die FTPS-Datenverbindung legt nicht das Zertifikat des Servers vor.',
  errSftpSpecialFile:
    'Nichts herunterzuladen: Das ist ein Socket, eine benannte Pipe oder ein Gerät, keine Datei.',
  errPathNullByte: 'Der Pfad darf keine Nullzeichen enthalten',
  errPathTraversal: 'Der Pfad darf den erlaubten Ordner nicht verlassen',
  errSftpContentTooLarge: 'Inhalt zu groß (höchstens 10 MB)',
};
