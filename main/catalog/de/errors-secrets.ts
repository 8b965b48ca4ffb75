/*
 * Supplies the German wording for failures around stored passwords and keys, the master password,
 * Touch ID, the OTP vault and tokens. An entry is a plain string, or an arrow function where the
 * sentence depends on a value. Nothing here decides which message applies: a caller reads a key
 * and, for a function entry, calls it with the value.
 */
import type { ErrorsSecretsTexts } from '../fr/errors-secrets.ts';

/**
 * The annotation lets the compiler check this object against the type declared beside the French
 * texts, and gives the arrow parameters their types.
 */
export const errorsSecrets: ErrorsSecretsTexts = {
  errOtpSecretInvalid:
    'Ungültiger geheimer Schlüssel: Er darf nur die Buchstaben A bis Z und die Ziffern 2 bis 7 enthalten. Prüfen Sie, ob statt eines O eine 0 oder statt eines I eine 1 eingegeben wurde.',
  errCredentialSaveFailed:
    'Das Passwort konnte nicht gespeichert werden. Prüfen Sie den freien Speicherplatz.',
  errTrousseauIndisponible:
    'Auf diesem Computer gibt es keinen Systemschlüsselbund, und das Master-Passwort ist nicht eingeschaltet: Es wurde nichts gespeichert. Schalten Sie das Master-Passwort ein (Einstellungen › Sicherheit), das Passwörter und Schlüssel dann verschlüsselt, oder installieren Sie einen Schlüsselbund (GNOME Keyring, KeePassXC, KWallet) und starten Sie Tolvix neu.',
  // German needs a different article and ending for one item: 1 gives "einen gespeicherten
  // Eintrag", 3 gives "3 gespeicherte Einträge", and 0 takes the plural branch too.
  errCoffreDesactivation: (secrets) =>
    `Das Master-Passwort verschlüsselt ${secrets === 1 ? 'einen gespeicherten Eintrag' : `${secrets} gespeicherte Einträge`} auf diesem Computer, und kein Systemschlüsselbund kann das übernehmen. Deshalb lässt es sich nicht entfernen. Löschen Sie zuerst diese Passwörter, Passphrasen und Schlüssel oder installieren Sie einen Schlüsselbund und starten Sie Tolvix neu.`,
  errTouchIdRefused: 'Bestätigung mit Touch ID fehlgeschlagen',
  errTouchIdUnavailable: 'Touch ID nicht verfügbar',
  errTouchIdNotSetOtp: 'Touch ID ist für den OTP-Tresor nicht eingerichtet',
  errTouchIdKeyInvalid: 'Ungültiger Touch-ID-Schlüssel: Richten Sie Touch ID neu ein',
  errInvalidPassword: 'Ungültiges Passwort',
  errPasswordLength: 'Ungültiges Passwort (8 bis 128 Zeichen)',
  errPasswordsLength: 'Ungültige Passwörter (8 bis 128 Zeichen)',
  errWrongPassword: 'Falsches Passwort',
  errOldPasswordWrong: 'Das bisherige Passwort ist falsch',
  errVaultExists: 'Es gibt bereits einen Tresor',
  errVaultLocked: 'Tresor gesperrt',
  errVaultLockedOrMissing: 'Tresor gesperrt oder nicht vorhanden',
  errTokenNotFoundOrLocked: 'Token nicht gefunden oder Tresor gesperrt',
  errAppLocked: 'Tolvix ist gesperrt. Entsperren Sie die App, um fortzufahren.',
  errApiKeyStoreFailed: 'Der API-Schlüssel konnte nicht gespeichert werden',
  errAppLockEnableFailed: 'Das Master-Passwort konnte nicht eingeschaltet werden',
  errCurrentPasswordWrong: 'Das aktuelle Passwort ist falsch',
  // The limit is passed in, so 12 yields "mindestens 12 Zeichen". errPasswordLength and
  // errPasswordsLength instead spell out 8 to 128 and need editing by hand if that range changes.
  errMasterPasswordMinLength: (minimum) => `Ungültiges Passwort (mindestens ${minimum} Zeichen)`,
  errTokenNotFound: 'Token nicht gefunden',
};
