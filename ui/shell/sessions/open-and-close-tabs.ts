import {
  changeLayout,
  groupRun,
  isTabInCollapsedGroup,
  type TabLayout,
  withMembers,
  withoutEmptyGroups,
} from './tab-layout.ts';

/** A new tab joins the group of its folder; without a folder it stands alone at the end. */
export function placeNewTab<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  folder: string | undefined,
): Layout {
  const { tabOrder, tabGroups, tabGroupOf } = layout;
  if (!folder) return changeLayout(layout, { tabOrder: [...tabOrder, tabId] });

  const group = [...tabGroups.values()].find((candidate) => candidate.folder === folder);
  const groupId = group?.id ?? crypto.randomUUID();
  const place = groupRun(layout, groupId)?.end ?? tabOrder.length;
  return changeLayout(layout, {
    tabOrder: tabOrder.toSpliced(place, 0, tabId),
    tabGroupOf: withMembers(tabGroupOf, [tabId], groupId),
    ...(!group && {
      tabGroups: new Map(tabGroups).set(groupId, { id: groupId, name: '', collapsed: false, folder }),
    }),
  });
}

export function removeTabs<Layout extends TabLayout>(layout: Layout, tabIds: ReadonlySet<string>): Layout {
  const tabGroupOf = withMembers(layout.tabGroupOf, [...tabIds], undefined);
  return changeLayout(layout, {
    tabOrder: layout.tabOrder.filter((tabId) => !tabIds.has(tabId)),
    tabGroupOf,
    tabGroups: withoutEmptyGroups(layout.tabGroups, tabGroupOf),
    activeTabId: activeTabWithout(layout, tabIds),
  });
}

/** The next tab takes the place of a closed active one, else the one before; shown tabs come first. */
function activeTabWithout(layout: TabLayout, closed: ReadonlySet<string>): string | null {
  const { activeTabId, tabOrder } = layout;
  if (!activeTabId || !closed.has(activeTabId)) return activeTabId;

  const place = tabOrder.indexOf(activeTabId);
  const candidates = [...tabOrder.slice(place + 1), ...tabOrder.slice(0, place).reverse()].filter(
    (tabId) => !closed.has(tabId),
  );
  return candidates.find((tabId) => !isTabInCollapsedGroup(layout, tabId)) ?? candidates[0] ?? null;
}
