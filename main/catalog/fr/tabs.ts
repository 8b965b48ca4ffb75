/**
 * Supplies the French text for tabs, split panes and tab groups, including the menus, the overflow
 * button and the announcements. The announcements report a finished action, so they are meant to
 * be built after the change, with the new position or count. Names and numbers come from the
 * caller, and nothing about the tabs is stored here.
 */
export const tabs = {
  tabLocal: 'Terminal local',
  tabTools: 'Outils réseau',
  tabNewOutput: 'nouvelle sortie',
  closeTabToContinue: 'Fermez cet onglet pour continuer',
  splitPane: 'Volet',
  splitClose: 'Fermer ce volet',

  tabMenuLabel: "Actions de l'onglet",
  tabMenuRegroupFolder: (folder: string) => `Grouper les onglets du dossier « ${folder} »`,
  tabMenuNewGroup: 'Nouveau groupe avec cet onglet',
  tabMenuAddToGroup: 'Ajouter au groupe',
  tabMenuRemoveFromGroup: 'Retirer du groupe',
  tabMenuCollapseOthers: 'Replier les autres groupes',
  tabMenuExpandAll: 'Déplier tous les groupes',
  tabMenuCloseTab: "Fermer l'onglet",

  tabGroupDefaultName: (number: number) => `Groupe ${number}`,
  // An empty group name is falsy and gives "Groupe" alone, so no colon is left with nothing after
  // it.
  tabGroupTablist: (group: string) => (group ? `Groupe : ${group}` : 'Groupe'),
  // Only exactly 1 takes the singular here, so 0 gives "0 onglets".
  tabGroupTabCount: (tabs: number) => (tabs === 1 ? '1 onglet' : `${tabs} onglets`),
  tabGroupHealthDown: 'au moins une session déconnectée ou en échec',
  tabGroupHealthPending: 'au moins une session en attente',
  tabGroupHealthOk: 'toutes les sessions connectées',
  // Takes the tab names already joined into one string, not a count.
  tabGroupHiddenTabs: (tabs: string) => `Onglets masqués : ${tabs}`,
  tabGroupFolderHint: (folder: string) => `Ce groupe rassemble les onglets du dossier « ${folder} ».`,
  tabGroupUngroup: 'Dégrouper',
  tabGroupStopRegrouping: 'Ne plus grouper ce dossier',
  // The singular drops the number altogether: 3 gives "Fermer les 3 sessions", 1 gives "Fermer la
  // session".
  tabGroupCloseSessions: (sessions: number) =>
    sessions > 1 ? `Fermer les ${sessions} sessions` : 'Fermer la session',
  tabGroupCloseConfirm: (sessions: number) =>
    sessions > 1 ? `Fermer les ${sessions} sessions du groupe ?` : 'Fermer la session du groupe ?',

  // The plus sign is part of the text: 3 gives "+3 onglets hors de vue".
  tabOverflowButton: (tabs: number) => `+${tabs} onglet${tabs > 1 ? 's' : ''} hors de vue`,
  tabOverflowMenu: 'Tous les onglets',
  tabOverflowNotVisible: 'hors de vue',
  tabOverflowCollapsed: 'replié',

  // Expects a position counted from 1, so that the last tab reads as "5 sur 5".
  tabAnnounceMoved: (position: number, total: number) =>
    `Onglet déplacé en position ${position} sur ${total}`,
  tabAnnounceJoined: (group: string) => `Onglet ajouté au groupe : ${group}`,
  tabAnnounceLeft: (group: string) => `Onglet retiré du groupe : ${group}`,
  tabAnnounceCollapsed: (group: string) => `Groupe replié : ${group}`,
  tabAnnounceExpanded: (group: string) => `Groupe déplié : ${group}`,
  // The group is the first argument but the last word: ("Prod", 2, 4) gives "Groupe déplacé en
  // position 2 sur 4 : Prod".
  tabAnnounceGroupMoved: (group: string, position: number, total: number) =>
    `Groupe déplacé en position ${position} sur ${total} : ${group}`,
  tabAnnounceRegrouped: (folder: string, tabs: number) =>
    `Dossier ${folder} : ${tabs} onglet${tabs > 1 ? 's' : ''} dans un groupe`,
  // The participle agrees with the noun, so both change: 1 gives "1 session fermée", 2 gives "2
  // sessions fermées".
  tabAnnounceClosed: (sessions: number) =>
    sessions > 1 ? `${sessions} sessions fermées` : `${sessions} session fermée`,
};
export type TabsTexts = typeof tabs;
