/*
 * Works out what each named host gets from the parsed sections. Patterns without wildcards supply
 * the host names, and for each name the matching sections are walked in reading order to fill one
 * entry. Forwards from several sections add up, whereas for other keywords the earlier value
 * generally wins. Ports and forwards that can't be parsed leave their field unset.
 */
import { resolve } from 'node:path';
import type { LocalForward, RemoteForward } from '../../../model/profile.ts';
import { expandHome } from './home-path.ts';
import { blockMatches, type SshConfigBlock } from './ssh-config-blocks.ts';
import { hasWildcard, tokeniseSshConfigValue } from './ssh-config-syntax.ts';

/** One host of the configuration with what its sections give it. */
export interface SshConfigEntry {
  /** The name under which the configuration knows the host. */
  host: string;
  hostname?: string;
  user?: string;
  port?: number;
  identityFile?: string;
  /** May hold several hops, separated by commas. */
  proxyJump?: string;
  /** A proxy command that names no jump host. */
  proxyCommandNonRepris?: string;
  forwardAgent?: boolean;
  identityAgent?: string;
  localForwards?: LocalForward[];
  remoteForwards?: RemoteForward[];
  dynamicForward?: number;
}

const accumulating = ['localforward', 'remoteforward'];

export function resolveSshConfigEntries(blocks: readonly SshConfigBlock[], home: string): SshConfigEntry[] {
  // The set drops repeated names and keeps the order of first appearance. Excluded names alone
  // don't create an entry.
  const aliases = new Set(blocks.flatMap(({ motifs }) => motifs).filter((motif) => !hasWildcard(motif)));
  return [...aliases].map((alias) => resolveEntry(alias, blocks, home));
}

/** The first value of a keyword wins, except that a key file named for this host beats one for many. */
function resolveEntry(host: string, blocks: readonly SshConfigBlock[], home: string): SshConfigEntry {
  const entry: SshConfigEntry = { host };
  const taken = new Set<string>();
  for (const block of blocks) {
    if (!blockMatches(block, host)) continue;
    // One wildcard among the patterns is enough: `Host one db*` counts as a section for many
    // hosts.
    const isForMany = block.motifs.some(hasWildcard);
    for (const { keyword, value } of block.directives) {
      if (taken.has(keyword) && !accumulating.includes(keyword)) continue;
      if (keyword === 'identityfile' && isForMany && entry.identityFile) continue;
      // A key file from a section for many hosts isn't marked as taken, so a later one for this
      // host can still replace it. The check above keeps a second general one from doing the same.
      if (keyword !== 'identityfile' || !isForMany) taken.add(keyword);
      applyDirective(entry, keyword, value, home);
    }
  }
  return entry;
}

function applyDirective(entry: SshConfigEntry, keyword: string, value: string, home: string): void {
  const [word = ''] = tokeniseSshConfigValue(value);
  switch (keyword) {
    case 'hostname':
      // Both tokens are replaced in a single pass, so `%%h` ends as the literal `%h` and isn't
      // expanded again; `100%%.example.com` becomes `100%.example.com`.
      entry.hostname = word.replace(/%[%h]/g, (token) => (token === '%h' ? entry.host : '%'));
      break;
    case 'user':
      entry.user = word;
      break;
    case 'port':
      setPort(entry, 'port', word);
      break;
    case 'identityfile':
      // A relative path starts at the home folder, and `..` is folded: `~/my keys/../one key`
      // becomes `one key` directly below it.
      entry.identityFile = resolve(home, expandHome(word, home));
      break;
    case 'proxyjump':
      entry.proxyJump = word;
      break;
    case 'proxycommand':
      applyProxyCommand(entry, word, value);
      break;
    case 'forwardagent':
      entry.forwardAgent = word.toLowerCase() === 'yes';
      break;
    case 'identityagent':
      if (word) entry.identityAgent = word;
      break;
    case 'localforward': {
      const forward = parseForward(value);
      if (!forward) break;
      const { source, host, port } = forward;
      entry.localForwards = withForward(entry.localForwards, {
        localPort: source,
        remoteHost: host,
        remotePort: port,
      });
      break;
    }
    case 'remoteforward': {
      const forward = parseForward(value);
      if (!forward) break;
      const { source, host, port } = forward;
      entry.remoteForwards = withForward(entry.remoteForwards, {
        remotePort: source,
        localHost: host,
        localPort: port,
      });
      break;
    }
    case 'dynamicforward':
      // Drops an address to listen on: `localhost:1080` gives port 1080, as does a plain `1080`.
      setPort(entry, 'dynamicForward', word.split(':').at(-1));
      break;
  }
}

function setPort(entry: SshConfigEntry, field: 'port' | 'dynamicForward', text: string | undefined): void {
  const port = readInteger(text);
  // Port 70000 leaves the field unset instead of failing the whole entry.
  if (port !== undefined && port >= 1 && port <= 65_535) entry[field] = port;
}

/** The two usual ways to write a jump host as a command. */
const jumpCommands = [/-W\s+%h:%p\s+([^\s-]\S*)/, /\bssh\s+(?:-\S+\s+)*([^\s-]\S*)\s+nc\s+%h\s+%p/];

function applyProxyCommand(entry: SshConfigEntry, word: string, command: string): void {
  // `none` states that there is no proxy, and a jump host that is already set isn't overridden by
  // a command.
  if (word.toLowerCase() === 'none' || entry.proxyJump) return;
  // Works on the whole command, not on its first word: `ssh -W %h:%p me@jump` yields `me@jump`.
  // Any other form is kept as text.
  const jump = jumpCommands.map((form) => form.exec(command)?.[1]).find(Boolean);
  if (jump) entry.proxyJump = jump;
  else entry.proxyCommandNonRepris = command;
}

function parseForward(value: string): { source: number; host: string; port: number } | undefined {
  const [from, to] = tokeniseSshConfigValue(value);
  const destination = to?.split(':') ?? [];
  if (destination.length < 2) return undefined;
  const source = readInteger(from?.split(':').at(-1));
  // `pop` removes the port and leaves the address: `[::1]:81` splits into four parts, 81 comes
  // off, and joining the rest restores `[::1]`.
  const port = readInteger(destination.pop());
  if (source === undefined || port === undefined) return undefined;
  // The brackets belong to the notation, not to the address.
  const host = destination.join(':').replace(/^\[(.*)\]$/, '$1');
  return { source, host: host || 'localhost', port };
}

function readInteger(text: string | undefined): number | undefined {
  // The digit test comes first because `Number` alone would also accept forms such as `1e3` or
  // `0x50`.
  return text && /^\d+$/.test(text) ? Number(text) : undefined;
}

/** One forward may come from several sections of the file, but can be opened only once. */
function withForward<Forward extends object>(forwards: Forward[] = [], forward: Forward): Forward[] {
  // Comparing the JSON text works because forwards of one kind are built with their keys in the
  // same order.
  const isKnown = forwards.some((known) => JSON.stringify(known) === JSON.stringify(forward));
  return isKnown ? forwards : [...forwards, forward];
}
