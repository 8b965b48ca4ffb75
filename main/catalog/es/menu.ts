/*
 * Contains the Spanish labels for the application menus and the Dock menu, grouped by menu in the
 * source. The labels carry no shortcuts or actions. Two kinds of zoom must stay distinct:
 * menuResetZoom, menuZoomIn and menuZoomOut speak of content size, while menuZoom stands with the
 * window commands.
 */
import type { MenuTexts } from '../fr/menu.ts';

export const menu: MenuTexts = {
  menuAbout: 'Acerca de Tolvix',
  menuPreferences: 'Ajustes…',
  menuHide: 'Ocultar Tolvix',
  menuHideOthers: 'Ocultar otros',
  menuShowAll: 'Mostrar todo',
  menuQuit: 'Salir de Tolvix',

  menuFile: 'Archivo',
  menuNewConnection: 'Nueva conexión…',
  menuNewLocalTerminal: 'Nuevo terminal local',
  menuCloseTab: 'Cerrar pestaña',
  // Prints the number exactly as given, so the caller decides where counting starts: 1 gives
  // "Pestaña 1".
  menuTab: (number) => `Pestaña ${number}`,

  menuEdit: 'Edición',

  menuView: 'Ver',
  menuReload: 'Recargar',
  menuForceReload: 'Forzar la recarga',
  menuDevTools: 'Herramientas de desarrollo',
  menuResetZoom: 'Tamaño real',
  menuZoomIn: 'Ampliar',
  menuZoomOut: 'Reducir',
  menuClearTerminal: 'Limpiar el terminal',
  menuFullscreen: 'Pantalla completa',

  menuWindow: 'Ventana',
  menuMinimize: 'Minimizar',
  menuZoom: 'Zoom',
  menuMaximize: 'Maximizar',
  menuBringToFront: 'Traer todo al frente',
  menuMainWindow: 'Ventana principal de Tolvix',

  menuHelp: 'Ayuda',
  menuKeyboardShortcuts: 'Atajos de teclado',
  menuDocumentation: 'Documentación',
  menuReportBug: 'Informar de un problema',
  menuPrivacyPolicy: 'Política de privacidad',

  dockMenuRecentConnections: 'Conexiones recientes',
  dockMenuNoRecents: 'No hay conexiones recientes',
};
