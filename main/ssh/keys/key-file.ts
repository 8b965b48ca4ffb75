import { readFile } from 'node:fs/promises';
import type { MacFeatures } from '../../../desktop/mac.ts';
import { logWarn } from '../../core/log.ts';

/** Reads a key file that the user chose; in the macOS store build its bookmark opens the way to it. */
export async function readKeyFile(
  path: string,
  bookmark: string | undefined,
  startAccessing: MacFeatures['startAccessing'],
): Promise<string> {
  const release = bookmark ? openBookmark(bookmark, startAccessing) : undefined;
  try {
    return await readFile(path, 'utf8');
  } finally {
    release?.();
  }
}

function openBookmark(
  bookmark: string,
  startAccessing: MacFeatures['startAccessing'],
): (() => void) | undefined {
  try {
    return startAccessing(bookmark);
  } catch {
    logWarn('Security-scoped bookmark invalide, tentative directe');
    return undefined;
  }
}
