import { getTranslations } from '../catalog/message-catalog.ts';
import { logDebug } from '../core/log.ts';
import { failure, type RequestRegistration } from '../core/register-requests.ts';
import type { ConnectionHistory } from './connection-history.ts';

export function registerHistoryHandlers(registration: RequestRegistration, history: ConnectionHistory): void {
  registration.registerHandler('history.getAll', () => ({ success: true, data: history.getAll() }));

  registration.registerHandler('history.getRecent', (limit) => ({
    success: true,
    data: history.getRecent(typeof limit === 'number' ? limit : undefined),
  }));

  registration.registerGuardedHandler('history.clear', () => {
    history.clear();
    return { success: true };
  });

  registration.registerHandler('history.removeProfile', (profileId) => {
    if (typeof profileId !== 'string' || profileId === '')
      return failure(getTranslations().errInvalidProfileId);
    history.removeByProfileId(profileId);
    return { success: true };
  });

  logDebug('Handlers History enregistrés');
}
