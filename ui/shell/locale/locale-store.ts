import { create } from 'zustand';
import {
  type Dictionary,
  getTranslations,
  type LocaleCode,
  setLocale as setCatalogLocale,
} from '../../../main/catalog/message-catalog.ts';
import { writeStored } from '../browser-storage.ts';
import { detectInitialLocale, localeStorageKey } from './initial-locale.ts';

interface LocaleState {
  locale: LocaleCode;
  setLocale(locale: LocaleCode): void;
}

/** Remembers the language of the page's texts. Stores and event handlers read them by `getTranslations`. */
export const LocaleStore = create<LocaleState>()((set) => ({
  locale: detectInitialLocale(),
  setLocale(locale) {
    // The catalog first: the views that `set` wakes read their texts from it at once.
    setCatalogLocale(locale);
    writeStored(localeStorageKey, locale);
    set({ locale });
  },
}));

setCatalogLocale(LocaleStore.getState().locale);

/** For views: a component that calls this renders again in the new language when it changes. */
export function currentCatalog(): LocaleState & { t: Dictionary } {
  const locale = LocaleStore((state) => state.locale);
  const setLocale = LocaleStore((state) => state.setLocale);
  return { t: getTranslations(), locale, setLocale };
}
