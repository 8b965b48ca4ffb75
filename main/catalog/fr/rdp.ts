/**
 * Builds the French texts for remote desktop sessions: connection, certificate and security
 * warnings, toolbar, quality, statistics and assistant control. Two small formatters come first,
 * and the statistics and paste messages call them to write numbers the French way. This one keeps
 * at most one decimal and drops a useless zero: 12.34 gives « 12,3 » and 12 gives « 12 ». The
 * locale is fixed, so the result does not follow the language of the system. The text functions
 * keep no state and can be called in any order.
 */
const milliseconds = (value: number) => value.toLocaleString('fr-FR', { maximumFractionDigits: 1 });
/**
 * Groups thousands with a space, so 12345 reads « 12 345 ». It returns a string, so plural tests
 * must use the original number.
 */
const count = (value: number) => value.toLocaleString('fr-FR');

export const rdp = {
  rdpConnectingMessage: 'Connexion au bureau distant…',
  rdpConnecting: 'Connexion RDP…',
  // The total of 5 is part of the text, so it must match the number of attempts really made; only
  // the current one is passed, and 2 gives « essai 2/5 ».
  rdpReconnectingProgress: (attempt: number) => `Reconnexion… (essai ${attempt}/5)`,
  rdpReconnect: 'Reconnecter',
  rdpDisconnected: 'Déconnecté du serveur RDP',
  rdpConnectionInterrupted: 'La connexion au bureau distant a été interrompue.',
  rdpVideoStreamLost: 'Connexion au flux vidéo perdue',
  rdpConnectionFailedToProfile: (profile: string) => `Échec de la connexion RDP à ${profile}`,
  rdpSessionEndedTitle: 'Session RDP terminée',
  rdpSessionEndedMsg: 'La session RDP a été fermée.',
  rdpSessionReopen: 'Rouvrir la session',
  rdpSessionReopening: 'Réouverture de la session…',
  rdpSessionReopenFailedTitle: "La session n'a pas pu être rouverte",

  rdpCertChangedTitle: 'Le certificat du serveur a changé',
  // Explains why the refusal comes before login: the server would receive the password itself, so
  // its identity must be settled first.
  rdpCertChangedBody: (host: string) =>
    `L'identité présentée par ${host} n'est plus celle de la dernière connexion. La connexion a été refusée : RDP remet le mot de passe au serveur, un serveur non reconnu ne doit donc pas le recevoir.`,
  rdpCertSubject: 'Présenté par',
  rdpCertIssuer: 'Émis par',
  rdpCertOldSubject: 'Présenté auparavant par',
  rdpCertOldFingerprint: 'Empreinte connue',
  rdpCertNewFingerprint: 'Empreinte présentée',
  rdpCertSameIdentity:
    "Les noms du certificat n'ont pas changé. C'est normal après un renouvellement, mais des noms peuvent aussi être copiés.",
  rdpCertDifferentIdentity:
    "Rien ne relie ce certificat à celui de la dernière connexion : il peut s'agir d'un autre serveur.",
  rdpCertChangedAdvice:
    "Si le serveur vient d'être réinstallé ou son certificat renouvelé, vous pouvez continuer. Dans le doute, annulez et vérifiez l'empreinte auprès de l'administrateur.",

  rdpLegacyTitle: 'Ce serveur refuse les protocoles modernes',
  // Stays cautious with « peut-être », because refusing NLA and TLS does not prove that the older
  // layer will work.
  rdpLegacyBody: (host: string) =>
    `${host} n'a accepté ni NLA ni TLS. Il ne parle peut-être que la couche de sécurité RDP antérieure à TLS.`,
  rdpLegacyDetail:
    "Cette couche ne prouve pas l'identité du serveur et son chiffrement est faible : quelqu'un placé sur le réseau pourrait lire la session, mot de passe compris.",
  rdpLegacyAdvice:
    'Ne continuez que vers un serveur que vous connaissez, sur un réseau de confiance. Tolvix retiendra ce choix pour ce profil.',
  rdpLegacyConnectAnyway: 'Se connecter quand même',
  rdpLegacyAllowedLabel: "Autoriser l'ancienne sécurité RDP",
  rdpLegacyAllowedHint:
    "Pour les anciens serveurs sans NLA ni TLS. L'identité du serveur n'est pas vérifiée et le chiffrement est faible.",

  rdpCtrlAltDelButton: 'Ctrl+Alt+Suppr',
  rdpCtrlAltDel: 'Envoyer Ctrl+Alt+Suppr',
  rdpWinKey: 'Touche Windows',
  rdpWinKeyMac: 'Touche Windows (sur Mac : Cmd+Alt = Win)',
  rdpWinRButton: 'Win+R',
  rdpWinLButton: 'Win+L',
  rdpWinL: "Verrouiller l'ordinateur distant",
  rdpWinTabButton: 'Win+Tab',
  rdpWinTab: 'Affichage des tâches',
  rdpWinDButton: 'Win+D',
  rdpWinEButton: 'Win+E',
  rdpTaskManager: 'Gestionnaire des tâches',
  rdpFullscreen: 'Plein écran',
  rdpExitFullscreen: 'Quitter le plein écran',
  rdpFullscreenFallback: 'Plein écran',
  rdpExitFullscreenFallback: 'Quitter le plein écran',
  rdpPinToolbar: "Épingler la barre d'outils",
  rdpDetachToolbar: "Détacher la barre d'outils",

  rdpQuality: 'Qualité',
  rdpQualityHigh: 'Haute',
  rdpQualityBalanced: 'Équilibrée',
  rdpQualityLow: 'Basse',
  rdpResolution: 'Résolution',
  rdpResolutionAuto: 'Auto (ajuster à la fenêtre)',
  rdpEnableAdaptiveQuality: 'Activer la qualité automatique',
  rdpDisableAdaptiveQuality: 'Désactiver la qualité automatique',
  rdpQualityReducedTitle: 'Qualité réduite',
  rdpQualityReducedMsg: "L'affichage prend du retard, la qualité a été réduite automatiquement",
  rdpQualityRestoredTitle: 'Qualité augmentée',
  rdpQualityRestoredMsg: "L'affichage est fluide, la qualité a été augmentée automatiquement",

  rdpNetStatsTooltip: 'Débit reçu et images par seconde',
  rdpStatsTitle: 'Dernière seconde',
  // The plural tests read the raw numbers while the display uses count: 1500 and 1 give « 1 500
  // mises à jour en 1 rafale ».
  rdpStatsServer: (updates: number, bursts: number) =>
    `Serveur : ${count(updates)} mise${updates > 1 ? 's' : ''} à jour en ${count(bursts)} rafale${bursts > 1 ? 's' : ''}`,
  // The figures in brackets describe some of the encoded images and are not added to the total.
  rdpStatsEncoded: (frames: number, fullScreen: number, midBurst: number) =>
    `Images encodées : ${frames} (plein écran : ${fullScreen}, en cours de rafale : ${midBurst})`,
  rdpStatsDrawn: (frames: number) => `Images affichées : ${frames}`,
  // Measures from the first update of a burst, so the length of the burst is included. For the
  // same burst, this cannot be shorter than the time in rdpStatsAfterLast.
  rdpStatsWait: (average: number, maximum: number) =>
    `1re mise à jour → capture : ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms, rafale comprise`,
  // Counts from the last update, which leaves out the burst itself and shows only the wait before
  // capture.
  rdpStatsAfterLast: (average: number, maximum: number) =>
    `Dernière mise à jour → capture : ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms`,
  rdpStatsEncode: (average: number, maximum: number) =>
    `Encodage : ${milliseconds(average)} ms, max ${milliseconds(maximum)} ms`,
  rdpStatsDecode: (perFrame: number) => `Décodage : ${milliseconds(perFrame)} ms par image`,
  // Rounds to whole milliseconds instead of using the helper, which would keep a decimal: 41.6
  // gives « 42 ms ». The value is a 95 % bound, so a few images may take longer.
  rdpStatsDelay: (delay: number) =>
    `Retard d'affichage : ${delay.toLocaleString('fr-FR', { maximumFractionDigits: 0 })} ms au plus pour 95 % des images`,
  rdpStatsRefused: (frames: number) => `Images écartées, file d'attente pleine : ${frames}`,

  rdpPasteTooLongTitle: 'Texte trop long à taper',
  // Applies when the text would be typed key by key in place of the clipboard. The limit is
  // displayed before the length, the reverse of the parameter order; both are numbers, so
  // TypeScript would not notice a swap. With 5000 and 2000, the text announces a limit of « 2 000
  // » and a length of « 5 000 ».
  rdpPasteTooLongMsg: (length: number, limit: number) =>
    `Le presse-papiers de la session ne répond pas, et Tolvix ne tape pas plus de ${count(limit)} caractères à sa place. Ce texte en compte ${count(length)}.`,
  rdpPasteTooLargeTitle: 'Texte trop long à coller',
  // Concerns a paste through the clipboard, with its own limit. Here the length comes first in the
  // sentence, as in the parameters.
  rdpPasteTooLargeMsg: (length: number, limit: number) =>
    `Ce texte compte ${count(length)} caractères ; la limite est de ${count(limit)}.`,

  rdpAssistantDriving: "L'assistant contrôle cette session",
  rdpAssistantStop: 'Arrêter',
  rdpAssistantStopped: "Contrôle par l'assistant arrêté",
  rdpAssistantResume: 'Autoriser à nouveau',
  rdpAssistantResumeError: "L'assistant n'a pas pu être autorisé à nouveau",

  rdpPortDefault: 'Port par défaut',
  rdpDefaultPortDesc: "Proposé à la création d'un profil RDP",
  rdpGfx: 'Mode graphique GFX (expérimental)',
  rdpGfxDesc:
    "Le mode d'affichage des clients RDP récents : Windows envoie ses images au rythme où Tolvix les affiche. Si aucune image n'arrive, Tolvix revient au mode classique. S'applique aux nouvelles connexions.",
};
/**
 * Covers only the texts: the two formatters stay private to this module, so a translation needs
 * its own to write numbers in its locale.
 */
export type RdpTexts = typeof rdp;
