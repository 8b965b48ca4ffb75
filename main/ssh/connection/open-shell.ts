import type { Client, ClientChannel, ShellOptions, TerminalModes } from 'ssh2';
import { logWarn } from '../../core/log.ts';

export interface ShellRequest {
  cols?: number | undefined;
  rows?: number | undefined;
  forwardAgent?: boolean;
}

/**
 * IUTF8, code 42, set to 1: without it the server's line editing takes a character of two bytes for two. The SSH
 * client doesn't know the mode by name.
 */
const modes = Buffer.from([42, 0, 0, 0, 1, 0]) as TerminalModes;

const forwardingRefusal = 'Unable to request agent forwarding';

/**
 * Opens a terminal on the server. `opened` runs at once, so that nothing the shell does can be missed; it
 * also gets the reason when the server keeps the user's agent from its programs.
 */
export function openShell(
  client: Client,
  { cols = 80, rows = 24, forwardAgent = false }: ShellRequest,
  opened: (channel: ClientChannel, forwardingRefused?: string) => void,
  failed: (error: Error) => void,
): void {
  const terminal = { term: 'xterm-256color', cols, rows, width: 0, height: 0, modes };
  // The library's types don't know this option.
  const options = { agentForward: forwardAgent } as ShellOptions;
  const answered = (error: Error | undefined, channel: ClientChannel) => {
    if (!error) opened(channel);
    else if (forwardAgent && error.message === forwardingRefusal) {
      logWarn("Transfert d'agent refuse par le serveur : session sans transfert");
      openShell(client, { cols, rows }, (shell) => opened(shell, forwardingRefusal), failed);
    } else failed(error);
  };
  try {
    client.shell(terminal, options, answered);
  } catch (error) {
    failed(error as Error);
  }
}
