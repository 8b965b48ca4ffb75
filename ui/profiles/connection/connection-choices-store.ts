import { create } from 'zustand';
import type { IpcResult } from '../../../model/ipc-result.ts';
import type { ManagedKey } from '../../../model/managed-key.ts';
import { SharedAccountStore } from '../accounts/shared-account-store.ts';
import { type DefaultPorts, defaultPorts, defaultPortsFrom } from './default-ports.ts';

interface ConnectionChoicesState {
  readonly ports: DefaultPorts;
  readonly managedKeys: readonly ManagedKey[];
  /** Neither a safe keyring nor an open vault: secrets can't be kept. */
  readonly isKeyringUnsafe: boolean;
  readonly hasSerialPorts: boolean;
  /** Reads everything anew; what can't be read stays as it was. */
  refresh(): void;
  readManagedKeys(): Promise<void>;
  readSerialPorts(): Promise<void>;
}

async function answerOf<Data>(request: Promise<IpcResult<Data>>): Promise<Data | undefined> {
  try {
    return (await request).data;
  } catch {
    return undefined;
  }
}

/** What the main process knows and the dialog's inputs depend on. */
export const ConnectionChoicesStore = create<ConnectionChoicesState>()((set, get) => ({
  ports: defaultPorts,
  managedKeys: [],
  isKeyringUnsafe: false,
  hasSerialPorts: false,

  refresh() {
    void SharedAccountStore.getState().fetchAccounts();
    void get().readManagedKeys();
    void answerOf(api.settings.getAll()).then((settings) => {
      if (settings) set({ ports: defaultPortsFrom(settings) });
    });
    void answerOf(api.system.etatTrousseau()).then((keyring) => {
      if (keyring) set({ isKeyringUnsafe: !keyring.sur && keyring.coffre !== 'ouvert' });
    });
  },
  async readManagedKeys() {
    const managedKeys = await answerOf(api.keys.getAll());
    if (managedKeys) set({ managedKeys });
  },
  async readSerialPorts() {
    const serial = await answerOf(api.serial.list());
    if (serial) set({ hasSerialPorts: serial.available });
  },
}));
