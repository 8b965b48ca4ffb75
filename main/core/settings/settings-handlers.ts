/*
 * Answers the page's requests to read, change and reset the settings. Input for a change passes
 * the schema before it reaches the settings service, and an error thrown by the service becomes a
 * logged failure answer rather than escaping the handler. A new language takes effect in the
 * running application only after it has been saved.
 */
import type { z } from 'zod';
import type { Language } from '../../../model/settings.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../error-message.ts';
import { logDebug, logError, logWarn } from '../log.ts';
import { failure, type RequestRegistration } from '../register-requests.ts';
import { SettingsUpdateSchema } from './settings-schema.ts';
import type { SettingsService } from './settings-service.ts';

export interface SettingsHandlersOptions {
  settings: SettingsService;
  /** Everything that speaks the user's language, outside the page. */
  changeLanguage(language: Language): void;
}

const refusalsLogged = 5;

/**
 * Gives key names and paths, not the refused values. Zod reports an unknown key against the object
 * that holds it, with an empty path at the top level, so its name is taken from `keys`: `{
 * mcpEnabled: true }` gives 'mcpEnabled', while a bad theme gives 'theme' from the path.
 */
function refusedKeys(error: z.ZodError): string[] {
  return error.issues
    .slice(0, refusalsLogged)
    .map((issue) => (issue.code === 'unrecognized_keys' ? issue.keys.join(',') : issue.path.join('.')));
}

export function registerSettingsHandlers(
  requests: RequestRegistration,
  { settings, changeLanguage }: SettingsHandlersOptions,
): void {
  requests.registerHandler('settings.getAll', () => {
    try {
      return { success: true, data: settings.getAll() };
    } catch (error) {
      logError('Erreur lecture parametres', { error: errorMessage(error) });
      return failure(errorMessage(error));
    }
  });

  requests.registerHandler('settings.update', (input) => {
    const changes = SettingsUpdateSchema.safeParse(input);
    if (!changes.success) {
      logWarn('Reglages refuses', { cles: refusedKeys(changes.error) });
      return failure(getTranslations().errInvalidParams);
    }
    try {
      const data = settings.update(changes.data);
      // `update` throws when the write fails, so this line is reached only with the language
      // stored.
      if (changes.data.language) changeLanguage(changes.data.language);
      return { success: true, data };
    } catch (error) {
      logError('Erreur mise a jour parametres', { error: errorMessage(error) });
      return failure(errorMessage(error));
    }
  });

  requests.registerHandler('settings.reset', () => {
    try {
      return { success: true, data: settings.reset() };
    } catch (error) {
      logError('Erreur reinitialisation parametres', { error: errorMessage(error) });
      return failure(errorMessage(error));
    }
  });
  logDebug('Handlers Settings enregistres');
}
