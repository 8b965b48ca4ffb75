/*
 * Takes a saved profile from its id to an open session and turns the outcome into an answer for
 * the caller. The order is fixed: Touch ID, secrets, jump hosts, the session itself, then its
 * tunnels and the agent check. The jump hosts must be closed again if a later step fails, which is
 * why preparing and connecting have separate error handling. A cancel signal runs through the
 * steps, and the outcome of a connection attempt goes into the history.
 */
import type { IpcResult } from '../../../model/ipc-result.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { SshConnectFailureDetail, SshConnectResult } from '../../../model/ssh-session.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import type { EventDelivery } from '../../core/event-delivery.ts';
import { logError, logInfo, logWarn } from '../../core/log.ts';
import { isMac } from '../../core/platform.ts';
import { failure } from '../../core/register-requests.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import type { CredentialStore } from '../../secrets/credential-store.ts';
import type { ConnectionHistory } from '../../stores/connection-history.ts';
import type { SshAgentService } from '../agent/ssh-agent-service.ts';
import type { SessionOrigin, SshConnectParams } from '../connect-params.ts';
import { CredentialRefusedError, WordedError } from '../connection/attempt-errors.ts';
import { connectWithPasswordRetry, type PasswordRetryServices } from '../password-retry.ts';
import type { SshSessionManager } from '../session-manager.ts';
import { tunnelFailure } from '../tunnels/tunnel-failure.ts';
import { agentRepairFor } from './agent-repair.ts';
import { forwardingProblem } from './forwarded-agent-check.ts';
import { connectJumpChain, type JumpChain, type JumpChainServices } from './jump-chain.ts';
import { buildSshParams } from './profile-params.ts';

export interface SshProfileConnectorOptions extends JumpChainServices, PasswordRetryServices {
  /**
   * Both parent interfaces declare this member with different methods. TypeScript accepts the two
   * together only if the member is declared again with a type that fits both.
   */
  profiles: JumpChainServices['profiles'] & PasswordRetryServices['profiles'];
  prompts: JumpChainServices['prompts'] & PasswordRetryServices['prompts'];
  /**
   * The full manager is needed, as this class also opens tunnels and asks about forwarding, beyond
   * what a jump chain uses.
   */
  sessions: SshSessionManager;
  settings: Pick<SettingsService, 'getAll'>;
  credentials: Pick<CredentialStore, 'promptTouchId'>;
  history: Pick<ConnectionHistory, 'addEntry'>;
  agents: SshAgentService;
  events: Pick<EventDelivery, 'broadcastToWindows'>;
}

export interface SshProfileRequest {
  profileId: string;
  cols: number;
  rows: number;
  /** Connects under the id of a session that has ended. */
  reuseSessionId?: string | undefined;
  origin?: SessionOrigin | undefined;
  /** Gives the connection up. */
  signal?: AbortSignal | undefined;
}

export type SshProfileAnswer = IpcResult<SshConnectResult> & SshConnectFailureDetail;

/** Nobody answers Touch ID for the assistant while the user is away. */
const assistantTouchIdLimitMs = 60_000;

/** Opens sessions from saved profiles: with their secrets, jump hosts, agent and tunnels. */
export class SshProfileConnector {
  readonly #options: SshProfileConnectorOptions;

  constructor(options: SshProfileConnectorOptions) {
    this.#options = options;
  }

  /** Never throws: what went wrong is in the answer. */
  async connectSshProfile(request: SshProfileRequest): Promise<SshProfileAnswer> {
    // A request without an origin counts as coming from the interface, which allows questions to
    // the user.
    const { origin = 'ui', signal } = request;
    const profile = this.#options.profiles.getById(request.profileId);
    if (!profile) return failure(getTranslations().errProfileNotFound);
    let params: SshConnectParams;
    let chain: JumpChain;
    // No hop can be left open by an error in this block, because the chain closes its own on
    // failure. Nothing is written to the history either, as the session itself was not attempted
    // yet.
    try {
      // Comes first, so that no secret is read and no password asked for before the user has
      // confirmed.
      await this.#askTouchId(profile, origin);
      ({ params } = await buildSshParams(this.#options, { ...request, origin }));
      // The password question may have stayed open for long. This stops a cancelled request before
      // it contacts a jump host.
      signal?.throwIfAborted();
      chain = await connectJumpChain(this.#options, profile, { origin, signal });
    } catch (error) {
      // After a cancel, the error is often just its consequence, so the user gets the plain
      // cancelled text instead.
      return signal?.aborted ? cancelled() : failure(errorMessage(error));
    }
    const { reuseSessionId } = request;
    const { jumpClient, motsDePasseRebonds, jumpSessionIds } = chain;
    try {
      // Typed hop passwords travel with the session's parameters, so that the chain can be rebuilt
      // later without asking again.
      const data = await this.#connect({ ...params, reuseSessionId, jumpClient, motsDePasseRebonds }, signal);
      // Part of the same block, so an error while completing the session also closes the hops and
      // counts as a failed connection.
      await this.#complete(profile, data.sessionId, jumpSessionIds);
      if (signal?.aborted) return cancelled();
      this.#record(profile, params, { success: true });
      return { success: true, data };
    } catch (thrown) {
      // Runs before the check for a cancel, so that the hops are closed in both cases.
      this.#options.sessions.disconnectHops(jumpSessionIds);
      if (signal?.aborted) return cancelled();
      const error = errorMessage(thrown);
      logError('Erreur connexion SSH', { profileId: profile.id, error });
      this.#record(profile, params, { success: false, error });
      // Needs the error as thrown, because its class tells whether the agent was at fault. The
      // assistant gets no such hint, nor do systems other than macOS.
      const reparationAgent =
        isMac && origin === 'ui' ? agentRepairFor(thrown, profile, this.#options.agents) : undefined;
      return { ...failure(error), ...(reparationAgent && { reparationAgent }) };
    }
  }

  /** Connects the jump hosts again that a lost session went through. */
  async resolveJumpChain(
    { profileId = '', origin = 'ui', motsDePasseRebonds }: SshConnectParams,
    signal: AbortSignal,
  ): Promise<JumpChain> {
    // Read again from the store, so changes made to the profile since the first connection count.
    const profile = this.#options.profiles.getById(profileId);
    if (!profile) throw new WordedError(getTranslations().errProfileNotFound);
    // Throws on failure, unlike the method above. With the passwords typed before, the user isn't
    // asked again for the same hops.
    return connectJumpChain(this.#options, profile, { origin, typedPasswords: motsDePasseRebonds, signal });
  }

  async #askTouchId({ username, host }: ProfileRecord, origin: SessionOrigin): Promise<void> {
    const { settings, credentials } = this.#options;
    if (!settings.getAll().touchIdEnabled) return;
    const texts = getTranslations();
    // The assistant's question names the account and host, since the user didn't start this
    // connection, and it gives up after a minute.
    if (origin === 'mcp') {
      const reason = texts.touchIdReasonMcp(`${username}@${host}`);
      if (await credentials.promptTouchId(reason, assistantTouchIdLimitMs)) return;
      throw new WordedError(texts.errMcpTouchIdRefused);
    }
    if (await credentials.promptTouchId(texts.touchIdReasonUi)) return;
    throw new WordedError(texts.errTouchIdRefused);
  }

  /**
   * Wraps the session manager in the password retry. Logins by key or agent go the same way, but
   * without a password among their parameters.
   */
  async #connect(params: SshConnectParams, signal: AbortSignal | undefined): Promise<SshConnectResult> {
    const { profileId = '', host, username, origin, password } = params;
    // Tells the session manager that the profile is ephemeral. The retry checks the same thing to
    // decide whether it may ask.
    const isTest = this.#options.profiles.estEphemere(profileId);
    // The retry needs a text to start with, so a login without a password gets an empty one. The
    // function below passes a password on only if there was one at first, so that placeholder
    // never reaches the session manager.
    const { resultat } = await connectWithPasswordRetry(this.#options, {
      ...{ profileId, host, username, origin, motDePasse: password ?? '' },
      connecter: (motDePasse) =>
        this.#options.sessions.connect(
          { ...params, isTest, ...(password !== undefined && { password: motDePasse }) },
          signal,
        ),
      // Other errors, such as those of the network, end the attempt without a question.
      estRefus: (error) => error instanceof CredentialRefusedError,
      annulee: () => signal?.aborted === true,
    });
    return resultat;
  }

  /** What belongs to an open session: its hops, its agent, its tunnels. */
  async #complete(
    profile: ProfileRecord,
    sessionId: string,
    jumpSessionIds: readonly string[],
  ): Promise<void> {
    const { sessions } = this.#options;
    // Ties the hops to the session before the tunnels are opened, which may take time or fail.
    sessions.setJumpClients(sessionId, jumpSessionIds);
    if (profile.agentForward) {
      // Not awaited, because asking the agent can take up to two seconds and must not delay the
      // session. The error is caught here, as nobody else waits for this promise.
      this.#checkForwardedAgent(profile, sessionId).catch((error) => {
        logWarn("Verification du transfert d'agent en echec", { sessionId, error: errorMessage(error) });
      });
    }
    // Awaited, so the caller gets its answer after the tunnels were dealt with.
    await sessions.openTunnels(sessionId, profile, tunnelFailure);
  }

  async #checkForwardedAgent({ name }: ProfileRecord, sessionId: string): Promise<void> {
    const { sessions, agents, events } = this.#options;
    // A refusal already known for the session settles the matter. The agent itself is asked only
    // when there is none.
    const reason =
      sessions.forwardingRefusal(sessionId) ??
      (await forwardingProblem(sessions.agentDeSession(sessionId), agents));
    // The session may have ended during the check, and a warning about it would then come too
    // late.
    if (!reason || !sessions.isConnected(sessionId)) return;
    const message = getTranslations().warnAgentForwardInactive(name, reason);
    logWarn("Transfert d'agent inutilisable", { sessionId, reason });
    // The session stays open. This is a warning, sent to the windows although it travels as an
    // error event.
    events.broadcastToWindows('sshError', { sessionId, code: 'AGENT_FORWARD_INACTIVE', message });
  }

  /**
   * The name of the user comes from the parameters and not from the profile, because a linked
   * account may have replaced it.
   */
  #record(
    { id: profileId, name: profileName }: ProfileRecord,
    { host, username, port }: SshConnectParams,
    outcome: { success: boolean; error?: string },
  ): void {
    const type = 'ssh';
    this.#options.history.addEntry({ profileId, profileName, type, host, username, port, ...outcome });
  }
}

/**
 * A cancelled request is answered like a failure but logged as information, and it isn't added to
 * the history.
 */
function cancelled(): SshProfileAnswer {
  logInfo('Reconnexion manuelle abandonnee : onglet ferme ou application verrouillee');
  return failure(getTranslations().errCancelled);
}
