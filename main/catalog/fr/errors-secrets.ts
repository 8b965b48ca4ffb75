/**
 * Gathers the French errors about secrets: one-time password tokens, the vault, Touch ID, the
 * master password and the system keychain. Some neighbours differ only in what they admit to
 * knowing, such as a locked vault and one that is locked or does not exist, so the choice between
 * them tells the user how much was established. Lengths of 8 to 128 characters are written into
 * two of the texts, and a change of those limits must be made there too.
 */
export const errorsSecrets = {
  errOtpSecretInvalid:
    "Secret invalide : il ne peut contenir que les lettres A à Z et les chiffres 2 à 7. Vérifiez qu'un O n'a pas été tapé comme un 0, ou un I comme un 1.",
  errCredentialSaveFailed: "Le mot de passe n'a pas pu être enregistré. Vérifiez l'espace disque disponible.",
  errTrousseauIndisponible:
    "Aucun trousseau du système sur cet ordinateur, et le mot de passe maître n'est pas activé : rien n'a été enregistré. Activez le mot de passe maître (Paramètres > Sécurité), qui chiffre alors les secrets, ou installez un trousseau (GNOME Keyring, KeePassXC, KWallet) puis relancez Tolvix.",
  // Tests for exactly one, where the plurals elsewhere test for more than one. One secret is
  // spelled out as « un secret enregistré », 5 gives « 5 secrets enregistrés ». The refusal makes
  // sense only with at least one secret, since it asks the user to delete them.
  errCoffreDesactivation: (secrets: number) =>
    `Le mot de passe maître chiffre ${secrets === 1 ? 'un secret enregistré' : `${secrets} secrets enregistrés`} sur cet ordinateur, et aucun trousseau du système ne peut les reprendre : il ne peut pas être retiré. Supprimez d'abord ces mots de passe, phrases et clés, ou installez un trousseau puis relancez Tolvix.`,
  errTouchIdRefused: 'Authentification Touch ID refusée',
  errTouchIdUnavailable: 'Touch ID non disponible',
  errTouchIdNotSetOtp: 'Touch ID non configuré pour le coffre OTP',
  errTouchIdKeyInvalid: 'Clé Touch ID invalide : reconfiguration requise',
  errInvalidPassword: 'Mot de passe invalide',
  errPasswordLength: 'Mot de passe invalide (8 à 128 caractères)',
  errPasswordsLength: 'Mots de passe invalides (8 à 128 caractères)',
  errWrongPassword: 'Mot de passe incorrect',
  errOldPasswordWrong: 'Ancien mot de passe incorrect',
  errVaultExists: 'Un coffre existe déjà',
  errVaultLocked: 'Coffre verrouillé',
  errVaultLockedOrMissing: 'Coffre verrouillé ou inexistant',
  errTokenNotFoundOrLocked: 'Jeton introuvable ou coffre verrouillé',
  errAppLocked: "Tolvix est verrouillé. Déverrouillez l'application pour continuer.",
  errApiKeyStoreFailed: "Échec de l'enregistrement de la clé API",
  errAppLockEnableFailed: "Impossible d'activer le mot de passe maître",
  errCurrentPasswordWrong: 'Mot de passe actuel incorrect',
  // Here the minimum is passed in, so this text follows the caller's rule and states no maximum.
  errMasterPasswordMinLength: (minimum: number) => `Mot de passe invalide (minimum ${minimum} caractères)`,
  errTokenNotFound: 'Jeton introuvable',
};

export type ErrorsSecretsTexts = typeof errorsSecrets;
