import type { EphemeralProfileRequest, ProfileInput, ProfileSecrets } from '../../model/profile.ts';
import type { ProfileStore } from './profile-store.ts';

const keySourceFields = ['authMethod', 'privateKeyPath', 'privateKeyBookmark', 'managedKeyId'] as const;

/** Whether the private key now comes from elsewhere, so that key material stored for the profile is stale. */
export function keySourceChanged(before: ProfileInput, after: ProfileInput): boolean {
  return keySourceFields.some((field) => (before[field] || undefined) !== (after[field] || undefined));
}

function isSameTestTarget(saved: ProfileInput, test: ProfileInput): boolean {
  const sameHost = saved.host.trim().toLowerCase() === test.host.trim().toLowerCase();
  const sameProtocol = (saved.fileProtocol ?? 'sftp') === (test.fileProtocol ?? 'sftp');
  const sameLogin = saved.port === test.port && saved.username === test.username;
  return saved.type === test.type && sameProtocol && sameHost && sameLogin;
}

/** The saved profile's secrets for a test of the same login; a changed target must never receive them. */
function inheritTestSecrets(
  profiles: Pick<ProfileStore, 'getById' | 'secretDe'>,
  test: ProfileInput,
  savedId: string | undefined,
): ProfileSecrets {
  const saved = savedId && profiles.getById(savedId);
  if (!saved || !isSameTestTarget(saved, test)) return {};
  return {
    password: test.savePasswordInKeychain === false ? undefined : profiles.secretDe(saved.id, 'password'),
    passphrase: test.hasPassphrase === false ? undefined : profiles.secretDe(saved.id, 'passphrase'),
    privateKey: keySourceChanged(saved, test) ? undefined : profiles.secretDe(saved.id, 'privateKey'),
  };
}

/** What was typed, and for the rest what the saved profile holds. */
export function collectTestSecrets(
  profiles: Pick<ProfileStore, 'getById' | 'secretDe'>,
  { profil, secrets, heriterSecretsDe }: EphemeralProfileRequest,
): ProfileSecrets {
  const inherited = inheritTestSecrets(profiles, profil, heriterSecretsDe);
  return {
    ...inherited,
    password: secrets?.password ?? inherited.password,
    passphrase: secrets?.passphrase ?? inherited.passphrase,
  };
}
