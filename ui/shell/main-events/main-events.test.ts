/*
 * Drives the page's event listeners through `createApi` and the stores, with a small port object
 * in place of the main process. `emit` calls the listener that the port keeps under an event name,
 * `invoke` answers requests, and `toasts` and `tabs` read the outcome from the stores. Time is
 * faked, so the tests step through the quiet period of file writes by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createApi, type SystemValues } from '../../../bridge/api.ts';
import { LocaleStore } from '../locale/locale-store.ts';
import { setAppLocked } from '../lock/app-lock-flag.ts';
import { ToastStore } from '../notifications/toast-store.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { listenToAssistantEvents } from './assistant-events.ts';
import { listenToOutsideRequests } from './outside-requests.ts';
import { listenToSessionEvents } from './session-events.ts';
import { together } from './subscriptions.ts';

/**
 * Keeps one listener per event name: a second subscription to the same event would replace the
 * first. Emitting an event that nobody listens to does nothing.
 */
const listeners = new Map<string, (...payload: unknown[]) => void>();
const emit = (event: string, ...payload: unknown[]) => listeners.get(event)?.(...payload);
const invoke = vi.fn();
const toasts = () => ToastStore.getState().toasts.map(({ title, message }) => ({ title, message }));
const tabs = () => [...SessionStore.getState().sessions.values()];

beforeEach(() => {
  vi.useFakeTimers();
  setAppLocked(false);
  ToastStore.getState().clear();
  // `true` replaces the whole state instead of merging, so no tab or profile of the previous test
  // remains.
  SessionStore.setState(SessionStore.getInitialState(), true);
  LocaleStore.setState({ locale: 'en' });
  invoke.mockReset().mockResolvedValue({ success: true });
  const port = {
    invoke,
    on(event: string, listener: (...payload: unknown[]) => void) {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  };
  // Must come before the listeners subscribe, because they read the global `api` when they are
  // called.
  vi.stubGlobal('api', createApi(port as never, {} as SystemValues));
  // Vitest runs a function returned from `beforeEach` after the test, so this ends all
  // subscriptions and drops a pending write report.
  return together(listenToSessionEvents(), listenToOutsideRequests(), listenToAssistantEvents());
});

test('a shell that ended by itself takes its tab along, a lost connection leaves it', () => {
  const { addSession } = SessionStore.getState();
  for (const sessionId of ['left', 'lost']) {
    addSession({ sessionId, profileId: '', type: 'ssh', status: 'connected' });
  }
  emit('sshStatus', { sessionId: 'left', status: 'disconnected', cleanExit: true });
  emit('sshStatus', { sessionId: 'lost', status: 'disconnected' });
  // A status for a session without a tab must not create one.
  emit('sshStatus', { sessionId: 'unknown', status: 'disconnected' });
  expect(tabs()).toMatchObject([{ sessionId: 'lost', status: 'disconnected' }]);
});

test('an ssh:// link connects the profile it fits, and otherwise asks for a new one', async () => {
  const profile = { host: 'example.org', port: 22, type: 'ssh' };
  const profiles = [
    { ...profile, id: 'root', username: 'root' },
    { ...profile, id: 'ada', username: 'ada' },
  ];
  // The link that starts the application comes before the page has read the profiles.
  invoke.mockImplementation(async (request) => ({
    success: true,
    data: request === 'profile.getAll' ? profiles : { sessionId: 'new', banner: '' },
  }));

  setAppLocked(true);
  emit('sshUrl', { host: 'example.org', port: 22, username: 'ada' });
  setAppLocked(false);
  // The link was dropped rather than queued: not even the profiles were asked for, and unlocking
  // doesn't bring it back.
  expect(invoke).not.toHaveBeenCalled();

  emit('sshUrl', { host: 'example.org', port: 22, username: 'ada' });
  // `root` stands first in the list and fits host and port, so only the comparison of user names
  // leads to `ada`.
  await vi.waitFor(() => expect(tabs()).toMatchObject([{ sessionId: 'new', profileId: 'ada' }]));
  expect(toasts()).toMatchObject([{ message: 'ada@example.org' }]);

  // No profile has port 2222, so the link ends in a toast and the dialog. The empty user name is
  // shown as `?`.
  emit('sshUrl', { host: 'example.org', port: 2222, username: '' });
  await vi.waitFor(() => expect(toasts()[1]?.message).toMatch(/^\?@example\.org:2222 \(/));
  expect(UiPrefsStore.getState().connectionDialogOpen).toBe(true);

  // A form that is being filled in stays.
  UiPrefsStore.getState().openConnectionDialog('ada');
  emit('sshUrl', { host: 'example.org', port: 2222, username: '' });
  await vi.waitFor(() => expect(toasts()).toHaveLength(3));
  expect(UiPrefsStore.getState().editingProfileId).toBe('ada');
});

test('a file that an AI client writes in pieces is told once', () => {
  const write = (remotePath: string) =>
    emit('mcpActivity', { tool: 'sftp_write_file_chunk', remotePath, bytes: 65_536 });
  // Each pause of 700 ms is shorter than the quiet period of 800 ms, so the timer doesn't run out
  // during 21 seconds of writing.
  for (let piece = 0; piece < 30; piece++) {
    write('/tmp/a');
    vi.advanceTimersByTime(700);
  }
  expect(toasts()).toEqual([]);
  // The new path reports `/tmp/a` at once, with 30 times 64 KB; `/tmp/b` has to wait out its own
  // 800 ms.
  write('/tmp/b');
  vi.advanceTimersByTime(800);
  expect(toasts().map(({ title }) => title)).toEqual([
    'The assistant wrote /tmp/a (1920 KB in 30 chunks)',
    'The assistant wrote /tmp/b (64 KB in 1 chunk)',
  ]);
});

test('the session of an AI client opens behind the active tab', () => {
  SessionStore.getState().addSession({
    sessionId: 'mine',
    profileId: '',
    type: 'local',
    status: 'connected',
  });
  emit('mcpSessionOpened', { sessionId: 'theirs', profileId: 'p', host: 'h', username: 'u' });
  expect(SessionStore.getState()).toMatchObject({ activeTabId: 'mine', tabOrder: ['mine', 'theirs'] });
  emit('mcpSessionClosed', { sessionId: 'theirs' });
  // The tab is gone by now, so the repetition must not add a second closing toast.
  emit('mcpSessionClosed', { sessionId: 'theirs' });
  expect(toasts().map(({ title }) => title)).toEqual([
    'Session opened by the assistant: u@h',
    'Session closed by the assistant: u@h',
  ]);
});
