import { useRef } from 'react';
import type { ProfileTreeRow } from './profile-tree-rows.ts';

/** The rows that can have the focus. */
export type TreeItemRow = Exclude<ProfileTreeRow, { kind: 'vide' }>;

export function isTreeItem(row: ProfileTreeRow | undefined): row is TreeItemRow {
  return row !== undefined && row.kind !== 'vide';
}

/** The item in this place, or the closest one above it. */
export function treeItemAt(rows: readonly ProfileTreeRow[], index: number): TreeItemRow | undefined {
  return rows.slice(0, index + 1).findLast(isTreeItem);
}

/** The item to which an arrow key, Home or End leads from the one in place `index`. */
export function treeItemReachedBy(
  key: string,
  rows: readonly ProfileTreeRow[],
  index: number,
): TreeItemRow | undefined {
  const current = rows[index];
  if (!isTreeItem(current)) return undefined;
  switch (key) {
    case 'ArrowDown':
      return rows.slice(index + 1, index + 3).find(isTreeItem);
    case 'ArrowUp':
      return index > 0 ? treeItemAt(rows, index - 1) : undefined;
    case 'Home':
      return treeItemAt(rows, 0);
    case 'End':
      return treeItemAt(rows, rows.length - 1);
    case 'ArrowLeft':
      return rows
        .slice(0, index)
        .filter(isTreeItem)
        .findLast(({ niveau }) => niveau < current.niveau);
    case 'ArrowRight': {
      const next = rows[index + 1];
      return isTreeItem(next) && next.niveau > current.niveau ? next : undefined;
    }
    default:
      return undefined;
  }
}

function itemName(item: TreeItemRow): string {
  return item.kind === 'dossier' ? item.node.name : item.profile.name;
}

/** The next item, round and round, whose name starts with what was typed. The same letter again goes on from there. */
export function treeItemNamed(
  typed: string,
  rows: readonly ProfileTreeRow[],
  index: number,
): TreeItemRow | undefined {
  const letters = new Set(typed.toLowerCase());
  const text = letters.size > 1 ? typed.toLowerCase() : typed.slice(0, 1).toLowerCase();
  const start = letters.size > 1 ? index : index + 1;
  return [...rows.slice(start), ...rows.slice(0, start)]
    .filter(isTreeItem)
    .find((item) => itemName(item).toLowerCase().startsWith(text));
}

const typingPauseMs = 700;

/** Joins letters typed in one go to the beginning of a name. */
export function useTypedName(): (letter: string) => string {
  const typed = useRef({ text: '', at: 0 });
  return (letter) => {
    const now = performance.now();
    const { text, at } = typed.current;
    typed.current = { text: now - at < typingPauseMs ? text + letter : letter, at: now };
    return typed.current.text;
  };
}
