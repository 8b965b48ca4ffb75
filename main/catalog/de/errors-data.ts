/*
 * Collects the German messages for importing and exporting data, for encrypted files and for
 * iCloud synchronisation. All but one are constants that the caller selects by key.
 */
import type { ErrorsDataTexts } from '../fr/errors-data.ts';

/**
 * The passphrase message names two causes, a wrong passphrase or a damaged file, and should keep
 * both. The iCloud account entries separate no account, restricted, temporarily unavailable and
 * unknown, because the user can act on some of them but not on others.
 */
export const errorsData: ErrorsDataTexts = {
  errInvalidImportFileContent: 'Ungültige Importdatei: Inhalt nicht erkannt. Es wurde nichts geändert.',
  errUnknownFormatOrNoProfile: 'Format nicht erkannt oder kein Profil gefunden',
  errInvalidSnippetFile: 'Ungültige Datei mit Schnellbefehlen',
  errPassphraseRequiredForExport: 'Für den Export mit Passwörtern ist eine Passphrase erforderlich',
  errInvalidImportFileJsonMalformed: 'Ungültige Importdatei: fehlerhaftes JSON',
  errInvalidImportFileFormatVersion: 'Ungültige Importdatei: Format oder Version nicht erkannt',
  errEncryptedFilePassphraseRequired: 'Diese Datei ist verschlüsselt: Passphrase erforderlich',
  errIncorrectPassphraseOrCorruptFile: 'Falsche Passphrase oder beschädigte Datei',
  // Adds the underlying error unchanged after a German lead-in, so that part may be in another
  // language.
  errDecryptionFailed: (error) => `Fehler beim Entschlüsseln: ${error}`,

  errCloudSyncDisabled: 'Synchronisierung ausgeschaltet',
  errCloudSyncInProgress: 'Synchronisierung läuft bereits',
  errCloudSyncTimeout: 'Zeitüberschreitung bei der iCloud-Synchronisierung (nicht abgeschlossen)',
  errCloudAccountNone: 'Auf diesem Mac ist kein iCloud-Konto angemeldet',
  errCloudAccountRestricted: 'iCloud-Konto eingeschränkt',
  errCloudAccountUnavailable: 'iCloud vorübergehend nicht verfügbar',
  errCloudAccountUnknown: 'Der iCloud-Status konnte nicht ermittelt werden',
  errCloudSyncUnsupported: 'iCloud ist auf dieser Plattform nicht verfügbar',
};
