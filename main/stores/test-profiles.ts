/*
 * Holds profiles and their secrets in a map under a random id, each with a timer that drops it
 * after 60,000 ms. `create` returns the profile whose id `get` and `delete` take.
 */
import { randomUUID } from 'node:crypto';
import type { ProfileInput, ProfileRecord, ProfileSecrets } from '../../model/profile.ts';
import { logDebug } from '../core/log.ts';
import { withoutValuelessFields } from './record-fields.ts';

const lifetimeMs = 60_000;

interface TestProfile {
  profil: ProfileRecord;
  secrets: ProfileSecrets;
  minuterie: NodeJS.Timeout;
}

/** Profiles that only try a connection before it is saved: kept in memory, for a minute. */
export class TestProfiles {
  readonly #ephemeres = new Map<string, TestProfile>();

  create(data: ProfileInput, secrets: ProfileSecrets): ProfileRecord {
    const id = randomUUID();
    const now = new Date().toISOString();
    const profil = withoutValuelessFields<ProfileRecord>({ ...data, id, createdAt: now, updatedAt: now });
    const minuterie = setTimeout(() => {
      this.#ephemeres.delete(id);
      logDebug('Profil de test expire', { id });
    }, lifetimeMs);
    // A pending timer would otherwise keep the Node process alive for up to a minute.
    minuterie.unref();
    this.#ephemeres.set(id, { profil, secrets: { ...secrets }, minuterie });
    return profil;
  }

  get(id: string): Omit<TestProfile, 'minuterie'> | undefined {
    return this.#ephemeres.get(id);
  }

  delete(id: string): boolean {
    // `clearTimeout` accepts undefined, so an id that is unknown or expired passes through and the
    // answer is false.
    clearTimeout(this.#ephemeres.get(id)?.minuterie);
    return this.#ephemeres.delete(id);
  }
}
