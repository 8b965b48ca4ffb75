/*
 * Opens an SSH session for a request that has no saved profile. The optional Touch ID check comes
 * first, then one attempt without a password; a PasswordWantedError from it leads to a prompt and
 * the shared retry helper, while other errors go straight to the caller. Both routes use the same
 * connect closure, so a retry changes nothing but the password. History is written once a session
 * is open, so a failed or cancelled login leaves no entry here.
 */
import { adHocProfileId } from '../../model/history-entry.ts';
import type { SshAdhocConnectRequest, SshConnectResult } from '../../model/ssh-session.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import type { SettingsService } from '../core/settings/settings-service.ts';
import type { CredentialStore } from '../secrets/credential-store.ts';
import type { ConnectionHistory } from '../stores/connection-history.ts';
import type { CredentialPromptBroker } from '../terminals/credential-prompt-broker.ts';
import { CredentialRefusedError, PasswordWantedError } from './connection/attempt-errors.ts';
import { connectWithPasswordRetry, type PasswordRetryServices } from './password-retry.ts';
import type { SshSessionManager } from './session-manager.ts';

export interface AdhocConnectionServices {
  sessions: Pick<SshSessionManager, 'connect'>;
  prompts: CredentialPromptBroker;
  profiles: PasswordRetryServices['profiles'];
  settings: Pick<SettingsService, 'getAll'>;
  credentials: Pick<CredentialStore, 'promptTouchId'>;
  history: Pick<ConnectionHistory, 'addEntry'>;
}

/** A session without a profile: the agent logs in, or the user answers the server. Fails with a text for the user. */
export async function connectAdhoc(
  services: AdhocConnectionServices,
  request: SshAdhocConnectRequest,
): Promise<SshConnectResult> {
  const { settings, credentials, sessions, history } = services;
  const texts = getTranslations();
  // The setting is read first, so nobody is asked for a fingerprint when it is off. A refusal ends
  // things before the server is contacted.
  if (settings.getAll().touchIdEnabled && !(await credentials.promptTouchId(texts.touchIdReasonUi))) {
    throw new Error(texts.errTouchIdRefused);
  }
  const connect = (password?: string) =>
    sessions.connect({ ...request, password, profileId: adHocProfileId });
  const result = await connect().catch((error) => {
    if (error instanceof PasswordWantedError) return connectWithPassword(services, request, connect);
    throw error;
  });
  const { host, port, username } = request;
  const profileName = `${username}@${host}`;
  const server = { type: 'ssh', host, port, username };
  history.addEntry({ profileId: adHocProfileId, profileName, ...server, success: true });
  return result;
}

async function connectWithPassword(
  services: AdhocConnectionServices,
  { host, username }: SshAdhocConnectRequest,
  connecter: (password: string) => Promise<SshConnectResult>,
): Promise<SshConnectResult> {
  const motDePasse = await services.prompts.demanderMotDePasse({ host, username });
  // An empty answer counts as a cancelled prompt, just like none at all, so the first try with a
  // password can't carry an empty one.
  if (!motDePasse) throw new Error(getTranslations().errPasswordPromptCancelled);
  const estRefus = (error: unknown) => error instanceof CredentialRefusedError;
  const request = { host, username, motDePasse, connecter, estRefus };
  return (await connectWithPasswordRetry(services, request)).resultat;
}
