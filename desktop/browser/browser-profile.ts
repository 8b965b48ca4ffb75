import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * What an application's window doesn't want from a browser: words sent away for translation or spelling,
 * and offers to keep passwords that belong to the vault.
 */
const preferences = {
  autofill: { credit_card_enabled: false, profile_enabled: false },
  browser: { enable_spellchecking: false, has_seen_welcome_page: true },
  credentials_enable_service: false,
  credentials_enable_autosignin: false,
  profile: { password_manager_enabled: false },
  search: { suggest_enabled: false },
  signin: { allowed: false },
  spellcheck: { dictionaries: [] },
  translate: { enabled: false },
};

type Tree = { [key: string]: unknown };

const isTree = (value: unknown): value is Tree =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function merge(former: Tree, wanted: Tree): Tree {
  const merged = { ...former };
  for (const [key, value] of Object.entries(wanted)) {
    const old = former[key];
    merged[key] = isTree(value) ? merge(isTree(old) ? old : {}, value) : value;
  }
  return merged;
}

function readTree(path: string): Tree {
  try {
    const value: unknown = JSON.parse(readFileSync(path, 'utf8'));
    return isTree(value) ? value : {};
  } catch {
    return {};
  }
}

/** Before each start, for the browser writes the file itself while it runs. */
export function prepareProfile(profileDir: string): void {
  const folder = join(profileDir, 'Default');
  const path = join(folder, 'Preferences');
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  writeFileSync(path, JSON.stringify(merge(readTree(path), preferences)), { mode: 0o600 });
}
