/**
 * Supplies the French texts of VNC sessions: connection progress, failures, server identity,
 * authentication methods, display options and the list of approved servers. Fixed messages are
 * strings; those that depend on the session are functions that return the finished sentence. Error
 * texts and method names are inserted exactly as the caller passes them, without translation or
 * formatting. VncTexts takes its shape from this object.
 */
export const vnc = {
  vncConnectingMessage: 'Connexion VNC en cours…',
  vncConnecting: 'Connexion VNC…',
  // Both numbers are shown as given, so attempt has to count from 1: (2, 5) reads "essai 2/5".
  vncReconnectingProgress: (attempt: number, maximum: number) => `Reconnexion… (essai ${attempt}/${maximum})`,
  vncReconnect: 'Reconnecter',
  vncDisconnected: 'Déconnecté du serveur VNC',
  vncConnectionInterrupted: 'La connexion VNC a été interrompue.',
  vncVideoStreamLost: 'Connexion au serveur VNC perdue',
  // The error follows the colon unchanged and ends the sentence, so it should read well there and
  // needs no full stop added here.
  vncTransportFailed: (error: string) => `Connexion au serveur VNC perdue : ${error}`,
  vncNegotiationFailed: (error: string) => `Échec de la négociation avec le serveur VNC : ${error}`,
  vncInitError: "Échec de l'initialisation du client VNC",
  vncErrorWithMessage: (error: string) => `Erreur VNC : ${error}`,

  vncAuthenticationDenied: 'Authentification VNC refusée',
  vncEnterPasswordAgain: 'Saisir à nouveau le mot de passe',
  vncCredentialsRequired: 'Le serveur VNC demande une authentification',
  vncUsernameRequiredByServer:
    "Ce serveur demande un nom d'utilisateur en plus du mot de passe. Ajoutez-le dans le profil, puis reconnectez-vous.",
  vncPasswordRequiredByServer:
    'Ce serveur demande un mot de passe. Ajoutez-le dans le profil, puis reconnectez-vous.',

  vncSecurityDowngraded: "Connexion interrompue : ce serveur s'authentifiait par une clé et ne le fait plus.",
  vncServerRejected: "Connexion refusée : l'identité du serveur VNC n'a pas été approuvée",
  vncServerKeyMissing: "Le serveur VNC n'a pas présenté de clé d'identité utilisable",
  vncServerKeyNotStored: 'Empreinte du serveur non enregistrée',
  vncServerKeyNotStoredDetail:
    'La connexion continue, mais Tolvix vous demandera de vérifier à nouveau ce serveur la prochaine fois.',

  // methods is one text, not an array: the caller joins the names before the call.
  vncProbeIncompatible: (methods: string) =>
    `Aucune méthode d'authentification en commun avec ce serveur. Il propose : ${methods}`,
  // Unlike the neighbouring messages, this takes a single method, because the sentence is written
  // in the singular.
  vncProbeNotCompletable: (method: string) =>
    `Ce serveur exige ${method}, une méthode que Tolvix ne peut pas mener à bien.`,
  vncProbeCleartextOnly: (methods: string) =>
    `Ce serveur n'accepte que des méthodes qui enverraient les identifiants en clair (${methods}). Tolvix refuse de les utiliser.`,
  // An empty list gets its own sentence; otherwise the first one would end in empty parentheses.
  // 'TLSNone' would give "(TLSNone)".
  vncProbeNoUsableSubtype: (methods: string) =>
    methods
      ? `Tolvix ne prend en charge aucune des méthodes VeNCrypt de ce serveur (${methods}).`
      : 'Ce serveur ne propose aucune méthode VeNCrypt.',

  vncPasteClipboard: 'Coller',
  vncClipboardSentTitle: 'Presse-papiers envoyé au bureau distant',
  vncClipboardSentDetail: 'Ce texte ne peut pas être tapé automatiquement : collez-le sur le bureau distant.',
  vncClipboardSync: 'Envoyer le presse-papiers au serveur VNC',
  vncViewOnly: 'Affichage seul',
  vncQualityHigh: 'Haute',
  vncQualityBalanced: 'Équilibrée',
  vncQualityLow: 'Basse',
  vncScaleAdapt: 'Ajuster',
  vncScale1to1: 'Taille réelle (1:1)',
  vncFullscreen: 'Plein écran',
  vncExitFullscreen: 'Quitter le plein écran',

  vncKnownServersTitle: 'Serveurs VNC approuvés',
  vncKnownServersDesc:
    "Serveurs dont vous avez accepté la clé d'identité pour les connexions chiffrées RSA-AES. Retirez un serveur après sa réinstallation, ou pour vérifier sa clé à la prochaine connexion.",
  vncKnownServersEmpty: 'Aucun serveur VNC approuvé',
  vncKnownServersRemoved: 'Serveur VNC oublié',
};
/**
 * Functions keep their parameter lists in this type, so adding a parameter here also affects code
 * typed with it.
 */
export type VncTexts = typeof vnc;
