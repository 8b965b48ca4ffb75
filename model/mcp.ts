/**
 * Describes the MCP server's state and the events that report what the assistant does through it.
 */
export interface McpServerStatus {
  running: boolean;
  port: number;
  token: string;
  claudeDesktopConfig: string;
}

export interface McpStartResult {
  /**
   * The literal type means that this result can only describe a server that runs.
   */
  running: true;
  port: number;
  token: string;
  configuredClients: string[];
}

export interface McpActivityEvent {
  tool: string;
  remotePath?: string;
  bytes?: number;
  append?: boolean;
}

export interface McpSessionOpenedEvent {
  sessionId: string;
  profileId: string;
  host: string;
  username: string;
}

export interface SshAssistantActivity {
  sessionId: string;
  /** How many commands of the assistant run in the session. */
  enCours: number;
  /**
   * Can be absent, unlike the count.
   */
  commande?: string;
}

export interface McpLocalFolderEntry {
  chemin: string;
  etat: 'ok' | 'a-renouveler';
}
