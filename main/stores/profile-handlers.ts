/*
 * Answers the requests that read, create, change, move and delete connection profiles. The profile
 * store makes the change first; then those who follow profiles are told: the assistant's server
 * checks its authorizations again and a cloud sync is scheduled. Followers may be absent, and
 * their step is then skipped. Once the store has changed, a failing authorization check doesn't
 * turn the answer into a failure.
 */
import { profileCredentialKey } from '../../model/credential.ts';
import type { ProfileRecord, ProfileUpdate } from '../../model/profile.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { textOrNothing, validationFailure } from '../core/field-schemas.ts';
import { logDebug, logWarn } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import type { ChangeFollowers } from './change-followers.ts';
import type { ConnectionHistory } from './connection-history.ts';
import {
  EphemeralProfileRequest,
  FolderMoveRequest,
  McpAllowanceUpdate,
  ProfileCreateSchema,
  ProfileReorderRequest,
  ProfileUpdateSchema,
} from './profile-schemas.ts';
import type { ProfileStore } from './profile-store.ts';
import { collectTestSecrets, keySourceChanged } from './test-secrets.ts';

export interface ProfileHandlerServices {
  profiles: ProfileStore;
  credentials: Pick<CredentialStore, 'delete'>;
  history: Pick<ConnectionHistory, 'removeByProfileId'>;
  followers: ChangeFollowers;
}

export function registerProfileHandlers(
  registration: RequestRegistration,
  { profiles, credentials, history, followers }: ProfileHandlerServices,
): void {
  const { cloudSync, mcpServer, keychainMirror } = followers;
  // Awaited by the handlers, so that the check has ended before the answer goes out.
  const enforceAuthorizations = () => ignoringFailure(() => mcpServer?.enforceAuthorizations());

  registration.registerHandler('profile.getAll', () => ({ success: true, data: profiles.getAll() }));

  registration.registerHandler('profile.get', (id) => {
    const profile = profiles.getById(textOrNothing(id));
    return profile ? { success: true, data: profile } : failure(getTranslations().errProfileNotFound);
  });

  registration.registerGuardedHandler('profile.create', (input) => {
    const { data, error } = ProfileCreateSchema.safeParse(input);
    if (error) return validationFailure(error);
    const profile = profiles.create(data);
    cloudSync?.scheduleSync();
    return { success: true, data: profile };
  });

  registration.registerGuardedHandler('profile.createEphemeral', (input) => {
    const { data, error } = EphemeralProfileRequest.safeParse(input);
    if (error) return validationFailure(error);
    // The secrets go along with the profile itself. No sync is scheduled for it, unlike for a
    // lasting profile.
    const profile = profiles.createEphemeral(data.profil, collectTestSecrets(profiles, data));
    return { success: true, data: profile };
  });

  registration.registerGuardedHandler('profile.update', async (id, changes) => {
    const { data, error } = ProfileUpdateSchema.safeParse(changes);
    if (error) return validationFailure(error);
    // An unknown id gives undefined, and the followers then hear nothing.
    const profile = updateWithKeySource(textOrNothing(id), data);
    if (!profile) return failure(getTranslations().errProfileNotFound);
    await enforceAuthorizations();
    cloudSync?.scheduleSync();
    return { success: true, data: profile };
  });

  registration.registerGuardedHandler('profile.reorder', async (input) => {
    const { data, error } = ProfileReorderRequest.safeParse(input);
    if (error) return validationFailure(error);
    // The store gives the number of profiles that changed. An order that changes nothing causes
    // neither a check nor a sync, yet the full list is still returned.
    if (profiles.applyOrder(data.updates, data.moved) > 0) {
      await enforceAuthorizations();
      cloudSync?.scheduleSync();
    }
    return { success: true, data: profiles.getAll() };
  });

  registration.registerGuardedHandler('profile.moveFolder', async (input) => {
    const { data, error } = FolderMoveRequest.safeParse(input);
    if (error) return validationFailure(error);
    const { from, to } = data;
    // Taken before the move, because afterwards the profiles carry their new groups and the former
    // ones couldn't be told any more.
    const formerGroups = new Map(profiles.getAll().map(({ id, group }) => [id, group]));
    const moved = profiles.moveFolder(from, to);
    // A negative number means that the folder would land inside itself. Zero is no error: nothing
    // had to move.
    if (moved < 0) return failure(getTranslations().errFolderIntoItself);
    // The profiles have already moved at this point, so a failure here is logged and the request
    // still succeeds.
    try {
      await mcpServer?.followFolderMove(from, to, formerGroups);
    } catch (error) {
      const message = "Exclusions de l'assistant non suivies apres deplacement de dossier";
      logWarn(message, { error: errorMessage(error) });
    }
    // Comes after the exclusions have followed the folder, so that the check works with their new
    // state. It also runs when no profile moved.
    await enforceAuthorizations();
    if (moved > 0) cloudSync?.scheduleSync();
    return { success: true, data: profiles.getAll() };
  });

  registration.registerGuardedHandler('profile.setMcpAllowed', async (input) => {
    const { data, error } = McpAllowanceUpdate.safeParse(input);
    if (error) return validationFailure(error);
    // Changes what the assistant may use, so the authorizations are checked again, but no sync is
    // scheduled.
    if (profiles.setMcpAllowed(data.updates) > 0) await enforceAuthorizations();
    return { success: true, data: profiles.getAll() };
  });

  registration.registerGuardedHandler('profile.delete', async (input) => {
    const id = textOrNothing(input);
    // Ephemeral profiles are tried first and end here: the mirror, the history and the sync are
    // left alone for them.
    if (profiles.deleteEphemeral(id)) return { success: true };
    if (!profiles.delete(id)) return failure(getTranslations().errProfileNotFound);
    // Reached only when the profile is really gone, so an unknown id doesn't remove secrets or
    // history.
    keychainMirror?.deleteProfileSecrets(id);
    // Leftover history entries are no reason to report a deletion that has taken place as failed.
    await ignoringFailure(() => history.removeByProfileId(id));
    await enforceAuthorizations();
    cloudSync?.scheduleSync();
    return { success: true };
  });

  logDebug('Handlers Profile enregistres');

  // Reads the profile before updating it, as both states are needed to see whether its key now
  // comes from elsewhere. If so, the stored private key belongs to the former source and is
  // deleted. This follows the update, so an update that throws leaves the key in place.
  function updateWithKeySource(id: string, changes: ProfileUpdate): ProfileRecord | undefined {
    const before = profiles.getById(id);
    const after = profiles.update(id, changes);
    if (before && after && keySourceChanged(before, after)) {
      credentials.delete(profileCredentialKey(id, 'privateKey'));
    }
    return after;
  }
}

/**
 * Takes a function and not a promise, so that a step that throws at once is caught just like one
 * that rejects later.
 */
async function ignoringFailure(step: () => unknown): Promise<void> {
  try {
    await step();
  } catch {
    // The request itself has succeeded.
  }
}
