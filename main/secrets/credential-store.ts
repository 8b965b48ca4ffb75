/*
 * Keeps all secrets in one JSON file, each as a sealed text under its key. A write chooses one
 * route, keyring or vault, seals the values in memory, then writes the whole record; after that it
 * clears the cache of private keys if need be and announces the changed keys. A read goes by the
 * stored value instead of the route, so secrets of both kinds can lie side by side. The vault's
 * key is fetched anew for each use, since a lock can take it away between two calls.
 */
import { z } from 'zod';
import type { TouchId } from '../../desktop/mac.ts';
import type { CredentialFailureReason } from '../../model/credential.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { errorMessage } from '../core/error-message.ts';
import { logError, logInfo, logWarn } from '../core/log.ts';
import { JsonFile } from '../stores/json-file.ts';
import type { MasterPasswordVault } from './master-password-vault.ts';
import type { SystemKeyring } from './system-keyring.ts';
import { isVaultValue, openVaultValue, sealVaultValue } from './vault-value.ts';

export interface CredentialStoreOptions {
  path: string;
  keyring: SystemKeyring;
  vault: MasterPasswordVault;
  touchId: TouchId;
  /** Forgets private keys that were decrypted with a pass phrase. */
  clearDecryptedKeyCache(): void;
  platform?: NodeJS.Platform;
}

/**
 * "systeme" seals with the system's keyring, "coffre" with the master key of the vault.
 */
type Route = 'systeme' | 'coffre';
type Credentials = Readonly<Record<string, string>>;

/** Secrets that open private keys, or are private keys. */
const privateKeyCredentialPattern = /^sshkey:|:passphrase$|:privateKey$/;

const credentialsSchema = z.record(z.string(), z.string());

/**
 * The one place where secrets are kept. Each is sealed by the system's keyring or by the master-password
 * vault; without either it is refused, never written in clear.
 */
export class CredentialStore {
  readonly #file: JsonFile<Credentials>;
  readonly #keyring: SystemKeyring;
  readonly #vault: MasterPasswordVault;
  readonly #touchId: TouchId;
  readonly #clearDecryptedKeyCache: () => void;
  readonly #platform: NodeJS.Platform;

  constructor(options: CredentialStoreOptions) {
    this.#keyring = options.keyring;
    this.#vault = options.vault;
    this.#touchId = options.touchId;
    this.#clearDecryptedKeyCache = options.clearDecryptedKeyCache;
    this.#platform = options.platform ?? process.platform;
    this.#file = new JsonFile<Credentials>({
      path: options.path,
      empty: {},
      // Throws on anything but a record of strings. The file then counts as unreadable and refuses
      // writes, so its content isn't replaced by an empty record.
      read: (document) => credentialsSchema.parse(document),
      messages: {
        unreadable: 'Erreur chargement credentials',
        refused: 'Sauvegarde credentials ignoree : store non charge (erreur de lecture en cours)',
        writeFailed: 'Erreur sauvegarde credentials',
      },
    });
  }

  trousseauSur(): boolean {
    return this.#keyring.probeSystemKeyring().sur;
  }

  secretsProteges(): boolean {
    // Changes with the lock: on a machine without a keyring that can be relied on, closing the
    // vault makes this false.
    return this.trousseauSur() || this.#vault.getMasterVaultKey() !== undefined;
  }

  /** Why a write was refused. */
  raisonEchec(): CredentialFailureReason {
    // Worked out from the present state, so ask right after the refusal. With the vault shut and
    // no keyring it gives "trousseau"; with the vault open and a write that failed, "ecriture".
    return this.secretsProteges() ? 'ecriture' : 'trousseau';
  }

  /** What to tell the user after a refused write. */
  messageEchec(message: string): string {
    return this.raisonEchec() === 'trousseau' ? getTranslations().errTrousseauIndisponible : message;
  }

  /** What seals a new secret; nothing when the machine can't protect it now. */
  voieDe(): Route | undefined {
    const { sur, moteur } = this.#keyring.probeSystemKeyring();
    const available = this.#keyring.isAvailable();
    if (sur && available) return 'systeme';
    // The vault is a substitute only for a keyring that isn't "sur". One that is, but can't be
    // used at the moment, leads to a refusal even while the vault is open.
    if (!sur && this.#vault.getMasterVaultKey()) return 'coffre';
    // What is left after this case is a keyring that works but isn't "sur", with the vault shut.
    // The user can mend that with the master password, hence the milder warning.
    if (sur || !available) {
      logError('Chiffrement du systeme indisponible');
    } else {
      logWarn(
        'Secret non enregistre : aucun trousseau sur, mot de passe maitre absent ou Tolvix verrouille',
        { moteur },
      );
    }
    return undefined;
  }

  store(key: string, secret: string): boolean {
    const route = this.voieDe();
    const sealed = route && this.#sealAll([[key, secret]], route);
    // The new value is spread last and so replaces an older one under the same key. If sealing
    // fails, the file isn't touched.
    if (!sealed || !this.#write({ ...this.#file.value, ...sealed }, [key])) return false;
    logInfo('Credential stocké', { profileId: key, ...(route === 'coffre' && { coffre: true }) });
    return true;
  }

  /** Stores all of them or none. */
  storeMany(pairs: readonly (readonly [key: string, secret: string])[]): boolean {
    // An empty batch succeeds even where nothing could be sealed, and writes nothing.
    if (pairs.length === 0) return true;
    const route = this.voieDe();
    const sealed = route && this.#sealAll(pairs, route);
    // The keys come from the sealed record, where a repeated key stands once: a=1, b=2, a=3 gives
    // "a" and "b", with 3 kept for "a".
    if (!sealed || !this.#write({ ...this.#file.value, ...sealed }, Object.keys(sealed))) return false;
    logInfo('Credentials stockés en lot', { count: Object.keys(sealed).length });
    return true;
  }

  /** The secret in clear; nothing when there is none or it can't be opened now. */
  retrieve(key: string): string | undefined {
    const value = this.#file.value[key] ?? '';
    // The value itself shows what sealed it. A secret from the vault therefore still opens with
    // the master key after a keyring has become the route for new ones.
    return isVaultValue(value) ? this.#openFromVault(key, value) : this.#openFromKeyring(key, value);
  }

  has(key: string): boolean {
    // Doesn't try to open the value, so it can be true while retrieve gives nothing, for example
    // behind the lock.
    return Boolean(this.#file.value[key]);
  }

  delete(key: string): boolean {
    if (this.#remove([key]) === 0) return false;
    logInfo('Credential supprimé', { profileId: key });
    return true;
  }

  /** Gives how many were removed: all that were there, or none. */
  deleteMany(keys: readonly string[]): number {
    const count = this.#remove(keys);
    if (count > 0) logInfo('Credentials supprimés en lot', { count });
    return count;
  }

  secretsDuCoffre(): number {
    // Check estCharge before relying on a zero: a file that can't be read yields no secrets to
    // count.
    return Object.values(this.#file.value).filter(isVaultValue).length;
  }

  /** False while the file can't be read: nobody knows then what the vault still seals. */
  estCharge(): boolean {
    return !this.#file.unreadable;
  }

  /** Hands the vault's secrets to the system's keyring and deletes the vault. */
  quitterCoffre(): boolean {
    if (this.#platform !== 'linux') return true;
    // Deleting the vault now could destroy the only key to secrets that nobody was able to list.
    if (!this.estCharge()) return false;
    const sealed = Object.entries(this.#file.value).filter(([, value]) => isVaultValue(value));
    if (sealed.length === 0) {
      // With nothing to hand over, neither the master key nor a keyring is needed; a leftover
      // vault is simply deleted.
      return this.#vault.getMasterVaultState() === 'aucun' || this.#vault.deleteMasterVault();
    }
    const masterKey = this.#vault.getMasterVaultKey();
    // The vault must be open to read the secrets, and the keyring both "sur" and usable to take
    // them. Otherwise everything stays as it was.
    if (!masterKey || !this.trousseauSur() || !this.#keyring.isAvailable()) return false;
    // Collected in memory first. One secret that won't open stops the handover before the file or
    // the vault has changed.
    const resealed: Record<string, string> = {};
    try {
      for (const [key, value] of sealed) {
        const secret = openVaultValue(masterKey, value);
        if (secret === undefined) throw new Error(`${key} : dechiffrement impossible`);
        resealed[key] = this.#keyring.seal(secret);
      }
    } catch (error) {
      logError('Coffre : passage au trousseau impossible', { error: errorMessage(error) });
      return false;
    }
    // The file must be written before the vault goes, or a failed write would leave values that no
    // key opens. The secrets themselves stay the same, so this bypasses #write and announces no
    // change.
    if (!this.#file.write({ ...this.#file.value, ...resealed })) return false;
    logInfo('Coffre : secrets passes au trousseau du systeme', { count: sealed.length });
    // If the deletion fails the result is false, though the secrets are already with the keyring.
    // A further call finds none sealed by the vault and just tries the deletion again.
    return this.#vault.deleteMasterVault();
  }

  /** True where there is no Touch ID to ask. */
  async promptTouchId(
    reason = 'accéder à vos identifiants de connexion',
    limitMs?: number,
  ): Promise<boolean> {
    if (this.#platform !== 'darwin') return true;
    let timer: NodeJS.Timeout | undefined;
    // Both outcomes become a boolean, so a refused prompt doesn't reject and callers need no
    // catch.
    const granted = this.#touchId.prompt(reason).then(
      () => true,
      () => {
        logWarn('Authentification Touch ID refusée ou indisponible');
        return false;
      },
    );
    if (limitMs === undefined) return granted;
    const timedOut = new Promise<boolean>((resolve) => {
      timer = setTimeout(() => {
        logWarn('Authentification Touch ID : délai dépassé sans réponse');
        resolve(false);
      }, limitMs);
    });
    // Whichever comes first decides; an answer after the limit no longer counts. Clearing the
    // timer keeps it from logging a timeout after the user has answered.
    return Promise.race([granted, timedOut]).finally(() => clearTimeout(timer));
  }

  #sealAll(pairs: readonly (readonly [string, string])[], route: Route): Record<string, string> | undefined {
    try {
      // Seals the whole batch before anything is written, so a single failure gives undefined and
      // the callers store none of it.
      return Object.fromEntries(pairs.map(([key, secret]) => [key, this.#seal(secret, route)]));
    } catch (error) {
      logError('Erreur chiffrement credential', { error: errorMessage(error) });
      return undefined;
    }
  }

  #seal(secret: string, route: Route): string {
    if (route === 'systeme') return this.#keyring.seal(secret);
    const masterKey = this.#vault.getMasterVaultKey();
    // The error goes no further than #sealAll, which turns it into a refused write; a secret is
    // never passed on unsealed.
    if (!masterKey) throw new Error('coffre ferme');
    return sealVaultValue(masterKey, secret);
  }

  #openFromVault(key: string, value: string): string | undefined {
    const masterKey = this.#vault.getMasterVaultKey();
    if (!masterKey) {
      logWarn('Secret du coffre illisible : mot de passe maitre non saisi', { profileId: key });
      return undefined;
    }
    const secret = openVaultValue(masterKey, value);
    // Here the vault is open but the value didn't yield to its key, unlike the case above, which
    // entering the master password can cure.
    if (secret === undefined) logError('Erreur déchiffrement credential du coffre', { profileId: key });
    return secret;
  }

  #openFromKeyring(key: string, value: string): string | undefined {
    if (!this.#keyring.isAvailable()) {
      logError('Chiffrement du systeme indisponible');
      return undefined;
    }
    // Nothing stored under the key is an ordinary answer, so no opening is tried and no error is
    // logged.
    if (!value) return undefined;
    try {
      return this.#keyring.open(value);
    } catch (error) {
      logError('Erreur déchiffrement credential', { profileId: key, error: errorMessage(error) });
      return undefined;
    }
  }

  #remove(keys: readonly string[]): number {
    // Works on a copy, so that a failed write leaves the record in memory as it was.
    const credentials = { ...this.#file.value };
    // Repeated keys count once, and hasOwn keeps inherited names such as "toString" from passing
    // for stored keys.
    const present = [...new Set(keys)].filter((key) => Object.hasOwn(credentials, key));
    if (present.length === 0) return 0;
    for (const key of present) delete credentials[key];
    return this.#write(credentials, present) ? present.length : 0;
  }

  #write(credentials: Credentials, changedKeys: readonly string[]): boolean {
    // The steps below depend on this one: after a failed write the cache stays and nobody is told
    // of a change.
    if (!this.#file.write(credentials)) return false;
    // A private key that was decrypted with an old pass phrase must not outlive it. A change to
    // "sshkey:…" or "…:passphrase" clears the cache; a plain profile password doesn't.
    if (changedKeys.some((key) => privateKeyCredentialPattern.test(key))) this.#clearDecryptedKeyCache();
    notifyDataChanged('secrets', changedKeys);
    return true;
  }
}
