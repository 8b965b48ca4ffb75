/*
 * Wires the page's requests and one-way inputs to the services at startup. A single registration
 * object collects all handlers and knows whether the application is unlocked; each group of
 * handlers receives it with just the services it needs. Once all groups are registered, the
 * requests left over get a handler that refuses them. The order therefore matters at the end:
 * nothing that registers a request may come after that last step.
 */
import type { Shell } from '../../desktop/shell.ts';
import { registerAppLockHandlers } from '../secrets/app-lock-handlers.ts';
import { registerCredentialHandlers } from '../secrets/credential-handlers.ts';
import { registerOtpHandlers } from '../secrets/otp-handlers.ts';
import { registerAgentHandlers } from '../ssh/agent/agent-handlers.ts';
import { registerKeyHandlers } from '../ssh/keys/key-handlers.ts';
import { sendSessionEvents } from '../ssh/session-events.ts';
import { registerSessionHandlers } from '../ssh/session-handlers.ts';
import { registerAccountHandlers } from '../stores/account-handlers.ts';
import type { ChangeFollowers } from '../stores/change-followers.ts';
import { registerHistoryHandlers } from '../stores/history-handlers.ts';
import {
  registerKnownHostHandlers,
  registerVncKnownServerHandlers,
} from '../stores/known-server-handlers.ts';
import { registerManagedKeyHandlers } from '../stores/managed-key-handlers.ts';
import { registerProfileHandlers } from '../stores/profile-handlers.ts';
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
  const { accounts, appLock, credentials, events, history, identities, mainWindow } = services;
  const { managedKeys, masterVault, menus, otpVault, profiles, settings, systemKeyring } = services;
  const { notifications, opener, windows } = shell;
  // Wrapped so that the method keeps `shell.mac` as `this`; the session and the key handlers share
  // it.
  const startAccessing = (bookmark: string) => shell.mac.startAccessing(bookmark);
  // One object, empty at first, goes to both the profile and the account handlers, so what one
  // side puts into it the other can see. Two separate objects would break that link.
  const followers: ChangeFollowers = {};
  // A function instead of a value: the lock is asked at each gated request, so locking takes
  // effect from the next one on.
  const requests = new RequestRegistration(shell.messages, () => appLock.getIsUnlocked());
  logInfo('Enregistrement des handlers IPC...');

  // Spread last, the SSH sessions' members win over services of the same name.
  sendSessionEvents({ notifications, windows, ...services, ...services.sshSessions });
  registerSessionHandlers(requests, { ...services, ...services.sshSessions, startAccessing });
  registerAgentHandlers(requests, { ...services.ssh, opener });
  registerCredentialHandlers(requests, credentials);
  registerTerminalHandlers(requests, services.localTerminals, events);
  registerVncKnownServerHandlers(requests, identities.vnc);
  registerProfileHandlers(requests, { profiles, credentials, history, followers });
  registerAccountHandlers(requests, { accounts, credentials, followers });
  registerAppHandlers(requests, {
    shell,
    events,
    // Computed at each call, so the answer shows the keyring and the vault as they are then, not
    // as they were at startup.
    keyringState: () => ({
      ...systemKeyring.probeSystemKeyring(),
      coffre: masterVault.getMasterVaultState(),
    }),
  });
  registerSettingsHandlers(requests, {
    settings,
    // Adds the application and the menus, which the settings handlers don't hold themselves; the
    // menus carry labels in the old language until they are built again.
    changeLanguage: (language) => changeLanguage(language, shell.app, menus),
  });
  registerHistoryHandlers(requests, history);
  registerOtpHandlers(requests, otpVault);
  registerAppLockHandlers(requests, { appLock, credentials, vault: masterVault });
  registerReviewHandlers(requests, { shell, settings });
  registerKnownHostHandlers(requests, identities.ssh);
  registerManagedKeyHandlers(requests, managedKeys);
  registerKeyHandlers(requests, { ...services, ...services.sshSessions, startAccessing });

  // Input from the page is unchecked and its declared type proves nothing at run time, so these
  // three listeners bring it into shape first. Here any value becomes a string.
  requests.registerInput('app.setActiveTabType', (type) => mainWindow.setActiveTabType(String(type)));
  // Only `true` itself counts; the string 'false' or the number 1 gives false.
  requests.registerInput('app.setEditableFocus', (focused) => mainWindow.setEditableFocus(focused === true));
  // A number such as 3 is not converted: anything but a string is replaced by an empty text. Where
  // there is no dock, nothing happens.
  requests.registerInput('app.setDockBadge', (text) => {
    shell.mac.dock?.setBadge(typeof text === 'string' ? text : '');
  });
  // Has to stay last. It takes every request name without a handler, so a group registered after
  // it would register its names a second time. One-way inputs aren't covered, as they have no
  // answer to give.
  requests.refuseTheRest();
  logInfo('Tous les handlers IPC sont enregistrés');
}
