/*
 * Starts shells in pseudo-terminals and keeps the running ones under random ids, by which callers
 * write to them, resize, pause or kill them. Output and exits go to one listener each, set through
 * onData and onExit. Whether a shell may speak depends on two states, its own pause and a hold on
 * all output, and every change of either goes through the same private method, which pauses or
 * resumes the pseudo-terminal.
 */
import { randomUUID } from 'node:crypto';
import { homedir } from 'node:os';
import { getTranslations } from '../catalog/message-catalog.ts';
import { logInfo } from '../core/log.ts';
import type { PseudoTerminal, PseudoTerminals } from './pseudo-terminals.ts';
import { buildPtyEnvironment } from './shell-environment.ts';
import { userShell } from './user-shell.ts';

type DataListener = (sessionId: string, text: string) => void;
type ExitListener = (sessionId: string, exitCode: number) => void;

/** The user's shells on this machine. */
export class LocalTerminalManager {
  readonly #pseudoTerminals: PseudoTerminals | undefined;
  readonly #sessions = new Map<string, PseudoTerminal>();
  /** Those whose terminal asked to wait. */
  readonly #paused = new Set<string>();
  /**
   * Kept apart from #paused, so that lifting the hold doesn't wake a shell that was paused by
   * itself.
   */
  #isOutputHeld = false;
  /**
   * Does nothing until onData replaces it, so output before that is dropped.
   */
  #dataListener: DataListener = () => {};
  #exitListener: ExitListener = () => {};

  constructor(pseudoTerminals: PseudoTerminals | undefined) {
    this.#pseudoTerminals = pseudoTerminals;
  }

  isAvailable(): boolean {
    return this.#pseudoTerminals !== undefined;
  }

  onData(listener: DataListener): void {
    this.#dataListener = listener;
  }

  onExit(listener: ExitListener): void {
    this.#exitListener = listener;
  }

  /**
   * A missing cwd means the home directory. Throws where no pseudo-terminals were loaded.
   */
  spawn(cols: number, rows: number, cwd = homedir()): string {
    if (!this.#pseudoTerminals) throw new Error(getTranslations().errTerminalNotAvailableMas);
    const shell = userShell(process.env, process.platform);
    const session = this.#pseudoTerminals.spawn(shell.program, shell.arguments, {
      name: 'xterm-256color',
      cols,
      rows,
      cwd,
      env: buildPtyEnvironment(process.env, process.platform),
      conptyInheritCursor: false,
    });
    const sessionId = randomUUID();
    this.#sessions.set(sessionId, session);
    // The field is read for each piece of text, so a listener set later also serves shells already
    // running.
    session.onData((text) => this.#dataListener(sessionId, text));
    // A shell started during a hold must begin paused, since holdOutput only reached those that
    // existed then.
    this.#applyFlow(sessionId);
    session.onExit(({ exitCode }) => {
      logInfo('Terminal local terminé', { sessionId, exitCode });
      // Has no effect after kill, which already removed the session; the listener is told in both
      // cases.
      this.#sessions.delete(sessionId);
      this.#paused.delete(sessionId);
      this.#exitListener(sessionId, exitCode);
    });
    logInfo('Terminal local démarré', { sessionId, shell: shell.program, cwd });
    return sessionId;
  }

  write(sessionId: string, text: string): void {
    this.#sessions.get(sessionId)?.write(text);
  }

  /** A paused shell waits as soon as the system's buffer is full. */
  setFlowPaused(sessionId: string, paused: boolean): void {
    if (paused) this.#paused.add(sessionId);
    else this.#paused.delete(sessionId);
    this.#applyFlow(sessionId);
  }

  /** Pauses all output: the way to the page can't keep up. */
  holdOutput(held: boolean): void {
    // Set before the loop, because #applyFlow reads it.
    this.#isOutputHeld = held;
    for (const sessionId of this.#sessions.keys()) this.#applyFlow(sessionId);
  }

  resize(sessionId: string, cols: number, rows: number): void {
    this.#sessions.get(sessionId)?.resize(cols, rows);
  }

  kill(sessionId: string): void {
    const session = this.#sessions.get(sessionId);
    if (!session) return;
    // Once out of the map, the shell can't be paused again by #applyFlow while its last output is
    // read.
    this.#sessions.delete(sessionId);
    // Its end is only told once everything that it said was read.
    session.resume();
    session.kill();
    logInfo('Terminal local tué', { sessionId });
  }

  killAll(): void {
    // Walks a copy of the ids, because kill removes entries from the map.
    for (const sessionId of [...this.#sessions.keys()]) this.kill(sessionId);
  }

  #applyFlow(sessionId: string): void {
    const session = this.#sessions.get(sessionId);
    // Either reason is enough to pause: after a hold ends, a shell still in #paused stays paused.
    if (this.#isOutputHeld || this.#paused.has(sessionId)) session?.pause();
    else session?.resume();
  }
}
