/*
 * Puts a terminal together with its header, overlays, context menu and status line, and connects
 * them to the session's state. `useTerminalController` supplies the terminal for the container
 * element; the mouse, reconnection and key hooks then work on that terminal. The open states of
 * search, broadcast and menu live here, so toolbar, shortcuts and overlays switch the same values.
 * When an overlay or the menu closes, the keyboard goes back to the terminal unless something else
 * has a claim to it.
 */
import { RefreshCw } from 'lucide-react';
import { type MouseEvent, useCallback, useEffect, useRef, useState } from 'react';
import { statusDotClass } from '../../shell/colors/status-dot.ts';
import { Button } from '../../shell/controls/button.tsx';
import { Spinner } from '../../shell/controls/spinner.tsx';
import { isDialogOpen } from '../../shell/focus/is-dialog-open.ts';
import { isTextInputElement } from '../../shell/focus/is-text-input-element.ts';
import { formatUserHost } from '../../shell/locale/format-user-host.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { isAppLocked } from '../../shell/lock/app-lock-flag.ts';
import { toast } from '../../shell/notifications/toast.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { BulkReconnectListener } from '../../shell/sessions/bulk-reconnect-listener.ts';
import { profilesById } from '../../shell/sessions/profiles-by-id.ts';
import { isActiveTab, SessionStore } from '../../shell/sessions/session-store.ts';
import { tabStatusLabel } from '../../shell/tabs/tab-texts.ts';
import type { TerminalMode } from '../../shell/window-views.ts';
import { copyWithNotice } from '../emulator/terminal-clipboard.ts';
import {
  clearTerminalEvent,
  type TerminalContextMenuRequest,
  terminalContextMenuEvent,
} from '../emulator/terminal-events.ts';
import { copySource } from '../emulator/terminal-registry.ts';
import { terminalTheme } from '../emulator/terminal-themes.ts';
import { useTerminalController } from '../emulator/use-terminal-controller.ts';
import { AssistantActivityBanner } from '../overlays/assistant-activity-banner.tsx';
import { BroadcastBar } from '../overlays/broadcast-bar.tsx';
import { TerminalSearchBar } from '../overlays/terminal-search-bar.tsx';
import { sessionBadge, sessionTitle } from './session-name.ts';
import { TerminalContextMenu } from './terminal-context-menu.tsx';
import './terminal-session-view.css';
import { TerminalToolbar } from './terminal-toolbar.tsx';
import { useMouseSelection } from './use-mouse-selection.ts';
import { useAutomaticReconnection, useManualReconnection } from './use-reconnection.ts';
import { useTerminalKeys } from './use-terminal-keys.ts';

/**
 * An unsplit tab needs to give `sessionId` and `mode` alone: by default the session is its own
 * tab, the pane is the active one and the toolbar is shown.
 */
export interface TerminalSessionViewProps {
  sessionId: string;
  mode: TerminalMode;
  /** The extra panes of a split tab have none. */
  hideToolbar?: boolean;
  /** The tab that shows the view, when it isn't the session's own. */
  tabId?: string;
  /**
   * Of the panes that share a tab, the active one answers the tab's clear event.
   */
  isActivePane?: boolean;
}

/** One terminal with what belongs to it. */
export function TerminalSessionView(props: TerminalSessionViewProps) {
  const { sessionId, mode, hideToolbar = false, tabId = sessionId, isActivePane = true } = props;
  const { t } = currentCatalog();
  const tab = SessionStore((state) => state.sessions.get(sessionId));
  // Undefined when the tab is gone or its profile no longer exists; title, reconnection and the
  // notice at the bottom depend on the difference.
  const profile = SessionStore((state) => tab && profilesById(state.profiles).get(tab.profileId));
  const { background } = terminalTheme(UiPrefsStore((state) => state.terminalTheme));

  const view = useRef<HTMLElement>(null);
  const containerRef = useRef<HTMLDivElement>(null);
  // The controller may be missing, as in the first render, when the container isn't in the
  // document yet. Whatever uses it or its terminal has to allow for that.
  const { controller, searchResultInfo, dimensions } = useTerminalController({
    sessionId,
    mode,
    tabId,
    containerRef,
  });
  const terminal = controller?.terminal;
  // Has to come before the reconnection hooks, which get its `reset`.
  const mouse = useMouseSelection(terminal);
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  const [isBroadcastOpen, setIsBroadcastOpen] = useState(false);
  // Where the context menu is open; undefined means closed.
  const [menuPlace, setMenuPlace] = useState<{ x: number; y: number }>();

  // Besides allowing a reconnection, this hides the progress strip, so that a stale attempt isn't
  // shown over an ended session.
  const hasEnded = tab?.status === 'disconnected' || tab?.status === 'error';
  // Shared by both ways of reconnecting. A new shell hasn't asked for the mouse, so whatever the
  // former program wanted is forgotten then.
  const session = { sessionId, terminal, onNewShell: mouse.reset };
  const { isReconnecting, reconnect, reconnectSilently } = useManualReconnection({ ...session, profile });
  // Hooks can't be called conditionally, so the mode is passed as an argument instead of skipping
  // the call for other terminals.
  const progress = useAutomaticReconnection(session, mode === 'ssh');
  // Reconnecting needs the profile. An ended SSH session without one gets the notice at the
  // bottom, which tells the user to close the tab.
  const canReconnect = mode === 'ssh' && hasEnded && profile !== undefined;

  /** The keyboard belongs to the terminal unless the user types elsewhere. */
  const focusTerminal = useCallback(() => {
    // A view in a background tab must not pull the focus to itself, and neither a lock screen nor
    // a dialog may lose it.
    if (!isActiveTab(tabId) || isAppLocked() || isDialogOpen()) return;
    if (!isTextInputElement(document.activeElement)) terminal?.focus();
  }, [tabId, terminal]);

  // A fall in this number means that an overlay was closed, by whichever way: button, key or
  // toolbar.
  const openOverlays = Number(isSearchOpen) + Number(isBroadcastOpen);
  // The count at the last run of the effect, kept in a ref because changing it needs no render.
  const formerOverlays = useRef(openOverlays);
  useEffect(() => {
    // Runs after the closed overlay has left the document, so its input no longer counts as a
    // place where the user types. If search closes while the caret is in the broadcast bar, 2
    // falls to 1 and the caret stays there.
    if (openOverlays < formerOverlays.current) focusTerminal();
    formerOverlays.current = openOverlays;
  }, [openOverlays, focusTerminal]);

  const toggleSearch = () => {
    // `isSearchOpen` still holds the state before the switch, so the highlights are removed on
    // closing and not on opening.
    if (isSearchOpen) controller?.clearSearchDecorations();
    setIsSearchOpen(!isSearchOpen);
  };
  // Serves as the bar's `onClose` too, which works because the bar exists only while it is open.
  const toggleBroadcast = () => setIsBroadcastOpen(!isBroadcastOpen);
  const copy = () => {
    // No source and an empty selection end alike, in the notice that there is nothing to copy.
    const text = copySource(terminal, tabId)?.getSelection();
    if (text) void copyWithNotice(text);
    else toast.info(t.terminalNothingToCopy, t.terminalNothingToCopyDetail);
  };
  // Taking the place away unmounts the menu. The focus is then asked for explicitly, as the menu
  // isn't among the overlays counted above.
  const closeMenu = useCallback(() => {
    setMenuPlace(undefined);
    focusTerminal();
  }, [focusTerminal]);

  // Broadcast is passed for SSH alone; in the other modes the handler is undefined, just as the
  // toolbar gets no broadcast button.
  useTerminalKeys({
    tabId,
    isActivePane,
    view,
    hasHeader: !hideToolbar,
    clear: () => terminal?.clear(),
    toggleSearch,
    toggleBroadcast: mode === 'ssh' ? toggleBroadcast : undefined,
  });
  useEffect(() => {
    // The event's detail holds the coordinates that are later spread into the menu's `x` and `y`.
    const openMenu = (event: Event) => setMenuPlace((event as TerminalContextMenuRequest).detail);
    // The panes of a split tab listen under the same tab, so without the test one clear command
    // would empty them all.
    const clear = () => isActivePane && terminal?.clear();
    // The menu is requested by session and clearing by tab: a menu belongs to one terminal, while
    // the sender of a clear command needs to know just the tab.
    window.addEventListener(terminalContextMenuEvent(sessionId), openMenu);
    window.addEventListener(clearTerminalEvent(tabId), clear);
    // Also runs when the active pane or the terminal changes; the old listeners would otherwise go
    // on with outdated values beside the new ones.
    return () => {
      window.removeEventListener(terminalContextMenuEvent(sessionId), openMenu);
      window.removeEventListener(clearTerminalEvent(tabId), clear);
    };
  }, [sessionId, tabId, isActivePane, terminal]);

  // Without a tab there is no label and the header leaves out its dot, whereas the status line
  // below falls back to the look of a disconnected session.
  const status = tab && tabStatusLabel(tab, t);
  return (
    <section ref={view} className="terminal-view" aria-label={sessionTitle(mode, tab, profile, t)}>
      {!hideToolbar && (
        <header className="terminal-header">
          <div className="terminal-header-session">
            <span className="terminal-badge" data-mode={mode}>
              {sessionBadge(mode, t)}
            </span>
            {mode !== 'local' && (
              <span className="terminal-title">{sessionTitle(mode, tab, profile, t)}</span>
            )}
            {tab && (
              <span className={statusDotClass(tab)} role="img" aria-label={status} data-tooltip={status} />
            )}
          </div>
          {/* biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: only gives the focus back after the mouse took it. */}
          <div
            className="terminal-header-actions"
            onClick={(event: MouseEvent) => event.detail > 0 && focusTerminal()}
            onDragEnd={focusTerminal}
          >
            <TerminalToolbar
              isSearchOpen={isSearchOpen}
              onToggleSearch={toggleSearch}
              onCopy={copy}
              isMouseTaken={mouse.isTaken}
              canTakeMouse={mouse.isTracked}
              onToggleMouse={mouse.toggle}
              broadcast={mode === 'ssh' ? { isOpen: isBroadcastOpen, onToggle: toggleBroadcast } : undefined}
            />
            {canReconnect && (
              <Button
                look="primary"
                data-tooltip={t.tooltipReconnection}
                disabled={isReconnecting}
                onClick={reconnect}
              >
                {isReconnecting ? <Spinner /> : <RefreshCw size={14} />}
                {isReconnecting ? t.terminalReconnecting : t.terminalReconnect}
              </Button>
            )}
          </div>
        </header>
      )}
      <BulkReconnectListener
        sessionId={sessionId}
        eligible={canReconnect && !isReconnecting}
        run={reconnectSilently}
      />
      {isBroadcastOpen && <BroadcastBar onClose={toggleBroadcast} />}
      <div className="terminal-area" style={{ background }}>
        <div ref={containerRef} className="terminal-container" />
        {progress && !hasEnded && (
          <div className="terminal-progress" role="status">
            <Spinner />
            {progress.status === 'verifying'
              ? t.sshVerifyingConnection
              : t.sshReconnectAttempt(progress.attempt, progress.maxAttempts)}
          </div>
        )}
        {isSearchOpen && controller && (
          <TerminalSearchBar
            onSearch={(query, options) => controller.search(query, options)}
            onSearchNext={(options) => controller.searchNext(options)}
            onSearchPrevious={(options) => controller.searchPrevious(options)}
            onClose={toggleSearch}
            searchResultInfo={searchResultInfo}
          />
        )}
        {mouse.isTaken && (
          <Button
            className="terminal-mouse-taken"
            data-tooltip={t.terminalSelectionModeDisable}
            onMouseDown={(event) => event.preventDefault()}
            onClick={mouse.toggle}
          >
            {t.terminalSelectionModeActive}
          </Button>
        )}
        {mode === 'ssh' && <AssistantActivityBanner sessionId={sessionId} />}
      </div>
      <footer className="terminal-status">
        <span className={statusDotClass(tab ?? { status: 'disconnected' })} />
        <span className="terminal-status-session">
          {mode === 'local' ? 'local' : profile && formatUserHost(profile.username, profile.host)}
        </span>
        {dimensions && (
          <span className="terminal-status-size">
            {dimensions.cols}×{dimensions.rows}
          </span>
        )}
      </footer>
      {mode === 'ssh' && hasEnded && tab && !profile && (
        <div className="terminal-ended" role="status">
          <strong>{t.sessionEndedLabel}</strong>
          <span>{t.closeTabToContinue}</span>
        </div>
      )}
      {menuPlace && terminal && (
        <TerminalContextMenu
          {...menuPlace}
          terminal={terminal}
          isMouseTaken={mouse.isTaken}
          onToggleMouse={mouse.toggle}
          onCopy={copy}
          onPaste={() => controller?.pasteClipboard()}
          onClose={closeMenu}
        />
      )}
    </section>
  );
}
