import { accessSync, constants, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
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

export interface BrowserProfile {
  folder: string;
  /** To be called when the browser has ended. */
  release(): void;
}

/** Settles the wanted folder, or a passing one where the disk is full or can only be read. */
export function prepareProfile(wantedFolder: string): BrowserProfile {
  try {
    writePreferences(wantedFolder);
    return { folder: wantedFolder, release: () => {} };
  } catch (error) {
    // The first lies in memory, so it has room also when the disk is full.
    for (const place of [process.env.XDG_RUNTIME_DIR, tmpdir()]) {
      if (!place) continue;
      try {
        const folder = mkdtempSync(join(place, 'tolvix-browser-'));
        writePreferences(folder);
        return { folder, release: () => rmSync(folder, { recursive: true, force: true }) };
      } catch {
        // The next place, then none.
      }
    }
    throw error;
  }
}

/** Before each start, for the browser writes the file itself while it runs. */
function writePreferences(profileDir: string): void {
  const folder = join(profileDir, 'Default');
  const path = join(folder, 'Preferences');
  mkdirSync(folder, { recursive: true, mode: 0o700 });
  accessSync(profileDir, constants.W_OK);
  const former = readTree(path);
  const merged = merge(former, preferences);
  if (JSON.stringify(merged) === JSON.stringify(former)) return;
  writeFileSync(path, JSON.stringify(merged), { mode: 0o600 });
}
