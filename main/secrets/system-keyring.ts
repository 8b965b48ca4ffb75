import type { Application, Keyring } from '../../desktop/shell.ts';
import type { KeyringState } from '../../model/keyring-state.ts';

export type KeyringVerdict = Pick<KeyringState, 'sur' | 'moteur'>;

export interface SystemKeyringOptions {
  keyring: Keyring;
  app: Pick<Application, 'isReady'>;
  platform?: NodeJS.Platform;
}

/** Judges whether secrets may be entrusted to the system's keyring. */
export class SystemKeyring {
  readonly #keyring: Keyring;
  readonly #app: SystemKeyringOptions['app'];
  readonly #platform: NodeJS.Platform;
  #verdict: KeyringVerdict | undefined;

  constructor({ keyring, app, platform = process.platform }: SystemKeyringOptions) {
    this.#keyring = keyring;
    this.#app = app;
    this.#platform = platform;
  }

  /** The verdict stands once the shell is ready; until then every call looks again. */
  probeSystemKeyring(): KeyringVerdict {
    if (this.#verdict) return this.#verdict;
    const verdict = this.#judge();
    if (this.#app.isReady()) this.#verdict = verdict;
    return verdict;
  }

  isAvailable(): boolean {
    try {
      return this.#keyring.isAvailable();
    } catch {
      return false;
    }
  }

  seal(secret: string): string {
    return Buffer.from(this.#keyring.encrypt(secret)).toString('base64');
  }

  /** Throws when the value doesn't open. */
  open(sealed: string): string {
    return this.#keyring.decrypt(Buffer.from(sealed, 'base64'));
  }

  #judge(): KeyringVerdict {
    const available = this.isAvailable();
    if (this.#platform === 'darwin') return { sur: available, moteur: 'keychain' };
    if (this.#platform === 'win32') return { sur: available, moteur: 'dpapi' };
    const moteur = this.#backend();
    const isNamed = moteur !== 'basic_text' && moteur !== 'unknown';
    return { sur: available && isNamed && this.#sealsUnderDesktopKey(), moteur };
  }

  #backend(): string {
    try {
      return this.#keyring.backend() || 'unknown';
    } catch {
      return 'unknown';
    }
  }

  /** "v11" marks what is sealed under a key of the desktop's keyring, other versions a fixed key. */
  #sealsUnderDesktopKey(): boolean {
    try {
      const sealed = this.#keyring.encrypt('tolvix-trousseau');
      return Buffer.from(sealed).toString('latin1', 0, 3) === 'v11';
    } catch {
      return false;
    }
  }
}
