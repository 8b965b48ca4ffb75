/*
 * Words the prompts for a missing or rejected password and for a second verification step. They
 * distinguish a password typed for one session from a saved one, for which an empty field means
 * sending it again.
 */
import type { CredentialPromptsTexts } from '../fr/credential-prompts.ts';

export const credentialPrompts: CredentialPromptsTexts = {
  passwordPromptTitle: 'Se necesita la contraseña',
  passwordPromptHint:
    'No hay ninguna contraseña guardada para este servidor. La que escribas aquí solo se usará en esta sesión.',
  passwordPromptRefused: 'El servidor ha rechazado esta contraseña. Vuelve a escribirla.',
  passwordPromptUpdateSaved: 'Actualizar la contraseña guardada',

  kbdintTitle: 'Autenticación en dos pasos',
  kbdintHint: 'El servidor pide una verificación adicional.',
  kbdintSubmit: 'Enviar',
  kbdintUseOtp: 'OTP',
  kbdintSavedPasswordRefused: 'El servidor ha rechazado la contraseña guardada.',
  kbdintSavedPasswordRetry:
    'El servidor ha rechazado la contraseña guardada. Escribe otra o deja el campo vacío para volver a enviarla.',
  kbdintSavedPasswordPlaceholder: 'Vacío: contraseña guardada',
  // The agent's error goes last, after a full stop, so it should read as a sentence of its own.
  kbdintAgentFallback: (agentError) =>
    `No se ha podido usar el agente SSH, así que el servidor pide otra respuesta. ${agentError}`,
  kbdintFromAi: 'Esta conexión la ha solicitado el asistente de IA, no tú.',
};
