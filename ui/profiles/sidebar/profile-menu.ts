/*
 * Builds the sidebar's menus for a profile and for a folder as plain lists of labels and
 * callbacks, with 'separateur' between groups. Labels and ticks are worked out when the list is
 * built, so a list already built doesn't follow later changes.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { normalizeFolderPath } from '../../shell/sessions/folder-path.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { duplicateProfile, toggleFavorite } from '../change-profile.ts';
import type { SidebarActions } from './sidebar-actions.ts';
import type { SidebarMenuEntry } from './sidebar-menu.tsx';

/** What can be done with a profile. */
export function profileMenu(
  profile: ProfileRecord,
  t: Dictionary,
  { connectProfile, editProfile, askDeleteProfile }: SidebarActions,
): (SidebarMenuEntry | 'separateur')[] {
  const { id, favorite } = profile;
  // Connecting, editing and deleting are passed on by id, while duplicating and the favourite
  // switch work on the record as it was when the menu was built.
  return [
    { libelle: t.ctxConnect, onSelect: () => connectProfile(id) },
    'separateur',
    { libelle: t.ctxEditProfile, onSelect: () => editProfile(id) },
    { libelle: t.ctxDuplicate, onSelect: () => duplicateProfile(profile) },
    { libelle: favorite ? t.ctxUnfavorite : t.ctxFavorite, onSelect: () => toggleFavorite(profile) },
    'separateur',
    { libelle: t.ctxDeleteProfile, onSelect: () => askDeleteProfile(id) },
  ];
}

/** What can be done with a folder. */
export function folderMenu(path: string, t: Dictionary): (SidebarMenuEntry | 'separateur')[] {
  const { tabGroupFolders, setFolderTabGrouping } = SessionStore.getState();
  // The path is normalised for the lookup only; the setter below receives it as it came.
  const isGrouped = tabGroupFolders.includes(normalizeFolderPath(path));
  return [
    {
      libelle: t.sidebarRegroupTabs,
      coche: isGrouped,
      // Sets the opposite of the tick that was shown, even if the grouping has changed since the
      // menu was built.
      onSelect: () => setFolderTabGrouping(path, !isGrouped),
    },
  ];
}
