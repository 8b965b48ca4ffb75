/*
 * Builds the prompt broker, the session manager and the profile connector around the stores it is
 * given, and returns them together. The manager and the connector need each other: the connector
 * takes the manager when it is constructed, and the manager reaches back through callbacks that
 * are set afterwards. Both share one broker. The callbacks are in place before anything is
 * returned, so no caller gets a manager without them.
 */
import type { Shell } from '../../desktop/shell.ts';
import type { EventDelivery } from '../core/event-delivery.ts';
import type { SettingsService } from '../core/settings/settings-service.ts';
import type { LocalNetworkRetrier } from '../core/system/local-network-retrier.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import type { AccountStore } from '../stores/account-store.ts';
import type { ConnectionHistory } from '../stores/connection-history.ts';
import type { ManagedKeyStore } from '../stores/managed-key-store.ts';
import type { ProfileStore } from '../stores/profile-store.ts';
import type { SshKnownHostsStore } from '../stores/ssh-known-hosts-store.ts';
import { CredentialPromptBroker } from '../terminals/credential-prompt-broker.ts';
import type { SshAgentService } from './agent/ssh-agent-service.ts';
import type { DecryptedKeyCache } from './keys/decrypted-key-cache.ts';
import { thisMachine } from './machine.ts';
import { SshProfileConnector } from './profile/ssh-profile-connector.ts';
import type { SessionFollowers } from './session-followers.ts';
import { SshSessionManager } from './session-manager.ts';

export interface SshSessionsOptions {
  shell: Pick<Shell, 'app' | 'mac'>;
  events: EventDelivery;
  settings: SettingsService;
  credentials: CredentialStore;
  knownHosts: SshKnownHostsStore;
  profiles: ProfileStore;
  accounts: AccountStore;
  managedKeys: ManagedKeyStore;
  history: ConnectionHistory;
  agents: SshAgentService;
  decryptedKeys: DecryptedKeyCache;
  localNetwork: LocalNetworkRetrier;
}

/** The SSH sessions and the way to them from a saved profile, tied together. */
export function createSshSessions(options: SshSessionsOptions) {
  // What is left in stores goes whole to the profile connector below, so a new option reaches it
  // too unless it is taken out here.
  const { shell, knownHosts, decryptedKeys, localNetwork, ...stores } = options;
  const { events, settings, agents } = stores;
  const prompts = new CredentialPromptBroker(events);
  const sessions = new SshSessionManager({
    ...{ settings, knownHosts, prompts, agents },
    keyCache: decryptedKeys,
    machine: thisMachine(shell.app),
    localNetwork,
  });
  // The arrow function keeps the call on shell.mac; the bare method would lose its receiver when
  // passed on.
  const startAccessing = (bookmark: string) => shell.mac.startAccessing(bookmark);
  const profileConnector = new SshProfileConnector({ ...stores, prompts, sessions, startAccessing });
  sessions.onVerifierProfil = (profileId) => stores.profiles.aEteSupprime(profileId);
  // This can't be a constructor argument of the manager, because the connector is itself made from
  // the manager.
  sessions.onResolveJumpChain = (params, signal) => profileConnector.resolveJumpChain(params, signal);
  // Starts empty and is handed out as one object, so whatever is filled in later is seen by
  // everyone who holds it.
  const followers: SessionFollowers = {};
  return { prompts, sessions, profileConnector, followers };
}
