import { setDefaultAutoSelectFamilyAttemptTimeout } from 'node:net';
import type { Shell } from '../../../desktop/shell.ts';
import { dataFilesIn } from '../data-files.ts';
import { configureLog, logInfo, logWarn } from '../log.ts';
import { consoleOutput, logFilePath, openLogFile } from '../log-outputs.ts';
import { isLinux, isMac, isStoreBuild, isWindows } from '../platform.ts';
import { restoreAndFocus } from '../window/bring-forward.ts';
import { mainWindowOptions } from '../window/main-window-options.ts';
import { readWindowState } from '../window/window-state.ts';
import { fixCertificateAuthorities } from './certificate-authorities.ts';
import { handleSquirrelEvent } from './installer-switches.ts';
import { logUncaughtErrors } from './process-errors.ts';
import { findSshLink, SshLinks } from './ssh-link.ts';
import { chooseLinuxKeyring, refuseDebugging, setTemporaryFolder } from './startup-environment.ts';

/** The application from its first moment: what must precede everything else, then its life. */
export function launch(shell: Shell): void {
  const { app } = shell;
  configureLog([consoleOutput, openLogFile(logFilePath(app))]);
  if (isWindows) {
    handleSquirrelEvent(app);
    app.setApplicationId('app.tolvix');
  }
  logUncaughtErrors();
  fixCertificateAuthorities();
  // By itself Node gives up each address but a host's last after a quarter of a second: far servers need more.
  setDefaultAutoSelectFamilyAttemptTimeout(2_000);
  setTemporaryFolder(process.env, {
    platform: process.platform,
    isStoreBuild: isStoreBuild(app),
    sandboxFolder: app.tempDir,
  });
  if (isLinux) chooseLinuxKeyring(app.switches, process.env);
  if (app.isPackaged) refuseDebugging(app);
  if (app.requestSingleInstanceLock()) {
    live(shell);
  } else {
    logWarn("Une instance de Tolvix est déjà en cours d'exécution. Fermeture.");
    app.quit();
  }
}

function live(shell: Shell): void {
  const { app, windows } = shell;
  registerLinkHandler(shell);
  const sshLinks = new SshLinks(windows);
  app.on('link-opened', (url) => sshLinks.handleSshUrl(url));
  app.on('second-instance', (launchArguments) => {
    const [window] = windows.all();
    if (window) restoreAndFocus(window);
    const link = findSshLink(launchArguments);
    if (link) sshLinks.handleSshUrl(link);
  });
  app.on('all-windows-closed', () => {
    if (!isMac) app.quit();
  });

  // The window comes up while the services are loaded.
  const { windowState } = dataFilesIn(app.userDataDir);
  windows.prepare(mainWindowOptions(app, readWindowState(windowState)));
  const loading = import('./start-application.ts');
  app.on('ready', async () => {
    const { startApplication } = await loading;
    startApplication(shell, sshLinks);
  });
}

/** On Linux the package registers the application for links; the store's sandbox forbids it. */
function registerLinkHandler({ app }: Shell): void {
  if (isStoreBuild(app) || isLinux || app.isLinkHandler('ssh')) return;
  app.becomeLinkHandler('ssh');
  logInfo('Protocole ssh:// enregistré');
}
