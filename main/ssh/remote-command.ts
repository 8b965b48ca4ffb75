import type { Readable } from 'node:stream';
import { StringDecoder } from 'node:string_decoder';
import type { Client, ClientChannel } from 'ssh2';
import { getTranslations } from '../catalog/message-catalog.ts';

export interface ExecOptions {
  /** At the time limit, give what came so far and let the command go on. */
  garderOuvert?: boolean;
  /** At the time limit, give what came so far instead of failing. */
  resolveOnTimeout?: boolean;
  /** Gets the means to stop the command, as soon as it runs. */
  surOuverture?: (arreter: () => void) => void;
  /** Written to the command's input, which is then closed. */
  entree?: string;
}

interface CommandOutput {
  stdout: string;
  stderr: string;
  /** The output was longer than what is kept. */
  truncated: boolean;
}

export interface ExecResult extends CommandOutput {
  /** 0 also when the command ended without a status; null when it was cut off or goes on. */
  code: number | null;
  /** The channel closed without an exit status. */
  sansCode?: true;
  /** What killed the command. */
  signal?: string;
  timedOut?: true;
  /** A stop was asked for, and the command didn't end in time. */
  arretNonConfirme?: true;
  suite?: ContinuedCommand;
}

/** A command that goes on after its time limit. */
export interface ContinuedCommand {
  lire(): CommandOutput;
  fin: Promise<CommandEnd>;
  fermer(): void;
  arreter(): void;
}

export interface CommandEnd {
  /** Null whenever there is no status. */
  code: number | null;
  sansCode: boolean;
  truncated: boolean;
  signal?: string;
  nonConfirme?: true;
}

const maxOutputLength = 8_388_608;
const stopGraceMs = 1_500;

/** Runs one command and gathers what it prints. */
export async function runCommand(
  client: Client,
  command: string,
  limitMs: number,
  options: ExecOptions = {},
): Promise<ExecResult> {
  const { garderOuvert, resolveOnTimeout, surOuverture, entree } = options;
  const started = startCommand(client, command);
  let timer: NodeJS.Timeout | undefined;
  const limit = new Promise<undefined>((passed) => {
    timer = setTimeout(() => passed(undefined), limitMs);
  });
  try {
    const running = await Promise.race([started, limit]);
    if (running) {
      surOuverture?.(() => running.arreter());
      if (entree !== undefined) running.write(entree);
      const end = await Promise.race([running.fin, limit]);
      if (end) return finishedResult(running, end);
    }
    const partial = { ...(running?.lire() ?? noOutput), code: null, timedOut: true as const };
    if (running && garderOuvert) return { ...partial, suite: running };
    started.then((late) => late.fermer()).catch(() => {});
    if (garderOuvert || resolveOnTimeout) return partial;
    throw new Error(getTranslations().errExecTimeout(limitMs));
  } finally {
    clearTimeout(timer);
  }
}

const noOutput: CommandOutput = { stdout: '', stderr: '', truncated: false };

function startCommand(client: Client, command: string): Promise<RunningCommand> {
  return new Promise((resolve, reject) => {
    client.exec(command, (error, channel) => {
      if (error) reject(error);
      // At once: a short command may have ended before the promise is heard.
      else resolve(new RunningCommand(channel));
    });
  });
}

function finishedResult(command: RunningCommand, end: CommandEnd): ExecResult {
  if (command.failure) throw command.failure;
  return {
    ...command.lire(),
    code: end.truncated ? null : (end.code ?? 0),
    ...(end.sansCode && { sansCode: true }),
    ...(end.signal && { signal: end.signal }),
    ...(end.nonConfirme && { arretNonConfirme: true }),
  };
}

class RunningCommand implements ContinuedCommand {
  readonly #channel: ClientChannel;
  readonly #output = { stdout: '', stderr: '' };
  #truncated = false;
  #stopTimer: NodeJS.Timeout | undefined;
  #settle!: (end: CommandEnd) => void;
  readonly fin = new Promise<CommandEnd>((settle) => {
    this.#settle = settle;
  });
  failure: Error | undefined;

  constructor(channel: ClientChannel) {
    this.#channel = channel;
    this.#gather(channel, 'stdout');
    this.#gather(channel.stderr, 'stderr');
    channel.on('error', (error: Error) => {
      this.failure = error;
      this.#end({ code: null, sansCode: true });
    });
    channel.on('close', (code?: number | null, signal?: string) => {
      if (signal) this.#end({ code: null, sansCode: false, signal });
      else this.#end({ code: code ?? null, sansCode: typeof code !== 'number' });
    });
  }

  lire(): CommandOutput {
    return { ...this.#output, truncated: this.#truncated };
  }

  write(input: string): void {
    this.#channel.end(input);
  }

  fermer(): void {
    this.#channel.close();
  }

  arreter(): void {
    if (this.#stopTimer) return;
    sendSignal(this.#channel, 'TERM');
    this.#stopTimer = setTimeout(() => {
      sendSignal(this.#channel, 'KILL');
      this.fermer();
      this.#end({ code: null, sansCode: true, nonConfirme: true });
    }, stopGraceMs).unref();
  }

  /** Characters can be cut in two on their way, so each stream has a decoder that waits for the rest. */
  #gather(stream: Readable, name: 'stdout' | 'stderr'): void {
    const decoder = new StringDecoder('utf8');
    stream.on('data', (chunk: Buffer) => this.#append(name, decoder.write(chunk)));
    stream.on('end', () => this.#append(name, decoder.end()));
  }

  #append(name: 'stdout' | 'stderr', text: string): void {
    if (this.#truncated) return;
    const room = maxOutputLength - this.#output.stdout.length - this.#output.stderr.length;
    this.#output[name] += text.slice(0, room);
    if (text.length <= room) return;
    this.#truncated = true;
    this.fermer();
    this.#end({ code: null, sansCode: false });
  }

  #end(end: Omit<CommandEnd, 'truncated'>): void {
    clearTimeout(this.#stopTimer);
    this.#settle({ ...end, truncated: this.#truncated });
  }
}

/** The channel's own method does nothing once the input is closed, though the server still listens. */
function sendSignal(channel: ClientChannel, name: 'TERM' | 'KILL'): void {
  const { _client: client, outgoing } = channel as unknown as {
    _client: { _protocol: { signal(channelId: number, name: string): void } };
    outgoing: { id: number; state: string };
  };
  if (outgoing.state === 'open' || outgoing.state === 'eof') client._protocol.signal(outgoing.id, name);
}
