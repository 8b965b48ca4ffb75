import type { Windows } from '../../../desktop/window.ts';
import type { SshUrlEvent } from '../../../model/window-events.ts';
import { errorMessage } from '../error-message.ts';
import { sendToWindow } from '../event-delivery.ts';
import { logError, logInfo } from '../log.ts';
import { restoreAndFocus } from '../window/bring-forward.ts';

/**
 * Nothing for another scheme; throws when the text is no URL. "ssh" isn't one of the URL standard's own
 * schemes: user names stay encoded and IPv6 hosts keep their brackets.
 */
export function parseSshLink(text: string): SshUrlEvent | undefined {
  const url = new URL(text);
  if (url.protocol !== 'ssh:') return undefined;
  return { host: url.hostname, port: url.port === '' ? 22 : Number(url.port), username: url.username };
}

/** The first link on a command line. */
export function findSshLink(launchArguments: readonly string[]): string | undefined {
  return launchArguments.find((argument) => argument.startsWith('ssh://'));
}

/** User name and password of a link stay out of the log. */
function withoutCredentials(link: string): string {
  return link.replace(/\/\/.*@/s, '//');
}

/** Hands the `ssh://` links that reach the application to its first window. */
export class SshLinks {
  readonly #windows: Windows;
  /** A link may launch the application, and then comes before there is a window. */
  #waitingForWindow: SshUrlEvent[] | undefined = [];

  constructor(windows: Windows) {
    this.#windows = windows;
  }

  handleSshUrl(text: string): void {
    let link: SshUrlEvent | undefined;
    try {
      link = parseSshLink(text);
    } catch (error) {
      logError('URL SSH invalide', { url: withoutCredentials(text), error: errorMessage(error) });
    }
    if (!link) return;
    logInfo('URL SSH reçue', link);
    if (this.#waitingForWindow) this.#waitingForWindow.push(link);
    else this.#deliver(link);
  }

  /** From now on a link that finds no window is dropped. */
  firstWindowCreated(): void {
    const links = this.#waitingForWindow ?? [];
    this.#waitingForWindow = undefined;
    for (const link of links) this.#deliver(link);
  }

  #deliver(link: SshUrlEvent): void {
    const [window] = this.#windows.all();
    if (!window) return;
    if (window.isPageLoaded()) {
      sendToWindow(window, 'sshUrl', link);
    } else {
      const stopWaiting = window.on('page-loaded', () => {
        stopWaiting();
        sendToWindow(window, 'sshUrl', link);
      });
    }
    restoreAndFocus(window);
  }
}
