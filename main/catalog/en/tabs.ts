/*
 * Holds the English wording for tabs, tab groups and the overflow menu, along with announcements
 * made after a tab or group changes. The announcement functions describe a finished action in the
 * past tense, so they belong after the change has been applied. Plural forms are chosen here from
 * raw counts.
 */
import type { TabsTexts } from '../fr/tabs.ts';

export const tabs: TabsTexts = {
  tabLocal: 'Local Terminal',
  tabTools: 'Network Tools',
  tabNewOutput: 'new output',
  closeTabToContinue: 'Close this tab to continue',
  splitPane: 'Pane',
  splitClose: 'Close this pane',

  tabMenuLabel: 'Tab actions',
  tabMenuRegroupFolder: (folder) => `Group tabs of the folder "${folder}"`,
  tabMenuNewGroup: 'New group with this tab',
  tabMenuAddToGroup: 'Add to group',
  tabMenuRemoveFromGroup: 'Remove from group',
  tabMenuCollapseOthers: 'Collapse other groups',
  tabMenuExpandAll: 'Expand all groups',
  tabMenuCloseTab: 'Close tab',

  tabGroupDefaultName: (number) => `Group ${number}`,
  // A missing or empty group name falls back to plain "Group", which avoids a label ending in a
  // bare colon.
  tabGroupTablist: (group) => (group ? `Group: ${group}` : 'Group'),
  // Tests for exactly 1, so an empty group reads "0 tabs".
  tabGroupTabCount: (tabs) => (tabs === 1 ? '1 tab' : `${tabs} tabs`),
  tabGroupHealthDown: 'at least one session disconnected or failed',
  tabGroupHealthPending: 'at least one session pending',
  tabGroupHealthOk: 'all sessions connected',
  tabGroupHiddenTabs: (tabs) => `Hidden tabs: ${tabs}`,
  tabGroupFolderHint: (folder) => `This group holds the tabs of the folder "${folder}".`,
  tabGroupUngroup: 'Ungroup',
  tabGroupStopRegrouping: 'Stop grouping this folder',
  // The number is shown only from 2 upwards; a single session gives "Close session".
  tabGroupCloseSessions: (sessions) => (sessions > 1 ? `Close ${sessions} sessions` : 'Close session'),
  // Follows the same threshold as the button text above, so the button and its confirmation agree
  // on singular or plural.
  tabGroupCloseConfirm: (sessions) =>
    sessions > 1 ? `Close the ${sessions} sessions of this group?` : 'Close the session of this group?',

  // The plus sign is part of the text: 3 gives "+3 tabs out of view".
  tabOverflowButton: (tabs) => `+${tabs} tab${tabs > 1 ? 's' : ''} out of view`,
  tabOverflowMenu: 'All tabs',
  tabOverflowNotVisible: 'out of view',
  tabOverflowCollapsed: 'collapsed',

  // Both values are inserted unchanged, so position is expected to start at one.
  tabAnnounceMoved: (position, total) => `Tab moved to position ${position} of ${total}`,
  tabAnnounceJoined: (group) => `Tab added to group: ${group}`,
  tabAnnounceLeft: (group) => `Tab removed from group: ${group}`,
  tabAnnounceCollapsed: (group) => `Group collapsed: ${group}`,
  tabAnnounceExpanded: (group) => `Group expanded: ${group}`,
  tabAnnounceGroupMoved: (group, position, total) =>
    `Group moved to position ${position} of ${total}: ${group}`,
  tabAnnounceRegrouped: (folder, tabs) => `Folder ${folder}: ${tabs} tab${tabs > 1 ? 's' : ''} grouped`,
  tabAnnounceClosed: (sessions) => `${sessions} session${sessions > 1 ? 's' : ''} closed`,
};
