import { z } from 'zod';
import { getTranslations } from '../catalog/message-catalog.ts';
import { textOrNothing } from '../core/field-schemas.ts';
import { logDebug } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import type { AccountStore } from './account-store.ts';
import type { ChangeFollowers } from './change-followers.ts';

const AccountInput = z.object({
  name: z.string(),
  username: z.string(),
  domain: z.string().optional(),
  password: z.string().optional(),
});

const AccountUpdate = AccountInput.extend({
  name: z.string().exactOptional(),
  username: z.string().exactOptional(),
});

export interface AccountHandlerServices {
  accounts: AccountStore;
  credentials: Pick<CredentialStore, 'messageEchec'>;
  followers: ChangeFollowers;
}

export function registerAccountHandlers(
  registration: RequestRegistration,
  { accounts, credentials, followers }: AccountHandlerServices,
): void {
  const { cloudSync, keychainMirror } = followers;
  const passwordNotSaved = () => failure(credentials.messageEchec(getTranslations().errCredentialSaveFailed));

  registration.registerGuardedHandler('account.getAll', () => ({ success: true, data: accounts.getAll() }));

  registration.registerHandler('account.get', (id) => {
    const account = accounts.getById(textOrNothing(id));
    return account ? { success: true, data: account } : failure(getTranslations().errAccountNotFound);
  });

  registration.registerGuardedHandler('account.create', (input) => {
    const { data } = AccountInput.safeParse(input);
    if (!data) return failure(getTranslations().errInvalidParams);
    const { password, ...fields } = data;
    const account = accounts.create(fields);
    if (password && !accounts.storePassword(account.id, password)) {
      accounts.delete(account.id);
      return passwordNotSaved();
    }
    cloudSync?.scheduleSync();
    return { success: true, data: account };
  });

  registration.registerGuardedHandler('account.update', (id, changes) => {
    const { data } = AccountUpdate.safeParse(changes);
    if (!data) return failure(getTranslations().errInvalidParams);
    const { password, ...fields } = data;
    const account = accounts.update(textOrNothing(id), fields);
    if (!account) return failure(getTranslations().errAccountNotFound);
    const passwordIsSaved = !password || accounts.storePassword(account.id, password);
    cloudSync?.scheduleSync();
    return passwordIsSaved ? { success: true, data: account } : passwordNotSaved();
  });

  registration.registerHandler('account.delete', (input) => {
    const id = textOrNothing(input);
    if (!accounts.delete(id)) return failure(getTranslations().errAccountNotFound);
    keychainMirror?.deleteAccountSecret(id);
    cloudSync?.scheduleSync();
    return { success: true };
  });

  logDebug('Handlers Account enregistres');
}
