/*
 * Imports a key file as a managed key, rereads the list of managed keys and reports the outcome in
 * a toast. An answer without data and a thrown error both end in an error toast and `undefined`,
 * so the caller need only test the result.
 */
import { getTranslations } from '../../../../main/catalog/message-catalog.ts';
import { type ManagedKey, managedKeyLimits } from '../../../../model/managed-key.ts';
import { toast } from '../../../shell/notifications/toast.ts';
import { thrownMessage } from '../../../shell/thrown-message.ts';
import { ConnectionChoicesStore } from '../connection-choices-store.ts';
import type { ConnectionInputs } from '../connection-inputs.ts';

type KeyFileInputs = Pick<
  ConnectionInputs,
  'name' | 'privateKeyPath' | 'privateKeyBookmark' | 'hasPassphrase' | 'passphrase'
>;

/** Lets Tolvix keep a copy of the key file from now on. Nothing when that failed, which the user is told. */
export async function importKeyToManaged(inputs: KeyFileInputs): Promise<ManagedKey | undefined> {
  const t = getTranslations();
  const { name, privateKeyPath: path, privateKeyBookmark: bookmark, hasPassphrase, passphrase } = inputs;
  // The first name that is not empty wins: with a blank profile name, `/keys/id_rsa` gives
  // `id_rsa`.
  const keyName = name.trim() || path.split('/').at(-1) || t.keysDefaultImportedName;
  try {
    const { data, error = t.error } = await api.keys.importFromFile({
      name: keyName.slice(0, managedKeyLimits.name),
      path,
      ...(bookmark && { bookmark }),
      ...(hasPassphrase && passphrase && { passphrase }),
    });
    if (!data) {
      toast.error(t.keyImportFailed(error), error);
      return undefined;
    }
    // Awaited before the key is returned, so the caller selects it only once the reread has
    // finished.
    await ConnectionChoicesStore.getState().readManagedKeys();
    toast.success(t.keyAddedToManaged(data.name), data.name);
    return data;
  } catch (thrown) {
    const message = thrownMessage(thrown);
    toast.error(t.keyImportFailed(message), message);
    return undefined;
  }
}
