import { X } from 'lucide-react';
import { Fragment, type MouseEvent, useEffect, useRef, useState } from 'react';
import { classNames } from '../../shell/class-names.ts';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { dragToResize } from '../../shell/layout/drag-to-resize.ts';
import { PanelErrorBoundary } from '../../shell/layout/panel-error-boundary.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { isAppLocked } from '../../shell/lock/app-lock-flag.ts';
import { activateSessionView } from '../../shell/sessions/activate-session-view.ts';
import { isActiveTab } from '../../shell/sessions/session-store.ts';
import { hasSplitModifiers } from '../../shell/shortcuts/modifier-rules.ts';
import { matchesShortcut } from '../../shell/shortcuts/shortcut-store.ts';
import type { TerminalMode } from '../../shell/window-views.ts';
import { TerminalSessionView } from '../session-view/terminal-session-view.tsx';
import { dragDivider } from './pane-weights.ts';
import './split-terminal-view.css';
import { canSplit, type SplitOrientation, useSplitPanes } from './use-split-panes.ts';

/** What a terminal tab shows: its session, and on demand more shells beside or below it. */
export function SplitTerminalView({ sessionId, mode }: { sessionId: string; mode: TerminalMode }) {
  const { t } = currentCatalog();
  const { panes, orientation, activePaneId, activate, split, close } = useSplitPanes(sessionId, mode);
  const area = useRef<HTMLDivElement>(null);
  const isSplit = panes.length > 1;
  const [weights, setWeights] = usePaneWeights(panes.length);

  useSplitShortcuts(sessionId, mode, split);
  useFocusAfterClosing(sessionId, panes.length);

  const startDrag = (event: MouseEvent, pane: number) => {
    const { width = 0, height = 0 } = area.current?.getBoundingClientRect() ?? {};
    const length = orientation === 'horizontal' ? width : height;
    dragToResize(event, orientation, (distance) => setWeights(dragDivider(weights, pane, distance / length)));
  };

  return (
    <div ref={area} className={`split-terminal split-terminal-${orientation}`}>
      {panes.map((pane, index) => (
        <Fragment key={pane.id}>
          {index > 0 && (
            // biome-ignore lint/a11y/noStaticElementInteractions: sizes are a convenience for the mouse.
            <div className="split-terminal-divider" onMouseDown={(event) => startDrag(event, index - 1)} />
          )}
          {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: the keyboard activates a pane by its focus. */}
          <div
            className={classNames(
              'split-terminal-pane',
              isSplit && pane.id === activePaneId && 'split-terminal-pane-active',
            )}
            style={{ flexGrow: weights[index] }}
            onClick={() => activate(pane.id)}
            onFocus={() => activate(pane.id)}
          >
            {isSplit && (
              <div className="split-terminal-title">
                {t.splitPane} {index + 1}
                {!pane.isMain && (
                  <IconButton
                    label={t.splitClose}
                    onFocus={(event) => event.stopPropagation()}
                    onClick={(event) => {
                      event.stopPropagation();
                      close(pane);
                    }}
                  >
                    <X />
                  </IconButton>
                )}
              </div>
            )}
            <div className="split-terminal-content">
              <PanelErrorBoundary panel={`Terminal ${mode}`}>
                <TerminalSessionView
                  sessionId={pane.sessionId}
                  mode={pane.mode}
                  hideToolbar={!pane.isMain}
                  tabId={sessionId}
                  isActivePane={pane.id === activePaneId}
                />
              </PanelErrorBoundary>
            </div>
          </div>
        </Fragment>
      ))}
    </div>
  );
}

/** All panes are equal again whenever one comes or goes. */
function usePaneWeights(count: number) {
  const [weights, setWeights] = useState<readonly number[]>([]);
  const current = weights.length === count ? weights : Array<number>(count).fill(1);
  return [current, setWeights] as const;
}

/** Taken in the capturing phase: the emulator would send these keys to the session. */
function useSplitShortcuts(
  tabId: string,
  mode: TerminalMode,
  split: (orientation: SplitOrientation) => void,
): void {
  const currentSplit = useRef(split);
  currentSplit.current = split;
  useEffect(() => {
    if (!canSplit(mode)) return;
    const { isMac } = api.system;
    const onKeyDown = (event: KeyboardEvent) => {
      if (isAppLocked() || !isActiveTab(tabId) || !hasSplitModifiers(event, isMac)) return;
      const orientation = (['vertical', 'horizontal'] as const).find((name) =>
        matchesShortcut(event, `split-${name}`, isMac),
      );
      if (!orientation) return;
      event.preventDefault();
      event.stopPropagation();
      currentSplit.current(orientation);
    };
    window.addEventListener('keydown', onKeyDown, true);
    return () => window.removeEventListener('keydown', onKeyDown, true);
  }, [tabId, mode]);
}

/** The focus of a closed pane goes to the main one, unless somebody took it. */
function useFocusAfterClosing(tabId: string, count: number): void {
  const formerCount = useRef(count);
  useEffect(() => {
    const hasClosed = count < formerCount.current;
    formerCount.current = count;
    const { activeElement, body } = document;
    const isFocusFree = !activeElement || activeElement === body;
    if (hasClosed && isFocusFree && isActiveTab(tabId)) activateSessionView(tabId);
  }, [tabId, count]);
}
