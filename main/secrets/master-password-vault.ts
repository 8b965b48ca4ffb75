import { randomBytes } from 'node:crypto';
import { existsSync, rmSync } from 'node:fs';
import type { MasterVaultState } from '../../model/keyring-state.ts';
import { errorMessage } from '../core/error-message.ts';
import { logError, logInfo, logWarn } from '../core/log.ts';
import { readIfPresent } from '../stores/json-file.ts';
import { writeFileWhole } from '../stores/write-file-whole.ts';
import type { SystemKeyring } from './system-keyring.ts';
import {
  isMasterVaultEnvelope,
  type MasterVaultEnvelope,
  masterKeyLength,
  unwrapMasterKey,
  wrapMasterKey,
} from './vault-envelope.ts';

export interface MasterVaultFile {
  version: 1;
  /** Each wraps the same master key: usually one, two while the password changes. */
  enveloppes: MasterVaultEnvelope[];
}

export interface MasterPasswordVaultOptions {
  path: string;
  keyring: Pick<SystemKeyring, 'probeSystemKeyring'>;
  platform?: NodeJS.Platform;
}

/**
 * Holds the key that seals secrets on Linux machines whose keyring can't be trusted. On disk the key is
 * only found wrapped by the master password; other systems never have this vault.
 */
export class MasterPasswordVault {
  readonly #path: string;
  readonly #keyring: MasterPasswordVaultOptions['keyring'];
  readonly #isLinux: boolean;
  #masterKey: Buffer | undefined;
  /** Tells an opening that is under way that the vault was closed meanwhile. */
  #closings = 0;

  constructor({ path, keyring, platform = process.platform }: MasterPasswordVaultOptions) {
    this.#path = path;
    this.#keyring = keyring;
    this.#isLinux = platform === 'linux';
  }

  /** Only then may a vault be created; an existing one opens in any case. */
  isMasterVaultRequired(): boolean {
    return this.#isLinux && !this.#keyring.probeSystemKeyring().sur;
  }

  getMasterVaultState(): MasterVaultState {
    if (this.#masterKey) return 'ouvert';
    return this.#isLinux && existsSync(this.#path) ? 'ferme' : 'aucun';
  }

  getMasterVaultKey(): Buffer | undefined {
    return this.#masterKey;
  }

  closeMasterVault(): void {
    this.#closings += 1;
    this.#masterKey?.fill(0);
    this.#masterKey = undefined;
  }

  deleteMasterVault(): boolean {
    this.closeMasterVault();
    if (!this.#isLinux) return true;
    try {
      rmSync(this.#path, { force: true });
      return true;
    } catch (error) {
      logError('Coffre : suppression impossible', { error: errorMessage(error) });
      return false;
    }
  }

  /** Gives the envelopes that are whole; "illisible" for a file without any, which is left as it is. */
  readMasterVaultFile(): MasterVaultFile | 'illisible' | undefined {
    let text: string | undefined;
    try {
      text = readIfPresent(this.#path);
    } catch (error) {
      logError('Coffre : lecture impossible', { error: errorMessage(error) });
      return 'illisible';
    }
    if (text === undefined) return undefined;
    const enveloppes = parseEnvelopes(text);
    if (enveloppes.length > 0) return { version: 1, enveloppes };
    logError('Coffre : fichier illisible, laisse tel quel');
    return 'illisible';
  }

  writeMasterVaultFile(document: MasterVaultFile): boolean {
    try {
      writeFileWhole(this.#path, JSON.stringify(document, null, 2), `${this.#path}.${process.pid}.tmp`);
      return true;
    } catch (error) {
      logError('Coffre : ecriture impossible', { error: errorMessage(error) });
      return false;
    }
  }

  /** Opens the vault, or creates it where there is none and no keyring to do without it. */
  async unlockMasterVault(password: string): Promise<boolean> {
    if (!this.#isLinux) return false;
    const closings = this.#closings;
    const file = this.readMasterVaultFile();
    if (file === 'illisible') return false;
    const masterKey = file ? await this.#openFile(file, password) : await this.#create(password);
    if (!masterKey || closings !== this.#closings) return false;
    this.closeMasterVault();
    this.#masterKey = masterKey;
    return true;
  }

  /** Lets one more password open the vault, which is open now. */
  async addPassword(password: string): Promise<boolean> {
    const masterKey = this.#masterKey;
    if (!masterKey) return false;
    const envelope = await wrapMasterKey(masterKey, password);
    const file = this.readMasterVaultFile();
    if (!file || file === 'illisible') return false;
    return this.writeMasterVaultFile({ version: 1, enveloppes: [...file.enveloppes, envelope] });
  }

  /** Takes the vault away from every other password. Without an envelope of this one nothing changes. */
  async keepOnlyPassword(password: string): Promise<void> {
    const file = this.readMasterVaultFile();
    if (!file || file === 'illisible') return;
    const keys = await Promise.all(file.enveloppes.map((envelope) => unwrapMasterKey(envelope, password)));
    const masterKey = this.#masterKey;
    const kept = file.enveloppes.filter((_, index) => masterKey && keys[index]?.equals(masterKey));
    if (kept.length === 0 || kept.length === file.enveloppes.length) return;
    this.writeMasterVaultFile({ version: 1, enveloppes: kept });
  }

  async #openFile({ enveloppes }: MasterVaultFile, password: string): Promise<Buffer | undefined> {
    for (const envelope of enveloppes) {
      const masterKey = await unwrapMasterKey(envelope, password);
      if (masterKey) return masterKey;
    }
    logWarn("Coffre : aucune enveloppe ne s'ouvre avec ce mot de passe");
    return undefined;
  }

  async #create(password: string): Promise<Buffer | undefined> {
    if (!this.isMasterVaultRequired()) return undefined;
    const masterKey = randomBytes(masterKeyLength);
    const envelope = await wrapMasterKey(masterKey, password);
    if (!this.writeMasterVaultFile({ version: 1, enveloppes: [envelope] })) return undefined;
    logInfo('Coffre cree : secrets chiffres par le mot de passe maitre (Linux sans trousseau)');
    return masterKey;
  }
}

function parseEnvelopes(text: string): MasterVaultEnvelope[] {
  try {
    const document: unknown = JSON.parse(text);
    const enveloppes = (document as { enveloppes?: unknown } | null)?.enveloppes;
    return Array.isArray(enveloppes) ? enveloppes.filter(isMasterVaultEnvelope) : [];
  } catch {
    return [];
  }
}
