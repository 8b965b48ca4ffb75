/*
 * Keeps one key fingerprint per host and port in a JSON file and judges a presented SSH key
 * against it. `verify` only compares; `promptUser` puts an unknown or changed key to the user and
 * passes an accepted one to `trust`, which replaces the server's entry. Changes are built as a new
 * list from the file's current value and handed to `writeOrKeepInMemory`, so no method alters the
 * stored array in place. The two bulk methods write once for the whole batch, and only when the
 * number of entries changed.
 */
import type { KnownHostEntry } from '../../model/known-server.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { logInfo } from '../core/log.ts';
import { fingerprintOf } from './fingerprint.ts';
import { askAboutIdentity, type QuestionPlace } from './identity-question.ts';
import { JsonFile, readRecordList } from './json-file.ts';
import { replaceOrAppend } from './record-fields.ts';
import { isAt, type ServerAddress } from './server-address.ts';

export type HostKeyVerdict = 'trusted' | 'changed' | 'unknown';

/** The SSH host keys that the user trusts: one for each host and port. */
export class SshKnownHostsStore {
  readonly #file: JsonFile<readonly KnownHostEntry[]>;
  readonly #place: QuestionPlace;

  constructor(path: string, place: QuestionPlace) {
    this.#place = place;
    this.#file = new JsonFile<readonly KnownHostEntry[]>({
      path,
      empty: [],
      read: (document) => {
        const entries = readRecordList<KnownHostEntry>(document);
        logInfo('Known hosts chargés', { count: entries.length });
        return entries;
      },
      messages: {
        unreadable: 'Impossible de charger known_hosts.json',
        refused: 'Ecriture refusee : known_hosts.json n a pas pu etre lu',
        writeFailed: 'Impossible de sauvegarder known_hosts.json',
      },
      written: () => notifyDataChanged('empreintes'),
    });
  }

  getFingerprint(key: Uint8Array): string {
    return fingerprintOf(key);
  }

  verify(host: string, port: number, key: Uint8Array): HostKeyVerdict {
    // The port is part of the identity: a key trusted for a host on port 22 leaves the same host
    // on 2222 'unknown', not 'changed'.
    const entry = this.#file.value.find(isAt({ host, port }));
    if (!entry) return 'unknown';
    return entry.fingerprint === fingerprintOf(key) ? 'trusted' : 'changed';
  }

  /** When the file can't be written the key is trusted for as long as the application runs. */
  trust(host: string, port: number, algorithm: string, key: Uint8Array): void {
    const fingerprint = fingerprintOf(key);
    const entry = { host, port, algorithm, fingerprint, addedAt: new Date().toISOString() };
    // The former entry is found by host and port alone, so a key of another algorithm replaces the
    // old one instead of standing beside it.
    this.#file.writeOrKeepInMemory(replaceOrAppend(this.#file.value, entry, isAt(entry)));
    logInfo('Hôte SSH de confiance ajouté', { host, port, algorithm });
  }

  /** False when the key is only forgotten until the next start; asked again, it writes again. */
  remove(host: string, port: number): boolean {
    const isRemoved = isAt({ host, port });
    // There is no early return when nothing matches: after a failed write the entry is gone from
    // memory but may still be in the file, and only another write takes it out.
    const written = this.#file.writeOrKeepInMemory(this.#file.value.filter((entry) => !isRemoved(entry)));
    logInfo('Hôte SSH supprimé des known_hosts', { host, port });
    return written;
  }

  removeMany(servers: readonly ServerAddress[]): void {
    // `isAt` compares both ways alike, so it can be built from the entry and run over the servers.
    // A server listed twice, or one without an entry, changes nothing in `count`.
    const kept = this.#file.value.filter((entry) => !servers.some(isAt(entry)));
    const count = this.#file.value.length - kept.length;
    if (count === 0) return;
    this.#file.writeOrKeepInMemory(kept);
    logInfo('Hôtes SSH supprimés des known_hosts en lot', { count });
  }

  /** Takes over what an import or a backup trusts, except for servers that have an entry. */
  ajouterAbsentes(entries: readonly KnownHostEntry[]): number {
    const known = [...this.#file.value];
    for (const entry of entries) {
      // `known` grows during the loop, so this also catches duplicates within `entries`: of two
      // for the same server, the first is kept.
      if (known.some(isAt(entry))) continue;
      known.push({ ...entry, addedAt: entry.addedAt || new Date().toISOString() });
    }
    const count = known.length - this.#file.value.length;
    if (count === 0) return 0;
    this.#file.writeOrKeepInMemory(known);
    logInfo('Empreintes SSH restaurees', { count });
    return count;
  }

  getAll(): KnownHostEntry[] {
    return [...this.#file.value];
  }

  /** Asks whether to trust the key, and trusts it when the answer is yes. */
  async promptUser(
    host: string,
    port: number,
    algorithm: string,
    key: Uint8Array,
    verdict: Exclude<HostKeyVerdict, 'trusted'>,
  ): Promise<boolean> {
    const t = getTranslations();
    const identity = [t.dlgSshAlgorithm(algorithm), t.dlgSshFingerprint(fingerprintOf(key))];
    // For a changed key the default button is 0, which cancels; for an unknown one it is 1, which
    // trusts.
    const accepted = await askAboutIdentity(
      this.#place,
      verdict === 'changed'
        ? {
            type: 'warning',
            title: t.dlgSshSecurityWarning,
            message: t.dlgSshKeyChanged(host, port),
            details: [t.dlgSshMitmWarning, '', ...identity, '', t.dlgSshKeyChangedAdvice],
            buttons: [t.dlgBtnCancelConnection, t.dlgBtnUpdateAndContinue],
            defaultButton: 0,
          }
        : {
            type: 'info',
            title: t.dlgSshUnknownKey,
            message: t.dlgSshConnectingTo(host, port),
            details: [t.dlgSshFirstTimeWarning, '', ...identity],
            buttons: [t.dlgBtnCancel, t.dlgBtnTrustAndContinue],
            defaultButton: 1,
          },
    );
    // The key is stored before the promise resolves, so a caller that verifies again afterwards
    // gets 'trusted'. A refusal leaves a former entry as it was.
    if (accepted) this.trust(host, port, algorithm, key);
    return accepted;
  }
}
