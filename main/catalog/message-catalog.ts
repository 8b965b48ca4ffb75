import type { Language } from '../../model/settings.ts';
import { de } from './de/index.ts';
import { en } from './en/index.ts';
import { es } from './es/index.ts';
import { type Dictionary, fr } from './fr/index.ts';

export type { Dictionary };
export type LocaleCode = Language;
export type MessageCatalog = Record<LocaleCode, Dictionary>;

export { de, en, es, fr };

const catalog: MessageCatalog = { fr, en, es, de };

let currentLocale: LocaleCode = 'fr';

/** Any code outside the catalog leaves the locale as it was. */
export function setLocale(code: string): void {
  if (Object.hasOwn(catalog, code)) currentLocale = code as LocaleCode;
}

export function getLocale(): LocaleCode {
  return currentLocale;
}

/** Read it when the text is needed, never earlier: the user may change the language at any time. */
export function getTranslations(): Dictionary {
  return catalog[currentLocale];
}

/** The entry itself: a parameterised message comes back uncalled. */
export function t<Key extends keyof Dictionary>(key: Key): Dictionary[Key] {
  return getTranslations()[key];
}
