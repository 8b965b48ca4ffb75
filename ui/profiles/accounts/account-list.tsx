/*
 * Shows the shared accounts as a searchable list whose rows have buttons to edit and delete, with
 * a button for a new account below. The accounts come from the shared store while the search text
 * is local, so the rows shown are worked out again at each render. Deleting goes through the
 * store, whose changed list then renders the rows anew. Editing and adding are handed to the
 * parent through `onEdit`.
 */
import { Pencil, Plus, Trash2 } from 'lucide-react';
import { useEffect, useRef, useState } from 'react';
import type { Account } from '../../../model/account.ts';
import { Button } from '../../shell/controls/button.tsx';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { Notice } from '../../shell/layout/notice.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { confirmAction } from '../../shell/notifications/confirm-action.ts';
import { useOneAtATime } from '../../shell/use-one-at-a-time.ts';
import { matchingAccounts } from './matching-accounts.ts';
import { SharedAccountStore } from './shared-account-store.ts';

/** Without an account `onEdit` asks for a new one. */
export function AccountList({ onEdit }: { onEdit(account: Account | null): void }) {
  const { t } = currentCatalog();
  const accounts = SharedAccountStore((state) => state.accounts);
  const [search, setSearch] = useState('');
  // An empty search matches every account, so no rows while there are accounts means that the
  // search found nothing.
  const shown = matchingAccounts(accounts, search);
  // The effect below takes the first match in document order: the search field when there are
  // accounts, else the button for a new one.
  const view = useRef<HTMLDivElement>(null);

  // At the start, when the accounts arrive, and when the one that had the focus is deleted.
  useEffect(
    () => view.current?.querySelector<HTMLElement>('input, .accounts-new')?.focus(),
    [accounts.length],
  );

  // A refusal ends before the store is asked. The store drops the account only after a successful
  // request and tells of a failure itself, so its answer isn't needed here.
  const remove = useOneAtATime(async ({ id, name }: Account) => {
    const question = `${t.accountDeleteConfirm}\n${t.accountDeleteDetail(name)}`;
    if (await confirmAction(question, { bouton: t.delete, destructif: true })) {
      await SharedAccountStore.getState().deleteAccount(id);
    }
  });

  // The search field depends on all accounts, not on the rows shown: otherwise a search without
  // results would take away the field needed to change it.
  return (
    <div ref={view} className="accounts">
      {accounts.length > 0 && (
        <input
          className="field-control"
          type="search"
          aria-label={t.searchAccount}
          placeholder={t.searchAccount}
          value={search}
          onChange={(event) => setSearch(event.target.value)}
        />
      )}
      {shown.length > 0 ? (
        <ul>
          {shown.map((account) => (
            <li key={account.id} className="accounts-row">
              <div className="accounts-texts">
                <p className="accounts-name">{account.name}</p>
                <p>{[account.username, account.domain].filter(Boolean).join(' @ ')}</p>
              </div>
              <IconButton
                label={`${t.edit} ${account.name}`}
                tooltip={t.edit}
                onClick={() => onEdit(account)}
              >
                <Pencil />
              </IconButton>
              <IconButton
                label={`${t.delete} ${account.name}`}
                tooltip={t.delete}
                onClick={() => remove(account)}
              >
                <Trash2 />
              </IconButton>
            </li>
          ))}
        </ul>
      ) : accounts.length > 0 ? (
        <Notice text={t.accountNoResults} role="status" />
      ) : (
        <Notice title={t.accountNoShared} text={t.accountReuse} />
      )}
      <Button className="accounts-new" onClick={() => onEdit(null)}>
        <Plus size={16} aria-hidden />
        {t.accountNew}
      </Button>
    </div>
  );
}
