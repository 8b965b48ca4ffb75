import { moveTab, type TabMoveTarget } from '../sessions/move-tabs.ts';
import type { SessionState } from '../sessions/session-store.ts';
import { groupMembers, isTabInCollapsedGroup, type TabLayout } from '../sessions/tab-layout.ts';

/** What is being dragged; a session dragged from elsewhere in the window is `externe`. */
export type TabDragItem = { type: 'onglet'; id: string; externe?: true } | { type: 'groupe'; gid: string };

export type Side = 'before' | 'after';

/** What the pointer is over, as the strip marks it. */
export type TabDropTarget =
  | { cible: 'onglet'; id: string; cote: Side }
  | { cible: 'groupe'; gid: string; cote: Side }
  | { cible: 'dansGroupe'; gid: string }
  | { cible: 'fin' };

/** A part of the strip that takes drops, and where on it the pointer is. */
export type DropZone =
  | { zone: 'tab'; id: string; side: Side }
  | { zone: 'pill'; gid: string; side: Side; isAtStart: boolean }
  | { zone: 'end' };

/** Only the first pixels of a pill stand for the place before the group. */
export const pillStartWidth = 8;

/** Nothing where a drop would change nothing. */
export function dropTarget(layout: TabLayout, item: TabDragItem, at: DropZone): TabDropTarget | undefined {
  if (at.zone === 'end') return { cible: 'fin' };
  return item.type === 'onglet' ? tabDropTarget(layout, item.id, at) : groupDropTarget(layout, item.gid, at);
}

function tabDropTarget(
  layout: TabLayout,
  tabId: string,
  at: Exclude<DropZone, { zone: 'end' }>,
): TabDropTarget | undefined {
  if (at.zone === 'tab') return at.id === tabId ? undefined : { cible: 'onglet', id: at.id, cote: at.side };
  if (moveTab(layout, tabId, pillMoveTarget(at)) === layout) return undefined;
  return at.isAtStart
    ? { cible: 'groupe', gid: at.gid, cote: 'before' }
    : { cible: 'dansGroupe', gid: at.gid };
}

function pillMoveTarget({ gid, isAtStart }: { gid: string; isAtStart: boolean }): TabMoveTarget {
  return isAtStart ? { beforeGroup: gid } : { groupEnd: gid };
}

function groupDropTarget(
  layout: TabLayout,
  groupId: string,
  at: Exclude<DropZone, { zone: 'end' }>,
): TabDropTarget | undefined {
  const overGroup = at.zone === 'pill' ? at.gid : layout.tabGroupOf.get(at.id);
  if (overGroup === groupId) return undefined;
  if (overGroup === undefined)
    return at.zone === 'tab' ? { cible: 'onglet', id: at.id, cote: at.side } : undefined;
  const lastShown = groupMembers(layout, overGroup).findLast((id) => !isTabInCollapsedGroup(layout, id));
  return at.side === 'after' && lastShown
    ? { cible: 'onglet', id: lastShown, cote: 'after' }
    : { cible: 'groupe', gid: overGroup, cote: at.side };
}

/** Moves what was dropped. */
export function drop(store: SessionState, item: TabDragItem, at: DropZone): void {
  if (item.type === 'onglet') {
    if (at.zone === 'end') store.moveTab(item.id, { end: true });
    else if (at.zone === 'pill') store.moveTab(item.id, pillMoveTarget(at));
    else store.moveTab(item.id, { anchor: at.id, side: at.side });
    return;
  }
  if (at.zone === 'end') {
    store.moveTabGroup(item.gid, { end: true });
    return;
  }
  const members = at.zone === 'pill' ? groupMembers(store, at.gid) : [at.id];
  const anchor = at.side === 'before' ? members[0] : members.at(-1);
  if (anchor) store.moveTabGroup(item.gid, { anchor, side: at.side });
}
