/*
 * Supplies the English texts for shared accounts, meaning credentials that several connections can
 * use: listing, editing and deleting them, and the errors on the way. All entries are constants
 * except the delete warning.
 */
import type { AccountsTexts } from '../fr/accounts.ts';

export const accounts: AccountsTexts = {
  account: 'Account',
  accountNone: 'None (direct credentials)',
  accountNew: 'New Account',
  accountEdit: 'Edit Account',
  accountShared: 'Shared Accounts',
  accountNoShared: 'No shared accounts',
  accountNoResults: 'No results',
  accountReuse: 'Accounts let you reuse credentials across multiple connections',
  accountName: 'Account name',
  accountNamePlaceholder: 'e.g. Admin Production',
  accountNameExample: 'Ex: Production Server',
  accountNoUsername: 'The selected account has no username',
  accountPasswordEdit: 'leave empty to keep current',
  accountEncrypted: 'Encrypted and secured locally',
  accountWillUse: 'Will use:',
  accountSaving: 'Saving…',
  accountCreateError: 'Error creating account',
  accountUpdateError: 'Error updating account',
  accountDeleteConfirm: 'Delete this account?',
  // Puts the name in straight quotes, so 'Admin' gives "Admin" will be permanently deleted. The
  // second sentence matters because connections refer to the account and are left without
  // credentials.
  accountDeleteDetail: (name) =>
    `"${name}" will be permanently deleted. Connections using this account will need to be reconfigured.`,
  manageAccounts: 'Manage accounts',
};
