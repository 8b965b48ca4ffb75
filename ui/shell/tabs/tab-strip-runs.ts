import type { SessionTab } from '../sessions/session-tab.ts';
import { isTabInCollapsedGroup, type TabLayout } from '../sessions/tab-layout.ts';

/** Neighbouring tabs without a group, or the tabs of one group. */
export type TabStripRun =
  | { kind: 'tabs'; tabIds: readonly string[] }
  | { kind: 'group'; groupId: string; memberIds: readonly string[]; visibleIds: readonly string[] };

type StripLayout = Pick<TabLayout, 'tabOrder' | 'tabGroups' | 'tabGroupOf'>;

/** What the strip shows: tabs that are open, with those that have no place yet at the end. */
export function tabStripRuns(
  sessions: ReadonlyMap<string, SessionTab>,
  layout: StripLayout,
): readonly TabStripRun[] {
  const order = new Set([...layout.tabOrder.filter((id) => sessions.has(id)), ...sessions.keys()]);
  const runs: { groupId: string | undefined; tabIds: string[] }[] = [];
  for (const tabId of order) {
    const groupId = layout.tabGroupOf.get(tabId);
    const shownGroupId = groupId && layout.tabGroups.has(groupId) ? groupId : undefined;
    const last = runs.at(-1);
    if (last && last.groupId === shownGroupId) last.tabIds.push(tabId);
    else runs.push({ groupId: shownGroupId, tabIds: [tabId] });
  }
  return runs.map(({ groupId, tabIds }) => {
    if (!groupId) return { kind: 'tabs', tabIds };
    const visibleIds = tabIds.filter((tabId) => !isTabInCollapsedGroup(layout, tabId));
    return { kind: 'group', groupId, memberIds: tabIds, visibleIds };
  });
}

/** How the strip's elements are told apart for the keyboard. */
export const tabKey = (sessionId: string) => `onglet:${sessionId}`;
export const groupKey = (groupId: string) => `groupe:${groupId}`;

export function parseStripKey(key: string): { kind: 'tab' | 'group'; id: string } {
  const id = key.slice(key.indexOf(':') + 1);
  return { kind: key === tabKey(id) ? 'tab' : 'group', id };
}

/** Everything in the strip that the arrow keys reach, in order. */
export function focusKeys(runs: readonly TabStripRun[]): readonly string[] {
  return runs.flatMap((run) =>
    run.kind === 'tabs' ? run.tabIds.map(tabKey) : [groupKey(run.groupId), ...run.visibleIds.map(tabKey)],
  );
}

/** The place of a group among the other groups and single tabs, from 1. */
export function groupPosition(
  { tabOrder, tabGroupOf }: Pick<TabLayout, 'tabOrder' | 'tabGroupOf'>,
  groupId: string,
): { position: number; count: number } {
  const blocks = new Set(tabOrder.map((tabId) => tabGroupOf.get(tabId) ?? tabId));
  return { position: [...blocks].indexOf(groupId) + 1, count: blocks.size };
}
