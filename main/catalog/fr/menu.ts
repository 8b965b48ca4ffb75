/**
 * Lists the French labels for the application menu, the File, Edit, View, Window and Help menus,
 * and the Dock menu. Only the tab entry is a function, as its label depends on a number. The
 * labels carry no keyboard shortcuts and no actions, so changing one alters only what is
 * displayed.
 */
export const menu = {
  menuAbout: 'A propos de Tolvix',
  menuPreferences: 'Réglages…',
  menuHide: 'Masquer Tolvix',
  menuHideOthers: 'Masquer les autres',
  menuShowAll: 'Tout afficher',
  menuQuit: 'Quitter Tolvix',

  menuFile: 'Fichier',
  menuNewConnection: 'Nouvelle connexion…',
  menuNewLocalTerminal: 'Nouveau terminal local',
  menuCloseTab: "Fermer l'onglet",
  // Prints the number as received, without adding 1: the caller must count from 1 to obtain «
  // Onglet 1 » for the first tab.
  menuTab: (number: number) => `Onglet ${number}`,

  menuEdit: 'Edition',

  menuView: 'Affichage',
  menuReload: 'Recharger',
  menuForceReload: 'Forcer le rechargement',
  menuDevTools: 'Outils de développement',
  menuResetZoom: 'Zoom par défaut',
  menuZoomIn: 'Zoom avant',
  menuZoomOut: 'Zoom arrière',
  menuClearTerminal: 'Effacer le terminal',
  menuFullscreen: 'Plein écran',

  menuWindow: 'Fenêtre',
  menuMinimize: 'Minimiser',
  menuZoom: 'Zoom',
  menuMaximize: 'Agrandir',
  menuBringToFront: 'Tout mettre au premier plan',
  menuMainWindow: 'Fenêtre principale Tolvix',

  menuHelp: 'Aide',
  menuKeyboardShortcuts: 'Raccourcis clavier',
  menuDocumentation: 'Documentation',
  menuReportBug: 'Signaler un bug',
  menuPrivacyPolicy: 'Politique de confidentialité',

  dockMenuRecentConnections: 'Connexions récentes',
  dockMenuNoRecents: 'Aucune connexion récente',
};
export type MenuTexts = typeof menu;
