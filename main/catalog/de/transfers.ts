/*
 * Supplies the German texts for the file manager and its transfers, from choosing a folder and
 * dropping files to resolving name conflicts and following the queue. Most of the counting entries
 * choose between two complete sentences instead of adding a plural ending, because the German verb
 * changes with the number too. The caller therefore passes just the count.
 */
import type { TransfersTexts } from '../fr/transfers.ts';

export const transfers: TransfersTexts = {
  fmLocal: 'Lokal',
  fmRemote: 'Server',
  fmUpload: 'Auf den Server hochladen',
  fmDownload: 'Auf diesen Computer herunterladen',
  fileManagerPathPlaceholder: 'Ordnerpfad',
  fmChooseFolder: 'Ordner auswählen',
  fmLocalAccessNeeded: 'Zugriff auf den lokalen Ordner erforderlich (Sandbox). Wählen Sie einen Startordner.',
  fmDropOnServerPane: 'Um Dateien hochzuladen, legen Sie sie im Bereich „Server“ ab.',
  sftpDropHere: 'Zum Hochladen hier ablegen',
  // Above 1 the figure is shown, as in "3 Übertragungen werden vorbereitet…"; otherwise the
  // singular sentence appears without a number.
  fmPreparingTransfers: (transfers) =>
    transfers > 1 ? `${transfers} Übertragungen werden vorbereitet…` : 'Übertragung wird vorbereitet…',

  sftpUploadConflictTitle: 'Vorhandene Dateien',
  // Noun and verb change together: 2 gives "2 Dateien sind", 1 gives "1 Datei ist". The download
  // counterpart below names the local folder instead of the server, so the two cannot be swapped.
  sftpUploadConflictDesc: (files) =>
    files > 1
      ? `${files} Dateien sind auf dem Server bereits vorhanden.`
      : `${files} Datei ist auf dem Server bereits vorhanden.`,
  fmDownloadConflictDesc: (files) =>
    files > 1
      ? `${files} Dateien sind im lokalen Ordner bereits vorhanden.`
      : `${files} Datei ist im lokalen Ordner bereits vorhanden.`,
  // One sentence covers two kinds of clash: a name already taken at the destination, and a name
  // used twice within the selection itself. It can therefore apply even when the destination holds
  // no such file.
  sftpConflictDescSameName: (files) =>
    files > 1
      ? `${files} Dateien haben einen Namen, der am Ziel oder in dieser Auswahl schon vergeben ist.`
      : `${files} Datei hat einen Namen, der am Ziel oder in dieser Auswahl schon vergeben ist.`,
  sftpUploadReplace: 'Vorhandene Dateien ersetzen',
  sftpUploadDuplicate: 'Beide behalten (mit -copy im Namen)',
  sftpUploadSkipExisting: 'Vorhandene Dateien überspringen',
  sftpUploadSkipped: 'Vorhandene Dateien übersprungen',
  sftpUploadRemoveFromBatch: 'Diese Datei nicht hochladen',
  fmDownloadRemoveFromBatch: 'Diese Datei nicht herunterladen',

  // Only the first error is quoted; the others show up just in the count. The reason is appended
  // as received, so any translation has to happen before the call.
  fmTransferFailures: (failures, firstReason) =>
    `${failures} Übertragungen wurden nicht gestartet. Erster Fehler: ${firstReason}`,
  // The pronoun after the colon follows the noun as well: "Elemente … Sie lassen", but "Element …
  // Es lässt".
  fmTransferSkipped: (items) =>
    items > 1
      ? `${items} Elemente ausgelassen: Sie lassen sich nicht übertragen`
      : `${items} Element ausgelassen: Es lässt sich nicht übertragen`,
  sftpFolderDownloadSkipped: (items) =>
    items > 1
      ? `${items} Elemente wurden nicht heruntergeladen`
      : `${items} Element wurde nicht heruntergeladen`,
  sftpDropUnreadable: (items) =>
    items > 1
      ? `${items} Elemente konnten nicht gelesen werden`
      : `${items} Element konnte nicht gelesen werden`,
  // Only the first sentence differs between the branches. The second can stay the same because
  // "sie" stands for the plural "Dateien" as well as for the feminine singular "Datei".
  sftpUploadNoLocalPath: (files) =>
    files > 1
      ? `${files} Dateien sind nicht auf diesem Datenträger gespeichert. Speichern Sie sie in einem Ordner und legen Sie sie erneut ab.`
      : `${files} Datei ist nicht auf diesem Datenträger gespeichert. Speichern Sie sie in einem Ordner und legen Sie sie erneut ab.`,

  transferQueue: 'Dateiübertragungen',
  transferQueueHeader: (active) => `Übertragungen (${active} aktiv)`,
  transferClearCompleted: 'Liste leeren',
  transferCancel: 'Übertragung abbrechen',
  transferQueued: 'In der Warteschlange',
  transferComplete: 'Abgeschlossen',
  transferFailed: 'Fehlgeschlagen',
  transferRemaining: 'verbleibend',
  sftpResume: 'Fortsetzen',
  sftpRestart: 'Neu beginnen',

  sftpSaveFileDialogTitle: 'Datei speichern',
  sftpDestinationFolderDialogTitle: 'Zielordner',
};
