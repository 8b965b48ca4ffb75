import { pbkdf2, randomBytes, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { TouchId } from '../../desktop/mac.ts';
import { appLockLimits } from '../../model/password-change.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { logError, logInfo, logWarn } from '../core/log.ts';
import type { SettingsService } from '../core/settings/settings-service.ts';
import type { MasterPasswordVault } from './master-password-vault.ts';
import { OneAtATime } from './one-at-a-time.ts';

export type BiometricUnlock = 'ok' | 'unavailable' | 'refused';

/** Called in this order when locking also ends the sessions. */
export interface SessionsToEnd {
  ssh(): unknown;
  rdp(): unknown;
  vnc(): unknown;
  serial(): unknown;
  telnet(): unknown;
}

export interface AppLockOptions {
  settings: Pick<SettingsService, 'getAll' | 'update'>;
  vault: MasterPasswordVault;
  otpVault: { isLocked(): boolean; lock(): void };
  touchId: TouchId;
  clearDecryptedKeyCache(): void;
  sessions: SessionsToEnd;
  /** Tells every window. */
  sendLocked(): void;
  platform?: NodeJS.Platform;
}

const defaultTimeoutMinutes = 10;

/** The longest delay that a timer takes; beyond it Node fires at once. */
const longestDelayMs = 2_147_483_647;

/** The password counts as typed, without normalisation. */
function hashPassword(password: string, salt: Buffer): Promise<Buffer> {
  return promisify(pbkdf2)(password, salt, 100_000, 64, 'sha512');
}

/** Locks the whole application behind one master password. */
export class AppLockService {
  readonly #options: AppLockOptions;
  readonly #passwordWork = new OneAtATime();
  #unlocked = false;
  #lockTimer: NodeJS.Timeout | undefined;
  /** Tells password work that is under way that the application was locked meanwhile. */
  #locks = 0;

  constructor(options: AppLockOptions) {
    this.#options = options;
  }

  isEnabled(): boolean {
    const { appLockHash, appLockSalt } = this.#options.settings.getAll();
    return Boolean(appLockHash && appLockSalt);
  }

  /** The gate of everything that opens, drives or feeds a session. */
  getIsUnlocked(): boolean {
    return this.#unlocked || !this.isEnabled();
  }

  enable(password: string): Promise<boolean> {
    return this.#workOnPassword(() => this.#setPassword(password, this.#locks));
  }

  disable(password: string): Promise<boolean> {
    return this.#workOnPassword(async () => {
      if (!(await this.#matches(password))) return false;
      this.#options.settings.update({ appLockHash: undefined, appLockSalt: undefined });
      this.#unlocked = true;
      this.#options.vault.closeMasterVault();
      clearTimeout(this.#lockTimer);
      logInfo('AppLock : mot de passe maitre desactive');
      return true;
    });
  }

  verifierMotDePasse(password: string): Promise<boolean> {
    return this.#matches(password);
  }

  unlock(password: string): Promise<boolean> {
    return this.#workOnPassword(async () => {
      const locks = this.#locks;
      if (!this.isEnabled()) {
        this.#unlocked = true;
        return true;
      }
      if (!(await this.#matches(password))) {
        logWarn('AppLock : tentative de deverrouillage echouee');
        return false;
      }
      // First the vault: whoever sees the application unlocked may ask for a secret at once.
      await this.#options.vault.unlockMasterVault(password);
      if (locks !== this.#locks) return false;
      this.#unlocked = true;
      this.resetLockTimer();
      logInfo('AppLock : deverrouille');
      return true;
    });
  }

  async unlockBiometric(): Promise<BiometricUnlock> {
    const { settings, touchId, platform = process.platform } = this.#options;
    if (!this.isEnabled()) {
      this.#unlocked = true;
      return 'ok';
    }
    const isWanted = platform === 'darwin' && settings.getAll().touchIdEnabled === true;
    if (!isWanted || !touchId.canPrompt()) return 'unavailable';
    try {
      await touchId.prompt(getTranslations().touchIdReasonAppLock);
    } catch {
      logWarn('AppLock : Touch ID refuse ou indisponible');
      return 'refused';
    }
    this.#unlocked = true;
    this.resetLockTimer();
    logInfo('AppLock : deverrouille via Touch ID');
    return 'ok';
  }

  /** Does all its steps even when the application is locked already. */
  lock(): void {
    if (!this.isEnabled()) return;
    const { settings, otpVault, clearDecryptedKeyCache, vault, sendLocked } = this.#options;
    this.#locks += 1;
    this.#unlocked = false;
    clearTimeout(this.#lockTimer);
    logInfo('AppLock : verrouille');
    if (!otpVault.isLocked()) {
      otpVault.lock();
      logInfo('AppLock : vault OTP reverrouille');
    }
    clearDecryptedKeyCache();
    vault.closeMasterVault();
    if (settings.getAll().disconnectSessionsOnLock) this.#endSessions();
    sendLocked();
  }

  changePassword(oldPassword: string, newPassword: string): Promise<boolean> {
    return this.#workOnPassword(async () => {
      const { vault } = this.#options;
      const locks = this.#locks;
      if (!(await this.#matches(oldPassword))) return false;
      if (vault.getMasterVaultState() === 'ferme') {
        if (vault.readMasterVaultFile() === 'illisible') return false;
        await vault.unlockMasterVault(oldPassword);
      }
      // Between here and the end both passwords open the vault, so that a crash locks nobody out.
      const vaultIsOpen = vault.getMasterVaultKey() !== undefined;
      if (vaultIsOpen && !(await vault.addPassword(newPassword))) return false;
      if (!(await this.#setPassword(newPassword, locks))) return false;
      if (vaultIsOpen) await vault.keepOnlyPassword(newPassword);
      return true;
    });
  }

  /** Starts the time without activity anew, after which the application locks itself. */
  resetLockTimer(): void {
    if (!this.#unlocked || !this.isEnabled()) return;
    clearTimeout(this.#lockTimer);
    const { appLockTimeoutMinutes } = this.#options.settings.getAll();
    const isNumber = typeof appLockTimeoutMinutes === 'number' && !Number.isNaN(appLockTimeoutMinutes);
    const minutes = isNumber ? appLockTimeoutMinutes : defaultTimeoutMinutes;
    if (minutes <= 0) return;
    this.#lockTimer = setTimeout(() => this.lock(), Math.min(minutes * 60_000, longestDelayMs));
    this.#lockTimer.unref();
  }

  /** One after the other. Whatever comes of it, the vault doesn't stay open behind the lock. */
  #workOnPassword(work: () => Promise<boolean>): Promise<boolean> {
    return this.#passwordWork.run(async () => {
      try {
        return await work();
      } finally {
        if (!this.getIsUnlocked()) this.#options.vault.closeMasterVault();
      }
    });
  }

  async #matches(password: string): Promise<boolean> {
    const { appLockHash, appLockSalt } = this.#options.settings.getAll();
    if (!appLockHash || !appLockSalt) return false;
    const hash = await hashPassword(password, Buffer.from(appLockSalt, 'base64'));
    const given = Buffer.from(hash.toString('base64'));
    const stored = Buffer.from(appLockHash);
    return given.length === stored.length && timingSafeEqual(given, stored);
  }

  /** Leaves the application unlocked. Changes nothing when it was locked since `locks` was read. */
  async #setPassword(password: string, locks: number): Promise<boolean> {
    if (password.length < appLockLimits.minPassword) {
      logWarn('AppLock : mot de passe trop court (minimum 8 caracteres)');
      return false;
    }
    const salt = randomBytes(32);
    const hash = await hashPassword(password, salt);
    if (locks !== this.#locks) return false;
    this.#options.settings.update({
      appLockHash: hash.toString('base64'),
      appLockSalt: salt.toString('base64'),
    });
    this.#unlocked = true;
    await this.#options.vault.unlockMasterVault(password);
    this.resetLockTimer();
    logInfo('AppLock : mot de passe maitre active');
    return true;
  }

  #endSessions(): void {
    const { ssh, rdp, vnc, serial, telnet } = this.#options.sessions;
    void endSessions('SSH', ssh);
    void endSessions('RDP', rdp);
    void endSessions('VNC', vnc);
    void endSessions('serie', serial);
    void endSessions('Telnet', telnet);
    logInfo('AppLock : sessions deconnectees (disconnectSessionsOnLock)');
  }
}

/** Starts at once and never fails: nothing may keep the application from locking. */
async function endSessions(kind: string, disconnectAll: () => unknown): Promise<void> {
  try {
    await disconnectAll();
  } catch (error) {
    logError(`AppLock : erreur deconnexion ${kind}`, { error: errorMessage(error) });
  }
}
