/*
 * Shows a dialog, while the preferences store says it is open, that switches between the list of
 * shared accounts and the form for one of them. A single state value decides which: the list sets
 * it, and the form or the back button clears it.
 */
import { useEffect, useState } from 'react';
import type { Account } from '../../../model/account.ts';
import { Dialog } from '../../shell/controls/dialog.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { AccountForm } from './account-form.tsx';
import { AccountList } from './account-list.tsx';
import { SharedAccountStore } from './shared-account-store.ts';
import './shared-accounts-dialog.css';

/** Keeps the accounts that several connections share, when the user asks for them. */
export function SharedAccountsDialog() {
  const isOpen = UiPrefsStore((state) => state.accountsDialogOpen);
  // Mounting the content only while open forgets the edited account on closing and fetches the
  // accounts again at each opening.
  return isOpen && <OpenAccountsDialog />;
}

function OpenAccountsDialog() {
  const { t } = currentCatalog();
  /** An account: being edited; null: a new one. */
  const [edited, setEdited] = useState<Account | null>();
  const showList = () => setEdited(undefined);

  useEffect(() => void SharedAccountStore.getState().fetchAccounts(), []);

  // Only `undefined` means the list; `null` already leads to the form, for a new account.
  const isList = edited === undefined;
  return (
    <Dialog
      title={isList ? t.accountShared : edited ? t.accountEdit : t.accountNew}
      width={460}
      closesOnOutsideClick
      onBack={isList ? undefined : showList}
      onClose={() => UiPrefsStore.getState().closeAccountsDialog()}
    >
      {isList ? <AccountList onEdit={setEdited} /> : <AccountForm account={edited} onDone={showList} />}
    </Dialog>
  );
}
