import type { Terminal } from '@xterm/xterm';
import { useCallback, useEffect, useRef, useState } from 'react';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { MouseSelectionGrab, stopMouseTracking } from './mouse-selection-grab.ts';

/** Lets the user take the mouse from a remote program and give it back. */
export function useMouseSelection(terminal: Terminal | undefined) {
  const grab = useRef<MouseSelectionGrab>(undefined);
  const [isTaken, setIsTaken] = useState(false);
  const [isTracked, setIsTracked] = useState(false);

  useEffect(() => {
    if (!terminal) return;
    const listener = terminal.onWriteParsed(() => setIsTracked(terminal.modes.mouseTrackingMode !== 'none'));
    return () => {
      listener.dispose();
      grab.current?.liberer();
      grab.current = undefined;
      setIsTaken(false);
    };
  }, [terminal]);

  const toggle = useCallback(() => {
    if (!terminal) return;
    const t = getTranslations();
    if (grab.current) {
      grab.current.rendre();
      grab.current = undefined;
      toast.info(t.terminalSelectionModeOff);
    } else if (terminal.modes.mouseTrackingMode !== 'none') {
      grab.current = new MouseSelectionGrab(terminal);
      toast.info(t.terminalSelectionModeActive, t.terminalSelectionModeActiveDetail);
    }
    setIsTaken(grab.current !== undefined);
  }, [terminal]);

  /** The session has a new shell. */
  const reset = useCallback(() => {
    grab.current?.liberer();
    grab.current = undefined;
    setIsTaken(false);
    if (terminal) stopMouseTracking(terminal);
  }, [terminal]);

  return { isTaken, isTracked, toggle, reset };
}
