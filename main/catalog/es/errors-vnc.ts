/*
 * Spanish sentences for VNC connections, covering the local proxy, the protocol version, the
 * VeNCrypt negotiation and the login. Fixed strings serve the cases with a single cause; functions
 * add a version, a method or the server's own reason.
 */
import type { ErrorsVncTexts } from '../fr/errors-vnc.ts';

export const errorsVnc: ErrorsVncTexts = {
  errVncProfileNotFound: 'Perfil VNC no encontrado',
  errVncProxyPortDetermined: 'No se ha podido determinar el puerto del proxy VNC',
  errVncConnectionRefused: 'El servidor ha rechazado la conexión (puerto cerrado o VNC desactivado)',
  errVncTimeout: 'Tiempo de conexión agotado: el servidor no responde',
  errVncUnknown: 'Error de conexión VNC desconocido',
  errVncProxyStartFailed: (error) => `No se ha podido iniciar el proxy VNC: ${error}`,
  errVncUnsupportedVersion: (version) => `Versión del protocolo VNC no compatible: ${version}`,
  errVncNotAVncServer: 'Este puerto no responde como un servidor VNC',
  // The version goes in brackets at the end, so the sentence still reads well whatever form the
  // number takes.
  errVncVencryptVersion: (version) =>
    `Este servidor usa una versión de VeNCrypt que Tolvix no conoce (${version}).`,
  errVncVencryptRejected: 'El servidor ha rechazado la negociación VeNCrypt.',
  errVncSubtypeRejected: 'El servidor ha rechazado el método de autenticación cifrada que ofrecía Tolvix.',
  errVncBridgeUsernameRequired:
    'Este servidor pide un nombre de usuario además de la contraseña. Añádelo en el perfil.',
  errVncBridgePasswordRequired: 'Este servidor pide una contraseña. Añádela en el perfil.',
  errVncCredentialsTooLong:
    'Nombre de usuario o contraseña demasiado largos: este servidor los limita a 255 bytes.',
  errVncCertificateRefused: 'Conexión cancelada: no se ha aprobado el certificado del servidor.',
  errVncAuthFailed: 'El servidor ha rechazado estas credenciales.',
  // Used when the server gives a reason, which is repeated word for word and may be in another
  // language; errVncAuthFailed covers a refusal without one.
  errVncAuthFailedReason: (reason) => `El servidor ha rechazado estas credenciales: ${reason}`,
  errVncNoUsableSubtype: (methods) =>
    `Este servidor solo acepta un método de autenticación que Tolvix no admite (${methods}).`,
  errVncHandshakeIncomplete: 'El servidor VNC ha cerrado la conexión durante la negociación',
  errVncSessionNotFound: 'Sesión VNC no encontrada',
  // Names the method and explains that the connection stops before the credentials are sent, so
  // the user knows the change has to be made on the server, not in the profile.
  errVncCleartextOnly: (method) =>
    `Este servidor solo acepta un método que enviaría el nombre de usuario y la contraseña sin cifrar por la red (${method}). Tolvix no los transmite así: hay que activar otro método de autenticación en el servidor.`,
};
