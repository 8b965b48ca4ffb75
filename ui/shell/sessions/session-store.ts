/*
 * Holds the open tabs, their order and groups, and the active one in a single zustand store.
 * Actions on the order and the groups hand the whole state to a function over a layout and publish
 * its answer through `changeTabs`, which does nothing when the same object comes back. Opening and
 * closing set the tab records and the layout in one change, so no subscriber sees a tab in one and
 * not in the other. Of all this, only the list of grouped folders is written to browser storage
 * here, and it is read back when the store is created.
 */
import { create } from 'zustand';
import type { ProfileRecord } from '../../../model/profile.ts';
import { readStoredJson, writeStoredJson } from '../browser-storage.ts';
import { nearestGroupedFolder, normalizeFolderPath, tabFolder } from './folder-path.ts';
import {
  folderGroup,
  forgetGroupedFolder,
  renameGroupedFolder,
  startGroupingFolder,
  stopGroupingFolder,
} from './folder-tab-groups.ts';
import {
  moveTab,
  moveTabBy,
  moveTabGroup,
  moveTabGroupBy,
  type Step,
  type TabGroupMoveTarget,
  type TabMoveEvent,
  type TabMoveTarget,
} from './move-tabs.ts';
import { placeNewTab, removeTabs } from './open-and-close-tabs.ts';
import { profilesById } from './profiles-by-id.ts';
import type { SessionStatus, SessionTab, SessionTabPatch } from './session-tab.ts';
import {
  addToTabGroup,
  collapseGroups,
  createTabGroup,
  dissolveTabGroups,
  removeFromTabGroup,
  renameTabGroup,
  setTabGroupColor,
} from './tab-groups.ts';
import { groupMembers, type TabLayout } from './tab-layout.ts';

export interface SessionState extends TabLayout {
  readonly profiles: readonly ProfileRecord[];
  /** The open tabs, in the order in which they were opened. */
  readonly sessions: ReadonlyMap<string, SessionTab>;
  /** Tabs that AI clients opened: they never join a folder's group by themselves. */
  readonly assistantTabIds: readonly string[];

  /**
   * Open tabs keep their groups: the new profiles count from the next tab opened or the next time
   * a folder's grouping is switched.
   */
  setProfiles(profiles: readonly ProfileRecord[]): void;
  /** A tab added in the background leaves the active one as it is. */
  addSession(tab: SessionTab, background?: boolean): void;
  removeSession(sessionId: string): void;
  removeSessions(sessionIds: readonly string[]): void;
  updateSessionStatus(sessionId: string, status: SessionStatus): void;
  updateSession(sessionId: string, patch: SessionTabPatch): void;
  setActiveTab(sessionId: string | null): void;

  moveTab(sessionId: string, target: TabMoveTarget): void;
  moveTabBy(sessionId: string, step: Step): TabMoveEvent;
  setTabGroupCollapsed(groupId: string, collapsed: boolean): void;
  /**
   * Opens the given group and collapses the others; with undefined it collapses them all.
   */
  collapseOtherTabGroups(groupId: string | undefined): void;
  expandAllTabGroups(): void;
  removeFromTabGroup(sessionIds: readonly string[]): void;
  /** Answers how many tabs the folder's group then has. */
  setFolderTabGrouping(folder: string, on: boolean): number;
  renameTabGroupFolder(oldPath: string, newPath: string): void;
  forgetTabGroupFolder(path: string): void;
  /** Answers the new group's id, or null when there was no tab to group. */
  createTabGroup(sessionIds: readonly string[], options?: { name?: string; color?: string }): string | null;
  addToTabGroup(sessionIds: readonly string[], groupId: string): void;
  ungroupTabs(groupId: string): void;
  renameTabGroup(groupId: string, name: string): void;
  setTabGroupColor(groupId: string, color: string | undefined): void;
  moveTabGroup(groupId: string, target: TabGroupMoveTarget): void;
  /** Answers whether the group moved. */
  moveTabGroupBy(groupId: string, step: Step): boolean;
}

const groupedFoldersKey = 'tolvix_tab_group_folders';

/**
 * Stored data can have any shape: what is not a list counts as empty, and entries that are not
 * text drop out. Paths are normalized before the set is built, so two spellings of one folder
 * count once.
 */
function storedGroupedFolders(): string[] {
  const stored = readStoredJson(groupedFoldersKey);
  if (!Array.isArray(stored)) return [];
  const folders = stored.map((path) => (typeof path === 'string' ? normalizeFolderPath(path) : ''));
  return [...new Set(folders)].filter(Boolean);
}

/** What is open. Views change it only by these actions. */
export const SessionStore = create<SessionState>()((set, get) => {
  function changeTabs(change: (layout: SessionState) => SessionState): void {
    const before = get();
    const after = change(before);
    if (after === before) return;
    // `changeLayout` keeps equal parts identical, so a mere move of a tab writes nothing to
    // storage.
    if (after.tabGroupFolders !== before.tabGroupFolders) {
      writeStoredJson(groupedFoldersKey, after.tabGroupFolders);
    }
    set(after);
  }

  // The folders come as an argument because they may be the list that the change is about to set,
  // while the store still holds the former one.
  function groupedFolderOf(sessionId: string, groupedFolders: readonly string[]): string | undefined {
    const { sessions, assistantTabIds, profiles } = get();
    const profileId = sessions.get(sessionId)?.profileId;
    // Tabs without a profile and those of AI clients have no folder here, so switching a folder's
    // grouping passes over them.
    if (!profileId || assistantTabIds.includes(sessionId)) return undefined;
    return nearestGroupedFolder(tabFolder(profileId, profilesById(profiles)), groupedFolders);
  }

  return {
    profiles: [],
    sessions: new Map(),
    tabOrder: [],
    activeTabId: null,
    tabGroups: new Map(),
    tabGroupOf: new Map(),
    tabGroupFolders: storedGroupedFolders(),
    assistantTabIds: [],

    setProfiles: (profiles) => set({ profiles }),

    addSession(tab, background = false) {
      const { sessionId } = tab;
      const state = get();
      const sessions = new Map(state.sessions).set(sessionId, tab);
      // A background tab still becomes active when no other tab is.
      const activeTabId = (background && state.activeTabId) || sessionId;
      // An id already in the strip gets its new record but keeps its place, its group and its mark
      // as an assistant's tab.
      if (state.tabOrder.includes(sessionId)) {
        set({ sessions, activeTabId });
        return;
      }
      const folder = background
        ? undefined
        : nearestGroupedFolder(tabFolder(tab.profileId, profilesById(state.profiles)), state.tabGroupFolders);
      const others = state.assistantTabIds.filter((id) => id !== sessionId);
      // The layout comes first, so that the fields below win over the older values it carries.
      set({
        ...placeNewTab(state, sessionId, folder),
        sessions,
        activeTabId,
        assistantTabIds: background ? [...others, sessionId] : others,
      });
    },

    removeSession(sessionId) {
      if (get().sessions.has(sessionId)) get().removeSessions([sessionId]);
    },

    removeSessions(sessionIds) {
      const state = get();
      const closed = new Set(
        sessionIds.filter((id) => state.sessions.has(id) || state.tabOrder.includes(id)),
      );
      // A call of `set` with a partial state makes a new state object, so without this return
      // unknown ids would wake every subscriber.
      if (closed.size === 0) return;
      // `removeTabs` gets all closing tabs at once, and the active tab in its answer stands, as no
      // field below replaces it.
      set({
        ...removeTabs(state, closed),
        sessions: new Map([...state.sessions].filter(([id]) => !closed.has(id))),
        assistantTabIds: state.assistantTabIds.filter((id) => !closed.has(id)),
      });
    },

    updateSessionStatus(sessionId, status) {
      if (get().sessions.get(sessionId)?.status !== status) get().updateSession(sessionId, { status });
    },

    updateSession(sessionId, patch) {
      const { sessions } = get();
      const tab = sessions.get(sessionId);
      if (!tab) return;
      // A patch of { host: undefined } takes host out of the record instead of leaving the key
      // with no value.
      const fields = Object.entries({ ...tab, ...patch }).filter(([, value]) => value !== undefined);
      set({
        sessions: new Map(sessions).set(sessionId, Object.fromEntries(fields) as unknown as SessionTab),
      });
    },

    setActiveTab(activeTabId) {
      if (activeTabId !== get().activeTabId) set({ activeTabId });
    },

    moveTab: (sessionId, target) => changeTabs((layout) => moveTab(layout, sessionId, target)),
    // Inside the body `moveTabBy` is the imported function, as a method's name is not in scope
    // there. Layout and event come from the same computation, so they agree.
    moveTabBy(sessionId, step) {
      const { layout, event } = moveTabBy(get(), sessionId, step);
      changeTabs(() => layout);
      return event;
    },
    setTabGroupCollapsed: (groupId, collapsed) =>
      changeTabs((layout) =>
        collapseGroups(layout, (group) => (group.id === groupId ? collapsed : group.collapsed)),
      ),
    collapseOtherTabGroups: (groupId) =>
      changeTabs((layout) => collapseGroups(layout, (group) => group.id !== groupId)),
    expandAllTabGroups: () => changeTabs((layout) => collapseGroups(layout, () => false)),
    removeFromTabGroup: (sessionIds) => changeTabs((layout) => removeFromTabGroup(layout, sessionIds)),
    setFolderTabGrouping(folder, on) {
      const change = on ? startGroupingFolder : stopGroupingFolder;
      changeTabs((layout) => change(layout, folder, groupedFolderOf));
      // Looked up after the change: the answer is 0 when grouping was switched off or the folder
      // gathers no open tab.
      const group = folderGroup(get(), normalizeFolderPath(folder));
      return group ? groupMembers(get(), group.id).length : 0;
    },
    renameTabGroupFolder: (oldPath, newPath) =>
      changeTabs((layout) => renameGroupedFolder(layout, oldPath, newPath)),
    forgetTabGroupFolder: (path) => changeTabs((layout) => forgetGroupedFolder(layout, path)),
    createTabGroup(sessionIds, { name = '', color } = {}) {
      // Made beforehand, so that its presence in the map afterwards tells whether a group came
      // about.
      const id = crypto.randomUUID();
      const group = { id, name, collapsed: false, ...(color && { color }) };
      changeTabs((layout) => createTabGroup(layout, sessionIds, group));
      return get().tabGroups.has(id) ? id : null;
    },
    addToTabGroup: (sessionIds, groupId) =>
      changeTabs((layout) => addToTabGroup(layout, sessionIds, groupId)),
    ungroupTabs: (groupId) => changeTabs((layout) => dissolveTabGroups(layout, [groupId])),
    renameTabGroup: (groupId, name) => changeTabs((layout) => renameTabGroup(layout, groupId, name)),
    setTabGroupColor: (groupId, color) => changeTabs((layout) => setTabGroupColor(layout, groupId, color)),
    moveTabGroup: (groupId, target) => changeTabs((layout) => moveTabGroup(layout, groupId, target)),
    moveTabGroupBy(groupId, step) {
      const before = get();
      changeTabs((layout) => moveTabGroupBy(layout, groupId, step));
      // `changeTabs` leaves the state object alone when nothing moved, so identity answers the
      // question.
      return get() !== before;
    },
  };
});

/** Whether the tab is the one that is shown. */
export function isActiveTab(sessionId: string): boolean {
  // A reading of the moment: views that must follow the active tab subscribe to the store instead.
  return SessionStore.getState().activeTabId === sessionId;
}
