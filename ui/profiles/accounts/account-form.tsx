import { type FormEvent, useState } from 'react';
import type { Account } from '../../../model/account.ts';
import { Button } from '../../shell/controls/button.tsx';
import { TextField } from '../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { SharedAccountStore } from './shared-account-store.ts';

interface AccountFormProps {
  /** Null: a new account. */
  account: Account | null;
  onDone(): void;
}

export function AccountForm({ account, onDone }: AccountFormProps) {
  const { t } = currentCatalog();
  const [name, setName] = useState(account?.name ?? '');
  const [username, setUsername] = useState(account?.username ?? '');
  const [domain, setDomain] = useState(account?.domain ?? '');
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [isSaving, setIsSaving] = useState(false);

  const save = async (event: FormEvent) => {
    event.preventDefault();
    if (isSaving) return;
    const fields = {
      name: name.trim(),
      username: username.trim(),
      domain: domain.trim() || undefined,
      ...(password && { password }),
    };
    if (!fields.name) return setError(t.nameRequired);
    if (!fields.username) return setError(t.usernameRequired);
    setError('');
    setIsSaving(true);
    const { createAccount, updateAccount } = SharedAccountStore.getState();
    const isKept = account ? await updateAccount(account.id, fields) : await createAccount(fields);
    setIsSaving(false);
    if (isKept) onDone();
    else setError(account ? t.accountUpdateError : t.accountCreateError);
  };

  return (
    <form className="accounts" noValidate onSubmit={save}>
      <TextField
        label={t.accountName}
        placeholder={t.accountNamePlaceholder}
        value={name}
        autoFocus
        onChange={setName}
      />
      <TextField
        label={t.username}
        placeholder={t.usernamePlaceholderExample}
        value={username}
        onChange={setUsername}
      />
      <TextField
        label={`${t.domain} (${t.optional})`}
        placeholder={t.domainPlaceholder}
        value={domain}
        onChange={setDomain}
      />
      <TextField
        label={account ? `${t.password} (${t.accountPasswordEdit})` : t.password}
        hint={t.accountEncrypted}
        type="password"
        autoComplete="new-password"
        placeholder={account ? '********' : undefined}
        value={password}
        onChange={setPassword}
      />
      {error && (
        <p className="field-error" role="alert">
          {error}
        </p>
      )}
      <div className="accounts-buttons">
        <Button onClick={onDone}>{t.cancel}</Button>
        <Button type="submit" look="primary" aria-disabled={isSaving || !name.trim() || !username.trim()}>
          {isSaving ? t.accountSaving : account ? t.save : t.create}
        </Button>
      </div>
    </form>
  );
}
