/*
 * Checks how third-party agents are recognised and suggested, with real files and links in a
 * temporary home that is made anew for each test. No agent runs here: recognition goes by paths,
 * links and file identity, so empty files can stand for sockets.
 */
import { linkSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Machine } from '../machine.ts';
import { identifyThirdPartyAgent, suggestedAgents } from './known-agents.ts';

const onePassword = '/Library/Group Containers/2BUA8C4S2C.com.1password/t/agent.sock';

let machine: Machine;
beforeEach(() => {
  const home = mkdtempSync(join(tmpdir(), 'home-'));
  machine = { system: 'mac', isStoreBuild: false, home, processHome: home, username: 'me', env: {} };
});
afterEach(() => rmSync(machine.home, { recursive: true }));

function inHome(path: string): string {
  mkdirSync(dirname(join(machine.home, path)), { recursive: true });
  return join(machine.home, path);
}

/** Links that lead to the target in so many hops; gives the first. */
function linkTo(target: string, hops: number): string {
  // Built from the target outwards: with two hops, link 1 points to the target and link 2 to link
  // 1, which is returned.
  let path = target;
  for (let hop = 1; hop <= hops; hop += 1) {
    const link = inHome(`link-${hop}-of-${hops}`);
    symlinkSync(path, link);
    path = link;
  }
  return path;
}

test('recognises an agent by its socket, its links and, in the sandbox, by the file itself', () => {
  const socket = inHome(onePassword);
  const viaLink = { agentTiers: '1password', viaLienVers: '1password' };
  expect(identifyThirdPartyAgent(socket, machine)).toEqual({ agentTiers: '1password' });
  // Nothing exists at this path; its name alone is enough to recognise the agent.
  expect(identifyThirdPartyAgent(inHome('.1password/agent.sock'), machine)).toEqual(viaLink);
  expect(identifyThirdPartyAgent(linkTo(socket, 8), machine)).toEqual(viaLink);
  // The chain is followed for eight hops, so from the ninth link it ends at the first link, one
  // short of the socket.
  expect(identifyThirdPartyAgent(linkTo(socket, 9), machine)).toEqual({});
  expect(identifyThirdPartyAgent(socket, { ...machine, system: 'autre' })).toEqual({});

  writeFileSync(socket, '');
  const sameFile = inHome('same');
  // A hard link shares the inode but leaves no symbolic link to follow, so it is recognised by
  // file identity alone, which is compared in the store build.
  linkSync(socket, sameFile);
  expect(identifyThirdPartyAgent(sameFile, machine)).toEqual({});
  expect(identifyThirdPartyAgent(sameFile, { ...machine, isStoreBuild: true })).toEqual({
    agentTiers: '1password',
  });
});

test('suggests the agents that links name, else the system’s, else those that are there', () => {
  expect(suggestedAgents(machine)).toEqual([]);
  writeFileSync(inHome('.bitwarden-ssh-agent.sock'), '');
  expect(suggestedAgents(machine)).toEqual(['bitwarden']);
  const withSystem = { ...machine, env: { SSH_AUTH_SOCK: join(machine.home, '.gnupg/S.gpg-agent.ssh') } };
  // The system's variable wins over the file created above, although no socket exists at the path
  // it names.
  expect(suggestedAgents(withSystem)).toEqual(['gnupg']);
  // The link's target doesn't exist either, yet a link outranks the variable.
  symlinkSync(join(machine.home, onePassword), inHome('.1password/agent.sock'));
  expect(suggestedAgents(withSystem)).toEqual(['1password']);
});
