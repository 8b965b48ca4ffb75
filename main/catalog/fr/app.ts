/**
 * Holds the French texts of the application shell: the lock screen, the notices about sessions
 * opened or closed, the quit warning, the crash and panel error screens, and the connection
 * toasts. Functions insert a session name, an error or a count and return the finished sentence.
 * They only word what the caller reports and neither lock, close nor restore anything.
 */
export const app = {
  appLockScreenTitle: 'Application verrouillée',
  appLockPasswordPlaceholder: 'Mot de passe maître',
  ariaLabelMasterPassword: 'Mot de passe maître',
  ariaLabelConfirmPassword: 'Confirmation du mot de passe',
  appLockUnlock: 'Déverrouiller',
  appLockVerifying: 'Vérification…',
  appLockWrongPassword: 'Mot de passe incorrect',
  appLockCommError: 'Erreur de communication',
  appLockLockNow: 'Verrouiller maintenant',
  appLockAutoTimeout: "Verrouiller après une période d'inactivité (minutes, 0 = désactivé)",
  appLockTimeoutRefused:
    "Délai non enregistré, la valeur précédente est conservée. Saisissez un nombre entier de minutes, d'un jour au plus.",
  appLockDisconnectOnLock: 'Déconnecter les sessions au verrouillage',
  appLockDisconnectOnLockHelp:
    "Le verrouillage masque l'interface. Activez cette option pour déconnecter aussi les sessions SSH, RDP, VNC, Telnet et la console série.",

  appShellConnectedViaUrl: 'Connexion établie par un lien ssh://',
  appShellDisconnected: (session: string) => `${session} : session déconnectée`,
  appShellMcpSessionOpened: (session: string) => `Session ouverte par l'assistant : ${session}`,
  appShellMcpSessionClosed: (session: string) => `Session fermée par l'assistant : ${session}`,
  // The sentence reverses the order of the two numbers, which the compiler cannot tell apart: 3
  // chunks and 12 kilobytes give "12 Ko en 3 blocs". The size is printed as given, so it must
  // already be in kilobytes and rounded.
  appShellMcpFileWritten: (path: string, chunks: number, kilobytes: number) =>
    `L'assistant a écrit ${path} (${kilobytes} Ko en ${chunks} bloc${chunks > 1 ? 's' : ''})`,
  appShellMcpActivity: (activity: string) => `Assistant : ${activity}`,
  appStorePage: 'App Store',

  quitTitle: 'Sessions actives',
  // The noun and the adjective both take the plural, so the same test appears twice: 1 gives "1
  // session active" and 2 gives "2 sessions actives".
  quitMessage: (sessions: number) =>
    `${sessions} session${sessions > 1 ? 's' : ''} active${sessions > 1 ? 's' : ''}`,
  quitDetail: 'Si vous quittez, toutes les sessions SSH, RDP et terminaux seront fermés.',
  quitButton: 'Quitter',

  crashTitle: 'Tolvix a rencontré un problème',
  crashMessage: 'La fenêtre doit être rechargée. Les sessions actives seront fermées.',
  crashReloadButton: 'Recharger',

  // The panel name is the subject of the sentence, so errorBoundaryDefaultLabel begins with a
  // capital and fits here when a panel has no name.
  errorBoundaryTitle: (panel: string) => `${panel} a cessé de fonctionner`,
  errorBoundaryDefaultLabel: 'Ce panneau',
  errorBoundaryDesc: 'Le reste de Tolvix continue de fonctionner. Rechargez le panneau pour réessayer.',
  errorBoundaryReload: 'Recharger le panneau',

  notifSessionDisconnected: 'Session déconnectée',
  notifTransferComplete: 'Transfert terminé',
  notifVncConnectionError: (error: string) => `Erreur de connexion VNC : ${error}`,
  toastConnectedTo: (name: string) => `Connecté à ${name}`,
  toastConnectionFailedTo: (name: string) => `Échec de la connexion à ${name}`,
  toastRdpConnectionFailedTo: (name: string) => `Échec de la connexion RDP à ${name}`,
  // The auxiliary verb and the participle change along with the noun, so each form is written out
  // in full.
  toastRestoreFailedCount: (sessions: number) =>
    sessions > 1
      ? `${sessions} sessions n'ont pas pu être restaurées`
      : `${sessions} session n'a pas pu être restaurée`,
};
export type AppTexts = typeof app;
