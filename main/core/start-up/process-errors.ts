import { errorMessage } from '../error-message.ts';
import { logError } from '../log.ts';

/** An error that nobody caught is told in the log, and the application goes on. */
export function logUncaughtErrors(): void {
  // With the terminal gone, the console takes no more: telling of that would fail again, for ever.
  for (const console of [process.stdout, process.stderr]) console.on('error', () => {});
  process.on('uncaughtException', ({ message, stack }) => {
    logError('Erreur non capturée (main process)', { error: message, stack });
  });
  process.on('unhandledRejection', (reason) => {
    const stack = reason instanceof Error ? { stack: reason.stack } : {};
    logError('Promise rejetée non gérée (main process)', { error: errorMessage(reason), ...stack });
  });
}
