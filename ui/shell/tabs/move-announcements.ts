/*
 * Compares the layouts before and after a move and words the result for a screen reader.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { type TabLayout, tabDisplayOrder } from '../sessions/tab-layout.ts';
import { groupLabels } from './tab-group-looks.ts';
import { groupPosition } from './tab-strip-runs.ts';

const labelOf = (layout: TabLayout, groupId: string) => groupLabels(layout.tabGroups).get(groupId) ?? '';

/** What a screen reader says after a tab changed its place; nothing when it didn't. */
export function tabMoveAnnouncement(
  before: TabLayout,
  after: TabLayout,
  tabId: string,
  t: Dictionary,
): string | undefined {
  // Compared by identity: a new collection with equal contents would count as a change.
  if (after.tabOrder === before.tabOrder && after.tabGroupOf === before.tabGroupOf) return undefined;
  const formerGroup = before.tabGroupOf.get(tabId);
  const group = after.tabGroupOf.get(tabId);
  if (group && group !== formerGroup) return t.tabAnnounceJoined(labelOf(after, group));
  // The label comes from the layout before, in which the tab still belonged to the group.
  if (formerGroup && !group) return t.tabAnnounceLeft(labelOf(before, formerGroup));
  const shown = tabDisplayOrder(after);
  // Positions are spoken from one: index 2 among five tabs gives 3 and 5.
  return t.tabAnnounceMoved(shown.indexOf(tabId) + 1, shown.length);
}

export function groupMoveAnnouncement(
  before: TabLayout,
  after: TabLayout,
  groupId: string,
  t: Dictionary,
): string | undefined {
  if (after.tabOrder === before.tabOrder) return undefined;
  const { position, count } = groupPosition(after, groupId);
  return t.tabAnnounceGroupMoved(labelOf(after, groupId), position, count);
}
