/*
 * Checks the four dictionaries against a JSON list of keys and argument counts, looks for
 * untranslated texts in Spanish and German, and exercises the switch of language. The current
 * locale is module state shared by the tests, so it is set back to French after each one.
 */
import { afterEach, expect, test } from 'vitest';
import catalogKeys from './catalog-keys.json' with { type: 'json' };
import { de, en, es, fr, getLocale, getTranslations, setLocale, t } from './message-catalog.ts';

// The last test leaves Spanish selected and also expects French at its start.
afterEach(() => setLocale('fr'));

/** `catalog-keys.json` gives the number of arguments of each message, 0 for a text, or "table". */
function fits(entry: unknown, kind: number | string | undefined): boolean {
  if (kind === 'table') return typeof entry === 'object';
  if (kind === 0) return typeof entry === 'string' && entry !== '';
  // A translation may ignore trailing arguments: for a kind of 2, a function with one parameter
  // passes and one with three fails. An unknown key gives NaN, which fails too.
  return typeof entry === 'function' && entry.length <= Number(kind);
}

test.each(Object.entries({ fr, en, es, de }))(
  '%s holds every entry its callers ask for',
  (_code, dictionary) => {
    const kinds: Record<string, number | string> = catalogKeys;

    // Sorting makes the order of entries irrelevant, while a missing key and a surplus key both
    // fail.
    expect(Object.keys(dictionary).sort()).toEqual(Object.keys(kinds).sort());
    // Comparing the misfits with an empty list makes a failure print the entries concerned.
    expect(Object.entries(dictionary).filter(([key, entry]) => !fits(entry, kinds[key]))).toEqual([]);
  },
);

/**
 * These lists are compared with sorted results, so they must stay in sort() order: capitals come
 * before small letters.
 */
const sameInSpanish = 'Color|Error|General|Host|Manual|No|Proxy SOCKS5|Terminal local|libres|libres /';
const sameInGerman =
  'Block|Details|Domain|Edition|Host|Name|Organisation|Registrar|Server|Status|System|Text|Updates|administrator|optional';

test.each([
  ['Spanish', es, sameInSpanish],
  ['German', de, sameInGerman],
])('no French or English text is left in %s', (_language, dictionary, same) => {
  const french: Record<string, unknown> = fr;
  const english: Record<string, unknown> = en;
  // What French and English share is a name, a symbol or an international word.
  const left = Object.entries(dictionary).filter(
    ([key, text]) =>
      typeof text === 'string' &&
      !text.includes('example.com') &&
      french[key] !== english[key] &&
      (text === french[key] || text === english[key]),
  );

  // The match is exact: a new leftover fails, and so does a listed word that is no longer left
  // over. The Set merges texts used by several keys.
  expect([...new Set(left.map(([, text]) => text))].sort()).toEqual(same.split('|'));
});

test('a switch of language reaches the next text, and an unknown code changes nothing', () => {
  expect(getLocale()).toBe('fr');
  expect(getTranslations()).toBe(fr);

  setLocale('es');
  // 'toString' is inherited by every plain object, so it shows that the lookup accepts own keys
  // alone; 'EN' shows that case matters.
  for (const unknown of ['it', '', 'EN', 'toString']) setLocale(unknown);

  expect(getLocale()).toBe('es');
  expect(t('errSessionNotFound')).toBe('Sesión no encontrada');
  // t returns the function itself for a message with parameters, hence the second call.
  expect(t('errMcpUnknownTool')('ls')).toBe('Herramienta desconocida: ls');
});
