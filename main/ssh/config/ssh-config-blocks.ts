/*
 * Parses SSH configuration text into a flat list of sections, each with its host patterns, the
 * conditions around it and its directives. `readText` walks the lines and `include` calls it again
 * for the files that an `Include` names, so both add to the same lists and counter. The order of
 * the sections carries meaning, because those who look up a host generally let the earlier value
 * win.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, dirname, isAbsolute, join } from 'node:path';
import { logWarn } from '../../core/log.ts';
import { expandHome } from './home-path.ts';
import {
  anyHost,
  conditionMatches,
  type HostCondition,
  hasWildcard,
  matchSshConfigPattern,
  readSshConfigLine,
  tokeniseSshConfigValue,
} from './ssh-config-syntax.ts';

export interface SshConfigBlock extends HostCondition {
  /** Conditions of the sections that this one lies in through `Include`. */
  englobants: HostCondition[];
  directives: { keyword: string; value: string }[];
}

export interface SshConfigBlocks {
  blocks: SshConfigBlock[];
  /** Included files and patterns that couldn't be read. */
  inclusIllisibles: string[];
  /** `Match` sections that were skipped. */
  blocsMatch: number;
}

export interface SshConfigSource {
  text: string;
  /** The file that the text comes from, so that it doesn't include itself. */
  file?: string | undefined;
  /** Where relative `Include` paths start, whatever file they stand in. */
  baseFolder: string;
  home: string;
}

type Section = Pick<SshConfigBlock, 'motifs' | 'exclus' | 'englobants'>;

/**
 * The list of open files starts with the main one, so files can be nested eight levels below it;
 * deeper includes are skipped without a report.
 */
const maxIncludeDepth = 8;

/**
 * With `Host web.*` in a file included under `Host *.corp`, `web.corp` meets both conditions,
 * while `web.home` fails the outer one.
 */
export function blockMatches(block: Section, host: string): boolean {
  return [block, ...block.englobants].every((condition) => conditionMatches(condition, host));
}

/** The sections of a configuration in reading order, those of included files in their place. */
export function readSshConfigBlocks({ text, file, baseFolder, home }: SshConfigSource): SshConfigBlocks {
  const blocks: SshConfigBlock[] = [];
  const inclusIllisibles: string[] = [];
  let blocsMatch = 0;
  // One file can serve several sections, but reading it twice for the same one adds nothing.
  const readForSection = new Set<string>();

  function readText(content: string, context: Section, openFiles: readonly string[]): void {
    let current: SshConfigBlock | undefined;
    const begin = (section: Section) => {
      current = { ...section, directives: [] };
      blocks.push(current);
    };
    // Sections opened by this text must also satisfy the one that included it, so its condition
    // joins those already around it.
    const englobants = [...context.englobants, { motifs: context.motifs, exclus: context.exclus }];
    // Directives before the first `Host` of an included file belong to the section that holds the
    // `Include`.
    begin(context);
    for (const line of content.split(/\r?\n/)) {
      const directive = readSshConfigLine(line);
      if (!directive) continue;
      const { keyword, value } = directive;
      const words = tokeniseSshConfigValue(value);
      if (keyword === 'host') {
        current = undefined;
        if (words.length > 0) begin({ ...readCondition(words), englobants });
      } else if (keyword === 'match') {
        // While `current` is undefined, directives and includes are passed over, so nothing from a
        // skipped `Match` leaks into the section before it.
        current = undefined;
        if (words.length === 1 && words[0]?.toLowerCase() === 'all') begin({ ...anyHost, englobants });
        else blocsMatch += 1;
      } else if (keyword === 'include' && current) {
        const { motifs, exclus, englobants: around } = current;
        const section = { motifs, exclus, englobants: around };
        for (const path of words) include(path, section, openFiles);
        // Opens a second section with the same condition, so that directives after the `Include`
        // rank behind the included ones. `Host a`, `Port 1`, `Include x`, `User u` gives a section
        // with the port, then those of `x`, then one with the user.
        begin(section);
      } else if (words.length > 0) {
        current?.directives.push(directive);
      }
    }
  }

  function include(path: string, section: Section, openFiles: readonly string[]): void {
    if (openFiles.length > maxIncludeDepth) return;
    const expanded = expandHome(path, home);
    const pattern = isAbsolute(expanded) ? expanded : join(baseFolder, expanded);
    for (const included of expandSshConfigGlob(pattern, inclusIllisibles)) {
      // The key joins path and section, so a file included under both `Host a` and `Host b` is
      // read for each of them.
      const reading = JSON.stringify([included, section]);
      if (openFiles.includes(included) || readForSection.has(reading)) continue;
      readForSection.add(reading);
      let content: string;
      try {
        content = readFileSync(included, 'utf8');
      } catch {
        logWarn('SSH config : inclusion illisible', { fichier: included });
        inclusIllisibles.push(included);
        continue;
      }
      readText(content, section, [...openFiles, included]);
    }
  }

  readText(text, { ...anyHost, englobants: [] }, [file ?? '']);
  return { blocks, inclusIllisibles, blocsMatch };
}

/**
 * `web-* !web-old` gives the patterns `web-*` and the exclusions `web-old`, without the
 * exclamation mark.
 */
function readCondition(words: string[]): HostCondition {
  return {
    motifs: words.filter((word) => !word.startsWith('!')),
    exclus: words.filter((word) => word.startsWith('!')).map((word) => word.slice(1)),
  };
}

/** The regular files that a path stands for, sorted. Only its last part may hold wildcards. */
export function expandSshConfigGlob(pattern: string, unreadable: string[]): string[] {
  const isFile = (path: string) => attempt(() => statSync(path).isFile(), false, path, unreadable);
  if (!hasWildcard(pattern)) return isFile(pattern) ? [pattern] : [];
  const folder = dirname(pattern);
  const wanted = basename(pattern);
  if (hasWildcard(folder)) return [];
  return attempt(() => readdirSync(folder), [], pattern, unreadable)
    .filter((name) => wanted.startsWith('.') || !name.startsWith('.'))
    .filter((name) => matchSshConfigPattern(wanted, name))
    .map((name) => join(folder, name))
    .filter(isFile)
    .sort();
}

function attempt<Result>(read: () => Result, otherwise: Result, path: string, unreadable: string[]): Result {
  try {
    return read();
  } catch (error) {
    const { code } = error as NodeJS.ErrnoException;
    // A path that doesn't exist is no failure, as an `Include` may name optional files; other
    // errors, such as denied access or a link loop, are recorded.
    if (code !== 'ENOENT' && code !== 'ENOTDIR') unreadable.push(path);
    return otherwise;
  }
}
