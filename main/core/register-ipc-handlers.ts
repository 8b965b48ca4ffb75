import type { Shell } from '../../desktop/shell.ts';
import { registerAgentHandlers } from '../ssh/agent/agent-handlers.ts';
import { registerKeyHandlers } from '../ssh/keys/key-handlers.ts';
import { sendSessionEvents } from '../ssh/session-events.ts';
import { registerSessionHandlers } from '../ssh/session-handlers.ts';
import { registerUserDataHandlers } from '../stores/handlers.ts';
import { registerTerminalHandlers } from '../terminals/local-terminal-handlers.ts';
import { logInfo } from './log.ts';
import { RequestRegistration } from './register-requests.ts';
import type { Services } from './services.ts';
import { changeLanguage } from './settings/interface-language.ts';
import { registerSettingsHandlers } from './settings/settings-handlers.ts';
import { registerAppHandlers } from './system/application-handlers.ts';
import { registerReviewHandlers } from './system/review-handlers.ts';

/** Gives every exchange with the page its handler, before there is a page to ask. */
export function registerIpcHandlers(shell: Shell, services: Services): void {
  const { appLock, events, mainWindow, masterVault, menus, settings, systemKeyring } = services;
  const requests = new RequestRegistration(shell.messages, () => appLock.getIsUnlocked());
  logInfo('Enregistrement des handlers IPC...');
  const startAccessing = (bookmark: string) => shell.mac.startAccessing(bookmark);
  const { notifications, windows } = shell;
  sendSessionEvents({ notifications, windows, ...services, ...services.sshSessions });
  registerSessionHandlers(requests, { ...services, ...services.sshSessions, startAccessing });
  registerAgentHandlers(requests, { ...services.ssh, opener: shell.opener });
  registerTerminalHandlers(requests, services.localTerminals, events);
  registerUserDataHandlers(requests, services);
  registerKeyHandlers(requests, { ...services, ...services.sshSessions, startAccessing });
  registerAppHandlers(requests, {
    shell,
    events,
    keyringState: () => ({
      ...systemKeyring.probeSystemKeyring(),
      coffre: masterVault.getMasterVaultState(),
    }),
  });
  registerSettingsHandlers(requests, {
    settings,
    changeLanguage: (language) => changeLanguage(language, shell.app, menus),
  });
  registerReviewHandlers(requests, { shell, settings });
  requests.registerInput('app.setActiveTabType', (type) => mainWindow.setActiveTabType(String(type)));
  requests.registerInput('app.setEditableFocus', (focused) => mainWindow.setEditableFocus(focused === true));
  requests.registerInput('app.setDockBadge', (text) => {
    shell.mac.dock?.setBadge(typeof text === 'string' ? text : '');
  });
  requests.refuseTheRest();
  logInfo('Tous les handlers IPC sont enregistrés');
}
