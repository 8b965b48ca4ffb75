/*
 * Connects the menu builders to the running application: it gathers what they need from the shell,
 * the main window and the history, and hands the finished menus to the system. Each build method
 * makes a whole new menu and keeps nothing of the last one. Whoever changes the language or the
 * history has to call the matching method again, as nothing here watches for changes.
 */
import type { Shell } from '../../../desktop/shell.ts';
import type { HistoryEntry } from '../../../model/history-entry.ts';
import { getLocale, getTranslations } from '../../catalog/message-catalog.ts';
import { isMac, isStoreBuild } from '../platform.ts';
import { productSiteAddress, supportAddress } from '../system/product.ts';
import { sendSupportMail } from '../system/support-mail.ts';
import type { MainWindow } from '../window/main-window.ts';
import { openInBrowser } from '../window/page-navigation.ts';
import { applicationMenu } from './application-menu.ts';
import { dockMenu } from './dock-menu.ts';

export interface MenusOptions {
  shell: Shell;
  mainWindow: MainWindow;
  history: { getRecent(limit: number): readonly HistoryEntry[] };
}

/** Builds the menus again whenever their language or content changes. */
export class Menus {
  readonly #options: MenusOptions;

  constructor(options: MenusOptions) {
    this.#options = options;
  }

  /**
   * Labels are read during the call, so a new language has to be set before it.
   */
  buildApplicationMenu(): void {
    const { shell, mainWindow } = this.#options;
    const menu = applicationMenu({
      isMac,
      isPackaged: shell.app.isPackaged,
      isStoreBuild: isStoreBuild(shell.app),
      // The arrow functions keep `mainWindow` as `this`; the bare methods would lose it when the
      // menus call them detached.
      getMainWindow: () => mainWindow.getMainWindow(),
      createMainWindow: () => mainWindow.createMainWindow(),
      // The language is part of the path, as in /fr/docs, and is read at the click.
      openProductPage: (page) => openInBrowser(`${productSiteAddress}/${getLocale()}/${page}`, shell.opener),
      reportProblem: () => {
        const { supportMailSubject, menuReportBug } = getTranslations();
        void sendSupportMail(shell, { sujet: supportMailSubject, titreRepli: menuReportBug });
      },
      // `void` marks the result as deliberately not awaited, since a click has nobody to report
      // to.
      copySupportAddress: () => void shell.clipboard.writeText(supportAddress),
    });
    shell.menus.setApplicationMenu(menu);
  }

  /** Only macOS has a dock. */
  buildDockMenu(): void {
    const { shell, mainWindow, history } = this.#options;
    shell.mac.dock?.setMenu(
      dockMenu({
        isStoreBuild: isStoreBuild(shell.app),
        getMainWindow: () => mainWindow.getMainWindow(),
        // Runs once per build, with the limit that the dock menu sets.
        getRecent: (limit) => history.getRecent(limit),
      }),
    );
  }
}
