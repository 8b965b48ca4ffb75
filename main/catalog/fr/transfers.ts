/**
 * Supplies the French text for the file manager and the transfer queue: choosing folders,
 * resolving name conflicts, reporting skipped items and following progress. Conflict messages
 * differ by direction, and the caller picks one before offering to replace, duplicate or skip. The
 * counting functions choose whole sentences, because verbs and pronouns change along with the
 * noun. They only format the numbers received.
 */
export const transfers = {
  fmLocal: 'Local',
  fmRemote: 'Serveur',
  fmUpload: 'Envoyer vers le serveur',
  fmDownload: 'Télécharger en local',
  fileManagerPathPlaceholder: 'Chemin du dossier',
  fmChooseFolder: 'Choisir un dossier',
  fmLocalAccessNeeded: 'Accès au dossier local requis (bac à sable). Choisissez un dossier de départ.',
  fmDropOnServerPane: 'Pour envoyer des fichiers, déposez-les sur le volet Serveur.',
  sftpDropHere: 'Déposez ici pour envoyer',
  // The singular leaves the number out: 4 gives "Préparation de 4 transferts…", 1 gives
  // "Préparation du transfert…".
  fmPreparingTransfers: (transfers: number) =>
    transfers > 1 ? `Préparation de ${transfers} transferts…` : 'Préparation du transfert…',

  sftpUploadConflictTitle: 'Fichiers existants',
  // For uploads, where the existing files are on the server; fmDownloadConflictDesc is its
  // counterpart for the local folder.
  sftpUploadConflictDesc: (files: number) =>
    files > 1
      ? `${files} fichiers existent déjà sur le serveur.`
      : `${files} fichier existe déjà sur le serveur.`,
  fmDownloadConflictDesc: (files: number) =>
    files > 1
      ? `${files} fichiers existent déjà dans le dossier local.`
      : `${files} fichier existe déjà dans le dossier local.`,
  // Names neither side, because the clash may also be between two items of the same selection.
  sftpConflictDescSameName: (files: number) =>
    files > 1
      ? `${files} fichiers portent un nom déjà pris, à destination ou dans cette sélection.`
      : `${files} fichier porte un nom déjà pris, à destination ou dans cette sélection.`,
  sftpUploadReplace: 'Remplacer les fichiers existants',
  sftpUploadDuplicate: 'Garder les deux (renommer avec -copy)',
  sftpUploadSkipExisting: 'Ignorer les fichiers existants',
  sftpUploadSkipped: 'Fichiers existants ignorés',
  sftpUploadRemoveFromBatch: 'Ne pas envoyer ce fichier',
  fmDownloadRemoveFromBatch: 'Ne pas télécharger ce fichier',

  // Worded in the plural only, so it suits two failures or more. The reason is printed as
  // received, with no full stop added: (3, "accès refusé") ends with "Première erreur : accès
  // refusé".
  fmTransferFailures: (failures: number, firstReason: string) =>
    `${failures} transferts n'ont pas démarré. Première erreur : ${firstReason}`,
  // The second half has to agree as well: "ils ne peuvent pas être transférés" for 2, "il ne peut
  // pas être transféré" for 1.
  fmTransferSkipped: (items: number) =>
    items > 1
      ? `${items} éléments laissés de côté : ils ne peuvent pas être transférés`
      : `${items} élément laissé de côté : il ne peut pas être transféré`,
  sftpFolderDownloadSkipped: (items: number) =>
    items > 1 ? `${items} éléments n'ont pas été téléchargés` : `${items} élément n'a pas été téléchargé`,
  sftpDropUnreadable: (items: number) =>
    items > 1 ? `${items} éléments n'ont pas pu être lus` : `${items} élément n'a pas pu être lu`,
  // The advice changes with the count too, from "Enregistrez-les" to "Enregistrez-le", so a new
  // wording must be edited in both branches.
  sftpUploadNoLocalPath: (files: number) =>
    files > 1
      ? `${files} fichiers ne sont pas enregistrés sur ce disque. Enregistrez-les dans un dossier, puis déposez-les à nouveau.`
      : `${files} fichier n'est pas enregistré sur ce disque. Enregistrez-le dans un dossier, puis déposez-le à nouveau.`,

  transferQueue: 'Transferts de fichiers',
  // Takes the number of running transfers, not the length of the list: 2 gives "Transferts (2 en
  // cours)".
  transferQueueHeader: (active: number) => `Transferts (${active} en cours)`,
  transferClearCompleted: 'Vider la liste',
  transferCancel: 'Annuler le transfert',
  transferQueued: 'En attente',
  transferComplete: 'Terminé',
  transferFailed: 'Échec',
  // Follows a duration: "3 min avant la fin".
  transferRemaining: 'avant la fin',
  sftpResume: 'Reprendre',
  sftpRestart: 'Recommencer',

  sftpSaveFileDialogTitle: 'Enregistrer le fichier',
  sftpDestinationFolderDialogTitle: 'Dossier de destination',
};
export type TransfersTexts = typeof transfers;
