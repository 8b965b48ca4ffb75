/** Rows chosen in a list, by index. */
export interface Selection {
  /** Where the keyboard stands; −1 in a list nobody has touched yet. */
  readonly current: number;
  /** Where a range begins. */
  readonly anchor: number;
  readonly rows: ReadonlySet<number>;
}

export const nothingSelected: Selection = { current: -1, anchor: -1, rows: new Set() };

export function selectOnly(index: number): Selection {
  return { current: index, anchor: index, rows: new Set([index]) };
}

export function toggle(selection: Selection, index: number): Selection {
  const rows = new Set(selection.rows);
  if (!rows.delete(index)) rows.add(index);
  return { current: index, anchor: index, rows };
}

export function extendTo(selection: Selection, index: number): Selection {
  const anchor = Math.max(selection.anchor, 0);
  const first = Math.min(anchor, index);
  const rows = Array.from({ length: Math.abs(index - anchor) + 1 }, (_, offset) => first + offset);
  return { current: index, anchor, rows: new Set(rows) };
}

export function selectAll(selection: Selection, count: number): Selection {
  return { ...selection, rows: new Set(Array.from({ length: count }, (_, index) => index)) };
}

/** Where a key leads in a list of `count` rows, of which a page shows `pageRows`. */
export function rowForKey(key: string, current: number, count: number, pageRows: number): number | undefined {
  const targets: Partial<Record<string, number>> = {
    ArrowDown: current + 1,
    ArrowUp: current < 0 ? 0 : current - 1,
    PageDown: current + pageRows,
    PageUp: current - pageRows,
    Home: 0,
    End: count - 1,
  };
  const target = targets[key];
  return target === undefined ? undefined : Math.max(0, Math.min(target, count - 1));
}
