/*
 * Holds the English messages for a failed exchange with an AI model: wrong settings, a cut-off or
 * empty answer, a timeout or an unknown model. Only the last of these takes a value.
 */
import type { ErrorsAssistantTexts } from '../fr/errors-assistant.ts';

export const errorsAssistant: ErrorsAssistantTexts = {
  errAiCompatibleNoModel: 'Enter the name of the model in Settings > AI Assistant.',
  errAiBaseUrlInvalid: 'Invalid server address: enter an http:// or https:// URL in Settings > AI Assistant.',
  errAiTruncated: 'Incomplete answer: the model reached its length limit.',
  errAiTruncatedEmpty:
    'No answer: the model reached its length limit before answering. Ask a shorter question.',
  errAiEmptyResponse: 'The model gave no answer. Try again.',
  errAiUnknown: 'Unknown AI assistant error',
  errAiTimeout: 'The AI provider did not answer in time. Try again.',
  // The name is quoted exactly as received, which makes a typing slip or stray space visible.
  errAiModelNotFound: (model) =>
    `The provider does not know the model "${model}". Choose another one in Settings > AI Assistant.`,
};
