import type { ProfileRecord } from '../../../model/profile.ts';
import { normalizeFolderPath } from '../sessions/folder-path.ts';
import { normalizeColor } from './normalize-color.ts';

/** Colours by folder path. */
export type FolderColors = Readonly<Record<string, string>>;

/** A folder without a colour of its own takes that of the nearest folder above it. */
export function folderColor(path: string | undefined, folderColors: FolderColors): string | undefined {
  const segments = normalizeFolderPath(path).split('/');
  for (let depth = segments.length; depth > 0; depth--) {
    const color = normalizeColor(folderColors[segments.slice(0, depth).join('/')]);
    if (color) return color;
  }
  return undefined;
}

export function profileColor(
  profile: Pick<ProfileRecord, 'color' | 'group'>,
  folderColors: FolderColors,
): string | undefined {
  return normalizeColor(profile.color) ?? folderColor(profile.group, folderColors);
}
