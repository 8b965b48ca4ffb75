/*
 * Fetches the stored settings once and brings the page in line with them, then hands back what to
 * do with the sessions of the last time. The language comes first and can go either way: into the
 * page, or from the page back into the settings. The other values go into the preferences store,
 * and the theme to the main process as well.
 */
import type { OptionAsMeta, SettingsRecord, StartupAction } from '../../../model/settings.ts';
import { optionAsMetaChoices } from '../../../model/settings.ts';
import { readStored } from '../browser-storage.ts';
import { ignoreFailure } from '../ignore-failure.ts';
import { isSupportedLocale, localeStorageKey } from '../locale/initial-locale.ts';
import { LocaleStore } from '../locale/locale-store.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';

export interface StartupSettings {
  action: StartupAction;
  /** Profile ids of the tabs that were open last. */
  sessions: readonly string[];
}

/** Reads the settings that the page starts with, and applies them. Nothing when they can't be read. */
export async function startSettings(): Promise<StartupSettings | undefined> {
  const { data: settings } = await api.settings.getAll();
  if (!settings) return undefined;
  reconcileLanguage(settings);
  applyAppearance(settings);
  const { startupAction, lastSessions } = settings;
  // Settings without a startup action or a proper list start with "none" and no sessions.
  return { action: startupAction || 'none', sessions: Array.isArray(lastSessions) ? lastSessions : [] };
}

/** The page keeps the language too, to start in it: whichever was chosen on purpose wins. */
function reconcileLanguage({ language, languageChosen }: SettingsRecord): void {
  const stored = readStored(localeStorageKey);
  // Nothing to settle when both agree, or when the settings name a language that the page doesn't
  // have.
  if (!isSupportedLocale(language) || stored === language) return;
  // French was stored without any choice once.
  const isOldDefault = stored === 'fr' && languageChosen !== true;
  // With "fr" in the page and "en" in the settings, "en" wins unless the language was chosen on
  // purpose. A stored "de" wins over "en" either way and is written to the settings.
  if (!isSupportedLocale(stored) || isOldDefault) LocaleStore.getState().setLocale(language);
  else ignoreFailure(api.settings.update({ language: stored }));
}

function applyAppearance(settings: SettingsRecord): void {
  const prefs = UiPrefsStore.getState();
  const { theme } = settings;
  if (theme) {
    prefs.setTheme(theme);
    ignoreFailure(api.app.setTheme(theme));
  }

  // A value that was never set leaves the preference as it is. False and 0 are values and are
  // applied.
  const apply = <Value>(value: Value | undefined, set: (value: Value) => void) => {
    if (value !== undefined) set(value);
  };
  apply(settings.copyOnSelect, prefs.setCopyOnSelect);
  apply(settings.remoteClipboardWrite, prefs.setRemoteClipboardWrite);
  apply(settings.a11yScreenReader, prefs.setA11yScreenReader);
  apply(settings.terminalFontSize, prefs.setTerminalFontSize);
  apply(settings.terminalTheme, prefs.setTerminalTheme);
  apply(settings.terminalFontFamily, prefs.setTerminalFontFamily);
  apply(settings.terminalScrollback, prefs.setTerminalScrollback);
  apply(settings.terminalCursorStyle, prefs.setTerminalCursorStyle);
  apply(settings.terminalCursorBlink, prefs.setTerminalCursorBlink);
  // On unless switched off: a missing value counts as true. The clipboard of VNC below is the
  // reverse, off unless it is exactly true.
  prefs.setA11yScreenReaderAuto(settings.a11yScreenReaderAuto !== false);
  prefs.setTerminalOptionAsMeta(optionAsMeta(settings.terminalOptionAsMeta));
  prefs.setVncClipboardSync(settings.vncClipboardSync === true);
}

/**
 * Any value outside the known choices, a missing one included, becomes "off".
 */
function optionAsMeta(value: unknown): OptionAsMeta {
  return optionAsMetaChoices.find((choice) => choice === value) ?? 'off';
}
