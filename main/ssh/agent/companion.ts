/*
 * Reaches agent sockets through a helper process when the application may not open them itself.
 * `routesThroughCompanion` decides whether a path needs this, `connectAgent` asks for the
 * connection and returns a socket that then carries the agent's bytes, and `probeCompanion`
 * reports the helper's state. Both requests go through `companionRequest`, which sends one line,
 * awaits one line and tries again once if the connection was refused. `exchangeLine` does the
 * socket work and hands the socket over paused, so that no byte behind the line is lost.
 */
import { connect, type Socket } from 'node:net';
import { isAbsolute, join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import type { ThirdPartyAgentId } from '../../../model/agent-choices.ts';
import type { CompanionStatus } from '../../../model/ssh-agent.ts';
import { resolveLinks } from '../file-stats.ts';
import type { Machine } from '../machine.ts';
import { type CompanionFailureCause, ErreurAgent } from './agent-errors.ts';
import { agentLinkTarget, isSocket } from './link-chain.ts';

const groupContainer = 'TEAMID0000.com.kastimbra.tolvix';
const protocolWord = 'TOLVIX-AGENT/1';
const companionScheme = 'tolvix-agent';

const minimumVersion = '1.0.1';
const newestVersion = '1.0.1';
const firstSelfUpdatingVersion = '1.0.1';

const maxSocketPathBytes = 103;
const maxReplyBytes = 2_048;
const retryDelayMs = 400;
const connectTimeoutMs = 5_000;

interface CompanionReply {
  /**
   * The answer without its line end, whether `\n` or `\r\n`.
   */
  ligne: string;
  /** What came behind the line. */
  reste: Buffer;
  /**
   * Still open and paused; whoever receives the reply must pass it on or destroy it.
   */
  socket: Socket;
}

/**
 * Stays between the methods here: `connectAgent` turns it into an `ErreurAgent` with the path, and
 * `probeCompanion` into an inactive status.
 */
class CompanionFailure extends Error {
  constructor(
    readonly code: 'COMPAGNON_ABSENT' | 'EPROTO',
    readonly causeCompagnon?: CompanionFailureCause,
  ) {
    super(code);
  }
}

/**
 * `Tolvix Agent`, a helper outside the sandbox of macOS: it takes one line on its socket and, when asked to
 * connect, carries the bytes to an agent's socket that the application may not reach itself.
 */
export class Companion {
  readonly #machine: Machine;

  constructor(machine: Machine) {
    this.#machine = machine;
  }

  get companionEnabled(): boolean {
    return this.#machine.system === 'mac' && this.#isForced;
  }

  get companionSocketPath(): string {
    const folder = this.#machine.env.TOLVIX_AGENT_DOSSIER;
    // The folder from the environment counts only when the companion is forced and the path is
    // absolute; otherwise the group container is used.
    if (this.#isForced && folder && isAbsolute(folder)) return join(folder, 'agent.sock');
    return `${this.#groupFolder}/agent.sock`;
  }

  get #isForced(): boolean {
    return this.#machine.env.TOLVIX_FORCER_COMPAGNON === '1';
  }

  get #groupFolder(): string {
    return `${this.#machine.home}/Library/Group Containers/${groupContainer}`;
  }

  /** False for sockets that the application reaches itself. */
  routesThroughCompanion(chemin: string): boolean {
    if (!this.companionEnabled) return false;
    const { home, processHome } = this.#machine;
    const resolved = resolveLinks(chemin);
    if (/^(\/private)?\/var\/run\//.test(resolved)) return false;
    // Equal homes mean that the process has no container of its own. Listing the home then would
    // exclude every socket below it.
    const ownFolders = [this.#groupFolder, ...(processHome === home ? [] : [processHome])];
    // The path as given and the place its links lead to are both tested; one of them inside an own
    // folder is enough to connect directly.
    return !ownFolders.some((folder) => liesInside(resolved, folder) || liesInside(chemin, folder));
  }

  /** The way to an agent; fails with `ErreurAgent`. */
  async connectAgent(chemin: string, idAgent?: ThirdPartyAgentId): Promise<Socket> {
    const failure = (code: string, causeCompagnon?: CompanionFailureCause) =>
      new ErreurAgent({
        code,
        chemin,
        cible: agentLinkTarget(chemin),
        idAgent,
        viaCompagnon: true,
        causeCompagnon,
      });
    // The path travels inside a single line, so a line break in it would end the request early and
    // start another.
    if (/[\r\n\0]/.test(chemin)) throw failure('BAD_REQUEST');
    let reply: CompanionReply;
    try {
      reply = await this.companionRequest(`${protocolWord} CONNECT ${chemin}`, connectTimeoutMs);
    } catch (error) {
      if (!(error instanceof CompanionFailure)) throw failure('COMPAGNON_ABSENT');
      throw failure(error.code, error.causeCompagnon);
    }
    const { ligne, reste, socket } = reply;
    if (ligne === 'OK') {
      // Bytes that came with the line already belong to the agent; put back, they are the first
      // that the next reader gets.
      if (reste.length > 0) socket.unshift(reste);
      return socket;
    }
    socket.destroy();
    // `ERR NOT_OWNER` gives the code `NOT_OWNER`; an answer of another form, such as `HELLO`,
    // becomes `EPROTO`.
    throw failure(/^ERR ([A-Z0-9_]{1,40})$/.exec(ligne)?.[1] ?? 'EPROTO');
  }

  async probeCompanion(timeoutMs = 1_000): Promise<CompanionStatus> {
    if (!this.companionEnabled) return { compile: false, installe: false, actif: false };
    if (!isSocket(this.companionSocketPath)) return { compile: true, installe: false, actif: false };
    const found = { compile: true, installe: true };
    let answer: RegExpExecArray | null;
    try {
      const { ligne, socket } = await this.companionRequest(`${protocolWord} PING`, timeoutMs);
      socket.destroy();
      // `OK 1.0.1` captures the version, a bare `OK` leaves it undefined, and other lines do not
      // match.
      answer = /^OK(?: (\S{1,40}))?$/.exec(ligne);
    } catch {
      return { ...found, actif: false };
    }
    if (!answer) return { ...found, actif: false };
    const version = answer[1];
    // Flags that do not apply are left out, not set to false. Without a version both comparisons
    // fail, so the helper counts as outdated and an update as available.
    return {
      ...found,
      actif: true,
      ...(version && { version }),
      ...(!versionAtLeast(version, minimumVersion) && { aMettreAJour: true }),
      ...(!versionAtLeast(version, newestVersion) && { majDisponible: true }),
      ...(versionAtLeast(version, firstSelfUpdatingVersion) && { seMetAJour: true }),
    };
  }

  /** Sends one line and hands over the open connection, paused, with the line that answered. */
  async companionRequest(ligne: string, timeoutMs: number): Promise<CompanionReply> {
    const path = this.companionSocketPath;
    if (Buffer.byteLength(path) > maxSocketPathBytes) {
      throw new CompanionFailure('COMPAGNON_ABSENT', 'chemin-trop-long');
    }
    // One limit for both tries and the pause between them.
    const deadline = Date.now() + timeoutMs;
    try {
      return await exchangeLine(path, ligne, timeoutMs, 'muet');
    } catch (error) {
      // A helper that is just starting has its socket before it listens.
      const refused = error instanceof CompanionFailure && error.causeCompagnon === 'arrete';
      // With 1,000 ms an early refusal leaves enough time, and the second try gets at most about
      // 600 ms; with 100 ms the refusal is thrown at once.
      if (!refused || deadline - Date.now() <= retryDelayMs) throw error;
    }
    await pause(retryDelayMs);
    // The first try was refused, so running out of time while connecting now still means a stopped
    // helper, not a silent one.
    return exchangeLine(path, ligne, deadline - Date.now(), 'arrete');
  }
}

/** The link that opens the helper's window, or asks it to update itself. */
export function companionLink(action: 'ouvrir' | 'mettre-a-jour'): string {
  if (action === 'ouvrir') return `${companionScheme}://ouvrir`;
  return `${companionScheme}://mettre-a-jour?version=${encodeURIComponent(newestVersion)}`;
}

export function versionAtLeast(version: string | undefined, wanted = minimumVersion): boolean {
  const form = /^\d{1,9}(?:\.\d{1,9}){0,3}$/;
  if (version === undefined || !form.test(version) || !form.test(wanted)) return false;
  const [parts, wantedParts] = [version, wanted].map((text) => text.split('.').map(Number)) as [
    number[],
    number[],
  ];
  for (let index = 0; index < 4; index += 1) {
    const difference = (parts[index] ?? 0) - (wantedParts[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}

function exchangeLine(
  path: string,
  ligne: string,
  timeoutMs: number,
  causeWhileConnecting: CompanionFailureCause,
): Promise<CompanionReply> {
  return new Promise((resolve, reject) => {
    const socket = connect(path);
    let connected = false;
    let settled = false;
    let received = Buffer.alloc(0);

    const settle = () => {
      settled = true;
      clearTimeout(timer);
      // The reader must be off before the socket changes hands, or it would go on collecting bytes
      // meant for the agent.
      socket.off('data', read);
    };
    const fail = (failure: CompanionFailure) => {
      // The error, end and close listeners remain after the handover; from then on they merely
      // destroy the socket.
      if (!settled) {
        settle();
        reject(failure);
      }
      socket.destroy();
    };
    // A connection that ends before its line has broken the protocol; one that never opened means
    // the helper is not there.
    const failUnanswered = (cause: CompanionFailureCause) =>
      fail(connected ? new CompanionFailure('EPROTO') : new CompanionFailure('COMPAGNON_ABSENT', cause));
    const read = (chunk: Buffer) => {
      received = Buffer.concat([received, chunk]);
      // The line feed must lie within the first 2,048 bytes, even if one chunk brings more.
      const end = received.subarray(0, maxReplyBytes).indexOf('\n');
      if (end >= 0) {
        socket.pause();
        settle();
        const answer = received.toString('utf8', 0, end).replace(/\r$/, '');
        resolve({ ligne: answer, reste: received.subarray(end + 1), socket });
      } else if (received.length >= maxReplyBytes) fail(new CompanionFailure('EPROTO'));
    };
    const timer = setTimeout(() => {
      fail(new CompanionFailure('COMPAGNON_ABSENT', connected ? 'muet' : causeWhileConnecting));
    }, timeoutMs);

    socket.on('connect', () => {
      connected = true;
      socket.write(`${ligne}\n`);
    });
    socket.on('data', read);
    // A refused connection means that the socket file exists but nobody listens on it.
    socket.on('error', (error: NodeJS.ErrnoException) =>
      failUnanswered(error.code === 'ECONNREFUSED' ? 'arrete' : 'absent'),
    );
    socket.on('end', () => failUnanswered('absent')).on('close', () => failUnanswered('absent'));
  });
}

/**
 * Compares whole folder names: with the added slash, `/a/Database` does not lie inside `/a/Data`.
 */
function liesInside(path: string, folder: string): boolean {
  const parent = folder.replace(/\/$/, '');
  return path === parent || path.startsWith(`${parent}/`);
}
