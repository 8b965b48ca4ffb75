import { chmodSync, mkdirSync } from 'node:fs';
import { arch } from 'node:os';
import type { Shell } from '../../../desktop/shell.ts';
import { errorMessage } from '../error-message.ts';
import { logError, logInfo, logWarn } from '../log.ts';
import { isLinux, isMac } from '../platform.ts';
import { registerIpcHandlers } from '../register-ipc-handlers.ts';
import { createServices, type Services } from '../services.ts';
import { chooseStartLanguage } from '../settings/interface-language.ts';
import { getLinuxSystemInfo } from '../system/linux-system-info.ts';
import { followPowerEvents } from '../system/power-events.ts';
import { themeSourceFor } from '../window/theme-source.ts';
import { stopServices } from './shutdown.ts';
import { findSshLink, type SshLinks } from './ssh-link.ts';

/**
 * Brings the application up once the desktop is ready. The order matters: texts need their language, and
 * the page may ask as soon as there is a window.
 */
export function startApplication(shell: Shell, sshLinks: SshLinks): void {
  const { app, power, windows } = shell;
  const services = createServices(shell);
  const { appLock, history, mainWindow, menus, profiles, settings } = services;
  app.on('about-to-quit', () => stopServices(services.stopOnQuit));
  if (!isMac) avoidDictionaryDownloads(shell);
  const { version, versions } = app;
  logInfo('Tolvix démarré', { version, platform: process.platform, arch: arch(), ...versions });
  orGoOn('Dossier des donnees non prepare', () => prepareUserDataFolder(app.userDataDir));
  if (isLinux) logLinuxDesktop(shell, services);
  orGoOn('Premier lancement non enregistre', () => settings.ensureFirstLaunch());
  chooseStartLanguage(settings, app);
  // The menu bar is there before the page can say which theme it has.
  shell.theme.setSource(themeSourceFor(settings.getAll().theme));
  menus.buildApplicationMenu();
  menus.buildDockMenu();
  history.historyChangeHook = () => menus.buildDockMenu();
  registerIpcHandlers(shell, services);
  mainWindow.createMainWindow();
  const link = isMac ? undefined : findSshLink(app.launchArguments);
  if (link) sshLinks.handleSshUrl(link);
  sshLinks.firstWindowCreated();
  orGoOn("Erreur migration de la portée de l'assistant", () => {
    const exclus = profiles.migrerPorteeMcp();
    if (exclus > 0) logInfo("Migration de la portée de l'assistant appliquée", { exclus });
  });
  app.on('activated', () => {
    if (windows.all().length === 0) mainWindow.createMainWindow();
  });
  followPowerEvents({ power, appLock, probeSessions: services.probeSessions });
}

/** A full or read-only disk must not leave a process without a window. */
function orGoOn(message: string, step: () => void): void {
  try {
    step();
  } catch (error) {
    logError(message, { error: errorMessage(error) });
  }
}

function avoidDictionaryDownloads({ app }: Shell): void {
  try {
    app.setSpellCheckLanguages([]);
    app.on('spell-check-download', (langue) => {
      logWarn("Correcteur orthographique : telechargement d'un dictionnaire", { langue });
    });
  } catch (error) {
    logWarn('Correcteur orthographique : langues non videes', { error: errorMessage(error) });
  }
}

function prepareUserDataFolder(folder: string): void {
  mkdirSync(folder, { recursive: true });
  if (!isLinux) return;
  try {
    chmodSync(folder, 0o700);
  } catch {
    // Some file systems know no permissions.
  }
}

function logLinuxDesktop({ app }: Shell, { systemKeyring }: Services): void {
  const { nom, session, bureau, paquet } = getLinuxSystemInfo();
  const { sur, moteur } = systemKeyring.probeSystemKeyring();
  logInfo('Linux', {
    distribution: nom,
    session,
    bureau,
    paquet,
    affichage: app.switches.value('ozone-platform') || 'x11',
    trousseau: moteur,
    trousseauSur: sur,
    // Other desktop layers may encrypt under a key of their own that everybody knows.
    cleEcriteEnDur: false,
    chiffrement: systemKeyring.isAvailable(),
  });
}
