/**
 * Holds the French errors of file access and transfer over SFTP, FTP and FTPS. The two 10 Mo
 * limits are written into their texts, so a change of limit elsewhere has to be repeated here.
 */
export const errorsFiles = {
  errPathMissing: 'Chemin manquant',
  errResumeNothingToSend:
    'Rien à envoyer : le fichier distant est déjà aussi grand que le fichier local. Relancez le transfert au lieu de le reprendre.',
  errFileTooLarge: 'Fichier trop volumineux (> 10 Mo) - utilisez le transfert SFTP',
  // The text says that the channel has closed and advises another try, so it suits a passing
  // failure. A server without SFTP has its own message, where trying again would not help.
  errCannotGetSFTPChannel: (sessionId: string) =>
    `Le canal SFTP de la session ${sessionId} s'est fermé. Réessayez.`,
  errFTPSessionNotFound: (sessionId: string) => `Session FTP ${sessionId} introuvable`,
  // Takes the path only, with no word on which side it was looked for, so it can serve local and
  // remote files.
  errFileNotFound: (path: string) => `Fichier introuvable : ${path}`,
  errSftpChannelLost: "Connexion SFTP perdue avant la fin de l'opération",
  errSftpSubsystemMissing:
    "Ce serveur ne propose pas SFTP : le terminal fonctionne, mais pas l'explorateur de fichiers.",
  errFtpsIdentityRejected:
    "Connexion FTPS interrompue : l'identité du serveur n'a pas été confirmée. Aucun identifiant n'a été envoyé.",
  errFtpsDataIdentity:
    'Transfert interrompu : la connexion de données FTPS ne présente pas le certificat du serveur.',
  errSftpSpecialFile: 'Rien à télécharger : socket, tube nommé ou périphérique, pas un fichier.',
  errPathNullByte: 'Le chemin ne peut pas contenir de caractères null',
  errPathTraversal: 'Traversal de chemin non autorisée',
  errSftpContentTooLarge: 'Contenu trop volumineux (max 10 Mo)',
};

export type ErrorsFilesTexts = typeof errorsFiles;
