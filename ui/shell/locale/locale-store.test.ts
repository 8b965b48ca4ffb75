/*
 * Tests the starting language, the order of steps in a language switch and the labels of
 * `formatUserHost`. A map backs the stubbed `localStorage`, so a test can preset a choice or look
 * up what was written.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { formatUserHost } from './format-user-host.ts';
import { detectInitialLocale } from './initial-locale.ts';
import { LocaleStore } from './locale-store.ts';

const stored = new Map<string, string>();

beforeEach(() => {
  stored.clear();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
});

// In the second row neither `it` nor `pt` is supported, so English remains.
test.each([
  ['es', 'fr-FR', 'es'],
  ['it', 'pt-BR', 'en'],
  [undefined, 'de_AT', 'de'],
  [undefined, 'DE-ch', 'de'],
  [undefined, 'fr', 'fr'],
])('a page with %s stored on a %s platform starts in %s', (choice, platformLanguage, expected) => {
  if (choice) stored.set('tolvix-language', choice);
  vi.stubGlobal('navigator', { language: platformLanguage });

  expect(detectInitialLocale()).toBe(expected);
});

test('a listener of a language switch already reads the new texts, and the choice is kept', () => {
  const seen: string[] = [];
  // The listener runs inside `setLocale`, so it sees German only if the catalog was switched
  // before the store told its subscribers.
  const unsubscribe = LocaleStore.subscribe(({ locale }) =>
    seen.push(`${locale}: ${getTranslations().errSessionNotFound}`),
  );

  LocaleStore.getState().setLocale('de');
  unsubscribe();

  expect(seen).toEqual(['de: Sitzung nicht gefunden']);
  expect(stored.get('tolvix-language')).toBe('de');
});

// Port 0 and an empty port drop the colon; a blank user name drops the `@`.
test.each([
  [[' ada ', ' example.org ', 22], 'ada@example.org:22'],
  [['ada', 'example.org', 0], 'ada@example.org'],
  [['  ', 'example.org', ''], 'example.org'],
  [[undefined, undefined, 22], ':22'],
] as const)('formatUserHost(%j) gives %s', (parts, label) => {
  expect(formatUserHost(...parts)).toBe(label);
});
