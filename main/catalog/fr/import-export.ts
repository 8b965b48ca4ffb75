/**
 * Contains the French texts for exporting profiles to a file and for importing them from a file,
 * an SSH configuration or another tool. The wording separates merging, which adds to the existing
 * profiles, from replacing, which deletes them first. Limits such as the 8 characters of a
 * passphrase are only stated here, not enforced. The functions build the reports that depend on
 * names or counts.
 */
export const importExport = {
  exportProfiles: 'Exporter les profils',
  exportDesc: 'Enregistre vos profils et vos comptes dans un fichier',
  exportWithoutPasswords: 'Sans les mots de passe',
  exportWithPasswords: 'Avec les mots de passe (chiffré)',
  exportToFile: 'Exporter dans un fichier…',
  exportKeysIncluded: 'Les clés SSH gérées de ces profils sont incluses, avec leur passphrase.',
  exportIncludeOTP: 'Inclure le coffre OTP',
  exportIncludeOTPDesc: 'chiffrement requis',
  exportPlainWarning:
    "Fichier non chiffré : les adresses de vos serveurs et les noms d'utilisateur y sont lisibles par tous.",
  exportIncludeSettings: 'Inclure les réglages',
  exportSettingsRestored: 'Réglages restaurés.',
  exportEncryptionDesc: "AES-256-GCM + scrypt : une passphrase est demandée à l'import",
  exportPassphraseRequired: 'Saisissez une passphrase',
  exportPassphrasesMismatch: 'Les passphrases ne correspondent pas',
  exportPassphraseTooShort: 'La passphrase doit contenir au moins 8 caractères',
  exportSuccessEncrypted: 'Profils exportés dans un fichier chiffré.',
  exportSuccessPlain: 'Profils exportés, sans les mots de passe.',
  exporting: 'Export en cours…',
  importProfiles: 'Importer des profils',
  importFromFile: 'Choisir un fichier .tolvix…',
  importOtpVaultConflictTitle: 'Coffre OTP déjà présent',
  importOtpVaultConflictMessage: 'Ce fichier contient un coffre OTP, et cet ordinateur a déjà le sien.',
  importOtpVaultConflictDetail:
    "Les profils sont importés dans les deux cas.\nSi vous remplacez le coffre, ses jetons actuels disparaissent et il s'ouvre ensuite avec le mot de passe du coffre exporté. Une copie de l'ancien reste dans le dossier de données : otp-vault.json.bak.",
  importOtpVaultKeep: 'Garder mon coffre actuel',
  importOtpVaultReplace: 'Remplacer par celui du fichier',
  importOtpVaultUnreadable:
    "Coffre OTP non restauré : celui du fichier est illisible, endommagé ou vide. Le coffre de cet ordinateur n'a pas été modifié.",
  // Takes the names already joined, for example 'prod, backup', and places them before the advice
  // to check the profiles concerned.
  importManagedKeysUnreadable: (keyNames: string) =>
    `Clés SSH non restaurées, leur contenu est illisible : ${keyNames}. Vérifiez la clé des profils qui s'en servent.`,
  importMerge: 'Fusionner',
  importReplace: 'Tout remplacer',
  importSSHConfig: 'Importer ~/.ssh/config',
  importMergeDesc: 'Ajoute les profils du fichier à ceux déjà présents',
  importReplaceDesc: "Supprime tous les profils existants avant l'import : irréversible",
  importFileEncryptedPrompt: 'Ce fichier est chiffré. Saisissez sa passphrase.',
  importFileDescription: "Restaure les profils et les comptes d'un fichier exporté par Tolvix.",
  importExternalTitle: 'Importer depuis un autre outil',
  // French uses the singular for 0 as well as 1, hence the test > 1: 0 gives « 0 profil importé. »
  // and 3 gives « 3 profils importés. ».
  importExternalSuccess: (profiles: number) =>
    `${profiles} profil${profiles > 1 ? 's' : ''} importé${profiles > 1 ? 's' : ''}.`,
  // Uses two whole sentences because the possessive changes along with the noun and participle: «
  // son protocole » for 1 session, « leur protocole » for 2.
  importExternalSkipped: (sessions: number) =>
    sessions > 1
      ? `${sessions} sessions ignorées : leur protocole n'est pas pris en charge.`
      : `${sessions} session ignorée : son protocole n'est pas pris en charge.`,
  importExternalLoading: 'Import en cours…',
  importExternalChooseFile: 'Choisir un fichier',
  importExternalModeLabel: "Mode d'import :",
  importExternalModeDesc: 'se choisit plus haut',
  // Each noun follows its own count, but the participle stays plural because it agrees with both
  // nouns together: 1 and 1 give « 1 profil et 1 compte importés. ».
  importSuccess: (profiles: number, accounts: number) =>
    `${profiles} profil${profiles > 1 ? 's' : ''} et ${accounts} compte${accounts > 1 ? 's' : ''} importés.`,
  importCommandesNonRestaurees: "Les commandes rapides du fichier n'ont pas été restaurées.",
  importing: 'Import en cours…',
  decryptBtn: 'Déchiffrer',
};

export type ImportExportTexts = typeof importExport;
