/*
 * Supplies the German text for the sidebar: the connection tree, its search, the context menus for
 * profiles and folders, and the screen reader labels. Functions insert names and counts and settle
 * singular or plural on the spot. They only produce wording; moving, opening or deleting is up to
 * the caller.
 */
import type { SidebarTexts } from '../fr/sidebar.ts';

export const sidebar: SidebarTexts = {
  ariaSidebarNav: 'Seitenleiste',
  ariaConnectionsTree: 'Verbindungsbaum',
  ariaFolderExpanded: 'Ordner aufgeklappt',
  ariaFolderCollapsed: 'Ordner zugeklappt',
  ariaProfileConnected: 'verbunden',
  ariaProfileConnecting: 'Verbindung wird aufgebaut',

  sidebarConnectionsTitle: 'Verbindungen',
  searchProfile: 'Profile durchsuchen…',
  // The query is shown as typed, between German quotation marks.
  sidebarNoResults: (query) => `Keine Treffer für „${query}“`,
  favorites: 'Favoriten',
  recentConnections: 'Letzte Verbindungen',
  removeFromRecents: 'Aus den letzten Verbindungen entfernen',
  sidebarInFolder: (folder) => `in ${folder}`,
  emptyFolder: 'Leerer Ordner',

  sidebarNoProfilesSaved: 'Keine Profile gespeichert',
  noProfilesDesc: 'Erstellen Sie Ihre erste Verbindung oder importieren Sie Ihre Datei ~/.ssh/config.',
  sidebarCreateConnection: 'Verbindung erstellen',
  sidebarImportSSHConfig: '~/.ssh/config importieren',

  sidebarActiveSessions: (sessions) => `Aktive Sitzungen (${sessions})`,
  sidebarSessionFallback: 'Sitzung',

  ctxConnect: 'Verbinden',
  ctxEditProfile: 'Profil bearbeiten',
  ctxDuplicate: 'Duplizieren',
  ctxFavorite: 'Zu Favoriten hinzufügen',
  ctxUnfavorite: 'Aus Favoriten entfernen',
  sidebarMoveToFolder: 'In Ordner verschieben',
  sidebarMoveUp: 'Nach oben',
  sidebarMoveDown: 'Nach unten',
  // The position is printed unchanged, so the caller must count from 1: the first of four entries
  // needs 1 and 4 to read “Position 1 von 4”.
  sidebarMovedToPosition: (name, position, total) => `${name}: Position ${position} von ${total}`,
  ctxDeleteProfile: 'Profil löschen',

  // The ending is attached to the noun: 1 gives “1 Sitzung öffnen”, 3 gives “3 Sitzungen öffnen”.
  folderOpenSessions: (sessions) => `${sessions} Sitzung${sessions > 1 ? 'en' : ''} öffnen`,
  folderOpenSessionsAllOpen: 'Alle Sitzungen sind geöffnet',
  ctxNewFolder: 'Neuer Ordner',
  sidebarNewSubfolder: 'Neuer Unterordner',
  sidebarSubfolderNamePlaceholder: 'Ordnername',
  ctxRenameFolder: 'Ordner umbenennen',
  sidebarFolderColor: 'Ordnerfarbe',
  sidebarRegroupTabs: 'Tabs des Ordners gruppieren',
  sidebarNoFolder: 'Ohne Ordner',
  sidebarDeleteFolder: 'Ordner löschen',
  // The question and the explanation are separated by a real newline, so the place that shows it
  // must preserve line breaks. Line breaks inside the placeholder are code and do not reach the
  // text. With 3 profiles the second line begins “Die 3 Verbindungen”; with 1 the number is
  // dropped and the verbs become singular.
  sidebarDeleteFolderConfirm: (folder, profiles) =>
    `Ordner „${folder}“ löschen?\n${
      profiles > 1
        ? `Die ${profiles} Verbindungen darin bleiben erhalten und rücken auf die oberste Ebene.`
        : 'Die Verbindung darin bleibt erhalten und rückt auf die oberste Ebene.'
    }`,

  sidebarResize: 'Breite der Seitenleiste ändern',
  sidebarCollapse: 'Seitenleiste ausblenden',
  sidebarExpand: 'Seitenleiste einblenden',
};
