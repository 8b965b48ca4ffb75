import type { MenuItem } from '../../../desktop/menus.ts';

/** One menu from groups of items that belong together; empty groups leave no separator. */
export function separateGroups(groups: readonly (readonly MenuItem[])[]): MenuItem[] {
  return groups
    .filter((group) => group.length > 0)
    .flatMap((group, index) => (index === 0 ? group : [{ type: 'separator' } as const, ...group]));
}
