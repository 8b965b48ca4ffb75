/**
 * Supplies the French text of the sidebar: accessibility labels, connection tree, search, context
 * menus and folder actions. The functions only set names and counts into a sentence; finding the
 * profiles and counting the sessions is left to the caller. Counts must be final when passed,
 * since they also select the singular or plural wording.
 */
export const sidebar = {
  ariaSidebarNav: 'Barre latérale',
  ariaConnectionsTree: 'Arborescence des connexions',
  ariaFolderExpanded: 'dossier déplié',
  ariaFolderCollapsed: 'dossier replié',
  ariaProfileConnected: 'connecté',
  ariaProfileConnecting: 'connexion en cours',

  sidebarConnectionsTitle: 'Connexions',
  searchProfile: 'Rechercher un profil…',
  // The query is echoed exactly as passed, so any trimming has to happen before the call.
  sidebarNoResults: (query: string) => `Aucun résultat pour « ${query} »`,
  favorites: 'Favoris',
  recentConnections: 'Connexions récentes',
  removeFromRecents: 'Retirer des connexions récentes',
  sidebarInFolder: (folder: string) => `dans ${folder}`,
  emptyFolder: 'Dossier vide',

  sidebarNoProfilesSaved: 'Aucun profil enregistré',
  noProfilesDesc: 'Créez une première connexion ou importez votre fichier ~/.ssh/config.',
  sidebarCreateConnection: 'Créer une connexion',
  sidebarImportSSHConfig: 'Importer ~/.ssh/config',

  sidebarActiveSessions: (sessions: number) => `Sessions actives (${sessions})`,
  sidebarSessionFallback: 'Session',

  ctxConnect: 'Se connecter',
  ctxEditProfile: 'Modifier le profil',
  ctxDuplicate: 'Dupliquer',
  ctxFavorite: 'Ajouter aux favoris',
  ctxUnfavorite: 'Retirer des favoris',
  sidebarMoveToFolder: 'Déplacer vers un dossier',
  sidebarMoveUp: 'Monter',
  sidebarMoveDown: 'Descendre',
  // The position is printed unchanged, so it has to be counted from 1: ("web", 2, 5) gives "web :
  // position 2 sur 5". An array index would be announced one too low.
  sidebarMovedToPosition: (name: string, position: number, total: number) =>
    `${name} : position ${position} sur ${total}`,
  ctxDeleteProfile: 'Supprimer le profil',

  // French keeps the singular for 0 and 1, hence the test for more than 1: 1 gives "Ouvrir 1
  // session" and 3 gives "Ouvrir 3 sessions".
  folderOpenSessions: (sessions: number) => `Ouvrir ${sessions} session${sessions > 1 ? 's' : ''}`,
  folderOpenSessionsAllOpen: 'Toutes les sessions sont ouvertes',
  ctxNewFolder: 'Nouveau dossier',
  sidebarNewSubfolder: 'Nouveau sous-dossier',
  sidebarSubfolderNamePlaceholder: 'Nom du dossier',
  ctxRenameFolder: 'Renommer le dossier',
  sidebarFolderColor: 'Couleur du dossier',
  sidebarRegroupTabs: 'Grouper les onglets du dossier',
  sidebarNoFolder: 'Sans dossier',
  sidebarDeleteFolder: 'Supprimer le dossier',
  // The question and its consequence are separated by a newline, which shows only where the
  // display preserves line breaks. With 3 profiles the second line begins "Ses 3 connexions
  // passent à la racine". The other wording prints no number and speaks of a single connection.
  sidebarDeleteFolderConfirm: (folder: string, profiles: number) =>
    `Supprimer le dossier « ${folder} » ?\n${
      profiles > 1
        ? `Ses ${profiles} connexions passent à la racine ; elles ne sont pas supprimées.`
        : "Sa connexion passe à la racine ; elle n'est pas supprimée."
    }`,

  sidebarResize: 'Redimensionner la barre latérale',
  sidebarCollapse: 'Masquer la barre latérale',
  sidebarExpand: 'Afficher la barre latérale',
};
export type SidebarTexts = typeof sidebar;
