import { useCallback, useEffect, useState } from 'react';
import type { HistoryEntry } from '../../../model/history-entry.ts';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { historyClearedEvent } from '../clear-connection-history.ts';

const shownCount = 5;

/** The last connections, newest first, and how to forget those of one profile. */
export function useRecentConnections(): [
  entries: readonly HistoryEntry[],
  forget: (profileId: string) => void,
] {
  const [entries, setEntries] = useState<readonly HistoryEntry[]>([]);
  // A tab that opens or closes is the sign that the history has changed.
  const openTabs = SessionStore((state) => state.sessions.size);

  const read = useCallback(async () => {
    const { data } = await api.history.getRecent(shownCount);
    if (data) setEntries(data);
  }, []);

  useEffect(() => ignoreFailure(read()), [read, openTabs]);

  useEffect(() => {
    const empty = () => setEntries([]);
    window.addEventListener(historyClearedEvent, empty);
    return () => window.removeEventListener(historyClearedEvent, empty);
  }, []);

  const forget = useCallback(
    (profileId: string) => ignoreFailure(api.history.removeProfile(profileId).then(read)),
    [read],
  );
  return [entries, forget];
}
