/*
 * Gives the German wording for password and two-factor prompts, including the cases where a saved
 * password was refused or the SSH agent could not be used. Apart from one function that adds an
 * error text, the entries are constants.
 */
import type { CredentialPromptsTexts } from '../fr/credential-prompts.ts';

export const credentialPrompts: CredentialPromptsTexts = {
  passwordPromptTitle: 'Passwort erforderlich',
  passwordPromptHint:
    'Für diesen Server ist kein Passwort gespeichert. Das hier eingegebene gilt nur für diese Sitzung.',
  passwordPromptRefused: 'Der Server hat dieses Passwort abgelehnt. Geben Sie es erneut ein.',
  passwordPromptUpdateSaved: 'Gespeichertes Passwort aktualisieren',

  kbdintTitle: 'Zwei-Faktor-Authentifizierung',
  kbdintHint: 'Der Server verlangt eine zusätzliche Bestätigung.',
  kbdintSubmit: 'Senden',
  kbdintUseOtp: 'OTP',
  kbdintSavedPasswordRefused: 'Der Server hat das gespeicherte Passwort abgelehnt.',
  kbdintSavedPasswordRetry:
    'Der Server hat das gespeicherte Passwort abgelehnt. Geben Sie ein anderes ein oder lassen Sie das Feld leer, um es noch einmal zu senden.',
  kbdintSavedPasswordPlaceholder: 'Leer: gespeichertes Passwort',
  // The error lands after a full stop, so it reads properly only as a complete sentence, such as
  // the texts in errorsAgent.
  kbdintAgentFallback: (agentError) =>
    `Der SSH-Agent konnte nicht verwendet werden, deshalb fragt der Server nach einer anderen Antwort. ${agentError}`,
  kbdintFromAi: 'Diese Verbindung hat der KI-Assistent angefordert, nicht Sie selbst.',
};
