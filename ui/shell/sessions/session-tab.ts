import type { FileProtocol } from '../../../model/profile.ts';
import type { AgentRepairInfo } from '../../../model/ssh-agent.ts';

export type SessionTabType = 'ssh' | 'sftp' | 'local' | 'rdp' | 'vnc' | 'telnet' | 'serial' | 'tools';
export type SessionStatus =
  'connecting' | 'connected' | 'disconnecting' | 'disconnected' | 'error' | 'reconnecting';

/** The profile id of local terminals that are opened as if from a profile. */
export const localProfileId = '__local__';

/** One open tab. */
export interface SessionTab {
  sessionId: string;
  /** Empty for tabs that no profile stands behind. */
  profileId: string;
  type: SessionTabType;
  status: SessionStatus;
  /** ISO 8601. Tabs that only show how to repair the agent's access have none. */
  connectedAt?: string;
  host?: string;
  username?: string;
  fileProtocol?: FileProtocol;
  serialPath?: string;
  serialBaud?: number;
  rdpStreamUrl?: string;
  rdpWidth?: number;
  rdpHeight?: number;
  vncStreamUrl?: string;
  /** For the VNC client of the page only: never written anywhere. */
  vncPassword?: string;
  vncUsername?: string;
  /** Why the agent made the connection fail: the tab shows how to repair it. */
  reparationAgent?: AgentRepairInfo;
  /** Display name of the agent that signed for the connection. */
  agentSignataire?: string;
}

/** Changed fields of a tab; a field without a value is taken away. */
export type SessionTabPatch = {
  [Field in Exclude<keyof SessionTab, 'sessionId'>]?: SessionTab[Field] | undefined;
};

/** Whether the tab stands for no connection of its own. */
export function isPlaceholderTab(tab: SessionTab): boolean {
  return tab.type === 'tools' || tab.reparationAgent !== undefined;
}
