/*
 * Tests the configuration reader with a new temporary home folder for each test. The first test
 * compares its entries with what the installed `ssh` command makes of the same file, so it needs
 * that command; the others state their expected results directly. `write` fills the `.ssh` folder,
 * while `askOpenSsh` and `asOpenSshSays` bring the two sides into one shape.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Machine } from '../machine.ts';
import { findIdentityAgentRule } from './identity-agent-rules.ts';
import type { SshConfigEntry } from './ssh-config-entries.ts';
import { SshConfigReader } from './ssh-config-reader.ts';

let home: string;
let machine: Machine;
let reader: SshConfigReader;

beforeEach(() => {
  home = mkdtempSync(join(tmpdir(), 'ssh-config-'));
  // The fixed name `me` lets a test see when a profile falls back to the machine's user.
  machine = { system: 'mac', isStoreBuild: false, home, processHome: home, username: 'me', env: {} };
  reader = new SshConfigReader(machine);
});
afterEach(() => rmSync(home, { recursive: true }));

function write(files: Record<string, string>): void {
  for (const [name, text] of Object.entries(files)) {
    const path = join(home, '.ssh', name);
    mkdirSync(dirname(path), { recursive: true });
    // `$SSH` gives includes an absolute path. OpenSSH would look up relative ones in the real
    // user's `.ssh` folder, not in the temporary one.
    writeFileSync(path, text.replaceAll('$SSH', join(home, '.ssh')));
  }
}

/** What OpenSSH itself makes of the same file. */
function askOpenSsh(alias: string) {
  // `-G` prints the settings for the host and exits without connecting, and `-F` keeps the
  // system-wide configuration out of the result.
  const output = execFileSync('ssh', ['-G', '-F', join(home, '.ssh/config'), alias], { encoding: 'utf8' });
  const lines = output.split('\n').map((line) => line.split(' '));
  const all = (keyword: string) =>
    lines.filter(([name]) => name === keyword).map((line) => line.slice(1).join(' '));
  // An address to listen on is not read: tunnels listen on this computer only.
  const forwards = (keyword: string) => all(keyword).map((forward) => forward.replace(/^\S*:/, ''));
  return {
    hostname: all('hostname')[0],
    user: all('user')[0],
    port: Number(all('port')[0]),
    forwardAgent: all('forwardagent')[0] === 'yes',
    local: forwards('localforward'),
    remote: forwards('remoteforward'),
    dynamic: forwards('dynamicforward'),
  };
}

/**
 * OpenSSH prints defaults where an entry leaves a field unset, so they are filled in here: the
 * host name itself, port 22 and no agent forwarding.
 */
function asOpenSshSays(entry: SshConfigEntry, defaultUser: string | undefined) {
  return {
    hostname: entry.hostname ?? entry.host,
    user: entry.user ?? defaultUser,
    port: entry.port ?? 22,
    forwardAgent: entry.forwardAgent ?? false,
    local: (entry.localForwards ?? []).map((f) => `${f.localPort} [${f.remoteHost}]:${f.remotePort}`),
    remote: (entry.remoteForwards ?? []).map((f) => `${f.remotePort} [${f.localHost}]:${f.localPort}`),
    dynamic: entry.dynamicForward ? [`${entry.dynamicForward}`] : [],
  };
}

// Most directives here compete with another one. For `web-1`, port 2222 comes before the 3 of the
// included file and the 2200 of `Match all`, and the forward on 8080 appears twice but counts
// once. `web-old` is excluded from the first section, so its port is 2200.
test('agrees with OpenSSH on a tree with includes, patterns and negations', () => {
  write({
    config: `
      Include $SSH/config.d/*.conf $SSH/absent
      User=top
      Host web-* !web-old
        Port 2222
        HostName %h.example.com
        Include $SSH/common
        LocalForward 8080 localhost:80
      Host web-1 web-old "quoted" # a comment
        HostName real.example.com
        ForwardAgent yes
        LocalForward 8080 localhost:80
        LocalForward 127.0.0.1:8082 localhost:82
        LocalForward 8081 [::1]:81
      Host db
        Include $SSH/common
        DynamicForward localhost:1080
      Host db* !db
        Port 1
      Match all
        User everyone
        Port = 2200
      Host "w?b-2" plain%
        HostName 100%%.example.com
        HostName late.example.com`,
    'config.d/20.conf': 'Host db\n  Port 22\nHost *\n  RemoteForward 9000 localhost:90\n',
    'config.d/10.conf': 'Host db web-2\n  Port 5432\n',
    'config.d/.hidden.conf': 'Port 99',
    common: 'HostName shared.example.com\nRemoteForward 9001 localhost:91\nHost web-1\n  Port 3\n',
  });
  const { entrees } = reader.lireConfig();
  // Included names stand where their `Include` does: `10.conf` is read before `20.conf` and
  // supplies `db` and `web-2`, then `common` brings `web-1`. `w?b-2` is a pattern and gets no
  // entry.
  expect(entrees.map(({ host }) => host)).toEqual(['db', 'web-2', 'web-1', 'web-old', 'quoted', 'plain%']);
  const defaultUser = askOpenSsh('none').user;
  for (const entry of entrees) {
    // The name is put on both sides so that a failure shows which host differs.
    expect({ host: entry.host, ...asOpenSshSays(entry, defaultUser) }).toEqual({
      host: entry.host,
      ...askOpenSsh(entry.host),
    });
  }
});

// Inside `sub/a`, the path `sub/a` still means the one below `.ssh`, and since that file is open
// it isn't read again. Its include stands before `Host a`, which is why `b` comes first. `User
// nobody` goes with the skipped `Match`.
test('relative includes start in the base folder, loops end, and what can not be read is reported', () => {
  write({
    config: 'Include sub/a circle\nMatch host x\n  User nobody\nHost end\n',
    'sub/a': 'Include sub/a sub/b config\nHost a\n',
    'sub/b': 'Host b\n  User from-b\n',
  });
  const circle = join(home, '.ssh/circle');
  // A link to itself fails with a loop error rather than as a missing file, so it has to show up
  // in the report.
  symlinkSync(circle, circle);
  expect(reader.lireConfig()).toEqual({
    entrees: [{ host: 'b', user: 'from-b' }, { host: 'a' }, { host: 'end' }],
    inclusIllisibles: [circle],
    identityAgents: [],
    blocsMatch: 1,
  });
  // A main file that doesn't exist gives an empty result, not an error.
  expect(reader.lireConfig(join(home, 'absent'))).toEqual({
    entrees: [],
    inclusIllisibles: [],
    identityAgents: [],
    blocsMatch: 0,
  });
});

// `general` is set first, `later` is ignored as a second general key, and the last section
// replaces the key because it names the host.
test('a key file for one host beats one for many', () => {
  const entries = reader.parseConfig(`
    Host one
    Host *
      IdentityFile ~/.ssh/general
    Host *
      IdentityFile ~/.ssh/later
    Host one
      IdentityFile "~/my keys/../one key"`);
  expect(entries).toEqual([{ host: 'one', identityFile: join(home, 'one key') }]);
});

// In the fourth case an option follows `%h:%p` where the jump host is expected, so the command is
// kept whole and its port 2222 isn't lost.
test.each([
  ['ssh -q bastion nc %h %p', { proxyJump: 'bastion' }],
  ['ssh -W %h:%p me@jump', { proxyJump: 'me@jump' }],
  ['none', {}],
  ['ssh -W %h:%p -p 2222 jump', { proxyCommandNonRepris: 'ssh -W %h:%p -p 2222 jump' }],
  ['cloud tunnel %h', { proxyCommandNonRepris: 'cloud tunnel %h' }],
])('the proxy command "%s"', (command, expected) => {
  expect(reader.parseConfig(`Host a\n ProxyCommand ${command}`)).toEqual([{ host: 'a', ...expected }]);
});

// The upper-case `.PUB` still counts as a public key and leads to the agent. An agent value that
// can't be resolved is kept for display, while the private key decides the login. Port 70000 is
// out of range, so the profile gets 22.
test.each([
  ['IdentityAgent none\nForwardAgent yes', { authMethod: 'password' }],
  ['IdentityAgent ~/.1password/agent.sock', { authMethod: 'agent', sshAgent: '1password' }],
  ['IdentityAgent SSH_AUTH_SOCK\nIdentityFile /k.PUB', { authMethod: 'agent', sshAgent: 'system' }],
  ['IdentityAgent %u/x\nIdentityFile /k', { authMethod: 'privateKey', identityAgentInconnu: '%u/x' }],
  ['ForwardAgent yes\nPort 70000', { authMethod: 'agent', agentForward: true, port: 22, username: 'me' }],
])('makes a profile of %s', (directives, expected) => {
  const [candidate] = reader.toProfileData(reader.parseConfig(`Host a\n${directives}`));
  expect(candidate).toMatchObject({ name: 'a', host: 'a', group: 'Import SSH', ...expected });
  // `toMatchObject` ignores extra fields, so the absence of forwarding needs its own check, above
  // all for `IdentityAgent none` with `ForwardAgent yes`.
  if (!('agentForward' in expected)) expect(candidate).not.toHaveProperty('agentForward');
});

// `web.corp` meets `web.*` and the surrounding `*.corp`, and that rule is read before `Host *`.
// `web.home` fails the outer pattern and falls through to `none`.
test('finds the agent rule of a host, sections around an include included', () => {
  write({
    config: `Host *.corp !old.corp\n Include agents\nHost *\n IdentityAgent none`,
    agents: 'Host web.*\n IdentityAgent /run/web\n',
  });
  const rules = reader.lireIdentityAgents().identityAgents;
  expect(findIdentityAgentRule('web.corp', rules)).toEqual({ motif: 'web.*', valeur: '/run/web' });
  expect(findIdentityAgentRule('web.home', rules)).toEqual({ motif: '*', valeur: 'none' });
});
