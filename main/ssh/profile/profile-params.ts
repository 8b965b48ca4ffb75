/*
 * Gathers what is needed to log in with a saved profile: address, options and the secret that fits
 * its login method. Secrets are looked up in a fixed order, from shared stores to the profile's
 * own, and the user is asked for a password as the last resort. Failures carry translated text, as
 * callers show it directly.
 */
import type { MacFeatures } from '../../../desktop/mac.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { isMac } from '../../core/platform.ts';
import type { AccountStore } from '../../stores/account-store.ts';
import type { ManagedKeyStore } from '../../stores/managed-key-store.ts';
import type { ProfileStore } from '../../stores/profile-store.ts';
import type { CredentialPromptBroker } from '../../terminals/credential-prompt-broker.ts';
import type { SessionOrigin, SshConnectParams } from '../connect-params.ts';
import { ConnectionDeclined, WordedError } from '../connection/attempt-errors.ts';
import { readKeyFile } from '../keys/key-file.ts';

export interface ProfileParamsServices {
  profiles: Pick<ProfileStore, 'getById' | 'secretDe'>;
  accounts: Pick<AccountStore, 'getById' | 'retrievePassword'>;
  managedKeys: Pick<ManagedKeyStore, 'getPrivateKey' | 'getPassphrase'>;
  prompts: Pick<CredentialPromptBroker, 'demanderMotDePasse'>;
  startAccessing: MacFeatures['startAccessing'];
}

export interface ProfileParamsRequest {
  profileId: string;
  cols: number;
  rows: number;
  origin: SessionOrigin;
  /** What the user typed before, when no password is saved. */
  typedPassword?: string | undefined;
}

/** What a saved profile connects with. Asks for a password that nobody saved. Fails with a text for the user. */
export async function buildSshParams(
  services: ProfileParamsServices,
  { profileId, cols, rows, origin, typedPassword }: ProfileParamsRequest,
): Promise<{ params: SshConnectParams; saisi?: string }> {
  const profile = services.profiles.getById(profileId);
  if (!profile) throw new WordedError(getTranslations().errProfileNotFound);
  // A linked account supplies the user name. If it no longer exists, the profile's own name is
  // used.
  const account = profile.accountId ? services.accounts.getById(profile.accountId) : undefined;
  const { host, port, keepAliveInterval, agentForward, sshAgent, agentKey, startupCommand } = profile;
  const params: SshConnectParams = {
    ...{ host, port, username: account?.username ?? profile.username, profileId, cols, rows, origin },
    ...{ keepAliveInterval, agentForward, sshAgent, agentKey, startupCommand },
  };
  switch (profile.authMethod) {
    case 'agent':
      // An agent login needs no secret here, since the choice of agent is already among the
      // parameters.
      return { params };
    case 'privateKey':
      return { params: { ...params, ...(await findKey(services, profile)) } };
    case 'password': {
      // The account's password goes before the profile's. An empty one counts as missing and leads
      // on to the next source.
      const saved =
        (account && services.accounts.retrievePassword(account.id)) ||
        services.profiles.secretDe(profileId, 'password');
      if (saved) return { params: { ...params, password: saved } };
      // A password typed earlier avoids a second question, for example when a lost jump host is
      // connected again.
      const saisi = typedPassword ?? (await services.prompts.demanderMotDePasse(params));
      // Null means that the user closed the question. Its own error class lets callers tell this
      // from a failure.
      if (saisi === null) throw new ConnectionDeclined(getTranslations().errPasswordPromptCancelled);
      // The typed password is also returned separately, which tells the caller that it came from
      // the user and not from a store.
      return { params: { ...params, password: saisi }, saisi };
    }
  }
}

/**
 * Tries three sources in turn: the managed key, a key saved with the profile, then a key file. The
 * first one found wins.
 */
async function findKey(
  { managedKeys, profiles, startAccessing }: ProfileParamsServices,
  profile: ProfileRecord,
): Promise<Pick<SshConnectParams, 'privateKey' | 'passphrase'>> {
  const { id, managedKeyId, privateKeyPath, privateKeyBookmark } = profile;
  const managed = managedKeyId && managedKeys.getPrivateKey(managedKeyId);
  // A managed key brings its own passphrase. The profile's passphrase belongs to the two other
  // sources.
  if (managed) return { privateKey: managed, passphrase: managedKeys.getPassphrase(managedKeyId) };

  const passphrase = profiles.secretDe(id, 'passphrase');
  const saved = profiles.secretDe(id, 'privateKey');
  if (saved) return { privateKey: saved, passphrase };
  const texts = getTranslations();
  if (!privateKeyPath) {
    // Reached when no source is left. A profile that names a managed key gets a different text,
    // because its key exists by name but can't be had.
    throw new WordedError(managedKeyId ? texts.errManagedKeyUnavailable(isMac) : texts.errSshKeyMissing);
  }
  try {
    const privateKey = await readKeyFile(privateKeyPath, privateKeyBookmark, startAccessing);
    return { privateKey, passphrase };
  } catch (error) {
    // Judges by the error's text, so both the system's code and a worded message about permissions
    // lead to the same hint. Anything else is explained as a missing file.
    const mayNot = /EACCES|permission/.test(errorMessage(error));
    const hint = mayNot ? texts.errKeyFilePermissionHint : texts.errKeyFileMissingHint;
    throw new WordedError(`${texts.errSshKeyUnreadable(privateKeyPath)}\n${hint}`);
  }
}
