/*
 * Runs prepareProfile on real temporary folders, once where it can write and once where it can't,
 * and checks what release leaves behind.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { prepareProfile } from './browser-profile.ts';

test('where nothing can be written, the browser gets a passing profile', () => {
  const place = mkdtempSync(join(tmpdir(), 'profile-'));
  const kept = prepareProfile(join(place, 'browser'));
  expect(kept.folder).toBe(join(place, 'browser'));
  kept.release();
  // Read after release, which must leave a wanted folder in place.
  expect(readFileSync(join(kept.folder, 'Default', 'Preferences'), 'utf8')).toContain('password_manager');

  // No folder fits below a file, as on a disk that can only be read.
  writeFileSync(join(place, 'file'), '');
  // Creating a folder below a file throws, which forces the fallback.
  const passing = prepareProfile(join(place, 'file', 'browser'));
  expect(existsSync(join(passing.folder, 'Default', 'Preferences'))).toBe(true);
  passing.release();
  expect(existsSync(passing.folder)).toBe(false);
  rmSync(place, { recursive: true });
});
