/*
 * Applies the strip's gestures to the session store and hands back the words for a screen reader,
 * which the caller has to announce. Folding takes its labels from the state before the change,
 * while moves compare the state before with the one after.
 */
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { activateSessionView } from '../sessions/activate-session-view.ts';
import type { Step } from '../sessions/move-tabs.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { groupMoveAnnouncement, tabMoveAnnouncement } from './move-announcements.ts';
import { groupLabels } from './tab-group-looks.ts';

/** Each gesture answers what a screen reader says of it, when it changed something. */
type Announcement = string | undefined;

/**
 * The tab that is already active needs no store change, so its view is activated directly.
 */
export function activateTab(sessionId: string): void {
  const { activeTabId, setActiveTab } = SessionStore.getState();
  if (sessionId === activeTabId) activateSessionView(sessionId);
  else setActiveTab(sessionId);
}

/**
 * An unknown group has no label, and then nothing is said.
 */
export function expandGroup(groupId: string): Announcement {
  const { tabGroups, setTabGroupCollapsed } = SessionStore.getState();
  const label = groupLabels(tabGroups).get(groupId);
  setTabGroupCollapsed(groupId, false);
  return label === undefined ? undefined : getTranslations().tabAnnounceExpanded(label);
}

export function toggleGroup(groupId: string): Announcement {
  const { tabGroups, setTabGroupCollapsed } = SessionStore.getState();
  // Unfolding is left to `expandGroup`, so both ways of opening a group are announced alike.
  if (tabGroups.get(groupId)?.collapsed) return expandGroup(groupId);
  setTabGroupCollapsed(groupId, true);
  return getTranslations().tabAnnounceCollapsed(groupLabels(tabGroups).get(groupId) ?? '');
}

/** Leaves only this group open. */
export function showOnlyGroup(groupId: string): Announcement {
  const { tabGroups, collapseOtherTabGroups } = SessionStore.getState();
  // Taken before the change below. Only the opening of this group is announced, not the folding of
  // the others.
  const wasCollapsed = tabGroups.get(groupId)?.collapsed;
  collapseOtherTabGroups(groupId);
  return wasCollapsed
    ? getTranslations().tabAnnounceExpanded(groupLabels(tabGroups).get(groupId) ?? '')
    : undefined;
}

/**
 * One step of a tab can move its whole group instead. The store reports this as 'groupMoved', and
 * the position spoken is then the group's, not the tab's.
 */
export function stepTab(sessionId: string, step: Step): Announcement {
  const before = SessionStore.getState();
  const groupId = before.tabGroupOf.get(sessionId);
  const event = before.moveTabBy(sessionId, step);
  // Has to be fetched again: `before` is a snapshot, and comparing it with itself would find no
  // move.
  const after = SessionStore.getState();
  return event === 'groupMoved' && groupId
    ? groupMoveAnnouncement(before, after, groupId, getTranslations())
    : tabMoveAnnouncement(before, after, sessionId, getTranslations());
}

export function stepGroup(groupId: string, step: Step): Announcement {
  const before = SessionStore.getState();
  before.moveTabGroupBy(groupId, step);
  return groupMoveAnnouncement(before, SessionStore.getState(), groupId, getTranslations());
}
