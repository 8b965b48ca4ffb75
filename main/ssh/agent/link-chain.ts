import { readlinkSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { linkStatsOf } from '../file-stats.ts';

const maxHops = 8;

/** The path, then what each symbolic link leads to. */
export function agentLinkChain(path: string): string[] {
  const chain = [path];
  for (let hop = 0, current = path; hop < maxHops; hop += 1) {
    const target = readLink(current);
    if (target === undefined) break;
    current = resolve(dirname(current), target);
    chain.push(current);
  }
  return chain;
}

/** Where a symbolic link leads in the end; nothing for any other path. */
export function agentLinkTarget(path: string): string | undefined {
  return agentLinkChain(path).slice(1).at(-1);
}

export function isSocket(path: string): boolean {
  return linkStatsOf(path)?.isSocket() ?? false;
}

function readLink(path: string): string | undefined {
  try {
    return readlinkSync(path);
  } catch {
    return undefined;
  }
}
