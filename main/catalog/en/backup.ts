/*
 * Supplies the English texts for automatic backup: setting it up with a folder and a passphrase,
 * showing its state, explaining failures, restoring a file, and reminding users who have no
 * backup. Several entries take a platform flag or an edition and return a wording that suits that
 * computer. Limits, dates and counts come from the caller, so the sentences hold no numbers of
 * their own for them. The explanations also describe what backup and restore do, which ties them
 * to the code doing that work.
 */
import type { BackupTexts } from '../fr/backup.ts';

export const backup: BackupTexts = {
  sauvegardeOnglet: 'Backup',
  sauvegardeTitre: 'Automatic backup',
  // Both versions make the same promise and differ in the example: iCloud Drive and "this Mac"
  // when onMac is true, a synced folder and "this computer" otherwise.
  sauvegardeIntro: (onMac) =>
    onMac
      ? 'Tolvix regularly writes an encrypted copy of your profiles, secrets and settings to the folder you choose. Kept in iCloud Drive, it survives the loss of this Mac.'
      : 'Tolvix regularly writes an encrypted copy of your profiles, secrets and settings to the folder you choose. Kept in a synced folder, it survives the loss of this computer.',
  sauvegardeNonConfiguree: 'No automatic backup is set up.',
  sauvegardeConfigurer: 'Set up',
  sauvegardeDossierLibelle: 'Folder',
  sauvegardeDerniereLibelle: 'Last backup',
  sauvegardeAucunePourLInstant: 'None yet',
  sauvegardeMaintenant: 'Back up now',
  sauvegardeOuvrirDossier: 'Open folder',
  sauvegardeChangerDossier: 'Change folder',
  sauvegardeChangerPhrase: 'Change passphrase',
  sauvegardeDesactiver: 'Turn off',
  sauvegardeDesactiverConfirmer:
    'Turn off automatic backup?\nTolvix forgets the folder and the passphrase. Backups already written stay where they are.',
  sauvegardeDesactiverBouton: 'Turn off',
  // The reminder title further down uses the same sentence, so a change of wording belongs in
  // both. The date is inserted as given and must already be formatted.
  sauvegardeEchecDepuis: (date) => `Automatic backup has been failing since ${date}`,
  sauvegardeReparerDossier: 'Choose a folder',
  sauvegardeReparerPhrase: 'Enter a passphrase',
  sauvegardeReessayer: 'Try again',
  // Describes two retention rules that work side by side: with 5 and 7, the 5 newest files are
  // kept, plus the newest file of each of the last 7 days. One file can meet both rules. The file
  // name pattern is written out in the text, so it has to stay in step with the names that backups
  // really get.
  sauvegardeRegles: (recent, days) =>
    `Each backup is a file named Tolvix-sauvegarde-YYYY-MM-DD-HHMMSS.tolvix. Tolvix keeps the ${recent} most recent ones and the most recent one of each of the last ${days} days, and touches no other file in the folder.`,
  sauvegardeRestaurerTitre: 'Restore a backup',
  sauvegardeRestaurerDesc: 'Adds the profiles, secrets and settings of a backup to this computer.',
  sauvegardeRestaurerBouton: 'Choose a backup',
  sauvegardeEcrite: 'Backup written',
  sauvegardeConfiguree: 'Automatic backup turned on',
  sauvegardePhraseEnregistree: 'Passphrase saved',
  sauvegardeConfigTitre: 'Set up automatic backup',
  // Both versions ask for the passphrase first and the folder second, in line with the button text
  // "Choose folder and turn on". Reordering the steps of the setup means rewording this entry too.
  sauvegardeConfigIntro: (onMac) =>
    onMac
      ? 'Choose a passphrase, then the backup folder: preferably in iCloud Drive or on another drive.'
      : 'Choose a passphrase, then the backup folder: preferably a synced folder or another drive.',
  sauvegardePhraseTitre: 'Change passphrase',
  sauvegardePhraseIntro:
    'Upcoming backups will be encrypted with this passphrase. Those already written keep the old one.',
  // The minimum is an argument and not part of the text, so 12 gives "Passphrase (at least 12
  // characters)". The label stays correct when the limit changes.
  sauvegardePhrase: (min) => `Passphrase (at least ${min} characters)`,
  sauvegardePhraseConfirmer: 'Confirm passphrase',
  sauvegardeAvertissementPhrase:
    'Without this passphrase no backup can be read, and nobody can recover it. Keep it in a safe place, not only on this computer.',
  sauvegardeChoisirDossierEtActiver: 'Choose folder and turn on',
  sauvegardeEnregistrerPhrase: 'Save passphrase',
  sauvegardePhrasesDifferentes: 'The passphrases do not match.',
  // Has to receive the same minimum as the field label above; otherwise the user reads one limit
  // and is held to another.
  sauvegardePhraseTropCourte: (min) => `The passphrase must contain at least ${min} characters.`,
  sauvegardePanneauTitre: 'Backup folder',
  sauvegardePanneauMessage: 'Choose the folder where Tolvix will write its backups.',
  sauvegardePanneauBouton: 'Choose',
  sauvegardeRestaurerPanneauTitre: 'Restore a backup',
  sauvegardeRestaurerPanneauMessage: 'Choose the backup file to restore.',
  sauvegardeErrDossierApplication:
    "This is Tolvix's data folder: a backup there would be lost along with the data. Choose another one.",
  sauvegardeErrAccesNonRetenu: 'macOS did not keep access to this folder. Choose it again.',
  sauvegardeErrNonConfiguree: 'Automatic backup is not set up.',
  sauvegardeErrDossierIntrouvable:
    'The backup folder cannot be found: moved, renamed, or on a disconnected drive. Choose it again.',
  sauvegardeErrAccesARenouveler:
    'macOS no longer gives access to the backup folder. Choose it again to renew access.',
  sauvegardeErrEcritureRefusee:
    'Writing to the backup folder was refused. Check its permissions, or choose another folder.',
  sauvegardeErrDisquePlein: "The backup folder's drive is full. Free up space, then try again.",
  sauvegardeErrPhraseAbsente: 'The backup passphrase cannot be found. Enter a new one.',
  sauvegardeErrAutre: 'The last backup failed. Try again, or choose another folder.',
  sauvegardeErrFichierIllisible: 'This file cannot be read.',
  sauvegardeErrFichierExpire: 'The chosen file is no longer available. Choose it again.',
  sauvegardeErrPhraseIncorrecte: 'Incorrect passphrase, or damaged file.',
  sauvegardeRestaurerFichier: (fileName) => `File: ${fileName}`,
  // Inserts the date unchanged, so the caller formats it for English readers.
  sauvegardeRestaurerDate: (date) => `Written on ${date}`,
  sauvegardeRestaurerExplication:
    "The file's profiles, accounts and keys are added to those already here; nothing is removed. Its settings replace the current ones, and if it carries an OTP vault different from yours, Tolvix asks which one to keep.",
  sauvegardeRestaurerPhrase: 'Backup passphrase',
  sauvegardeRestaurerAction: 'Restore',
  sauvegardeRestaurerEnCours: 'Restoring',
  sauvegardeRestaureeTitre: 'Backup restored',
  // Each noun is checked on its own and compared with exactly 1, so zero takes the plural: 0
  // profiles and 1 account give "0 profiles and 1 account restored."
  sauvegardeRestaureeCorps: (profiles, accounts) =>
    `${profiles} profile${profiles === 1 ? '' : 's'} and ${accounts} account${accounts === 1 ? '' : 's'} restored.`,
  sauvegardeRappelTitre: 'Your profiles are not backed up anywhere',
  // The two versions differ only in "this Mac" and "this computer"; any other edit has to be made
  // in both branches.
  sauvegardeRappelCorps: (onMac) =>
    onMac
      ? 'They exist only on this Mac. Automatic backup keeps an encrypted copy in the folder you choose.'
      : 'They exist only on this computer. Automatic backup keeps an encrypted copy in the folder you choose.',
  sauvegardeRappelConfigurer: 'Set up',
  sauvegardeRappelPlusTard: 'Later',
  sauvegardeRappelJamais: "Don't show again",
  // Replaces the title about missing backups when a backup is set up but keeps failing, so the
  // user learns since when there has been no new copy.
  sauvegardeRappelEchecTitre: (date) => `Automatic backup has been failing since ${date}`,
  sauvegardeRappelReparer: 'Fix',
  sauvegardeCarteTitre: 'Already using Tolvix?',
  // Chooses the hint by edition, since the situations in which someone would restore a backup
  // depend on how the app was installed. Each named case says where the backup is created and that
  // it needs a passphrase.
  sauvegardeCarteCorps: (edition) => {
    switch (edition) {
      case 'mas':
        return 'A new Mac or a reinstall: restore the backup made before. It is created in Settings > Backup, with a passphrase.';
      // The one case that mentions moving over from the App Store version. It therefore says that
      // the backup is made in the original version, the one the user is leaving, and not in the
      // one showing this text.
      case 'dmg':
        return 'Moving from the App Store version, a new Mac, a reinstall: restore the backup made before. It is created in Settings > Backup of the original version, with a passphrase.';
      // Speaks of "a new computer" and mentions neither the Mac nor the App Store, so it suits
      // other platforms.
      case 'autre':
        return 'A new computer or a reinstall: restore the backup made before. It is created in Settings > Backup, with a passphrase.';
      // An edition outside the three cases gives an empty text, so the function returns a string
      // for whatever value arrives.
      default:
        return '';
    }
  },
  sauvegardeCarteBouton: 'Restore a backup',
};
