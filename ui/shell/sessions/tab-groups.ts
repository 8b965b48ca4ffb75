import {
  changeLayout,
  groupMembers,
  groupRun,
  placeBetweenGroups,
  type TabGroup,
  type TabLayout,
  withGroup,
  withMembers,
  withoutEmptyGroups,
} from './tab-layout.ts';

/** Gathers tabs in a new group, where the first of them stood. */
export function createTabGroup<Layout extends TabLayout>(
  layout: Layout,
  tabIds: readonly string[],
  group: TabGroup,
): Layout {
  const members = layout.tabOrder.filter((tabId) => tabIds.includes(tabId));
  const [first] = members;
  if (first === undefined) return layout;

  const rest = {
    tabOrder: layout.tabOrder.filter((tabId) => !members.includes(tabId)),
    tabGroupOf: withMembers(layout.tabGroupOf, members, undefined),
  };
  // Every tab before the first member is outside the new group, so its place is the same among the rest.
  const index = placeBetweenGroups(rest, layout.tabOrder.indexOf(first));
  const tabGroupOf = withMembers(rest.tabGroupOf, members, group.id);
  return changeLayout(layout, {
    tabOrder: rest.tabOrder.toSpliced(index, 0, ...members),
    tabGroupOf,
    tabGroups: withoutEmptyGroups(new Map(layout.tabGroups).set(group.id, group), tabGroupOf),
  });
}

/** Tabs join at the group's end, and the group opens so that they stay in sight. */
export function addToTabGroup<Layout extends TabLayout>(
  layout: Layout,
  tabIds: readonly string[],
  groupId: string,
): Layout {
  const joining = layout.tabOrder.filter(
    (tabId) => tabIds.includes(tabId) && layout.tabGroupOf.get(tabId) !== groupId,
  );
  const rest = layout.tabOrder.filter((tabId) => !joining.includes(tabId));
  const run = groupRun({ tabOrder: rest, tabGroupOf: layout.tabGroupOf }, groupId);
  if (joining.length === 0 || !run) return layout;

  const tabGroupOf = withMembers(layout.tabGroupOf, joining, groupId);
  return changeLayout(layout, {
    tabOrder: rest.toSpliced(run.end, 0, ...joining),
    tabGroupOf,
    tabGroups: withoutEmptyGroups(withGroup(layout.tabGroups, groupId, { collapsed: false }), tabGroupOf),
  });
}

/** Tabs at either edge of their group stay in place; tabs from its middle step out at its end. */
export function removeFromTabGroup<Layout extends TabLayout>(
  layout: Layout,
  tabIds: readonly string[],
): Layout {
  const leaving = layout.tabOrder.filter((tabId) => tabIds.includes(tabId));
  let { tabOrder, tabGroupOf } = layout;
  for (const groupId of new Set(leaving.map((tabId) => layout.tabGroupOf.get(tabId)))) {
    if (groupId === undefined) continue;
    const tabs = leaving.filter((tabId) => layout.tabGroupOf.get(tabId) === groupId);
    const members = groupMembers({ tabOrder, tabGroupOf }, groupId);
    const isAtEdge = [members.slice(0, tabs.length), members.slice(-tabs.length)].some((edge) =>
      edge.every((tabId, index) => tabId === tabs[index]),
    );
    tabGroupOf = withMembers(tabGroupOf, tabs, undefined);
    if (isAtEdge) continue;
    const rest = tabOrder.filter((tabId) => !tabs.includes(tabId));
    const run = groupRun({ tabOrder: rest, tabGroupOf }, groupId);
    tabOrder = rest.toSpliced(run?.end ?? rest.length, 0, ...tabs);
  }
  return changeLayout(layout, {
    tabOrder,
    tabGroupOf,
    tabGroups: withoutEmptyGroups(layout.tabGroups, tabGroupOf),
  });
}

/** Takes groups away; their tabs stay where they stand. */
export function dissolveTabGroups<Layout extends TabLayout>(
  layout: Layout,
  groupIds: readonly string[],
): Layout {
  const tabGroupOf = new Map([...layout.tabGroupOf].filter(([, groupId]) => !groupIds.includes(groupId)));
  return changeLayout(layout, {
    tabGroupOf,
    tabGroups: new Map([...layout.tabGroups].filter(([groupId]) => !groupIds.includes(groupId))),
  });
}

export function collapseGroups<Layout extends TabLayout>(
  layout: Layout,
  isCollapsed: (group: TabGroup) => boolean,
): Layout {
  let { tabGroups } = layout;
  for (const group of layout.tabGroups.values()) {
    tabGroups = withGroup(tabGroups, group.id, { collapsed: isCollapsed(group) });
  }
  return changeLayout(layout, { tabGroups });
}

/** A group bound to a folder takes its name and colour from there, so it keeps neither. */
export function renameTabGroup<Layout extends TabLayout>(
  layout: Layout,
  groupId: string,
  name: string,
): Layout {
  const group = layout.tabGroups.get(groupId);
  if (!group || group.folder) return layout;
  return changeLayout(layout, { tabGroups: withGroup(layout.tabGroups, groupId, { name }) });
}

export function setTabGroupColor<Layout extends TabLayout>(
  layout: Layout,
  groupId: string,
  color: string | undefined,
): Layout {
  const group = layout.tabGroups.get(groupId);
  if (!group || group.folder) return layout;
  if (color) return changeLayout(layout, { tabGroups: withGroup(layout.tabGroups, groupId, { color }) });
  if (!group.color) return layout;
  const { color: _former, ...uncoloured } = group;
  return changeLayout(layout, { tabGroups: new Map(layout.tabGroups).set(groupId, uncoloured) });
}
