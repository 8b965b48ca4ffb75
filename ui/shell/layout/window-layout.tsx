import { Suspense } from 'react';
import { TooltipLayer } from '../controls/tooltip.tsx';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { windowViews } from '../window-views.ts';
import { SessionArea } from './session-area.tsx';
import { SidebarColumn } from './sidebar-column.tsx';
import './window-layout.css';

/** The frame of the main window, and every dialog and overlay that belongs to it. */
export function WindowLayout() {
  const isFullscreen = UiPrefsStore((state) => state.fullscreen);
  const isSerialDialogOpen = UiPrefsStore((state) => state.serialDialogOpen);
  const { Sidebar, ConnectionDialog, SharedAccountsDialog, SettingsDialog, OtpPanel } = windowViews;
  const { SerialConnectDialog, KeyboardInteractivePrompt } = windowViews;

  return (
    <>
      <div className="window-columns">
        {Sidebar && !isFullscreen && <SidebarColumn Sidebar={Sidebar} />}
        <main className="window-main">
          <SessionArea />
        </main>
        {OtpPanel && <OtpPanel />}
      </div>
      {SerialConnectDialog && isSerialDialogOpen && (
        <SerialConnectDialog onClose={() => UiPrefsStore.getState().closeSerialDialog()} />
      )}
      {ConnectionDialog && <ConnectionDialog />}
      {SharedAccountsDialog && <SharedAccountsDialog />}
      <Suspense>{SettingsDialog && <SettingsDialog />}</Suspense>
      {KeyboardInteractivePrompt && <KeyboardInteractivePrompt />}
      <div data-calque-menus="" />
      <TooltipLayer />
    </>
  );
}
