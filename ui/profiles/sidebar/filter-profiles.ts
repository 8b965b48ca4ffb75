import type { ProfileRecord } from '../../../model/profile.ts';
import { compareNames } from '../profile-order.ts';

/** The profiles that carry the tag, when one is chosen, and hold the text in one of the fields people know. */
export function filterProfiles(
  profiles: readonly ProfileRecord[],
  query: string,
  tag: string | undefined,
): readonly ProfileRecord[] {
  const text = query.trim() && query.toLowerCase();
  if (!text && tag === undefined) return profiles;

  const holdsText = (field: string | undefined) => field?.toLowerCase().includes(text) ?? false;
  return profiles.filter(({ name, host, username, group, tags }) => {
    if (tag !== undefined && !tags?.includes(tag)) return false;
    return (
      !text ||
      holdsText(name) ||
      holdsText(host) ||
      holdsText(username) ||
      holdsText(group) ||
      (tags?.some(holdsText) ?? false)
    );
  });
}

export function favoriteProfiles(profiles: readonly ProfileRecord[]): ProfileRecord[] {
  return profiles.filter(({ favorite }) => favorite).sort((a, b) => compareNames(a.name, b.name));
}

/** Every tag in use, once. */
export function profileTags(profiles: readonly ProfileRecord[]): string[] {
  return [...new Set(profiles.flatMap(({ tags }) => tags ?? []))].sort(compareNames);
}
