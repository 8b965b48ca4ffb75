/*
 * Connects a session's output to an emulator, in a way that depends on the mode. SSH and local
 * shells go through a flow control that can pause the sender. Telnet and serial lines are written
 * straight through, and their end is shown as a coloured notice and stored as the session's
 * status. Each path returns one function that undoes its subscriptions.
 */
import type { Terminal } from '@xterm/xterm';
import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { together } from '../../shell/main-events/subscriptions.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import type { TerminalMode } from '../../shell/window-views.ts';
import { onTerminalOutput } from '../early-output.ts';
import { OutputFlow } from './output-flow.ts';

/** Gives the emulator what the session says, and tells in it how a line without a shell of its own ended. */
export function connectSession(terminal: Terminal, mode: TerminalMode, sessionId: string): Unsubscribe {
  switch (mode) {
    case 'ssh':
      return followWithFlow(terminal, 'ssh', sessionId);
    case 'local':
      return followWithFlow(terminal, 'terminal', sessionId);
    case 'telnet':
      return together(
        onTerminalOutput('telnet', sessionId, (text) => terminal.write(text)),
        api.telnet.onSessionClose(sessionId, () => {
          writeNotice(terminal, yellow, getTranslations().telnetConnectionClosed);
          SessionStore.getState().updateSessionStatus(sessionId, 'disconnected');
        }),
        api.telnet.onSessionError(sessionId, (message) =>
          writeNotice(terminal, red, getTranslations().telnetErrorMessage(message)),
        ),
      );
    case 'serial':
      return together(
        onTerminalOutput('serial', sessionId, (text) => terminal.write(text)),
        api.serial.onSessionClosed(sessionId, (reason) => {
          const t = getTranslations();
          writeNotice(terminal, yellow, reason ? t.serialClosedWithReason(reason) : t.serialClosed);
          SessionStore.getState().updateSessionStatus(sessionId, 'disconnected');
        }),
      );
  }
}

/**
 * Counts a chunk when it arrives and takes it off again when xterm has processed it. The unit is
 * bytes for SSH and characters for local shells, which is sound because both counts use the same
 * chunk.
 */
function followWithFlow(terminal: Terminal, source: 'ssh' | 'terminal', sessionId: string): Unsubscribe {
  // Serves local shells too, although it belongs to the ssh part of the api.
  const flow = new OutputFlow((paused) => api.ssh.setFlow(sessionId, paused));
  const stop = onTerminalOutput(source, sessionId, (chunk) => {
    flow.received(chunk.length);
    terminal.write(chunk, () => flow.written(chunk.length));
  });
  return together(stop, () => flow.end());
}

const yellow = '\x1b[33m';
const red = '\x1b[31m';

function writeNotice(terminal: Terminal, color: string, text: string): void {
  // Starts on a line of its own, and resets the colour so that later output isn't tinted.
  terminal.write(`\r\n${color}${text}\x1b[0m\r\n`);
}
