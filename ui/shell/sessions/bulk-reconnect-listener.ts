import { useEffect, useRef } from 'react';
import type { BulkItemResult } from './open-profile.ts';

/** What a "tolvix:reconnecter-session" event carries: the view that takes it fills it in. */
interface BulkReconnectRequest {
  sessionId: string;
  prise: boolean;
  fin?: Promise<BulkItemResult>;
}

interface BulkReconnectListenerProps {
  sessionId: string;
  eligible: boolean;
  run(): Promise<BulkItemResult>;
}

/** Lets a session's view reconnect when all lost sessions are asked to. */
export function BulkReconnectListener({ sessionId, eligible, run }: BulkReconnectListenerProps) {
  const current = useRef({ eligible, run });
  current.current = { eligible, run };
  useEffect(() => {
    const take = (event: Event) => {
      const request = (event as CustomEvent<BulkReconnectRequest>).detail;
      if (request.sessionId !== sessionId || request.prise || !current.current.eligible) return;
      request.prise = true;
      // The view says anew when it is drawn again.
      current.current.eligible = false;
      request.fin = current.current.run();
    };
    window.addEventListener('tolvix:reconnecter-session', take);
    return () => window.removeEventListener('tolvix:reconnecter-session', take);
  }, [sessionId]);
  return null;
}
