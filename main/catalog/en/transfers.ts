/*
 * Supplies the English wording for the file manager and the transfer queue, from choosing files
 * and settling name conflicts to progress, skipped items and failures. The functions take raw
 * counts and mostly switch whole sentences at 2, since the verb and pronoun change along with the
 * noun. Uploads, downloads and same-name clashes have separate conflict texts because each names a
 * different location.
 */
import type { TransfersTexts } from '../fr/transfers.ts';

export const transfers: TransfersTexts = {
  fmLocal: 'Local',
  fmRemote: 'Server',
  fmUpload: 'Upload to server',
  fmDownload: 'Download to local',
  fileManagerPathPlaceholder: 'Folder path',
  fmChooseFolder: 'Choose a folder',
  fmLocalAccessNeeded: 'Local folder access required (sandbox). Choose a starting folder.',
  fmDropOnServerPane: 'To upload files, drop them on the Server pane.',
  sftpDropHere: 'Drop here to upload',
  // A single transfer drops the number: 1 gives "Preparing transfer…", 4 gives "Preparing 4
  // transfers…".
  fmPreparingTransfers: (transfers) =>
    transfers > 1 ? `Preparing ${transfers} transfers…` : 'Preparing transfer…',

  sftpUploadConflictTitle: 'Existing files',
  sftpUploadConflictDesc: (files) =>
    files > 1 ? `${files} files already exist on the server.` : `${files} file already exists on the server.`,
  fmDownloadConflictDesc: (files) =>
    files > 1
      ? `${files} files already exist in the local folder.`
      : `${files} file already exists in the local folder.`,
  // Covers two sources of conflict at once: a name already present at the destination, and two
  // chosen items that share a name.
  sftpConflictDescSameName: (files) =>
    files > 1
      ? `${files} files have a name that is already taken, at the destination or in this selection.`
      : `${files} file has a name that is already taken, at the destination or in this selection.`,
  sftpUploadReplace: 'Replace existing files',
  sftpUploadDuplicate: 'Keep both (rename as -copy)',
  sftpUploadSkipExisting: 'Skip existing files',
  sftpUploadSkipped: 'Existing files skipped',
  sftpUploadRemoveFromBatch: 'Do not upload this file',
  fmDownloadRemoveFromBatch: 'Do not download this file',

  // Quotes one reason whatever the number of failures, which keeps the message short. The wording
  // is plural, so it reads correctly from two failures upwards.
  fmTransferFailures: (failures, firstReason) =>
    `${failures} transfers did not start. First error: ${firstReason}`,
  // Two full sentences are needed because "they" and "it" change with the count, not just the
  // noun.
  fmTransferSkipped: (items) =>
    items > 1
      ? `${items} items skipped: they cannot be transferred`
      : `${items} item skipped: it cannot be transferred`,
  sftpFolderDownloadSkipped: (items) =>
    items > 1 ? `${items} items were not downloaded` : `${items} item was not downloaded`,
  // Here only the noun varies, as "could not be read" fits both forms, so a suffix is enough.
  sftpDropUnreadable: (items) => `${items} item${items > 1 ? 's' : ''} could not be read`,
  sftpUploadNoLocalPath: (files) =>
    files > 1
      ? `${files} files are not saved on this disk. Save them to a folder, then drop them again.`
      : `${files} file is not saved on this disk. Save it to a folder, then drop it again.`,

  transferQueue: 'File transfers',
  // Counts active transfers only; the header stays the same at zero, as "Transfers (0 active)".
  transferQueueHeader: (active) => `Transfers (${active} active)`,
  transferClearCompleted: 'Clear list',
  transferCancel: 'Cancel transfer',
  transferQueued: 'Queued',
  transferComplete: 'Complete',
  transferFailed: 'Failed',
  transferRemaining: 'remaining',
  sftpResume: 'Resume',
  sftpRestart: 'Restart',

  sftpSaveFileDialogTitle: 'Save file',
  sftpDestinationFolderDialogTitle: 'Destination folder',
};
