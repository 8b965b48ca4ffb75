import { describe, expect, it, vi } from 'vitest';
import type { PagePort } from '../desktop/page-port.ts';
import { createApi, type SystemValues } from './api.ts';

const values: SystemValues = {
  isMas: false,
  isMac: false,
  isWindows: false,
  isLinux: true,
  platform: 'linux',
  systemVersion: '6.1',
  arch: 'x64',
  homeDir: '/home/ada',
};

function startPage() {
  const attached = new Map<string, Set<(...args: unknown[]) => void>>();
  const port = {
    invoke: vi.fn(async () => ({ success: true })),
    send: vi.fn(),
    pathForFile: () => '/tmp/a',
    on(channel: string, listener: (...args: unknown[]) => void) {
      // The set under a channel is made once and reused, so each detach function deletes from the
      // same set that `push` and `attachedTo` read. An emptied set stays in the map and counts as
      // 0.
      const listeners = attached.get(channel) ?? new Set();
      attached.set(channel, listeners.add(listener));
      return () => listeners.delete(listener);
    },
  } satisfies PagePort;
  const push = (channel: string, ...args: unknown[]) => {
    // Loops over a copy, so a listener that attaches or detaches during the push doesn't change
    // who this push calls.
    for (const listener of [...(attached.get(channel) ?? [])]) listener(...args);
  };
  return {
    api: createApi(port, values),
    port,
    push,
    // Counts listeners on the port, not subscribers of the api: two subscriptions behind one
    // multiplexer give 1.
    attachedTo: (name: string) => attached.get(name)?.size ?? 0,
  };
}

describe('requests', () => {
  it('cross with the arguments as given, but for the members that pack them', async () => {
    const { api, port } = startPage();
    await api.profile.update('id', { group: undefined });
    await api.knownHosts.remove('example.org', 22);
    await api.vncKnownServers.remove('example.org', 5900);
    await api.profile.setMcpAllowed([{ id: 'a', allowed: true }]);
    await api.profile.moveFolder('a/b', null);
    await api.tools.ping('run', 'example.org');
    await api.ai.cancel('run');
    // A shared member crosses on the channel it names itself, here that of `importExport`, and not
    // on `ssh.parseConfig`.
    await api.ssh.parseConfig();
    api.ssh.input('s', 'ls\r');
    // The strict comparison tells a key set to undefined from an absent one, so `group`, `port`
    // and `securityType` must be present even without a value.
    expect(port.invoke.mock.calls).toStrictEqual([
      ['profile.update', 'id', { group: undefined }],
      ['knownHosts.remove', { host: 'example.org', port: 22 }],
      ['vncKnownServers.remove', { host: 'example.org', port: 5900, securityType: undefined }],
      ['profile.setMcpAllowed', { updates: [{ id: 'a', allowed: true }] }],
      ['profile.moveFolder', { from: 'a/b', to: null }],
      ['tools.ping', { requestId: 'run', hostname: 'example.org', port: undefined }],
      ['ai.cancel', { requestId: 'run' }],
      ['importExport.parseSSHConfig'],
    ]);
    expect(port.send.mock.calls).toEqual([['ssh.input', 's', 'ls\r']]);
  });
});

describe('subscriptions', () => {
  it('reach every session first, then the one that the event names', () => {
    const { api, push } = startPage();
    const heard: unknown[][] = [];
    api.ssh.onSessionData('a', (chunk) => heard.push(['a', chunk]));
    api.ssh.onSessionData('b', (chunk) => heard.push(['b', chunk]));
    // Subscribed last but heard first, because delivery serves the listeners of every session
    // before those of one.
    api.ssh.onData((id, chunk) => heard.push(['all', id, chunk]));
    api.ssh.onSessionStatus('a', (event) => heard.push([event]));
    const bytes = new Uint8Array([1]);
    push('sshOutput', 'a', bytes);
    // An id that isn't a string matches no session, so only the `onData` listener hears this
    // chunk.
    push('sshOutput', undefined, bytes);
    const status = { sessionId: 'a', status: 'disconnected' };
    push('sshStatus', status);
    expect(heard).toEqual([['all', 'a', bytes], ['a', bytes], ['all', undefined, bytes], [status]]);
  });

  it('keep one real listener while anybody listens, and count each subscription', () => {
    const { api, push, attachedTo } = startPage();
    const listener = vi.fn();
    const first = api.ssh.onSessionData('a', listener);
    // The same function subscribed twice makes two registrations, hence two calls for one push
    // through one real listener.
    const second = api.ssh.onSessionData('a', listener);
    push('sshOutput', 'a', new Uint8Array());
    expect([listener.mock.calls.length, attachedTo('sshOutput')]).toEqual([2, 1]);
    first();
    // The repeated call finds its registration gone and must not take away the second one: the
    // next push brings the count from 2 to 3.
    first();
    push('sshOutput', 'a', new Uint8Array());
    expect([listener.mock.calls.length, attachedTo('sshOutput')]).toEqual([3, 1]);
    second();
    expect(attachedTo('sshOutput')).toBe(0);
    api.ssh.onSessionData('a', listener);
    // A spent unsubscribe function must not touch the later subscription for the same key, so the
    // last push still counts as the fourth call.
    first();
    push('sshOutput', 'a', new Uint8Array());
    expect(listener).toHaveBeenCalledTimes(4);
  });

  it('end at once, also for the event that is being told', () => {
    const { api, push } = startPage();
    const heard = vi.fn();
    // `stop` is read only when the event arrives, after the next line has set it. This listener
    // runs first because sets keep insertion order.
    api.ssh.onData(() => stop());
    const stop = api.ssh.onData(heard);
    push('sshOutput', 'a', new Uint8Array());
    expect(heard).not.toHaveBeenCalled();
  });

  it('go on past a listener that throws, whose error surfaces afterwards', async () => {
    const { api, push } = startPage();
    // Holds the rethrowing callback back, so the error doesn't go uncaught in the test run and can
    // be checked below by calling it.
    const surfaced = vi.spyOn(globalThis, 'queueMicrotask').mockImplementation(() => {});
    const heard = vi.fn();
    api.sftp.onTransferProgress(() => {
      throw new Error('broken view');
    });
    api.sftp.onTransferProgress(heard);
    push('transferProgress', { transferId: 't' });
    expect(heard).toHaveBeenCalledOnce();
    expect(surfaced.mock.calls[0]?.[0]).toThrow('broken view');
    surfaced.mockRestore();
  });

  it('spread the records that listeners get in pieces', () => {
    const { api, push } = startPage();
    const heard: unknown[][] = [];
    api.vnc.onStatus((...args) => heard.push(args));
    // `toolOutput` is routed directly and `vncStatus` through a multiplexer, so both ways of
    // spreading are covered.
    api.tools.onOutput((...args) => heard.push(args));
    push('vncStatus', { sessionId: 'v', status: 'error', message: 'refused' });
    push('toolOutput', { requestId: 'r', line: 'pong' });
    expect(heard).toEqual([
      ['v', 'error', 'refused'],
      ['r', 'pong'],
    ]);
  });
});
