/*
 * Draws the row of open tabs and holds what belongs to the strip alone: the open popup, the focus,
 * the drag and the announcements. Slices of the session store become runs, and the runs give the
 * looks and the order of keys. Pointer gestures come back from the tabs and pills through one
 * actions object, key presses through one handler on the area, which knows an element by its key
 * attribute. A change that moves elements only requests the focus, and the focus hook grants it
 * after drawing.
 */
import { type KeyboardEvent, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { currentCatalog } from '../locale/locale-store.ts';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import { closeTab } from '../sessions/session-launcher.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { DropIndicator } from './drop-indicator.tsx';
import { GroupPanel } from './group-panel-popup.tsx';
import { OverflowMenu } from './overflow-menu.tsx';
import type { StripActions } from './strip-actions.ts';
import { stripCommand } from './strip-commands.ts';
import { activateTab, showOnlyGroup, stepGroup, stepTab, toggleGroup } from './strip-gestures.ts';
import { groupPanelBelow, overflowMenuBelow, type StripPopup, tabMenuBelow } from './strip-popup.ts';
import './tab-strip.css';
import { TabMenu } from './tab-menu.tsx';
import { TabRun } from './tab-run.tsx';
import { focusKeys, groupKey, parseStripKey, tabKey, tabStripRuns } from './tab-strip-runs.ts';
import { useAnnouncement } from './use-announcement.tsx';
import { reveal, stripElement, stripKeyAttribute, useStripFocus } from './use-strip-focus.ts';
import { useTabDrag } from './use-tab-drag.ts';
import { useTabLooks } from './use-tab-looks.ts';
import { useTabsOutOfView, useWheelScrolling } from './use-tabs-out-of-view.ts';

/** The open tabs, in their groups, at the top of the window. */
export function TabStrip() {
  const { t } = currentCatalog();
  const sessions = SessionStore((state) => state.sessions);
  const activeTabId = SessionStore((state) => state.activeTabId);
  const tabOrder = SessionStore((state) => state.tabOrder);
  const tabGroups = SessionStore((state) => state.tabGroups);
  const tabGroupOf = SessionStore((state) => state.tabGroupOf);

  const area = useRef<HTMLDivElement>(null);
  const overflowButton = useRef<HTMLButtonElement>(null);
  // One value for all kinds of popup, so opening one replaces another and two are never open
  // together.
  const [popup, setPopup] = useState<StripPopup>();
  const [announcements, announce] = useAnnouncement();

  // Built from single slices, so that opening a popup or dragging leaves the runs, and the keys
  // made from them, the same objects.
  const runs = useMemo(
    () => tabStripRuns(sessions, { tabOrder, tabGroups, tabGroupOf }),
    [sessions, tabOrder, tabGroups, tabGroupOf],
  );
  const looks = useTabLooks(runs);
  const keys = useMemo(() => focusKeys(runs), [runs]);
  // Its effect runs after every render of the strip. Closing a popup therefore also serves a focus
  // request that was made along with it.
  const focus = useStripFocus(area, overflowButton, keys, activeTabId);
  const outOfView = useTabsOutOfView(area, overflowButton);
  useWheelScrolling(area);

  // The button takes its room from the end of the row, where the active tab has often just been opened.
  const hasOverflowButton = outOfView.length > 0;
  useEffect(() => {
    // Runs when the button comes or goes, not when its count changes, so scrolling by hand from
    // two hidden tabs to three does not pull the active tab back.
    if (hasOverflowButton && activeTabId) reveal(stripElement(area.current, tabKey(activeTabId)));
  }, [hasOverflowButton]);

  const drag = useTabDrag(announce);

  // Stays the same object as long as the drag handlers do, since announce never changes its
  // identity.
  const actions = useMemo<StripActions>(
    () => ({
      ...drag.handlers,
      closeTab,
      clickTab(event, sessionId) {
        // macOS turns this click into the one that opens the menu.
        if (!(api.system.isMac && event.ctrlKey)) activateTab(sessionId);
      },
      openTabMenuAt(event, sessionId) {
        // Keeps the browser's own context menu from opening as well.
        event.preventDefault();
        const { clientX: x, clientY: y } = event;
        setPopup({ kind: 'tab-menu', sessionId, x, y, auClavier: false });
      },
      clickPill(event, groupId) {
        // With Alt held, the click is about the other groups too. Either gesture may return no
        // text, which announce ignores.
        announce(event.altKey ? showOnlyGroup(groupId) : toggleGroup(groupId));
        activateActiveSessionView();
      },
      openGroupPanelAt(event, groupId) {
        event.preventDefault();
        // The element is read during the event, because React clears currentTarget once the
        // handler is done.
        setPopup(groupPanelBelow(event.currentTarget, groupId, false));
      },
    }),
    [drag.handlers, announce],
  );

  // Its panel opens at its pill, as soon as that is drawn: the next key already belongs to the name.
  const newGroup = useRef<{ groupId: string; auClavier: boolean }>(undefined);
  // Has no dependency list, so it looks again after each render until the pill is there. As a
  // layout effect it opens the panel before the browser paints.
  useLayoutEffect(() => {
    const pill = newGroup.current && stripElement(area.current, groupKey(newGroup.current.groupId));
    if (!newGroup.current || !pill) return;
    const { groupId, auClavier } = newGroup.current;
    setPopup({ ...groupPanelBelow(pill, groupId, auClavier), nomSelectionne: true });
    // Must be cleared: every pass sets a new popup object, which renders again, and the effect
    // would go on without end.
    newGroup.current = undefined;
  });

  // Closing only removes the popup. Where the focus goes is for the popup to say, as the tab menu
  // does when it closes.
  const popupProps = { looks, focus, announce, close: () => setPopup(undefined) };

  const onKeyDown = (event: KeyboardEvent) => {
    const element = event.target as Element;
    // Read from the focused element itself, so a key pressed in something without the attribute is
    // left alone.
    const key = element.getAttribute(stripKeyAttribute);
    const command = key && stripCommand(event);
    if (!command) return;
    // Comes after the check for a command, so that other keys keep their usual effect.
    event.preventDefault();
    const { kind, id } = parseStripKey(key);

    const move = (step: 1 | -1) => {
      const announcement = kind === 'tab' ? stepTab(id, step) : stepGroup(id, step);
      // Without an announcement the step is treated as not made, and no focus request is left
      // behind.
      if (!announcement) return;
      announce(announcement);
      // The key holds the id and not the place, so it still finds the element after the move,
      // during which the browser may drop the focus.
      focus.afterChange({ key });
    };
    // Goes round at both ends. With four keys, index 4 gives 0, and -1 gives (-1 + 4) % 4 = 3;
    // without the added length the remainder would be negative and match nothing.
    const focusAt = (index: number) => focus.focusKey(keys[(index + keys.length) % keys.length] ?? key);

    switch (command) {
      case 'open-menu':
        setPopup(kind === 'tab' ? tabMenuBelow(element, id) : groupPanelBelow(element, id, true));
        break;
      case 'move-right':
        move(1);
        break;
      case 'move-left':
        move(-1);
        break;
      case 'next':
        focusAt(keys.indexOf(key) + 1);
        break;
      case 'previous':
        focusAt(keys.indexOf(key) - 1);
        break;
      case 'first':
        focusAt(0);
        break;
      case 'last':
        // One before the first, which wraps round to the last key.
        focusAt(-1);
        break;
      case 'activate':
        // A key held down repeats, and would fold and unfold a group over and over.
        if (event.repeat) break;
        if (kind === 'tab') activateTab(id);
        else announce(toggleGroup(id));
        break;
      case 'leave':
        activateActiveSessionView();
        break;
    }
  };

  const toggleOverflowMenu = (event: React.MouseEvent) => {
    if (popup?.kind === 'overflow') {
      setPopup(undefined);
      // Served by the render that removes the menu, which hands the focus to the session view.
      focus.afterChange('session');
    } else {
      // Without a pointer there is no count of clicks.
      setPopup(overflowMenuBelow(event.currentTarget, event.detail === 0));
    }
  };

  // Groups are keyed by their id, so React keeps a group's elements when the group changes its
  // place in the row.
  return (
    <div className="tab-strip">
      {/* biome-ignore lint/a11y/noStaticElementInteractions: it only hears the keys of the tabs inside. */}
      <div
        ref={area}
        className="tab-strip-area"
        onKeyDown={onKeyDown}
        onFocus={focus.onFocus}
        onBlur={focus.onBlur}
      >
        {runs.map((run, index) => (
          <TabRun
            key={run.kind === 'group' ? run.groupId : `after-${runs[index - 1]?.kind === 'group'}-${index}`}
            run={run}
            looks={looks}
            tabStop={focus.tabStop}
            drag={drag}
            actions={actions}
          />
        ))}
        {drag.item && (
          <div className="tab-strip-end titlebar-no-drag" aria-hidden {...actions.dropZone({ zone: 'end' })}>
            {drag.target?.cible === 'fin' && <DropIndicator side="before" />}
          </div>
        )}
      </div>
      {hasOverflowButton && (
        <button
          ref={overflowButton}
          type="button"
          className="tab-strip-overflow titlebar-no-drag"
          aria-haspopup="menu"
          aria-expanded={popup?.kind === 'overflow'}
          aria-label={t.tabOverflowButton(outOfView.length)}
          data-tooltip={t.tabOverflowButton(outOfView.length)}
          onClick={toggleOverflowMenu}
        >
          +{outOfView.length}
        </button>
      )}
      {announcements}
      {popup?.kind === 'tab-menu' && sessions.has(popup.sessionId) && (
        <TabMenu
          {...popupProps}
          popup={popup}
          onGroupCreated={(groupId) => {
            // Only noted here. The layout effect above opens the panel once the pill exists, and
            // learns from this whether the keyboard was used.
            newGroup.current = { groupId, auClavier: popup.auClavier };
          }}
        />
      )}
      {popup?.kind === 'group-panel' && <GroupPanel {...popupProps} popup={popup} />}
      {popup?.kind === 'overflow' && (
        <OverflowMenu
          {...popupProps}
          popup={popup}
          runs={runs}
          outOfView={outOfView}
          button={overflowButton.current}
        />
      )}
    </div>
  );
}
