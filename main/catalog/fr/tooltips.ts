/**
 * Supplies the French tooltips of the toolbar and window buttons, as fixed strings except for the
 * copy hint, which depends on the platform.
 */
export const tooltips = {
  tooltipSettings: 'Réglages',
  tooltipLocalTerminal: 'Terminal local',
  tooltipOtpAuthenticator: 'Codes à usage unique',
  tooltipOtpClickCopy: 'Cliquer pour copier le code',
  tooltipMoreActions: "Plus d'actions",
  tooltipMoveUp: 'Monter',
  tooltipMoveDown: 'Descendre',
  tooltipCloseEsc: 'Fermer (Échap)',

  tooltipQuickCommands: 'Commandes rapides',
  tooltipBroadcastToAll: 'Diffuser à toutes les sessions SSH',
  closeBroadcastTooltip: 'Fermer la diffusion',
  // Shift is part of the shortcut away from macOS because Ctrl+C in a terminal conventionally
  // interrupts the running program. This text only names the keys, so it must be changed together
  // with the binding.
  tooltipCopySelection: (onMac: boolean) => `Copier la sélection (${onMac ? 'Cmd+C' : 'Ctrl+Shift+C'})`,
  tooltipDecreaseSize: 'Réduire la taille du texte',
  tooltipIncreaseSize: 'Augmenter la taille du texte',
  tooltipReconnection: 'Reconnecter cette session',
  tooltipSerialBreak: 'Envoyer un signal BREAK',

  // Windows functions, named as Windows names them.
  tooltipDesktop: 'Afficher le Bureau',
  tooltipFileExplorer: 'Explorateur de fichiers',
};
export type TooltipsTexts = typeof tooltips;
