/*
 * Holds the English wording for keyboard shortcuts: fixed labels, plus functions that build a
 * message from the platform, the need for Shift or an action name. Two lookup tables turn key
 * identifiers into readable names, with the macOS table consulted first and the general one behind
 * it. A shared helper phrases the modifier requirement, so the refusal message and the ignored-key
 * message name the same keys.
 */
import type { ShortcutsTexts } from '../fr/shortcuts.ts';

/**
 * Base names, used when the macOS table has no answer. A key missing here is shown under its raw
 * identifier, so an entry is needed only where a readable name differs or should be explicit.
 */
const keyNames = new Map([
  ['Cmd', 'Command'],
  ['Shift', 'Shift'],
  ['Alt', 'Alt'],
  ['Ctrl', 'Ctrl'],
  ['Tab', 'Tab'],
  ['Enter', 'Enter'],
  ['Backspace', 'Backspace'],
  ['Delete', 'Delete'],
  ['Escape', 'Escape'],
  ['Space', 'Space'],
  ['ArrowUp', 'Up Arrow'],
  ['ArrowDown', 'Down Arrow'],
  ['ArrowLeft', 'Left Arrow'],
  ['ArrowRight', 'Right Arrow'],
  ['+', 'Plus'],
  [',', 'Comma'],
]);

/**
 * Lists only the names that change on macOS. Any other key falls through to keyNames, so Shift
 * needs no entry here.
 */
const macKeyNames = new Map([
  ['Alt', 'Option'],
  ['Ctrl', 'Control'],
  ['Enter', 'Return'],
]);

/**
 * Returns a fragment that follows "needs" in both callers, hence no full stop. On macOS the first
 * return wins and needsShift is not looked at; elsewhere, leaving it out counts as false.
 */
const requiredKeys = (onMac: boolean, needsShift?: boolean) => {
  if (onMac) return 'Cmd, without Ctrl';
  return needsShift ? 'Ctrl and Shift' : 'the Ctrl key';
};

export const shortcuts: ShortcutsTexts = {
  shortcuts: 'Keyboard Shortcuts',
  shortcutCatGeneral: 'General',
  shortcutCatTerminal: 'Terminal',
  shortcutCatNavigation: 'Navigation',

  shortcutNewConnection: 'New Connection',
  shortcutNewConnectionDesc: 'Open the connection dialog',
  shortcutLocalTerminal: 'Local Terminal',
  shortcutLocalTerminalDesc: 'Open a terminal on this computer',
  shortcutCloseTab: 'Close Tab',
  shortcutCloseTabDesc: 'Close the active tab',
  shortcutSettings: 'Settings',
  shortcutSettingsDesc: 'Open the settings',
  shortcutQuickConnect: 'QuickConnect',
  shortcutQuickConnectDesc: 'Find a profile and connect to it',
  shortcutSearchHistory: 'History search',
  shortcutSearchHistoryDesc: 'Find a past connection',

  shortcutSplitH: 'Split Horizontal',
  shortcutSplitHDesc: 'Open a pane beside the terminal',
  shortcutSplitV: 'Split Vertical',
  shortcutSplitVDesc: 'Open a pane below the terminal',
  shortcutSFTPDesc: 'Show or hide the SFTP panel',
  shortcutSnippets: 'Quick Commands',
  shortcutSnippetsDesc: 'Show or hide the quick commands',
  shortcutBroadcast: 'Broadcast',
  shortcutBroadcastDesc: 'Send a command to all SSH sessions',
  shortcutClearTerminal: 'Clear Terminal',
  shortcutClearTerminalDesc: 'Clear the active terminal',

  shortcutNextTab: 'Next Tab',
  shortcutNextTabDesc: 'Go to the next tab',
  shortcutPrevTab: 'Previous Tab',
  shortcutPrevTabDesc: 'Go to the previous tab',
  shortcutSidebar: 'Sidebar',
  shortcutSidebarDesc: 'Show or hide the sidebar',
  shortcutFocusTabs: 'Go to tab bar',
  shortcutFocusTabsDesc: 'Move through the tabs with the keyboard',

  shortcutUnassigned: 'No key',
  shortcutsEditHint: 'Click a key to change it, then press the new combination. Escape cancels.',
  shortcutsEditElsewhere: 'Shortcuts are changed in Settings > Shortcuts.',
  shortcutsChange: 'Change this shortcut',
  shortcutsPressKeys: 'Press…',
  shortcutsReset: 'Reset all',
  shortcutsResetOne: 'Back to the default shortcut',
  shortcutsFixedByMenu: (onMac) => (onMac ? 'set by the macOS menu' : 'set by the menu'),
  shortcutsConflict: (action) => `That combination is already taken by "${action}".`,
  // Off macOS, needsShift set gives "This action needs Ctrl and Shift: Ctrl alone stays with the
  // terminal."; without it the sentence ends at "the Ctrl key.".
  shortcutsNeedsAppModifier: (onMac, needsShift) => {
    const start = `This action needs ${requiredKeys(onMac, needsShift)}`;
    if (onMac) return `${start}: on macOS, Ctrl stays with the terminal.`;
    return needsShift ? `${start}: Ctrl alone stays with the terminal.` : `${start}.`;
  },
  shortcutsKeyIgnored: (onMac, needsShift) =>
    `This combination does nothing: the action needs ${requiredKeys(onMac, needsShift)}. Choose another one.`,

  // Each ?? moves on only when a lookup finds nothing. "Enter" gives Return on macOS and Enter
  // elsewhere, while "F5" is in neither table and comes back unchanged.
  nomTouche: (key, onMac) => (onMac ? macKeyNames.get(key) : undefined) ?? keyNames.get(key) ?? key,
};
