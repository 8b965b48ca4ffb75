import { adHocProfileId } from '../../../model/history-entry.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { localProfileId } from './session-tab.ts';

/** One text for every way to write a profile folder: "/a//b/" is "a/b". Empty: no folder. */
export function normalizeFolderPath(path: string | undefined): string {
  return path?.split('/').filter(Boolean).join('/') ?? '';
}

/** The folder by which a profile's tabs are grouped. */
export function tabFolder(
  profileId: string,
  profilesById: ReadonlyMap<string, ProfileRecord>,
): string | undefined {
  if (!profileId || profileId === localProfileId || profileId === adHocProfileId) return undefined;
  return normalizeFolderPath(profilesById.get(profileId)?.group) || undefined;
}

/** The folder itself or its closest ancestor among the grouped ones. */
export function nearestGroupedFolder(
  folder: string | undefined,
  groupedFolders: readonly string[],
): string | undefined {
  let path = normalizeFolderPath(folder);
  while (path && !groupedFolders.includes(path)) path = path.slice(0, Math.max(0, path.lastIndexOf('/')));
  return path || undefined;
}
