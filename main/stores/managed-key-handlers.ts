/*
 * Answers the requests that list, generate and import managed SSH keys. Input that doesn't fit its
 * schema gets one general message and never reaches the store. The handlers turn the store's two
 * ways of failing, a thrown error and a returned one, into the same failure reply.
 */
import { z } from 'zod';
import { managedKeyLimits, managedKeyTypes } from '../../model/managed-key.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { logWarn } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { ManagedKeyStore } from './managed-key-store.ts';

const NameSchema = z.string().min(1).max(managedKeyLimits.name);
const PassphraseSchema = z.string().max(managedKeyLimits.passphrase).optional();

const KeyGenerateRequest = z.object({
  name: NameSchema,
  type: z.enum(managedKeyTypes),
  passphrase: PassphraseSchema,
});

const KeyImportRequest = z.object({
  name: NameSchema,
  privateKey: z.string().min(managedKeyLimits.minPrivateKey).max(managedKeyLimits.privateKey),
  passphrase: PassphraseSchema,
});

export function registerManagedKeyHandlers(registration: RequestRegistration, keys: ManagedKeyStore): void {
  registration.registerHandler('keys.getAll', () => ({ success: true, data: keys.getAll() }));

  registration.registerHandler('keys.generate', async (input) => {
    const { data } = KeyGenerateRequest.safeParse(input);
    if (!data) return failure(getTranslations().errInvalidParams);
    // Generating reports a failure by throwing, so it is caught here and its message is passed on
    // as the answer.
    try {
      return { success: true, data: await keys.generate(data) };
    } catch (thrown) {
      const error = errorMessage(thrown);
      logWarn('key:generate échec', { error });
      return failure(error);
    }
  });

  registration.registerHandler('keys.import', async (input) => {
    const { data } = KeyImportRequest.safeParse(input);
    if (!data) return failure(getTranslations().errInvalidParams);
    const key = await keys.import(data);
    // Importing doesn't throw for a bad key or a failed save: it gives an object with `error`,
    // which a key record doesn't have.
    return 'error' in key ? failure(key.error) : { success: true, data: key };
  });
}
