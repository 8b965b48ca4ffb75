/**
 * Holds the French wording of the identity warnings for SSH, VNC and FTPS servers, and the titles
 * and filters of the file dialogs. Fixed texts are plain strings; texts that carry a host, a port,
 * a fingerprint or a method are functions that build a new string and keep no state. A warning is
 * split over several entries (title, headline, explanation, advice, buttons), so a change to one
 * must still read well beside its siblings. The type exported at the end is derived from the
 * object and follows it without a second edit.
 */
export const dialogs = {
  dlgSshSecurityWarning: 'Avertissement de sécurité SSH',
  dlgSshKeyChanged: (host: string, port: number) =>
    `Avertissement : la clé SSH de ${host}:${port} a changé !`,
  dlgSshMitmWarning: 'Cela peut indiquer une attaque de type « man-in-the-middle » (MITM).',
  dlgSshAlgorithm: (algorithm: string) => `Algorithme : ${algorithm}`,
  dlgSshFingerprint: (fingerprint: string) => `Empreinte : ${fingerprint}`,
  dlgSshKeyChangedAdvice:
    "Si vous avez réinstallé le serveur SSH récemment, vous pouvez continuer. Dans le doute, annulez et vérifiez auprès de l'administrateur.",
  dlgBtnCancelConnection: 'Annuler la connexion',
  dlgBtnUpdateAndContinue: 'Mettre à jour et continuer',
  dlgSshUnknownKey: 'Clé SSH inconnue',
  dlgSshConnectingTo: (host: string, port: number) => `Connexion à ${host}:${port}`,
  dlgSshFirstTimeWarning:
    "Vous vous connectez pour la première fois à ce serveur. Vérifiez l'empreinte de la clé avant d'accepter.",
  dlgBtnCancel: 'Annuler',
  dlgBtnTrustAndContinue: 'Faire confiance et continuer',

  // For a server that used to present a key and now offers a method with none: there is no new
  // fingerprint to compare, so the detail explains the change in words. The advice promises that
  // going on forgets the recorded fingerprint, which the code behind the button has to honour.
  dlgVncDowngrade: (host: string, port: number) =>
    `Le serveur VNC ${host}:${port} ne s'authentifie plus par clé`,
  dlgVncDowngradeDetail:
    "Ce serveur présentait jusqu'ici une clé d'identité, et il propose maintenant une méthode qui n'en présente aucune. Votre mot de passe partirait donc vers un serveur non vérifié.",
  dlgVncDowngradeAdvice:
    "Si vous venez de changer la configuration de ce serveur, vous pouvez continuer : l'empreinte enregistrée sera oubliée. Dans le doute, annulez.",
  // Unlike the downgrade above, this speaks of one method replaced by another, and the detail
  // below names both.
  dlgVncProtocolChanged: (host: string, port: number) =>
    `Ce serveur VNC a changé de méthode d'authentification (${host}:${port})`,
  // The blank line inside the template is part of the text and separates two paragraphs; indenting
  // the last paragraph would put those spaces in the message. Both arguments land in mid-sentence,
  // before a full stop, so they must be short names without punctuation of their own.
  dlgVncProtocolChangedDetail: (previous: string, presented: string) =>
    `Cet hôte s'authentifiait jusqu'ici par ${previous}. Il présente maintenant ${presented}.

Une reconfiguration légitime (par exemple un Raspberry Pi passé de RealVNC à wayvnc) et une machine qui se fait passer pour le serveur se ressemblent en tout point : la liste des méthodes arrive avant toute authentification, et rien ne la signe.`,
  // Here nothing can be compared, which is not the same as a changed identity. The detail tells
  // the user that the answer will not be recorded, so this pair of texts fits only a prompt whose
  // answer is not saved.
  dlgVncStoreUnreadable: (host: string, port: number) =>
    `Impossible de vérifier l'identité de ${host}:${port}`,
  dlgVncStoreUnreadableDetail:
    "Le fichier des serveurs VNC de confiance n'a pas pu être lu. L'identité de ce serveur ne peut donc être comparée à rien, et votre réponse ne sera pas enregistrée.",
  dlgVncSecurityWarning: 'Avertissement de sécurité VNC',
  // The method is the same but the key differs, so two fingerprints exist and the two lines below
  // can show them together.
  dlgVncKeyChanged: (host: string, port: number) =>
    `La clé d'identité du serveur VNC ${host}:${port} a changé !`,
  dlgVncMitmWarning:
    "Cela peut signifier qu'un tiers s'interpose. Votre nom d'utilisateur et votre mot de passe sont chiffrés vers cette clé : un serveur non vérifié les recevrait.",
  // The recorded value goes here and the one just received goes in the next entry. Both are plain
  // strings, so the compiler would not notice a swap, and the user would compare them the wrong
  // way round.
  dlgVncFingerprintPrevious: (fingerprint: string) => `Empreinte enregistrée : ${fingerprint}`,
  dlgVncFingerprintNew: (fingerprint: string) => `Empreinte présentée : ${fingerprint}`,
  dlgVncKeyChangedAdvice:
    "Si vous avez réinstallé ce serveur récemment, vous pouvez continuer. Dans le doute, annulez et vérifiez auprès de l'administrateur.",

  dlgFtpsSecurityWarning: 'Avertissement de sécurité FTPS',
  // The warning that follows says the user name and password have not been sent yet. That is true
  // only if this prompt comes before the login, so the order of the connection steps matters to
  // the wording.
  dlgFtpsCertChanged: (host: string, port: number) =>
    `Le certificat du serveur FTPS ${host}:${port} a changé`,
  dlgFtpsMitmWarning:
    "Cela peut signifier qu'un tiers s'interpose. Votre nom d'utilisateur et votre mot de passe n'ont pas encore été envoyés : ils partiraient vers ce serveur, et vos fichiers passeraient par lui.",
  dlgFtpsFingerprintPrevious: (fingerprint: string) => `Empreinte enregistrée : ${fingerprint}`,
  dlgFtpsFingerprintNew: (fingerprint: string) => `Empreinte présentée : ${fingerprint}`,
  dlgFtpsCertChangedAdvice:
    "Si le certificat de ce serveur vient d'être remplacé, vous pouvez continuer. Dans le doute, annulez et vérifiez auprès de l'administrateur.",
  // Same headline as for VNC, but the detail names the FTPS file and also carries the advice to
  // cancel when in doubt.
  dlgFtpsStoreUnreadable: (host: string, port: number) =>
    `Impossible de vérifier l'identité de ${host}:${port}`,
  dlgFtpsStoreUnreadableDetail:
    "Le fichier des serveurs FTPS de confiance n'a pas pu être lu. L'identité de ce serveur ne peut donc être comparée à rien, et votre réponse ne sera pas enregistrée. Dans le doute, annulez.",

  dlgExportProfilesTitle: 'Exporter les profils Tolvix',
  dlgExportSessionLogTitle: 'Exporter le journal de session',
  dlgExportSnippetsTitle: 'Exporter les commandes rapides',
  dlgFilterAllFiles: 'Tous les fichiers',
  dlgFilterLogFiles: 'Fichiers journaux',
  dlgFilterTolvixFile: 'Fichier Tolvix',
  dlgImportSnippetsTitle: 'Importer des commandes rapides',
};
/**
 * Derived without `as const`, so fixed texts count as `string` and not as these exact sentences.
 * An object checked against this type needs the same keys and compatible functions, but may word
 * them differently.
 */
export type DialogsTexts = typeof dialogs;
