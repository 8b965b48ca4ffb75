/*
 * Provides the two destinations of log entries, a size-limited file and the console, which share
 * one line format. The file's path is chosen per platform, its folder and permissions are prepared
 * on opening, and the size is checked before each write.
 */
import { appendFileSync, chmodSync, mkdirSync, renameSync, statSync } from 'node:fs';
import { homedir } from 'node:os';
import { dirname, join } from 'node:path';
import { inspect } from 'node:util';
import type { LogLevel, LogOutput } from './log.ts';
import { isMac, isWindows } from './platform.ts';

const sizeCap = 10 * 1024 * 1024;

/** One line for each call: `inspect` escapes the line breaks of a payload's texts. */
function formatLogLine(level: LogLevel, message: string, payload: unknown): string {
  // The empty text stands for no payload. A depth of null prints nested values at every level,
  // where inspect would stop after two.
  const details = payload === '' ? '' : ` ${inspect(payload, { depth: null, breakLength: Infinity })}`;
  return `${new Date().toISOString()} [${level}] ${message}${details}`;
}

export function logFilePath(app: { isPackaged: boolean; userDataDir: string }): string {
  if (isWindows) return join(app.isPackaged ? dirname(process.execPath) : process.cwd(), 'tolvix.log');
  if (isMac) return join(homedir(), 'Library', 'Logs', 'Tolvix', 'tolvix.log');
  return join(app.userDataDir, 'logs', 'tolvix.log');
}

/**
 * Mode 0o644 & 0o077 leaves 0o044, so a file that others can read is narrowed to 0o600.
 */
function prepareLogFile(path: string): void {
  try {
    mkdirSync(dirname(path), { recursive: true, mode: 0o700 });
    if (!isWindows && statSync(path).mode & 0o077) chmodSync(path, 0o600);
  } catch {
    // No file yet, or no place for one: the application does without.
  }
}

export function openLogFile(path: string, cap = sizeCap): LogOutput {
  prepareLogFile(path);
  return {
    level: isWindows ? 'debug' : 'info',
    write(level, message, payload) {
      // Cut in bytes, so that even one huge entry fits the cap. It also means that a missing file,
      // counted as size 0, never leads to the rename below.
      const line = Buffer.from(`${formatLogLine(level, message, payload)}\n`).subarray(0, cap);
      const size = statSync(path, { throwIfNoEntry: false })?.size ?? 0;
      // With a cap of 1000, a 900-byte file and a 150-byte line trigger the move. An earlier .old
      // file is replaced, so one previous file is kept.
      if (size + line.length > cap) renameSync(path, `${path}.old`);
      // The mode applies when the call creates the file, as it does after a move.
      appendFileSync(path, line, { mode: 0o600 });
    },
  };
}

export const consoleOutput: LogOutput = {
  level: 'debug',
  write(level, message, payload) {
    // Errors and warnings go to standard error, the rest to standard output.
    const print = level === 'error' || level === 'warn' ? console.error : console.log;
    print(formatLogLine(level, message, payload));
  },
};
