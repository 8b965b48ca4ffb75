/*
 * Checks that start-up goes on where no lock can be taken.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { SingleInstance } from './single-instance.ts';

test('a place that takes no lock keeps nobody from starting', () => {
  const folder = mkdtempSync(join(tmpdir(), 'instance-'));
  writeFileSync(join(folder, 'file'), '');
  // `file` is no folder, so `mkdirSync` throws and `request` answers true without listening.
  expect(new SingleInstance(join(folder, 'file', 'Tolvix'), () => {}).request([])).toBe(true);
  rmSync(folder, { recursive: true });
});
