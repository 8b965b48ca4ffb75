/*
 * Lays down which actions have a shortcut, with their texts, default keys and groups. The list is
 * built once, when the module loads, with the platform's main modifier already written into the
 * keys. The store copies these entries and changes only the current key, so the table itself stays
 * as the defaults.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import {
  primaryModifier as Mod,
  splitHorizontalDefaultKey,
  splitVerticalDefaultKey,
} from '../locale/default-chords.ts';
import { hasLocalTerminal } from '../locale/edition.ts';

/**
 * The user's keys are stored under these ids: a renamed one loses the key that was chosen for it.
 */
export type ShortcutId =
  | 'new-connection'
  | 'new-local-terminal'
  | 'close-tab'
  | 'settings'
  | 'quick-connect'
  | 'search-history'
  | 'split-horizontal'
  | 'split-vertical'
  | 'toggle-snippets'
  | 'toggle-broadcast'
  | 'clear-terminal'
  | 'next-tab'
  | 'prev-tab'
  | 'toggle-sidebar'
  | 'focus-tabs';

/**
 * The overview dialog has its own list of these groups; a new one stays out of sight until it is
 * added there.
 */
export type ShortcutCategory = 'general' | 'terminal' | 'navigation';

/** Catalog keys of plain texts. */
type TextKey = { [Key in keyof Dictionary]: Dictionary[Key] extends string ? Key : never }[keyof Dictionary];

export interface ShortcutDefinition {
  id: ShortcutId;
  label: TextKey;
  description: TextKey;
  /** "Ctrl+Shift+K"; each platform has its own. */
  defaultKey: string;
  /** Empty: no key. */
  currentKey: string;
  category: ShortcutCategory;
  /** The others belong to the application menu. */
  editable: boolean;
}

/**
 * The description's key is made from the label's: "shortcutSplitH" gives "shortcutSplitHDesc". The
 * cast hides a missing text from the type check, so each new label needs its "Desc" twin in the
 * catalog.
 */
const editable = (
  id: ShortcutId,
  label: TextKey,
  defaultKey: string,
  category: ShortcutCategory,
): ShortcutDefinition => ({
  id,
  label,
  description: `${label}Desc` as TextKey,
  defaultKey,
  currentKey: defaultKey,
  category,
  editable: true,
});

const inMenu = (...definition: Parameters<typeof editable>): ShortcutDefinition => ({
  ...editable(...definition),
  editable: false,
});

/**
 * Within a group, the overview shows the entries in this order. Without a local terminal its entry
 * is absent, and a lookup of that id finds nothing.
 */
export const ShortcutTable: readonly ShortcutDefinition[] = [
  inMenu('new-connection', 'shortcutNewConnection', `${Mod}+N`, 'general'),
  ...(hasLocalTerminal()
    ? [inMenu('new-local-terminal', 'shortcutLocalTerminal', `${Mod}+T`, 'general')]
    : []),
  inMenu('close-tab', 'shortcutCloseTab', `${Mod}+W`, 'general'),
  inMenu('settings', 'shortcutSettings', `${Mod}+,`, 'general'),
  editable('quick-connect', 'shortcutQuickConnect', `${Mod}+K`, 'general'),
  editable('search-history', 'shortcutSearchHistory', `${Mod}+R`, 'general'),
  editable('split-horizontal', 'shortcutSplitH', splitHorizontalDefaultKey, 'terminal'),
  editable('split-vertical', 'shortcutSplitV', splitVerticalDefaultKey, 'terminal'),
  editable('toggle-snippets', 'shortcutSnippets', `${Mod}+Shift+S`, 'terminal'),
  editable('toggle-broadcast', 'shortcutBroadcast', `${Mod}+Shift+B`, 'terminal'),
  inMenu('clear-terminal', 'shortcutClearTerminal', `${Mod}+Shift+K`, 'terminal'),
  editable('next-tab', 'shortcutNextTab', 'Ctrl+Tab', 'navigation'),
  editable('prev-tab', 'shortcutPrevTab', 'Ctrl+Shift+Tab', 'navigation'),
  editable('toggle-sidebar', 'shortcutSidebar', `${Mod}+B`, 'navigation'),
  editable('focus-tabs', 'shortcutFocusTabs', `${Mod}+Shift+ArrowUp`, 'navigation'),
];
