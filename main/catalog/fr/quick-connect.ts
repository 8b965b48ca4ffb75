/**
 * Brings together the French texts for quick connection, the connection history, and reaching this
 * Mac over SSH when a local shell is not allowed. Texts that name a target or profile are
 * functions, often beside a shorter version without the name.
 */
export const quickConnect = {
  quickConnectSearch: 'Rechercher un profil ou saisir utilisateur@hôte:port…',
  // Accepts a profile name as well as a typed address: 'root@srv:22' gives « Se connecter à
  // root@srv:22 ».
  quickConnectTo: (target: string) => `Se connecter à ${target}`,
  quickConnectSSHAgent: 'SSH par agent',
  quickConnectNavigate: 'Naviguer',
  quickConnectConnect: 'Se connecter',

  connected: 'Connecté',
  connectedToProfile: (profile: string) => `Connecté à ${profile}`,
  connectionFailed: 'Échec de la connexion',
  connectionFailedToProfile: (profile: string) => `Échec de la connexion à ${profile}`,
  disconnect: 'Déconnecter',
  disconnectError: 'Échec de la déconnexion',

  historySearchPlaceholder: "Rechercher dans l'historique des connexions…",
  historySearchEmpty: "Aucune connexion dans l'historique",
  historySearchNoProfile: 'Profil introuvable (supprimé ?)',
  historyJustNow: "à l'instant",
  // Does no conversion, so the caller picks the unit: 90 gives « 90 min », not « 1 h ». The
  // abbreviations min, h and j take no plural.
  historyMinutes: (minutes: number) => `${minutes} min`,
  historyHours: (hours: number) => `${hours} h`,
  historyDays: (days: number) => `${days} j`,
  historyClear: "Effacer l'historique",
  historyClearConfirm: "Effacer tout l'historique des connexions ?",

  thisMacTerminal: 'Terminal sur ce Mac',
  thisMacIntro:
    "La version App Store n'a pas le droit de lancer un shell, mais elle peut se connecter à ce Mac par SSH, comme à un serveur.",
  thisMacStep1: 'Dans Réglages Système > Général > Partage, activez « Session à distance ».',
  thisMacOpenSharing: 'Ouvrir les réglages de partage',
  thisMacStep2: 'Connectez-vous avec votre compte sur ce Mac. Son mot de passe vous sera demandé.',
  thisMacUsername: "Nom d'utilisateur sur ce Mac",
  thisMacConnect: 'Se connecter',
  thisMacProfileName: 'Ce Mac',
  thisMacSharingError: "Les réglages de partage n'ont pas pu s'ouvrir",
};
export type QuickConnectTexts = typeof quickConnect;
