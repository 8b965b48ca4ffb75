import type { ProfileRecord } from '../../../model/profile.ts';
import type { ProfileFolderNode } from './profile-folders.ts';

/** Where a row stands among its siblings, as screen readers tell it. */
export interface RowPlace {
  niveau: number;
  rang: number;
  taille: number;
}

/** One line of the tree: a folder, a profile, or what stands in an empty folder. */
export type ProfileTreeRow =
  | ({ kind: 'dossier'; key: string; node: ProfileFolderNode; depth: number } & RowPlace)
  | ({ kind: 'profil'; key: string; profile: ProfileRecord; dossier: string; retrait: number } & RowPlace)
  | { kind: 'vide'; key: string; depth: number };

export const indentPerLevel = 8;

/** The lines of the tree from top to bottom, without those inside collapsed folders. */
export function flattenProfileTree(
  root: ProfileFolderNode,
  collapsed: ReadonlySet<string>,
): ProfileTreeRow[] {
  const rows: ProfileTreeRow[] = [];

  const walk = (node: ProfileFolderNode, depth: number) => {
    const taille = node.children.size + node.profiles.length;
    const niveau = depth + 1;
    let rang = 0;
    for (const child of node.children.values()) {
      rang++;
      rows.push({
        kind: 'dossier',
        key: child.fullPath,
        node: child,
        depth: depth + 1,
        niveau,
        rang,
        taille,
      });
      if (!collapsed.has(child.fullPath)) walk(child, depth + 1);
    }
    const retrait = node === root ? 0 : indentPerLevel * (depth + 1);
    for (const profile of node.profiles) {
      rang++;
      const dossier = node.fullPath;
      rows.push({ kind: 'profil', key: profile.id, profile, dossier, retrait, niveau, rang, taille });
    }
    if (node !== root && taille === 0) rows.push({ kind: 'vide', key: node.fullPath, depth });
  };

  walk(root, 0);
  return rows;
}
