/*
 * Supplies the Spanish texts of the connection sidebar: screen reader labels, search, empty
 * states, context menus for profiles and folders, and resizing. Counts, names and positions arrive
 * as arguments, and each function chooses the singular or plural sentence itself, so callers pass
 * raw values and not finished phrases.
 */
import type { SidebarTexts } from '../fr/sidebar.ts';

export const sidebar: SidebarTexts = {
  ariaSidebarNav: 'Barra lateral',
  ariaConnectionsTree: 'Árbol de conexiones',
  ariaFolderExpanded: 'carpeta expandida',
  ariaFolderCollapsed: 'carpeta contraída',
  ariaProfileConnected: 'conectado',
  ariaProfileConnecting: 'conectando',

  sidebarConnectionsTitle: 'Conexiones',
  searchProfile: 'Buscar un perfil…',
  sidebarNoResults: (query) => `Sin resultados para «${query}»`,
  favorites: 'Favoritos',
  recentConnections: 'Conexiones recientes',
  removeFromRecents: 'Quitar de las conexiones recientes',
  // A fragment in lower case with no final stop, meant to qualify an entry rather than stand as a
  // sentence.
  sidebarInFolder: (folder) => `en ${folder}`,
  emptyFolder: 'Carpeta vacía',

  sidebarNoProfilesSaved: 'No hay perfiles guardados',
  noProfilesDesc: 'Crea tu primera conexión o importa tu archivo ~/.ssh/config.',
  sidebarCreateConnection: 'Crear una conexión',
  sidebarImportSSHConfig: 'Importar ~/.ssh/config',

  sidebarActiveSessions: (sessions) => `Sesiones activas (${sessions})`,
  sidebarSessionFallback: 'Sesión',

  ctxConnect: 'Conectar',
  ctxEditProfile: 'Editar el perfil',
  ctxDuplicate: 'Duplicar',
  ctxFavorite: 'Añadir a favoritos',
  ctxUnfavorite: 'Quitar de favoritos',
  sidebarMoveToFolder: 'Mover a una carpeta',
  sidebarMoveUp: 'Mover hacia arriba',
  sidebarMoveDown: 'Mover hacia abajo',
  // The position is printed as given, with no offset added, so callers pass it counted from 1: a
  // first entry among four reads "posición 1 de 4".
  sidebarMovedToPosition: (name, position, total) => `${name}: posición ${position} de ${total}`,
  ctxDeleteProfile: 'Eliminar el perfil',

  // The two nouns are spelled out in full because "sesión" loses its accent in the plural, so
  // adding an ending would misspell it.
  folderOpenSessions: (sessions) =>
    sessions > 1 ? `Abrir ${sessions} sesiones` : `Abrir ${sessions} sesión`,
  folderOpenSessionsAllOpen: 'Todas las sesiones están abiertas',
  ctxNewFolder: 'Nueva carpeta',
  sidebarNewSubfolder: 'Nueva subcarpeta',
  sidebarSubfolderNamePlaceholder: 'Nombre de la carpeta',
  ctxRenameFolder: 'Cambiar el nombre de la carpeta',
  sidebarFolderColor: 'Color de la carpeta',
  sidebarRegroupTabs: 'Agrupar las pestañas de la carpeta',
  sidebarNoFolder: 'Sin carpeta',
  sidebarDeleteFolder: 'Eliminar la carpeta',
  // Joins the question and its consequence with a line break, so the place that displays it has to
  // keep newlines. Above 1 the number is shown, as in "Sus 3 conexiones pasan al nivel superior";
  // otherwise the singular sentence carries no number, and the possessive, noun and verb change
  // with it.
  sidebarDeleteFolderConfirm: (folder, profiles) =>
    `¿Eliminar la carpeta «${folder}»?\n${
      profiles > 1
        ? `Sus ${profiles} conexiones pasan al nivel superior; no se eliminan.`
        : 'Su conexión pasa al nivel superior; no se elimina.'
    }`,

  sidebarResize: 'Cambiar el ancho de la barra lateral',
  sidebarCollapse: 'Ocultar la barra lateral',
  sidebarExpand: 'Mostrar la barra lateral',
};
