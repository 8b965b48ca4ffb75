/*
 * Provides the Spanish texts for the two-pane file manager and the transfer queue: upload and
 * download labels, name conflicts, skipped items and progress states. Messages with a count
 * receive the number and return a whole sentence, because noun, verb and participle must agree in
 * Spanish. Separate entries exist for conflicts on the server, in the local folder and within the
 * selection, so the caller picks the one that matches where the clash is.
 */
import type { TransfersTexts } from '../fr/transfers.ts';

export const transfers: TransfersTexts = {
  fmLocal: 'Local',
  fmRemote: 'Servidor',
  fmUpload: 'Subir al servidor',
  fmDownload: 'Descargar en este ordenador',
  fileManagerPathPlaceholder: 'Ruta de la carpeta',
  fmChooseFolder: 'Elegir una carpeta',
  fmLocalAccessNeeded:
    'Tolvix necesita acceso a la carpeta local (entorno aislado). Elige una carpeta inicial.',
  fmDropOnServerPane: 'Para subir archivos, suéltalos en el panel Servidor.',
  sftpDropHere: 'Suelta aquí para subir',
  // The singular omits the number, so one transfer reads "Preparando la transferencia…" while 3
  // reads "Preparando 3 transferencias…".
  fmPreparingTransfers: (transfers) =>
    transfers > 1 ? `Preparando ${transfers} transferencias…` : 'Preparando la transferencia…',

  sftpUploadConflictTitle: 'Archivos existentes',
  sftpUploadConflictDesc: (files) =>
    files > 1 ? `${files} archivos ya existen en el servidor.` : `${files} archivo ya existe en el servidor.`,
  fmDownloadConflictDesc: (files) =>
    files > 1
      ? `${files} archivos ya existen en la carpeta local.`
      : `${files} archivo ya existe en la carpeta local.`,
  // Covers two causes in one sentence: a name already taken at the destination, or the same name
  // appearing twice in the selection. The count is therefore of files affected, not of files found
  // on the server.
  sftpConflictDescSameName: (files) =>
    files > 1
      ? `${files} archivos tienen un nombre que ya está en uso, en el destino o en esta selección.`
      : `${files} archivo tiene un nombre que ya está en uso, en el destino o en esta selección.`,
  sftpUploadReplace: 'Reemplazar los archivos existentes',
  sftpUploadDuplicate: 'Conservar ambos (con -copy en el nombre)',
  sftpUploadSkipExisting: 'Omitir los archivos existentes',
  sftpUploadSkipped: 'Archivos existentes omitidos',
  sftpUploadRemoveFromBatch: 'No subir este archivo',
  fmDownloadRemoveFromBatch: 'No descargar este archivo',

  // Shows a single reason however many transfers failed, so the message stays short; the caller
  // decides which error counts as the first.
  fmTransferFailures: (failures, firstReason) =>
    `${failures} transferencias no han empezado. Primer error: ${firstReason}`,
  // Three words change with the count, not one: "elementos omitidos" goes with "se pueden",
  // "elemento omitido" with "se puede".
  fmTransferSkipped: (items) =>
    items > 1
      ? `${items} elementos omitidos: no se pueden transferir`
      : `${items} elemento omitido: no se puede transferir`,
  sftpFolderDownloadSkipped: (items) =>
    items > 1 ? `${items} elementos no se han descargado` : `${items} elemento no se ha descargado`,
  sftpDropUnreadable: (items) =>
    items > 1 ? `${items} elementos no se han podido leer` : `${items} elemento no se ha podido leer`,
  // The pronouns also follow the number, "Guárdalos" against "Guárdalo", which is why the two
  // sentences are kept whole instead of sharing parts.
  sftpUploadNoLocalPath: (files) =>
    files > 1
      ? `${files} archivos no están guardados en este disco. Guárdalos en una carpeta y suéltalos de nuevo.`
      : `${files} archivo no está guardado en este disco. Guárdalo en una carpeta y suéltalo de nuevo.`,

  transferQueue: 'Transferencias de archivos',
  transferQueueHeader: (active) => `Transferencias (${active} en curso)`,
  transferClearCompleted: 'Vaciar la lista',
  transferCancel: 'Cancelar la transferencia',
  transferQueued: 'En cola',
  transferComplete: 'Completada',
  transferFailed: 'Fallida',
  transferRemaining: 'para terminar',
  sftpResume: 'Reanudar',
  sftpRestart: 'Empezar de nuevo',

  sftpSaveFileDialogTitle: 'Guardar el archivo',
  sftpDestinationFolderDialogTitle: 'Carpeta de destino',
};
