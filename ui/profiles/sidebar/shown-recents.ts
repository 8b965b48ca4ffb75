import { adHocProfileId, type HistoryEntry } from '../../../model/history-entry.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { ConnectionStates } from '../connection-states.ts';

/** The past connections that can be made again: their profile still exists and has no tab. */
export function shownRecents(
  entries: readonly HistoryEntry[],
  profilesById: ReadonlyMap<string, ProfileRecord>,
  states: ConnectionStates,
): HistoryEntry[] {
  return entries.filter(
    ({ profileId }) =>
      (profileId === adHocProfileId || profilesById.has(profileId)) && !states.has(profileId),
  );
}
