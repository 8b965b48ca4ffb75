/**
 * Defines the application's settings: the allowed choices, the record with its defaults, the
 * bounds for numbers, texts and lists, and the keys that the page may change. The choice arrays
 * exist at run time and the union types are derived from them, so one edit changes both.
 * SettingsRecord joins the settings that have a default with those that may be missing, and
 * SettingsChanges and the narrower SettingsUpdate describe edits to it. The limits are plain data,
 * to be applied by the code that reads them.
 */
export const themeChoices = ['dark', 'light', 'system', 'high-contrast'] as const;
export const languageChoices = ['fr', 'en', 'es', 'de'] as const;
export const startupActionChoices = ['none', 'restoreLast', 'showDialog'] as const;
export const cursorStyleChoices = ['block', 'underline', 'bar'] as const;
export const optionAsMetaChoices = ['off', 'left', 'right', 'both'] as const;
export const aiProviderChoices = ['anthropic', 'openai', 'gemini', 'mistral', 'compatible'] as const;

/**
 * Indexing the tuple type with number gives the union of its entries, here 'dark' | 'light' |
 * 'system' | 'high-contrast'. This relies on "as const"; without it the type would widen to
 * string.
 */
export type Theme = (typeof themeChoices)[number];
export type Language = (typeof languageChoices)[number];
export type StartupAction = (typeof startupActionChoices)[number];
export type CursorStyle = (typeof cursorStyleChoices)[number];
export type OptionAsMeta = (typeof optionAsMetaChoices)[number];
export type AiProvider = (typeof aiProviderChoices)[number];
/**
 * Written out by hand, with no array beside it to check a value against at run time.
 */
export type ReviewPromptStatus = 'pending' | 'shown' | 'later' | 'dismissed' | 'rated';

/** A folder that the assistant may read and write; `bookmark` is empty where the system gives none. */
export interface AssistantFolder {
  path: string;
  bookmark: string;
}

export interface LastBackup {
  date: number;
  fichier: string;
}

/**
 * A code reaches the settings through BackupError, so renaming one can leave a written value that
 * no longer matches the union.
 */
export type BackupFailureCode =
  | 'phrase-absente'
  | 'dossier-introuvable'
  | 'acces-a-renouveler'
  | 'ecriture-refusee'
  | 'disque-plein'
  | 'autre';

export interface BackupError {
  code: BackupFailureCode;
  depuis: number;
  derniereTentative: number;
}

/** Every setting that has a default, hence always a value. */
export interface SettingsWithDefault {
  theme: Theme;
  language: Language;
  startupAction: StartupAction;
  terminalFontFamily: string;
  terminalFontSize: number;
  terminalScrollback: number;
  terminalCursorStyle: CursorStyle;
  terminalCursorBlink: boolean;
  terminalTheme: string;
  sshDefaultPort: number;
  /** Seconds. */
  sshKeepaliveInterval: number;
  /** Milliseconds. */
  sshConnectionTimeout: number;
  /** "auto", "system", "custom" or the id of an outside agent. */
  sshAgent: string;
  /**
   * Like sshAgent and sshAgentsApproved, this is outside PageSettingKey, so a SettingsUpdate
   * cannot carry it.
   */
  sshAgentCustomPath: string;
  sshAgentsApproved: string[];
  sshConfigDir: string;
  sshConfigDirBookmark: string;
  touchIdEnabled: boolean;
  systemNotifications: boolean;
  aiProvider: AiProvider;
  aiModel: string;
  aiBaseUrl: string;
  cloudSyncEnabled: boolean;
  sftpShowHiddenFiles: boolean;
  sftpDefaultPath: string;
  /** Remote paths by profile id. */
  sftpBookmarks: Record<string, string[]>;
  rdpDefaultPort: number;
  /**
   * Width and height joined by "x", as in the default '1920x1080'.
   */
  rdpDefaultResolution: string;
  /** Empty: the default folder. */
  sessionLogDir: string;
  autoReconnect: boolean;
  copyOnSelect: boolean;
  remoteClipboardWrite: boolean;
  a11yScreenReader: boolean;
  a11yScreenReaderAuto: boolean;
  terminalOptionAsMeta: OptionAsMeta;
  vncClipboardSync: boolean;
  rdpGfx: boolean;
  agentOnboardingDismissed: boolean;
  compagnonPresentationVue: boolean;
  /**
   * Of the mcp settings, this one, mcpLocalFolders and mcpToken are not in PageSettingKey; the
   * others are.
   */
  mcpEnabled: boolean;
  mcpAllowConnect: boolean;
  mcpRdpControl: boolean;
  mcpExcludedGroups: string[];
  mcpLocalFolders: AssistantFolder[];
  /**
   * Its range starts at 1024, above the well-known ports, whereas the SSH and RDP default ports
   * may go down to 0.
   */
  mcpPort: number;
  mcpToken: string;
  disconnectSessionsOnLock: boolean;
  reviewPromptStatus: ReviewPromptStatus;
  /**
   * Starts at 0 instead of being absent, unlike reviewPromptLastShownAt, so a check for undefined
   * does not tell whether it was ever written.
   */
  reviewPromptLastDeferAt: number;
  firstLaunchTimestamp: number;
  successfulConnectionsCount: number;
  autoUpdateEnabled: boolean;
  sauvegardeCarteAccueilFermee: boolean;
}

/** Settings that exist only once something has written them. */
export interface SettingsWithoutDefault {
  /** The user picked the language, so it no longer follows the system's. */
  languageChosen?: boolean | undefined;
  sessionLogDirBookmark?: string | undefined;
  lastSessions?: string[] | undefined;
  /**
   * Has a range but no default, so a reader must handle undefined. The upper bound of 1440 minutes
   * is one day (24 × 60).
   */
  appLockTimeoutMinutes?: number | undefined;
  /**
   * Neither the hash nor the salt is a PageSettingKey, though the timeout above is.
   */
  appLockHash?: string | undefined;
  appLockSalt?: string | undefined;
  reviewPromptAskedAt?: number | undefined;
  reviewPromptLastShownAt?: number | undefined;
  reviewPromptShownCount?: number | undefined;
  lastErrorAt?: number | undefined;
  sauvegardeDossier?: string | undefined;
  sauvegardeDossierBookmark?: string | undefined;
  sauvegardeDerniere?: LastBackup | undefined;
  sauvegardeErreur?: BackupError | undefined;
  sauvegardeRappelJamais?: boolean | undefined;
  sauvegardeRappelPlusTardAt?: number | undefined;
}

/**
 * Keep each key in one half only: a key declared in both would get the intersection of its two
 * types, and its default would no longer be told apart from absence.
 */
export type SettingsRecord = SettingsWithDefault & SettingsWithoutDefault;
export type SettingKey = keyof SettingsRecord;

/** `undefined` brings back the default, or takes away a setting that has none. */
export type SettingsChanges = { [Key in SettingKey]?: SettingsRecord[Key] | undefined };

/**
 * The annotation makes the compiler demand a value for each key of SettingsWithDefault, so a new
 * setting with a default needs an edit in both places. Readonly is shallow: arrays and objects
 * such as mcpExcludedGroups and sftpBookmarks are single shared instances. Copy them before
 * changing them, since a push into the default array would change the default for all later
 * readers.
 */
export const settingsDefaults: Readonly<SettingsWithDefault> = {
  theme: 'dark',
  language: 'fr',
  startupAction: 'none',
  terminalFontFamily: 'SF Mono, Menlo, Monaco, Consolas, Courier New, monospace',
  terminalFontSize: 14,
  terminalScrollback: 10_000,
  terminalCursorStyle: 'block',
  terminalCursorBlink: true,
  terminalTheme: 'tokyoNight',
  sshDefaultPort: 22,
  sshKeepaliveInterval: 30,
  sshConnectionTimeout: 10_000,
  sshAgent: 'auto',
  sshAgentCustomPath: '',
  sshAgentsApproved: [],
  sshConfigDir: '',
  sshConfigDirBookmark: '',
  touchIdEnabled: false,
  systemNotifications: true,
  aiProvider: 'anthropic',
  aiModel: 'claude-opus-5-5',
  aiBaseUrl: '',
  cloudSyncEnabled: false,
  sftpShowHiddenFiles: false,
  sftpDefaultPath: '~',
  sftpBookmarks: {},
  rdpDefaultPort: 3389,
  rdpDefaultResolution: '1920x1080',
  sessionLogDir: '',
  autoReconnect: true,
  copyOnSelect: false,
  remoteClipboardWrite: false,
  a11yScreenReader: false,
  a11yScreenReaderAuto: true,
  terminalOptionAsMeta: 'off',
  vncClipboardSync: false,
  rdpGfx: false,
  agentOnboardingDismissed: false,
  compagnonPresentationVue: false,
  mcpEnabled: false,
  mcpAllowConnect: false,
  mcpRdpControl: false,
  mcpExcludedGroups: [],
  mcpLocalFolders: [],
  mcpPort: 49_422,
  mcpToken: '',
  disconnectSessionsOnLock: false,
  reviewPromptStatus: 'pending',
  reviewPromptLastDeferAt: 0,
  firstLaunchTimestamp: 0,
  successfulConnectionsCount: 0,
  autoUpdateEnabled: true,
  sauvegardeCarteAccueilFermee: false,
};

/** Bounds of the numbers that the page may set; all are whole numbers except the font size. */
export const settingRanges = {
  terminalFontSize: { min: 0, max: 128 },
  terminalScrollback: { min: 0, max: 1_000_000 },
  sshDefaultPort: { min: 0, max: 65_535 },
  sshKeepaliveInterval: { min: 0, max: 3_600 },
  sshConnectionTimeout: { min: 0, max: 600_000 },
  rdpDefaultPort: { min: 0, max: 65_535 },
  mcpPort: { min: 1_024, max: 65_535 },
  appLockTimeoutMinutes: { min: 0, max: 1_440 },
} as const;

/** Longest texts that the page may set, in characters. */
export const settingTextLimits = {
  terminalFontFamily: 500,
  terminalTheme: 64,
  aiModel: 200,
  aiBaseUrl: 2_048,
  sftpDefaultPath: 4_096,
  rdpDefaultResolution: 32,
  sessionLogDir: 4_096,
  sessionLogDirBookmark: 16_384,
} as const;

/** Largest collections that the page may set. */
export const settingListLimits = {
  sftpBookmarkProfileId: 256,
  sftpBookmarksPerProfile: 1_000,
  sftpBookmarkPath: 4_096,
  mcpExcludedGroups: 1_000,
  mcpExcludedGroup: 1_000,
  lastSessions: 1_000,
  lastSession: 256,
} as const;

/** What the page may change; every other setting belongs to a service of the main process. */
export type PageSettingKey =
  | 'theme'
  | 'language'
  | 'startupAction'
  | 'terminalFontFamily'
  | 'terminalFontSize'
  | 'terminalScrollback'
  | 'terminalCursorStyle'
  | 'terminalCursorBlink'
  | 'terminalTheme'
  | 'sshDefaultPort'
  | 'sshKeepaliveInterval'
  | 'sshConnectionTimeout'
  | 'touchIdEnabled'
  | 'systemNotifications'
  | 'aiProvider'
  | 'aiModel'
  | 'aiBaseUrl'
  | 'sftpShowHiddenFiles'
  | 'sftpDefaultPath'
  | 'sftpBookmarks'
  | 'rdpDefaultPort'
  | 'rdpDefaultResolution'
  | 'sessionLogDir'
  | 'autoReconnect'
  | 'copyOnSelect'
  | 'remoteClipboardWrite'
  | 'a11yScreenReader'
  | 'a11yScreenReaderAuto'
  | 'terminalOptionAsMeta'
  | 'vncClipboardSync'
  | 'rdpGfx'
  | 'agentOnboardingDismissed'
  | 'compagnonPresentationVue'
  | 'mcpAllowConnect'
  | 'mcpRdpControl'
  | 'mcpExcludedGroups'
  | 'mcpPort'
  | 'disconnectSessionsOnLock'
  | 'autoUpdateEnabled'
  | 'sauvegardeCarteAccueilFermee'
  | 'languageChosen'
  | 'sessionLogDirBookmark'
  | 'lastSessions'
  | 'appLockTimeoutMinutes';

/**
 * Pick keeps the fields optional and open to undefined, so the page can also reset a setting: {
 * theme: undefined } brings back 'dark', and { languageChosen: undefined } removes that key's
 * value. A literal with mcpToken is refused by the compiler, but types are gone at run time, so
 * data that arrives as a message needs its own check of the keys.
 */
export type SettingsUpdate = Pick<SettingsChanges, PageSettingKey>;
