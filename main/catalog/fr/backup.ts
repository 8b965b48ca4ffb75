/**
 * Supplies the French texts for automatic backup: setting it up, its status and errors, restoring
 * a file, and the reminders that invite the user to do so. Some entries choose their wording from
 * a platform flag or an edition name, others insert dates, counts or limits supplied by the
 * caller. The retention rule, the minimum passphrase length and the handling of restored data are
 * described here but applied elsewhere, so a change in that behaviour has to be matched in these
 * sentences.
 */
export const backup = {
  sauvegardeOnglet: 'Sauvegarde',
  sauvegardeTitre: 'Sauvegarde automatique',
  // The explicit string return type matters: with two literal branches, TypeScript would infer a
  // union of these exact sentences, and BackupTexts would then accept no other wording. The flag
  // selects advice that names iCloud Drive on a Mac and a synchronised folder elsewhere.
  sauvegardeIntro: (onMac: boolean): string =>
    onMac
      ? 'Tolvix écrit régulièrement une copie chiffrée de vos profils, secrets et réglages dans le dossier de votre choix. Placée dans iCloud Drive, elle survit à la perte de ce Mac.'
      : 'Tolvix écrit régulièrement une copie chiffrée de vos profils, secrets et réglages dans le dossier de votre choix. Placée dans un dossier synchronisé, elle survit à la perte de cet ordinateur.',
  sauvegardeNonConfiguree: "Aucune sauvegarde automatique n'est configurée.",
  sauvegardeConfigurer: 'Configurer',
  sauvegardeDossierLibelle: 'Dossier',
  sauvegardeDerniereLibelle: 'Dernière sauvegarde',
  sauvegardeAucunePourLInstant: "Aucune pour l'instant",
  sauvegardeMaintenant: 'Sauvegarder maintenant',
  sauvegardeOuvrirDossier: 'Ouvrir le dossier',
  sauvegardeChangerDossier: 'Changer de dossier',
  sauvegardeChangerPhrase: 'Changer la phrase de passe',
  sauvegardeDesactiver: 'Désactiver',
  sauvegardeDesactiverConfirmer:
    'Désactiver la sauvegarde automatique ?\nTolvix oublie le dossier et la phrase de passe. Les sauvegardes déjà faites restent en place.',
  sauvegardeDesactiverBouton: 'Désactiver',
  // The date follows "le", so it must be formatted for French beforehand and carry no article of
  // its own. sauvegardeRappelEchecTitre has the same wording and should change along with it.
  sauvegardeEchecDepuis: (date: string) => `La sauvegarde automatique échoue depuis le ${date}`,
  sauvegardeReparerDossier: 'Choisir un dossier',
  sauvegardeReparerPhrase: 'Saisir une phrase de passe',
  sauvegardeReessayer: 'Réessayer',
  // Both numbers must be the ones the cleanup really uses, because this sentence promises the user
  // what is kept. With 10 and 30 it announces the 10 newest files plus the newest of each of the
  // last 30 days. The wording is plural throughout, so it suits values above one. The file name
  // pattern is written into the text and must follow the real naming.
  sauvegardeRegles: (recent: number, days: number) =>
    `Chaque sauvegarde est un fichier Tolvix-sauvegarde-AAAA-MM-JJ-HHMMSS.tolvix. Tolvix garde les ${recent} plus récentes et la plus récente de chacun des ${days} derniers jours, et ne touche à aucun autre fichier du dossier.`,
  sauvegardeRestaurerTitre: 'Restaurer une sauvegarde',
  sauvegardeRestaurerDesc: "Ajoute à cet ordinateur les profils, secrets et réglages d'une sauvegarde.",
  sauvegardeRestaurerBouton: 'Choisir une sauvegarde',
  sauvegardeEcrite: 'Sauvegarde effectuée',
  sauvegardeConfiguree: 'Sauvegarde automatique activée',
  sauvegardePhraseEnregistree: 'Phrase de passe enregistrée',
  sauvegardeConfigTitre: 'Configurer la sauvegarde automatique',
  // Annotated as string for the same reason as sauvegardeIntro. The order it announces, passphrase
  // first and folder second, has to match the steps on screen.
  sauvegardeConfigIntro: (onMac: boolean): string =>
    onMac
      ? 'Choisissez une phrase de passe, puis le dossier des sauvegardes : de préférence dans iCloud Drive ou sur un autre disque.'
      : 'Choisissez une phrase de passe, puis le dossier des sauvegardes : de préférence un dossier synchronisé ou un autre disque.',
  sauvegardePhraseTitre: 'Changer la phrase de passe',
  sauvegardePhraseIntro:
    "Les prochaines sauvegardes seront chiffrées avec cette phrase de passe. Celles déjà faites gardent l'ancienne.",
  // The minimum is a parameter here and in sauvegardePhraseTropCourte. Passing both the value used
  // by the check keeps the label, the error and the rule in agreement.
  sauvegardePhrase: (min: number) => `Phrase de passe (${min} caractères au moins)`,
  sauvegardePhraseConfirmer: 'Confirmer la phrase de passe',
  sauvegardeAvertissementPhrase:
    'Sans cette phrase de passe, aucune sauvegarde ne peut être lue, et personne ne peut la retrouver. Conservez-la en lieu sûr, ailleurs que sur cet ordinateur.',
  sauvegardeChoisirDossierEtActiver: 'Choisir le dossier et activer',
  sauvegardeEnregistrerPhrase: 'Enregistrer la phrase de passe',
  sauvegardePhrasesDifferentes: 'Les deux phrases de passe sont différentes.',
  sauvegardePhraseTropCourte: (min: number) => `La phrase de passe doit contenir au moins ${min} caractères.`,
  sauvegardePanneauTitre: 'Dossier des sauvegardes',
  sauvegardePanneauMessage: 'Choisissez le dossier où Tolvix écrira ses sauvegardes.',
  sauvegardePanneauBouton: 'Choisir',
  sauvegardeRestaurerPanneauTitre: 'Restaurer une sauvegarde',
  sauvegardeRestaurerPanneauMessage: 'Choisissez le fichier de sauvegarde à restaurer.',
  sauvegardeErrDossierApplication:
    'Ce dossier est celui des données de Tolvix : une sauvegarde y disparaîtrait avec elles. Choisissez-en un autre.',
  sauvegardeErrAccesNonRetenu: "macOS n'a pas accordé d'accès durable à ce dossier. Choisissez-le à nouveau.",
  sauvegardeErrNonConfiguree: "La sauvegarde automatique n'est pas configurée.",
  sauvegardeErrDossierIntrouvable:
    'Le dossier des sauvegardes est introuvable : déplacé, renommé, ou sur un disque débranché. Choisissez-le à nouveau.',
  sauvegardeErrAccesARenouveler:
    "macOS ne donne plus accès au dossier des sauvegardes. Choisissez-le à nouveau pour renouveler l'accès.",
  sauvegardeErrEcritureRefusee:
    "L'écriture dans le dossier des sauvegardes est refusée. Vérifiez ses autorisations, ou choisissez un autre dossier.",
  sauvegardeErrDisquePlein:
    'Le disque du dossier des sauvegardes est plein. Libérez de la place, puis réessayez.',
  sauvegardeErrPhraseAbsente:
    'La phrase de passe des sauvegardes est introuvable. Saisissez-en une nouvelle.',
  sauvegardeErrAutre: 'La dernière sauvegarde a échoué. Réessayez, ou choisissez un autre dossier.',
  sauvegardeErrFichierIllisible: 'Ce fichier est illisible.',
  sauvegardeErrFichierExpire: "Le fichier choisi n'est plus disponible. Choisissez-le à nouveau.",
  sauvegardeErrPhraseIncorrecte: 'Phrase de passe incorrecte, ou fichier abîmé.',
  sauvegardeRestaurerFichier: (fileName: string) => `Fichier : ${fileName}`,
  // Expects the date the backup was written, already formatted, so that the user can recognise the
  // file before restoring it.
  sauvegardeRestaurerDate: (date: string) => `Écrit le ${date}`,
  sauvegardeRestaurerExplication:
    "Les profils, comptes et clés du fichier s'ajoutent à ceux déjà présents ; rien n'est supprimé. Ses réglages remplacent les réglages actuels et, s'il contient un coffre OTP différent du vôtre, Tolvix demande lequel garder.",
  sauvegardeRestaurerPhrase: 'Phrase de passe de la sauvegarde',
  sauvegardeRestaurerAction: 'Restaurer',
  sauvegardeRestaurerEnCours: 'Restauration…',
  sauvegardeRestaureeTitre: 'Sauvegarde restaurée',
  // Each noun agrees with its own count, while "restaurés" stays plural because it covers both: 1
  // and 2 give "1 profil et 2 comptes restaurés."
  sauvegardeRestaureeCorps: (profiles: number, accounts: number) =>
    `${profiles} profil${profiles > 1 ? 's' : ''} et ${accounts} compte${accounts > 1 ? 's' : ''} restaurés.`,
  sauvegardeRappelTitre: 'Vos profils ne sont sauvegardés nulle part',
  // Only the name of the machine differs between the branches; the promise of an encrypted copy is
  // the same and should be edited in both.
  sauvegardeRappelCorps: (onMac: boolean): string =>
    onMac
      ? 'Ils ne sont que sur ce Mac. La sauvegarde automatique en garde une copie chiffrée dans le dossier de votre choix.'
      : 'Ils ne sont que sur cet ordinateur. La sauvegarde automatique en garde une copie chiffrée dans le dossier de votre choix.',
  sauvegardeRappelConfigurer: 'Configurer',
  sauvegardeRappelPlusTard: 'Plus tard',
  sauvegardeRappelJamais: 'Ne plus afficher',
  sauvegardeRappelEchecTitre: (date: string) => `La sauvegarde automatique échoue depuis le ${date}`,
  sauvegardeRappelReparer: 'Réparer',
  sauvegardeCarteTitre: 'Vous utilisez déjà Tolvix ?',
  // Chooses the restore advice by edition. The parameter is a plain string, so the compiler does
  // not report an edition without a case, and a new one needs its own branch here.
  sauvegardeCarteCorps: (edition: string): string => {
    switch (edition) {
      case 'mas':
        return 'Nouveau Mac ou réinstallation : restaurez la sauvegarde faite avant. Elle se crée dans Réglages > Sauvegarde, avec une phrase de passe.';
      // This edition alone mentions moving from the App Store version, so its text says that the
      // backup is created in the settings of the version being left.
      case 'dmg':
        return "Passage depuis la version App Store, nouveau Mac, réinstallation : restaurez la sauvegarde faite avant. Elle se crée dans Réglages > Sauvegarde de la version d'origine, avec une phrase de passe.";
      // Avoids the word "Mac", unlike the two cases above, and speaks of a new computer instead.
      case 'autre':
        return 'Nouvel ordinateur ou réinstallation : restaurez la sauvegarde faite avant. Elle se crée dans Réglages > Sauvegarde, avec une phrase de passe.';
      // Catches the values outside the three cases; without a return on this path they would yield
      // undefined despite the declared string type.
      default:
        return '';
    }
  },
  sauvegardeCarteBouton: 'Restaurer une sauvegarde',
};

export type BackupTexts = typeof backup;
