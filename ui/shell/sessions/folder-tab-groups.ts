/*
 * Keeps the tab groups bound to profile folders in step with `tabGroupFolders`, the layout's list
 * of grouped folders, when a folder starts or stops being grouped, is renamed or is deleted. The
 * functions take a layout and return the resulting one, and normalise paths first so that plain
 * string comparison finds a folder's group. Where tabs must be assigned anew, the caller's
 * `folderOf` is asked with the updated list, not with the one still in the old layout.
 */
import { isInFolder } from '../../../model/profile.ts';
import { normalizeFolderPath } from './folder-path.ts';
import { addToTabGroup, createTabGroup, dissolveTabGroups } from './tab-groups.ts';
import { changeLayout, groupMembers, type TabGroup, type TabLayout, withGroup } from './tab-layout.ts';

/** The grouped folder that a tab belongs to, given the folders that are grouped. */
export type GroupedFolderOf = (tabId: string, groupedFolders: readonly string[]) => string | undefined;

/**
 * Compares exactly, so the folder must already be normalised: "/a/" would miss the group of "a".
 */
export function folderGroup(layout: TabLayout, folder: string): TabGroup | undefined {
  return [...layout.tabGroups.values()].find((group) => group.folder === folder);
}

function groupUnderFolder<Layout extends TabLayout>(
  layout: Layout,
  tabIds: readonly string[],
  folder: string,
): Layout {
  const group = folderGroup(layout, folder);
  return group
    ? addToTabGroup(layout, tabIds, group.id)
    : createTabGroup(layout, tabIds, { id: crypto.randomUUID(), name: '', collapsed: false, folder });
}

/** From now on the folder's tabs gather in one group, also those that an ancestor's group held. */
export function startGroupingFolder<Layout extends TabLayout>(
  layout: Layout,
  path: string,
  folderOf: GroupedFolderOf,
): Layout {
  const folder = normalizeFolderPath(path);
  if (!folder) return layout;

  const tabGroupFolders = layout.tabGroupFolders.includes(folder)
    ? layout.tabGroupFolders
    : [...layout.tabGroupFolders, folder];
  // A tab may come from no group or from an ancestor's group. Starting "a/b" takes its tabs out of
  // the group of "a", but not out of a group that has no folder.
  const mayJoin = (tabId: string) => {
    const group = layout.tabGroups.get(layout.tabGroupOf.get(tabId) ?? '');
    return (
      !group || (group.folder !== undefined && group.folder !== folder && isInFolder(folder, group.folder))
    );
  };
  const tabIds = layout.tabOrder.filter(
    (tabId) => folderOf(tabId, tabGroupFolders) === folder && mayJoin(tabId),
  );
  return groupUnderFolder(changeLayout(layout, { tabGroupFolders }), tabIds, folder);
}

/** The folder's group dissolves; its tabs go to the group of an ancestor folder that is grouped. */
export function stopGroupingFolder<Layout extends TabLayout>(
  layout: Layout,
  path: string,
  folderOf: GroupedFolderOf,
): Layout {
  const folder = normalizeFolderPath(path);
  const tabGroupFolders = layout.tabGroupFolders.filter((other) => other !== folder);
  // The folder leaves the list even if it has no group at the moment.
  const ungrouped = changeLayout(layout, { tabGroupFolders });
  const group = folder && folderGroup(layout, folder);
  if (!group) return ungrouped;

  // Taken from the layout before the group dissolves, since membership tells which tabs need a new
  // place.
  const members = groupMembers(layout, group.id);
  const nextFolderOf = new Map(members.map((tabId) => [tabId, folderOf(tabId, tabGroupFolders)]));
  let regrouped = dissolveTabGroups(ungrouped, [group.id]);
  // Runs once per ancestor, however many tabs share it; tabs without a grouped ancestor stay
  // ungrouped.
  for (const ancestor of new Set(nextFolderOf.values())) {
    if (!ancestor) continue;
    const tabIds = members.filter((tabId) => nextFolderOf.get(tabId) === ancestor);
    regrouped = groupUnderFolder(regrouped, tabIds, ancestor);
  }
  return regrouped;
}

/** Follows a folder that was renamed or moved; groups that now share a folder become one. */
export function renameGroupedFolder<Layout extends TabLayout>(
  layout: Layout,
  oldPath: string,
  newPath: string,
): Layout {
  const from = normalizeFolderPath(oldPath);
  const to = normalizeFolderPath(newPath);
  if (!from || !to || from === to) return layout;

  // With "a" renamed to "x/y", "a/b" keeps its tail "/b" and becomes "x/y/b".
  const renamed = (path: string) => (isInFolder(path, from) ? to + path.slice(from.length) : path);
  const bound = [...layout.tabGroups.values()].flatMap(({ id, folder }) =>
    folder === undefined ? [] : { id, before: folder, after: renamed(folder) },
  );
  let { tabGroups } = layout;
  for (const { id, after } of bound) tabGroups = withGroup(tabGroups, id, { folder: after });

  const tabGroupFolders = [...new Set(layout.tabGroupFolders.map(renamed))];
  let changed = changeLayout(layout, { tabGroupFolders, tabGroups });
  // If "a" is renamed to "b" and both have groups, both end at "b". The group that was there
  // before is kept, else the first one, and the others hand it their tabs. `bound` doesn't change
  // in the loop, so all groups at one path agree on which is kept.
  for (const { id, after } of bound) {
    const sharing = bound.filter((other) => other.after === after);
    const kept = sharing.find((other) => other.before === after) ?? sharing[0];
    if (kept && kept.id !== id) changed = addToTabGroup(changed, groupMembers(changed, id), kept.id);
  }
  return changed;
}

/** Follows a folder that was deleted. */
export function forgetGroupedFolder<Layout extends TabLayout>(layout: Layout, path: string): Layout {
  const folder = normalizeFolderPath(path);
  if (!folder) return layout;
  // Takes the folders below it too; unlike in `stopGroupingFolder`, no ancestor's group receives
  // the tabs.
  const groupIds = [...layout.tabGroups.values()]
    .filter((group) => isInFolder(group.folder, folder))
    .map((group) => group.id);
  return changeLayout(dissolveTabGroups(layout, groupIds), {
    tabGroupFolders: layout.tabGroupFolders.filter((other) => !isInFolder(other, folder)),
  });
}
