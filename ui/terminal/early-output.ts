import type { Unsubscribe } from '../../bridge/channel-multiplexer.ts';

/** The parts of `api` that send terminal output: "terminal" stands for local shells. */
export type TerminalSource = 'ssh' | 'terminal' | 'telnet' | 'serial';
export type TerminalOutput<Source extends TerminalSource> = Source extends 'ssh' ? Uint8Array : string;

/**
 * A session speaks as soon as it is connected, which is before the page has drawn its terminal. What it says
 * until then, its greeting and first prompt, is kept here. The newest stays when it is too much.
 */
const keptLengthLimit = 1_048_576;
const keptSessionsLimit = 64;

interface KeptOutput {
  chunks: (Uint8Array | string)[];
  length: number;
}

const kept = new Map<string, KeptOutput>();
const withTerminal = new Set<string>();
/** Their terminal is gone: what still comes is the end of a closed tab. */
const afterTerminal = new Set<string>();

function keep(sessionId: string, chunk: Uint8Array | string): void {
  if (withTerminal.has(sessionId) || afterTerminal.has(sessionId)) return;
  const output = kept.get(sessionId) ?? { chunks: [], length: 0 };
  kept.set(sessionId, output);
  output.chunks.push(chunk);
  output.length += chunk.length;
  while (output.length > keptLengthLimit && output.chunks.length > 1) {
    output.length -= output.chunks.shift()?.length ?? 0;
  }
  const [oldest] = kept.keys();
  if (kept.size > keptSessionsLimit && oldest !== undefined) kept.delete(oldest);
}

/** Called once, before the page can open any session. */
export function keepEarlyOutput(): Unsubscribe {
  const forget = (sessionId: string) => {
    kept.delete(sessionId);
    // The same id may connect again.
    afterTerminal.delete(sessionId);
  };
  const subscriptions = [
    api.ssh.onData(keep),
    api.terminal.onData(keep),
    api.telnet.onData(keep),
    api.serial.onData(keep),
    // Also tells of local shells that ended.
    api.ssh.onStatus(({ sessionId }) => forget(sessionId)),
    api.telnet.onClose(forget),
    api.serial.onClosed(forget),
  ];
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}

/** Gives a terminal everything that its session says: first, at once and in order, what came before it. */
export function onTerminalOutput<Source extends TerminalSource>(
  source: Source,
  sessionId: string,
  listener: (chunk: TerminalOutput<Source>) => void,
): Unsubscribe {
  const early = kept.get(sessionId)?.chunks ?? [];
  kept.delete(sessionId);
  withTerminal.add(sessionId);
  for (const chunk of early) listener(chunk as TerminalOutput<Source>);

  const unsubscribe = api[source].onSessionData(sessionId, listener as (chunk: unknown) => void);
  return () => {
    unsubscribe();
    withTerminal.delete(sessionId);
    afterTerminal.add(sessionId);
  };
}
