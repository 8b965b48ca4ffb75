/*
 * Keeps the window's preferences and the state of its dialogs in one store. Creating it reads the
 * stored preferences once, repairing or replacing what can't be used; afterwards the state in
 * memory is what counts. Setters pass through a local set that drops changes without news, and
 * those for the fields listed in keys also write to browser storage. The remaining fields start
 * from fixed values or the settings' defaults, and nothing here saves them.
 */
import { create } from 'zustand';
import {
  type CursorStyle,
  type OptionAsMeta,
  type SettingsWithDefault,
  settingsDefaults,
  type Theme,
} from '../../../model/settings.ts';
import { readStored, readStoredJson, writeStored, writeStoredJson } from '../browser-storage.ts';
import { normalizeColor } from '../colors/normalize-color.ts';
import type { FolderColors } from '../colors/profile-color.ts';
import {
  columnWidth,
  defaultColumnSettings,
  type FileListColumn,
  type FileListColumnSettings,
  type FileListSet,
  type SftpColumns,
  sftpColumnsFrom,
} from './file-list-columns.ts';
import { completeOrder } from './id-order.ts';
import { networkToolIds } from './network-tool-order.ts';
import { applyPageTheme } from './page-theme.ts';

/**
 * This is both the default order and the guide for completing a stored one. An id added here after
 * 'copy' appears after 'copy' in the toolbars of users who already have their own order.
 */
export const terminalToolbarIds = [
  'search',
  'copy',
  'selectionMode',
  'snippets',
  'broadcast',
  'break',
  'log',
  'diagnostic',
  'monitor',
  'sftp',
  'sftpLayout',
] as const;

export type SettingsTab =
  | 'general'
  | 'terminal'
  | 'connection'
  | 'accounts'
  | 'shortcuts'
  | 'importexport'
  | 'security'
  | 'mcp'
  | 'ai'
  | 'keys'
  | 'sauvegarde'
  | 'sync';
export type SettingsSubPage = 'agent' | 'sauvegarde-configurer';

/** Looks that the user's settings decide; the page fills them at start-up. */
type AppearanceSettings = Pick<
  SettingsWithDefault,
  | 'terminalFontSize'
  | 'terminalTheme'
  | 'terminalFontFamily'
  | 'terminalScrollback'
  | 'terminalCursorStyle'
  | 'terminalCursorBlink'
  | 'copyOnSelect'
  | 'remoteClipboardWrite'
  | 'a11yScreenReader'
  | 'a11yScreenReaderAuto'
  | 'terminalOptionAsMeta'
  | 'vncClipboardSync'
>;

export interface UiPrefsState extends Readonly<AppearanceSettings> {
  readonly theme: Theme;
  readonly sidebarOpen: boolean;
  readonly sidebarWidth: number;
  /** The SFTP panel beside a terminal; its sizes are percentages. */
  readonly sftpPaneVisible: boolean;
  readonly sftpPaneRatio: number;
  readonly sftpHeightRatio: number;
  readonly sftpLayout: 'horizontal' | 'vertical';
  /** A screen reader was seen; it counts as present from then on. */
  readonly lecteurEcranDetecte: boolean;
  readonly toolbarOrder: readonly string[];
  readonly toolsOrder: readonly string[];
  readonly toolsHidden: readonly string[];
  /** Folder paths that the sidebar shows collapsed. */
  readonly collapsedGroups: readonly string[];
  readonly activeSessionsCollapsed: boolean;
  /** Folder paths that exist without any profile. */
  readonly emptyGroups: readonly string[];
  readonly groupColors: FolderColors;
  readonly sftpColumns: SftpColumns;
  readonly connectionDialogOpen: boolean;
  /** Null: the connection dialog makes a new profile. */
  readonly editingProfileId: string | null;
  readonly accountsDialogOpen: boolean;
  readonly serialDialogOpen: boolean;
  readonly settingsDialogOpen: boolean;
  /**
   * Null when whoever opened the dialog asked for no particular tab.
   */
  readonly settingsDialogInitialTab: SettingsTab | null;
  readonly settingsSubPage: SettingsSubPage | null;
  readonly otpPanelOpen: boolean;
  readonly fullscreen: boolean;
  /** Terminal panes of each tab. */
  readonly splitPaneCounts: ReadonlyMap<string, number>;

  setFullscreen(on: boolean): void;
  setTheme(theme: Theme): void;
  toggleSidebar(): void;
  setSidebarWidth(pixels: number): void;
  toggleSftpPane(): void;
  setSftpPaneRatio(percent: number): void;
  setSftpHeightRatio(percent: number): void;
  toggleSftpLayout(): void;
  setTerminalFontSize(size: number): void;
  setTerminalTheme(name: string): void;
  setTerminalFontFamily(family: string): void;
  setTerminalScrollback(lines: number): void;
  setTerminalCursorStyle(style: CursorStyle): void;
  setTerminalCursorBlink(on: boolean): void;
  setCopyOnSelect(on: boolean): void;
  setRemoteClipboardWrite(on: boolean): void;
  setA11yScreenReader(on: boolean): void;
  setA11yScreenReaderAuto(on: boolean): void;
  setTerminalOptionAsMeta(key: OptionAsMeta): void;
  setVncClipboardSync(on: boolean): void;
  noterLecteurEcran(active: boolean): void;
  setToolbarOrder(ids: readonly string[]): void;
  setToolsOrder(ids: readonly string[]): void;
  setToolsHidden(ids: readonly string[]): void;
  setCollapsedGroups(paths: readonly string[]): void;
  setActiveSessionsCollapsed(collapsed: boolean): void;
  setEmptyGroups(paths: readonly string[]): void;
  setGroupColors(colors: FolderColors): void;
  setSftpColumnWidth(set: FileListSet, column: FileListColumn, width: number): void;
  setSftpColumnVisible(set: FileListSet, column: FileListColumn, visible: boolean): void;
  resetSftpColumns(set: FileListSet): void;
  /** Without a profile id the dialog makes a new profile. */
  openConnectionDialog(profileId?: string): void;
  closeConnectionDialog(): void;
  openAccountsDialog(): void;
  closeAccountsDialog(): void;
  openSerialDialog(): void;
  closeSerialDialog(): void;
  openSettingsDialog(tab?: SettingsTab, subPage?: SettingsSubPage): void;
  closeSettingsDialog(): void;
  toggleOtpPanel(): void;
  setSplitPaneCount(sessionId: string, count: number): void;
}

/**
 * The names match fields of the state, which lets setStored find the key from the field. Changing
 * one of the texts makes the store ignore what was saved under the old one.
 */
const keys = {
  sidebarWidth: 'tolvix_sidebar_width',
  toolbarOrder: 'tolvix_toolbar_order',
  toolsOrder: 'tolvix_tools_order',
  toolsHidden: 'tolvix_tools_hidden',
  collapsedGroups: 'tolvix_collapsed_groups',
  activeSessionsCollapsed: 'tolvix_active_sessions_collapsed',
  emptyGroups: 'tolvix_empty_groups',
  groupColors: 'tolvix_group_colors',
  sftpColumns: 'tolvix_sftp_columns',
} as const;

export const defaultSidebarWidth = 240;
export const sidebarWidthLimits = { minimum: 180, maximum: 480 };

const clamp = (value: number, minimum: number, maximum: number) =>
  Math.min(maximum, Math.max(minimum, value));
const clampSidebarWidth = (pixels: number) =>
  clamp(pixels, sidebarWidthLimits.minimum, sidebarWidthLimits.maximum);

/**
 * Nothing stored, or text such as 'wide' that gives NaN, leads to 240. A number out of range is
 * clamped instead, so '1000' gives 480.
 */
function storedSidebarWidth(): number {
  const width = Number(readStored(keys.sidebarWidth) ?? defaultSidebarWidth);
  return Number.isFinite(width) ? clampSidebarWidth(width) : defaultSidebarWidth;
}

function storedList(key: string): string[] {
  const stored = readStoredJson(key);
  return Array.isArray(stored) ? stored : [];
}

/**
 * An empty stored list counts as no order at all and gives the default one. Otherwise ids missing
 * from the stored list are added near their default neighbours.
 */
function storedOrder(key: string, defaultOrder: readonly string[]): readonly string[] {
  const stored = storedList(key);
  return stored.length > 0 ? completeOrder(stored, defaultOrder) : defaultOrder;
}

function storedGroupColors(): FolderColors {
  const stored = readStoredJson(keys.groupColors);
  // Arrays need their own check, since typeof calls them objects too.
  if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return {};
  const colors = Object.entries(stored).map(([path, color]) => [path, normalizeColor(color)]);
  // An entry stays only with a non-empty path and a colour that could be normalized: '#F00' is
  // kept as '#ff0000', while 'red' is dropped alone.
  return Object.fromEntries(colors.filter(([path, color]) => path && color));
}

/** How the window looks, and which dialogs are open. */
export const UiPrefsStore = create<UiPrefsState>()((replace, get) => {
  /** Wakes nobody when every value stays as it is. */
  function set(changes: Partial<UiPrefsState>): void {
    const state = get();
    // Values are compared by identity, one field at a time. A new array, object or Map counts as
    // news even with equal contents, and one changed in place would go unnoticed, so setters must
    // pass new ones.
    const isNews = ([field, value]: [string, unknown]) =>
      !Object.is(state[field as keyof UiPrefsState], value);
    if (Object.entries(changes).some(isNews)) replace(changes);
  }

  // Accepts only fields that have both a storage key and a place in the state. Storage is written
  // before subscribers hear of the change, and even when the value in memory is the same. Values
  // are saved as JSON, so fields read back as plain text have setters of their own.
  function setStored<Field extends keyof typeof keys & keyof UiPrefsState>(
    field: Field,
    value: UiPrefsState[Field],
  ): void {
    writeStoredJson(keys[field], value);
    set({ [field]: value } as Partial<UiPrefsState>);
  }

  function changeColumns(columns: FileListSet, settings: FileListColumnSettings): void {
    // Only the named set is replaced, but all three are saved, since they share one storage key.
    setStored('sftpColumns', { ...get().sftpColumns, [columns]: settings });
  }

  // Storage is read here, once, while the store is being created. The tools' order is filtered
  // after completion, so ids that are no longer known disappear. Active sessions count as
  // collapsed unless '0' was stored, which makes collapsed the state of a first start. The theme's
  // initial value isn't applied to the page; that takes a call to setTheme.
  return {
    theme: 'dark',
    sidebarOpen: true,
    sidebarWidth: storedSidebarWidth(),
    sftpPaneVisible: true,
    sftpPaneRatio: 35,
    sftpHeightRatio: 40,
    sftpLayout: 'horizontal',
    terminalFontSize: settingsDefaults.terminalFontSize,
    terminalTheme: settingsDefaults.terminalTheme,
    terminalFontFamily: settingsDefaults.terminalFontFamily,
    terminalScrollback: settingsDefaults.terminalScrollback,
    terminalCursorStyle: settingsDefaults.terminalCursorStyle,
    terminalCursorBlink: settingsDefaults.terminalCursorBlink,
    copyOnSelect: settingsDefaults.copyOnSelect,
    remoteClipboardWrite: settingsDefaults.remoteClipboardWrite,
    a11yScreenReader: settingsDefaults.a11yScreenReader,
    a11yScreenReaderAuto: settingsDefaults.a11yScreenReaderAuto,
    lecteurEcranDetecte: false,
    terminalOptionAsMeta: settingsDefaults.terminalOptionAsMeta,
    vncClipboardSync: settingsDefaults.vncClipboardSync,
    toolbarOrder: storedOrder(keys.toolbarOrder, terminalToolbarIds),
    toolsOrder: storedOrder(keys.toolsOrder, networkToolIds).filter((id) =>
      networkToolIds.some((known) => known === id),
    ),
    toolsHidden: storedList(keys.toolsHidden),
    collapsedGroups: storedList(keys.collapsedGroups),
    activeSessionsCollapsed: readStored(keys.activeSessionsCollapsed) !== '0',
    emptyGroups: storedList(keys.emptyGroups),
    groupColors: storedGroupColors(),
    sftpColumns: sftpColumnsFrom(readStoredJson(keys.sftpColumns)),
    connectionDialogOpen: false,
    editingProfileId: null,
    accountsDialogOpen: false,
    serialDialogOpen: false,
    settingsDialogOpen: false,
    settingsDialogInitialTab: null,
    settingsSubPage: null,
    otpPanelOpen: false,
    fullscreen: false,
    splitPaneCounts: new Map(),

    setFullscreen: (fullscreen) => set({ fullscreen }),
    setTheme(theme) {
      // Runs even when the theme stays the same, because the check for news comes only in set. The
      // page already has its new class when subscribers are told.
      applyPageTheme(theme);
      set({ theme });
    },
    toggleSidebar: () => set({ sidebarOpen: !get().sidebarOpen }),
    setSidebarWidth(pixels) {
      // A width of 300.6 becomes 301, and 500 becomes 480. The clamped value is what gets saved,
      // as plain text that storedSidebarWidth turns back into a number.
      const sidebarWidth = clampSidebarWidth(Math.round(pixels));
      writeStored(keys.sidebarWidth, String(sidebarWidth));
      set({ sidebarWidth });
    },
    toggleSftpPane: () => set({ sftpPaneVisible: !get().sftpPaneVisible }),
    setSftpPaneRatio: (sftpPaneRatio) => set({ sftpPaneRatio }),
    // Keeps the height between 15 and 70 percent, so 90 becomes 70.
    setSftpHeightRatio: (percent) => set({ sftpHeightRatio: clamp(percent, 15, 70) }),
    toggleSftpLayout: () =>
      set({ sftpLayout: get().sftpLayout === 'horizontal' ? 'vertical' : 'horizontal' }),
    // This setter and the ones for appearance below change memory only; a value set here is not
    // written to browser storage.
    setTerminalFontSize: (terminalFontSize) => set({ terminalFontSize }),
    setTerminalTheme: (terminalTheme) => set({ terminalTheme }),
    setTerminalFontFamily: (terminalFontFamily) => set({ terminalFontFamily }),
    setTerminalScrollback: (terminalScrollback) => set({ terminalScrollback }),
    setTerminalCursorStyle: (terminalCursorStyle) => set({ terminalCursorStyle }),
    setTerminalCursorBlink: (terminalCursorBlink) => set({ terminalCursorBlink }),
    setCopyOnSelect: (copyOnSelect) => set({ copyOnSelect }),
    setRemoteClipboardWrite: (remoteClipboardWrite) => set({ remoteClipboardWrite }),
    setA11yScreenReader: (a11yScreenReader) => set({ a11yScreenReader }),
    setA11yScreenReaderAuto: (a11yScreenReaderAuto) => set({ a11yScreenReaderAuto }),
    setTerminalOptionAsMeta: (terminalOptionAsMeta) => set({ terminalOptionAsMeta }),
    setVncClipboardSync: (vncClipboardSync) => set({ vncClipboardSync }),
    noterLecteurEcran(active) {
      // False is ignored on purpose of the field: once true, nothing in the store turns it back.
      if (active) set({ lecteurEcranDetecte: true });
    },
    // The order is saved as given; missing ids are filled in only when the store is next created.
    setToolbarOrder: (ids) => setStored('toolbarOrder', ids),
    setToolsOrder: (ids) => setStored('toolsOrder', ids),
    setToolsHidden: (ids) => setStored('toolsHidden', ids),
    setCollapsedGroups: (paths) => setStored('collapsedGroups', paths),
    setActiveSessionsCollapsed(activeSessionsCollapsed) {
      // Written as '1' or '0' rather than JSON, because the reader compares the raw text with '0'.
      writeStored(keys.activeSessionsCollapsed, activeSessionsCollapsed ? '1' : '0');
      set({ activeSessionsCollapsed });
    },
    setEmptyGroups: (paths) => setStored('emptyGroups', paths),
    setGroupColors: (colors) => setStored('groupColors', colors),
    setSftpColumnWidth(columns, column, width) {
      const { widths, visible } = get().sftpColumns[columns];
      // The width passes the same limits as a stored one, so 20 for the size column becomes 40.
      // The spread keeps the other columns' widths, and visibility is carried over untouched.
      changeColumns(columns, { visible, widths: { ...widths, [column]: columnWidth(column, width) } });
    },
    setSftpColumnVisible(columns, column, isVisible) {
      const { widths, visible } = get().sftpColumns[columns];
      changeColumns(columns, { widths, visible: { ...visible, [column]: isVisible } });
    },
    // Brings back both widths and visibility, and saves them. The shared default object itself
    // enters the state, which works because the column setters copy before they change anything.
    resetSftpColumns: (columns) => changeColumns(columns, defaultColumnSettings),
    openConnectionDialog: (profileId) =>
      set({ connectionDialogOpen: true, editingProfileId: profileId || null }),
    // The profile id is cleared as well, so the closed dialog leaves no profile marked as being
    // edited.
    closeConnectionDialog: () => set({ connectionDialogOpen: false, editingProfileId: null }),
    openAccountsDialog: () => set({ accountsDialogOpen: true }),
    closeAccountsDialog: () => set({ accountsDialogOpen: false }),
    // The serial dialog takes the place of the connection dialog; a single change does both, so no
    // subscriber sees the two open.
    openSerialDialog: () => set({ serialDialogOpen: true, connectionDialogOpen: false }),
    closeSerialDialog: () => set({ serialDialogOpen: false }),
    // What isn't given becomes null, so a tab or sub-page asked for earlier doesn't come back on a
    // plain opening.
    openSettingsDialog: (tab, subPage) =>
      set({
        settingsDialogOpen: true,
        settingsDialogInitialTab: tab ?? null,
        settingsSubPage: subPage ?? null,
      }),
    // The initial tab may stay behind, since the next opening overwrites it.
    closeSettingsDialog: () => set({ settingsDialogOpen: false, settingsSubPage: null }),
    toggleOtpPanel: () => set({ otpPanelOpen: !get().otpPanelOpen }),
    setSplitPaneCount(sessionId, count) {
      const { splitPaneCounts } = get();
      // Needed before the copy below: a new Map always counts as news for set, even with the same
      // counts.
      if (splitPaneCounts.get(sessionId) === count) return;
      // The map is copied because set compares by identity and would miss a count changed in
      // place.
      set({ splitPaneCounts: new Map(splitPaneCounts).set(sessionId, count) });
    },
  };
});
