/*
 * Provides the English text of the connections sidebar: labels for assistive technology, search,
 * context menu entries and folder actions. Most values are plain strings; the functions insert a
 * name or a count and, where the sentence depends on it, pick the singular or plural form
 * themselves, so callers pass raw numbers.
 */
import type { SidebarTexts } from '../fr/sidebar.ts';

export const sidebar: SidebarTexts = {
  ariaSidebarNav: 'Sidebar',
  ariaConnectionsTree: 'Connection tree',
  ariaFolderExpanded: 'folder expanded',
  ariaFolderCollapsed: 'folder collapsed',
  ariaProfileConnected: 'connected',
  ariaProfileConnecting: 'connecting',

  sidebarConnectionsTitle: 'Connections',
  searchProfile: 'Search profiles…',
  sidebarNoResults: (query) => `No results for "${query}"`,
  favorites: 'Favorites',
  recentConnections: 'Recent connections',
  removeFromRecents: 'Remove from recent connections',
  sidebarInFolder: (folder) => `in ${folder}`,
  emptyFolder: 'Empty folder',

  sidebarNoProfilesSaved: 'No saved profiles',
  noProfilesDesc: 'Create your first connection or import your ~/.ssh/config file.',
  sidebarCreateConnection: 'Create a connection',
  sidebarImportSSHConfig: 'Import ~/.ssh/config',

  sidebarActiveSessions: (sessions) => `Active sessions (${sessions})`,
  sidebarSessionFallback: 'Session',

  ctxConnect: 'Connect',
  ctxEditProfile: 'Edit profile',
  ctxDuplicate: 'Duplicate',
  ctxFavorite: 'Add to favorites',
  ctxUnfavorite: 'Remove from favorites',
  sidebarMoveToFolder: 'Move to folder',
  sidebarMoveUp: 'Move up',
  sidebarMoveDown: 'Move down',
  // Both numbers are inserted as received, with no offset added. The caller passes a position
  // counted from one, so the first of four reads "position 1 of 4".
  sidebarMovedToPosition: (name, position, total) => `${name}: position ${position} of ${total}`,
  ctxDeleteProfile: 'Delete profile',

  // The plural s appears from 2 upwards: 1 gives "Open 1 session" and 3 gives "Open 3 sessions".
  folderOpenSessions: (sessions) => `Open ${sessions} session${sessions > 1 ? 's' : ''}`,
  folderOpenSessionsAllOpen: 'All sessions are open',
  ctxNewFolder: 'New folder',
  sidebarNewSubfolder: 'New subfolder',
  sidebarSubfolderNamePlaceholder: 'Folder name',
  ctxRenameFolder: 'Rename folder',
  sidebarFolderColor: 'Folder color',
  sidebarRegroupTabs: "Group the folder's tabs",
  sidebarNoFolder: 'No folder',
  sidebarDeleteFolder: 'Delete folder',
  // The \n puts the consequence on its own line under the question. With 3 profiles it reads "Its
  // 3 connections move to the top level"; at 1 or below the singular sentence is used, which shows
  // no number.
  sidebarDeleteFolderConfirm: (folder, profiles) =>
    `Delete the folder "${folder}"?\n${
      profiles > 1
        ? `Its ${profiles} connections move to the top level; they are not deleted.`
        : 'Its connection moves to the top level; it is not deleted.'
    }`,

  sidebarResize: 'Resize the sidebar',
  sidebarCollapse: 'Hide the sidebar',
  sidebarExpand: 'Show the sidebar',
};
