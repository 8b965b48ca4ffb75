/*
 * Builds the page around one value, the state of the lock. `useAppLock` supplies it, and it
 * decides whether the window is usable, whether the lock screen stands beside it, when activity is
 * reported and when the focus returns. The subscriptions to keys, menus, sessions and requests
 * don't depend on it: they start once and run while the page is locked too. The store's active tab
 * is followed separately.
 */
import { useEffect, useState } from 'react';
import { keepEarlyOutput } from '../terminal/early-output.ts';
import { AppLockScreen } from '../vault/app-lock-screen.tsx';
import { classNames } from './class-names.ts';
import { WindowLayout } from './layout/window-layout.tsx';
import { currentCatalog } from './locale/locale-store.ts';
import { useAppLock } from './lock/use-app-lock.ts';
import { useFocusAfterUnlock } from './lock/use-focus-after-unlock.ts';
import { listenToAssistantEvents } from './main-events/assistant-events.ts';
import { listenToMenuCommands } from './main-events/menu-commands.ts';
import { listenToOutsideRequests } from './main-events/outside-requests.ts';
import { listenToSessionEvents } from './main-events/session-events.ts';
import { together } from './main-events/subscriptions.ts';
import { activateSessionView } from './sessions/activate-session-view.ts';
import { SessionStore } from './sessions/session-store.ts';
import { listenToPageKeys } from './shortcuts/page-keys.ts';
import {
  followFullscreen,
  followScreenReader,
  reportActiveTabType,
  reportActivity,
  reportEditableFocus,
} from './start-up/reports.ts';
import { useStartUp } from './start-up/use-start-up.ts';

/** The root of the page: starts it, joins it to the main process, and holds it behind the lock. */
export function AppShell() {
  const [areShortcutsShown, setShortcutsShown] = useState(false);
  const { lock, checkUnlocked } = useAppLock();
  const isUnlocked = lock === 'unlocked';
  const hasFinalLooks = useStartUp(lock);

  // Subscribes once for the life of the component; what `together` returns serves as the clean-up.
  // The empty list is enough because a state setter never changes.
  useEffect(
    () =>
      together(
        keepEarlyOutput(),
        followFullscreen(),
        listenToPageKeys(),
        listenToAssistantEvents(),
        reportActiveTabType(),
        reportEditableFocus(),
        followScreenReader(),
        listenToSessionEvents(),
        listenToMenuCommands(() => setShortcutsShown(true)),
        listenToOutsideRequests(),
      ),
    [],
  );

  // Reporting starts at each unlocking, and its clean-up runs as soon as the page is locked again.
  useEffect(() => (isUnlocked ? reportActivity() : undefined), [isUnlocked]);

  const activeTabId = SessionStore((state) => state.activeTabId);
  // Runs for the first active tab and after each change of tab; without an active tab there is
  // nothing to activate.
  useEffect(() => {
    if (activeTabId) activateSessionView(activeTabId);
  }, [activeTabId]);
  useFocusAfterUnlock(isUnlocked);

  const { locale } = currentCatalog();
  useEffect(() => {
    document.documentElement.lang = locale;
  }, [locale]);

  // While locked, the layout stays mounted and keeps its state, but `inert` takes it from mouse
  // and keyboard. The lock screen stands outside that element, or it would be inert too. In the
  // "unknown" state neither is offered: the window is concealed and there is no lock screen yet.
  return (
    <>
      <div
        className={classNames('window', (lock === 'unknown' || !hasFinalLooks) && 'window-concealed')}
        inert={!isUnlocked}
        aria-hidden={!isUnlocked || undefined}
      >
        <WindowLayout
          isLocked={!isUnlocked}
          areShortcutsShown={areShortcutsShown}
          onShowShortcuts={setShortcutsShown}
        />
      </div>
      {lock === 'locked' && <AppLockScreen onUnlocked={checkUnlocked} />}
    </>
  );
}
