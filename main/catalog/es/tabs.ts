/*
 * Supplies the Spanish texts for the tab bar: tab menus, groups, the overflow list, and
 * announcements of moves and group changes. Group and folder names are inserted as typed by the
 * caller, and counts select the wording inside each function. The announcement entries are full
 * statements of what has just happened, so they belong after the action has succeeded.
 */
import type { TabsTexts } from '../fr/tabs.ts';

export const tabs: TabsTexts = {
  tabLocal: 'Terminal local',
  tabTools: 'Herramientas de red',
  tabNewOutput: 'salida nueva',
  closeTabToContinue: 'Cierra esta pestaña para continuar',
  splitPane: 'Panel',
  splitClose: 'Cerrar este panel',

  tabMenuLabel: 'Acciones de la pestaña',
  tabMenuRegroupFolder: (folder) => `Agrupar las pestañas de la carpeta «${folder}»`,
  tabMenuNewGroup: 'Nuevo grupo con esta pestaña',
  tabMenuAddToGroup: 'Añadir al grupo',
  tabMenuRemoveFromGroup: 'Quitar del grupo',
  tabMenuCollapseOthers: 'Contraer los demás grupos',
  tabMenuExpandAll: 'Expandir todos los grupos',
  tabMenuCloseTab: 'Cerrar pestaña',

  tabGroupDefaultName: (number) => `Grupo ${number}`,
  // An empty or absent group name falls back to the bare word "Grupo", which avoids a label ending
  // in a dangling colon.
  tabGroupTablist: (group) => (group ? `Grupo: ${group}` : 'Grupo'),
  // Tests for exactly 1, unlike the neighbouring counters that test for more than 1, so zero takes
  // the plural: "0 pestañas".
  tabGroupTabCount: (tabs) => (tabs === 1 ? '1 pestaña' : `${tabs} pestañas`),
  tabGroupHealthDown: 'al menos una sesión desconectada o con error',
  tabGroupHealthPending: 'al menos una sesión pendiente',
  tabGroupHealthOk: 'todas las sesiones conectadas',
  // Putting the number after a colon keeps the phrase correct for any count without a singular
  // form.
  tabGroupHiddenTabs: (tabs) => `Pestañas ocultas: ${tabs}`,
  tabGroupFolderHint: (folder) => `Este grupo reúne las pestañas de la carpeta «${folder}».`,
  tabGroupUngroup: 'Desagrupar',
  tabGroupStopRegrouping: 'Dejar de agrupar esta carpeta',
  // The singular drops the number altogether, because "Cerrar la sesión" already says there is
  // one.
  tabGroupCloseSessions: (sessions) =>
    sessions > 1 ? `Cerrar las ${sessions} sesiones` : 'Cerrar la sesión',
  tabGroupCloseConfirm: (sessions) =>
    sessions > 1 ? `¿Cerrar las ${sessions} sesiones del grupo?` : '¿Cerrar la sesión del grupo?',

  // The plus sign marks tabs beyond those on screen: 4 gives "+4 pestañas no visibles".
  tabOverflowButton: (tabs) => (tabs > 1 ? `+${tabs} pestañas no visibles` : `+${tabs} pestaña no visible`),
  tabOverflowMenu: 'Todas las pestañas',
  tabOverflowNotVisible: 'no visible',
  tabOverflowCollapsed: 'contraída',

  tabAnnounceMoved: (position, total) => `Pestaña movida a la posición ${position} de ${total}`,
  tabAnnounceJoined: (group) => `Pestaña añadida al grupo: ${group}`,
  tabAnnounceLeft: (group) => `Pestaña quitada del grupo: ${group}`,
  tabAnnounceCollapsed: (group) => `Grupo contraído: ${group}`,
  tabAnnounceExpanded: (group) => `Grupo expandido: ${group}`,
  // The group comes first in the arguments but last in the sentence; swapping arguments to match
  // the text would announce a wrong position.
  tabAnnounceGroupMoved: (group, position, total) =>
    `Grupo movido a la posición ${position} de ${total}: ${group}`,
  tabAnnounceRegrouped: (folder, tabs) =>
    `Carpeta ${folder}: ${tabs} ${tabs > 1 ? 'pestañas agrupadas' : 'pestaña agrupada'}`,
  tabAnnounceClosed: (sessions) =>
    sessions > 1 ? `${sessions} sesiones cerradas` : `${sessions} sesión cerrada`,
};
