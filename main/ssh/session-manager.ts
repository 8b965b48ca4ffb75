/*
 * Opens SSH connections and keeps them, with their shells, tunnels and jump hops, under session
 * ids that survive a reconnection. A connection attempt that succeeds is recorded as a live
 * session. When that session is lost, its parameters and tunnels go to the reconnection runs,
 * which connect again through the same path as a first connection. A session can thus be live,
 * waiting for an automatic retry, or being connected again by the user, and ending one has to deal
 * with all three. Outside code follows along through the listener fields and the list of end
 * listeners.
 */
import { randomUUID } from 'node:crypto';
import type { Client, ClientChannel } from 'ssh2';
import type { ReconnectStatus, SshConnectResult, SshDiagnostics } from '../../model/ssh-session.ts';
import { getThirdPartyAgent } from '../../model/third-party-agents.ts';
import type { TunnelStatus, TunnelType } from '../../model/tunnel.ts';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import { logInfo, logWarn } from '../core/log.ts';
import type { SettingsService } from '../core/settings/settings-service.ts';
import type { LocalNetworkRetrier } from '../core/system/local-network-retrier.ts';
import { agentSignatureCount } from './agent/agent-client.ts';
import type { AgentSource } from './agent/agent-sources.ts';
import { isAgentOnly, type SshConnectParams } from './connect-params.ts';
import {
  type AttemptServices,
  ConnectionAttempt,
  type EstablishedConnection,
} from './connection/connection-attempt.ts';
import { openShell } from './connection/open-shell.ts';
import { LiveSessions } from './live-sessions.ts';
import { preparerAgent } from './prepare-agent.ts';
import { type JumpChain, noJumpChain } from './profile/jump-chain.ts';
import { Reconnections } from './reconnections.ts';
import { type ExecOptions, type ExecResult, runCommand } from './remote-command.ts';
import type { SshSessionRecord } from './session-record.ts';
import type { Tunnel } from './tunnels/open-tunnel.ts';
import { SessionTunnels, type TunnelDefinitions } from './tunnels/session-tunnels.ts';
import { type TunnelFailure, tunnelRestoreFailure } from './tunnels/tunnel-failure.ts';
import { probeConnections } from './wake-probe.ts';

export interface SshSessionManagerOptions extends AttemptServices {
  settings: Pick<SettingsService, 'getAll' | 'recordSuccessfulConnection'>;
  localNetwork: LocalNetworkRetrier;
}

export type EndListener = (
  sessionId: string,
  profileId: string,
  cleanExit: boolean,
  userInitiated: boolean,
) => void;

/** Typed too early, a command is lost while the shell still reads its start-up files. */
const startupCommandDelayMs = 700;

/** Owns every SSH connection of the application. */
export class SshSessionManager {
  /** One listener each; they are set once, before the first session. */
  onData: (sessionId: string, chunk: Buffer) => void = () => {};
  onClose: EndListener = () => {};
  /**
   * Also carries the states of the check after waking up, with 0 for both numbers.
   */
  onReconnect: (sessionId: string, status: ReconnectStatus, attempt: number, maxAttempts: number) => void =
    () => {};
  onTunnelFailure: (sessionId: string, message: string) => void = () => {};
  /** Connects the hops anew that a lost session went through. */
  onResolveJumpChain: (params: SshConnectParams, signal: AbortSignal) => Promise<JumpChain> = async () =>
    noJumpChain;
  /**
   * Answers whether the profile was deleted; true ends the automatic reconnection before its next
   * attempt.
   */
  onVerifierProfil: (profileId: string) => boolean = () => false;

  readonly #options: SshSessionManagerOptions;
  /**
   * Filled when a connection is established; a reconnection under the same id replaces the former
   * entry.
   */
  readonly #diagnostics = new Map<string, SshDiagnostics>();
  /** Sessions whose first shell is open; a reconnection doesn't type the startup command again. */
  readonly #shellsOuverts = new Set<string>();
  /**
   * Attempts still under way, which have no live session yet, kept so that `disconnectAll` can
   * cancel them.
   */
  readonly #attempts = new Set<ConnectionAttempt>();
  readonly #reconnexionsManuelles = new Map<string, AbortController>();
  readonly #auditeursFin = new Set<EndListener>();
  /**
   * Keeps two checks after waking up from overlapping.
   */
  #isProbing = false;

  /**
   * The callbacks read the listener fields when they are called, not now, so listeners that are
   * set after the construction are used.
   */
  readonly #sessions = new LiveSessions({
    output: (sessionId, chunk) => this.onData(sessionId, chunk),
    ended: ({ sessionId, profileId }, cleanExit, userInitiated) =>
      this.annoncerFin(sessionId, profileId, cleanExit, userInitiated),
    lost: (record, tunnels) => void this.#reconnect(record, tunnels),
    hopsUnused: (jumpSessionIds) => this.disconnectHops(jumpSessionIds),
  });

  /**
   * A jump hop that can't be brought back ends without an announcement, as the user never opened
   * it as a session.
   */
  readonly #reconnections = new Reconnections({
    isProfileDeleted: (profileId) => this.onVerifierProfil(profileId),
    report: (...status) => this.onReconnect(...status),
    ended: ({ sessionId, profileId, isJumpHop }) => {
      if (!isJumpHop) this.annoncerFin(sessionId, profileId);
    },
  });

  constructor(options: SshSessionManagerOptions) {
    this.#options = options;
  }

  /** Fails with a text for the user. */
  async connect(params: SshConnectParams, signal?: AbortSignal): Promise<SshConnectResult> {
    // The agent is prepared once, outside the callback. Each run of the callback makes a new
    // `ConnectionAttempt` with that same agent.
    const agent = await preparerAgent(params, this.#options.agents);
    return this.#options.localNetwork.executer(() => this.#connecterUneFois(params, agent, signal));
  }

  write(sessionId: string, data: string): void {
    // Input for an unknown session, or for one without a shell, is dropped silently.
    this.#sessions.get(sessionId)?.channel?.write(data);
  }

  resize(sessionId: string, cols: number, rows: number): void {
    // ssh2 takes the rows before the columns; the zeros are the size in pixels, which is left
    // unspecified.
    this.#sessions.get(sessionId)?.channel?.setWindow(rows, cols, 0, 0);
  }

  setFlowPaused(sessionId: string, paused: boolean): void {
    const record = this.#sessions.get(sessionId);
    if (record) this.#sessions.setFlowPaused(record, paused);
  }

  holdOutput(held: boolean): void {
    this.#sessions.holdOutput(held);
  }

  getSessionIds(): string[] {
    return this.#sessions.all().map(({ sessionId }) => sessionId);
  }

  getClient(sessionId: string): Client | undefined {
    return this.#sessions.get(sessionId)?.client;
  }

  getProfileId(sessionId: string): string | undefined {
    // A session without a profile is stored with an empty id, which becomes undefined here.
    return this.#sessions.get(sessionId)?.profileId || undefined;
  }

  isConnected(sessionId: string): boolean {
    return this.#sessions.get(sessionId) !== undefined;
  }

  isReconnecting(sessionId: string): boolean {
    return this.#reconnections.has(sessionId);
  }

  /** A jump hop, or a further shell of another session. */
  isInternalSession(sessionId: string): boolean {
    const record = this.#sessions.get(sessionId);
    return record !== undefined && (record.isJumpHop || record.isExtraShell);
  }

  countUserSessions(): number {
    return this.getSessionIds().filter((sessionId) => !this.isInternalSession(sessionId)).length;
  }

  /** Those of an ended session stay. */
  getDiagnostics(sessionId: string): SshDiagnostics | undefined {
    return this.#diagnostics.get(sessionId);
  }

  agentDeSession(sessionId: string): AgentSource | undefined {
    return this.#sessions.get(sessionId)?.agent;
  }

  /** Why the server's programs can't use the user's agent, when they were meant to. */
  forwardingRefusal(sessionId: string): string | undefined {
    return this.#sessions.get(sessionId)?.forwardingRefused;
  }

  /** Gives the function that ends the listening. */
  surFin(listener: EndListener): () => void {
    // A set holds a function once: a listener added twice is called once, and either returned
    // function removes it.
    this.#auditeursFin.add(listener);
    return () => void this.#auditeursFin.delete(listener);
  }

  addLocalForward(
    sessionId: string,
    localPort: number,
    remoteHost: string,
    remotePort: number,
  ): Promise<void> {
    return this.#openTunnel(sessionId, { type: 'local', localPort, remoteHost, remotePort });
  }

  addRemoteForward(
    sessionId: string,
    remotePort: number,
    localHost: string,
    localPort: number,
  ): Promise<void> {
    return this.#openTunnel(sessionId, { type: 'remote', remotePort, localHost, localPort });
  }

  addSocksProxy(sessionId: string, localPort: number): Promise<void> {
    return this.#openTunnel(sessionId, { type: 'socks', localPort });
  }

  /** Opens all that a profile or a lost session had. Failures are told, and the session goes on. */
  async openTunnels(
    sessionId: string,
    definitions: TunnelDefinitions,
    describe: (tunnel: Tunnel, reason: string) => TunnelFailure,
  ): Promise<void> {
    await this.#sessions.get(sessionId)?.tunnels?.openAll(definitions, (tunnel, reason) => {
      // The caller words the failure, so that a tunnel of a first connection and one that is being
      // restored can be told apart. One text goes to the log, the other to the user.
      const { log, text } = describe(tunnel, reason);
      logWarn(log, { sessionId, ...tunnel, error: reason });
      this.onTunnelFailure(sessionId, text);
    });
  }

  /** The port is the one of this computer, or the server's for a remote forward. */
  closeTunnel(sessionId: string, type: TunnelType, port: number): boolean {
    return this.#sessions.get(sessionId)?.tunnels?.close(type, port) ?? false;
  }

  getTunnelStatus(sessionId: string): TunnelStatus[] {
    return this.#sessions.get(sessionId)?.tunnels?.status() ?? [];
  }

  async execCommand(
    sessionId: string,
    command: string,
    limitMs = 30_000,
    options?: ExecOptions,
  ): Promise<ExecResult> {
    const client = this.getClient(sessionId);
    // Throws before anything is sent. A session that waits for its reconnection has no client to
    // run on either.
    if (!client) throw new Error(getTranslations().errSessionNotFoundExec(sessionId));
    return runCommand(client, command, limitMs, options);
  }

  /** A further shell on a session's connection. It doesn't reconnect: it ends with the connection. */
  openExtraShell(parentSessionId: string, cols: number, rows: number): Promise<string> {
    return new Promise((resolve, reject) => {
      const texts = getTranslations();
      const parent = this.#sessions.get(parentSessionId);
      // Thrown inside the promise's executor, so the caller gets a rejected promise and not an
      // exception.
      if (!parent) throw new Error(texts.errParentSessionNotFound(parentSessionId));
      const { client, profileId, connectParams } = parent;
      openShell(
        client,
        { cols, rows },
        (channel) => {
          const sessionId = randomUUID();
          // Recorded before the promise resolves, so that the caller can write to the new id at
          // once. The shell shares its parent's client, and so has no connection of its own.
          this.#sessions.addExtraShell({ sessionId, profileId, client, connectParams }, channel);
          logInfo('Shell supplementaire ouvert', { parentSessionId, sessionId });
          resolve(sessionId);
        },
        (error) => reject(new Error(texts.errSSHOpenExtraShell(error.message))),
      );
    });
  }

  /** A session that the user connects again; disconnecting it cancels that. */
  debuterReconnexionManuelle(sessionId: string): AbortController {
    // The result is ignored on purpose: the session is about to come back, so cancelling the
    // automatic run must not be announced as its end.
    this.#reconnections.cancel(sessionId);
    this.#reconnexionsManuelles.get(sessionId)?.abort();
    const connected = this.#sessions.get(sessionId);
    if (connected) this.#sessions.end(connected);
    const reconnection = new AbortController();
    this.#reconnexionsManuelles.set(sessionId, reconnection);
    return reconnection;
  }

  terminerReconnexionManuelle(sessionId: string, reconnection: AbortController): void {
    // If attempt B replaced attempt A for the same session, the end of A finds B's controller here
    // and leaves it, so B can still be cancelled.
    if (this.#reconnexionsManuelles.get(sessionId) !== reconnection) return;
    this.#reconnexionsManuelles.delete(sessionId);
  }

  /** The hops live as long as the session that goes through them. */
  setJumpClients(sessionId: string, jumpSessionIds: readonly string[]): void {
    const record = this.#sessions.get(sessionId);
    // The session may have ended before its hops were handed over. They are then disconnected at
    // once, as nothing else would end them.
    if (record) record.jumpSessionIds = jumpSessionIds;
    else this.disconnectHops(jumpSessionIds);
  }

  disconnectHops(jumpSessionIds: readonly string[]): void {
    // Goes from the last hop to the first: [a, b] ends b, then a. `toReversed` makes a copy, so
    // the caller's list keeps its order.
    for (const hop of jumpSessionIds.toReversed()) this.disconnect(hop);
  }

  disconnect(sessionId: string): void {
    // During the last steps of a reconnection the session can have both a run and a live record,
    // so the run is cancelled even when there is a record to end.
    const lost = this.#reconnections.cancel(sessionId);
    this.#reconnexionsManuelles.get(sessionId)?.abort();
    this.#reconnexionsManuelles.delete(sessionId);
    const record = this.#sessions.get(sessionId);
    // A live record takes care of its own end. Without one, a cancelled automatic run is announced
    // here as ended by the user, because the run itself stays silent.
    if (record) this.#sessions.end(record);
    else if (lost && !lost.isJumpHop) this.annoncerFin(sessionId, lost.profileId, false, true);
  }

  disconnectAll(): void {
    // Attempts come first, so that none of them adds a session after the list below was made.
    for (const attempt of this.#attempts) attempt.cancel();
    const connecting = [...this.#reconnections.sessionIds, ...this.#reconnexionsManuelles.keys()];
    // The ids are copied before the loop, since `disconnect` changes the maps they come from. An
    // id can appear twice, or be a hop that already went with its session; disconnecting it again
    // does nothing.
    for (const sessionId of [...this.getSessionIds(), ...connecting]) this.disconnect(sessionId);
  }

  annoncerFin(sessionId: string, profileId: string, cleanExit = false, userInitiated = false): void {
    // Spreading the set gives a copy, so a listener may remove itself while it is being called.
    // `onClose` comes first.
    for (const listener of [this.onClose, ...this.#auditeursFin]) {
      // Caught for each listener, so that one that throws doesn't keep the others from hearing of
      // the end.
      try {
        listener(sessionId, profileId, cleanExit, userInitiated);
      } catch (error) {
        logWarn('Auditeur de fin de session en echec', { sessionId, error: errorMessage(error) });
      }
    }
  }

  /** After the computer woke up: finds the connections that didn't survive, and makes them again. */
  async probeAllSessions(): Promise<void> {
    if (this.#isProbing) return;
    this.#isProbing = true;
    // Hops are left out, as they are internal connections whose state isn't shown to the user.
    const awake = this.#sessions.all().filter((record) => !record.isJumpHop);
    for (const { sessionId } of awake) this.onReconnect(sessionId, 'verifying', 0, 0);
    await probeConnections(awake, (probed, answers) => {
      // A session may have been closed or replaced while the answer was awaited, so only records
      // that are still held are reported or cut.
      const records = probed.filter((record) => this.#sessions.holds(record));
      if (answers) for (const { sessionId } of records) this.onReconnect(sessionId, 'verified', 0, 0);
      else this.#sessions.cut(records);
    }).finally(() => {
      // Reset on failure too; otherwise each later call would return at once without checking
      // anything.
      this.#isProbing = false;
    });
  }

  #connecterUneFois(
    params: SshConnectParams,
    agent: AgentSource | undefined,
    signal: AbortSignal | undefined,
  ): Promise<SshConnectResult> {
    // A reconnection keeps its id, so that the page and the maps here go on with the same session.
    const sessionId = params.reuseSessionId ?? randomUUID();
    const attempt = new ConnectionAttempt(this.#options, { sessionId, params, agent });
    this.#attempts.add(attempt);
    const connected = attempt.run((connection) => {
      this.#diagnostics.set(sessionId, attempt.diagnostics);
      this.#add(sessionId, params, agent, connection);
      // The agent is named only when the connection allowed nothing but an agent and the agent
      // really signed. A count of 0 leaves it out of the result.
      const hasSigned = isAgentOnly(params) && agentSignatureCount(connection.connector) > 0;
      const signer = hasSigned && agent?.agentTiers;
      const { banner } = connection;
      return { sessionId, banner, ...(signer && { agent: getThirdPartyAgent(signer).nom }) };
    }, signal);
    // Removed on success and on failure alike, so the set holds only attempts under way.
    return connected.finally(() => this.#attempts.delete(attempt));
  }

  #add(
    sessionId: string,
    params: SshConnectParams,
    agent: AgentSource | undefined,
    { client, channel, forwardingRefused }: EstablishedConnection,
  ): void {
    const { profileId = '', isJumpHop = false, origin = 'ui', startupCommand } = params;
    const tunnels = new SessionTunnels(client);
    const connection = { client, channel, tunnels, agent, forwardingRefused };
    this.#sessions.add({ sessionId, profileId, connectParams: params, ...connection });
    // Must come before the id is added below: after it, the check would always find the id, and
    // the command would never be typed.
    if (channel && startupCommand && !this.#shellsOuverts.has(sessionId)) typeLater(channel, startupCommand);
    this.#shellsOuverts.add(sessionId);
    // An automatic reconnection still has its run in the map at this point and isn't counted. One
    // that the user starts had its run cancelled, so it counts.
    if (origin === 'ui' && !isJumpHop && !this.#reconnections.has(sessionId)) this.#countConnection();
  }

  /** Afterwards: the user waits for the shell, and the count is written to disk. */
  #countConnection(): void {
    setImmediate(() => {
      // Nobody awaits this callback, so an error that left it would be an uncaught exception.
      try {
        this.#options.settings.recordSuccessfulConnection();
      } catch (error) {
        logWarn('Connexion non comptee', { error: errorMessage(error) });
      }
    });
  }

  #openTunnel(sessionId: string, tunnel: Tunnel): Promise<void> {
    const tunnels = this.#sessions.get(sessionId)?.tunnels;
    // The fallback covers a missing session or one without tunnels: it rejects, so the caller
    // can't take undefined for success.
    return tunnels?.open(tunnel) ?? Promise.reject(new Error(getTranslations().errSessionNotFound));
  }

  #reconnect(
    { sessionId, profileId, isJumpHop, connectParams }: SshSessionRecord,
    tunnels: TunnelDefinitions,
  ) {
    // The tunnels come after the stored parameters and win over them, so what the session had when
    // it was lost is restored, not what it was first opened with.
    const params = { ...connectParams, ...tunnels, reuseSessionId: sessionId };
    return this.#reconnections.attemptReconnect({ sessionId, profileId, isJumpHop }, (signal) =>
      this.#connectAgain(params, signal),
    );
  }

  async #connectAgain(params: SshConnectParams, signal: AbortSignal): Promise<void> {
    // The stored `jumpClient` belongs to the lost connection and only tells that there were hops.
    // The new chain's client replaces it in the call below.
    const chain = params.jumpClient ? await this.onResolveJumpChain(params, signal) : noJumpChain;
    try {
      const { jumpClient, motsDePasseRebonds } = chain;
      const { sessionId } = await this.connect({ ...params, jumpClient, motsDePasseRebonds }, signal);
      // From here on the hops belong to the session's record and end with it.
      this.setJumpClients(sessionId, chain.jumpSessionIds);
      await this.openTunnels(sessionId, params, tunnelRestoreFailure);
    } catch (error) {
      // Each attempt builds its own chain, so without this up to five sets of hops could stay
      // connected after a failed reconnection.
      this.disconnectHops(chain.jumpSessionIds);
      // Passed on so that `attemptReconnect` can tell a refusal by the user, which ends the run,
      // from a failure worth another try.
      throw error;
    }
  }
}

function typeLater(channel: ClientChannel, command: string): void {
  // A command of nothing but spaces or line breaks would only send an empty line to the shell.
  if (!command.trim()) return;
  // A terminal sends a carriage return for the Enter key, so "cd /srv\nls" is typed as "cd
  // /srv\rls\r" and both lines run.
  const typed = `${command.replace(/\r?\n/g, '\r')}\r`;
  const timer = setTimeout(() => channel.write(typed), startupCommandDelayMs);
  // A shell that closes within the delay must not be written to afterwards.
  channel.on('close', () => clearTimeout(timer));
}
