/*
 * Provides the German texts for exporting profiles to a file and importing them from such a file,
 * an SSH config or another program. Export texts separate encrypted from plain files; import texts
 * separate merging from replacing and cover a clash between two OTP vaults. Functions build the
 * result messages from counts or key names, and the caller supplies those values.
 */
import type { ImportExportTexts } from '../fr/import-export.ts';

/**
 * exportDesc ends at "Endung" without a full stop, leaving the file extension to follow, so a
 * rewording must keep that word last. importOtpVaultConflictDetail contains a \n that splits its
 * two paragraphs, and its file name otp-vault.json.bak is literal.
 */
export const importExport: ImportExportTexts = {
  exportProfiles: 'Profile exportieren',
  exportDesc: 'Speichert Ihre Profile und Konten in einer Datei mit der Endung',
  exportWithoutPasswords: 'Ohne Passwörter',
  exportWithPasswords: 'Mit Passwörtern (verschlüsselt)',
  exportToFile: 'In Datei exportieren…',
  exportKeysIncluded: 'Die verwalteten SSH-Schlüssel dieser Profile sind mit ihren Passphrasen enthalten.',
  exportIncludeOTP: 'OTP-Tresor mitexportieren',
  exportIncludeOTPDesc: 'Verschlüsselung erforderlich',
  exportPlainWarning:
    'Unverschlüsselte Datei: Jeder kann die Adressen Ihrer Server und die Benutzernamen darin lesen.',
  exportIncludeSettings: 'Einstellungen mitexportieren',
  exportSettingsRestored: 'Einstellungen wiederhergestellt.',
  exportEncryptionDesc: 'AES-256-GCM + scrypt: Beim Import wird eine Passphrase verlangt',
  exportPassphraseRequired: 'Geben Sie eine Passphrase ein',
  exportPassphrasesMismatch: 'Die Passphrasen stimmen nicht überein',
  exportPassphraseTooShort: 'Die Passphrase muss mindestens 8 Zeichen lang sein',
  exportSuccessEncrypted: 'Profile in eine verschlüsselte Datei exportiert.',
  exportSuccessPlain: 'Profile ohne Passwörter exportiert.',
  exporting: 'Wird exportiert…',
  importProfiles: 'Profile importieren',
  importFromFile: '.tolvix-Datei auswählen…',
  importOtpVaultConflictTitle: 'OTP-Tresor bereits vorhanden',
  importOtpVaultConflictMessage:
    'Diese Datei enthält einen OTP-Tresor, und dieser Computer hat bereits einen eigenen.',
  importOtpVaultConflictDetail:
    'Die Profile werden in jedem Fall importiert.\nBeim Ersetzen gehen die Token des aktuellen Tresors verloren; danach gilt das Passwort des Tresors aus der Datei. Eine Kopie des alten bleibt als otp-vault.json.bak im Datenordner.',
  importOtpVaultKeep: 'Meinen aktuellen Tresor behalten',
  importOtpVaultReplace: 'Durch den aus der Datei ersetzen',
  importOtpVaultUnreadable:
    'OTP-Tresor nicht wiederhergestellt: Der in der Datei ist unlesbar, beschädigt oder leer. Der Tresor auf diesem Computer wurde nicht verändert.',
  // keyNames is inserted whole, with no list formatting here, so the separator between several
  // names comes from the value itself.
  importManagedKeysUnreadable: (keyNames) =>
    `SSH-Schlüssel nicht wiederhergestellt, weil ihr Inhalt unlesbar ist: ${keyNames}. Prüfen Sie den Schlüssel der Profile, die sie verwenden.`,
  importMerge: 'Zusammenführen',
  importReplace: 'Alle ersetzen',
  importSSHConfig: '~/.ssh/config importieren',
  importMergeDesc: 'Fügt die Profile der Datei zu den vorhandenen hinzu',
  importReplaceDesc:
    'Löscht vor dem Import alle vorhandenen Profile. Das lässt sich nicht rückgängig machen.',
  importFileEncryptedPrompt: 'Diese Datei ist verschlüsselt. Geben Sie die Passphrase ein.',
  importFileDescription: 'Stellt die Profile und Konten einer von Tolvix exportierten Datei wieder her.',
  importExternalTitle: 'Aus einem anderen Programm importieren',
  // Only the noun changes with the count: 1 gives "1 Profil importiert.", 3 gives "3 Profile
  // importiert."
  importExternalSuccess: (profiles) => `${profiles} ${profiles > 1 ? 'Profile' : 'Profil'} importiert.`,
  // Counts sessions of the other program, not profiles, since a skipped entry never became one: 2
  // gives "2 Sitzungen übersprungen".
  importExternalSkipped: (sessions) =>
    `${sessions} ${sessions > 1 ? 'Sitzungen' : 'Sitzung'} übersprungen: Protokoll nicht unterstützt.`,
  importExternalLoading: 'Wird importiert…',
  importExternalChooseFile: 'Datei auswählen',
  importExternalModeLabel: 'Importmodus:',
  importExternalModeDesc: 'oben auswählbar',
  // Each noun follows its own count, so mixed results read correctly: 3 profiles and 1 account
  // give "3 Profile und 1 Konto importiert."
  importSuccess: (profiles, accounts) =>
    `${profiles} ${profiles > 1 ? 'Profile' : 'Profil'} und ${accounts} ${accounts > 1 ? 'Konten' : 'Konto'} importiert.`,
  importCommandesNonRestaurees: 'Die Schnellbefehle der Datei wurden nicht wiederhergestellt.',
  importing: 'Wird importiert…',
  decryptBtn: 'Entschlüsseln',
};
