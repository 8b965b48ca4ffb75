import type { ShortcutId } from './shortcut-table.ts';

/** What they do isn't built yet, so no list shows them. Each leaves with its feature. */
export const unbuiltShortcuts: readonly ShortcutId[] = [
  'settings',
  'quick-connect',
  'search-history',
  'toggle-snippets',
];
