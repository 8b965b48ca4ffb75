/*
 * Wires the main process together by hand: each service is built once, in an order where stores
 * and vaults come before whatever takes them as arguments. Credentials sit at the centre, since
 * the profile, account and managed key stores and the SSH sessions are given the same instance.
 * The event delivery, settings and decrypted key cache are likewise shared rather than rebuilt.
 * One knot can't be ordered away: the app lock needs a way to end SSH sessions that are built
 * later, so it gets a function that looks them up when called.
 */
import type { Shell } from '../../desktop/shell.ts';
import { AppLockService } from '../secrets/app-lock-service.ts';
import { CredentialStore } from '../secrets/credential-store.ts';
import { MasterPasswordVault } from '../secrets/master-password-vault.ts';
import { OtpVault } from '../secrets/otp-vault.ts';
import { SystemKeyring } from '../secrets/system-keyring.ts';
import { createSshAgents } from '../ssh/agent/create-ssh-agents.ts';
import { createSshSessions } from '../ssh/create-ssh-sessions.ts';
import { createDecryptedKeyCache } from '../ssh/keys/decrypted-key-cache.ts';
import { AccountStore } from '../stores/account-store.ts';
import { ConnectionHistory } from '../stores/connection-history.ts';
import { FtpsKnownServersStore } from '../stores/ftps-known-servers-store.ts';
import { ManagedKeyStore } from '../stores/managed-key-store.ts';
import { ProfileStore } from '../stores/profile-store.ts';
import { SshKnownHostsStore } from '../stores/ssh-known-hosts-store.ts';
import { VncKnownServersStore } from '../stores/vnc-known-servers-store.ts';
import { LocalTerminalManager } from '../terminals/local-terminal-manager.ts';
import { loadPseudoTerminals } from '../terminals/pseudo-terminals.ts';
import { dataFilesIn } from './data-files.ts';
import { errorMessage } from './error-message.ts';
import { EventDelivery } from './event-delivery.ts';
import { logError } from './log.ts';
import { Menus } from './menus/menus.ts';
import { isStoreBuild } from './platform.ts';
import { SettingsService } from './settings/settings-service.ts';
import { LocalNetworkRetrier } from './system/local-network-retrier.ts';
import { MainWindow } from './window/main-window.ts';

/**
 * Derived from what the function returns, so a service added to that object is typed for its users
 * without a second declaration.
 */
export type Services = ReturnType<typeof createServices>;

/** Stands in for what a service that isn't built yet would end: nothing is open. */
const none = () => {};

/** Builds every service once and hands each what it needs. Nothing is read or started yet. */
export function createServices(shell: Shell) {
  const { app, dialogs, keyring, windows } = shell;
  const { touchId } = shell.mac;
  const files = dataFilesIn(app.userDataDir);
  const events = new EventDelivery(windows);
  const settings = new SettingsService(files.settings);

  // The lock service and the credential store get only the function that empties this cache; the
  // SSH sessions get the whole cache, through the `ssh` bundle.
  const decryptedKeys = createDecryptedKeyCache();
  const { clearDecryptedKeyCache } = decryptedKeys;
  const ssh = { ...createSshAgents({ shell, settings, events }), decryptedKeys };
  const sessions = {
    // The arrow function puts off reading `sshSessions`, a constant declared further down.
    // Evaluating it here directly would throw a ReferenceError; calling it is possible once
    // `createSshSessions` has returned.
    ssh: () => sshSessions.sessions.disconnectAll(),
    ...{ rdp: none, vnc: none, serial: none, telnet: none },
  };

  const systemKeyring = new SystemKeyring({ keyring, app });
  const masterVault = new MasterPasswordVault({ path: files.masterVault, keyring: systemKeyring });
  const credentials = new CredentialStore({
    path: files.credentials,
    keyring: systemKeyring,
    vault: masterVault,
    touchId,
    clearDecryptedKeyCache,
  });
  // Takes the shell's keyring itself, whereas the master vault and the credential store go through
  // the `SystemKeyring` wrapper.
  const otpVault = new OtpVault({ path: files.otpVault, keyring, touchId });
  const appLock = new AppLockService({
    settings,
    vault: masterVault,
    otpVault,
    touchId,
    clearDecryptedKeyCache,
    sessions,
    sendLocked() {
      // They stand above the lock screen.
      dialogs.cancelAll();
      events.broadcastToWindows('appLocked');
    },
  });

  const questionPlace = { dialogs, events };
  const identities = {
    ssh: new SshKnownHostsStore(files.sshKnownHosts, questionPlace),
    vnc: new VncKnownServersStore(files.vncKnownServers, questionPlace),
    ftps: new FtpsKnownServersStore(files.ftpsKnownServers, questionPlace),
  };
  const profiles = new ProfileStore({ path: files.profiles, credentials, identities });
  const history = new ConnectionHistory({ path: files.history, profiles });
  const accounts = new AccountStore({ path: files.accounts, credentials });
  const managedKeys = new ManagedKeyStore({ path: files.keys, credentials });

  /** One for every kind of connection: macOS shows its alert only once. */
  const localNetwork = new LocalNetworkRetrier();
  const sshSessions = createSshSessions({
    ...{ shell, events, settings, credentials, knownHosts: identities.ssh },
    ...{ profiles, accounts, managedKeys, history, localNetwork, ...ssh },
  });

  const localTerminals = new LocalTerminalManager(loadPseudoTerminals(isStoreBuild(app)));

  const mainWindow = new MainWindow({
    shell,
    stateFile: files.windowState,
    // Local terminals aren't in `sessions`, so they are killed on their own before the loop ends
    // each kind of connection. The lock service receives `sessions` alone and no handle on local
    // terminals.
    closeSessions: () => {
      localTerminals.killAll();
      for (const endSessions of Object.values(sessions)) endSessions();
    },
  });
  const menus = new Menus({ shell, mainWindow, history });
  return {
    events,
    settings,
    appLock,
    systemKeyring,
    masterVault,
    credentials,
    otpVault,
    identities,
    profiles,
    history,
    accounts,
    managedKeys,
    ssh,
    sshSessions,
    localTerminals,
    mainWindow,
    menus,
    // Returns at once without a promise to wait for. The catch turns a failed probe into a log
    // entry, where it would otherwise surface as an unhandled rejection.
    probeSessions() {
      sshSessions.sessions.probeAllSessions().catch((error) => {
        logError('Erreur lors de la sonde des sessions au reveil', { error: errorMessage(error) });
      });
    },
    /** In this order; what finishes later isn't waited for. */
    stopOnQuit: [() => localTerminals.killAll(), sessions.ssh],
  };
}
