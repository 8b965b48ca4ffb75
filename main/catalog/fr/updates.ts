/**
 * Holds the French wording for checking, downloading and installing new versions, as plain strings
 * and as functions that build a sentence from a value. The functions do nothing but insert their
 * arguments, so dates, version numbers and package manager names must arrive ready to display.
 * UpdatesTexts is derived from the object, so a changed key or signature changes that type too.
 */
export const updates = {
  majTitre: 'Mises à jour',
  majVersionCourante: (version: string) => `Version installée : ${version}`,
  majAuto: 'Rechercher les mises à jour automatiquement',
  majAutoDesc:
    'Tolvix lit la liste des versions sur son site de téléchargement au lancement, puis toutes les six heures. La requête ne contient aucun identifiant.',
  majVerifierMaintenant: 'Vérifier maintenant',

  majEtatJamais: 'Aucune vérification depuis le lancement.',
  majEtatAJour: (checkedAt: string) => `Tolvix est à jour (dernière vérification : ${checkedAt}).`,
  majEtatVerification: 'Vérification…',
  majEtatTelechargement: 'Une nouvelle version est en cours de téléchargement…',
  // An empty version selects the sentence without a number, so a caller that doesn't know the
  // version can pass ''.
  majEtatPret: (version: string) =>
    version
      ? `La version ${version} est prête. Elle sera installée au prochain redémarrage.`
      : 'Une nouvelle version est prête. Elle sera installée au prochain redémarrage.',
  majEtatInactif: 'La recherche automatique est désactivée.',
  majEtatErreur: 'La vérification a échoué. Elle sera retentée plus tard.',
  majErreurVolumeLectureSeule:
    "Tolvix est lancé depuis l'image disque. Faites-le glisser dans le dossier Applications pour recevoir les mises à jour.",

  majPreteTitre: 'Mise à jour prête',
  // The inner choice drops the number and its space together: '2.1.0' begins with "Tolvix 2.1.0
  // est", '' with "Tolvix est".
  majPreteCorps: (version: string) =>
    `${version ? `Tolvix ${version}` : 'Tolvix'} est téléchargé. Redémarrez pour l'installer ; les sessions ouvertes seront fermées.`,
  majRedemarrer: 'Redémarrer',
  majPlusTard: 'Plus tard',
  majAucunePrete: "Aucune mise à jour n'est prête à être installée.",

  majLinuxDepot: (manager: string) =>
    `Les nouvelles versions arrivent avec les mises à jour du système (${manager}), depuis le dépôt de Tolvix.`,
  majLinuxDepotDesactive: (manager: string) =>
    `Le dépôt de Tolvix est désactivé dans les sources de logiciels du système (${manager}) : aucune nouvelle version n'arrive, correctifs compris. Réactivez-le ou téléchargez la nouvelle version sur le site de Tolvix.`,
  majLinuxSansDepot:
    "Le dépôt de Tolvix n'est pas configuré sur cet ordinateur. Téléchargez les nouvelles versions sur le site de Tolvix.",
};
/**
 * Without `as const` the plain entries have type string, so other wordings fit this type.
 */
export type UpdatesTexts = typeof updates;
