import { closeSync, fchmodSync, fsyncSync, openSync, renameSync, rmSync, writeFileSync } from 'node:fs';

/**
 * Puts `content` in place of the file, readable by its owner alone. A crash or a full disk leaves either
 * the old file or the new one, never a part of it.
 */
export function writeFileWhole(
  path: string,
  content: string | Uint8Array,
  temporaryPath = `${path}.tmp`,
): void {
  try {
    const file = openSync(temporaryPath, 'w', 0o600);
    try {
      // A file left over by a crash keeps the permissions that it had.
      fchmodSync(file, 0o600);
      writeFileSync(file, content);
      fsyncSync(file);
    } finally {
      closeSync(file);
    }
    renameSync(temporaryPath, path);
  } catch (error) {
    removeQuietly(temporaryPath);
    throw error;
  }
}

function removeQuietly(path: string): void {
  try {
    rmSync(path, { force: true });
  } catch {
    // What failed before is the news.
  }
}
