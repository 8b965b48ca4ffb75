import type { Dialogs } from '../../../desktop/dialogs.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';

const sessionCount = 'typeof __getActiveSessionCount === "function" ? __getActiveSessionCount() : 0';

/** A page that hangs must not keep its window open for longer than this. */
const answerLimitMs = 3_000;

/** Asks before a window closes that still has sessions open. */
export class CloseConfirmation {
  readonly #window: AppWindow;
  readonly #dialogs: Dialogs;
  #mayClose = false;
  #isAsking = false;

  constructor(window: AppWindow, dialogs: Dialogs) {
    this.#window = window;
    this.#dialogs = dialogs;
    window.on('close-requested', (request) => {
      if (this.#mayClose) return;
      request.hold();
      if (!this.#isAsking) void this.#askAndClose();
    });
  }

  /** From now on the window closes without a question. */
  allowClosing(): void {
    this.#mayClose = true;
  }

  closeWithoutAsking(): void {
    this.allowClosing();
    this.#window.close();
  }

  async #askAndClose(): Promise<void> {
    this.#isAsking = true;
    try {
      const sessions = await this.#countOpenSessions();
      if (sessions === 0 || (await this.#confirms(sessions))) this.closeWithoutAsking();
    } finally {
      this.#isAsking = false;
    }
  }

  /** A page that can't answer has no sessions left to protect. */
  async #countOpenSessions(): Promise<number> {
    try {
      return Number(await this.#window.evaluate(sessionCount, answerLimitMs)) || 0;
    } catch {
      return 0;
    }
  }

  async #confirms(sessions: number): Promise<boolean> {
    const { cancel, quitButton, quitTitle, quitMessage, quitDetail } = getTranslations();
    const answer = await this.#dialogs.showMessageBox(
      {
        type: 'question',
        title: quitTitle,
        message: quitMessage(sessions),
        detail: quitDetail,
        buttons: [cancel, quitButton],
        defaultButton: 0,
        cancelButton: 0,
      },
      this.#window,
    );
    return answer === 1;
  }
}
