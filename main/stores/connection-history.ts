import { randomUUID } from 'node:crypto';
import { adHocProfileId, type HistoryEntry, type HistoryEntryInput } from '../../model/history-entry.ts';
import { JsonFile, readRecordList } from './json-file.ts';
import type { ProfileStore } from './profile-store.ts';

const maxEntries = 200;

/** The name that the connection dialog gives to a profile made only to try a connection. */
function isTestName(profileName: string): boolean {
  return /^__test_\d+$/.test(profileName);
}

export interface ConnectionHistoryOptions {
  path: string;
  profiles: Pick<ProfileStore, 'getById' | 'estEphemere'>;
}

/** The attempts to connect, newest first. */
export class ConnectionHistory {
  /** Runs after each change that a list of recent connections shows. */
  historyChangeHook: (() => void) | undefined;

  readonly #file: JsonFile<readonly HistoryEntry[]>;
  readonly #profiles: ConnectionHistoryOptions['profiles'];

  constructor({ path, profiles }: ConnectionHistoryOptions) {
    this.#profiles = profiles;
    this.#file = new JsonFile<readonly HistoryEntry[]>({
      path,
      empty: [],
      read: readRecordList,
      messages: {
        unreadable: 'Erreur chargement historique',
        refused: 'Sauvegarde historique ignorée : store non chargé (erreur de lecture en cours)',
        writeFailed: 'Erreur sauvegarde historique',
      },
    });
  }

  addEntry(data: HistoryEntryInput): HistoryEntry | undefined {
    if (this.#profiles.estEphemere(data.profileId) || isTestName(data.profileName)) return undefined;
    const entry = { id: randomUUID(), ...data, timestamp: new Date().toISOString() };
    this.#file.writeOrKeepInMemory([entry, ...this.#entries()].slice(0, maxEntries));
    this.historyChangeHook?.();
    return entry;
  }

  getAll(): HistoryEntry[] {
    return this.#entries().filter(({ profileId }) => this.#exists(profileId));
  }

  /** The newest entry of each profile. */
  getRecent(count = 10): HistoryEntry[] {
    const newest = new Map<string, HistoryEntry>();
    for (const entry of this.#entries()) {
      if (newest.size >= count) break;
      if (!newest.has(entry.profileId) && this.#exists(entry.profileId)) newest.set(entry.profileId, entry);
    }
    return [...newest.values()];
  }

  clear(): void {
    this.#file.writeOrThrow([]);
    this.historyChangeHook?.();
  }

  removeByProfileId(profileId: string): void {
    const entries = this.#entries();
    const kept = entries.filter((entry) => entry.profileId !== profileId);
    if (kept.length === entries.length) return;
    this.#file.writeOrKeepInMemory(kept);
    this.historyChangeHook?.();
  }

  /** Earlier versions also recorded test connections: they leave the file when it is read. */
  #entries(): readonly HistoryEntry[] {
    const entries = this.#file.value;
    const real = entries.filter(({ profileName }) => !isTestName(profileName));
    if (real.length === entries.length) return entries;
    this.#file.writeOrKeepInMemory(real);
    return real;
  }

  #exists(profileId: string): boolean {
    return profileId === adHocProfileId || this.#profiles.getById(profileId) !== undefined;
  }
}
