/*
 * Holds the English messages for stored passwords, the OTP vault, Touch ID, the system keyring and
 * the master password. Two entries take a number; the rest are fixed text.
 */
import type { ErrorsSecretsTexts } from '../fr/errors-secrets.ts';

/**
 * The range of 8 to 128 characters is written into errPasswordLength and errPasswordsLength, so
 * both have to change with the rule. errMasterPasswordMinLength receives its minimum instead.
 */
export const errorsSecrets: ErrorsSecretsTexts = {
  errOtpSecretInvalid:
    'Invalid secret: it can only contain the letters A to Z and the digits 2 to 7. Check that an O was not typed as a 0, or an I as a 1.',
  errCredentialSaveFailed: 'The password could not be saved. Check the available disk space.',
  errTrousseauIndisponible:
    'No system keyring on this computer, and the master password is not enabled, so nothing was saved. Enable the master password (Settings > Security), which then encrypts secrets, or install a keyring (GNOME Keyring, KeePassXC, KWallet) and restart Tolvix.',
  // Exactly one secret is spelled out as "one saved secret"; 5 gives "5 saved secrets". The
  // refusal holds while secrets are encrypted by the master password and no keyring can take them,
  // so the text offers both ways out: deleting them or installing a keyring.
  errCoffreDesactivation: (secrets) =>
    `The master password encrypts ${secrets === 1 ? 'one saved secret' : `${secrets} saved secrets`} on this computer, and no system keyring can take them over, so it cannot be removed. First delete these passwords, passphrases and keys, or install a keyring and restart Tolvix.`,
  errTouchIdRefused: 'Touch ID authentication failed',
  errTouchIdUnavailable: 'Touch ID unavailable',
  errTouchIdNotSetOtp: 'Touch ID is not set up for the OTP vault',
  errTouchIdKeyInvalid: 'Invalid Touch ID key: reconfiguration required',
  errInvalidPassword: 'Invalid password',
  errPasswordLength: 'Invalid password (8 to 128 characters)',
  errPasswordsLength: 'Invalid passwords (8 to 128 characters)',
  errWrongPassword: 'Incorrect password',
  errOldPasswordWrong: 'Incorrect current password',
  errVaultExists: 'A vault already exists',
  errVaultLocked: 'Vault locked',
  errVaultLockedOrMissing: 'Vault locked or missing',
  errTokenNotFoundOrLocked: 'Token not found or vault locked',
  errAppLocked: 'Tolvix is locked. Unlock the app to continue.',
  errApiKeyStoreFailed: 'Failed to store the API key',
  errAppLockEnableFailed: 'Unable to enable the master password',
  errCurrentPasswordWrong: 'Current password incorrect',
  // States only a lower bound, taken from the caller: 12 gives "minimum 12 characters".
  errMasterPasswordMinLength: (minimum) => `Invalid password (minimum ${minimum} characters)`,
  errTokenNotFound: 'Token not found',
};
