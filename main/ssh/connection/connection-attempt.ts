/*
 * Makes one SSH connection, logs in and settles one promise with a usable client or with an error
 * worded for the user. `run` attaches the listeners, then builds the options and connects, through
 * the channel of a jump hop if there is one. From then on ssh2 drives: it asks back for login
 * methods and for a verdict on the host key, while the timers limit the wait and pause for
 * questions to the user. Success leaves through `handOver` and failure through `#end`; both look
 * at and set `#over`, so the first outcome stands and later events change nothing.
 */
import { type AuthenticationType, Client, type ClientChannel, type ConnectConfig } from 'ssh2';
import type { SshDiagnostics } from '../../../model/ssh-session.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { errorMessage } from '../../core/error-message.ts';
import { logError, logInfo, logWarn } from '../../core/log.ts';
import type { SettingsService } from '../../core/settings/settings-service.ts';
import type { CredentialPromptBroker } from '../../terminals/credential-prompt-broker.ts';
import { type AgentConnector, enableExtendedAgentKeys, SshAgentClient } from '../agent/agent-client.ts';
import type { AgentSource } from '../agent/agent-sources.ts';
import type { SshAgentService } from '../agent/ssh-agent-service.ts';
import { isAgentOnly, type SshConnectParams } from '../connect-params.ts';
import type { DecryptedKeyCache } from '../keys/decrypted-key-cache.ts';
import type { Machine } from '../machine.ts';
import { openTcpChannel } from '../tunnels/open-tunnel.ts';
import { followAcceptedMethods } from './accepted-methods.ts';
import { HostKeyRefused, WordedError } from './attempt-errors.ts';
import { attemptFailure, closedDuringLogin, type FailedAttempt } from './attempt-failure.ts';
import { AttemptTimers } from './attempt-timers.ts';
import { authenticationOrder } from './authentication-order.ts';
import { type ConnectionError, sshErrorMessage } from './connection-error-text.ts';
import { HostKeyCheck, type HostKeyCheckOptions, hostKeyFingerprint } from './host-key-check.ts';
import { KeyboardAnswers } from './keyboard-interactive.ts';
import { openShell } from './open-shell.ts';

export interface AttemptServices {
  settings: Pick<SettingsService, 'getAll'>;
  knownHosts: HostKeyCheckOptions['knownHosts'];
  prompts: Pick<CredentialPromptBroker, 'requestPrompts' | 'cancel'>;
  agents: SshAgentService;
  keyCache: Pick<DecryptedKeyCache, 'decryptOpenSshKeyCached'>;
  machine: Machine;
}

/**
 * The agent comes already chosen by the caller; without one there is none to log in with or to
 * forward. `sessionId` also ties open questions to the attempt, so that they can be withdrawn when
 * it fails.
 */
export interface AttemptRequest {
  sessionId: string;
  params: SshConnectParams;
  agent: AgentSource | undefined;
}

/**
 * Whoever receives this owns the client, from which the attempt has removed its listeners. An
 * `error` listener must be added at once, since Node throws when an `error` event has none.
 */
export interface EstablishedConnection {
  client: Client;
  /** The shell; jump hops have none. */
  channel?: ClientChannel;
  banner: string;
  connector: AgentConnector | undefined;
  /** Why the server doesn't let its programs use the agent, when they were meant to. */
  forwardingRefused?: string;
}

/** A setting outside its range counts as unset. */
function withinRange(value: number, min: number, max: number, otherwise: number): number {
  // Nothing is clamped: a connection timeout of 500 gives the default of 10,000, not the minimum
  // of 1,000. Fractions and NaN get the default too.
  return Number.isInteger(value) && value >= min && value <= max ? value : otherwise;
}

/** One attempt to connect and log in. It ends once, whatever races: errors, the server, the user, time. */
export class ConnectionAttempt {
  readonly client = new Client();
  /**
   * Times are in milliseconds since the epoch, not durations. `readyMs` stays unset until the
   * login succeeds, and the `close` listener relies on that.
   */
  readonly diagnostics: SshDiagnostics = { timing: { startMs: Date.now() } };
  readonly #services: AttemptServices;
  readonly #sessionId: string;
  readonly #params: SshConnectParams;
  readonly #agent: AgentSource | undefined;
  readonly #connector: AgentConnector | undefined;
  readonly #timers: AttemptTimers;
  readonly #hostKeys: HostKeyCheck;
  readonly #answers: KeyboardAnswers;
  /**
   * Undefined until the server has refused a method for the first time; `authenticationOrder` then
   * treats each method as accepted.
   */
  #acceptedMethods: string[] | undefined;
  #agentError: ConnectionError | undefined;
  #approvalExpired = false;
  #banner = '';
  /**
   * Set once, by `handOver` or `#end`. Code that resumes after an `await` has to look at it again
   * before it touches the connection.
   */
  #over = false;
  #reject: (error: Error) => void = () => {};

  constructor(services: AttemptServices, { sessionId, params, agent }: AttemptRequest) {
    const { agents, settings, knownHosts, prompts } = services;
    this.#services = services;
    this.#sessionId = sessionId;
    this.#params = params;
    this.#agent = agent;
    // The chosen key is passed on just when the agent is to log in. With a password or private key
    // the agent is there for forwarding, so no single key is singled out. The result may be
    // undefined although an agent was given.
    this.#connector = agent && agents.connecteur(agent, isAgentOnly(params) ? params.agentKey : undefined);
    this.#timers = new AttemptTimers({
      connectLimitMs: withinRange(settings.getAll().sshConnectionTimeout, 1_000, 600_000, 10_000),
      expired: () => this.#abandon(new Error('Timed out while waiting for handshake')),
      approvalExpired: () => {
        this.#approvalExpired = true;
        this.#abandon(new Error('Timed out while waiting for the SSH agent'));
      },
    });
    // Lets the agent client report when it begins and ends waiting, which pauses the limit. Other
    // connectors run under the plain limit.
    if (this.#connector instanceof SshAgentClient) this.#connector.attente = this.#timers.agentWait;
    this.#hostKeys = new HostKeyCheck({ params, knownHosts, timers: this.#timers });
    this.#answers = new KeyboardAnswers({
      sessionId,
      params,
      ask: (question) => this.#timers.whileAsking(() => prompts.requestPrompts(question)),
      // A function, like the next one, because the list and the agent's error change while the
      // attempt runs.
      passwordMethodFailed: () => this.#acceptedMethods?.includes('password') === true,
      agentErrorText: () =>
        isAgentOnly(params) && this.#agentError ? sshErrorMessage(this.#agentError, agents) : undefined,
    });
  }

  /** `established` takes over at once, before anything more can happen on the connection. */
  run<Result>(
    established: (connection: EstablishedConnection) => Result,
    signal?: AbortSignal,
  ): Promise<Result> {
    return new Promise((resolve, reject) => {
      // Must be set before the signal is looked at: `cancel` rejects through it, even when the
      // signal was aborted beforehand.
      this.#reject = reject;
      if (signal?.aborted) {
        this.cancel();
        return;
      }
      signal?.addEventListener('abort', () => this.cancel(), { once: true });
      // The listeners are in place before `#connect` starts, so no early event is missed.
      // `established` runs inside the event that completes the connection, and its result becomes
      // that of `run`.
      this.#listen((connection) => resolve(established(connection)));
      this.#connect().catch((error: ConnectionError) => this.#fail(error));
    });
  }

  /** Does nothing to a connection that has been established. */
  cancel(): void {
    if (!this.#over) this.#abandon(new WordedError(getTranslations().errCancelled));
  }

  async #connect(): Promise<void> {
    const { jumpClient } = this.#params;
    const options = await this.#options();
    // The attempt may have been cancelled while the key was being decrypted; connecting now would
    // open a connection that nobody ends.
    if (this.#over) return;
    // Limits the opening of the hop's channel. The second start, after `connect`, gives the
    // handshake the full limit again.
    this.#timers.start();
    const stream = jumpClient && (await this.#openJumpStream(jumpClient));
    if (this.#over) {
      // The client doesn't know this channel yet, so ending the client wouldn't close it.
      stream?.destroy();
      return;
    }
    try {
      // ssh2 throws right here for options that it can't use, such as a key that it can't parse.
      // The error is passed on to `#fail` by the `catch` in `run`.
      this.client.connect(stream ? { ...options, sock: stream } : options);
    } catch (error) {
      stream?.destroy();
      logError('Connexion SSH refusee par le client', { error: errorMessage(error) });
      throw error;
    }
    this.client.setNoDelay(true);
    // Has to follow `connect`, which creates the inner protocol object that is patched. The list
    // is stored before ssh2 handles the refusal, so `authHandler` already sees the new one.
    followAcceptedMethods(this.client, (methods) => {
      this.#acceptedMethods = methods;
    });
    this.#timers.start();
  }

  async #options(): Promise<ConnectConfig> {
    const { host, port, username, password, privateKey, passphrase, keepAliveInterval } = this.#params;
    const { settings, keyCache } = this.#services;
    const key = privateKey ? await keyCache.decryptOpenSshKeyCached(privateKey, passphrase) : undefined;
    // A value of 0 in the parameters is kept, as `??` replaces just null and undefined. A setting
    // of 5,000 is out of range and gives 30 seconds, passed to ssh2 as 30,000 ms.
    const keepAliveSeconds =
      keepAliveInterval ?? withinRange(settings.getAll().sshKeepaliveInterval, 0, 3_600, 30);
    // Must agree with the options below: a private key displaces the password in both. The agent
    // is tried just when there is neither, but stays in the options for forwarding.
    const order = authenticationOrder({
      password: !key && Boolean(password),
      privateKey: key !== undefined,
      agent: this.#connector !== undefined && isAgentOnly(this.#params),
    });
    // A `readyTimeout` of 0 turns off ssh2's own limit, which couldn't pause while the user is
    // being asked something.
    return {
      host,
      port,
      username,
      readyTimeout: 0,
      keepaliveInterval: keepAliveSeconds * 1_000,
      keepaliveCountMax: 3,
      tryKeyboard: true,
      algorithms: { serverHostKey: this.#hostKeys.algorithms },
      ...(key ?? (password && { password })),
      ...(this.#connector && { agent: this.#connector }),
      authHandler: (_methods, _partialSuccess, next) => {
        // Uses the list that was followed, not the one ssh2 passes in. With a password, the first
        // call gives "none"; if the server then lists "password", the second gives "password".
        const method = order(this.#acceptedMethods);
        if (method === 'agent') enableExtendedAgentKeys(this.#connector, this.client);
        // The cast hides a possible `false`, by which ssh2 learns that no method is left; it then
        // reports the login as failed.
        next(method as AuthenticationType);
      },
      hostVerifier: (hostKey: Buffer, answer: (accepted: boolean) => void) => {
        this.diagnostics.fingerprint = hostKeyFingerprint(hostKey);
        const accepted = this.#hostKeys.accepts(hostKey);
        // The handshake waits until `answer` is called. A verdict that is already known is given
        // at once, and one that takes time is given when its promise settles.
        if (typeof accepted === 'boolean') answer(accepted);
        else void accepted.then(answer);
      },
    };
  }

  async #openJumpStream(jumpClient: Client): Promise<ClientChannel> {
    try {
      return await openTcpChannel(jumpClient, { address: '127.0.0.1', port: 0 }, this.#params);
    } catch (error) {
      // Worded here, so that `#fail` reports it as it is and doesn't take a fault on the hop for
      // one of the target host.
      throw new WordedError(getTranslations().errJumpHostTunnel(errorMessage(error)));
    }
  }

  #listen(established: (connection: EstablishedConnection) => void): void {
    const { client, diagnostics } = this;
    client.on('banner', (message) => {
      this.#banner += message;
    });
    // Once: a server that renews its keys meanwhile doesn't get more time.
    client.once('handshake', ({ kex, serverHostKey, cs }) => {
      diagnostics.timing.handshakeMs = Date.now();
      diagnostics.keyExchange = kex;
      diagnostics.hostKeyAlgo = serverHostKey;
      diagnostics.cipher = cs.cipher;
      diagnostics.mac = cs.mac;
      diagnostics.compression = cs.compress;
      this.#timers.keysExchanged();
    });
    client.on('keyboard-interactive', async (name, instructions, _language, prompts, finish) => {
      if (this.#over) return;
      const answers = await this.#answers.answer({ name, instructions, prompts });
      // Without answers the login ends with the message that ssh2 itself uses when no method is
      // left, so it is described like any other refusal. Answers that arrive after the end are
      // dropped.
      if (!answers) this.#fail(new Error('All configured authentication methods failed'));
      else if (!this.#over) finish(answers);
    });
    client.on('change password', (message) => {
      this.#fail(new WordedError(message || getTranslations().errAuthFailed));
    });
    client.on('ready', () => this.#loggedIn(established));
    client.on('error', (error: ConnectionError) => {
      if (error.level !== 'agent' || this.#over) {
        this.#fail(error);
        return;
      }
      logWarn('Agent SSH indisponible, methode suivante', { error: error.message });
      // ssh2 goes on to the next method after an agent error, so it isn't the end yet. The first
      // one is kept to explain the failure if nothing else logs in.
      this.#agentError ??= error;
    });
    client.on('close', () => {
      // Distinguishes a connection lost while the shell was being opened from one that the server
      // closed during the login.
      const isLoggedIn = diagnostics.timing.readyMs !== undefined;
      this.#end(() =>
        isLoggedIn ? new Error(getTranslations().errConnReset) : closedDuringLogin(this.#facts()),
      );
    });
  }

  #loggedIn(established: (connection: EstablishedConnection) => void): void {
    const { privateKey, password, host, username, isJumpHop, cols, rows, agentForward } = this.#params;
    this.#timers.stop();
    this.diagnostics.timing.readyMs = Date.now();
    // Tells which credential was at hand, in the same order of preference as the options, not
    // which method the server accepted in the end.
    this.diagnostics.authMethod = privateKey ? 'privateKey' : password ? 'password' : 'agent';
    if (this.#banner) this.diagnostics.banner = this.#banner;
    logInfo('Connexion SSH etablie', { sessionId: this.#sessionId, host, username });
    const handOver = (shell: Pick<EstablishedConnection, 'channel' | 'forwardingRefused'>) => {
      if (this.#over) return;
      // Set before `established` runs, so that a `cancel` made from there leaves the new
      // connection alone. If the attempt ended while the shell was being opened, the line above
      // drops the late shell.
      this.#over = true;
      this.client.removeAllListeners();
      established({ client: this.client, banner: this.#banner, connector: this.#connector, ...shell });
    };
    if (isJumpHop) {
      handOver({});
      return;
    }
    if (agentForward && !this.#connector) {
      logInfo("Transfert d'agent demande sans agent SSH : session sans transfert", {
        sessionId: this.#sessionId,
      });
    }
    openShell(
      this.client,
      { cols, rows, forwardAgent: agentForward === true && this.#connector !== undefined },
      (channel, forwardingRefused) => handOver({ channel, ...(forwardingRefused && { forwardingRefused }) }),
      (error) => this.#fail(new WordedError(getTranslations().errSSHOpenShell(error.message))),
    );
  }

  /**
   * Gathered at the moment of failure. An agent that is still being asked counts as a missing
   * approval even if its own limit hasn't run out, as when the server loses patience first.
   * `challenges` is the live object, not a copy.
   */
  #facts(): FailedAttempt {
    return {
      params: this.#params,
      agent: this.#agent,
      connector: this.#connector,
      agentError: this.#agentError,
      approvalMissing: this.#approvalExpired || this.#timers.agentIsAsked,
      acceptedMethods: this.#acceptedMethods,
      challenges: this.#answers,
    };
  }

  /** Leaves a server that may not answer any more, so without a farewell. */
  #abandon(error: ConnectionError): void {
    // The socket reports its `close` later, when `#fail` has already settled the attempt, so the
    // error given here is the one reported.
    this.client.destroy();
    this.#fail(error);
  }

  #fail(error: ConnectionError): void {
    this.#end(() => {
      // A refused host key also makes ssh2 fail with an error of its own; the refusal says more,
      // so it goes first. Worded errors pass unchanged, and the rest are interpreted by
      // `attemptFailure`.
      const { refusal } = this.#hostKeys;
      if (refusal) return new HostKeyRefused(refusal);
      if (error instanceof WordedError) return error;
      const { agents, machine } = this.#services;
      return attemptFailure(error, this.#facts(), agents, machine);
    });
  }

  /** Late errors find nothing to end: the listeners stay, or they would be uncaught. */
  #end(describe: () => Error): void {
    if (this.#over) return;
    // The facts are read before questions are withdrawn and the client is ended, as both could
    // change them. `#over` is set next, so that events set off by the clean-up find the attempt
    // closed.
    const failure = describe();
    this.#over = true;
    this.#timers.stop();
    this.#services.prompts.cancel(this.#sessionId);
    this.client.end();
    this.#reject(failure);
  }
}
