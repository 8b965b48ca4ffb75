/**
 * Supplies the French text for managing SSH keys: generating, importing, installing on a host and
 * deleting them, plus the labels for choosing a key or entering a passphrase. Two explanations
 * depend on the platform, because they name the keyring differently on macOS. Other functions take
 * a host name or a number of hosts. They only word a result, so the caller must know the outcome
 * before picking an entry.
 */
export const sshKeys = {
  // The inserted fragment includes its preposition because that changes too: "dans le trousseau de
  // macOS" against "par le trousseau du système".
  keysHelp: (onMac: boolean) =>
    `Générez et gérez vos clés SSH directement dans Tolvix. Les clés privées sont chiffrées ${onMac ? 'dans le trousseau de macOS' : 'par le trousseau du système'} (jamais écrites dans ~/.ssh).`,
  // Here "par le trousseau" is common to both platforms, so only the ending varies, "de macOS" or
  // "du système".
  keysPrivacyNote: (onMac: boolean) =>
    `Les clés privées sont chiffrées sur cet ordinateur par le trousseau ${onMac ? 'de macOS' : 'du système'}, et ne sont jamais transmises à l'interface.`,
  keysEmpty: 'Aucune clé pour le moment',
  keysGenerate: 'Générer une clé',
  keysImport: 'Importer une clé',
  keysName: 'Nom',
  keysNamePlaceholder: 'ex. : serveur-prod',
  keysType: 'Type',
  keysRecommended: 'recommandé',
  keysPrivateKeyPaste: 'Coller la clé privée',
  keysPassphrase: 'Passphrase',
  keysGenerateBtn: 'Générer',
  keysImportBtn: 'Importer',
  keysGenerated: 'Clé générée',
  keysImported: 'Clé importée',
  keysImportError: "Échec de l'import (clé invalide ou passphrase requise)",
  keysDefaultImportedName: 'Clé importée',
  keysCopyPublic: 'Copier la clé publique',
  keysCopied: 'Clé publique copiée',
  keysDeploy: 'Installer sur un hôte',
  keysDeployNoSession: "Ouvrez d'abord une session SSH : la clé s'installe par une connexion existante.",
  // A new installation has its own text, so that repeating the action on a host that has the key
  // can be reported with keysDeployAlready instead.
  keysDeployed: (host: string) => `Clé installée sur ${host}`,
  keysDeployAlready: (host: string) => `Clé déjà présente sur ${host}`,
  keysDeployError: "La clé n'a pas pu être installée",
  // The s is added from 2 upwards: 1 gives "1 hôte" and 4 gives "4 hôtes".
  keysUsageCount: (hosts: number) => `${hosts} hôte${hosts > 1 ? 's' : ''}`,
  keysUsedByHostsTitle: 'Hôtes qui utilisent cette clé',
  keysPassphraseProtectedTitle: 'Protégée par une passphrase',
  // Chooses between whole sentences because several words change together: 2 ends with "ces
  // connexions ne fonctionneront plus", 1 with "cette connexion ne fonctionnera plus". The count
  // should be taken just before asking, as it tells the user what the deletion will break.
  keysDeleteConfirm: (hosts: number) =>
    hosts > 1
      ? `Cette clé est utilisée par ${hosts} hôtes. Une fois la clé supprimée, ces connexions ne fonctionneront plus. Continuer ?`
      : `Cette clé est utilisée par ${hosts} hôte. Une fois la clé supprimée, cette connexion ne fonctionnera plus. Continuer ?`,
  fingerprintUnavailable: 'empreinte indisponible (clé protégée)',

  sshKeyLabel: 'Clé SSH',
  privateKey: 'Clé privée',
  keySourceLocalFile: 'Fichier local…',
  managedKeysLabel: 'Clés gérées',
  managedKeyInfo: 'Cette clé est gérée par Tolvix, dans Réglages > Clés SSH.',
  managedKeyHint: 'Vous pouvez aussi confier une clé à Tolvix, dans Réglages > Clés SSH.',
  selectPrivateKey: 'Sélectionner une clé privée',
  sshKeysFilter: 'Clés SSH',
  keyFileAccessible: 'Fichier de clé accessible',
  keyFileInaccessible: 'Fichier de clé inaccessible',
  keyFileInaccessibleWarning:
    'Tolvix ne peut pas lire ce fichier : sélectionnez-le à nouveau avec « Parcourir ».',
  keyAddToManaged: 'Ajouter aux clés gérées',
  // The key's name, or the error, stands beside these two.
  keyAddedToManaged: (_keyName: string) => 'Clé ajoutée aux clés gérées',
  // The argument is accepted but not printed, as its leading underscore marks. Keeping it
  // preserves the signature in SshKeysTexts, so callers still pass the error and another object of
  // that type may print it.
  keyImportFailed: (_error: string) => "La clé n'a pas pu être importée",

  passphrase: 'Passphrase',
  passphraseConfirm: 'Confirmer la passphrase',
  passphraseMinChars: '(8 caractères au moins)',
  passphraseProtected: 'Clé protégée par une passphrase',
  passphraseStoredPlaceholder: '(passphrase enregistrée)',
  passphraseEnter: 'Saisir la passphrase',
};
export type SshKeysTexts = typeof sshKeys;
