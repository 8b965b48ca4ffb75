import { useCallback, useEffect, useRef, useState } from 'react';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { initialTerminalSize } from '../../shell/sessions/open-profile.ts';
import type { TerminalMode } from '../../shell/window-views.ts';

export type SplitOrientation = 'horizontal' | 'vertical';

export interface SplitPane {
  id: string;
  sessionId: string;
  mode: TerminalMode;
  isMain: boolean;
}

const mainPaneId = 'main';
const mostPanes = 4;

/** The panes of a tab: its own session, and further shells on the same connection or machine. */
export function useSplitPanes(tabId: string, mode: TerminalMode) {
  const [extraPanes, setExtraPanes] = useState<readonly SplitPane[]>([]);
  const [orientation, setOrientation] = useState<SplitOrientation>('horizontal');
  const [activePaneId, setActivePaneId] = useState(mainPaneId);
  const isSplitting = useRef(false);
  const ownedSessions = useRef(new Set<string>());
  const panes = [{ id: mainPaneId, sessionId: tabId, mode, isMain: true }, ...extraPanes];

  const remove = useCallback((sessionId: string) => {
    ownedSessions.current.delete(sessionId);
    setExtraPanes((current) => current.filter((pane) => pane.sessionId !== sessionId));
  }, []);

  const split = async (newOrientation: SplitOrientation) => {
    if (!canSplit(mode) || panes.length >= mostPanes || isSplitting.current) return;
    isSplitting.current = true;
    setOrientation(newOrientation);
    const owned = ownedSessions.current;
    try {
      const { data } = await openShell(tabId, mode);
      if (!data) return;
      // The tab was closed meanwhile.
      if (owned !== ownedSessions.current) {
        endShell(mode, data.sessionId);
        return;
      }
      owned.add(data.sessionId);
      const pane = { id: `pane-${Date.now()}`, sessionId: data.sessionId, mode, isMain: false };
      setExtraPanes((current) => [...current, pane]);
      setActivePaneId(pane.id);
    } catch {
      // The panes stay as they are.
    } finally {
      isSplitting.current = false;
    }
  };

  const close = ({ sessionId, isMain }: SplitPane) => {
    if (isMain) return;
    endShell(mode, sessionId);
    remove(sessionId);
  };

  useEffect(
    () =>
      api.ssh.onStatus(({ sessionId, status }) => {
        if (status === 'disconnected' && ownedSessions.current.has(sessionId)) remove(sessionId);
      }),
    [remove],
  );
  useEffect(() => {
    ownedSessions.current = new Set();
    return () => {
      for (const sessionId of ownedSessions.current) endShell(mode, sessionId);
      ownedSessions.current = new Set();
      setExtraPanes([]);
    };
  }, [mode]);

  const { length } = panes;
  useEffect(() => UiPrefsStore.getState().setSplitPaneCount(tabId, length), [tabId, length]);
  useEffect(() => () => UiPrefsStore.getState().setSplitPaneCount(tabId, 1), [tabId]);

  const activePane = panes.find(({ id }) => id === activePaneId) ?? panes[0];
  return { panes, orientation, activePaneId: activePane?.id, activate: setActivePaneId, split, close };
}

export function canSplit(mode: TerminalMode): boolean {
  return mode === 'ssh' || mode === 'local';
}

function openShell(tabId: string, mode: TerminalMode) {
  return mode === 'ssh'
    ? api.ssh.openExtraShell({ parentSessionId: tabId, ...initialTerminalSize })
    : api.terminal.spawn(initialTerminalSize);
}

function endShell(mode: TerminalMode, sessionId: string): void {
  ignoreFailure(mode === 'ssh' ? api.ssh.disconnect(sessionId) : api.terminal.kill(sessionId));
}
