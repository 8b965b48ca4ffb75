/*
 * Chooses what a tab shows from its type and the session's entry in the store. Remote desktops
 * wait behind a spinner until their stream URL is in the store. Many views are wrapped in `Panel`,
 * which adds an error boundary and a loading notice. The views come from `windowViews`; where one
 * is absent, its place stays empty.
 */
import { SquareTerminal } from 'lucide-react';
import { memo, type ReactNode, Suspense } from 'react';
import { Spinner } from '../controls/spinner.tsx';
import { currentCatalog } from '../locale/locale-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import type { SessionTabType } from '../sessions/session-tab.ts';
import { windowViews } from '../window-views.ts';
import { Notice } from './notice.tsx';
import { PanelErrorBoundary } from './panel-error-boundary.tsx';
import { SshSessionLayout } from './ssh-session-layout.tsx';

interface SessionViewProps {
  sessionId: string;
  type: SessionTabType;
}

/** The content of one tab. */
export const SessionView = memo(function SessionView({ sessionId, type }: SessionViewProps) {
  const { t } = currentCatalog();
  // Undefined when the store has no such session; the cases below allow for that with `?.`.
  const tab = SessionStore((state) => state.sessions.get(sessionId));
  const { AgentRepairCard, NetworkToolsPanel, RDPViewer, VncViewer, SplitTerminalView, FileManagerView } =
    windowViews;

  // Comes before the switch: while this is set, the repair card replaces the terminal or files of
  // the tab.
  if (tab?.reparationAgent && (type === 'ssh' || type === 'sftp')) {
    return <Panel name="AgentRepair">{AgentRepairCard && <AgentRepairCard sessionId={sessionId} />}</Panel>;
  }
  switch (type) {
    case 'tools':
      return <Panel name="NetworkTools">{NetworkToolsPanel && <NetworkToolsPanel />}</Panel>;
    case 'rdp':
      if (!tab?.rdpStreamUrl) return <Notice icon={<Spinner size={24} />} text={t.rdpConnectingMessage} />;
      // Width and height fall back separately, and 0 counts as missing: 0 by 900 gives 1280 by
      // 900.
      return (
        <Panel name="RDP">
          {RDPViewer && (
            <RDPViewer
              sessionId={sessionId}
              streamUrl={tab.rdpStreamUrl}
              desktopWidth={tab.rdpWidth || 1280}
              desktopHeight={tab.rdpHeight || 800}
            />
          )}
        </Panel>
      );
    case 'vnc':
      if (!tab?.vncStreamUrl) return <Notice icon={<Spinner size={24} />} text={t.vncConnectingMessage} />;
      return (
        <Panel name="VNC">
          {VncViewer && (
            <VncViewer
              sessionId={sessionId}
              wsUrl={tab.vncStreamUrl}
              password={tab.vncPassword}
              username={tab.vncUsername}
            />
          )}
        </Panel>
      );
    case 'local':
      // Where `api.system.isMas` is set, a local tab shows an explanation instead of a terminal.
      if (api.system.isMas) {
        return (
          <Notice
            icon={<SquareTerminal size={32} />}
            title={t.localTerminalUnavailableTitle}
            text={t.localTerminalUnavailableDescription}
          />
        );
      }
      // No `Panel` here: an error in this view is caught by the boundary that `SessionArea` puts
      // round each tab.
      return SplitTerminalView && <SplitTerminalView sessionId={sessionId} mode="local" />;
    case 'serial':
    case 'telnet':
      return (
        <Panel name={type === 'serial' ? 'Serial' : 'Telnet'}>
          {SplitTerminalView && <SplitTerminalView sessionId={sessionId} mode={type} />}
        </Panel>
      );
    case 'sftp':
      return <Panel name="FileManager">{FileManagerView && <FileManagerView sessionId={sessionId} />}</Panel>;
    // Takes `ssh`; this layout sets its own boundary around the files.
    default:
      return <SshSessionLayout sessionId={sessionId} />;
  }
});

/** Views that are loaded on demand show a spinner until they are there. */
function Panel({ name, children }: { name: string; children: ReactNode }) {
  const { t } = currentCatalog();
  // The boundary stands outside Suspense, so a view that fails to load ends in the failure notice
  // too.
  return (
    <PanelErrorBoundary panel={name}>
      <Suspense fallback={<Notice icon={<Spinner size={24} />} text={t.loading} />}>{children}</Suspense>
    </PanelErrorBoundary>
  );
}
