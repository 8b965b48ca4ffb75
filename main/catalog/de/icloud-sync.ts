/*
 * Contains the German texts of the iCloud sync settings: the explanation, the account states, the
 * last sync and the notices about keys too large to sync. Every entry is a fixed string, so dates,
 * key names or error details have to be shown beside them by the caller.
 */
import type { IcloudSyncTexts } from '../fr/icloud-sync.ts';

/**
 * The 2560-byte limit is written out in both syncKeysTooLargeDesc and syncKeyTooLargeProfileDesc;
 * change them together. The first speaks of several profiles, the second of the one being viewed.
 * Both state that the profile still arrives without its key.
 */
export const icloudSync: IcloudSyncTexts = {
  syncHelp:
    'Ihre Profile, Konten, Passwörter und Schlüssel werden zwischen Mac, iPhone und iPad synchronisiert, über das iCloud-Konto, mit dem Sie auf diesem Mac bereits angemeldet sind. Sie müssen keine Anmeldedaten eingeben.',
  syncEnable: 'iCloud-Synchronisierung einschalten',
  syncEnableDesc:
    'Profile laufen über Ihre private iCloud-Datenbank, Passwörter, Passphrasen und private Schlüssel über den Ende-zu-Ende-verschlüsselten iCloud-Schlüsselbund. Server von Kastimbra sind nicht beteiligt.',
  syncAccountLabel: 'iCloud-Konto',
  syncAccountAvailable: 'Angemeldet',
  syncAccountNoAccount: 'Kein iCloud-Konto auf diesem Mac',
  syncAccountRestricted: 'Eingeschränkt',
  syncAccountUnavailable: 'Vorübergehend nicht verfügbar',
  syncAccountUnknown: 'Unbekannt',
  syncLast: 'Letzte Synchronisierung',
  syncNever: 'Nie',
  syncErrorLabel: 'Fehler',
  syncKeysTooLarge: 'Privater Schlüssel nicht synchronisiert, zu groß',
  syncKeysTooLargeDesc:
    'Schlüssel mit mehr als 2560 Byte passen nicht in den iCloud-Schlüsselbund; das betrifft RSA-Schlüssel mit 3072 und 4096 Bit. Diese Profile kommen ohne ihren Schlüssel auf Ihren anderen Geräten an; auf diesem Mac ändert sich nichts. Ed25519-, ECDSA- und RSA-Schlüssel mit 2048 Bit werden synchronisiert.',
  syncKeyTooLargeProfileDesc:
    'Der Schlüssel dieses Profils ist größer als die 2560 Byte, die der iCloud-Schlüsselbund zulässt: Das Profil kommt ohne ihn auf Ihren anderen Geräten an. Auf diesem Mac ändert sich nichts.',
  syncNowBtn: 'Jetzt synchronisieren',
  syncing: 'Wird synchronisiert…',
  syncPrivacyNote:
    'Ihre Daten bleiben in Ihrer privaten iCloud, von Apple verschlüsselt. Kastimbra hat keinen Zugriff darauf, speichert keine Daten, betreibt keine Server und verlangt keine Registrierung.',
};
