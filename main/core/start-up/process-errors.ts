import { errorMessage } from '../error-message.ts';
import { logError } from '../log.ts';

/** Anything can be thrown, not only errors. */
function describe(thrown: unknown): { error: string; stack?: string | undefined } {
  const error = errorMessage(thrown);
  return thrown instanceof Error ? { error, stack: thrown.stack } : { error };
}

/** An error that nobody caught is told in the log, and the application goes on. */
export function logUncaughtErrors(): void {
  // With the terminal gone, the console takes no more: telling of that would fail again, for ever.
  for (const console of [process.stdout, process.stderr]) console.on('error', () => {});
  process.on('uncaughtException', (error: unknown) => {
    logError('Erreur non capturée (main process)', describe(error));
  });
  process.on('unhandledRejection', (reason) => {
    logError('Promise rejetée non gérée (main process)', describe(reason));
  });
}
