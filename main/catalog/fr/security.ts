/**
 * Supplies the French wording for the master password, the Touch ID prompts and the system
 * keyring, as one flat object. Plain entries are read directly, while those that need a runtime
 * value are functions returning the finished sentence. No password is checked and no state is kept
 * here: the caller decides which message fits the situation. The type exported after the object is
 * derived from it, so adding, renaming or removing a key changes that type at once.
 */
export const security = {
  secMasterPasswordTitle: 'Mot de passe maître',
  secMasterPasswordDesc:
    "Protégez l'application par un mot de passe au lancement. Vos identifiants sont chiffrés localement.",
  secMasterPasswordActive: 'Mot de passe maître actif',
  secCurrentPassword: 'Mot de passe actuel',
  secNewPassword: 'Nouveau mot de passe (pour le changer)',
  secNewPasswordPlaceholder: 'Nouveau mot de passe',
  secChoosePassword: 'Choisissez un mot de passe',
  secConfirmPasswordPlaceholder: 'Confirmer le mot de passe',
  secChangePassword: 'Changer le mot de passe',
  secDisable: 'Désactiver',
  secEnableMasterPassword: 'Activer le mot de passe maître',
  // The minimum is passed in, so the length rule lives with the caller and this text can't drift
  // from it: 8 gives "Mot de passe trop court (8 caractères au moins)". The noun is fixed in the
  // plural.
  secPasswordTooShort: (min: number) => `Mot de passe trop court (${min} caractères au moins)`,
  secPasswordsMismatch: 'Les mots de passe ne correspondent pas',
  secMasterPasswordEnabled: 'Mot de passe maître activé',
  secCurrentPasswordRequired: 'Saisissez votre mot de passe actuel',
  secMasterPasswordDisabled: 'Mot de passe maître désactivé',
  secPasswordWrong: 'Mot de passe incorrect',
  secPasswordChanged: 'Mot de passe modifié',
  secCurrentPasswordWrong: 'Mot de passe actuel incorrect',
  secOtpPasswordRequired: 'Saisissez le mot de passe de votre coffre OTP',

  touchId: 'Touch ID',
  touchIdDesc: 'Exiger Touch ID avant de déchiffrer les mots de passe',
  touchIdRefused: 'Authentification Touch ID refusée',
  // These complete the sentence of the system's own prompt.
  touchIdReasonUi: 'déverrouiller la connexion SSH',
  // Starts with a lower-case infinitive and ends without a full stop, because the text before and
  // after it isn't ours. The server name is inserted as received.
  touchIdReasonMcp: (server: string) => `autoriser l'assistant IA à ouvrir une session sur ${server}`,
  touchIdReasonAppLock: 'déverrouiller Tolvix',
  touchIdReasonOtpEnable: 'activer Touch ID pour le coffre OTP',
  touchIdReasonOtpUnlock: 'déverrouiller le coffre OTP',

  trousseauTitre: 'Trousseau du système',
  // The keyring name goes in brackets after a complete phrase, so a label of either gender fits
  // without changing the sentence.
  trousseauSur: (keyring: string) =>
    `Mots de passe, clés et phrases sont chiffrés par le trousseau du système (${keyring}).`,
  trousseauAbsent:
    "Aucun trousseau du système ne répond. Sans mot de passe maître, Tolvix n'enregistre ni mot de passe, ni clé, ni passphrase, et demande le mot de passe à chaque connexion.",
  trousseauAbsentAide:
    'Activez le mot de passe maître ci-dessous, ou déverrouillez un trousseau (GNOME Keyring, KeePassXC avec Secret Service, ou KWallet), puis relancez Tolvix.',
  coffreOuvert:
    'Aucun trousseau du système : vos secrets sont chiffrés par le mot de passe maître de Tolvix, et personne ne peut les lire sans lui.',
  secretSansTrousseauMotDePasse:
    "Sans trousseau du système ni mot de passe maître, Tolvix n'enregistre pas le mot de passe : il le demande à chaque connexion. Pour l'enregistrer, activez le mot de passe maître dans Réglages > Sécurité.",
  secretSansTrousseauPassphrase:
    "Sans trousseau du système ni mot de passe maître, Tolvix n'enregistre pas la passphrase de la clé. Pour l'enregistrer, activez le mot de passe maître dans Réglages > Sécurité.",
  profilEnregistreSansMotDePasse: 'Connexion enregistrée, sans son mot de passe',
  profilEnregistreSansPassphrase: 'Connexion enregistrée, sans la passphrase de sa clé',
};

/**
 * The object isn't declared "as const", so plain entries count as string here and functions keep
 * their parameter types. Another object of this type must have the same keys and compatible
 * functions, but is free to use other words.
 */
export type SecurityTexts = typeof security;
