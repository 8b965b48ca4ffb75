/*
 * Holds the German tooltip texts. They are constants, apart from the copy tooltip, which depends
 * on the platform.
 */
import type { TooltipsTexts } from '../fr/tooltips.ts';

export const tooltips: TooltipsTexts = {
  tooltipSettings: 'Einstellungen',
  tooltipLocalTerminal: 'Lokales Terminal',
  tooltipOtpAuthenticator: 'Einmalcodes',
  tooltipOtpClickCopy: 'Klicken, um den Code zu kopieren',
  tooltipMoreActions: 'Weitere Aktionen',
  tooltipMoveUp: 'Nach oben',
  tooltipMoveDown: 'Nach unten',
  tooltipCloseEsc: 'Schließen (Esc)',

  tooltipQuickCommands: 'Schnellbefehle',
  tooltipBroadcastToAll: 'An alle SSH-Sitzungen senden',
  closeBroadcastTooltip: '„An alle senden“ schließen',
  // True gives "Auswahl kopieren (Cmd+C)", false gives "Auswahl kopieren (Ctrl+Shift+C)". Only the
  // label is chosen here, so it has to be changed together with the key binding it describes.
  tooltipCopySelection: (onMac) => `Auswahl kopieren (${onMac ? 'Cmd+C' : 'Ctrl+Shift+C'})`,
  tooltipDecreaseSize: 'Schrift verkleinern',
  tooltipIncreaseSize: 'Schrift vergrößern',
  tooltipReconnection: 'Diese Sitzung erneut verbinden',
  tooltipSerialBreak: 'BREAK-Signal senden',

  tooltipDesktop: 'Desktop anzeigen',
  tooltipFileExplorer: 'Datei-Explorer',
};
