import { lstatSync, realpathSync, type Stats, statSync } from 'node:fs';

/** Nothing for what is missing, and for what the sandbox of macOS hides. */
export function statsOf(path: string): Stats | undefined {
  return attempt(() => statSync(path));
}

/** Of a symbolic link itself, not of what it leads to. */
export function linkStatsOf(path: string): Stats | undefined {
  return attempt(() => lstatSync(path));
}

export function resolveLinks(path: string): string {
  return attempt(() => realpathSync(path)) ?? path;
}

function attempt<Result>(look: () => Result): Result | undefined {
  try {
    return look();
  } catch {
    return undefined;
  }
}
