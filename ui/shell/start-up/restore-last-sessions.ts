/*
 * Reopens the tabs of the last time from their profile ids. The caller learns only whether it
 * could begin; the sessions then open in the background, one at a time. Meanwhile the ids still
 * waiting are kept in LastSessions, so that they stay in the saved list until their turn is over.
 */
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { toast } from '../notifications/toast.ts';
import { openProfileSession } from '../sessions/session-launcher.ts';
import { SessionStore } from '../sessions/session-store.ts';
import type { LastSessions } from './last-sessions.ts';

/** Fewer failures tell of themselves. */
const toldOneByOne = 3;
const namesShown = 5;

/** "locked": nothing was opened, try again after the unlock. "unreadable": the profiles couldn't be read. */
export type RestoreOutcome = 'started' | 'locked' | 'unreadable';

/** Opens the profiles one after the other; answers as soon as that has begun. */
export async function restoreLastSessions(
  profileIds: readonly string[],
  lastSessions: LastSessions,
): Promise<RestoreOutcome> {
  const { data: profiles } = await api.profile.getAll();
  const { success, data: isUnlocked } = await api.appLock.isUnlocked();
  // Asked before the profiles are looked at: a locked app answers "locked" even when they couldn't
  // be read, and the caller can try again.
  if (!success || !isUnlocked) return 'locked';
  if (!profiles) return 'unreadable';

  SessionStore.getState().setProfiles(profiles);
  lastSessions.setUntried(profileIds);
  void openOneByOne(profileIds, profiles, lastSessions);
  return 'started';
}

async function openOneByOne(
  profileIds: readonly string[],
  profiles: readonly ProfileRecord[],
  lastSessions: LastSessions,
): Promise<void> {
  const failed: string[] = [];
  for (const [index, profileId] of profileIds.entries()) {
    // A profile deleted since then is passed over, and its id leaves the list below.
    const profile = profiles.find(({ id }) => id === profileId);
    try {
      if (profile) await openProfileSession(profile, getTranslations());
    } catch (error) {
      failed.push(profile?.name ?? '');
      console.warn('Restauration de session echouee', profile?.name, error);
    }
    // Only after the attempt: a tab that opened is by then counted as open, and its id never drops
    // out in between.
    lastSessions.setUntried(profileIds.slice(index + 1));
  }
  // Three failures give no summary; seven give one message with the count and the first five
  // names.
  if (failed.length > toldOneByOne) {
    const t = getTranslations();
    toast.error(t.toastRestoreFailedCount(failed.length), failed.slice(0, namesShown).join(', '));
  }
}
