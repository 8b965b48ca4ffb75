import type { ProfileRecord } from '../../../model/profile.ts';
import { normalizeFolderPath } from '../../shell/sessions/folder-path.ts';
import { compareNames, compareProfileOrder } from '../profile-order.ts';

/** A folder with what lies directly in it. The root has neither name nor path. */
export interface ProfileFolderNode {
  readonly name: string;
  readonly fullPath: string;
  /** By name, in the order in which they are shown. */
  children: Map<string, ProfileFolderNode>;
  readonly profiles: ProfileRecord[];
}

function folderNode(name: string, fullPath: string): ProfileFolderNode {
  return { name, fullPath, children: new Map(), profiles: [] };
}

/** The folders of the profiles, and those that are kept without any. */
export function buildProfileTree(
  profiles: readonly ProfileRecord[],
  emptyGroups: readonly string[],
): ProfileFolderNode {
  const root = folderNode('', '');
  const placed = new Map<string | undefined, ProfileFolderNode>();

  const folderAt = (path: string | undefined): ProfileFolderNode => {
    const known = placed.get(path);
    if (known) return known;
    let node = root;
    for (const name of normalizeFolderPath(path).split('/').filter(Boolean)) {
      const child =
        node.children.get(name) ?? folderNode(name, node === root ? name : `${node.fullPath}/${name}`);
      node.children.set(name, child);
      node = child;
    }
    placed.set(path, node);
    return node;
  };

  for (const profile of profiles) folderAt(profile.group).profiles.push(profile);
  for (const path of emptyGroups) folderAt(path);
  sortFolder(root);
  return root;
}

function sortFolder(node: ProfileFolderNode): void {
  node.profiles.sort(compareProfileOrder);
  node.children = new Map([...node.children].sort(([a], [b]) => compareNames(a, b)));
  for (const child of node.children.values()) sortFolder(child);
}
