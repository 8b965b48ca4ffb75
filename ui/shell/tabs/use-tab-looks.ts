/*
 * Derives the titles and colours of the tab strip from sessions, profiles, groups, folder colours
 * and translations. The lookups and the group list are built together in one memo, so they belong
 * to the same state and keep their identity until an input changes.
 */
import { useMemo } from 'react';
import { profileColor } from '../colors/profile-color.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { profilesById } from '../sessions/profiles-by-id.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { groupLabels, tabGroupColor } from './tab-group-looks.ts';
import type { TabStripRun } from './tab-strip-runs.ts';
import { tabTitle } from './tab-texts.ts';

export interface GroupLooks {
  id: string;
  label: string;
  color: string | undefined;
}

export interface TabLooks {
  titleOf(sessionId: string): string;
  colorOf(sessionId: string): string | undefined;
  /** The groups that the strip shows, in its order. */
  groups: readonly GroupLooks[];
}

/** Titles and colours of everything in the strip. */
export function useTabLooks(runs: readonly TabStripRun[]): TabLooks {
  const { t } = currentCatalog();
  const sessions = SessionStore((state) => state.sessions);
  const profiles = SessionStore((state) => state.profiles);
  const tabGroups = SessionStore((state) => state.tabGroups);
  const folderColors = UiPrefsStore((state) => state.groupColors);

  // The caller has to pass the same runs array while nothing changed: a new one on each render
  // would rebuild everything.
  return useMemo(() => {
    const profileOf = (sessionId: string) =>
      profilesById(profiles).get(sessions.get(sessionId)?.profileId ?? '');
    // Undefined for a session that isn't known or whose profile isn't found.
    const colorOf = (sessionId: string) => {
      const profile = profileOf(sessionId);
      return profile && profileColor(profile, folderColors);
    };
    const labels = groupLabels(tabGroups);
    return {
      titleOf(sessionId) {
        const tab = sessions.get(sessionId);
        return tab ? tabTitle(tab, profileOf(sessionId), t) : '';
      },
      colorOf,
      groups: runs.flatMap((run) => {
        const group = run.kind === 'group' && tabGroups.get(run.groupId);
        // Covers runs that aren't groups and groups the store doesn't know: flatMap drops the
        // empty array.
        if (!group) return [];
        // The members' colours go along in strip order, with undefined for a member without a
        // profile.
        const color = tabGroupColor(group, folderColors, run.memberIds.map(colorOf));
        return { id: group.id, label: labels.get(group.id) ?? '', color };
      }),
    };
  }, [t, sessions, profiles, tabGroups, folderColors, runs]);
}
