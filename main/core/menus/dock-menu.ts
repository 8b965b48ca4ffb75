/*
 * Builds the dock menu from two groups: commands that open a session, and a submenu of recent
 * connections. The recent ones are read once, while building, so a change in the history shows
 * only in a menu built anew. The window is looked up at each click, and is brought forward before
 * the event is sent, because the dock can be used while the window is minimized or covered.
 */
import type { EventName, EventPayload } from '../../../bridge/events.ts';
import type { MenuItem } from '../../../desktop/menus.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import type { HistoryEntry } from '../../../model/history-entry.ts';
import { getTranslations } from '../../catalog/message-catalog.ts';
import { sendToWindow } from '../event-delivery.ts';
import { bringForward } from '../window/bring-forward.ts';
import { separateGroups } from './menu-groups.ts';

const recentConnectionsShown = 8;

export interface DockMenuOptions {
  isStoreBuild: boolean;
  getMainWindow(): AppWindow | undefined;
  getRecent(limit: number): readonly HistoryEntry[];
}

/** The menu of macOS's dock icon, in the current language. */
export function dockMenu({ isStoreBuild, getMainWindow, getRecent }: DockMenuOptions): MenuItem[] {
  const t = getTranslations();
  const tell =
    <Name extends EventName>(event: Name, ...payload: EventPayload<Name>) =>
    () => {
      const window = getMainWindow();
      // Without a window the command is dropped; none is created for it.
      if (!window) return;
      bringForward(window);
      sendToWindow(window, event, ...payload);
    };

  // The name is only for display. The click sends the profile's id, so two profiles of the same
  // name stay distinct.
  const recent = getRecent(recentConnectionsShown).map(({ profileId, profileName }) => ({
    label: profileName,
    click: tell('connectProfile', profileId),
  }));
  // Stands in for an empty submenu; it can't be chosen, and its click does nothing.
  const none = { label: t.dockMenuNoRecents, enabled: false, click: () => {} };

  const newConnection = { label: t.menuNewConnection, click: tell('newConnection') };
  const newLocalTerminal = { label: t.menuNewLocalTerminal, click: tell('newLocalTerminal') };
  return separateGroups([
    isStoreBuild ? [newConnection] : [newConnection, newLocalTerminal],
    [{ label: t.dockMenuRecentConnections, submenu: recent.length > 0 ? recent : [none] }],
  ]);
}
