/*
 * Holds the Spanish tooltip texts. Key combinations appear inside the strings, so they describe
 * the defaults and do not follow a shortcut the user has changed.
 */
import type { TooltipsTexts } from '../fr/tooltips.ts';

export const tooltips: TooltipsTexts = {
  tooltipSettings: 'Ajustes',
  tooltipLocalTerminal: 'Terminal local',
  tooltipOtpAuthenticator: 'Códigos de un solo uso',
  tooltipOtpClickCopy: 'Haz clic para copiar el código',
  tooltipMoreActions: 'Más acciones',
  tooltipMoveUp: 'Mover hacia arriba',
  tooltipMoveDown: 'Mover hacia abajo',
  tooltipCloseEsc: 'Cerrar (Esc)',

  tooltipQuickCommands: 'Comandos rápidos',
  tooltipBroadcastToAll: 'Enviar a todas las sesiones SSH',
  closeBroadcastTooltip: 'Cerrar la difusión',
  // The Mac form uses Cmd+C; elsewhere Shift is added because plain Ctrl+C in a terminal
  // conventionally sends an interrupt.
  tooltipCopySelection: (onMac) => `Copiar la selección (${onMac ? 'Cmd+C' : 'Ctrl+Shift+C'})`,
  tooltipDecreaseSize: 'Reducir el tamaño del texto',
  tooltipIncreaseSize: 'Aumentar el tamaño del texto',
  tooltipReconnection: 'Reconectar esta sesión',
  tooltipSerialBreak: 'Enviar una señal BREAK',

  tooltipDesktop: 'Mostrar el escritorio',
  tooltipFileExplorer: 'Explorador de archivos',
};
