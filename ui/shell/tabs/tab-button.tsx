/*
 * Draws one tab of the strip, with its type, title, connection state and close button, and marks
 * for unread output, several panes and a pending drop. It holds no state of its own: what it shows
 * comes in through the props and the catalog, and clicks and drags go out through `actions`. The
 * ids tie the tab to its panel for screen readers.
 */
import { X } from 'lucide-react';
import { type MouseEvent, memo } from 'react';
import { classNames } from '../class-names.ts';
import { statusDotClass } from '../colors/status-dot.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import type { SessionTab } from '../sessions/session-tab.ts';
import { DropIndicator } from './drop-indicator.tsx';
import type { Side } from './drop-targets.ts';
import './tab-button.css';
import { tabElementId, tabPanelId } from './element-ids.ts';
import type { StripActions } from './strip-actions.ts';
import { tabKey } from './tab-strip-runs.ts';
import { tabStatusLabel } from './tab-texts.ts';
import { TypeIcon } from './type-icon.tsx';

interface TabButtonProps {
  tab: SessionTab;
  title: string;
  isActive: boolean;
  /**
   * Decides between tabIndex 0 and -1, so that the Tab key reaches only the tabs marked here. The
   * close button stays out of the tab order in either case.
   */
  isTabStop: boolean;
  hasUnreadOutput: boolean;
  /**
   * Shown from two panes up.
   */
  paneCount: number;
  /** The profile's own colour comes before the group's. */
  color: string | undefined;
  groupColor: string | undefined;
  /**
   * The side on which the drop line is drawn; undefined draws none.
   */
  dropSide: Side | undefined;
  dropColor: string | undefined;
  actions: StripActions;
}

/**
 * `memo` compares the props one by one by identity, so a tab is spared a new render only while the
 * caller passes the same `tab` and `actions` objects.
 */
export const TabButton = memo(function TabButton(props: TabButtonProps) {
  const { tab, title, isActive, isTabStop, hasUnreadOutput, paneCount, color, groupColor } = props;
  const { dropSide, dropColor, actions } = props;
  const { sessionId, type, host, username } = tab;
  const { t } = currentCatalog();
  const status = tabStatusLabel(tab, t);
  // The active tab is not marked as unread, even while the flag is still set.
  const isUnread = hasUnreadOutput && !isActive;
  // The two appended digits are the alpha of a CSS hex colour, so both colours must have the form
  // #rrggbb: #336699 becomes #3366991a, about 10% opaque. The group's tint is fainter, at about
  // 8%, and applies only without a colour of the tab's own.
  const background = color ? `${color}1a` : groupColor && `${groupColor}14`;

  const close = (event: MouseEvent) => {
    // The button lies inside the tab, so the click would otherwise also reach `clickTab` for the
    // session being closed.
    event.stopPropagation();
    actions.closeTab(sessionId);
  };
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the strip handles the keys of all its elements.
    <div
      className={classNames('tab titlebar-no-drag', isActive && 'tab-active', isUnread && 'tab-unread')}
      style={{ backgroundColor: background, boxShadow: color && `inset 0 0 0 1px ${color}` }}
      role="tab"
      id={tabElementId(sessionId)}
      aria-controls={tabPanelId(sessionId)}
      tabIndex={isTabStop ? 0 : -1}
      aria-selected={isActive}
      aria-label={[title, status, isUnread && t.tabNewOutput].filter(Boolean).join(', ')}
      data-strip-key={tabKey(sessionId)}
      data-session-id={sessionId}
      draggable
      onClick={(event) => actions.clickTab(event, sessionId)}
      onContextMenu={(event) => actions.openTabMenuAt(event, sessionId)}
      {...actions.dragSource({ type: 'onglet', id: sessionId })}
      {...actions.dropZone({ zone: 'tab', id: sessionId })}
    >
      {dropSide && <DropIndicator side={dropSide} color={dropColor} />}
      <TypeIcon type={type} />
      {isUnread && <span className="tab-unread-dot" data-tooltip={t.tabNewOutput} />}
      <span className="tab-title" data-tooltip={host ? formatUserHost(username, host) : undefined}>
        {title}
      </span>
      {paneCount > 1 && <span className="tab-panes">{paneCount}</span>}
      <span className={statusDotClass(tab)} role="img" aria-label={status} data-tooltip={status} />
      <button
        type="button"
        className="tab-close"
        tabIndex={-1}
        aria-label={t.close}
        onMouseDown={(event) => event.preventDefault()}
        onClick={close}
      >
        <X size={12} aria-hidden />
      </button>
    </div>
  );
});
