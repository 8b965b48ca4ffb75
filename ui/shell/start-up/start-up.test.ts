/*
 * Checks the reopening of the last sessions, the list that is saved meanwhile, and the choice
 * between the page's language and that of the settings. The real stores run against a replaced
 * api. Each settings update lands in one list, so the tests can tell what was written and also
 * that nothing was. Connections are answered by hand where their order matters.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { SettingsUpdate } from '../../../model/settings.ts';
import { LocaleStore } from '../locale/locale-store.ts';
import { ToastStore } from '../notifications/toast-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { LastSessions } from './last-sessions.ts';
import { restoreLastSessions } from './restore-last-sessions.ts';
import { startSettings } from './start-settings.ts';

const profiles = ['a', 'b', 'c', 'd', 'e'].map((id) => ({ id, name: id, type: 'ssh' }) as ProfileRecord);
const written: SettingsUpdate[] = [];
const connect = vi.fn();
const stored = new Map<string, string>();
let settings: unknown;

// The stores are shared by all tests of the file, so each test begins from their initial state.
beforeEach(() => {
  written.length = 0;
  stored.clear();
  connect.mockReset();
  SessionStore.setState(SessionStore.getInitialState(), true);
  ToastStore.getState().clear();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  vi.stubGlobal('api', {
    appLock: { isUnlocked: async () => ({ success: true, data: true }) },
    profile: { getAll: async () => ({ success: true, data: profiles }) },
    settings: {
      getAll: async () => settings,
      update: async (changes: SettingsUpdate) => written.push(changes),
    },
    ssh: { connect },
    usage: { errorShown: async () => ({ success: true }) },
  });
});

const connected = (sessionId: string) => ({ success: true, data: { sessionId, banner: '' } });

describe('the sessions of the last time', () => {
  test('open one after the other, and a window that closes meanwhile loses none', async () => {
    // Holds the answer to each connection open, so the test decides when a session is there.
    const answers = new Map<string, (answer: unknown) => void>();
    connect.mockImplementation(({ profileId }) => new Promise((answer) => answers.set(profileId, answer)));
    const lastSessions = new LastSessions();
    expect(await restoreLastSessions(['b', 'gone', 'a', 'c'], lastSessions)).toBe('started');
    // The list is the one that was just saved, so to follow it writes nothing new.
    const stopFollowing = lastSessions.follow({ mayBeLost: false });
    expect(written.at(-1)).toEqual({ lastSessions: ['b', 'gone', 'a', 'c'] });

    answers.get('b')?.(connected('1'));
    await vi.waitFor(() => expect(answers.has('a')).toBe(true));
    // "gone" has no profile: it was passed over without a connection, and "a" is the second call.
    expect(connect).toHaveBeenCalledTimes(2);
    // "b" now stands here as an open tab, the other two as still to be tried.
    expect(written.at(-1)).toEqual({ lastSessions: ['b', 'a', 'c'] });

    answers.get('a')?.({ success: false, error: 'unreachable' });
    await vi.waitFor(() => expect(answers.has('c')).toBe(true));
    // The attempt at "a" is over and left no tab, so its id is dropped.
    expect(written.at(-1)).toEqual({ lastSessions: ['b', 'c'] });
    stopFollowing();
  });

  test('stay as they are when they could not be read, until the user opens a tab', () => {
    // The empty list of this moment counts as already saved. Nothing is written until the list
    // differs from it.
    new LastSessions().follow({ mayBeLost: true });
    const { addSession } = SessionStore.getState();
    // A local terminal has no profile to reopen, so the list stays empty.
    addSession({ sessionId: '1', profileId: '', type: 'local', status: 'connected' });
    expect(written).toEqual([]);
    addSession({ sessionId: '2', profileId: 'a', type: 'ssh', status: 'connected' });
    // A second tab of the same profile doesn't change the list, which holds each id once; hence a
    // single write.
    addSession({ sessionId: '3', profileId: 'a', type: 'ssh', status: 'connected' });
    expect(written).toEqual([{ lastSessions: ['a'] }]);
  });

  test('that raise errors are told once when there are many', async () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    // Four connections that throw are one more than are left to tell of themselves.
    connect.mockRejectedValue(new Error('gone'));
    await restoreLastSessions(['a', 'b', 'c', 'd'], new LastSessions());
    // The answer comes before the sessions have been tried, so the message has to be waited for.
    await vi.waitFor(() => expect(ToastStore.getState().toasts).toHaveLength(1));
    expect(ToastStore.getState().toasts[0]?.message).toBe('a, b, c, d');
  });
});

// "saved" is the language written back to the settings, if any. It appears only where the page's
// own choice wins over a different one that the app supports.
test.each([
  { page: 'fr', settings: 'en', chosen: undefined, starts: 'en', saved: undefined },
  { page: 'fr', settings: 'en', chosen: true, starts: 'fr', saved: 'fr' },
  { page: 'de', settings: 'en', chosen: undefined, starts: 'de', saved: 'de' },
  { page: undefined, settings: 'es', chosen: undefined, starts: 'es', saved: undefined },
  { page: 'de', settings: 'xx', chosen: undefined, starts: 'de', saved: undefined },
])('page $page, settings $settings (chosen: $chosen): starts in $starts', async (example) => {
  LocaleStore.getState().setLocale((example.page as 'fr' | undefined) ?? 'en');
  // To set the locale stores it too; a page that never had a language must start without that
  // entry.
  if (!example.page) stored.clear();
  settings = { success: true, data: { language: example.settings, languageChosen: example.chosen } };
  await startSettings();
  expect(LocaleStore.getState().locale).toBe(example.starts);
  expect(written).toEqual(example.saved ? [{ language: example.saved }] : []);
});
