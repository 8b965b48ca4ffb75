/*
 * Turns one run of the strip into elements: a plain tab list for tabs without a group, or a pill
 * followed by the tab list that it controls. Looks, tab stop and drag state come from the strip,
 * while sessions, unread output and pane counts are read from the stores. Both kinds of run draw
 * their tabs through the same function, which compares each tab with the drop target.
 */
import { currentCatalog } from '../locale/locale-store.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { UnreadOutputStore } from '../sessions/unread-output-store.ts';
import { groupHealth } from './group-health.ts';
import type { StripActions } from './strip-actions.ts';
import { TabButton } from './tab-button.tsx';
import { TabGroupPill } from './tab-group-pill.tsx';
import { groupKey, type TabStripRun, tabKey } from './tab-strip-runs.ts';
import type { TabDrag } from './use-tab-drag.ts';
import type { TabLooks } from './use-tab-looks.ts';

interface TabRunProps {
  run: TabStripRun;
  looks: TabLooks;
  /** The key of the one element that the Tab key reaches. */
  tabStop: string | undefined;
  drag: Pick<TabDrag, 'item' | 'target'>;
  actions: StripActions;
}

/** A list of tabs side by side, with the pill of their group when they have one. */
export function TabRun({ run, looks, tabStop, drag, actions }: TabRunProps) {
  const { t } = currentCatalog();
  // Each selector picks one field, so a change elsewhere in the store does not redraw the run
  // through these subscriptions.
  const sessions = SessionStore((state) => state.sessions);
  const activeTabId = SessionStore((state) => state.activeTabId);
  const tabGroups = SessionStore((state) => state.tabGroups);
  const unreadOutput = UnreadOutputStore((state) => state.nonLus);
  const paneCounts = UiPrefsStore((state) => state.splitPaneCounts);
  const { item, target } = drag;

  // Stays undefined for tabs without a group, which therefore get neither a group colour nor a
  // drop colour.
  const group = run.kind === 'group' ? looks.groups.find(({ id }) => id === run.groupId) : undefined;
  const drawTab = (sessionId: string) => {
    const tab = sessions.get(sessionId);
    if (!tab) return null;
    // The target names a kind and an id, so a pill as target marks no tab, and a tab as target
    // marks only itself.
    const isDropTarget = target?.cible === 'onglet' && target.id === sessionId;
    return (
      <TabButton
        key={sessionId}
        tab={tab}
        title={looks.titleOf(sessionId)}
        isActive={sessionId === activeTabId}
        isTabStop={tabStop === tabKey(sessionId)}
        hasUnreadOutput={unreadOutput[sessionId] === true}
        paneCount={paneCounts.get(sessionId) ?? 1}
        color={looks.colorOf(sessionId)}
        groupColor={group?.color}
        dropSide={isDropTarget ? target.cote : undefined}
        dropColor={item?.type === 'onglet' ? group?.color : undefined}
        actions={actions}
      />
    );
  };

  if (run.kind === 'tabs') {
    return (
      <div className="tab-list" role="tablist" aria-label={t.sessionTabs}>
        {run.tabIds.map(drawTab)}
      </div>
    );
  }
  const tabGroup = tabGroups.get(run.groupId);
  // The collapsed flag comes from the store, label and colour from the looks. If either is
  // missing, the whole run is left out, its tabs included.
  if (!tabGroup || !group) return null;
  // Health and count use all members, so a collapsed group still shows a lost session. The tooltip
  // gets the difference: members a, b, c with only b visible give the titles of a and c.
  const { groupId, memberIds, visibleIds } = run;
  // Used for the pill's aria-controls and for the list's id. The list stays in the page, hidden,
  // when no tab is visible, so that the reference keeps its target.
  const tablistId = `onglets-groupe-${groupId}`;
  return (
    <>
      <TabGroupPill
        group={tabGroup}
        label={group.label}
        color={group.color}
        health={groupHealth(memberIds.flatMap((id) => sessions.get(id) ?? []))}
        memberCount={memberIds.length}
        hiddenTitles={memberIds.filter((id) => !visibleIds.includes(id)).map(looks.titleOf)}
        tablistId={tablistId}
        isTabStop={tabStop === groupKey(groupId)}
        dropSide={target?.cible === 'groupe' && target.gid === groupId ? target.cote : undefined}
        acceptsDrop={target?.cible === 'dansGroupe' && target.gid === groupId}
        actions={actions}
      />
      <div
        className="tab-list"
        role="tablist"
        id={tablistId}
        aria-label={t.tabGroupTablist(group.label)}
        hidden={visibleIds.length === 0}
      >
        {visibleIds.map(drawTab)}
      </div>
    </>
  );
}
