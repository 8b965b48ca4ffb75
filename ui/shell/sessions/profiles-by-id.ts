/*
 * Builds a map from id to profile once per list object and holds it weakly; a changed list needs a
 * new array, or lookups stay old.
 */
import type { ProfileRecord } from '../../../model/profile.ts';

const indexes = new WeakMap<readonly ProfileRecord[], ReadonlyMap<string, ProfileRecord>>();

/** The same index for the same list, made once. */
export function profilesById(profiles: readonly ProfileRecord[]): ReadonlyMap<string, ProfileRecord> {
  const known = indexes.get(profiles);
  if (known) return known;
  const index = new Map(profiles.map((profile) => [profile.id, profile]));
  indexes.set(profiles, index);
  return index;
}
