import { z } from 'zod';
import type { MacFeatures } from '../../../desktop/mac.ts';
import { profileCredentialKey } from '../../../model/credential.ts';
import { managedKeyLimits } from '../../../model/managed-key.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { UuidSchema } from '../../core/field-schemas.ts';
import { logDebug, logInfo, logWarn } from '../../core/log.ts';
import { failure, type RequestRegistration } from '../../core/register-requests.ts';
import type { CredentialStore } from '../../secrets/credential-store.ts';
import type { ChangeFollowers } from '../../stores/change-followers.ts';
import type { ManagedKeyStore } from '../../stores/managed-key-store.ts';
import type { ProfileStore } from '../../stores/profile-store.ts';
import { deployKey, type RemoteCommands } from './key-deployment.ts';
import { readKeyFile } from './key-file.ts';
import { listProfileKeys } from './profile-keys.ts';

const KeyFileImportRequest = z.object({
  name: z.string().min(1).max(managedKeyLimits.name),
  path: z.string().min(1).max(managedKeyLimits.path),
  bookmark: z.string().optional(),
  passphrase: z.string().max(managedKeyLimits.passphrase).optional(),
});
const KeyDeployRequest = z.object({ keyId: UuidSchema, sessionId: z.string().min(1) });

export interface KeyHandlerServices {
  managedKeys: ManagedKeyStore;
  profiles: Pick<ProfileStore, 'getAll' | 'secretDe' | 'clearManagedKeyReferences'>;
  credentials: Pick<CredentialStore, 'deleteMany'>;
  sessions: RemoteCommands;
  startAccessing: MacFeatures['startAccessing'];
  cloudSync?: ChangeFollowers['cloudSync'];
  /** Removes a profile's copies of these secrets from the user's other devices. */
  keychainMirror?: {
    retirerCleSupprimee(profileId: string, privateKeys: string[], passphrases: string[]): void;
  };
}

/** The requests on managed keys that also concern files, profiles or servers. */
export function registerKeyHandlers(requests: RequestRegistration, services: KeyHandlerServices): void {
  const { managedKeys, profiles, credentials, sessions, startAccessing } = services;

  requests.registerHandler('keys.importFromFile', async (input) => {
    const { data } = KeyFileImportRequest.safeParse(input);
    if (!data) return failure(getTranslations().errInvalidParams);
    const { name, path, bookmark, passphrase } = data;
    let privateKey: string;
    try {
      privateKey = await readKeyFile(path, bookmark, startAccessing);
    } catch (thrown) {
      logWarn('key:import-from-file lecture échec', { error: errorMessage(thrown) });
      return failure(getTranslations().errKeyFileUnreadable);
    }
    const key = await managedKeys.import({ name, privateKey, passphrase });
    return 'error' in key ? failure(key.error) : { success: true, data: key };
  });

  requests.registerHandler('keys.getProfileKeys', async () => ({
    success: true,
    data: await listProfileKeys(profiles, startAccessing),
  }));

  requests.registerGuardedHandler('keys.delete', (id) => {
    if (typeof id !== 'string') return failure(getTranslations().errInvalidId);
    // Once the store has forgotten the key, nothing could recognise its copies.
    const privateKeys = [managedKeys.getPrivateKey(id)].filter((key) => key !== undefined);
    const passphrases = [managedKeys.getPassphrase(id)].filter((phrase) => phrase !== undefined);
    if (!managedKeys.delete(id)) return failure(getTranslations().errKeyNotFound);

    for (const profile of profiles.getAll().filter(({ managedKeyId }) => managedKeyId === id)) {
      credentials.deleteMany([
        profileCredentialKey(profile.id, 'privateKey'),
        profileCredentialKey(profile.id, 'passphrase'),
      ]);
      services.keychainMirror?.retirerCleSupprimee(profile.id, privateKeys, passphrases);
    }
    const clearedProfiles = profiles.clearManagedKeyReferences(id);
    if (clearedProfiles > 0) services.cloudSync?.scheduleSync();
    return { success: true, data: { clearedProfiles } };
  });

  requests.registerGatedHandler('keys.deploy', async (input) => {
    const { data } = KeyDeployRequest.safeParse(input);
    if (!data) return failure(getTranslations().errInvalidParams);
    const { keyId, sessionId } = data;
    const key = managedKeys.getAll().find(({ id }) => id === keyId);
    if (!key) return failure(getTranslations().errKeyNotFound);
    try {
      const { already } = await deployKey(sessions, sessionId, key.publicKey);
      logInfo('Cle publique deployee', { keyId, sessionId, already });
      return { success: true, data: { already } };
    } catch (thrown) {
      return failure(errorMessage(thrown));
    }
  });

  logDebug('Handlers Key enregistrés');
}
