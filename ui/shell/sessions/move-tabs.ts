/*
 * Moves tabs and whole groups within the tab strip, by a drop on a target or by single keyboard
 * steps. Order and membership are separate, `tabOrder` and `tabGroupOf`, and the moves must keep a
 * group's members side by side, because a group is handled as one run from `start` up to but not
 * including `end`. Moves usually take the tab or group out of the order first, find the index
 * among what remains, and insert there. A target that can't be found gives back the same layout
 * object, which callers compare by identity.
 */
import {
  changeLayout,
  groupMembers,
  groupRun,
  isTabInCollapsedGroup,
  placeBetweenGroups,
  type TabLayout,
  type TabRun,
  withGroup,
  withMembers,
  withoutEmptyGroups,
} from './tab-layout.ts';

/**
 * An anchor decides the group as well: the tab joins the anchor's group, or none if the anchor has
 * none. `beforeGroup` and `end` leave the tab ungrouped.
 */
export type TabMoveTarget =
  | { anchor: string; side: 'before' | 'after' }
  | { beforeGroup: string }
  | { groupStart: string }
  | { groupEnd: string }
  | { end: true };

export type TabGroupMoveTarget = { anchor: string; side: 'before' | 'after' } | { end: true };

/** What a step of a tab did to it. */
export type TabMoveEvent = 'none' | 'moved' | 'joined' | 'left' | 'groupMoved';

/**
 * Added to an index: 1 goes towards the end of the order, -1 towards its start.
 */
export type Step = 1 | -1;

/** Answers the same layout when nothing would change, so a drop can be tried before it happens. */
export function moveTab<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  target: TabMoveTarget,
): Layout {
  if (!layout.tabOrder.includes(tabId)) return layout;
  // The strip as it is without the tab, so that an index found in it can be used for the
  // insertion.
  const rest = {
    tabOrder: layout.tabOrder.filter((other) => other !== tabId),
    tabGroupOf: withMembers(layout.tabGroupOf, [tabId], undefined),
  };
  const place = findPlace(layout, rest, tabId, target);
  if (!place) return layout;

  const { groupId } = place;
  const index = groupId ? place.index : placeBetweenGroups(rest, place.index);
  const tabGroupOf = withMembers(rest.tabGroupOf, [tabId], groupId);
  // Joining opens a collapsed group, so that the tab doesn't vanish into it.
  const tabGroups = groupId ? withGroup(layout.tabGroups, groupId, { collapsed: false }) : layout.tabGroups;
  // The tab may have been the last member of its former group, which then has to go.
  return changeLayout(layout, {
    tabOrder: rest.tabOrder.toSpliced(index, 0, tabId),
    tabGroupOf,
    tabGroups: withoutEmptyGroups(tabGroups, tabGroupOf),
  });
}

/** Where the tab goes among the others, and the group it joins; nothing for a target that isn't there. */
function findPlace(
  layout: TabLayout,
  rest: Pick<TabLayout, 'tabOrder' | 'tabGroupOf'>,
  tabId: string,
  target: TabMoveTarget,
): { index: number; groupId?: string | undefined } | undefined {
  if ('anchor' in target) {
    // A tab dropped on itself isn't among the others, so nothing moves.
    const anchor = rest.tabOrder.indexOf(target.anchor);
    if (anchor < 0) return undefined;
    const index = target.side === 'after' ? anchor + 1 : anchor;
    return { index, groupId: layout.tabGroupOf.get(target.anchor) };
  }
  if ('beforeGroup' in target) {
    if (!layout.tabGroups.has(target.beforeGroup)) return undefined;
    // The start is counted with the tab still in place, so it shifts by one if the tab stood
    // before it. In t, a, g1, g2 the group starts at 2; without t that is 1, which gives a, t, g1,
    // g2.
    const start = groupRun(layout, target.beforeGroup)?.start ?? rest.tabOrder.length;
    return { index: layout.tabOrder.indexOf(tabId) < start ? start - 1 : start };
  }
  if ('groupStart' in target || 'groupEnd' in target) {
    const groupId = 'groupStart' in target ? target.groupStart : target.groupEnd;
    // Without any other member there is nothing to move within.
    const run = layout.tabGroups.has(groupId) && groupRun(rest, groupId);
    return run ? { index: 'groupStart' in target ? run.start : run.end, groupId } : undefined;
  }
  return { index: rest.tabOrder.length };
}

/** One step by the keyboard: past a neighbour, into a group, or out of one. */
export function moveTabBy<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  step: Step,
): { layout: Layout; event: TabMoveEvent } {
  const index = layout.tabOrder.indexOf(tabId);
  if (index < 0) return { layout, event: 'none' };

  const groupId = layout.tabGroupOf.get(tabId);
  const run = groupId === undefined ? undefined : groupRun(layout, groupId);
  return groupId !== undefined && run
    ? stepWithinGroup(layout, tabId, groupId, run, step)
    : stepAmongOthers(layout, tabId, index + step, step);
}

function stepWithinGroup<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  groupId: string,
  run: TabRun,
  step: Step,
): { layout: Layout; event: TabMoveEvent } {
  // A lone member takes its group along instead of leaving it. So the steps below that leave a
  // group can't empty it.
  if (run.end - run.start === 1) {
    const moved = moveTabGroupBy(layout, groupId, step);
    return { layout: moved, event: moved === layout ? 'none' : 'groupMoved' };
  }
  const index = layout.tabOrder.indexOf(tabId);
  const isAtEdge = index === (step > 0 ? run.end - 1 : run.start);
  // In a collapsed group the order of members isn't visible, so a step from any position leads
  // out.
  if (isTabInCollapsedGroup(layout, tabId) || isAtEdge) {
    const left = changeLayout(layout, { tabGroupOf: withMembers(layout.tabGroupOf, [tabId], undefined) });
    return { layout: jumpOver(left, tabId, groupId, step), event: 'left' };
  }
  return { layout: swapTabs(layout, index, index + step), event: 'moved' };
}

function stepAmongOthers<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  neighbourIndex: number,
  step: Step,
): { layout: Layout; event: TabMoveEvent } {
  // Before the first and after the last tab this is undefined, and the step does nothing.
  const neighbour = layout.tabOrder[neighbourIndex];
  if (neighbour === undefined) return { layout, event: 'none' };

  const groupId = layout.tabGroupOf.get(neighbour);
  if (groupId === undefined) {
    return { layout: swapTabs(layout, neighbourIndex - step, neighbourIndex), event: 'moved' };
  }
  if (isTabInCollapsedGroup(layout, neighbour)) {
    return { layout: jumpOver(layout, tabId, groupId, step), event: 'moved' };
  }
  // The tab already stands beside the group, so joining needs no change of order; the next step in
  // the same direction moves it inside.
  const tabGroupOf = withMembers(layout.tabGroupOf, [tabId], groupId);
  return { layout: changeLayout(layout, { tabGroupOf }), event: 'joined' };
}

/** Puts an ungrouped tab at the far side of a group. */
function jumpOver<Layout extends TabLayout>(
  layout: Layout,
  tabId: string,
  groupId: string,
  step: Step,
): Layout {
  // The run is measured without the tab. When B leaves the group A, B towards the end, the run is
  // A alone and B lands right behind it: the order stays, only the membership differs.
  const rest = layout.tabOrder.filter((other) => other !== tabId);
  const run = groupRun({ tabOrder: rest, tabGroupOf: layout.tabGroupOf }, groupId);
  if (!run) return layout;
  return changeLayout(layout, { tabOrder: rest.toSpliced(step > 0 ? run.end : run.start, 0, tabId) });
}

function swapTabs<Layout extends TabLayout>(layout: Layout, from: number, to: number): Layout {
  const tabOrder = [...layout.tabOrder];
  // Once the tab is out, `to` is its final index: b from 1 to 2 in a, b, c gives a, c, b.
  const [tabId] = tabOrder.splice(from, 1);
  return tabId === undefined ? layout : changeLayout(layout, { tabOrder: tabOrder.toSpliced(to, 0, tabId) });
}

export function moveTabGroup<Layout extends TabLayout>(
  layout: Layout,
  groupId: string,
  target: TabGroupMoveTarget,
): Layout {
  const members = groupMembers(layout, groupId);
  const rest = layout.tabOrder.filter((tabId) => layout.tabGroupOf.get(tabId) !== groupId);
  let index = rest.length;
  if ('anchor' in target) {
    // An anchor inside the moving group isn't found here, so a group can't be dropped on itself.
    const anchor = rest.indexOf(target.anchor);
    if (anchor < 0) return layout;
    const anchorGroup = layout.tabGroupOf.get(target.anchor) ?? '';
    // Next to a grouped anchor the index goes to the edge of that whole group, so that no group is
    // split by another.
    const run = groupRun({ tabOrder: rest, tabGroupOf: layout.tabGroupOf }, anchorGroup);
    index = target.side === 'after' ? (run?.end ?? anchor + 1) : (run?.start ?? anchor);
  }
  return changeLayout(layout, { tabOrder: rest.toSpliced(index, 0, ...members) });
}

/** Past the next tab, or the whole next group. */
export function moveTabGroupBy<Layout extends TabLayout>(
  layout: Layout,
  groupId: string,
  step: Step,
): Layout {
  const run = groupRun(layout, groupId);
  const neighbour = run && layout.tabOrder[step > 0 ? run.end : run.start - 1];
  return neighbour === undefined
    ? layout
    : moveTabGroup(layout, groupId, { anchor: neighbour, side: step > 0 ? 'after' : 'before' });
}
