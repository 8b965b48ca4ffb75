/*
 * Provides the Spanish texts for VNC sessions: connection progress, errors, credentials, server
 * identity, clipboard, display options and the list of accepted servers. The error functions add
 * the cause to a fixed sentence. The vncProbe entries explain why no authentication method can be
 * agreed, each for a different reason, so the choice between them is the caller's.
 */
import type { VncTexts } from '../fr/vnc.ts';

export const vnc: VncTexts = {
  vncConnectingMessage: 'Conectando al servidor VNC…',
  vncConnecting: 'Conectando por VNC…',
  // Same pattern as the SSH reconnection text, with attempt counted from 1.
  vncReconnectingProgress: (attempt, maximum) => `Reconectando… (intento ${attempt}/${maximum})`,
  vncReconnect: 'Reconectar',
  vncDisconnected: 'Desconectado del servidor VNC',
  vncConnectionInterrupted: 'Se ha interrumpido la conexión VNC.',
  vncVideoStreamLost: 'Se ha perdido la conexión con el servidor VNC',
  // Used when there is a cause to show; vncVideoStreamLost says the same without one, which avoids
  // an empty ending after the colon.
  vncTransportFailed: (error) => `Se ha perdido la conexión con el servidor VNC: ${error}`,
  // Names the negotiation stage, so a failed handshake can be told apart from a connection that
  // dropped later.
  vncNegotiationFailed: (error) => `Ha fallado la negociación con el servidor VNC: ${error}`,
  vncInitError: 'No se ha podido iniciar el cliente VNC',
  vncErrorWithMessage: (error) => `Error de VNC: ${error}`,

  vncAuthenticationDenied: 'Autenticación VNC denegada',
  vncEnterPasswordAgain: 'Volver a escribir la contraseña',
  vncCredentialsRequired: 'El servidor VNC pide autenticación',
  vncUsernameRequiredByServer:
    'Este servidor pide un nombre de usuario además de la contraseña. Añádelo al perfil y vuelve a conectarte.',
  vncPasswordRequiredByServer: 'Este servidor pide una contraseña. Añádela al perfil y vuelve a conectarte.',

  vncSecurityDowngraded: 'Conexión interrumpida: este servidor se autenticaba con una clave y ya no lo hace.',
  vncServerRejected: 'Conexión rechazada: no se ha aprobado la identidad del servidor VNC',
  vncServerKeyMissing: 'El servidor VNC no ha presentado una clave de identidad utilizable',
  vncServerKeyNotStored: 'Huella del servidor no guardada',
  vncServerKeyNotStoredDetail:
    'La conexión continúa, pero Tolvix te pedirá que vuelvas a comprobar este servidor la próxima vez.',

  // The methods listed are those the server offers, not those the client supports, and no full
  // stop follows the list.
  vncProbeIncompatible: (methods) =>
    `No hay ningún método de autenticación en común con este servidor. Ofrece: ${methods}`,
  // Takes one method, unlike its neighbours, because it concerns a method the server demands and
  // the client cannot finish.
  vncProbeNotCompletable: (method) =>
    `Este servidor exige ${method}, un método que Tolvix no puede completar.`,
  // Explains a refusal by policy rather than by lack of support: the methods would send
  // credentials unencrypted, so the connection does not go ahead with them.
  vncProbeCleartextOnly: (methods) =>
    `Este servidor solo acepta métodos que enviarían las credenciales sin cifrar (${methods}). Tolvix no los usa.`,
  // A falsy methods value means the server listed no subtype, and the second sentence says so.
  // With a list, the text instead reports that none of those offered is supported, which keeps
  // empty parentheses off the screen.
  vncProbeNoUsableSubtype: (methods) =>
    methods
      ? `Tolvix no admite ninguno de los métodos VeNCrypt de este servidor (${methods}).`
      : 'Este servidor no ofrece ningún método VeNCrypt.',

  vncPasteClipboard: 'Pegar',
  vncClipboardSentTitle: 'Portapapeles enviado al escritorio remoto',
  vncClipboardSentDetail: 'Este texto no se puede teclear automáticamente: pégalo en el escritorio remoto.',
  vncClipboardSync: 'Enviar el portapapeles al servidor VNC',
  vncViewOnly: 'Solo ver',
  vncQualityHigh: 'Alta',
  vncQualityBalanced: 'Equilibrada',
  vncQualityLow: 'Baja',
  vncScaleAdapt: 'Ajustar',
  vncScale1to1: 'Tamaño real (1:1)',
  vncFullscreen: 'Pantalla completa',
  vncExitFullscreen: 'Salir de pantalla completa',

  vncKnownServersTitle: 'Servidores VNC de confianza',
  vncKnownServersDesc:
    'Servidores cuya clave de identidad has aceptado para las conexiones cifradas con RSA-AES. Quita un servidor después de reinstalarlo o para comprobar su clave en la próxima conexión.',
  vncKnownServersEmpty: 'No hay ningún servidor VNC guardado',
  vncKnownServersRemoved: 'Servidor VNC olvidado',
};
