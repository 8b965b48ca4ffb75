/*
 * Supplies the English texts for the prompts shown when a server wants a password or a further
 * verification step. Separate wordings cover a refused password, a saved password that was
 * refused, and a request that came from the AI assistant.
 */
import type { CredentialPromptsTexts } from '../fr/credential-prompts.ts';

export const credentialPrompts: CredentialPromptsTexts = {
  passwordPromptTitle: 'Password required',
  passwordPromptHint:
    'No password is saved for this server. The one you enter here is used for this session only.',
  passwordPromptRefused: 'The server refused this password. Enter it again.',
  passwordPromptUpdateSaved: 'Update the saved password',

  kbdintTitle: 'Two-factor authentication',
  kbdintHint: 'The server requires additional verification.',
  kbdintSubmit: 'Submit',
  kbdintUseOtp: 'OTP',
  kbdintSavedPasswordRefused: 'The server refused the saved password.',
  kbdintSavedPasswordRetry:
    'The server refused the saved password. Enter another one, or leave the field empty to send it again.',
  kbdintSavedPasswordPlaceholder: 'Empty: saved password',
  // The agent's error is added after a finished sentence, so it should be a sentence of its own.
  // It explains why the user is asked at all although an SSH agent was in use.
  kbdintAgentFallback: (agentError) =>
    `The SSH agent could not be used, so the server is asking for another answer. ${agentError}`,
  kbdintFromAi: 'This connection was requested by the AI assistant, not by something you did.',
};
