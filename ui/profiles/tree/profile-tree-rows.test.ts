/*
 * Checks which rows a set of profiles and folders gives, and where the keyboard leads from each of
 * them. The rows are not written by hand: `rowsOf` sends records through `buildProfileTree` and
 * `flattenProfileTree`, so both are tested together. `drawn` turns the result into indented text
 * that can be compared at a glance. The keyboard tests share one list of rows, whose picture the
 * first of them pins down.
 */
import { describe, expect, test } from 'vitest';
import type { ProfileRecord } from '../../../model/profile.ts';
import { buildProfileTree } from './profile-folders.ts';
import { flattenProfileTree, type ProfileTreeRow } from './profile-tree-rows.ts';
import { treeItemNamed, treeItemReachedBy } from './tree-navigation.ts';

/**
 * The name equals the id, so the expected lists can be read as either. The cast lets records do
 * without fields such as the host, and the common `createdAt` leaves ties to be settled by
 * something else.
 */
function profile(id: string, fields: Partial<ProfileRecord> = {}): ProfileRecord {
  return { id, name: id, createdAt: '2026', ...fields } as ProfileRecord;
}

function rowsOf(profiles: ProfileRecord[], emptyGroups: string[] = [], collapsed: string[] = []) {
  return flattenProfileTree(buildProfileTree(profiles, emptyGroups), new Set(collapsed));
}

/** One line for each row, indented by its depth: "a/" a folder, "p" a profile, "-" what an empty folder holds. */
function drawn(rows: readonly ProfileTreeRow[]): string[] {
  return rows.map((row) => {
    // A placeholder has no `niveau`. Its `depth` is 1 inside a top-level folder, which gives two
    // spaces, one step further in than the folder itself with `niveau` 1.
    if (row.kind === 'vide') return `${'  '.repeat(row.depth)}-`;
    return '  '.repeat(row.niveau - 1) + (row.kind === 'dossier' ? `${row.node.name}/` : row.profile.name);
  });
}

// "/b//c/" and "b/c" must end up as one folder, or p1 and p2 would not be siblings.
test('folders come before profiles, however their paths are written', () => {
  const rows = rowsOf(
    [
      profile('root'),
      profile('p1', { group: '/b//c/' }),
      profile('p2', { group: 'b/c' }),
      profile('p3', { group: 'b' }),
    ],
    ['a', 'b/d'],
  );
  expect(drawn(rows)).toEqual([
    'a/',
    '  -',
    'b/',
    '  c/',
    '    p1',
    '    p2',
    '  d/',
    '    -',
    '  p3',
    'root',
  ]);
  // Placeholders are left out because they have no place among siblings. Folder b holds c, d and
  // p3, so p3 reads "2 3/3": level 2, third of three.
  const places = rows.flatMap((row) =>
    row.kind === 'vide' ? [] : `${row.niveau} ${row.rang}/${row.taille}`,
  );
  expect(places).toEqual(['1 1/3', '1 2/3', '2 1/3', '3 1/2', '3 2/2', '2 2/3', '2 3/3', '1 3/3']);
});

test('a collapsed folder hides all that lies in it', () => {
  const profiles = [profile('p1', { group: 'a/b' }), profile('p2', { group: 'a' })];
  // The collapsed empty folder e loses its placeholder too, since a collapsed folder is not walked
  // at all.
  expect(drawn(rowsOf(profiles, ['e'], ['a', 'e']))).toEqual(['a/', 'e/']);
  expect(drawn(rowsOf(profiles, [], ['a/b']))).toEqual(['a/', '  b/', '  p2']);
});

// `NaN` counts as no place, so free-1 stays behind free-2 as in the list. Among the three with
// 1024 the earlier date wins, then same-a comes before same-b although it was listed after it.
test('profiles stand where the user put them, those without a place after them in the order of the list', () => {
  const rows = rowsOf([
    profile('free-2'),
    profile('free-1', { sortOrder: Number.NaN }),
    profile('late', { sortOrder: 2048, createdAt: '2025' }),
    profile('same-b', { sortOrder: 1024 }),
    profile('same-a', { sortOrder: 1024 }),
    profile('older', { sortOrder: 1024, createdAt: '2020' }),
    profile('first', { sortOrder: -1024 }),
  ]);
  expect(drawn(rows)).toEqual(['first', 'older', 'same-a', 'same-b', 'late', 'free-2', 'free-1']);
});

describe('moving by keyboard', () => {
  const rows = rowsOf(
    [profile('alpha', { group: 'a/b' }), profile('beta', { group: 'a' }), profile('Atlas')],
    ['a/empty'],
  );
  // A placeholder has the same key as its folder, so the kind has to be checked as well.
  const indexOf = (key: string) => rows.findIndex((row) => row.kind !== 'vide' && row.key === key);

  test('the rows', () => {
    expect(drawn(rows)).toEqual(['a/', '  b/', '    alpha', '  empty/', '    -', '  beta', 'Atlas']);
  });

  // Down from a/empty steps over the placeholder to beta, while Right finds no item inside and
  // leads nowhere.
  test.each([
    ['a', 'ArrowDown', 'a/b'],
    ['a/empty', 'ArrowDown', 'beta'],
    ['beta', 'ArrowUp', 'a/empty'],
    ['a', 'ArrowUp', undefined],
    ['Atlas', 'ArrowDown', undefined],
    ['Atlas', 'Home', 'a'],
    ['a', 'End', 'Atlas'],
    ['beta', 'ArrowLeft', 'a'],
    ['alpha', 'ArrowLeft', 'a/b'],
    ['Atlas', 'ArrowLeft', undefined],
    ['a/b', 'ArrowRight', 'alpha'],
    ['a/empty', 'ArrowRight', undefined],
  ])('from %s, %s leads to %s', (from, key, to) => {
    expect(treeItemReachedBy(key, rows, indexOf(from))?.key).toBe(to);
  });

  // "al" holds two different letters, so the search begins at the current row and alpha keeps its
  // place. "aa" counts as "a" pressed again: it begins after alpha and finds Atlas. "b" from the
  // last row wraps round to folder b.
  test.each([
    ['a', 'a', 'alpha'],
    ['alpha', 'al', 'alpha'],
    ['alpha', 'aa', 'Atlas'],
    ['Atlas', 'b', 'a/b'],
    ['a', 'x', undefined],
  ])('from %s, typing %s leads to %s', (from, typed, to) => {
    expect(treeItemNamed(typed, rows, indexOf(from))?.key).toBe(to);
  });
});
