export interface CredentialPrompt {
  prompt: string;
  /** False for a hidden field. */
  echo: boolean;
  /** The field stands for the profile's saved password, which is sent when it is left empty. */
  enregistre?: true;
}

/** One question to the user while a connection is being made: a password or a server's challenge. */
export interface CredentialPromptRequest {
  requestId: string;
  /** Empty for a password asked before any session exists. */
  sessionId: string;
  host: string;
  username: string;
  /** The server's name for its challenge; may be empty. */
  name: string;
  instructions: string;
  prompts: CredentialPrompt[];
  /** "mcp": the AI assistant started the connection, not the user. */
  origin: 'ui' | 'mcp';
  kind?: 'password';
  /** The user may choose to replace the saved password by the one typed. */
  proposerEnregistrement?: true;
}

export type KbdIntPromptRequest = CredentialPromptRequest;

export interface KbdIntCancelEvent {
  requestId: string;
}

export const maxPromptResponses = 32;
export const maxPromptResponseLength = 4096;

export interface KbdIntResponse {
  requestId: string;
  /** One text for each prompt, or null when the user refuses. */
  responses?: string[] | null | undefined;
  enregistrer?: boolean | undefined;
}
