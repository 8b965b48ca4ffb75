import { shallow } from 'zustand/shallow';

export interface TabGroup {
  id: string;
  /** Empty for groups that a profile folder names. */
  name: string;
  collapsed: boolean;
  /** Only groups made by hand keep one; the others take their folder's. */
  color?: string;
  /** The profile folder whose tabs the group gathers. */
  folder?: string;
}

/**
 * How the tabs stand in the strip. The tabs of a group always stand side by side, and no group is empty.
 * Every function over a layout answers the very same object when it changes nothing.
 */
export interface TabLayout {
  readonly tabOrder: readonly string[];
  readonly activeTabId: string | null;
  readonly tabGroups: ReadonlyMap<string, TabGroup>;
  /** The group of each grouped tab. */
  readonly tabGroupOf: ReadonlyMap<string, string>;
  /** Profile folders whose tabs are grouped by themselves. */
  readonly tabGroupFolders: readonly string[];
}

/** The layout with some parts replaced; parts equal to the former ones keep their identity. */
export function changeLayout<Layout extends TabLayout>(layout: Layout, changes: Partial<TabLayout>): Layout {
  const changed = Object.entries(changes).filter(
    ([part, value]) => !shallow(layout[part as keyof TabLayout], value),
  );
  return changed.length > 0 ? { ...layout, ...Object.fromEntries(changed) } : layout;
}

/** Where a group's tabs stand: from `start` up to, not including, `end`. */
export interface TabRun {
  readonly start: number;
  readonly end: number;
}

type Membership = Pick<TabLayout, 'tabOrder' | 'tabGroupOf'>;

/** Nothing for a group without tabs. */
export function groupRun({ tabOrder, tabGroupOf }: Membership, groupId: string): TabRun | undefined {
  const isMember = (tabId: string) => tabGroupOf.get(tabId) === groupId;
  const start = tabOrder.findIndex(isMember);
  return start < 0 ? undefined : { start, end: tabOrder.findLastIndex(isMember) + 1 };
}

/** The tabs of a group, in the order of the strip. */
export function groupMembers({ tabOrder, tabGroupOf }: Membership, groupId: string): string[] {
  return tabOrder.filter((tabId) => tabGroupOf.get(tabId) === groupId);
}

/** A place inside a group's run gives way to the end of that run, so that the group stays whole. */
export function placeBetweenGroups(membership: Membership, index: number): number {
  const { tabOrder, tabGroupOf } = membership;
  const groupBefore = tabGroupOf.get(tabOrder[index - 1] ?? '');
  const groupAfter = tabGroupOf.get(tabOrder[index] ?? '');
  if (!groupBefore || groupBefore !== groupAfter) return index;
  return groupRun(membership, groupBefore)?.end ?? index;
}

export function withoutEmptyGroups(
  tabGroups: TabLayout['tabGroups'],
  tabGroupOf: TabLayout['tabGroupOf'],
): TabLayout['tabGroups'] {
  const inUse = new Set(tabGroupOf.values());
  return new Map([...tabGroups].filter(([groupId]) => inUse.has(groupId)));
}

export function withGroup(
  tabGroups: TabLayout['tabGroups'],
  groupId: string,
  changes: Partial<TabGroup>,
): TabLayout['tabGroups'] {
  const group = tabGroups.get(groupId);
  if (!group) return tabGroups;
  const changed = { ...group, ...changes };
  return shallow(group, changed) ? tabGroups : new Map(tabGroups).set(groupId, changed);
}

/** Tabs that join a group or, without one, leave theirs. */
export function withMembers(
  tabGroupOf: TabLayout['tabGroupOf'],
  tabIds: readonly string[],
  groupId: string | undefined,
): TabLayout['tabGroupOf'] {
  const changed = new Map(tabGroupOf);
  for (const tabId of tabIds) {
    if (groupId) changed.set(tabId, groupId);
    else changed.delete(tabId);
  }
  return changed;
}

export function isTabInCollapsedGroup(
  { tabGroups, tabGroupOf }: Pick<TabLayout, 'tabGroups' | 'tabGroupOf'>,
  tabId: string,
): boolean {
  return tabGroups.get(tabGroupOf.get(tabId) ?? '')?.collapsed === true;
}

/** The tabs that the strip shows, in its order. */
export function tabDisplayOrder(
  layout: Pick<TabLayout, 'tabOrder' | 'tabGroups' | 'tabGroupOf'>,
): readonly string[] {
  return layout.tabOrder.filter((tabId) => !isTabInCollapsedGroup(layout, tabId));
}
