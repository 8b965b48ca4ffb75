/*
 * Checks both language candidates, the stored one and the platform's, with one type guard, so a
 * code outside the supported list falls through to the next source.
 */
import type { LocaleCode } from '../../../main/catalog/message-catalog.ts';
import { languageChoices } from '../../../model/settings.ts';
import { readStored } from '../browser-storage.ts';

export const localeStorageKey = 'tolvix-language';

export const supportedLocales: readonly LocaleCode[] = languageChoices;

export function isSupportedLocale(value: unknown): value is LocaleCode {
  return supportedLocales.some((code) => code === value);
}

/** The user's own choice, else the platform's language, else English. */
export function detectInitialLocale(): LocaleCode {
  const chosen = readStored(localeStorageKey);
  if (isSupportedLocale(chosen)) return chosen;

  // Unit tests have none.
  const platformLanguage = globalThis.navigator?.language.toLowerCase().split(/[-_]/)[0];
  // The guard sees the lower-cased primary subtag alone: `de_AT` and `DE-ch` both arrive as `de`.
  return isSupportedLocale(platformLanguage) ? platformLanguage : 'en';
}
