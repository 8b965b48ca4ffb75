/*
 * Passes input to the api that belongs to the session's mode and returns nothing, so callers can't
 * learn whether it arrived; only the telnet result goes through ignoreFailure.
 */
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import type { TerminalMode } from '../../shell/window-views.ts';

/** Sends what was typed or pasted to the session. */
export function routeTerminalInput(mode: TerminalMode, sessionId: string, data: string): void {
  switch (mode) {
    case 'ssh':
      api.ssh.input(sessionId, data);
      break;
    case 'telnet':
      ignoreFailure(api.telnet.input(sessionId, data));
      break;
    case 'serial':
      api.serial.input(sessionId, data);
      break;
    case 'local':
      api.terminal.input(sessionId, data);
  }
}
