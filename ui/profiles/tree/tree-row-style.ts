import type { CSSProperties } from 'react';
import type { ProfileTreeRow } from './profile-tree-rows.ts';

export interface TreeRowPosition {
  /** Indentation in pixels. */
  retrait: number;
  /** Distance from the top of the tree, when only the rows in sight exist. */
  haut: number | undefined;
}

/** Fixed, so that a row's place is known before it is drawn. */
export const treeRowHeights: Record<ProfileTreeRow['kind'], number> = { dossier: 23, profil: 43, vide: 23 };

export function treeRowStyle(
  kind: ProfileTreeRow['kind'],
  { retrait, haut }: TreeRowPosition,
): CSSProperties {
  return {
    height: treeRowHeights[kind],
    paddingLeft: retrait + 8,
    ...(haut !== undefined && { position: 'absolute', top: haut }),
  };
}
