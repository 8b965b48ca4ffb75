/*
 * Connects the app lock's requests to its service, the credential store and the vault. Requests
 * that carry a password are registered as guarded and checked against a schema before any service
 * sees them; the others go straight to the service. Refusals come back as translated failures, and
 * turning the lock on or off also has to keep the vault and the stored credentials in step with
 * it.
 */
import { z } from 'zod';
import { appLockLimits } from '../../model/password-change.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { validationFailure } from '../core/field-schemas.ts';
import { logDebug } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { AppLockService } from './app-lock-service.ts';
import type { CredentialStore } from './credential-store.ts';
import type { MasterPasswordVault } from './master-password-vault.ts';

/**
 * A password that is only compared needs one character. The minimum length binds new passwords
 * alone, so a short wrong entry is answered as wrong, not as too short.
 */
const PasswordSchema = z.string().min(1).max(appLockLimits.password);
const NewPasswordSchema = z.string().min(appLockLimits.minPassword).max(appLockLimits.password);
const PasswordChangeRequest = z.object({ oldPassword: PasswordSchema, newPassword: NewPasswordSchema });

export interface AppLockHandlerServices {
  appLock: AppLockService;
  credentials: CredentialStore;
  vault: MasterPasswordVault;
}

export function registerAppLockHandlers(
  registration: RequestRegistration,
  { appLock, credentials, vault }: AppLockHandlerServices,
): void {
  registration.registerHandler('appLock.isEnabled', () => ({ success: true, data: appLock.isEnabled() }));
  registration.registerHandler('appLock.isUnlocked', () => ({
    success: true,
    data: appLock.getIsUnlocked(),
  }));

  registration.registerGuardedHandler('appLock.enable', async (input) => {
    const t = getTranslations();
    const { data: password } = NewPasswordSchema.safeParse(input);
    if (password === undefined) {
      return failure(t.errMasterPasswordMinLength(appLockLimits.minPassword));
    }
    // enable() itself doesn't look for an existing password and would overwrite its hash and salt,
    // so an enabled lock has to be refused here first.
    if (appLock.isEnabled() || !(await appLock.enable(password))) return failure(t.errAppLockEnableFailed);
    await replaceForeignVault(password);
    return { success: true };
  });

  registration.registerGuardedHandler('appLock.disable', async (input) => {
    const t = getTranslations();
    const { data: password } = PasswordSchema.safeParse(input);
    if (password === undefined) return failure(t.errInvalidPassword);
    // Checked before the credentials are touched, so that a wrong password changes nothing.
    if (!(await appLock.verifierMotDePasse(password))) return failure(t.errWrongPassword);
    // Has to come before disable(), which closes the vault. On a refusal the lock stays on, and
    // the number of secrets picks the message: 3 are named in it, 0 gives the general error.
    if (!credentials.quitterCoffre()) {
      const secrets = credentials.secretsDuCoffre();
      return failure(secrets > 0 ? t.errCoffreDesactivation(secrets) : t.error);
    }
    return (await appLock.disable(password)) ? { success: true } : failure(t.errWrongPassword);
  });

  registration.registerGuardedHandler('appLock.unlock', async (input) => {
    const t = getTranslations();
    const { data: password } = PasswordSchema.safeParse(input);
    if (password === undefined) return failure(t.errInvalidPassword);
    return (await appLock.unlock(password)) ? { success: true } : failure(t.errWrongPassword);
  });

  registration.registerHandler('appLock.unlockBiometric', async () => {
    const t = getTranslations();
    const outcome = await appLock.unlockBiometric();
    if (outcome === 'ok') return { success: true };
    return failure(outcome === 'unavailable' ? t.errTouchIdUnavailable : t.errTouchIdRefused);
  });

  registration.registerHandler('appLock.lock', () => {
    appLock.lock();
    return { success: true };
  });

  registration.registerGuardedHandler('appLock.changePassword', async (input) => {
    const { data, error } = PasswordChangeRequest.safeParse(input);
    if (error) return validationFailure(error);
    // The service answers false for several reasons, a wrong old password being only one of them,
    // so the message needs a second check.
    if (await appLock.changePassword(data.oldPassword, data.newPassword)) return { success: true };
    // The vault's file can refuse the change too, and nobody should doubt a password that is right.
    const isRight = await appLock.verifierMotDePasse(data.oldPassword);
    const t = getTranslations();
    return failure(isRight ? t.errWriteFailed : t.errCurrentPasswordWrong);
  });

  registration.registerHandler('appLock.resetLockTimer', () => {
    appLock.resetLockTimer();
    return { success: true };
  });

  logDebug('Handlers AppLock enregistres');

  /**
   * An older vault that no password opens any more would keep new secrets out for good. It goes when it
   * seals nothing, which only a readable credential file can tell.
   */
  async function replaceForeignVault(password: string): Promise<void> {
    // enable() has already tried the new password on the vault, so its state means something only
    // after that call.
    const isShut = vault.isMasterVaultRequired() && vault.getMasterVaultState() === 'ferme';
    // The store must be loaded before its count is believed: 0 from an unread file proves nothing.
    // A single sealed secret is enough to keep the vault.
    if (!isShut || !credentials.estCharge() || credentials.secretsDuCoffre() > 0) return;
    // The new password is tried again only once the old vault is really deleted; if that fails,
    // the lock stays enabled all the same.
    if (vault.deleteMasterVault()) await vault.unlockMasterVault(password);
  }
}
