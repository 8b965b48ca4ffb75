/** The host patterns of one section: at least one must match, and none that was written with "!". */
export interface HostCondition {
  motifs: string[];
  exclus: string[];
}

export const anyHost: HostCondition = { motifs: ['*'], exclus: [] };

/** Double quotes keep blanks together; a "#" at the start of a word begins a comment. */
export function tokeniseSshConfigValue(value: string): string[] {
  const words: string[] = [];
  let word: string | undefined;
  let quoted = false;
  for (const character of value) {
    if (character === '"') {
      quoted = !quoted;
      word ??= '';
    } else if (!quoted && /\s/.test(character)) {
      if (word !== undefined) words.push(word);
      word = undefined;
    } else if (!quoted && word === undefined && character === '#') {
      return words;
    } else {
      word = (word ?? '') + character;
    }
  }
  return word === undefined ? words : [...words, word];
}

export function hasWildcard(pattern: string): boolean {
  return /[*?]/.test(pattern);
}

/** "*" stands for any run of characters, "?" for one. */
export function matchSshConfigPattern(pattern: string, text: string): boolean {
  if (!hasWildcard(pattern)) return pattern === text;
  // Greedy, going back to the last "*" only: no pattern can make it slow.
  let at = 0;
  let star = -1;
  let starAt = 0;
  for (let index = 0; index < text.length; ) {
    if (pattern[at] === '*') {
      star = at++;
      starAt = index;
    } else if (pattern[at] === '?' || pattern[at] === text[index]) {
      at += 1;
      index += 1;
    } else if (star >= 0) {
      at = star + 1;
      index = ++starAt;
    } else return false;
  }
  return /^\**$/.test(pattern.slice(at));
}

export function conditionMatches({ motifs, exclus }: HostCondition, host: string): boolean {
  const matches = (pattern: string) => matchSshConfigPattern(pattern, host);
  return !exclus.some(matches) && motifs.some(matches);
}

/** Splits a line into its keyword, in lower case, and what follows; nothing for blanks and comments. */
export function readSshConfigLine(line: string): { keyword: string; value: string } | undefined {
  const match = /^([^\s=]+)\s*=?\s*(.*)$/.exec(line.trim());
  if (!match || line.trimStart().startsWith('#')) return undefined;
  return { keyword: (match[1] as string).toLowerCase(), value: match[2] as string };
}
