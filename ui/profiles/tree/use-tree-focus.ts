import { type RefObject, useLayoutEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import type { ProfileTreeRow } from './profile-tree-rows.ts';
import { isTreeItem, type TreeItemRow, treeItemAt } from './tree-navigation.ts';

function rowElement(tree: HTMLElement | null, key: string): HTMLElement | null | undefined {
  return tree?.querySelector<HTMLElement>(`[data-cle="${CSS.escape(key)}"]`);
}

interface TreeFocus {
  /** The one row that the Tab key reaches, and its place. */
  current: TreeItemRow | undefined;
  index: number;
  focusRow(key: string): void;
  treeProps: { onFocus(): void; onBlur(): void };
}

/**
 * Keeps the keyboard in the tree. The Tab key reaches the row that was focused last; when that one is gone, such
 * as a deleted profile, the row in its place takes over, with the keyboard if it had it.
 */
export function useTreeFocus(
  tree: RefObject<HTMLElement | null>,
  rows: readonly ProfileTreeRow[],
  focusedKey: string | undefined,
  focusItem: (key: string) => void,
): TreeFocus {
  const lastIndex = useRef(0);
  // React doesn't report the blur of an element that it removes itself.
  const hasKeyboard = useRef(false);

  const focused = rows.find((row) => isTreeItem(row) && row.key === focusedKey);
  const current = isTreeItem(focused) ? focused : treeItemAt(rows, lastIndex.current);
  const index = current ? rows.indexOf(current) : -1;

  useLayoutEffect(() => {
    lastIndex.current = Math.max(0, index);
    if (hasKeyboard.current && current && document.activeElement === document.body) {
      rowElement(tree.current, current.key)?.focus();
    }
  });

  return {
    current,
    index,
    focusRow(key) {
      // Out of sight it is drawn only once it is the focused one.
      flushSync(() => focusItem(key));
      rowElement(tree.current, key)?.focus();
    },
    treeProps: {
      onFocus: () => {
        hasKeyboard.current = true;
      },
      onBlur: () => {
        hasKeyboard.current = false;
      },
    },
  };
}
