import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { clearTerminalEvent } from '../../terminal/emulator/terminal-events.ts';
import { isDialogOpen } from '../focus/is-dialog-open.ts';
import { unlessAppLocked } from '../lock/app-lock-flag.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { addLocalTerminalTab, initialTerminalSize } from '../sessions/open-profile.ts';
import { closeTab } from '../sessions/session-launcher.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { tabDisplayOrder } from '../sessions/tab-layout.ts';
import { together } from './subscriptions.ts';

/** Any part of the page may ask for a new connection by this window event. */
const newConnectionEvent = 'new-connection';

export async function openLocalTerminal(): Promise<void> {
  const { data } = await api.terminal.spawn(initialTerminalSize);
  if (data) addLocalTerminalTab(data.sessionId, '');
}

/** Leaves an open dialog as it is: what was typed into it must not get lost. */
export function openNewConnection(): void {
  const { connectionDialogOpen, openConnectionDialog } = UiPrefsStore.getState();
  if (!connectionDialogOpen) openConnectionDialog();
}

/** The commands of the application's menus; those that come while the page is locked are dropped. */
export function listenToMenuCommands(openShortcuts: () => void): Unsubscribe {
  const { app } = api;
  const onNewConnection = unlessAppLocked(openNewConnection);
  window.addEventListener(newConnectionEvent, onNewConnection);
  return together(
    () => window.removeEventListener(newConnectionEvent, onNewConnection),
    app.onNewConnection(onNewConnection),
    app.onNewLocalTerminal(unlessAppLocked(openLocalTerminal)),
    app.onCloseTab(
      unlessAppLocked(() => {
        const { activeTabId } = SessionStore.getState();
        // Nobody means a session that a dialog covers.
        if (activeTabId && !isDialogOpen()) closeTab(activeTabId);
      }),
    ),
    app.onSwitchTab(
      unlessAppLocked((index) => {
        const state = SessionStore.getState();
        const tabId = tabDisplayOrder(state)[index];
        if (tabId) state.setActiveTab(tabId);
      }),
    ),
    app.onOpenSettings(unlessAppLocked(() => UiPrefsStore.getState().openSettingsDialog())),
    app.onOpenShortcuts(unlessAppLocked(openShortcuts)),
    app.onClearTerminal(
      unlessAppLocked(() => {
        const { activeTabId } = SessionStore.getState();
        if (activeTabId) window.dispatchEvent(new Event(clearTerminalEvent(activeTabId)));
      }),
    ),
  );
}
