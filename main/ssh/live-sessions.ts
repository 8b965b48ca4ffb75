import type { Client, ClientChannel } from 'ssh2';
import { errorMessage } from '../core/error-message.ts';
import { logInfo, logWarn } from '../core/log.ts';
import type { NewSession, SshSessionRecord } from './session-record.ts';
import type { TunnelDefinitions } from './tunnels/session-tunnels.ts';

export interface LiveSessionEvents {
  output(sessionId: string, chunk: Buffer): void;
  ended(session: SshSessionRecord, cleanExit: boolean, userInitiated: boolean): void;
  /** The connection or its shell is gone, and nobody wanted that. */
  lost(session: SshSessionRecord, tunnels: TunnelDefinitions): void;
  /** Nobody goes through these hops any more. */
  hopsUnused(jumpSessionIds: readonly string[]): void;
}

/** The sessions that are connected. Each ends once, whether its shell, its connection or the user ends it. */
export class LiveSessions {
  readonly #events: LiveSessionEvents;
  readonly #records = new Map<string, SshSessionRecord>();
  #outputHeld = false;

  constructor(events: LiveSessionEvents) {
    this.#events = events;
  }

  get(sessionId: string): SshSessionRecord | undefined {
    return this.#records.get(sessionId);
  }

  all(): SshSessionRecord[] {
    return [...this.#records.values()];
  }

  /** False once the session has ended, also when another connection continues it. */
  holds(record: SshSessionRecord): boolean {
    return this.#records.get(record.sessionId) === record;
  }

  add(session: NewSession): void {
    const { client, channel, connectParams } = session;
    const record = this.#keep({
      ...session,
      isJumpHop: connectParams.isJumpHop === true,
      isExtraShell: false,
    });
    const lost = (message: string, error?: Error) => {
      if (!this.holds(record)) return;
      logInfo(message, { sessionId: record.sessionId, ...(error && { error: errorMessage(error) }) });
      this.#connectionLost(record);
    };
    client.on('error', (error) => lost('Connexion SSH en erreur', error));
    client.on('close', () => lost('Connexion SSH fermee'));
    if (channel) this.#follow(record, channel, () => this.#shellClosed(record));
  }

  /** A further shell on the connection of another session. */
  addExtraShell(session: NewSession, channel: ClientChannel): void {
    const record = this.#keep({ ...session, channel, isJumpHop: false, isExtraShell: true });
    this.#follow(record, channel, () => {
      const userInitiated = !this.holds(record);
      this.#records.delete(record.sessionId);
      this.#leaveConnection(record);
      this.#events.ended(record, record.shellExited, userInitiated);
    });
  }

  /** Pauses the server's output itself: a terminal can't keep up. */
  setFlowPaused(record: SshSessionRecord, paused: boolean): void {
    record.flowPaused = paused;
    this.#applyFlow(record);
  }

  /** Pauses all output: the way to the page can't keep up. */
  holdOutput(held: boolean): void {
    this.#outputHeld = held;
    for (const record of this.all()) this.#applyFlow(record);
  }

  /** Ends a session that is no longer wanted. */
  end(record: SshSessionRecord): void {
    const { sessionId, channel, isExtraShell, isJumpHop } = record;
    logInfo('Deconnexion SSH', { sessionId });
    this.#records.delete(sessionId);
    if (isExtraShell) {
      // The channel closes only when all has been read, and then the end is announced.
      channel?.removeAllListeners('data').resume();
      channel?.close();
      return;
    }
    record.tunnels?.end();
    channel?.close();
    this.#endOtherShells(record.client);
    this.#endConnection(record);
    if (!isJumpHop) this.#events.ended(record, false, true);
  }

  /** Breaks a connection that doesn't answer; the rest follows as if the network had done it. */
  cut(sharing: readonly SshSessionRecord[]): void {
    const [firstHop = ''] = sharing.flatMap(({ jumpSessionIds }) => jumpSessionIds);
    const outermost = this.get(firstHop) ?? sharing[0];
    if (!outermost) return;
    logWarn('Sonde de session echouee au reveil : forcage reconnexion', { sessionId: sharing[0]?.sessionId });
    outermost.client.destroy();
  }

  #keep(session: NewSession & Pick<SshSessionRecord, 'isJumpHop' | 'isExtraShell'>): SshSessionRecord {
    const record = { ...session, jumpSessionIds: [], flowPaused: false, shellExited: false };
    this.#records.set(record.sessionId, record);
    return record;
  }

  #applyFlow({ channel, flowPaused }: SshSessionRecord): void {
    for (const stream of [channel, channel?.stderr]) {
      if (flowPaused || this.#outputHeld) stream?.pause();
      else stream?.resume();
    }
  }

  #follow(record: SshSessionRecord, channel: ClientChannel, closed: () => void): void {
    const pass = (chunk: Buffer) => this.#events.output(record.sessionId, chunk);
    channel.on('data', pass);
    channel.stderr.on('data', pass);
    this.#applyFlow(record);
    channel.on('exit', (code: number | null) => {
      // Without a code it was killed, perhaps by a server that is shutting down.
      if (code !== null) record.shellExited = true;
    });
    // Typing into a shell that just closed is nobody's mistake.
    channel.on('error', () => {});
    channel.on('close', closed);
  }

  #connectionLost(record: SshSessionRecord): void {
    // What had arrived is still shown, even where the page had paused it.
    for (const { channel } of this.#usersOf(record.client)) channel?.resume();
    const tunnels = this.#detach(record);
    this.#endConnection(record);
    this.#settle(record, tunnels);
  }

  #shellClosed(record: SshSessionRecord): void {
    if (!this.holds(record)) return;
    logInfo('Canal SSH ferme', { sessionId: record.sessionId });
    const tunnels = this.#detach(record);
    if (record.shellExited) {
      this.#endOtherShells(record.client);
      this.#endConnection(record);
    } else this.#leaveConnection(record);
    this.#settle(record, tunnels);
  }

  #settle(record: SshSessionRecord, tunnels: TunnelDefinitions): void {
    if (record.shellExited) this.#events.ended(record, true, false);
    else this.#events.lost(record, tunnels);
  }

  #detach(record: SshSessionRecord): TunnelDefinitions {
    this.#records.delete(record.sessionId);
    return record.tunnels?.end() ?? {};
  }

  /** They close with their connection, which isn't lost but wanted no more. */
  #endOtherShells(client: Client): void {
    for (const { sessionId, channel } of this.#usersOf(client)) {
      this.#records.delete(sessionId);
      channel?.resume();
    }
  }

  /** Ends the connection unless another shell still uses it, which then keeps its hops too. */
  #leaveConnection(record: SshSessionRecord): void {
    const [heir] = this.#usersOf(record.client);
    if (heir) heir.jumpSessionIds = [...heir.jumpSessionIds, ...record.jumpSessionIds];
    else this.#endConnection(record);
  }

  #usersOf(client: Client): SshSessionRecord[] {
    return this.all().filter((record) => record.client === client);
  }

  #endConnection({ client, jumpSessionIds }: SshSessionRecord): void {
    endQuietly(client);
    this.#events.hopsUnused(jumpSessionIds);
  }
}

/** A late error without a listener would end the application. */
function endQuietly(client: Client): void {
  client.removeAllListeners();
  client.on('error', () => {});
  client.end();
}
