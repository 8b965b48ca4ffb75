/*
 * Tries a login with the form's current values by way of a temporary profile, which is created,
 * connected to, disconnected and deleted again. The record and the secrets are prepared
 * separately, each without what the login has no use for. Failures at any of the awaited steps
 * come back as text for the form to show.
 */
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { isSshLike, type ProfileInput } from '../../../model/profile.ts';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { initialTerminalSize } from '../../shell/sessions/open-profile.ts';
import { thrownMessage } from '../../shell/thrown-message.ts';
import { buildProfileRecord, type ConnectionFormState, usesKeyFileForm } from './connection-form-state.ts';
import { takesPassword } from './connection-inputs.ts';
import type { SaveRequest, TypedSecrets } from './save-connection.ts';

/** What a test does without: it only logs in. */
export const testProfileOmittedFields = [
  'name',
  'startupCommand',
  'localForwards',
  'remoteForwards',
  'socksPort',
  'group',
  'color',
  'tags',
] as const satisfies (keyof ProfileInput)[];

/**
 * Builds the record that saving would use, less the omitted fields, under a name made from the
 * time: `now = 1000` gives `__test_1000`.
 */
export function buildTestProfileRecord(form: ConnectionFormState, now = Date.now()): ProfileInput {
  // `Partial` lets required fields be deleted under strict type checks; `name` is put back below.
  const record: Partial<ProfileInput> = buildProfileRecord(form);
  for (const field of testProfileOmittedFields) delete record[field];
  // The history knows tests by this name.
  return { ...record, name: `__test_${now}` } as ProfileInput;
}

/**
 * Passes on a secret only if it was typed and the form's way of logging in uses it. Otherwise its
 * key is absent: a password typed while an `accountId` is set is left out.
 */
export function testSecretsForForm(
  form: ConnectionFormState,
  { password, passphrase }: TypedSecrets,
): Partial<TypedSecrets> {
  return {
    ...(password && takesPassword(form) && !form.accountId && { password }),
    ...(passphrase && usesKeyFileForm(form) && form.hasPassphrase && { passphrase }),
  };
}

/**
 * Logs in with what the form holds, without saving it. Answers what went wrong; a success has its own
 * notification.
 */
export async function testConnection({
  form,
  secrets,
  editedId,
}: Omit<SaveRequest, 'onSaved'>): Promise<string | undefined> {
  const t = getTranslations();
  if (!isSshLike(form)) {
    // For file transfers the message names the chosen protocol instead of the general type.
    const type = form.type === 'sftp' ? form.fileProtocol : form.type;
    return t.testUnsupportedForType(type.toUpperCase());
  }
  try {
    const created = await api.profile.createEphemeral({
      profil: buildTestProfileRecord(form),
      secrets: testSecretsForForm(form, secrets),
      heriterSecretsDe: editedId,
    });
    if (!created.data) return t.errorPrefix(created.error ?? '');
    try {
      // The `await` matters: without it `finally` would delete the profile while the login is
      // still running, and a rejection would slip past the outer `catch`.
      return await testLogin(created.data.id);
    } finally {
      // Runs after success and failure alike, and isn't waited for, so the answer doesn't depend
      // on it.
      ignoreFailure(api.profile.delete(created.data.id));
    }
  } catch (thrown) {
    return thrownMessage(thrown);
  }
}

/**
 * The success is told only after the disconnect; if that throws, the caller's `catch` answers with
 * the message instead.
 */
async function testLogin(profileId: string): Promise<string | undefined> {
  const t = getTranslations();
  const { data, error } = await api.ssh.connect({ profileId, ...initialTerminalSize });
  if (!data) return t.failurePrefix(error ?? '');
  await api.ssh.disconnect(data.sessionId);
  toast.success(t.testSSHSuccess, t.testSSHSuccessDetail);
  return undefined;
}
