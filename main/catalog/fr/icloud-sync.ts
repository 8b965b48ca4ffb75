/**
 * Provides the French texts for the iCloud sync settings: the explanation, the account states, the
 * last sync and the warnings about large keys. They are all fixed strings, so nothing is computed
 * here. The 2560-byte keychain limit is written out in two of them, the general description and
 * the one for a single profile, and both have to change together.
 */
export const icloudSync = {
  syncHelp:
    "Vos profils, comptes et secrets sont synchronisés entre vos Mac, iPhone et iPad grâce au compte iCloud déjà connecté sur ce Mac. Il n'y a aucun identifiant à saisir.",
  syncEnable: 'Activer la synchronisation iCloud',
  syncEnableDesc:
    "Les profils passent par votre base de données iCloud privée ; les mots de passe, passphrases et clés privées par le trousseau iCloud, chiffré de bout en bout. Aucun serveur de Kastimbra n'intervient.",
  syncAccountLabel: 'Compte iCloud',
  syncAccountAvailable: 'Connecté',
  syncAccountNoAccount: 'Aucun compte iCloud sur ce Mac',
  syncAccountRestricted: 'Restreint',
  syncAccountUnavailable: 'Temporairement indisponible',
  syncAccountUnknown: 'Inconnu',
  syncLast: 'Dernière synchronisation',
  syncNever: 'Jamais',
  syncErrorLabel: 'Erreur',
  syncKeysTooLarge: 'Clé privée non synchronisée, trop volumineuse',
  syncKeysTooLargeDesc:
    "Une clé de plus de 2560 octets ne passe pas par le trousseau iCloud : c'est le cas des clés RSA de 3072 et 4096 bits. Ces profils arrivent sur vos autres appareils sans leur clé ; rien ne change sur ce Mac. Les clés Ed25519, ECDSA et RSA de 2048 bits sont synchronisées.",
  syncKeyTooLargeProfileDesc:
    'La clé de ce profil dépasse les 2560 octets que permet le trousseau iCloud : le profil arrive sur vos autres appareils sans elle. Rien ne change sur ce Mac.',
  syncNowBtn: 'Synchroniser maintenant',
  syncing: 'Synchronisation…',
  syncPrivacyNote:
    "Vos données restent dans votre iCloud privé, chiffrées par Apple. Kastimbra n'y a pas accès, ne conserve aucune donnée, n'exploite aucun serveur et ne demande aucune inscription.",
};

/**
 * Derived from the object, so a key added or renamed above changes the type at once. Values have
 * the type string rather than the exact French words, which lets a translation use it.
 */
export type IcloudSyncTexts = typeof icloudSync;
