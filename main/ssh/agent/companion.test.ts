/*
 * Runs `Companion` against real sockets in a temporary folder, with small servers playing the
 * helper. The machine is described as a Mac whose environment forces the companion and points it
 * at that folder, so the real helper's socket is left alone. The tests cover the line exchange,
 * how failures are told apart, the retry, the reported status, and the choice of paths that take
 * this route.
 */
import { spawnSync } from 'node:child_process';
import { mkdtemp, rm } from 'node:fs/promises';
import { createServer, type Server, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Machine } from '../machine.ts';
import { listAgentIdentities } from './agent-identities.ts';
import { Companion, versionAtLeast } from './companion.ts';

let folder: string;
let machine: Machine;
const servers: Server[] = [];

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'companion-'));
  machine = {
    system: 'mac',
    isStoreBuild: false,
    home: '/Users/u',
    processHome: '/Users/u',
    username: 'u',
    env: { TOLVIX_FORCER_COMPAGNON: '1', TOLVIX_AGENT_DOSSIER: folder },
  };
});
afterEach(async () => {
  // `splice(0)` empties the list while handing over its servers, so none is closed again after a
  // later test.
  for (const server of servers.splice(0)) server.close();
  await rm(folder, { recursive: true });
});

/** A helper that answers its line as told; returns the lines that it got. */
function startHelper(answer: (socket: Socket, line: string) => void): Promise<string[]> {
  const lines: string[] = [];
  const server = createServer((socket) => {
    // A client that drops the connection may cause an error here; without a listener it would be
    // thrown and end the run.
    socket.on('error', () => {});
    socket.once('data', (chunk) => {
      lines.push(chunk.toString());
      answer(socket, chunk.toString());
    });
  });
  servers.push(server);
  return new Promise((resolve) => server.listen(join(folder, 'agent.sock'), () => resolve(lines)));
}

/**
 * Length 5, then message 12 (the identities answer) with a count of 0 keys.
 */
const emptyIdentities = Buffer.from([0, 0, 0, 5, 12, 0, 0, 0, 0]);

test('carries the bytes of an agent, those behind the answer included', async () => {
  const lines = await startHelper((socket) => {
    // Line and answer go out in one write, so the bytes behind the line may arrive with it and
    // must be given back to the stream. The `\r` must be dropped too.
    socket.write(Buffer.concat([Buffer.from('OK\r\n'), emptyIdentities]));
  });
  expect(await listAgentIdentities(new Companion(machine), '/tmp/agent')).toEqual([]);
  expect(lines).toEqual(['TOLVIX-AGENT/1 CONNECT /tmp/agent\n']);
});

test.each([
  ['its refusal', 'ERR NOT_OWNER\n', 'NOT_OWNER'],
  ['an unknown answer', 'HELLO\n', 'EPROTO'],
  ['an endless line', 'x'.repeat(2_048), 'EPROTO'],
])('reports %s', async (_case, answer, code) => {
  await startHelper((socket) => socket.write(answer));
  const connecting = new Companion(machine).connectAgent('/tmp/agent');
  await expect(connecting).rejects.toMatchObject({ code, viaCompagnon: true });
});

test('a path with a line feed is never sent', async () => {
  const lines = await startHelper((socket) => socket.write('OK\n'));
  const connecting = new Companion(machine).connectAgent('/tmp/a\nb');
  await expect(connecting).rejects.toMatchObject({ code: 'BAD_REQUEST' });
  // The empty list shows that the path was refused before anything was sent.
  expect(lines).toEqual([]);
});

test('tells a missing, a stopped and a silent helper apart', async () => {
  const companion = new Companion(machine);
  await expect(companion.companionRequest('x', 100)).rejects.toMatchObject({ causeCompagnon: 'absent' });

  // A killed helper leaves its socket behind.
  const path = join(folder, 'agent.sock');
  // SIGKILL leaves the child no chance to remove its socket file, so a later connection is refused
  // instead of finding no file.
  const helper =
    "require('net').createServer().listen(process.argv[1], () => process.kill(process.pid, 'SIGKILL'))";
  spawnSync(process.execPath, ['-e', helper, path]);
  // 100 ms is less than the delay before a retry, so the first refusal is final.
  await expect(companion.companionRequest('x', 100)).rejects.toMatchObject({ causeCompagnon: 'arrete' });
  expect(await companion.probeCompanion()).toEqual({ compile: true, installe: true, actif: false });

  // With 2,000 ms there is room for the retry: the first try meets the dead socket, and a live
  // helper takes its place during the pause.
  const waiting = companion.companionRequest('x', 2_000);
  await rm(path);
  await startHelper((socket) => socket.write('late\n'));
  expect(await waiting).toMatchObject({ ligne: 'late' });

  for (const server of servers.splice(0)) server.close();
  await startHelper(() => {});
  await expect(companion.companionRequest('x', 100)).rejects.toMatchObject({ causeCompagnon: 'muet' });
});

test.each([
  ['OK', { actif: true, aMettreAJour: true, majDisponible: true }],
  ['OK 1.0.1', { actif: true, version: '1.0.1', seMetAJour: true }],
  ['OK 1.0.1.0.0', { actif: true, version: '1.0.1.0.0', aMettreAJour: true, majDisponible: true }],
  ['NO', { actif: false }],
])('a helper that answers %s', async (answer, status) => {
  await startHelper((socket) => socket.write(`${answer}\n`));
  // Five parts do not fit the version form, so `1.0.1.0.0` is shown but counts as outdated, just
  // like a helper that names no version.
  expect(await new Companion(machine).probeCompanion()).toEqual({ compile: true, installe: true, ...status });
});

test('is used for sockets outside the reach of the sandbox only', () => {
  const sandboxed = { ...machine, processHome: '/Users/u/Library/Containers/tolvix/Data' };
  const routed = [
    '/Users/u/.1password/agent.sock',
    '/var/run/agent.sock',
    '/Users/u/Library/Containers/tolvix/Data/agent.sock',
    '/Users/u/Library/Containers/tolvix/Database/agent.sock',
  ].map((path) => new Companion(sandboxed).routesThroughCompanion(path));
  // In order: outside the container, under `/var/run`, inside the container, and in a folder whose
  // name merely begins like the container's.
  expect(routed).toEqual([true, false, false, true]);
  expect(new Companion({ ...machine, system: 'autre' }).routesThroughCompanion('/tmp/agent')).toBe(false);
});

test('compares versions part by part', () => {
  const versions = ['1.0.1', '1.0.1.0', '1.0.10', '1.1', '1.0', '1.0.0.9', '1.0.x', ''];
  // The first four are 1.0.1 or later. `1.0.x` and the empty string have no valid form and never
  // qualify.
  expect(versions.filter((version) => versionAtLeast(version, '1.0.1'))).toEqual(versions.slice(0, 4));
});
