import { join, sep } from 'node:path';

/** "~" at the start of a path stands for the home folder. */
export function expandHome(path: string, home: string): string {
  return /^~(?=[/\\]|$)/.test(path) ? join(home, path.slice(1)) : path;
}

/** A path below the home folder as users write it; others unchanged. */
export function displayHomePath(path: string, home: string): string {
  return path.startsWith(home + sep) ? `~${path.slice(home.length)}` : path;
}
