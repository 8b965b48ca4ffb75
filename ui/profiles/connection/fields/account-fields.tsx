/*
 * Lets the user say who logs in, either with a user name typed here or with a shared account. The
 * account id in the inputs decides which of the two is shown: while it is set, a line naming the
 * account replaces the text field. A new account can be created in place and is then chosen at
 * once. Choices go up through onChange, and only the open state of the small form is kept here.
 */
import { Plus, UsersRound } from 'lucide-react';
import { useRef, useState } from 'react';
import { needsUsername, profileLimits } from '../../../../model/profile.ts';
import { IconButton } from '../../../shell/controls/icon-button.tsx';
import { SelectField } from '../../../shell/controls/select-field.tsx';
import { TextField } from '../../../shell/controls/text-field.tsx';
import { currentCatalog } from '../../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../../shell/preferences/ui-prefs-store.ts';
import { SharedAccountStore } from '../../accounts/shared-account-store.ts';
import { InlineAccountForm } from './inline-account-form.tsx';
import type { SectionProps } from './section-props.ts';
import { withCurrent } from './with-current.ts';

/** Who logs in: a user name of the profile's own, or a shared account. */
export function AccountFields({ inputs, errors, onChange }: SectionProps) {
  const { t } = currentCatalog();
  const accounts = SharedAccountStore((state) => state.accounts);
  const [isAdding, setIsAdding] = useState(false);
  const accountSelect = useRef<HTMLSelectElement>(null);
  const { type, username, accountId } = inputs;
  // Stays undefined when the chosen account no longer exists; the line below then shows no user
  // name, while the id remains in the inputs.
  const account = accounts.find(({ id }) => id === accountId);

  // The empty value stands for "no account" and brings the text field back. Empty parts are
  // dropped from the label: "ada" with the domain "corp" gives "(ada@corp)", without one just
  // "(ada)".
  const options = [
    { value: '', label: t.accountNone },
    ...accounts.map(({ id, name, username, domain }) => ({
      value: id,
      label: `${name} (${[username, domain].filter(Boolean).join('@')})`,
    })),
  ];
  // Choosing an account leaves the typed user name in the inputs, so it reappears once the account
  // is deselected.
  return (
    <>
      <div className="connection-row">
        {accountId ? (
          <p className="connection-half connection-account-use">
            {t.accountWillUse} <strong>{account?.username}</strong>
            {account?.domain && ` (${account.domain})`}
          </p>
        ) : (
          <TextField
            className="connection-half"
            label={needsUsername(type) ? t.username : `${t.username} (${t.optional})`}
            placeholder={t.usernamePlaceholder}
            error={errors.username}
            value={username}
            maxLength={profileLimits.username}
            onChange={(text) => onChange({ username: text })}
          />
        )}
        <div className="connection-row connection-half connection-account">
          <SelectField
            ref={accountSelect}
            className="connection-grow"
            label={t.account}
            error={errors.accountId}
            value={accountId}
            options={withCurrent(options, accountId)}
            onChange={(id) => onChange({ accountId: id })}
          />
          <div className="connection-beside-field">
            <IconButton label={t.accountNew} aria-expanded={isAdding} onClick={() => setIsAdding(!isAdding)}>
              <Plus />
            </IconButton>
            <IconButton
              label={t.accountShared}
              aria-haspopup="dialog"
              onClick={() => UiPrefsStore.getState().openAccountsDialog()}
            >
              <UsersRound />
            </IconButton>
          </div>
        </div>
      </div>
      {isAdding && (
        <InlineAccountForm
          onCreated={({ id }) => onChange({ accountId: id })}
          onClose={() => {
            // The focused element disappears with the small form, so focus moves to the account
            // list instead of being lost.
            setIsAdding(false);
            accountSelect.current?.focus();
          }}
        />
      )}
    </>
  );
}
