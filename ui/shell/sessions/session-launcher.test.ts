/*
 * Checks opening, reconnecting and closing sessions against the real stores, with `invoke` as the
 * only replaced end of the bridge. A test sets what `invoke` answers, runs the launcher, and then
 * looks at the tabs, the channels that were called and the toasts. The size asked for a remote
 * desktop is checked on its own.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { createApi, type SystemValues } from '../../../bridge/api.ts';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord, ProfileType } from '../../../model/profile.ts';
import { ToastStore } from '../notifications/toast-store.ts';
import { builtViews } from './built-views.ts';
import { computeRdpResolution } from './rdp-resolution.ts';
import { disconnectSession, openProfileSession, reconnectSshSession } from './session-launcher.ts';
import { SessionStore } from './session-store.ts';
import type { SessionTab } from './session-tab.ts';

/**
 * Its first argument is the channel, such as "ssh.connect", which `requests` collects in call
 * order.
 */
const invoke = vi.fn<(channel: string, request: unknown) => Promise<unknown>>();
const tabs = () => [...SessionStore.getState().sessions.values()];
const requests = () => invoke.mock.calls.map(([channel]) => channel);
const toastTypes = () => ToastStore.getState().toasts.map(({ type }) => type);

const profile = (type: ProfileType) =>
  ({ id: 'p', name: 'server', type, host: 'h', port: 22, username: 'u' }) as ProfileRecord;
const open = (type: ProfileType) => openProfileSession(profile(type), getTranslations());
/**
 * A refusal with `reparationAgent` is what leads to a repair tab instead of an error toast.
 */
const agentRefusal = { success: false, error: 'no key', reparationAgent: { cause: 'cles' } };

beforeEach(() => {
  vi.useFakeTimers();
  builtViews.agentRepairCard = true;
  // `true` replaces the whole state, so no tab of an earlier test remains.
  SessionStore.setState(SessionStore.getInitialState(), true);
  // `reconnectSshSession` finds the profile by its id in the store, so "p" must be there.
  SessionStore.getState().setProfiles([profile('ssh')]);
  ToastStore.getState().clear();
  // Success without data is enough for closing; a test that opens a session has to give its own
  // answer.
  invoke.mockReset().mockResolvedValue({ success: true });
  // The launcher reads `api` as a global, so the stub must be in place before a call.
  vi.stubGlobal('api', createApi({ invoke } as never, {} as SystemValues));
});

test('a connection that fails for the agent shows how to repair it, in one tab, and turns into the session', async () => {
  invoke.mockResolvedValue(agentRefusal);
  expect(await open('ssh')).toEqual({ issue: 'reparation' });
  // The second attempt must reuse the repair tab, which is why one tab is expected below.
  expect(await open('ssh')).toEqual({ issue: 'reparation' });
  expect(tabs()).toMatchObject([{ status: 'error', reparationAgent: { cause: 'cles' } }]);
  expect(toastTypes()).toEqual([]);

  const sessionId = tabs()[0]?.sessionId ?? '';
  // The answer repeats the tab's own id, as the connection is made again under it.
  invoke.mockResolvedValue({ success: true, data: { sessionId, banner: '', agent: 'Keys' } });
  expect(await reconnectSshSession(sessionId)).toBe(true);
  expect(invoke).toHaveBeenLastCalledWith(
    'ssh.connect',
    expect.objectContaining({ reuseSessionId: sessionId }),
  );
  expect(tabs()).toMatchObject([{ sessionId, status: 'connected', agentSignataire: 'Keys' }]);
  expect(tabs()[0]).not.toHaveProperty('reparationAgent');
});

describe('a remote desktop', () => {
  test('has its tab from the start, and is closed when the tab was', async () => {
    let answer: (result: unknown) => void = () => {};
    // Holds back just the first answer, so the tab can be closed while the connection is pending;
    // the later disconnect gets the default answer.
    invoke.mockImplementationOnce(() => new Promise((resolve) => (answer = resolve)));
    // Not awaited: the tab is added before the function first waits, so it can be checked at once.
    const opening = open('rdp');
    const [tab] = tabs();
    expect(tab).toMatchObject({ type: 'rdp', status: 'connecting' });
    SessionStore.getState().removeSession(tab?.sessionId ?? '');
    answer({ success: true, data: { sessionId: '', streamUrl: 'ws:', width: 1, height: 1 } });
    expect(await opening).toEqual({ issue: 'abandon' });
    // The late success is ended again, as its tab no longer exists.
    expect(requests()).toEqual(['rdp.connect', 'rdp.disconnect']);
    expect(toastTypes()).toEqual([]);
  });

  // A refusal comes as an answer and a broken call as a rejection, yet both must end with the same
  // result, no tab and one error toast.
  test.each([
    ['refused', () => Promise.resolve({ success: false, error: 'no' })],
    ['broken', () => Promise.reject(new Error('no'))],
  ])('that is %s leaves no tab', async (_how, answer) => {
    invoke.mockImplementationOnce(answer);
    expect(await open('vnc')).toEqual({ issue: 'echec', erreur: 'no' });
    expect(tabs()).toEqual([]);
    expect(toastTypes()).toEqual(['error']);
  });

  test('over VNC tells of its connection itself', async () => {
    invoke.mockResolvedValue({ success: true, data: { wsUrl: 'ws:', password: null, username: 'u' } });
    await open('vnc');
    // The status is still "connecting" after opening, because the view reports the connection
    // later.
    expect(tabs()).toMatchObject([{ status: 'connecting', vncStreamUrl: 'ws:', vncUsername: 'u' }]);
    expect(toastTypes()).toEqual([]);
  });
});

// An "sftp" tab without a protocol is closed over SSH, and "tools" has no connection to end.
test.each([
  [{ type: 'sftp', fileProtocol: 'ftps' }, ['ftp.disconnect']],
  [{ type: 'sftp' }, ['ssh.disconnect']],
  [{ type: 'local' }, ['terminal.kill']],
  [{ type: 'serial' }, ['serial.close']],
  [{ type: 'tools' }, []],
] as const)('closing %j asks for %j', async (fields, expected) => {
  await disconnectSession({ sessionId: 's', profileId: '', status: 'connected', ...fields } as SessionTab);
  expect(requests()).toEqual(expected);
});

// Spaces around the size are trimmed, but a capital X doesn't match, and 639 and 7681 lie just
// outside 640 to 7680. Those cases fall back to the screen: 2560 × 1440 at ratio 2 is 5120 × 2880,
// cut to 3840 × 2160.
test.each([
  ['1920x1080', 1920, 1080],
  [' 800x600 ', 800, 600],
  ['1920X1080', 3840, 2160],
  ['639x480', 3840, 2160],
  ['7681x4320', 3840, 2160],
  [undefined, 3840, 2160],
])('the resolution %s asks for %d × %d', (text, width, height) => {
  vi.stubGlobal('screen', { width: 2560, height: 1440 });
  vi.stubGlobal('devicePixelRatio', 2);
  expect(computeRdpResolution(text)).toEqual({ width, height });
});
