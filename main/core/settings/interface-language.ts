/*
 * Settles which language the interface speaks, at start from the saved setting and later on
 * request, and passes it to both the message catalogue and the shell.
 */
import type { Application } from '../../../desktop/shell.ts';
import { type Language, languageChoices } from '../../../model/settings.ts';
import { setLocale } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../error-message.ts';
import { logWarn } from '../log.ts';
import type { Menus } from '../menus/menus.ts';
import type { SettingsService } from './settings-service.ts';

/**
 * Only the first preference counts, cut at its first hyphen or underscore: 'de-AT' becomes 'de'.
 * An empty list or a code outside the choices gives 'en'.
 */
function systemLanguage(preferredLanguages: readonly string[]): Language {
  const code = preferredLanguages[0]?.toLowerCase().split(/[-_]/, 1)[0];
  return languageChoices.find((choice) => choice === code) ?? 'en';
}

/** From now on every text is made in this language, those of the shell included. */
function speak(language: Language, app: Application): void {
  setLocale(language);
  app.setLanguage(language);
}

export function chooseStartLanguage(settings: SettingsService, app: Application): void {
  try {
    settings.seedSystemLanguage(systemLanguage(app.preferredLanguages()));
  } catch (error) {
    logWarn('Langue du systeme non retenue', { error: errorMessage(error) });
  }
  speak(settings.getAll().language, app);
}

export function changeLanguage(language: Language, app: Application, menus: Menus): void {
  speak(language, app);
  // Each build has its own try, so one failing menu doesn't keep the other from being rebuilt.
  for (const build of [() => menus.buildApplicationMenu(), () => menus.buildDockMenu()]) {
    try {
      build();
    } catch (error) {
      logWarn('Menu non traduit', { error: errorMessage(error) });
    }
  }
}
