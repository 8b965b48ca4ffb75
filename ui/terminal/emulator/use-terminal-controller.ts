/*
 * Ties the life of a TerminalController to that of a mounted container. An effect creates the
 * controller and its cleanup disposes it, while search results and dimensions come back through
 * state setters, so the view renders again when they change.
 */
import type { ISearchResultChangeEvent } from '@xterm/addon-search';
import { type RefObject, useEffect, useState } from 'react';
import type { TerminalMode } from '../../shell/window-views.ts';
import { TerminalController } from './terminal-controller.ts';
import type { TerminalDimensions } from './terminal-size.ts';

interface TerminalControllerInputs {
  sessionId: string;
  mode: TerminalMode;
  tabId: string;
  containerRef: RefObject<HTMLElement | null>;
}

/** Draws the session's emulator in the container for as long as the view is mounted. */
export function useTerminalController({ sessionId, mode, tabId, containerRef }: TerminalControllerInputs) {
  const [controller, setController] = useState<TerminalController>();
  const [searchResultInfo, setSearchResultInfo] = useState<ISearchResultChangeEvent>();
  const [dimensions, setDimensions] = useState<TerminalDimensions>();

  useEffect(() => {
    const container = containerRef.current;
    if (!container) return;
    const created = new TerminalController({
      sessionId,
      mode,
      tabId,
      container,
      onSearchResults: setSearchResultInfo,
      onDimensions: setDimensions,
    });
    // The effect runs after the first render, which therefore returns no controller yet; storing
    // it renders the view again with one.
    setController(created);
    return () => {
      created.dispose();
      // Keeps the view from going on with a disposed controller.
      setController(undefined);
    };
  }, [sessionId, mode, tabId, containerRef]);

  return { controller, searchResultInfo, dimensions };
}
