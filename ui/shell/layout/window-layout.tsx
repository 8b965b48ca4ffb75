/*
 * Arranges the tab strip, the sidebar, the sessions or welcome screen, and after them the dialogs
 * and overlays. Views from `windowViews` are drawn only if present. What shows beyond that follows
 * from the flags in `UiPrefsStore`, the number of sessions in `SessionStore` and the props.
 */
import { Suspense } from 'react';
import { TooltipLayer } from '../controls/tooltip.tsx';
import { ToastStack } from '../notifications/toast-stack.tsx';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { ShortcutsOverviewDialog } from '../shortcuts/shortcuts-overview-dialog.tsx';
import { TabStrip } from '../tabs/tab-strip.tsx';
import { WelcomeScreen } from '../welcome/welcome-screen.tsx';
import { windowViews } from '../window-views.ts';
import { PanelErrorBoundary } from './panel-error-boundary.tsx';
import { SessionArea } from './session-area.tsx';
import { SettingsToCome } from './settings-to-come.tsx';
import { SidebarColumn } from './sidebar-column.tsx';
import './window-layout.css';

interface WindowLayoutProps {
  /**
   * Holds back only the companion introduction; the other dialogs are drawn regardless.
   */
  isLocked: boolean;
  areShortcutsShown: boolean;
  /**
   * Called with true by the welcome screen and with false when the overview closes; the caller
   * holds the state.
   */
  onShowShortcuts(shown: boolean): void;
}

/** The frame of the main window, and every dialog and overlay that belongs to it. */
export function WindowLayout({ isLocked, areShortcutsShown, onShowShortcuts }: WindowLayoutProps) {
  // Takes away the tab strip and the sidebar. `main` keeps its place among the children, so the
  // sessions stay mounted.
  const isFullscreen = UiPrefsStore((state) => state.fullscreen);
  const isSerialDialogOpen = UiPrefsStore((state) => state.serialDialogOpen);
  // Closing the last tab unmounts `SessionArea` and brings the welcome screen.
  const hasTabs = SessionStore((state) => state.sessions.size > 0);
  const { Sidebar, ConnectionDialog, SharedAccountsDialog, SettingsDialog, OtpPanel } = windowViews;
  const { SerialConnectDialog, KeyboardInteractivePrompt, CompanionIntroDialog } = windowViews;

  // The serial, connection, shared accounts and settings dialogs share one boundary: a failure in
  // one replaces all four with the notice, but leaves the sessions mounted. Without a
  // `SettingsDialog`, `SettingsToCome` answers the request to open it.
  return (
    <>
      {!isFullscreen && <TabStrip />}
      <div className="window-columns">
        {Sidebar && !isFullscreen && (
          <PanelErrorBoundary>
            <SidebarColumn Sidebar={Sidebar} />
          </PanelErrorBoundary>
        )}
        <main className="window-main">
          {hasTabs ? <SessionArea /> : <WelcomeScreen onOuvrirRaccourcis={() => onShowShortcuts(true)} />}
        </main>
        {OtpPanel && <OtpPanel />}
      </div>
      <PanelErrorBoundary>
        {SerialConnectDialog && isSerialDialogOpen && (
          <SerialConnectDialog onClose={() => UiPrefsStore.getState().closeSerialDialog()} />
        )}
        {ConnectionDialog && <ConnectionDialog />}
        {SharedAccountsDialog && <SharedAccountsDialog />}
        <Suspense>{SettingsDialog ? <SettingsDialog /> : <SettingsToCome />}</Suspense>
      </PanelErrorBoundary>
      <ToastStack />
      {CompanionIntroDialog && !isLocked && <CompanionIntroDialog />}
      <ShortcutsOverviewDialog open={areShortcutsShown} onClose={() => onShowShortcuts(false)} />
      {KeyboardInteractivePrompt && <KeyboardInteractivePrompt />}
      <div data-calque-menus="" />
      <TooltipLayer />
    </>
  );
}
