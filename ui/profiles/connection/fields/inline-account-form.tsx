/*
 * Shows a small form inside the connection form that creates a shared account. The typed values
 * live here until `create` sends them; `createInlineAccount` turns every outcome into either the
 * account or a message. On success the account goes to the shared store, then to the parent
 * through `onCreated`, and the form asks to be closed. On failure it stays open with its entries
 * and shows the message.
 */
import { type KeyboardEvent, useEffect, useRef, useState } from 'react';
import { getTranslations } from '../../../../main/catalog/message-catalog.ts';
import type { Account, AccountInput } from '../../../../model/account.ts';
import { Button } from '../../../shell/controls/button.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { thrownMessage } from '../../../shell/thrown-message.ts';
import { SharedAccountStore } from '../../accounts/shared-account-store.ts';

interface InlineAccountFormProps {
  onCreated(account: Account): void;
  onClose(): void;
}

/** Answers the new account, or why there is none. */
async function createInlineAccount(input: AccountInput): Promise<Account | string> {
  try {
    const { data, error } = await api.account.create(input);
    // `||` also replaces an empty message with the general text. An empty one would count as a
    // failure in `create` and yet show nothing, as the alert is drawn only for a non-empty error.
    if (!data) return error || getTranslations().error;
    // Added before the account is returned, so the store has been told of it by the time
    // `onCreated` runs.
    SharedAccountStore.getState().addAccount(data);
    return data;
  } catch (thrown) {
    return thrownMessage(thrown);
  }
}

/** Makes a shared account without leaving the connection. */
export function InlineAccountForm({ onCreated, onClose }: InlineAccountFormProps) {
  const { t } = currentCatalog();
  const [name, setName] = useState('');
  const [username, setUsername] = useState('');
  const [domain, setDomain] = useState('');
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const [isCreating, setIsCreating] = useState(false);
  const panel = useRef<HTMLFieldSetElement>(null);
  // Name and username must hold more than spaces. The check of `isCreating` keeps a second Enter
  // or click from creating the account twice while the first request runs.
  const isReady = Boolean(name.trim() && username.trim()) && !isCreating;

  // The focus alone would leave the buttons out of sight in a small window.
  useEffect(() => void panel.current?.scrollIntoView({ block: 'nearest' }), []);

  const create = async () => {
    // Needed although the button is marked: `aria-disabled` alone does not stop clicks in a
    // browser, and Enter comes here without the button.
    if (!isReady) return;
    setIsCreating(true);
    // An empty domain or password is left out of the input rather than sent as an empty string.
    // Neither is trimmed, since spaces may belong to a password.
    const created = await createInlineAccount({
      name: name.trim(),
      username: username.trim(),
      ...(domain && { domain }),
      ...(password && { password }),
    });
    setIsCreating(false);
    // A string is the reason for the failure, an object the new account.
    if (typeof created === 'string') {
      setError(created);
      return;
    }
    onCreated(created);
    onClose();
  };

  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && event.key !== 'Escape') return;
    // Enter on a button has to press that button. Without this line, Enter on Cancel would create
    // the account.
    if (event.key === 'Enter' && event.target instanceof HTMLButtonElement) return;
    // Neither the whole form nor the dialog is meant.
    event.preventDefault();
    event.stopPropagation();
    if (event.key === 'Enter') void create();
    else onClose();
  };

  return (
    <fieldset ref={panel} className="connection-panel" aria-label={t.accountNew} onKeyDown={onKeyDown}>
      <div className="connection-row">
        <TextField
          className="connection-half"
          label={t.accountName}
          placeholder={t.accountNamePlaceholder}
          value={name}
          autoFocus
          onChange={setName}
        />
        <TextField className="connection-half" label={t.username} value={username} onChange={setUsername} />
      </div>
      <div className="connection-row">
        <TextField
          className="connection-half"
          label={`${t.domain} (${t.optional})`}
          placeholder={t.domainPlaceholder}
          value={domain}
          onChange={setDomain}
        />
        <TextField
          className="connection-half"
          label={t.password}
          type="password"
          autoComplete="new-password"
          value={password}
          onChange={setPassword}
        />
      </div>
      {error && (
        <p className="field-error" role="alert">
          {error}
        </p>
      )}
      <div className="connection-panel-buttons">
        <Button onClick={onClose}>{t.cancel}</Button>
        <Button look="primary" aria-disabled={!isReady} onClick={create}>
          {t.create}
        </Button>
      </div>
    </fieldset>
  );
}
