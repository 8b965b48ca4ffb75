/*
 * Answers the page's requests to store, look for and delete a secret. Each input is checked
 * against a schema before the credential store sees it, and a refusal goes back as a result
 * instead of an exception. No request returns a secret.
 */
import { z } from 'zod';
import { maxSecretLength } from '../../model/credential.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { logDebug, logWarn } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { CredentialStore } from './credential-store.ts';

/** A profile's password or pass phrase: all that the page may store and delete. It never reads one back. */
const CredentialKeySchema = z
  .string()
  .regex(/^[0-9a-fA-F]{8}(-[0-9a-fA-F]{4}){3}-[0-9a-fA-F]{12}(:passphrase)?$/);

const SecretSchema = z.string().min(1).max(maxSecretLength);

export function registerCredentialHandlers(
  registration: RequestRegistration,
  credentials: CredentialStore,
): void {
  registration.registerHandler('credential.store', (keyInput, secretInput) => {
    const t = getTranslations();
    // Comes before the schemas so that an empty field is reported as missing; the schema would
    // call it invalid.
    if (!keyInput || !secretInput) return failure(t.errMissingParams);
    const { data: key } = CredentialKeySchema.safeParse(keyInput);
    const { data: secret } = SecretSchema.safeParse(secretInput);
    if (!key || !secret) {
      logWarn('Cle ou secret refuse par la validation');
      return failure(t.errInvalidParams);
    }
    if (credentials.store(key, secret)) return { success: true };
    // Asked right after the refused write, because the store works out the reason from its present
    // state and keeps no record of the failure.
    const raison = credentials.raisonEchec();
    return { ...failure(credentials.messageEchec(t.errCredentialSaveFailed)), raison };
  });

  registration.registerHandler('credential.has', (input) => {
    const { data: key } = CredentialKeySchema.safeParse(input);
    // True says that something is stored under the key, not that it can be opened now.
    return key ? { success: true, data: credentials.has(key) } : failure(getTranslations().errInvalidParams);
  });

  registration.registerHandler('credential.delete', (input) => {
    const { data: key } = CredentialKeySchema.safeParse(input);
    // False covers both a key that isn't there and a file that couldn't be written.
    if (key) return { success: credentials.delete(key) };
    logWarn('Suppression refusee : cle invalide');
    return { success: false };
  });

  logDebug('Handlers Credential enregistrés');
}
