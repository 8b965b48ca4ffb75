/**
 * Covers the French errors of importing and exporting data, of its encryption, and of iCloud
 * synchronisation. Import failures are told apart by cause (malformed JSON, unknown format or
 * version, passphrase needed), whereas a wrong passphrase and a corrupt file share one text.
 * Nearly everything is a fixed string with no state.
 */
export const errorsData = {
  errInvalidImportFileContent: "Fichier d'import invalide : contenu non reconnu. Rien n'a été modifié.",
  errUnknownFormatOrNoProfile: 'Format non reconnu ou aucun profil trouvé',
  errInvalidSnippetFile: 'Fichier de commandes rapides invalide',
  errPassphraseRequiredForExport: "Passphrase requise pour l'export avec mots de passe",
  errInvalidImportFileJsonMalformed: "Fichier d'import invalide : JSON malformé",
  errInvalidImportFileFormatVersion: "Fichier d'import invalide : format ou version non reconnus",
  errEncryptedFilePassphraseRequired: 'Ce fichier est chiffré : passphrase requise',
  errIncorrectPassphraseOrCorruptFile: 'Passphrase incorrecte ou fichier corrompu',
  // The detail comes last and is inserted as received, so it may be in another language than the
  // sentence before it.
  errDecryptionFailed: (error: string) => `Erreur de déchiffrement : ${error}`,

  errCloudSyncDisabled: 'Synchronisation désactivée',
  errCloudSyncInProgress: 'Synchronisation déjà en cours',
  errCloudSyncTimeout: 'Synchronisation iCloud expirée (opération non terminée)',
  errCloudAccountNone: 'Aucun compte iCloud connecté sur ce Mac',
  errCloudAccountRestricted: 'Compte iCloud restreint',
  errCloudAccountUnavailable: 'iCloud temporairement indisponible',
  errCloudAccountUnknown: 'Statut iCloud indéterminé',
  errCloudSyncUnsupported: "iCloud n'est pas disponible sur cette plateforme",
};

export type ErrorsDataTexts = typeof errorsData;
