import { useCallback, useEffect, useState } from 'react';
import type { CredentialPromptRequest } from '../../../model/credential-prompt.ts';
import { together } from '../../shell/main-events/subscriptions.ts';

/** The questions of the main process in the order in which they came; the first one is shown. */
export function usePromptQueue() {
  const [queue, setQueue] = useState<readonly CredentialPromptRequest[]>([]);
  const remove = useCallback(
    (requestId: string) =>
      setQueue((current) => current.filter((request) => request.requestId !== requestId)),
    [],
  );
  useEffect(
    () =>
      together(
        api.ssh.onKeyboardInteractive((request) => setQueue((current) => [...current, request])),
        api.ssh.onKeyboardInteractiveCancel(({ requestId }) => remove(requestId)),
      ),
    [remove],
  );
  return { request: queue[0], remove };
}
