/*
 * Keeps SSH key pairs in two places: a JSON file holds the records with the public halves, the
 * credential store the private keys and pass phrases, both found by the record's id. Generated and
 * imported keys take different paths to a usable pair and then meet in `#add`. Secrets are saved
 * before the record and removed after it, so that a failed write of the file doesn't leave a
 * record without its secrets.
 */
import { randomUUID } from 'node:crypto';
import { managedKeyCredentialKey, managedKeyPassphraseKey } from '../../model/credential.ts';
import {
  type KeyGenerateRequest,
  type KeyImportRequest,
  type ManagedKey,
  type ManagedKeyType,
  managedKeyTypes,
} from '../../model/managed-key.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { errorMessage } from '../core/error-message.ts';
import { logInfo } from '../core/log.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import { JsonFile, readRecordList } from './json-file.ts';
import { generateKeyPair, type KeyPair, keyPairMatches, parsePrivateKey } from './key-pairs.ts';

/**
 * Upper limit on the pairs made for one request, so that a lasting failure ends in an error and
 * not in an endless loop.
 */
const maxAttempts = 8;

export interface ManagedKeyStoreOptions {
  path: string;
  credentials: Pick<CredentialStore, 'storeMany' | 'retrieve' | 'deleteMany' | 'messageEchec'>;
}

/** SSH key pairs that the user keeps in Tolvix. */
export class ManagedKeyStore {
  readonly #file: JsonFile<readonly ManagedKey[]>;
  readonly #credentials: ManagedKeyStoreOptions['credentials'];

  constructor({ path, credentials }: ManagedKeyStoreOptions) {
    this.#credentials = credentials;
    this.#file = new JsonFile<readonly ManagedKey[]>({
      path,
      empty: [],
      read: readRecordList,
      messages: {
        unreadable: 'Erreur chargement clés SSH',
        refused: 'Sauvegarde clés SSH ignorée : store non chargé (erreur de lecture en cours)',
        writeFailed: 'Erreur sauvegarde clés SSH',
      },
      // Runs after a successful write, so additions and deletions are both announced from here.
      written: () => notifyDataChanged('cles'),
    });
  }

  getAll(): ManagedKey[] {
    // A copy, because the array in `#file` must not be changed in place by a caller that sorts or
    // extends its list.
    return [...this.#file.value];
  }

  getPrivateKey(id: string): string | undefined {
    return this.#credentials.retrieve(managedKeyCredentialKey(id));
  }

  getPassphrase(id: string): string | undefined {
    return this.#credentials.retrieve(managedKeyPassphraseKey(id));
  }

  /**
   * Rejects when no usable pair comes out or when saving fails; `import` returns such errors
   * instead.
   */
  async generate({ name, type, passphrase }: KeyGenerateRequest): Promise<ManagedKey> {
    const pair = await this.#generateUsablePair(type, keyComment(name), passphrase);
    const key = this.#add({ name, type, publicKey: pair.publicKey }, pair.privateKey, passphrase);
    logInfo('Clé SSH générée', { id: key.id, type });
    return key;
  }

  async import({ name, privateKey, passphrase }: KeyImportRequest): Promise<ManagedKey | { error: string }> {
    try {
      const parsed = await parsePrivateKey(privateKey, passphrase);
      const type = this.normalizeType(parsed.type);
      // The public line is rebuilt from the parsed key, so a comment inside the imported text
      // gives way to the chosen name. The private text itself is stored as it came, which is why
      // its pass phrase must be stored too.
      const publicKey = `${parsed.type} ${parsed.getPublicSSH().toString('base64')} ${keyComment(name)}`;
      const key = this.#add({ name, type, publicKey }, privateKey, passphrase);
      logInfo('Clé SSH importée', { id: key.id, type });
      return key;
    } catch (error) {
      return { error: errorMessage(error) };
    }
  }

  /** The record goes first: while it can't be written the secrets stay. */
  delete(id: string): boolean {
    // An unknown id gives false, while a file that can't be written throws.
    const key = this.#file.value.find((other) => other.id === id);
    if (!key) return false;
    this.#file.writeOrThrow(this.#file.value.filter((other) => other !== key));
    this.#credentials.deleteMany([managedKeyCredentialKey(id), managedKeyPassphraseKey(id)]);
    logInfo('Clé SSH supprimée', { id });
    return true;
  }

  /**
   * Looks for the short type inside the full name: ecdsa-sha2-nistp384 gives ecdsa and ssh-ed25519
   * gives ed25519. A name that contains none of the types counts as rsa.
   */
  normalizeType(typeName: string): ManagedKeyType {
    return managedKeyTypes.find((type) => typeName.includes(type)) ?? 'rsa';
  }

  /** Throws the message for the user; then neither record nor secrets stay behind. */
  #add(
    fields: Pick<ManagedKey, 'name' | 'type' | 'publicKey'>,
    privateKey: string,
    passphrase: string | undefined,
  ): ManagedKey {
    const id = randomUUID();
    const secrets: [key: string, secret: string][] = [[managedKeyCredentialKey(id), privateKey]];
    // An empty pass phrase is the same as none: no secret is stored for it and `hasPassphrase` is
    // false.
    if (passphrase) secrets.push([managedKeyPassphraseKey(id), passphrase]);
    // Stopping here leaves the file of records untouched.
    if (!this.#credentials.storeMany(secrets)) {
      throw new Error(this.#credentials.messageEchec(getTranslations().errCredentialSaveFailed));
    }
    const key = { id, ...fields, hasPassphrase: Boolean(passphrase), createdAt: new Date().toISOString() };
    try {
      this.#file.writeOrThrow([...this.#file.value, key]);
    } catch (error) {
      // The secrets are already stored under an id that no record will carry, so nothing could
      // find them later. They are taken back before the error goes on.
      this.#credentials.deleteMany(secrets.map(([credentialKey]) => credentialKey));
      throw error;
    }
    return key;
  }

  async #generateUsablePair(type: ManagedKeyType, comment: string, passphrase?: string): Promise<KeyPair> {
    for (let attempt = 0; attempt < maxAttempts; attempt += 1) {
      const pair = await generateKeyPair(type, comment, passphrase);
      // A pair that doesn't match or doesn't open with its pass phrase is thrown away and a new
      // one made. An error from the generation itself isn't retried.
      if (await keyPairMatches(pair, passphrase)) return pair;
    }
    throw new Error(`Generation de cle ${type} : aucune paire utilisable apres ${maxAttempts} tentatives`);
  }
}

function keyComment(name: string): string {
  return `${name}@tolvix`;
}
