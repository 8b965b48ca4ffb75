import { type Dictionary, getTranslations } from '../../../main/catalog/message-catalog.ts';
import { type CredentialFailureReason, profileCredentialKey } from '../../../model/credential.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { thrownMessage } from '../../shell/thrown-message.ts';
import { reloadProfiles } from '../reload-profiles.ts';
import { buildProfileRecord, type ConnectionFormState, usesKeyFileForm } from './connection-form-state.ts';
import { takesPassword } from './connection-inputs.ts';

/** The secrets as they are typed; empty where the stored one stays. */
export interface TypedSecrets {
  password: string;
  passphrase: string;
}

export interface SaveRequest {
  form: ConnectionFormState;
  secrets: TypedSecrets;
  /** Absent: a new profile. */
  editedId: string | undefined;
  /** Called once the profile is kept, before anything else is told. */
  onSaved(): void;
}

/** Keeps the profile, then its secrets. Answers why the profile was refused; nothing when it is kept. */
export async function saveConnection(request: SaveRequest): Promise<string | undefined> {
  const { form, secrets, editedId, onSaved } = request;
  const t = getTranslations();
  let id: string;
  try {
    const record = buildProfileRecord(form);
    const { data, error } = await (editedId
      ? api.profile.update(editedId, record)
      : api.profile.create(record));
    if (!data) return error || t.unexpectedError;
    id = data.id;
  } catch (thrown) {
    return thrownMessage(thrown);
  }

  // From here on the profile exists: trying again would make a second one, so failures are only told.
  const warning = await keepSecrets(id, form, secrets, t);
  await reloadProfiles().catch(() => false);
  onSaved();
  if (warning) toast.warning(warning.title, warning.detail);
  return undefined;
}

interface Warning {
  title: string;
  detail: string;
}

async function keepSecrets(
  id: string,
  form: ConnectionFormState,
  { password, passphrase }: TypedSecrets,
  t: Dictionary,
): Promise<Warning | undefined> {
  let warning: Warning | undefined;
  if (takesPassword(form) && !form.accountId) {
    const failure = await keepSecret(profileCredentialKey(id), form.savePassword, password);
    if (failure) {
      const detail = failure.raison === 'trousseau' ? t.secretSansTrousseauMotDePasse : failure.error;
      warning = { title: t.profilEnregistreSansMotDePasse, detail };
    }
  }
  if (usesKeyFileForm(form)) {
    const failure = await keepSecret(profileCredentialKey(id, 'passphrase'), form.hasPassphrase, passphrase);
    if (failure) {
      const detail = failure.raison === 'trousseau' ? t.secretSansTrousseauPassphrase : failure.error;
      warning = { title: t.profilEnregistreSansPassphrase, detail };
    }
  }
  return warning;
}

interface SecretFailure {
  raison: CredentialFailureReason;
  error: string;
}

/** An empty secret leaves the stored one as it is. */
async function keepSecret(key: string, isKept: boolean, secret: string): Promise<SecretFailure | undefined> {
  const failure = (error: string | undefined, raison: CredentialFailureReason = 'ecriture') => ({
    raison,
    error: error || getTranslations().errCredentialSaveFailed,
  });
  try {
    if (!isKept) {
      await api.credential.delete(key);
    } else if (secret) {
      const { success, raison, error } = await api.credential.store(key, secret);
      if (!success) return failure(error, raison);
    }
    return undefined;
  } catch (thrown) {
    return failure(thrownMessage(thrown));
  }
}
