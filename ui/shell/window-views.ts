import type { ComponentType } from 'react';
import { SharedAccountsDialog } from '../profiles/accounts/shared-accounts-dialog.tsx';
import { ConnectionDialog } from '../profiles/connection/connection-dialog.tsx';
import { Sidebar } from '../profiles/sidebar/sidebar.tsx';
import { KeyboardInteractivePrompt } from '../terminal/prompts/keyboard-interactive-prompt.tsx';
import { SplitTerminalView } from '../terminal/split-view/split-terminal-view.tsx';

export type TerminalMode = 'ssh' | 'telnet' | 'serial' | 'local';

interface SessionViewProps {
  sessionId: string;
}

/**
 * What the other folders draw in the window. A view that isn't built yet has no entry: its place stays empty,
 * and nothing that would lead to it is shown.
 */
interface WindowViews {
  /** The column at the left. */
  Sidebar?: ComponentType;

  /** The content of a tab, by its type. */
  SplitTerminalView?: ComponentType<SessionViewProps & { mode: TerminalMode }>;
  AgentRepairCard?: ComponentType<SessionViewProps>;
  SFTPPanel?: ComponentType<SessionViewProps>;
  FileManagerView?: ComponentType<SessionViewProps>;
  RDPViewer?: ComponentType<
    SessionViewProps & { streamUrl: string; desktopWidth: number; desktopHeight: number }
  >;
  VncViewer?: ComponentType<
    SessionViewProps & { wsUrl: string; password: string | undefined; username: string | undefined }
  >;
  NetworkToolsPanel?: ComponentType;

  /** Always mounted; each shows itself when it is asked for. */
  ConnectionDialog?: ComponentType;
  SharedAccountsDialog?: ComponentType;
  SettingsDialog?: ComponentType;
  OtpPanel?: ComponentType;
  KeyboardInteractivePrompt?: ComponentType;

  /** Mounted only while it shows. */
  SerialConnectDialog?: ComponentType<{ onClose(): void }>;
  CompanionIntroDialog?: ComponentType;
}

export const windowViews: WindowViews = {
  Sidebar,
  SplitTerminalView,
  ConnectionDialog,
  SharedAccountsDialog,
  KeyboardInteractivePrompt,
};
