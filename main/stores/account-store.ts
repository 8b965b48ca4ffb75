import { randomUUID } from 'node:crypto';
import type { Account, AccountInput, AccountUpdate } from '../../model/account.ts';
import { accountCredentialKey } from '../../model/credential.ts';
import { notifyDataChanged } from '../core/change-notification.ts';
import { logInfo } from '../core/log.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import { JsonFile, readRecordList } from './json-file.ts';
import { patchRecord, upsertById, withoutValuelessFields } from './record-fields.ts';

export interface AccountStoreOptions {
  path: string;
  credentials: Pick<CredentialStore, 'store' | 'retrieve' | 'delete'>;
}

export class AccountStore {
  readonly #file: JsonFile<readonly Account[]>;
  readonly #credentials: AccountStoreOptions['credentials'];

  constructor({ path, credentials }: AccountStoreOptions) {
    this.#credentials = credentials;
    this.#file = new JsonFile<readonly Account[]>({
      path,
      empty: [],
      read: readRecordList,
      messages: {
        unreadable: 'Erreur chargement comptes (réessai au prochain accès)',
        refused: 'Sauvegarde comptes ignorée : store non chargé (erreur de lecture en cours)',
        writeFailed: 'Erreur sauvegarde comptes',
      },
      written: () => notifyDataChanged('comptes'),
    });
  }

  getAll(): Account[] {
    return [...this.#file.value];
  }

  getById(id: string): Account | undefined {
    return this.#file.value.find((account) => account.id === id);
  }

  create({ name, username, domain }: Omit<AccountInput, 'password'>): Account {
    const now = new Date().toISOString();
    const fields = { id: randomUUID(), name, username, domain, createdAt: now, updatedAt: now };
    const account = withoutValuelessFields<Account>(fields);
    this.#file.writeOrThrow([...this.#file.value, account]);
    logInfo('Compte cree', { id: account.id, name });
    return account;
  }

  update(id: string, patch: Omit<AccountUpdate, 'password'>): Account | undefined {
    const account = this.getById(id);
    if (!account) return undefined;
    const changed = patchRecord(account, { ...patch, id, updatedAt: new Date().toISOString() });
    this.#file.writeOrThrow(upsertById(this.#file.value, [changed]));
    logInfo('Compte mis a jour', { id, name: changed.name });
    return changed;
  }

  delete(id: string): boolean {
    const account = this.getById(id);
    if (!account) return false;
    this.#file.writeOrThrow(this.#file.value.filter((other) => other !== account));
    this.#credentials.delete(accountCredentialKey(id));
    logInfo('Compte supprime', { id, name: account.name });
    return true;
  }

  storePassword(id: string, password: string): boolean {
    return this.#credentials.store(accountCredentialKey(id), password);
  }

  retrievePassword(id: string): string | undefined {
    return this.#credentials.retrieve(accountCredentialKey(id));
  }

  /** Takes over accounts that another device wrote, as they come. */
  upsertMany(accounts: readonly Account[]): boolean {
    return accounts.length === 0 || this.#file.write(upsertById(this.#file.value, accounts));
  }

  /** For a deletion made on another device, which took care of the password. */
  removeMetadataOnly(id: string): boolean {
    const account = this.getById(id);
    return account !== undefined && this.#file.write(this.#file.value.filter((other) => other !== account));
  }
}
