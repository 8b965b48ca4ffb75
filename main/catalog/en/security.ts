/*
 * Supplies the English text for the master password, Touch ID and the system keyring that encrypts
 * saved secrets. The keyring entries cover distinct situations: a keyring responds, none responds,
 * or the master password takes its place. Their sentences tell the user what will or will not be
 * saved, so a change in storage behaviour has to be reflected here.
 */
import type { SecurityTexts } from '../fr/security.ts';

/**
 * Some keys are in French, such as `coffreOuvert`. They are identifiers shared with the type, so
 * only their values are translated.
 */
export const security: SecurityTexts = {
  secMasterPasswordTitle: 'Master password',
  secMasterPasswordDesc:
    'Protect the application with a password on launch. Your credentials are encrypted locally.',
  secMasterPasswordActive: 'Master password active',
  secCurrentPassword: 'Current password',
  secNewPassword: 'New password (to change)',
  secNewPasswordPlaceholder: 'New password',
  secChoosePassword: 'Choose a password',
  secConfirmPasswordPlaceholder: 'Confirm password',
  secChangePassword: 'Change password',
  secDisable: 'Disable',
  secEnableMasterPassword: 'Enable master password',
  // The minimum is passed in so that the message agrees with the check that rejected the password:
  // 8 gives `(min. 8 characters)`.
  secPasswordTooShort: (min) => `Password too short (min. ${min} characters)`,
  secPasswordsMismatch: 'Passwords do not match',
  secMasterPasswordEnabled: 'Master password enabled',
  secCurrentPasswordRequired: 'Enter your current password',
  secMasterPasswordDisabled: 'Master password disabled',
  secPasswordWrong: 'Incorrect password',
  secPasswordChanged: 'Password changed successfully',
  secCurrentPasswordWrong: 'Current password incorrect',
  secOtpPasswordRequired: 'Enter your OTP vault password',

  touchId: 'Touch ID',
  touchIdDesc: 'Require Touch ID before decrypting passwords',
  touchIdRefused: 'Touch ID authentication refused',
  touchIdReasonUi: 'unlock the SSH connection',
  // The `touchIdReason` texts start in lower case and have no full stop because macOS places them
  // inside its own prompt sentence. This one names the server, so the user knows which session
  // they are approving.
  touchIdReasonMcp: (server) => `allow the AI assistant to open a session to ${server}`,
  touchIdReasonAppLock: 'unlock Tolvix',
  touchIdReasonOtpEnable: 'turn on Touch ID for the OTP vault',
  touchIdReasonOtpUnlock: 'unlock the OTP vault',

  trousseauTitre: 'System keyring',
  // Names the keyring in use, for example `(KWallet)`. When none responds, `trousseauAbsent` is
  // the matching text.
  trousseauSur: (keyring) =>
    `Passwords, keys and passphrases are encrypted by the system keyring (${keyring}).`,
  trousseauAbsent:
    'No system keyring is responding. Without a master password, Tolvix saves no password, key or passphrase, and asks for the password each time you connect.',
  trousseauAbsentAide:
    'Turn on the master password below, or unlock a keyring (GNOME Keyring, KeePassXC with Secret Service, or KWallet), then restart Tolvix.',
  coffreOuvert:
    'No system keyring: your secrets are encrypted with the Tolvix master password, and nobody can read them without it.',
  secretSansTrousseauMotDePasse:
    'Without a system keyring or a master password, Tolvix does not save the password and asks for it each time you connect. To save it, turn on the master password in Settings > Security.',
  secretSansTrousseauPassphrase:
    'Without a system keyring or a master password, Tolvix does not save the key passphrase. To save it, turn on the master password in Settings > Security.',
  profilEnregistreSansMotDePasse: 'Connection saved, without its password',
  profilEnregistreSansPassphrase: 'Connection saved, without its key passphrase',
};
