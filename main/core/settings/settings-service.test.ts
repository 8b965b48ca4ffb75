/*
 * Checks the settings service against real files in a temporary folder, along with the page's
 * update schema and the timing of the review prompt. Each test starts with an empty folder and a
 * fresh event list, and a listener collects the change notifications that the service sends.
 * Assertions on `stored()` read the file itself, so they catch a difference between what the
 * service holds and what it wrote.
 */
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { type SettingsRecord, settingsDefaults } from '../../../model/settings.ts';
import { type DataChangeEvent, onDataChanged } from '../change-notification.ts';
import { isReviewPromptDue } from '../system/review-prompt.ts';
import { SettingsUpdateSchema } from './settings-schema.ts';
import { SettingsService } from './settings-service.ts';

let folder: string;
let path: string;
let events: DataChangeEvent[];
let stopListening: () => void;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'settings-'));
  path = join(folder, 'settings.json');
  events = [];
  // Listening is registered on the module, not on a service instance: without the stop in
  // `afterEach`, listeners would pile up from test to test.
  stopListening = onDataChanged((event) => events.push(event));
});

afterEach(() => {
  stopListening();
  rmSync(folder, { recursive: true });
});

const stored = () => JSON.parse(readFileSync(path, 'utf8')) as Record<string, unknown>;

test('a file adds to the defaults, and keys that nobody knows survive a write', () => {
  writeFileSync(path, '{"theme":"light","fromTheFuture":1}');
  const settings = new SettingsService(path);
  expect(settings.getAll()).toMatchObject({ ...settingsDefaults, theme: 'light' });
  settings.update({ appLockHash: 'h', copyOnSelect: true });
  // Undefined puts the default back; this key ends up with no value, and JSON leaves it out of the
  // file.
  settings.update({ appLockHash: undefined });
  expect(stored()).toMatchObject({ theme: 'light', fromTheFuture: 1, copyOnSelect: true });
  expect(stored()).not.toHaveProperty('appLockHash');
});

test('listeners hear of the keys whose value changed, and of nothing else', () => {
  const settings = new SettingsService(path);
  // `copyOnSelect` already is false by default, so it is written but not announced. The second
  // update repeats the theme and adds no event.
  settings.update({ theme: 'light', copyOnSelect: false, sshAgentsApproved: ['a'] });
  settings.update({ theme: 'light' });
  expect(events).toEqual([{ source: 'reglages', cles: ['theme', 'sshAgentsApproved'] }]);
});

test('a failed write changes nothing', () => {
  const settings = new SettingsService(path);
  settings.update({ mcpPort: 2000 });
  events = [];
  // A folder under the temporary name makes the write fail. The event list was emptied just
  // before, so the first update's event doesn't count.
  mkdirSync(`${path}.tmp`);
  expect(() => settings.update({ mcpPort: 3000 })).toThrow();
  expect(() => settings.reset()).toThrow();
  expect(settings.getAll().mcpPort).toBe(2000);
  expect(stored().mcpPort).toBe(2000);
  expect(events).toEqual([]);
});

// The first document isn't JSON; the other two parse but aren't records.
test.each(['{"appLockHash":"h', '[]', 'null'])(
  'an unreadable file (%s) stays beside the new one',
  (damaged) => {
    writeFileSync(path, damaged);
    const settings = new SettingsService(path, () => 7);
    expect(settings.getAll()).toEqual(settingsDefaults);
    settings.update({ theme: 'light' });
    expect(stored().theme).toBe('light');
    expect(readdirSync(folder)).toHaveLength(2);
    expect(readFileSync(`${path}.unreadable-7`, 'utf8')).toBe(damaged);
  },
);

test('a reset keeps locks, tokens and counters', () => {
  const settings = new SettingsService(path);
  settings.update({
    appLockHash: 'h',
    mcpToken: 't',
    lastSessions: ['s'],
    sauvegardeDossier: '/b',
    theme: 'light',
  });
  settings.update({ mcpPort: 2000, mcpAllowConnect: true });
  const kept = { appLockHash: 'h', mcpToken: 't', lastSessions: ['s'] };
  expect(settings.reset()).toEqual({ ...settingsDefaults, ...kept });
  // The key is gone after the reset, so listeners can learn of it only because the names held
  // before are announced too.
  expect(events.at(-1)?.cles).toContain('sauvegardeDossier');
});

test.each([
  ['no file', undefined, 'de'],
  ['the default language', '{"language":"fr"}', 'de'],
  ['a language picked by the user', '{"language":"fr","languageChosen":true}', 'fr'],
  ['another language', '{"language":"es"}', 'es'],
])('on a German system, %s gives the right language', (_case, content, language) => {
  if (content) writeFileSync(path, content);
  const settings = new SettingsService(path);
  settings.seedSystemLanguage('de');
  expect(settings.getAll().language).toBe(language);
  expect(existsSync(path)).toBe(true);
});

test('the page changes its own settings within their limits', () => {
  // The second input pairs a valid theme with a key the page may not set: the whole update must be
  // refused, not just that key.
  const refused: unknown[] = [
    { mcpEnabled: true },
    { theme: 'light', mcpToken: 'x' },
    { terminalScrollback: 1.5 },
    { mcpPort: 80 },
    { theme: 'pink' },
    { lastSessions: Array(1001).fill('') },
    null,
  ];
  expect(refused.filter((input) => SettingsUpdateSchema.safeParse(input).success)).toEqual([]);
  expect(SettingsUpdateSchema.parse({ terminalFontSize: 13.5 })).toEqual({ terminalFontSize: 13.5 });
  expect(Object.keys(SettingsUpdateSchema.shape)).toHaveLength(44);
});

const day = 86_400_000;
const regular: SettingsRecord = {
  ...settingsDefaults,
  firstLaunchTimestamp: 1,
  successfulConnectionsCount: 3,
};

test.each<[boolean, string, number, Partial<SettingsRecord>]>([
  [false, 'two days after the first launch', 2, {}],
  [true, 'four days after it', 4, {}],
  [false, 'after an error today', 4, { lastErrorAt: 3.1 * day }],
  [false, 'after three prompts', 900, { reviewPromptShownCount: 3 }],
  [false, '13 days after "later"', 33, { reviewPromptStatus: 'later', reviewPromptLastDeferAt: 20 * day }],
  [true, '15 days after "later"', 35, { reviewPromptStatus: 'later', reviewPromptLastDeferAt: 20 * day }],
  [false, 'after a refusal', 900, { reviewPromptStatus: 'dismissed' }],
])('the review prompt is due: %s, %s', (due, _case, days, changes) => {
  // The first launch is at 1, so adding 1 makes the elapsed time a whole number of days. For
  // 'later', 33 - 20 = 13 days is too soon and 35 - 20 = 15 is enough.
  expect(isReviewPromptDue({ ...regular, ...changes }, days * day + 1)).toBe(due);
});
