/*
 * Supplies the German texts for tabs, split panes, tab groups and the messages that report a tab
 * or group change. The functions keep no state: each builds its whole sentence from the names and
 * numbers it is given. Nouns are inflected here, so callers pass raw counts and not ready-made
 * words.
 */
import type { TabsTexts } from '../fr/tabs.ts';

export const tabs: TabsTexts = {
  tabLocal: 'Lokales Terminal',
  tabTools: 'Netzwerktools',
  tabNewOutput: 'neue Ausgabe',
  closeTabToContinue: 'Schließen Sie diesen Tab, um fortzufahren',
  splitPane: 'Bereich',
  splitClose: 'Diesen Bereich schließen',

  tabMenuLabel: 'Tab-Aktionen',
  tabMenuRegroupFolder: (folder) => `Tabs des Ordners „${folder}“ gruppieren`,
  tabMenuNewGroup: 'Neue Gruppe mit diesem Tab',
  tabMenuAddToGroup: 'Zu Gruppe hinzufügen',
  tabMenuRemoveFromGroup: 'Aus Gruppe entfernen',
  tabMenuCollapseOthers: 'Andere Gruppen zuklappen',
  tabMenuExpandAll: 'Alle Gruppen aufklappen',
  tabMenuCloseTab: 'Tab schließen',

  tabGroupDefaultName: (number) => `Gruppe ${number}`,
  // An empty or absent group name falls back to the bare word "Gruppe", so no dangling colon
  // appears; 'Web' gives "Gruppe: Web".
  tabGroupTablist: (group) => (group ? `Gruppe: ${group}` : 'Gruppe'),
  // Compares with exactly 1, so zero takes the plural: 0 gives "0 Tabs" and 1 gives "1 Tab".
  tabGroupTabCount: (tabs) => (tabs === 1 ? '1 Tab' : `${tabs} Tabs`),
  tabGroupHealthDown: 'mindestens eine Sitzung getrennt oder fehlgeschlagen',
  tabGroupHealthPending: 'mindestens eine Sitzung noch nicht verbunden',
  tabGroupHealthOk: 'alle Sitzungen verbunden',
  tabGroupHiddenTabs: (tabs) => `Ausgeblendete Tabs: ${tabs}`,
  tabGroupFolderHint: (folder) => `Diese Gruppe enthält die Tabs des Ordners „${folder}“.`,
  tabGroupUngroup: 'Gruppierung aufheben',
  tabGroupStopRegrouping: 'Diesen Ordner nicht mehr gruppieren',
  // The figure appears only above 1: 4 gives "4 Sitzungen schließen", while 1 gives "Sitzung
  // schließen" without a number.
  tabGroupCloseSessions: (sessions) =>
    sessions > 1 ? `${sessions} Sitzungen schließen` : 'Sitzung schließen',
  tabGroupCloseConfirm: (sessions) =>
    sessions > 1 ? `Die ${sessions} Sitzungen der Gruppe schließen?` : 'Die Sitzung der Gruppe schließen?',

  tabOverflowButton: (tabs) => `+${tabs} Tab${tabs > 1 ? 's' : ''} nicht sichtbar`,
  tabOverflowMenu: 'Alle Tabs',
  tabOverflowNotVisible: 'nicht sichtbar',
  tabOverflowCollapsed: 'zugeklappt',

  // Both numbers are printed as passed with no offset added, so a caller holding a zero-based
  // index has to add one first.
  tabAnnounceMoved: (position, total) => `Tab auf Position ${position} von ${total} verschoben`,
  tabAnnounceJoined: (group) => `Tab zur Gruppe hinzugefügt: ${group}`,
  tabAnnounceLeft: (group) => `Tab aus der Gruppe entfernt: ${group}`,
  tabAnnounceCollapsed: (group) => `Gruppe zugeklappt: ${group}`,
  tabAnnounceExpanded: (group) => `Gruppe aufgeklappt: ${group}`,
  // The group is the first argument but the last thing printed: ('Web', 2, 5) gives "Gruppe auf
  // Position 2 von 5 verschoben: Web".
  tabAnnounceGroupMoved: (group, position, total) =>
    `Gruppe auf Position ${position} von ${total} verschoben: ${group}`,
  tabAnnounceRegrouped: (folder, tabs) => `Ordner ${folder}: ${tabs} Tab${tabs > 1 ? 's' : ''} gruppiert`,
  tabAnnounceClosed: (sessions) => `${sessions} Sitzung${sessions > 1 ? 'en' : ''} geschlossen`,
};
