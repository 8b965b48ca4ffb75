/*
 * Keeps one-time-password entries in a sealed file and, while unlocked, in memory together with
 * their key. Password work runs through one queue, as deriving a key takes time; changes to
 * entries are synchronous and reach the file before memory. Locking drops the memory and raises a
 * counter, which work already under way compares before it opens anything. A timer locks the vault
 * after a while without use, and on macOS the password can be kept sealed by the keyring behind a
 * Touch ID prompt.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { chmodSync, copyFileSync, existsSync, readFileSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Secret, TOTP } from 'otpauth';
import type { TouchId } from '../../desktop/mac.ts';
import type { Keyring } from '../../desktop/shell.ts';
import type {
  OtpCode,
  OtpImportResult,
  OtpToken,
  OtpTokenInput,
  OtpTokenPatch,
  OtpUriFields,
} from '../../model/otp.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { errorMessage } from '../core/error-message.ts';
import { logError, logInfo, logWarn } from '../core/log.ts';
import { readIfPresent } from '../stores/json-file.ts';
import { patchRecord, withoutValuelessFields } from '../stores/record-fields.ts';
import { writeFileWhole } from '../stores/write-file-whole.ts';
import { readAegisExport } from './aegis-export.ts';
import type { BiometricUnlock } from './app-lock-service.ts';
import { OneAtATime } from './one-at-a-time.ts';
import { parseOtpUri } from './otp-uri.ts';
import { deriveOtpVaultKey, type OpenedOtpVault, openOtpVault, sealOtpVault } from './otp-vault-file.ts';

export interface OtpVaultOptions {
  path: string;
  keyring: Keyring;
  touchId: TouchId;
  platform?: NodeJS.Platform;
}

/**
 * 'no-key' means that no password is stored, 'wrong-key' that the stored one did not open the
 * vault.
 */
export type OtpBiometricUnlock = BiometricUnlock | 'no-key' | 'wrong-key';

/**
 * In milliseconds: five minutes.
 */
const autoLockMs = 300_000;

/**
 * A function, so that each caller gets an object and a list of its own.
 */
const nothingImported = (): OtpImportResult => ({ imported: 0, skipped: 0, tokens: [] });

/** One-time-password entries under a password of their own. Codes are computed here, never in the page. */
export class OtpVault {
  readonly #path: string;
  readonly #keyring: Keyring;
  readonly #touchId: TouchId;
  readonly #isMac: boolean;
  readonly #passwordWork = new OneAtATime();
  /**
   * Ids already warned about, so that asking for the codes again and again logs a bad entry once
   * until the next lock.
   */
  readonly #reportedUngenerable = new Set<string>();
  /**
   * Undefined means locked. A change puts a new object here instead of altering the present one.
   */
  #opened: OpenedOtpVault | undefined;
  #lockTimer: NodeJS.Timeout | undefined;
  /** Tells password work that is under way that the vault was locked meanwhile. */
  #locks = 0;

  constructor({ path, keyring, touchId, platform = process.platform }: OtpVaultOptions) {
    this.#path = path;
    this.#keyring = keyring;
    this.#touchId = touchId;
    this.#isMac = platform === 'darwin';
  }

  getVaultPath(): string {
    return this.#path;
  }

  hasVault(): boolean {
    return existsSync(this.#path);
  }

  isLocked(): boolean {
    return this.#opened === undefined;
  }

  createVault(password: string): Promise<boolean> {
    return this.#passwordWork.run(async () => {
      // Checked inside the queue: of two calls made at once, the second finds the file of the
      // first and returns false.
      if (this.hasVault()) return false;
      const locks = this.#locks;
      const salt = randomBytes(32);
      const opened = { key: await deriveOtpVaultKey(password, salt), salt, tokens: [] };
      this.#write(opened);
      // If a lock came while the key was being derived, the vault exists on disk but stays locked,
      // and the result is still true.
      if (locks === this.#locks) this.#open(opened);
      logInfo('OTP : vault cree');
      return true;
    });
  }

  unlock(password: string): Promise<boolean> {
    return this.#passwordWork.run(() => this.#unlock(password));
  }

  lock(): void {
    // Counts even when the vault is locked already, as an unlocking may be under way.
    this.#locks += 1;
    this.#opened = undefined;
    this.#reportedUngenerable.clear();
    clearTimeout(this.#lockTimer);
    logInfo('OTP : vault verrouille');
  }

  getAll(): OtpToken[] {
    // A deep copy, so callers can't alter the entries held here.
    return structuredClone([...(this.#opened?.tokens ?? [])]);
  }

  add(input: OtpTokenInput): OtpToken | undefined {
    return this.#append([input])[0];
  }

  delete(id: string): boolean {
    const token = this.#find(id);
    if (!token) return false;
    // Compares by identity; this holds because nothing can replace the entries between the search
    // and the save.
    this.#save((tokens) => tokens.filter((other) => other !== token));
    logInfo('OTP : token supprime', { issuer: token.issuer });
    return true;
  }

  update(id: string, patch: OtpTokenPatch): OtpToken | undefined {
    const token = this.#find(id);
    if (!token) return undefined;
    // The time is spread last, so it wins over one in the patch.
    const changed = patchRecord(token, { ...patch, updatedAt: new Date().toISOString() });
    this.#save((tokens) => tokens.map((other) => (other === token ? changed : other)));
    this.resetLockTimer();
    return { ...changed };
  }

  generate(id: string): OtpCode | undefined {
    const token = this.#find(id);
    if (!token) return undefined;
    this.resetLockTimer();
    return this.#compute(token);
  }

  generateAll(): OtpCode[] {
    if (!this.#opened) return [];
    this.resetLockTimer();
    return this.#opened.tokens.map((token) => this.#compute(token)).filter((code) => code !== undefined);
  }

  parseUri(text: string): OtpUriFields | undefined {
    return parseOtpUri(text);
  }

  importFromUris(uris: readonly string[]): OtpImportResult {
    // Trimming also removes the carriage return left by splitting Windows lines.
    return this.#import(uris.map((uri) => parseOtpUri(uri.trim())));
  }

  importFromAegis(text: string): OtpImportResult {
    return this.#import(readAegisExport(text));
  }

  /** The file as it is: whoever has it still needs its password. */
  exportVault(): string | undefined {
    return this.#opened && readIfPresent(this.#path);
  }

  /** Puts an imported vault in the place of this one, which stays beside it as a copy. */
  installImportedVault(text: string): void {
    if (this.hasVault()) {
      const copy = `${this.#path}.bak`;
      // Comes before the write, so a failing copy leaves the present vault in place.
      copyFileSync(this.#path, copy);
      chmodSync(copy, 0o600);
    }
    writeFileWhole(this.#path, text);
    notifyDataChanged('otp');
    // The entries and key in memory belong to the former file; were they kept, the next save would
    // overwrite the imported one. Locking also stops an unlocking that has already read the former
    // text.
    this.lock();
    logInfo('OTP : coffre restaure depuis un fichier .tolvix');
  }

  changePassword(oldPassword: string, newPassword: string): Promise<boolean> {
    return this.#passwordWork.run(async () => {
      if (!this.hasVault()) return false;
      // Calls the private method, as this task already holds the queue: the public unlock would
      // wait for this task to end, and neither would finish.
      const accepted = this.#opened ? await this.#checks(oldPassword) : await this.#unlock(oldPassword);
      if (!accepted) return false;
      const salt = randomBytes(32);
      const key = await deriveOtpVaultKey(newPassword, salt);
      // Locked during the derivation: the entries are gone from memory, so there is nothing to
      // seal under the new key.
      if (!this.#opened) return false;
      // Reads the entries after the wait, so that one added during the derivation is kept.
      const opened = { key, salt, tokens: this.#opened.tokens };
      this.#write(opened);
      this.#open(opened);
      // The stored password is the old one and would no longer open the file.
      this.disableBiometric();
      logInfo('OTP : mot de passe maitre change');
      return true;
    });
  }

  getBiometricKeyPath(): string {
    return join(dirname(this.#path), 'otp-biometric.bin');
  }

  hasBiometricKey(): boolean {
    return existsSync(this.getBiometricKeyPath());
  }

  async enableBiometric(password: string): Promise<BiometricUnlock> {
    if (!this.#canSealPassword() || !this.#touchId.canPrompt()) return 'unavailable';
    try {
      // Rejects when the user declines, so nothing is stored without consent; a failure to encrypt
      // or write ends in the same 'refused'.
      await this.#touchId.prompt(getTranslations().touchIdReasonOtpEnable);
      writeFileWhole(this.getBiometricKeyPath(), this.#keyring.encrypt(password));
    } catch {
      logWarn('OTP : activation Touch ID echouee');
      return 'refused';
    }
    logInfo('OTP : Touch ID active pour le vault');
    return 'ok';
  }

  disableBiometric(): void {
    if (!this.hasBiometricKey()) return;
    rmSync(this.getBiometricKeyPath());
    logInfo('OTP : Touch ID desactive pour le vault');
  }

  async unlockBiometric(): Promise<OtpBiometricUnlock> {
    if (!this.#canSealPassword()) return 'unavailable';
    if (!this.hasBiometricKey()) return 'no-key';
    if (!this.#touchId.canPrompt()) return 'unavailable';
    try {
      await this.#touchId.prompt(getTranslations().touchIdReasonOtpUnlock);
      const password = this.#keyring.decrypt(readFileSync(this.getBiometricKeyPath()));
      // Takes the public way through the queue, which is possible because this method isn't queued
      // itself.
      if (await this.unlock(password)) {
        logInfo('OTP : vault deverrouille via Touch ID');
        return 'ok';
      }
      // Removes the stored password, so the next try answers 'no-key' without prompting.
      this.disableBiometric();
      return 'wrong-key';
    } catch {
      logWarn('OTP : Touch ID refuse ou erreur de lecture cle');
      return 'refused';
    }
  }

  resetLockTimer(): void {
    clearTimeout(this.#lockTimer);
    this.#lockTimer = setTimeout(() => this.lock(), autoLockMs);
    // A waiting timer doesn't keep the process from ending.
    this.#lockTimer.unref();
  }

  #canSealPassword(): boolean {
    return this.#isMac && this.#keyring.isAvailable();
  }

  #find(id: string): OtpToken | undefined {
    return this.#opened?.tokens.find((token) => token.id === id);
  }

  #open(opened: OpenedOtpVault): void {
    this.#opened = opened;
    this.resetLockTimer();
  }

  async #unlock(password: string): Promise<boolean> {
    // Noted before the first wait; a different count afterwards means that a lock came in between
    // and wins.
    const locks = this.#locks;
    try {
      const text = readIfPresent(this.#path);
      if (text === undefined) return false;
      const opened = await openOtpVault(text, password);
      if (locks !== this.#locks) return false;
      this.#open(opened);
      logInfo(`OTP : vault deverrouille (${opened.tokens.length} tokens)`);
      return true;
    } catch {
      logWarn('OTP : echec deverrouillage — mot de passe incorrect');
      return false;
    }
  }

  /**
   * Tries the password on the file and throws the opened result away, so a wrong one leaves the
   * unlocked vault as it was.
   */
  async #checks(password: string): Promise<boolean> {
    try {
      await openOtpVault(readFileSync(this.#path, 'utf8'), password);
      return true;
    } catch {
      logWarn('OTP : echec changement mot de passe — ancien mot de passe incorrect');
      return false;
    }
  }

  #write({ tokens, key, salt }: OpenedOtpVault): void {
    try {
      writeFileWhole(this.#path, sealOtpVault(tokens, key, salt));
    } catch (error) {
      logError('OTP : ecriture impossible', { error: errorMessage(error) });
      // The cause goes to the log only; callers get the translated message. Throwing here also
      // keeps callers from taking the change into memory and skips the notification.
      throw new Error(getTranslations().errWriteFailed);
    }
    notifyDataChanged('otp');
  }

  /** Changes the entries in memory only once the file holds the change; throws when it can't be written. */
  #save(change: (tokens: readonly OtpToken[]) => readonly OtpToken[]): void {
    if (!this.#opened) return;
    const changed = { ...this.#opened, tokens: change(this.#opened.tokens) };
    this.#write(changed);
    this.#opened = changed;
  }

  #append(inputs: readonly OtpTokenInput[]): OtpToken[] {
    // An empty list ends here, so that an import without usable entries neither writes the file
    // nor notifies.
    if (!this.#opened || inputs.length === 0) return [];
    const added = inputs.map(newToken);
    this.#save((tokens) => [...tokens, ...added]);
    this.resetLockTimer();
    for (const { issuer, account } of added) logInfo('OTP : token ajoute', { issuer, account });
    return structuredClone(added);
  }

  #import(candidates: readonly (OtpTokenInput | undefined)[]): OtpImportResult {
    if (!this.#opened) return nothingImported();
    // An undefined candidate is one that the reader couldn't use. With three candidates, one of
    // them undefined, two are imported and one is skipped.
    const inputs = candidates.filter((candidate) => candidate !== undefined);
    const tokens = this.#append(inputs);
    return { imported: tokens.length, skipped: candidates.length - inputs.length, tokens };
  }

  #compute({ id, issuer, account, secret, algorithm, digits, period }: OtpToken): OtpCode | undefined {
    // Read once for both code and countdown; two readings could fall on either side of a window's
    // end.
    const timestamp = Date.now();
    try {
      const code = new TOTP({ secret: Secret.fromBase32(secret), algorithm, digits, period }).generate({
        timestamp,
      });
      // Runs from the whole period down to 1 and never reaches 0: with a period of 30, second 60
      // gives 30 and second 89 gives 1.
      const remaining = period - (Math.floor(timestamp / 1000) % period);
      return { tokenId: id, code, remaining, period };
    } catch {
      if (!this.#reportedUngenerable.has(id)) {
        this.#reportedUngenerable.add(id);
        logWarn('OTP : code impossible a calculer pour ce jeton, les autres restent affiches', {
          issuer,
          account,
        });
      }
      // Caught for this entry alone, so generateAll can leave it out and still show the others.
      return undefined;
    }
  }
}

/**
 * Fills in what the input leaves open. Digits and period use ||, so a 0 also becomes 6 or 30. The
 * folder is the field that may stay undefined, and both times are the same instant.
 */
function newToken({ issuer, account, secret, algorithm, digits, period, folder }: OtpTokenInput): OtpToken {
  const now = new Date().toISOString();
  return withoutValuelessFields<OtpToken>({
    id: randomUUID(),
    issuer,
    account: account ?? '',
    secret,
    algorithm: algorithm ?? 'SHA1',
    digits: digits || 6,
    period: period || 30,
    folder,
    createdAt: now,
    updatedAt: now,
  });
}
