/*
 * Filters accounts by a text in their name, user name or domain, ignoring case and outer spaces.
 */
import type { Account } from '../../../model/account.ts';

export function matchingAccounts(accounts: readonly Account[], search: string): readonly Account[] {
  const wanted = search.trim().toLowerCase();
  return accounts.filter(({ name, username, domain = '' }) =>
    [name, username, domain].some((text) => text.toLowerCase().includes(wanted)),
  );
}
