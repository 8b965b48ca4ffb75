/*
 * Runs the given stop functions in list order between two log lines; what one throws is logged and
 * the loop moves on.
 */
import { errorMessage } from '../error-message.ts';
import { logError, logInfo } from '../log.ts';

/** Each service is stopped, also after one that fails. */
export function stopServices(stops: readonly (() => void)[]): void {
  logInfo('Tolvix en cours de fermeture — nettoyage des sessions...');
  for (const stop of stops) {
    try {
      stop();
    } catch (error) {
      logError('Nettoyage incomplet', { error: errorMessage(error) });
    }
  }
  logInfo("Nettoyage terminé — fermeture de l'application");
}
