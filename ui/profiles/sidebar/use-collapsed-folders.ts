/*
 * Keeps two records of collapsed folders, the stored preference and one in local state for the
 * current search, and returns the one that applies as a set, with a function that toggles a path
 * in it.
 */
import { useCallback, useMemo, useState } from 'react';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';

function toggled(paths: readonly string[], path: string): string[] {
  return paths.includes(path) ? paths.filter((other) => other !== path) : [...paths, path];
}

/**
 * The collapsed folders. A search opens them all, or its matches would stay hidden; what is collapsed meanwhile
 * lasts as long as the search.
 */
export function useCollapsedFolders(
  search: string | undefined,
): [collapsed: ReadonlySet<string>, toggleGroup: (path: string) => void] {
  const collapsedGroups = UiPrefsStore((state) => state.collapsedGroups);
  const [inSearch, setInSearch] = useState<{ search: string | undefined; paths: readonly string[] }>();

  // Paths left from another search don't count, so nothing has to be reset when the search
  // changes. Undefined then gives an empty set: all folders open.
  const collapsedInSearch = inSearch?.search === search ? inSearch?.paths : undefined;
  const paths = search === undefined ? collapsedGroups : collapsedInSearch;
  const collapsed = useMemo(() => new Set(paths), [paths]);

  const toggleGroup = useCallback(
    (path: string) => {
      if (search === undefined) {
        // Read at the moment of the toggle, so quick toggles build on each other.
        const { collapsedGroups, setCollapsedGroups } = UiPrefsStore.getState();
        setCollapsedGroups(toggled(collapsedGroups, path));
      } else {
        setInSearch((former) => ({
          search,
          paths: toggled(former?.search === search ? former.paths : [], path),
        }));
      }
    },
    [search],
  );
  return [collapsed, toggleGroup];
}
