/*
 * Holds the German wording for automatic backups: setting them up, running and repairing them,
 * restoring from a file, and the reminder and welcome card that point to them. Some functions fill
 * in dates, limits and counts; others choose between whole sentences by platform or edition.
 * Several texts describe rules that are carried out elsewhere, such as which backups are kept and
 * how long a passphrase must be, so wording and behaviour have to change together. Nothing here
 * formats dates or checks values: the caller passes them ready to show.
 */
import type { BackupTexts } from '../fr/backup.ts';

export const backup: BackupTexts = {
  sauvegardeOnglet: 'Sicherung',
  sauvegardeTitre: 'Automatische Sicherung',
  // The two versions differ in the suggested place and the device: iCloud Drive and "dieses Mac"
  // on a Mac, a synchronised folder and "dieses Computers" elsewhere. A change to the shared first
  // sentence has to be made in both.
  sauvegardeIntro: (onMac) =>
    onMac
      ? 'Tolvix schreibt regelmäßig eine verschlüsselte Kopie Ihrer Profile, Passwörter, Schlüssel und Einstellungen in den Ordner Ihrer Wahl. In iCloud Drive übersteht sie auch den Verlust dieses Mac.'
      : 'Tolvix schreibt regelmäßig eine verschlüsselte Kopie Ihrer Profile, Passwörter, Schlüssel und Einstellungen in den Ordner Ihrer Wahl. In einem synchronisierten Ordner übersteht sie auch den Verlust dieses Computers.',
  sauvegardeNonConfiguree: 'Es ist keine automatische Sicherung eingerichtet.',
  sauvegardeConfigurer: 'Einrichten',
  sauvegardeDossierLibelle: 'Ordner',
  sauvegardeDerniereLibelle: 'Letzte Sicherung',
  sauvegardeAucunePourLInstant: 'Noch keine',
  sauvegardeMaintenant: 'Jetzt sichern',
  sauvegardeOuvrirDossier: 'Ordner öffnen',
  sauvegardeChangerDossier: 'Ordner ändern',
  sauvegardeChangerPhrase: 'Passphrase ändern',
  sauvegardeDesactiver: 'Ausschalten',
  sauvegardeDesactiverConfirmer:
    'Automatische Sicherung ausschalten?\nTolvix merkt sich Ordner und Passphrase dann nicht mehr. Vorhandene Sicherungen bleiben erhalten.',
  sauvegardeDesactiverBouton: 'Ausschalten',
  // The date follows "seit dem", so it should be a calendar date such as "3. Mai"; a relative form
  // like "gestern" would not fit.
  sauvegardeEchecDepuis: (date) => `Die automatische Sicherung schlägt seit dem ${date} fehl`,
  sauvegardeReparerDossier: 'Ordner auswählen',
  sauvegardeReparerPhrase: 'Passphrase eingeben',
  sauvegardeReessayer: 'Erneut versuchen',
  // Describes two rules that add up: the newest backups by count, and also the newest one of each
  // recent day. With 5 and 7 it reads "die 5 neuesten sowie die jeweils neueste der letzten 7
  // Tage". Both numbers must be the ones the clean-up really uses, and the file name pattern must
  // match the files written. Only the date placeholders are German (JJJJ, MM, TT); the rest of the
  // name is literal. Both numbers are expected to be above 1, as there is no singular form.
  sauvegardeRegles: (recent, days) =>
    `Jede Sicherung ist eine Datei namens Tolvix-sauvegarde-JJJJ-MM-TT-HHMMSS.tolvix. Tolvix behält die ${recent} neuesten sowie die jeweils neueste der letzten ${days} Tage und rührt keine andere Datei im Ordner an.`,
  sauvegardeRestaurerTitre: 'Sicherung wiederherstellen',
  sauvegardeRestaurerDesc:
    'Übernimmt die Profile, Passwörter, Schlüssel und Einstellungen einer Sicherung auf diesen Computer.',
  sauvegardeRestaurerBouton: 'Sicherung auswählen',
  sauvegardeEcrite: 'Sicherung erstellt',
  sauvegardeConfiguree: 'Automatische Sicherung eingeschaltet',
  sauvegardePhraseEnregistree: 'Passphrase gespeichert',
  sauvegardeConfigTitre: 'Automatische Sicherung einrichten',
  // Whole sentences are kept for each platform because the grammar differs too: "in iCloud Drive
  // oder auf einem anderen Laufwerk" against "einen synchronisierten Ordner oder ein anderes
  // Laufwerk".
  sauvegardeConfigIntro: (onMac) =>
    onMac
      ? 'Wählen Sie eine Passphrase und dann den Sicherungsordner: am besten in iCloud Drive oder auf einem anderen Laufwerk.'
      : 'Wählen Sie eine Passphrase und dann den Sicherungsordner: am besten einen synchronisierten Ordner oder ein anderes Laufwerk.',
  sauvegardePhraseTitre: 'Passphrase ändern',
  sauvegardePhraseIntro:
    'Künftige Sicherungen werden mit dieser Passphrase verschlüsselt. Für die vorhandenen gilt weiterhin die alte.',
  // States the minimum before the user types. Pass the same limit as for the message about a
  // passphrase that is too short, or the two will contradict each other.
  sauvegardePhrase: (min) => `Passphrase (mindestens ${min} Zeichen)`,
  sauvegardePhraseConfirmer: 'Passphrase bestätigen',
  sauvegardeAvertissementPhrase:
    'Ohne diese Passphrase lässt sich keine Sicherung lesen, und eine vergessene Passphrase kann niemand wiederherstellen. Bewahren Sie sie an einem sicheren Ort außerhalb dieses Computers auf.',
  sauvegardeChoisirDossierEtActiver: 'Ordner auswählen und einschalten',
  sauvegardeEnregistrerPhrase: 'Passphrase speichern',
  sauvegardePhrasesDifferentes: 'Die beiden Passphrasen stimmen nicht überein.',
  // "Mindestens" includes the limit itself: with 12, a passphrase of exactly 12 characters has to
  // be accepted.
  sauvegardePhraseTropCourte: (min) => `Die Passphrase muss mindestens ${min} Zeichen lang sein.`,
  sauvegardePanneauTitre: 'Sicherungsordner',
  sauvegardePanneauMessage: 'Wählen Sie den Ordner, in den Tolvix seine Sicherungen schreibt.',
  sauvegardePanneauBouton: 'Auswählen',
  sauvegardeRestaurerPanneauTitre: 'Sicherung wiederherstellen',
  sauvegardeRestaurerPanneauMessage: 'Wählen Sie die Sicherungsdatei, die wiederhergestellt werden soll.',
  sauvegardeErrDossierApplication:
    'Dies ist der Datenordner von Tolvix: Eine Sicherung darin ginge mit den Daten verloren. Wählen Sie einen anderen.',
  sauvegardeErrAccesNonRetenu:
    'macOS hat keinen dauerhaften Zugriff auf diesen Ordner gewährt. Wählen Sie ihn erneut aus.',
  sauvegardeErrNonConfiguree: 'Die automatische Sicherung ist nicht eingerichtet.',
  sauvegardeErrDossierIntrouvable:
    'Der Sicherungsordner wurde nicht gefunden: Er wurde verschoben oder umbenannt, oder sein Laufwerk ist nicht angeschlossen. Wählen Sie ihn erneut aus.',
  sauvegardeErrAccesARenouveler:
    'macOS gewährt keinen Zugriff mehr auf den Sicherungsordner. Wählen Sie ihn erneut aus, um den Zugriff zu erneuern.',
  sauvegardeErrEcritureRefusee:
    'In den Sicherungsordner darf nicht geschrieben werden. Prüfen Sie seine Zugriffsrechte oder wählen Sie einen anderen Ordner.',
  sauvegardeErrDisquePlein:
    'Das Laufwerk mit dem Sicherungsordner ist voll. Geben Sie Speicherplatz frei und versuchen Sie es erneut.',
  sauvegardeErrPhraseAbsente: 'Die Passphrase der Sicherungen wurde nicht gefunden. Geben Sie eine neue ein.',
  sauvegardeErrAutre:
    'Die letzte Sicherung ist fehlgeschlagen. Versuchen Sie es erneut oder wählen Sie einen anderen Ordner.',
  sauvegardeErrFichierIllisible: 'Diese Datei kann nicht gelesen werden.',
  sauvegardeErrFichierExpire: 'Die gewählte Datei ist nicht mehr verfügbar. Wählen Sie sie erneut aus.',
  sauvegardeErrPhraseIncorrecte: 'Falsche Passphrase oder beschädigte Datei.',
  sauvegardeRestaurerFichier: (fileName) => `Datei: ${fileName}`,
  // Follows "am", so it needs a date; a time alone would read wrongly.
  sauvegardeRestaurerDate: (date) => `Erstellt am ${date}`,
  sauvegardeRestaurerExplication:
    'Die Profile, Konten und Schlüssel der Datei kommen zu den vorhandenen hinzu; es wird nichts gelöscht. Die Einstellungen aus der Datei ersetzen die aktuellen. Enthält sie einen anderen OTP-Tresor als Ihren, fragt Tolvix, welcher bleiben soll.',
  sauvegardeRestaurerPhrase: 'Passphrase der Sicherung',
  sauvegardeRestaurerAction: 'Wiederherstellen',
  sauvegardeRestaurerEnCours: 'Wird wiederhergestellt',
  sauvegardeRestaureeTitre: 'Sicherung wiederhergestellt',
  // Each count chooses its own noun, independently of the other: 1 and 3 give "1 Profil und 3
  // Konten wiederhergestellt." Anything not above 1, including 0, gets the singular noun.
  sauvegardeRestaureeCorps: (profiles, accounts) =>
    `${profiles} ${profiles > 1 ? 'Profile' : 'Profil'} und ${accounts} ${accounts > 1 ? 'Konten' : 'Konto'} wiederhergestellt.`,
  sauvegardeRappelTitre: 'Ihre Profile sind nirgends gesichert',
  // Only the device name differs between the two versions. The text claims that the profiles exist
  // nowhere else, so it belongs where no backup has been set up.
  sauvegardeRappelCorps: (onMac) =>
    onMac
      ? 'Bisher gibt es sie nur auf diesem Mac. Die automatische Sicherung legt eine verschlüsselte Kopie im Ordner Ihrer Wahl ab.'
      : 'Bisher gibt es sie nur auf diesem Computer. Die automatische Sicherung legt eine verschlüsselte Kopie im Ordner Ihrer Wahl ab.',
  sauvegardeRappelConfigurer: 'Einrichten',
  sauvegardeRappelPlusTard: 'Später',
  sauvegardeRappelJamais: 'Nicht mehr anzeigen',
  // Same sentence as `sauvegardeEchecDepuis`, here as the title of a reminder; reword both
  // together so that the user recognises the same problem.
  sauvegardeRappelEchecTitre: (date) => `Die automatische Sicherung schlägt seit dem ${date} fehl`,
  sauvegardeRappelReparer: 'Beheben',
  sauvegardeCarteTitre: 'Nutzen Sie Tolvix bereits?',
  // Picks the reasons for restoring that can apply to the given edition. In each case the text
  // also says where a backup is made and that it needs a passphrase, because a user without a file
  // has to create one first.
  sauvegardeCarteCorps: (edition) => {
    switch (edition) {
      case 'mas':
        return 'Neuer Mac oder Neuinstallation: Stellen Sie Ihre frühere Sicherung wieder her. Angelegt wird sie unter Einstellungen › Sicherung, mit einer Passphrase.';
      // This edition adds the move from the App Store version as a reason. The backup then has to
      // be made in the version the user is leaving, so the text says "in der ursprünglichen
      // Version", which the other two leave out.
      case 'dmg':
        return 'Wechsel von der App-Store-Version, neuer Mac oder Neuinstallation: Stellen Sie Ihre frühere Sicherung wieder her. Angelegt wird sie in der ursprünglichen Version unter Einstellungen › Sicherung, mit einer Passphrase.';
      // Same text as for `mas`, with "Computer" in place of "Mac"; keep the two in step.
      case 'autre':
        return 'Neuer Computer oder Neuinstallation: Stellen Sie Ihre frühere Sicherung wieder her. Angelegt wird sie unter Einstellungen › Sicherung, mit einer Passphrase.';
      // An edition not listed above gives an empty text rather than undefined, so the result is
      // still a string, but the card then has no explanation. A new edition needs its own case.
      default:
        return '';
    }
  },
  sauvegardeCarteBouton: 'Sicherung wiederherstellen',
};
