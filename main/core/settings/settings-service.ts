/*
 * Keeps the settings in one JSON file and gives other code the means to read and change them.
 * Reads and writes start with `#load`, which first puts a damaged file aside. A change then builds
 * a full new record, writes it, and only afterwards logs it and tells listeners, so a failed write
 * is never announced. The methods that record connections, errors and review prompts are thin
 * layers over `update` and follow the same path.
 */
import { renameSync } from 'node:fs';
import { z } from 'zod';
import {
  type Language,
  type SettingKey,
  type SettingsChanges,
  type SettingsRecord,
  settingsDefaults,
} from '../../../model/settings.ts';
import { JsonFile } from '../../stores/json-file.ts';
import { notifyDataChanged } from '../change-notification.ts';
import { errorMessage } from '../error-message.ts';
import { logInfo, logWarn } from '../log.ts';
import { isReviewPromptDue } from '../system/review-prompt.ts';

/** What a reset keeps: locks, tokens and counters that the user doesn't see as preferences. */
const resetProtectedSettingKeys = [
  'appLockHash',
  'appLockSalt',
  'mcpToken',
  'mcpEnabled',
  'cloudSyncEnabled',
  'sshAgent',
  'sshAgentCustomPath',
  'reviewPromptStatus',
  'reviewPromptLastDeferAt',
  'reviewPromptAskedAt',
  'reviewPromptShownCount',
  'reviewPromptLastShownAt',
  'firstLaunchTimestamp',
  'successfulConnectionsCount',
  'lastErrorAt',
  'lastSessions',
  'touchIdEnabled',
  'appLockTimeoutMinutes',
  'disconnectSessionsOnLock',
  'mcpExcludedGroups',
  'sauvegardeRappelJamais',
  'sauvegardeRappelPlusTardAt',
] as const satisfies readonly SettingKey[];

const documentSchema = z.record(z.string(), z.unknown());

/**
 * Null and undefined mean back to the default, while false, 0 and the empty string are kept as
 * values. Settings not named in the changes, unknown keys from the file included, carry over.
 */
function withChanges(settings: SettingsRecord, changes: SettingsChanges): SettingsRecord {
  const defaults: SettingsChanges = settingsDefaults;
  const values = Object.entries(changes).map(([key, value]) => [key, value ?? defaults[key as SettingKey]]);
  return { ...settings, ...Object.fromEntries(values) };
}

export class SettingsService {
  readonly #path: string;
  readonly #now: () => number;
  readonly #file: JsonFile<SettingsRecord>;
  /**
   * Stays true until a document with its own `language` key is read, or the first seeding has run.
   */
  #languageWasUnset = true;

  constructor(path: string, now: () => number = Date.now) {
    this.#path = path;
    this.#now = now;
    this.#file = new JsonFile({
      path,
      empty: { ...settingsDefaults },
      // `parse` throws on a list or null. Stored values win over the defaults, and keys without a
      // default survive.
      read: (document) => {
        const stored = documentSchema.parse(document);
        this.#languageWasUnset = !Object.hasOwn(stored, 'language');
        return { ...settingsDefaults, ...stored };
      },
      messages: {
        unreadable: 'Erreur chargement parametres',
        refused: 'Parametres illisibles : ecriture refusee',
        writeFailed: 'Erreur sauvegarde parametres',
      },
    });
  }

  getAll(): SettingsRecord {
    return { ...this.#load() };
  }

  /** Throws, with nothing changed, when the write fails. */
  update(changes: SettingsChanges): SettingsRecord {
    const before = this.#load();
    const after = withChanges(before, changes);
    this.#file.writeOrThrow(after);
    const keys = Object.keys(changes) as SettingKey[];
    logInfo('Parametres mis a jour', { keys });
    // Compared as JSON text, so a new list with the same content counts as unchanged. The write
    // above happens even when nothing differs.
    const changed = keys.filter((key) => JSON.stringify(before[key]) !== JSON.stringify(after[key]));
    if (changed.length > 0) notifyDataChanged('reglages', changed);
    return this.getAll();
  }

  reset(): SettingsRecord {
    const before = this.#load();
    // An undefined entry is left out, or it would cover the default in the spread below.
    const kept = resetProtectedSettingKeys
      .filter((key) => before[key] !== undefined)
      .map((key) => [key, before[key]]);
    const after: SettingsRecord = { ...settingsDefaults, ...Object.fromEntries(kept) };
    this.#file.writeOrThrow(after);
    logInfo('Parametres reinitialises');
    // Names come from both records, so keys that vanish are announced; values aren't compared
    // here, unlike in `update`.
    notifyDataChanged('reglages', Object.keys({ ...before, ...after }));
    return this.getAll();
  }

  ensureFirstLaunch(): void {
    if (!this.#load().firstLaunchTimestamp) this.update({ firstLaunchTimestamp: this.#now() });
  }

  /** The language follows the system's until the user picks one. */
  seedSystemLanguage(code: Language): void {
    // Loading must come before the flag is tested, because reading the file can lower it.
    const { language, languageChosen } = this.#load();
    // 'fr' is the default, so a stored 'fr' without `languageChosen` doesn't count as a pick. On a
    // German system it becomes 'de', whereas a stored 'es' stays.
    const follows = this.#languageWasUnset || (languageChosen !== true && language === 'fr');
    this.#languageWasUnset = false;
    if (!follows || language === code) return;
    this.update({ language: code });
    logInfo('Langue initialisee depuis la locale systeme', { language: code });
  }

  recordSuccessfulConnection(): void {
    this.update({ successfulConnectionsCount: (this.#load().successfulConnectionsCount ?? 0) + 1 });
  }

  recordUserFacingError(): void {
    this.update({ lastErrorAt: this.#now() });
  }

  shouldShowReviewPrompt(): boolean {
    return isReviewPromptDue(this.#load(), this.#now());
  }

  markReviewPromptShown(): void {
    const { reviewPromptStatus, reviewPromptShownCount } = this.#load();
    // Only 'pending' moves on to 'shown': a 'later' or 'dismissed' answer must survive the prompt
    // being counted.
    this.update({
      reviewPromptStatus: reviewPromptStatus === 'pending' ? 'shown' : reviewPromptStatus,
      reviewPromptShownCount: (reviewPromptShownCount ?? 0) + 1,
      reviewPromptLastShownAt: this.#now(),
    });
  }

  markReviewPromptAsked(): void {
    this.update({ reviewPromptAskedAt: this.#now() });
  }

  markReviewPromptDismissed(): void {
    this.update({ reviewPromptStatus: 'dismissed' });
  }

  markReviewPromptDeferred(): void {
    this.update({ reviewPromptStatus: 'later', reviewPromptLastDeferAt: this.#now() });
  }

  #load(): SettingsRecord {
    const settings = this.#file.value;
    if (!this.#file.unreadable) return settings;
    this.#setUnreadableFileAside();
    // Asked for again, because the value above was taken while the damaged file was still in
    // place.
    return this.#file.value;
  }

  /** The defaults may take the place of a damaged file, but what it holds stays beside. */
  #setUnreadableFileAside(): void {
    try {
      // The time in the name keeps files set aside at different moments apart. A failed rename is
      // only logged, so callers still get their settings.
      renameSync(this.#path, `${this.#path}.unreadable-${this.#now()}`);
    } catch (error) {
      logWarn('Parametres illisibles non mis de cote', { error: errorMessage(error) });
    }
  }
}
