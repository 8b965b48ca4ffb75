import type { Dialogs } from '../../../desktop/dialogs.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { logError } from '../log.ts';

/** A page that crashes again and again is reloaded at most this often within the period. */
const reloadsAtMost = 3;
const periodMs = 60_000;

export interface CrashRecoveryOptions {
  dialogs: Dialogs;
  /** The user is told that a reload closes the sessions; nothing shows them any more after it. */
  closeSessions(): void;
  now?: () => number;
}

/** Offers to reload a window whose page has crashed. */
export class CrashRecovery {
  readonly #dialogs: Dialogs;
  readonly #closeSessions: () => void;
  readonly #now: () => number;
  #crashReloadTimes: number[] = [];

  constructor({ dialogs, closeSessions, now = Date.now }: CrashRecoveryOptions) {
    this.#dialogs = dialogs;
    this.#closeSessions = closeSessions;
    this.#now = now;
  }

  watch(window: AppWindow, closeWithoutAsking: () => void): void {
    window.on('page-gone', async (details) => {
      logError('Renderer process gone', details);
      if (details.reason === 'clean-exit' || window.isDestroyed()) return;
      // Somebody ended it on purpose, or the system was short of memory. The next page knows no session.
      if (details.reason === 'killed') return this.#closeSessions();
      if (!(await this.#userWantsReload(window))) return closeWithoutAsking();
      this.#crashReloadTimes.push(this.#now());
      this.#closeSessions();
      window.reload();
    });
  }

  async #userWantsReload(window: AppWindow): Promise<boolean> {
    this.#crashReloadTimes = this.#crashReloadTimes.filter((time) => this.#now() - time <= periodMs);
    const mayReload = this.#crashReloadTimes.length < reloadsAtMost;
    const { crashTitle, crashMessage, crashReloadButton, quitButton } = getTranslations();
    const answer = await this.#dialogs.showMessageBox(
      {
        type: 'error',
        title: crashTitle,
        message: crashMessage,
        buttons: mayReload ? [crashReloadButton, quitButton] : [quitButton],
        defaultButton: 0,
        cancelButton: mayReload ? 1 : 0,
      },
      window,
    );
    return mayReload && answer === 0;
  }
}
