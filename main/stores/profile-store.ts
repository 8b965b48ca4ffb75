/*
 * Keeps the saved profiles in one JSON file and, beside them, short-lived test profiles that exist
 * in memory only. A change takes the current list, builds patched copies and hands a whole new
 * list to the file object. Creating, changing and deleting throw when that write fails, while
 * records from other devices and the migration report it with a boolean. Deletion writes the file
 * first and touches secrets and trusted identities only afterwards, so a failed write leaves them
 * in place. Reachability by AI clients is stored as an exception: false excludes a profile, no
 * value allows it.
 */
import { randomUUID } from 'node:crypto';
import { profileCredentialKey } from '../../model/credential.ts';
import {
  isInFolder,
  type McpAllowance,
  type ProfileFolderChange,
  type ProfileInput,
  type ProfileOrderUpdate,
  type ProfileRecord,
  type ProfileSecretKind,
  type ProfileSecrets,
  type ProfileUpdate,
} from '../../model/profile.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { errorMessage } from '../core/error-message.ts';
import { logInfo, logWarn } from '../core/log.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import { JsonFile, readIfPresent, readRecordList } from './json-file.ts';
import { orphanedServers } from './orphaned-identities.ts';
import { patchRecord, upsertById, withoutValuelessFields } from './record-fields.ts';
import type { ServerAddress } from './server-address.ts';
import { FolderEnds } from './sort-order.ts';
import { TestProfiles } from './test-profiles.ts';

/** The trusted identities that a profile's deletion may leave without use. */
export interface TrustedIdentities {
  ssh: { removeMany(servers: readonly ServerAddress[]): void };
  vnc: { remove(host: string, port: number): boolean };
  ftps: { remove(host: string, port: number): boolean };
}

export interface ProfileStoreOptions {
  path: string;
  credentials: Pick<CredentialStore, 'store' | 'retrieve' | 'has' | 'deleteMany'>;
  identities: TrustedIdentities;
}

/**
 * An empty set means "nothing excluded" only while lisible is true. When it is false, the
 * exclusions are unknown and the set says nothing.
 */
export interface McpExclusions {
  lisible: boolean;
  existe: boolean;
  exclus: Set<string>;
}

/**
 * Deletion builds its credential keys from this list, so a kind missing here would stay in the
 * credential store after its profile is gone.
 */
const secretKinds: readonly ProfileSecretKind[] = ['password', 'passphrase', 'privateKey'];

/** Being reachable by AI clients is the default, and only the exception is stored. */
function withoutAllowedMark<T extends { mcpAllowed?: boolean | undefined }>(fields: T): T {
  // Only true is replaced. In a patch the key stays present with undefined, so allowing an
  // excluded profile removes its stored false, while a patch without the key leaves the mark
  // alone.
  return fields.mcpAllowed === true ? { ...fields, mcpAllowed: undefined } : fields;
}

function isReachable(profile: ProfileRecord): boolean {
  return profile.mcpAllowed !== false;
}

function newProfile(data: ProfileInput, folderEnds: FolderEnds, now: string): ProfileRecord {
  // The id and the times come after the caller's data, so they win over fields of the same name in
  // it.
  const fields = { ...withoutAllowedMark(data), id: randomUUID(), createdAt: now, updatedAt: now };
  return folderEnds.place(withoutValuelessFields<ProfileRecord>(fields));
}

function patchProfile(profile: ProfileRecord, patch: ProfileUpdate, now: string): ProfileRecord {
  // The profile's own id is put back last, so a patch can't turn one profile into another.
  return patchRecord(profile, { ...withoutAllowedMark(patch), id: profile.id, updatedAt: now });
}

export class ProfileStore {
  /**
   * Kept beside the file object because the exclusions are also read straight from disk, past the
   * list in memory.
   */
  readonly #path: string;
  readonly #file: JsonFile<readonly ProfileRecord[]>;
  readonly #credentials: ProfileStoreOptions['credentials'];
  readonly #identities: TrustedIdentities;
  readonly #testProfiles = new TestProfiles();
  /**
   * Ids are only ever added, so a deleted profile that comes back keeps its id in here. That is
   * why aEteSupprime also looks among the saved profiles.
   */
  readonly #supprimes = new Set<string>();

  constructor({ path, credentials, identities }: ProfileStoreOptions) {
    this.#path = path;
    this.#credentials = credentials;
    this.#identities = identities;
    this.#file = new JsonFile<readonly ProfileRecord[]>({
      path,
      empty: [],
      read: readRecordList,
      messages: {
        unreadable: 'Erreur chargement profils (réessai au prochain accès)',
        refused: 'Sauvegarde profils ignorée : store non chargé (erreur de lecture en cours)',
        writeFailed: 'Erreur sauvegarde profils',
      },
      written: () => notifyDataChanged('profils'),
    });
  }

  getAll(): ProfileRecord[] {
    // The array is a copy that callers may sort or filter, but the records in it are the store's
    // own and must not be changed in place.
    return [...this.#file.value];
  }

  getById(id: string): ProfileRecord | undefined {
    return this.#findSaved(id) ?? this.#testProfiles.get(id)?.profil;
  }

  /** Whether the profile was deleted during this run; one that sync brought back no longer counts. */
  aEteSupprime(id: string): boolean {
    return this.#supprimes.has(id) && !this.#findSaved(id);
  }

  estEphemere(id: string): boolean {
    return this.#testProfiles.get(id) !== undefined;
  }

  secretDe(id: string, kind: ProfileSecretKind): string | undefined {
    const testProfile = this.#testProfiles.get(id);
    // A test profile answers for itself, even with undefined. Falling through to the credential
    // store would mix in secrets that the test wasn't given.
    if (testProfile) return testProfile.secrets[kind];
    return this.#credentials.retrieve(profileCredentialKey(id, kind));
  }

  motDePasseEnregistre(id: string): boolean {
    const profile = this.#findSaved(id);
    // A profile that relies on an account, or that opted out of saving, counts as having no saved
    // password even if the credential store holds one. An unset savePasswordInKeychain means that
    // saving is allowed.
    if (!profile || profile.accountId || profile.savePasswordInKeychain === false) return false;
    return this.#credentials.has(profileCredentialKey(id));
  }

  /** What the file itself says, for when the list in memory can't be trusted. */
  lireExclusionsMcpSurDisque(): McpExclusions {
    const unreadable = { lisible: false, existe: true, exclus: new Set<string>() };
    try {
      const text = readIfPresent(this.#path);
      // No file is a readable answer with no exclusions. Broken JSON or a document that isn't a
      // list gives the unreadable one instead, so the caller can tell the two apart.
      if (text === undefined) return { lisible: true, existe: false, exclus: new Set() };
      const document: unknown = JSON.parse(text);
      if (!Array.isArray(document)) return unreadable;
      const excluded = document.filter(
        (entry) => entry?.mcpAllowed === false && typeof entry.id === 'string',
      );
      return { lisible: true, existe: true, exclus: new Set(excluded.map((entry) => entry.id)) };
    } catch (error) {
      logWarn("Lecture des exclusions de l'assistant impossible", { error: errorMessage(error) });
      return unreadable;
    }
  }

  create(data: ProfileInput): ProfileRecord {
    const saved = this.#file.value;
    const profile = newProfile(data, new FolderEnds(saved), new Date().toISOString());
    this.#file.writeOrThrow([...saved, profile]);
    logInfo('Profil créé', { id: profile.id, name: profile.name });
    return profile;
  }

  createMany(list: readonly ProfileInput[]): ProfileRecord[] {
    if (list.length === 0) return [];
    const saved = this.#file.value;
    // One instance serves the whole batch because it remembers the places it has given out. With
    // 1024 as the last place in a folder, two new profiles get 2048 and 3072 instead of the same
    // number twice.
    const folderEnds = new FolderEnds(saved);
    const now = new Date().toISOString();
    const profiles = list.map((data) => newProfile(data, folderEnds, now));
    this.#file.writeOrThrow([...saved, ...profiles]);
    logInfo('Profils créés en lot', { count: profiles.length });
    return profiles;
  }

  update(id: string, patch: ProfileUpdate): ProfileRecord | undefined {
    const profile = this.#findSaved(id);
    if (!profile) return undefined;
    const changed = patchProfile(profile, patch, new Date().toISOString());
    this.#replace([changed]);
    logInfo('Profil mis à jour', { id, name: changed.name });
    return changed;
  }

  updateMany(list: readonly { id: string; data: ProfileUpdate }[]): ProfileRecord[] {
    const saved = new Map(this.#file.value.map((profile) => [profile.id, profile]));
    const changed = new Map<string, ProfileRecord>();
    const now = new Date().toISOString();
    for (const { id, data } of list) {
      // An id that occurs twice gets its second patch on top of the first one's result. Ids that
      // aren't saved are skipped.
      const profile = changed.get(id) ?? saved.get(id);
      if (profile) changed.set(id, patchProfile(profile, data, now));
    }
    if (changed.size === 0) return [];
    const profiles = [...changed.values()];
    this.#replace(profiles);
    logInfo('Profils mis à jour en lot', { count: profiles.length });
    return profiles;
  }

  /** Stores the places that the page gave; a profile that changes folder and place counts twice. */
  applyOrder(updates: readonly ProfileOrderUpdate[], moved?: ProfileFolderChange): number {
    const profiles = new Map(this.#file.value.map((profile) => [profile.id, profile]));
    const changed = new Map<string, ProfileRecord>();
    const now = new Date().toISOString();
    let changes = 0;
    const place = (id: string, field: 'sortOrder' | 'group', wanted: number | string | undefined) => {
      const profile = changed.get(id) ?? profiles.get(id);
      // A place that is already right is left out, so the profile keeps its time and nothing is
      // written when the page sends back the order it had.
      if (!profile || profile[field] === wanted) return;
      // Both kinds of change build on the same pending record. A profile that goes from place 2048
      // to 1024 and from folder a to b is written once with both changes, and counts as 2.
      changed.set(id, patchProfile(profile, { [field]: wanted }, now));
      changes += 1;
    };
    for (const { id, sortOrder } of updates) place(id, 'sortOrder', sortOrder ?? undefined);
    if (moved) place(moved.id, 'group', moved.group);
    if (changes === 0) return 0;
    this.#replace(changed.values());
    logInfo('Ordre des profils mis à jour', { count: changes, moved: moved?.id });
    return changes;
  }

  /** Gives the number of profiles that moved, or -1 for a folder that would end up in itself. */
  moveFolder(from: string, to: string | null): number {
    // A folder counts as being in itself, so moving a to a gives -1 just as moving a to a/b does.
    if (to !== null && isInFolder(to, from)) return -1;
    const now = new Date().toISOString();
    const moved = this.#file.value
      .filter((profile) => isInFolder(profile.group, from))
      .map((profile) => {
        // Dissolving a folder flattens it: a profile in B/x loses the whole path and not only the
        // B, and its place number goes too.
        if (to === null) return patchProfile(profile, { group: undefined, sortOrder: undefined }, now);
        // Only the leading part is exchanged, so moving A to B turns A/x into B plus /x. The place
        // numbers stay as they are.
        return patchProfile(profile, { group: to + profile.group?.slice(from.length) }, now);
      });
    if (moved.length === 0) return 0;
    this.#replace(moved);
    logInfo('Dossier déplacé', { from, to, count: moved.length });
    return moved.length;
  }

  clearManagedKeyReferences(keyId: string): number {
    const now = new Date().toISOString();
    const cleared = this.#file.value
      .filter((profile) => profile.managedKeyId === keyId)
      .map((profile) => patchProfile(profile, { managedKeyId: undefined }, now));
    if (cleared.length === 0) return 0;
    this.#replace(cleared);
    logInfo('Référence clé gérée purgée des profils', { keyId, count: cleared.length });
    return cleared.length;
  }

  /** The profiles' own times stay: only this machine knows which profiles AI clients may reach. */
  setMcpAllowed(allowances: readonly McpAllowance[]): number {
    // If an id occurs twice, its last allowance wins.
    const allowed = new Map(allowances.map((allowance) => [allowance.id, allowance.allowed]));
    const changed = this.#file.value
      .filter((profile) => (allowed.get(profile.id) ?? isReachable(profile)) !== isReachable(profile))
      .map((profile) => patchRecord(profile, { mcpAllowed: isReachable(profile) ? false : undefined }));
    if (changed.length === 0) return 0;
    this.#replace(changed);
    logInfo("Portée de l'assistant mise à jour", { changed: changed.length, requested: allowances.length });
    return changed.length;
  }

  /** Turns the former list of allowed profiles into today's exclusions. */
  migrerPorteeMcp(): number {
    const profiles = this.#file.value;
    // A stored true is the sign of the former list. The migration leaves none behind, so running
    // it again does nothing.
    if (!profiles.some((profile) => profile.mcpAllowed === true)) return 0;
    // Counted before the write, and without the profiles that were already marked false. For true,
    // undefined and false the new marks are undefined, false and false, and the result is 1.
    const excluded = profiles.filter((profile) => profile.mcpAllowed === undefined).length;
    const written = this.#file.write(
      profiles.map((profile) => patchRecord(profile, { mcpAllowed: profile.mcpAllowed ? undefined : false })),
    );
    // The old marks are still in the file after a failed write, so a later call can try again.
    if (!written) return 0;
    logInfo("Portee de l'assistant migree depuis la liste d'autorisation", {
      excluded,
      total: profiles.length,
    });
    return excluded;
  }

  /** Takes over records that another device wrote, as they come. */
  upsertMany(records: readonly ProfileRecord[]): boolean {
    // An empty list succeeds without a write. The records keep the times they came with, since no
    // patch is applied to them.
    return records.length === 0 || this.#file.write(upsertById(this.#file.value, records));
  }

  /** For a deletion made on another device, which took care of the secrets. */
  removeMetadataOnly(id: string): boolean {
    if (!this.#findSaved(id)) return false;
    if (!this.#file.write(this.#file.value.filter((profile) => profile.id !== id))) return false;
    // Marked only once the write has succeeded, because until then the profile still exists.
    this.#supprimes.add(id);
    return true;
  }

  /** Keeps the password that the user typed after the server had refused the saved one. */
  remplacerMotDePasse(id: string, password: string): boolean {
    const profile = this.#findSaved(id);
    // Only a password that is already saved gets replaced, so a typed one isn't kept for a profile
    // that uses an account or opted out of saving.
    if (!profile || !password || !this.motDePasseEnregistre(id)) return false;
    if (!this.#credentials.store(profileCredentialKey(id), password)) return false;
    // The new time makes sync carry the password to the user's other devices.
    this.upsertMany([patchProfile(profile, {}, new Date().toISOString())]);
    logInfo('Mot de passe du profil remplace apres un refus', { profileId: id });
    return true;
  }

  delete(id: string): boolean {
    if (this.deleteEphemeral(id)) return true;
    const [deleted] = this.#deleteSaved([id]);
    if (!deleted) return false;
    logInfo('Profil supprimé', { id, name: deleted.name });
    return true;
  }

  deleteMany(ids: readonly string[], { garderEmpreintes = false } = {}): number {
    // The filter also does work: it deletes the test profiles as it goes and keeps the remaining
    // ids. The difference in length is then the number of test profiles deleted.
    const savedIds = ids.filter((id) => !this.deleteEphemeral(id));
    const testProfiles = ids.length - savedIds.length;
    const deleted = this.#deleteSaved(savedIds, garderEmpreintes);
    if (deleted.length > 0) logInfo('Profils supprimés en lot', { count: deleted.length });
    return testProfiles + deleted.length;
  }

  /** A profile to try a connection with: never written, gone after a minute. */
  createEphemeral(data: ProfileInput, secrets: ProfileSecrets): ProfileRecord {
    return this.#testProfiles.create(data, secrets);
  }

  deleteEphemeral(id: string): boolean {
    return this.#testProfiles.delete(id);
  }

  #findSaved(id: string): ProfileRecord | undefined {
    return this.#file.value.find((profile) => profile.id === id);
  }

  #replace(changed: Iterable<ProfileRecord>): void {
    this.#file.writeOrThrow(upsertById(this.#file.value, changed));
  }

  #deleteSaved(ids: readonly string[], keepIdentities = false): ProfileRecord[] {
    const asked = new Set(ids);
    const deleted = this.#file.value.filter((profile) => asked.has(profile.id));
    if (deleted.length === 0) return [];
    const kept = this.#file.value.filter((profile) => !asked.has(profile.id));
    // This has to come before the clean-up below. If it throws, the profiles are still there, with
    // their secrets and identities, and none is marked as deleted.
    this.#file.writeOrThrow(kept);
    for (const { id } of deleted) this.#supprimes.add(id);
    this.#credentials.deleteMany(
      deleted.flatMap(({ id }) => secretKinds.map((kind) => profileCredentialKey(id, kind))),
    );
    // The kept profiles are passed along because a server that one of them still uses must not
    // lose its identity.
    if (!keepIdentities) this.#forgetOrphanedServers(deleted, kept);
    return deleted;
  }

  #forgetOrphanedServers(deleted: readonly ProfileRecord[], kept: readonly ProfileRecord[]): void {
    const { ssh, vnc, ftps } = this.#identities;
    ssh.removeMany(orphanedServers('ssh', deleted, kept));
    for (const { host, port } of orphanedServers('vnc', deleted, kept)) vnc.remove(host, port);
    for (const { host, port } of orphanedServers('ftps', deleted, kept)) ftps.remove(host, port);
  }
}
