/*
 * Provides short English tooltips for buttons and actions. One depends on the platform, because
 * its shortcut differs on macOS; the rest are fixed strings.
 */
import type { TooltipsTexts } from '../fr/tooltips.ts';

export const tooltips: TooltipsTexts = {
  tooltipSettings: 'Settings',
  tooltipLocalTerminal: 'Local terminal',
  tooltipOtpAuthenticator: 'OTP authenticator',
  tooltipOtpClickCopy: 'Click to copy code',
  tooltipMoreActions: 'More actions',
  tooltipMoveUp: 'Move up',
  tooltipMoveDown: 'Move down',
  tooltipCloseEsc: 'Close (Esc)',

  tooltipQuickCommands: 'Quick commands',
  tooltipBroadcastToAll: 'Broadcast to all SSH sessions',
  closeBroadcastTooltip: 'Close broadcast',
  // Ctrl+C conventionally sends an interrupt in a terminal, hence the added Shift outside macOS.
  // This text only describes the shortcut and binds nothing.
  tooltipCopySelection: (onMac) => `Copy selection (${onMac ? 'Cmd+C' : 'Ctrl+Shift+C'})`,
  tooltipDecreaseSize: 'Decrease size',
  tooltipIncreaseSize: 'Increase size',
  tooltipReconnection: 'Reconnect this session',
  tooltipSerialBreak: 'Send a BREAK signal',

  tooltipDesktop: 'Show desktop',
  tooltipFileExplorer: 'File Explorer',
};
