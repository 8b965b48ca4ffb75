/*
 * Carries out the changes to a stored profile that need no form: copying it, switching its
 * favourite mark and deleting it. Each one sends its request through `api` and then reloads the
 * profiles, so that the page shows what is stored and not a local guess.
 */
import { getTranslations } from '../../main/catalog/message-catalog.ts';
import { type ProfileRecord, profileLimits } from '../../model/profile.ts';
import { confirmAction } from '../shell/notifications/confirm-action.ts';
import { toast } from '../shell/notifications/toast.ts';
import { thrownMessage } from '../shell/thrown-message.ts';
import { reloadProfiles } from './reload-profiles.ts';

/** Adds a copy beside the profile. Its passwords and keys stay with the original: the page can't read them. */
export async function duplicateProfile(profile: ProfileRecord): Promise<void> {
  const t = getTranslations();
  // The id and both times belong to the original, so they are kept out of the request for the
  // copy.
  const { id, createdAt, updatedAt, ...fields } = profile;
  // The name is shortened, not the suffix, so that both fit together: with a limit of 100 and a
  // suffix of 8 characters, up to 92 of the name remain.
  const name = fields.name.slice(0, profileLimits.name - t.profileCopySuffix.length) + t.profileCopySuffix;
  try {
    const { success, error } = await api.profile.create({ ...fields, name });
    if (!success) {
      toast.error(t.profileDuplicateError, error);
      return;
    }
    await reloadProfiles();
    toast.success(t.profileDuplicated, name);
  } catch (thrown) {
    toast.error(t.profileDuplicateError, thrownMessage(thrown));
  }
}

export async function toggleFavorite({ id, favorite }: ProfileRecord): Promise<void> {
  await api.profile.update(id, { favorite: !favorite });
  await reloadProfiles();
}

/** Deletes a profile with its secrets and its history, once the user has agreed. */
export async function deleteProfile({ id, name }: ProfileRecord): Promise<void> {
  const t = getTranslations();
  const question = `${t.profileDeleteConfirm}\n${t.profileDeleteDetail(name)}`;
  // A refusal ends here, before any request.
  if (!(await confirmAction(question, { bouton: t.delete, destructif: true }))) return;
  try {
    const { success, error } = await api.profile.delete(id);
    if (success) await reloadProfiles();
    else toast.error(t.profileDeleteError, error);
  } catch (thrown) {
    toast.error(t.profileDeleteError, thrownMessage(thrown));
  }
}
