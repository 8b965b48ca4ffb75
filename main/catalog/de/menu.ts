/*
 * Gives the German labels for the application menus and the dock menu, grouped by blank lines in
 * menu order. Labels carry no shortcuts, and actions are not attached here.
 */
import type { MenuTexts } from '../fr/menu.ts';

/**
 * menuZoom ("Zoomen") belongs to the window group and concerns window size; menuZoomIn and
 * menuZoomOut scale the content, so their wording must stay different.
 */
export const menu: MenuTexts = {
  menuAbout: 'Über Tolvix',
  menuPreferences: 'Einstellungen…',
  menuHide: 'Tolvix ausblenden',
  menuHideOthers: 'Andere ausblenden',
  menuShowAll: 'Alle einblenden',
  menuQuit: 'Tolvix beenden',

  menuFile: 'Datei',
  menuNewConnection: 'Neue Verbindung…',
  menuNewLocalTerminal: 'Neues lokales Terminal',
  menuCloseTab: 'Tab schließen',
  // Numbers a tab entry: 3 gives "Tab 3". The number is printed as passed, without an offset.
  menuTab: (number) => `Tab ${number}`,

  menuEdit: 'Bearbeiten',

  menuView: 'Ansicht',
  menuReload: 'Neu laden',
  menuForceReload: 'Neu laden erzwingen',
  menuDevTools: 'Entwicklertools',
  menuResetZoom: 'Originalgröße',
  menuZoomIn: 'Vergrößern',
  menuZoomOut: 'Verkleinern',
  menuClearTerminal: 'Terminal leeren',
  menuFullscreen: 'Vollbild',

  menuWindow: 'Fenster',
  menuMinimize: 'Minimieren',
  menuZoom: 'Zoomen',
  menuMaximize: 'Maximieren',
  menuBringToFront: 'Alle nach vorne bringen',
  menuMainWindow: 'Tolvix-Hauptfenster',

  menuHelp: 'Hilfe',
  menuKeyboardShortcuts: 'Tastenkürzel',
  menuDocumentation: 'Dokumentation',
  menuReportBug: 'Problem melden',
  menuPrivacyPolicy: 'Datenschutzerklärung',

  dockMenuRecentConnections: 'Letzte Verbindungen',
  dockMenuNoRecents: 'Noch keine Verbindungen',
};
