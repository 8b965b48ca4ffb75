/*
 * Puts the vault behind named otp requests. Input from the caller is parsed with a zod schema or
 * passed through textOrNothing before it reaches the vault, and what the vault returns (a boolean,
 * an outcome word, an entry or undefined) becomes a success or a translated failure. The handlers
 * keep no state of their own: whether the vault is locked is the vault's to know, and a locked
 * vault shows up here as false, undefined or an empty list.
 */
import { z } from 'zod';
import {
  isValidOtpSecret,
  normalizeOtpSecret,
  otpAlgorithms,
  otpImportFormats,
  otpLimits,
} from '../../model/otp.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { textOrNothing, validationFailure } from '../core/field-schemas.ts';
import { logDebug } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { OtpVault } from './otp-vault.ts';

/**
 * Has no lower limit beyond one character, so a short password is still tried against the vault;
 * the minimum length binds new passwords only.
 */
const PasswordSchema = z.string().min(1).max(otpLimits.vaultPassword);
const NewPasswordSchema = z.string().min(otpLimits.minVaultPassword).max(otpLimits.vaultPassword);
const PasswordChangeRequest = z.object({ oldPassword: PasswordSchema, newPassword: NewPasswordSchema });

const IssuerSchema = z.string().min(1).max(otpLimits.issuer);
const AccountSchema = z.string().max(otpLimits.account);
/**
 * The length limits apply to the text as given; normalising comes next, and validity is judged on
 * the result. Two blanks thus pass min(1) and fail at the last step. The parsed value is the
 * normalised one, which is what the vault stores.
 */
const SecretSchema = z
  .string()
  .min(1)
  .max(otpLimits.secret)
  .transform(normalizeOtpSecret)
  .refine(isValidOtpSecret);
const AlgorithmSchema = z.enum(otpAlgorithms);
/**
 * Any other count is refused here, whereas parseOtpUri turns it into 6.
 */
const DigitsSchema = z.literal([6, 8]);
const PeriodSchema = z.int().min(otpLimits.minPeriod).max(otpLimits.maxPeriod);
const FolderSchema = z.string().max(otpLimits.folder).optional();

/**
 * Algorithm, digits and period may stay undefined; newToken in the vault then fills in SHA1, 6 and
 * 30.
 */
const OtpTokenInput = z.object({
  issuer: IssuerSchema,
  account: AccountSchema.default(''),
  secret: SecretSchema,
  algorithm: AlgorithmSchema.optional(),
  digits: DigitsSchema.optional(),
  period: PeriodSchema.optional(),
  folder: FolderSchema,
});

/** A folder without a value is taken away; the other fields can only change. */
const OtpTokenPatch = z.object({
  issuer: IssuerSchema.exactOptional(),
  account: AccountSchema.exactOptional(),
  secret: SecretSchema.exactOptional(),
  algorithm: AlgorithmSchema.exactOptional(),
  digits: DigitsSchema.exactOptional(),
  period: PeriodSchema.exactOptional(),
  folder: FolderSchema,
});

const OtpImportRequest = z.object({ content: z.string().min(1), format: z.enum(otpImportFormats) });

/**
 * One issue with the secret outweighs all others: a blank secret together with a period of 9 is
 * answered with the message about the secret.
 */
function otpValidationFailure(error: z.ZodError) {
  const concernsSecret = error.issues.some((issue) => issue.path[0] === 'secret');
  return concernsSecret ? failure(getTranslations().errOtpSecretInvalid) : validationFailure(error);
}

/**
 * Exceptions are not caught in these handlers: when the vault can't write its file, the request
 * rejects with the vault's translated error instead of returning a failure.
 */
export function registerOtpHandlers(registration: RequestRegistration, vault: OtpVault): void {
  registration.registerHandler('otp.hasVault', () => ({ success: true, data: vault.hasVault() }));
  registration.registerHandler('otp.isLocked', () => ({ success: true, data: vault.isLocked() }));

  registration.registerHandler('otp.createVault', async (input) => {
    const t = getTranslations();
    const { data: password } = NewPasswordSchema.safeParse(input);
    if (password === undefined) return failure(t.errPasswordLength);
    // False means that a file is already there, even a damaged one; it is not overwritten.
    return (await vault.createVault(password)) ? { success: true } : failure(t.errVaultExists);
  });

  registration.registerHandler('otp.unlock', async (input) => {
    const t = getTranslations();
    const { data: password } = PasswordSchema.safeParse(input);
    if (password === undefined) return failure(t.errInvalidPassword);
    // False also stands for a missing or damaged file and for a lock that came during the work;
    // all of them get this one message.
    return (await vault.unlock(password)) ? { success: true } : failure(t.errWrongPassword);
  });

  registration.registerHandler('otp.unlockBiometric', async () => {
    const t = getTranslations();
    const outcome = await vault.unlockBiometric();
    if (outcome === 'ok') return { success: true };
    // Needs a text for each outcome but 'ok', which has returned above; the lookup below relies on
    // that.
    const messages = {
      unavailable: t.errTouchIdUnavailable,
      'no-key': t.errTouchIdNotSetOtp,
      'wrong-key': t.errTouchIdKeyInvalid,
      refused: t.errTouchIdRefused,
    };
    return failure(messages[outcome]);
  });

  registration.registerHandler('otp.enableBiometric', async (input) => {
    const t = getTranslations();
    const { data: password } = PasswordSchema.safeParse(input);
    if (password === undefined) return failure(t.errInvalidPassword);
    const outcome = await vault.enableBiometric(password);
    if (outcome === 'ok') return { success: true };
    return failure(outcome === 'unavailable' ? t.errTouchIdUnavailable : t.errTouchIdRefused);
  });

  registration.registerHandler('otp.disableBiometric', () => {
    vault.disableBiometric();
    return { success: true };
  });

  registration.registerHandler('otp.hasBiometric', () => ({ success: true, data: vault.hasBiometricKey() }));

  registration.registerHandler('otp.lock', () => {
    vault.lock();
    return { success: true };
  });

  // A locked vault answers with success and an empty list, so a caller has to ask otp.isLocked to
  // tell it from an empty vault.
  registration.registerHandler('otp.getAll', () => ({ success: true, data: vault.getAll() }));

  registration.registerHandler('otp.add', (input) => {
    const { data, error } = OtpTokenInput.safeParse(input);
    if (error) return otpValidationFailure(error);
    // With a single entry, undefined can only mean locked, as a failed write throws.
    const token = vault.add(data);
    return token ? { success: true, data: token } : failure(getTranslations().errVaultLocked);
  });

  registration.registerHandler('otp.delete', (id) =>
    vault.delete(textOrNothing(id)) ? { success: true } : failure(getTranslations().errTokenNotFound),
  );

  registration.registerHandler('otp.update', (id, changes) => {
    const { data, error } = OtpTokenPatch.safeParse(changes);
    if (error) return otpValidationFailure(error);
    const token = vault.update(textOrNothing(id), data);
    return token ? { success: true, data: token } : failure(getTranslations().errTokenNotFoundOrLocked);
  });

  registration.registerHandler('otp.generate', (id) => {
    const code = vault.generate(textOrNothing(id));
    // Undefined also covers an entry whose code can't be computed.
    return code ? { success: true, data: code } : failure(getTranslations().errTokenNotFoundOrLocked);
  });

  registration.registerHandler('otp.generateAll', () => ({ success: true, data: vault.generateAll() }));

  registration.registerHandler('otp.parseUri', (uri) => {
    const fields = vault.parseUri(textOrNothing(uri));
    return fields ? { success: true, data: fields } : failure(getTranslations().errInvalidUri);
  });

  registration.registerHandler('otp.import', (input) => {
    const { data, error } = OtpImportRequest.safeParse(input);
    if (error) return validationFailure(error);
    if (data.format === 'aegis') return { success: true, data: vault.importFromAegis(data.content) };
    // Blank lines go before the vault counts, so they are not reported as skipped. A carriage
    // return at the end of a line stays on and is trimmed by importFromUris.
    const uris = data.content.split('\n').filter((line) => line.trim() !== '');
    return { success: true, data: vault.importFromUris(uris) };
  });

  registration.registerHandler('otp.export', () => {
    // The text is the sealed file as it is on disk, not the readable entries.
    const text = vault.exportVault();
    return text ? { success: true, data: text } : failure(getTranslations().errVaultLockedOrMissing);
  });

  registration.registerHandler('otp.changePassword', async (input) => {
    const t = getTranslations();
    const { data } = PasswordChangeRequest.safeParse(input);
    // Either password failing its schema ends here, before any key is derived.
    if (!data) return failure(t.errPasswordsLength);
    const changed = await vault.changePassword(data.oldPassword, data.newPassword);
    return changed ? { success: true } : failure(t.errOldPasswordWrong);
  });

  logDebug('Handlers OTP enregistres');
}
