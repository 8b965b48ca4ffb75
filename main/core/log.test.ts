/*
 * Writes through the real logging functions into a temporary folder and inspects the resulting
 * file for masking, line breaks, size and permissions. The configured outputs are module state, so
 * each test sets its own and the clean-up clears them.
 */
import { chmodSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { configureLog, logDebug, logInfo, logWarn } from './log.ts';
import { openLogFile } from './log-outputs.ts';

let folder: string;
let path: string;

beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'log-'));
  // The logs subfolder doesn't exist yet; openLogFile has to create it.
  path = join(folder, 'logs', 'tolvix.log');
});

afterEach(() => {
  // Outputs are dropped before the folder goes, so nothing can write to a removed path.
  configureLog([]);
  rmSync(folder, { recursive: true });
});

test('no field that sounds like a secret reaches the file, however deep it lies', () => {
  configureLog([openLogFile(path)]);
  // Three fields should be masked, at different depths and in different letter case; the third
  // loses its whole nested record. agentKey shows that "key" alone isn't enough.
  const payload = {
    hasPassword: 'a-leak',
    attempts: [{ PrivateKeyPath: 'b-leak' }, { userSecretName: { nested: 'c-leak' } }],
    agentKey: 'kept',
  };
  logInfo('Connexion', payload);
  logDebug('Trop bavard pour le fichier');
  const written = readFileSync(path, 'utf8');
  expect(written).toContain('kept');
  expect(written).not.toMatch(/leak|bavard/);
  expect(written.match(/\*\*\*MASQUÉ\*\*\*/g)).toHaveLength(3);
  // Masking must work on a copy, since the caller goes on using its payload.
  expect(payload.attempts[0]).toEqual({ PrivateKeyPath: 'b-leak' });
});

test('a text with line breaks cannot forge a line', () => {
  configureLog([openLogFile(path)]);
  logWarn('Refus', { host: 'x\n2030-01-01 [error] forged' });
  expect(readFileSync(path, 'utf8').trimEnd().split('\n')).toHaveLength(1);
});

test('the file stays below its cap and is readable by its owner alone', () => {
  // This first opening creates the folder that the next line writes into.
  configureLog([openLogFile(path)]);
  writeFileSync(path, 'x'.repeat(900));
  chmodSync(path, 0o644);
  // Opening again is what narrows the existing file from 0o644 to 0o600.
  configureLog([openLogFile(path, 1_000)]);
  expect(statSync(path).mode & 0o777).toBe(0o600);
  // The detail alone has 100 characters, so 900 bytes plus this line exceed 1000 and the old
  // content moves away.
  logInfo('Une ligne de plus', { detail: 'y'.repeat(100) });
  expect(readFileSync(path, 'utf8')).toContain('Une ligne de plus');
  expect(statSync(path).size).toBeLessThan(1_000);
  expect(statSync(path).mode & 0o777).toBe(0o600);
});
