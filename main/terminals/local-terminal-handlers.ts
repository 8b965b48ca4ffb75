/*
 * Connects the page's terminal requests to the local shells and sends their output and their end
 * back to the windows. Requests are checked against the schemas, then handed to the manager. In
 * the other direction, text is gathered per session and broadcast, and the brake is checked after
 * each broadcast so that it can hold the shells back. When a shell exits, its pending text goes
 * out before its status does.
 */
import { z } from 'zod';
import { getTranslations } from '../catalog/message-catalog.ts';
import { errorMessage } from '../core/error-message.ts';
import type { EventDelivery } from '../core/event-delivery.ts';
import { textOrNothing } from '../core/field-schemas.ts';
import { logDebug } from '../core/log.ts';
import { OutputBrake } from '../core/output-brake.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { LocalTerminalManager } from './local-terminal-manager.ts';
import { OutputBatches } from './output-batches.ts';

/**
 * Refuses zero, negative and fractional sizes, such as 0 or 80.5 columns.
 */
const TerminalSize = z.object({ cols: z.int().positive(), rows: z.int().positive() });
const SpawnRequest = TerminalSize.extend({ cwd: z.string().optional() });
const ResizeRequest = TerminalSize.extend({ sessionId: z.string() });

export function registerTerminalHandlers(
  requests: RequestRegistration,
  terminals: LocalTerminalManager,
  events: EventDelivery,
): void {
  // Without pseudo-terminals these three requests still get an answer, a failure worded at the
  // time of the call. The input and flow channels are not registered here.
  if (!terminals.isAvailable()) {
    const unavailable = () => failure(getTranslations().errLocalTerminalUnavailable);
    requests.registerHandler('terminal.spawn', unavailable);
    requests.registerHandler('terminal.resize', unavailable);
    requests.registerHandler('terminal.kill', unavailable);
    logDebug('Handlers Terminal enregistrés (mode MAS — stubs)');
    return;
  }

  requests.registerGatedHandler('terminal.spawn', (input) => {
    const { data: shell } = SpawnRequest.safeParse(input);
    if (!shell) return failure(getTranslations().errInvalidParams);
    try {
      return { success: true, data: { sessionId: terminals.spawn(shell.cols, shell.rows, shell.cwd) } };
    } catch (error) {
      return failure(errorMessage(error));
    }
  });
  // Sessions that were sent input at least once; the exit handler takes them out again.
  const typedInto = new Set<string>();
  requests.registerGatedInput('terminal.input', (sessionId, text) => {
    typedInto.add(textOrNothing(sessionId));
    terminals.write(textOrNothing(sessionId), textOrNothing(text));
  });
  // The page slows down every kind of terminal by the same message.
  requests.registerInput('ssh.setFlow', (sessionId, paused) =>
    terminals.setFlowPaused(textOrNothing(sessionId), paused === true),
  );
  requests.registerHandler('terminal.resize', (input) => {
    const { data: size } = ResizeRequest.safeParse(input);
    if (!size) return failure(getTranslations().errInvalidParams);
    // The manager ignores an id that it doesn't know, so the answer is a success then too.
    terminals.resize(size.sessionId, size.cols, size.rows);
    return { success: true };
  });
  requests.registerHandler('terminal.kill', (sessionId) => {
    terminals.kill(textOrNothing(sessionId));
    return { success: true };
  });

  const brake = new OutputBrake(events, (held) => terminals.holdOutput(held));
  const output = new OutputBatches<string>(
    (chunks) => chunks.join(''),
    (sessionId, text) => {
      events.broadcastToWindows('terminalOutput', sessionId, text);
      brake.check();
    },
  );
  terminals.onData((sessionId, text) => output.add(sessionId, text));
  terminals.onExit((sessionId, exitCode) => {
    // Otherwise text still waiting for its setImmediate would reach the page after the status.
    output.flush(sessionId);
    // `delete` is true only for an id that was in the set, so cleanExit depends on input and not
    // on the exit code: a used shell that ends with 3 gets it too.
    events.broadcastToWindows('sshStatus', {
      sessionId,
      status: 'disconnected',
      // The tab of a shell that ended before anybody used it stays: it shows why.
      ...(typedInto.delete(sessionId) && { cleanExit: true }),
      message: `Sortie : ${exitCode}`,
    });
  });
  logDebug('Handlers Terminal enregistrés');
}
