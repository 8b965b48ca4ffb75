/*
 * Describes the keyboard shortcuts in German and translates key names for display. Two lookup
 * tables hold those names, a general one and a smaller one that takes precedence on macOS. A
 * shared helper phrases which modifier keys an action needs, and two of the rejection messages
 * build on it. Callers pass the platform as a flag, since nothing here detects it.
 */
import type { ShortcutsTexts } from '../fr/shortcuts.ts';

/**
 * Maps key identifiers to the names shown to the user. Letters and digits are left out on purpose
 * of the lookup: an absent key falls through to its own identifier.
 */
const keyNames = new Map([
  ['Cmd', 'Befehl'],
  ['Shift', 'Umschalt'],
  ['Alt', 'Alt'],
  ['Ctrl', 'Strg'],
  ['Tab', 'Tabulator'],
  ['Enter', 'Eingabe'],
  ['Backspace', 'Rücktaste'],
  ['Delete', 'Entfernen'],
  ['Escape', 'Escape'],
  ['Space', 'Leertaste'],
  ['ArrowUp', 'Pfeil nach oben'],
  ['ArrowDown', 'Pfeil nach unten'],
  ['ArrowLeft', 'Pfeil nach links'],
  ['ArrowRight', 'Pfeil nach rechts'],
  ['+', 'Plus'],
  [',', 'Komma'],
]);

/**
 * Holds just the names that differ on macOS. An entry here hides the general one, so “Ctrl” reads
 * “Control” there and “Strg” elsewhere.
 */
const macKeyNames = new Map([
  ['Alt', 'Wahltaste'],
  ['Ctrl', 'Control'],
]);

/**
 * Returns a sentence fragment without punctuation, so that both callers can continue it. On macOS
 * the Shift flag has no effect, and leaving the flag out elsewhere counts as false.
 */
const requiredKeys = (onMac: boolean, needsShift?: boolean) => {
  if (onMac) return 'Cmd, ohne Ctrl';
  return needsShift ? 'Ctrl und Shift' : 'die Ctrl-Taste';
};

export const shortcuts: ShortcutsTexts = {
  shortcuts: 'Tastenkürzel',
  shortcutCatGeneral: 'Allgemein',
  shortcutCatTerminal: 'Terminal',
  shortcutCatNavigation: 'Navigation',

  shortcutNewConnection: 'Neue Verbindung',
  shortcutNewConnectionDesc: 'Verbindungsdialog öffnen',
  shortcutLocalTerminal: 'Lokales Terminal',
  shortcutLocalTerminalDesc: 'Ein Terminal auf diesem Computer öffnen',
  shortcutCloseTab: 'Tab schließen',
  shortcutCloseTabDesc: 'Den aktiven Tab schließen',
  shortcutSettings: 'Einstellungen',
  shortcutSettingsDesc: 'Einstellungen öffnen',
  shortcutQuickConnect: 'Schnellverbindung',
  shortcutQuickConnectDesc: 'Ein Profil suchen und verbinden',
  shortcutSearchHistory: 'Suche im Verlauf',
  shortcutSearchHistoryDesc: 'Eine frühere Verbindung finden',

  shortcutSplitH: 'Horizontal teilen',
  shortcutSplitHDesc: 'Einen Bereich neben dem Terminal öffnen',
  shortcutSplitV: 'Vertikal teilen',
  shortcutSplitVDesc: 'Einen Bereich unter dem Terminal öffnen',
  shortcutSFTPDesc: 'SFTP-Bereich ein- oder ausblenden',
  shortcutSnippets: 'Schnellbefehle',
  shortcutSnippetsDesc: 'Schnellbefehle ein- oder ausblenden',
  shortcutBroadcast: 'An alle senden',
  shortcutBroadcastDesc: 'Einen Befehl an alle SSH-Sitzungen senden',
  shortcutClearTerminal: 'Terminal leeren',
  shortcutClearTerminalDesc: 'Inhalt des aktiven Terminals löschen',

  shortcutNextTab: 'Nächster Tab',
  shortcutNextTabDesc: 'Zum nächsten Tab wechseln',
  shortcutPrevTab: 'Vorheriger Tab',
  shortcutPrevTabDesc: 'Zum vorherigen Tab wechseln',
  shortcutSidebar: 'Seitenleiste',
  shortcutSidebarDesc: 'Seitenleiste ein- oder ausblenden',
  shortcutFocusTabs: 'Zur Tab-Leiste',
  shortcutFocusTabsDesc: 'Mit der Tastatur durch die Tabs gehen',

  shortcutUnassigned: 'Keine Taste',
  shortcutsEditHint:
    'Klicken Sie auf ein Tastenkürzel, um es zu ändern, und drücken Sie die neue Kombination. Esc bricht ab.',
  shortcutsEditElsewhere: 'Tastenkürzel ändern Sie unter Einstellungen › Tastenkürzel.',
  shortcutsChange: 'Dieses Tastenkürzel ändern',
  shortcutsPressKeys: 'Tasten drücken…',
  shortcutsReset: 'Alles zurücksetzen',
  shortcutsResetOne: 'Zurück zum Standardkürzel',
  shortcutsFixedByMenu: (onMac) => (onMac ? 'vom macOS-Menü vorgegeben' : 'vom Menü vorgegeben'),
  shortcutsConflict: (action) => `Diese Kombination ist schon durch „${action}“ belegt.`,
  // Yields one of three sentences: on macOS the one about Cmd, elsewhere with Shift the one about
  // Ctrl and Shift, and otherwise just “Diese Aktion braucht die Ctrl-Taste.”
  shortcutsNeedsAppModifier: (onMac, needsShift) => {
    // Ends without punctuation because each branch below adds either a colon with an explanation
    // or a full stop.
    const start = `Diese Aktion braucht ${requiredKeys(onMac, needsShift)}`;
    if (onMac) return `${start}: Unter macOS bleibt Ctrl dem Terminal vorbehalten.`;
    return needsShift ? `${start}: Ctrl allein bleibt dem Terminal vorbehalten.` : `${start}.`;
  },
  shortcutsKeyIgnored: (onMac, needsShift) =>
    `Diese Kombination bewirkt nichts: Die Aktion braucht ${requiredKeys(onMac, needsShift)}. Wählen Sie eine andere.`,

  // Looks in the macOS table first, then the general one, then returns the identifier itself. On
  // macOS “Alt” gives “Wahltaste”, “Shift” falls through to “Umschalt”, and “K” stays “K”. The
  // parentheses matter: without them the fallbacks would belong to the non-macOS branch alone, and
  // “Shift” on macOS would give undefined.
  nomTouche: (key, onMac) => (onMac ? macKeyNames.get(key) : undefined) ?? keyNames.get(key) ?? key,
};
