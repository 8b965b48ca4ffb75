export type AiProviderId = 'anthropic' | 'openai' | 'gemini' | 'mistral' | 'compatible';

export interface AiKeyRequest {
  provider: AiProviderId;
  key: string;
}

export interface AiAssistRequest {
  requestId: string;
  mode: 'explainError' | 'explainOutput' | 'nlToCommand' | 'ask';
  content: string;
  context?: string;
}

export type AiStreamEvent =
  | { requestId: string; type: 'delta'; text: string }
  | { requestId: string; type: 'done' }
  | { requestId: string; type: 'error'; error: string };
