import { create } from 'zustand';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { Account, AccountInput, AccountUpdate } from '../../../model/account.ts';
import type { IpcResult } from '../../../model/ipc-result.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { thrownMessage } from '../../shell/thrown-message.ts';

interface SharedAccountState {
  readonly accounts: readonly Account[];
  readonly loading: boolean;
  /** When the accounts can't be read, those that are known stay. */
  fetchAccounts(): Promise<void>;
  /** Adds an account that the main process has just made. */
  addAccount(account: Account): void;
  createAccount(input: AccountInput): Promise<Account | undefined>;
  updateAccount(id: string, changes: AccountUpdate): Promise<boolean>;
  deleteAccount(id: string): Promise<boolean>;
}

/** The answer of a successful request; a failure is told to the user. */
async function succeeded<Data>(request: Promise<IpcResult<Data>>): Promise<IpcResult<Data> | undefined> {
  const { error: title } = getTranslations();
  try {
    const result = await request;
    if (result.success) return result;
    toast.error(title, result.error);
  } catch (thrown) {
    toast.error(title, thrownMessage(thrown));
  }
  return undefined;
}

/** The user names and passwords that several connections share. */
export const SharedAccountStore = create<SharedAccountState>()((set, get) => ({
  accounts: [],
  loading: false,

  async fetchAccounts() {
    set({ loading: true });
    try {
      const { data } = await api.account.getAll();
      if (data) set({ accounts: data });
    } catch {
      // The list stays as it was.
    }
    set({ loading: false });
  },
  addAccount: (account) => set({ accounts: [...get().accounts, account] }),
  async createAccount(input) {
    const created = await succeeded(api.account.create(input));
    if (created?.data) get().addAccount(created.data);
    return created?.data;
  },
  async updateAccount(id, changes) {
    const updated = await succeeded(api.account.update(id, changes));
    const account = updated?.data;
    if (account) set({ accounts: get().accounts.map((known) => (known.id === id ? account : known)) });
    return updated !== undefined;
  },
  async deleteAccount(id) {
    const deleted = await succeeded(api.account.delete(id));
    if (deleted) set({ accounts: get().accounts.filter((known) => known.id !== id) });
    return deleted !== undefined;
  },
}));
