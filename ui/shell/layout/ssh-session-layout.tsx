/*
 * Splits an SSH tab between a files pane and a terminal, with a divider that changes the pane's
 * share. The shares for the two directions are stored separately in `UiPrefsStore` as percentages.
 * A drag turns its pixels into percent of the whole area and writes them there, and the new value
 * returns as the pane's size.
 */
import { type MouseEvent, useRef, useState } from 'react';
import { classNames } from '../class-names.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { windowViews } from '../window-views.ts';
import { dragToResize } from './drag-to-resize.ts';
import { PanelErrorBoundary } from './panel-error-boundary.tsx';
import './ssh-session-layout.css';

/** The terminal, and beside or below the files of the same machine. */
export function SshSessionLayout({ sessionId }: { sessionId: string }) {
  const { SplitTerminalView, SFTPPanel } = windowViews;
  const isPaneVisible = UiPrefsStore((state) => state.sftpPaneVisible);
  const direction = UiPrefsStore((state) => state.sftpLayout);
  const widthPercent = UiPrefsStore((state) => state.sftpPaneRatio);
  const heightPercent = UiPrefsStore((state) => state.sftpHeightRatio);
  const area = useRef<HTMLDivElement>(null);
  const [isDragging, setIsDragging] = useState(false);

  const startDrag = (event: MouseEvent) => {
    const { setSftpPaneRatio, setSftpHeightRatio } = UiPrefsStore.getState();
    // Measured once at the press. The share that the distance is added to is also the one from the
    // press, since `distance` counts from there.
    const { width = 0, height = 0 } = area.current?.getBoundingClientRect() ?? {};
    setIsDragging(true);
    dragToResize(
      event,
      direction,
      (distance) => {
        // In an area 1000 pixels wide, a pane of 35% dragged by 100 goes to 45%; dragged by 400 it
        // would be 75% and stops at 60%.
        if (direction === 'vertical') setSftpHeightRatio(heightPercent + (distance / height) * 100);
        else setSftpPaneRatio(Math.min(60, Math.max(15, widthPercent + (distance / width) * 100)));
      },
      () => setIsDragging(false),
    );
  };
  const resetRatio = () => {
    const { setSftpPaneRatio, setSftpHeightRatio } = UiPrefsStore.getState();
    // Only the share of the current direction is reset.
    if (direction === 'vertical') setSftpHeightRatio(40);
    else setSftpPaneRatio(35);
  };

  // Hiding the files unmounts their panel, while the terminal keeps its place among the children
  // and so its state.
  return (
    <div ref={area} className={`ssh-session ssh-session-${direction}`}>
      {isPaneVisible && SFTPPanel && (
        <>
          <div
            className="ssh-session-files"
            style={direction === 'vertical' ? { height: `${heightPercent}%` } : { width: `${widthPercent}%` }}
          >
            <PanelErrorBoundary panel="SFTP">
              <SFTPPanel sessionId={sessionId} />
            </PanelErrorBoundary>
          </div>
          {/* biome-ignore lint/a11y/noStaticElementInteractions: the panel has a button of its own to hide it. */}
          <div
            className={classNames('ssh-session-divider', isDragging && 'ssh-session-divider-dragged')}
            onMouseDown={startDrag}
            onDoubleClick={resetRatio}
          />
        </>
      )}
      <div className="ssh-session-terminal">
        {SplitTerminalView && <SplitTerminalView sessionId={sessionId} mode="ssh" />}
      </div>
    </div>
  );
}
