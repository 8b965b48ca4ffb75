/*
 * Describes the partial update that the page may send, built from the ranges, limits and choices
 * of the settings model. Small helpers make the common field types, and the ones that don't fit
 * are spelled out in place. The object is strict, so one unknown key refuses the whole update
 * instead of being dropped. The `satisfies` clause ties the fields to `PageSettingKey` at compile
 * time: a missing key and one too many both fail to compile.
 */
import { z } from 'zod';
import {
  aiProviderChoices,
  cursorStyleChoices,
  languageChoices,
  optionAsMetaChoices,
  type PageSettingKey,
  settingListLimits,
  settingRanges,
  settingTextLimits,
  startupActionChoices,
  themeChoices,
} from '../../../model/settings.ts';

/**
 * The key picks the limit, so a field must be given its own name; the type admits only keys that
 * have a limit. The empty string passes, as there is no minimum.
 */
const text = (key: keyof typeof settingTextLimits) => z.string().max(settingTextLimits[key]).optional();
/**
 * Both bounds are included and fractions are refused, so 1.5 fails for `terminalScrollback`. The
 * terminal font size is written out with `z.number()` instead, because it accepts values such as
 * 13.5.
 */
const integer = (key: keyof typeof settingRanges) =>
  z.int().min(settingRanges[key].min).max(settingRanges[key].max).optional();
const choice = <const Choices extends readonly string[]>(choices: Choices) => z.enum(choices).optional();
const flag = z.boolean().optional();

/** What the page may change. No key has a default here, or each update would rewrite the others. */
export const SettingsUpdateSchema = z.strictObject({
  theme: choice(themeChoices),
  language: choice(languageChoices),
  startupAction: choice(startupActionChoices),
  terminalFontFamily: text('terminalFontFamily'),
  terminalFontSize: z
    .number()
    .min(settingRanges.terminalFontSize.min)
    .max(settingRanges.terminalFontSize.max)
    .optional(),
  terminalScrollback: integer('terminalScrollback'),
  terminalCursorStyle: choice(cursorStyleChoices),
  terminalCursorBlink: flag,
  terminalTheme: text('terminalTheme'),
  sshDefaultPort: integer('sshDefaultPort'),
  sshKeepaliveInterval: integer('sshKeepaliveInterval'),
  sshConnectionTimeout: integer('sshConnectionTimeout'),
  touchIdEnabled: flag,
  systemNotifications: flag,
  aiProvider: choice(aiProviderChoices),
  aiModel: text('aiModel'),
  aiBaseUrl: text('aiBaseUrl'),
  sftpShowHiddenFiles: flag,
  sftpDefaultPath: text('sftpDefaultPath'),
  sftpBookmarks: z
    .record(
      z.string().max(settingListLimits.sftpBookmarkProfileId),
      z
        .array(z.string().max(settingListLimits.sftpBookmarkPath))
        .max(settingListLimits.sftpBookmarksPerProfile),
    )
    .optional(),
  rdpDefaultPort: integer('rdpDefaultPort'),
  rdpDefaultResolution: text('rdpDefaultResolution'),
  sessionLogDir: text('sessionLogDir'),
  autoReconnect: flag,
  copyOnSelect: flag,
  remoteClipboardWrite: flag,
  a11yScreenReader: flag,
  a11yScreenReaderAuto: flag,
  terminalOptionAsMeta: choice(optionAsMetaChoices),
  vncClipboardSync: flag,
  rdpGfx: flag,
  agentOnboardingDismissed: flag,
  compagnonPresentationVue: flag,
  mcpAllowConnect: flag,
  mcpRdpControl: flag,
  mcpExcludedGroups: z
    .array(z.string().max(settingListLimits.mcpExcludedGroup))
    .max(settingListLimits.mcpExcludedGroups)
    .optional(),
  mcpPort: integer('mcpPort'),
  disconnectSessionsOnLock: flag,
  autoUpdateEnabled: flag,
  sauvegardeCarteAccueilFermee: flag,
  languageChosen: flag,
  sessionLogDirBookmark: text('sessionLogDirBookmark'),
  lastSessions: z
    .array(z.string().max(settingListLimits.lastSession))
    .max(settingListLimits.lastSessions)
    .optional(),
  appLockTimeoutMinutes: integer('appLockTimeoutMinutes'),
} satisfies Record<PageSettingKey, z.ZodType>);
