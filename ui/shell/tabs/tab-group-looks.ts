import { normalizeColor } from '../colors/normalize-color.ts';
import { type FolderColors, folderColor } from '../colors/profile-color.ts';
import type { TabGroup } from '../sessions/tab-layout.ts';

const labelPasses = 32;

/** A group made by hand has its name; one bound to a folder the shortest end of its path that is unique. */
export function groupLabels(groups: ReadonlyMap<string, TabGroup>): ReadonlyMap<string, string> {
  const depths = new Map([...groups.keys()].map((groupId) => [groupId, 1]));
  const labelOf = ({ id, name, folder }: TabGroup) =>
    folder === undefined
      ? name
      : folder
          .split('/')
          .slice(-(depths.get(id) ?? 1))
          .join('/');

  for (let pass = 0; pass < labelPasses; pass++) {
    const labels = [...groups.values()].map(labelOf);
    const ambiguous = [...groups.values()].filter((group, index) => {
      const isShared = labels.indexOf(labels[index] ?? '') !== labels.lastIndexOf(labels[index] ?? '');
      return isShared && group.folder && (depths.get(group.id) ?? 1) < group.folder.split('/').length;
    });
    if (ambiguous.length === 0) break;
    for (const { id } of ambiguous) depths.set(id, (depths.get(id) ?? 1) + 1);
  }
  return new Map([...groups].map(([groupId, group]) => [groupId, labelOf(group)]));
}

/** The first numbered name that no group has. */
export function defaultTabGroupName(
  groups: ReadonlyMap<string, TabGroup>,
  nameOf: (number: number) => string,
): string {
  const taken = new Set(groupLabels(groups).values());
  let number = 1;
  while (taken.has(nameOf(number))) number++;
  return nameOf(number);
}

/** A folder's group without a colour takes the one that all its members share. */
export function tabGroupColor(
  group: TabGroup,
  folderColors: FolderColors,
  memberColors: readonly (string | undefined)[],
): string | undefined {
  if (group.folder === undefined) return normalizeColor(group.color);
  const own = folderColor(group.folder, folderColors);
  if (own) return own;
  const [first, ...others] = new Set(memberColors.map(normalizeColor));
  return others.length === 0 ? first : undefined;
}
