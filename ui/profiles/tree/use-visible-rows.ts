import { defaultRangeExtractor, type Range, useVirtualizer } from '@tanstack/react-virtual';
import { type RefObject, useCallback, useLayoutEffect, useState } from 'react';
import type { ProfileTreeRow } from './profile-tree-rows.ts';
import { treeRowHeights } from './tree-row-style.ts';

/** Longer lists exist in the page only as far as they are in sight. */
const drawnWhole = 300;
/** About 600 pixels beyond each edge: quick scrolling shows no gaps. */
const rowsBeyondSight = 16;

interface VisibleRow {
  row: ProfileTreeRow;
  /** Its distance from the top of the tree; none when all rows are drawn one after the other. */
  haut: number | undefined;
}

/** The rows to draw, and the height of them all. The row in place `kept` is always among them. */
export function useVisibleRows(
  rows: readonly ProfileTreeRow[],
  kept: number,
  scroller: HTMLElement,
  tree: RefObject<HTMLElement | null>,
): { visible: readonly VisibleRow[]; height: number | undefined } {
  const isWhole = rows.length <= drawnWhole;
  const [treeTop, setTreeTop] = useState(0);
  // Other lists stand above the tree in the same scrolling area, and change their height.
  useLayoutEffect(() => {
    if (tree.current && !isWhole) setTreeTop(tree.current.offsetTop);
  });

  const heightOf = (index: number) => treeRowHeights[rows[index]?.kind ?? 'profil'];
  const virtualizer = useVirtualizer({
    enabled: !isWhole,
    count: rows.length,
    getScrollElement: () => scroller,
    estimateSize: heightOf,
    // A new function for new rows: it makes the virtualizer compute their places again.
    getItemKey: useCallback((index: number) => `${rows[index]?.kind}:${rows[index]?.key}`, [rows]),
    rangeExtractor: (range: Range) => {
      const indexes = defaultRangeExtractor(range);
      return kept < 0 || indexes.includes(kept) ? indexes : [...indexes, kept].sort((a, b) => a - b);
    },
    scrollMargin: treeTop,
    overscan: rowsBeyondSight,
    initialRect: { width: 0, height: 800 },
  });

  if (isWhole) return { visible: rows.map((row) => ({ row, haut: undefined })), height: undefined };
  return {
    visible: virtualizer.getVirtualItems().flatMap(({ index, start }) => {
      const row = rows[index];
      return row ? { row, haut: start - treeTop } : [];
    }),
    height: virtualizer.getTotalSize(),
  };
}
