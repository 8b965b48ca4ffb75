/*
 * Contains the German text for the master password, Touch ID and the system keyring, including
 * what is shown when no keyring answers. The keyring messages form alternatives: one describes
 * encryption by the keyring, another encryption by the master password, and others explain why a
 * password or passphrase is not saved. Choosing between them is left to the caller, as nothing
 * here checks the state of the system.
 */
import type { SecurityTexts } from '../fr/security.ts';

export const security: SecurityTexts = {
  secMasterPasswordTitle: 'Master-Passwort',
  secMasterPasswordDesc:
    'Schützen Sie die App beim Start mit einem Passwort. Ihre Anmeldedaten werden lokal verschlüsselt.',
  secMasterPasswordActive: 'Master-Passwort aktiv',
  secCurrentPassword: 'Aktuelles Passwort',
  secNewPassword: 'Neues Passwort (zum Ändern)',
  secNewPasswordPlaceholder: 'Neues Passwort',
  secChoosePassword: 'Wählen Sie ein Passwort',
  secConfirmPasswordPlaceholder: 'Passwort bestätigen',
  secChangePassword: 'Passwort ändern',
  secDisable: 'Ausschalten',
  secEnableMasterPassword: 'Master-Passwort einschalten',
  // The minimum is passed in, so the message follows whatever limit the caller enforces: 8 gives
  // “mindestens 8 Zeichen”.
  secPasswordTooShort: (min) => `Passwort zu kurz (mindestens ${min} Zeichen)`,
  secPasswordsMismatch: 'Die Passwörter stimmen nicht überein',
  secMasterPasswordEnabled: 'Master-Passwort eingeschaltet',
  secCurrentPasswordRequired: 'Geben Sie Ihr aktuelles Passwort ein',
  secMasterPasswordDisabled: 'Master-Passwort ausgeschaltet',
  secPasswordWrong: 'Falsches Passwort',
  secPasswordChanged: 'Passwort geändert',
  secCurrentPasswordWrong: 'Das aktuelle Passwort ist falsch',
  secOtpPasswordRequired: 'Geben Sie das Passwort Ihres OTP-Tresors ein',

  touchId: 'Touch ID',
  touchIdDesc: 'Touch ID verlangen, bevor Passwörter entschlüsselt werden',
  touchIdRefused: 'Bestätigung mit Touch ID fehlgeschlagen',
  touchIdReasonUi: 'die SSH-Verbindung zu entsperren',
  // Worded as an infinitive clause without a final full stop, like the other Touch ID reasons
  // around it, because the macOS prompt places its own introduction with the app name in front. A
  // complete sentence here would read wrongly in that dialog.
  touchIdReasonMcp: (server) => `dem KI-Assistenten zu erlauben, eine Sitzung auf ${server} zu öffnen`,
  touchIdReasonAppLock: 'Tolvix zu entsperren',
  touchIdReasonOtpEnable: 'Touch ID für den OTP-Tresor einzuschalten',
  touchIdReasonOtpUnlock: 'den OTP-Tresor zu entsperren',

  trousseauTitre: 'Systemschlüsselbund',
  // The argument is the name of the keyring in use, shown in parentheses exactly as given. Call
  // this only when a keyring is available; the entry that follows covers the case where none
  // answers.
  trousseauSur: (keyring) =>
    `Passwörter, Schlüssel und Passphrasen werden vom Systemschlüsselbund (${keyring}) verschlüsselt.`,
  trousseauAbsent:
    'Es antwortet kein Systemschlüsselbund. Ohne Master-Passwort speichert Tolvix weder Passwörter noch Schlüssel oder Passphrasen und fragt bei jeder Verbindung nach dem Passwort.',
  trousseauAbsentAide:
    'Schalten Sie unten das Master-Passwort ein oder entsperren Sie einen Schlüsselbund (GNOME Keyring, KeePassXC mit Secret Service oder KWallet) und starten Sie Tolvix neu.',
  coffreOuvert:
    'Kein Systemschlüsselbund: Ihre Passwörter und Schlüssel sind mit dem Master-Passwort von Tolvix verschlüsselt, und ohne dieses kann sie niemand lesen.',
  secretSansTrousseauMotDePasse:
    'Ohne Systemschlüsselbund und ohne Master-Passwort speichert Tolvix das Passwort nicht, sondern fragt bei jeder Verbindung danach. Um es zu speichern, schalten Sie unter Einstellungen › Sicherheit das Master-Passwort ein.',
  secretSansTrousseauPassphrase:
    'Ohne Systemschlüsselbund und ohne Master-Passwort speichert Tolvix die Passphrase des Schlüssels nicht. Um sie zu speichern, schalten Sie unter Einstellungen › Sicherheit das Master-Passwort ein.',
  profilEnregistreSansMotDePasse: 'Verbindung gespeichert, aber ohne Passwort',
  profilEnregistreSansPassphrase: 'Verbindung gespeichert, aber ohne die Passphrase des Schlüssels',
};
