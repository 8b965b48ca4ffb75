/*
 * Messages for the AI assistant: a key per provider, a request, and its streamed answer, whose
 * events carry the request's id.
 */
import type { AiProvider } from './settings.ts';

export interface AiKeyRequest {
  provider: AiProvider;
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
