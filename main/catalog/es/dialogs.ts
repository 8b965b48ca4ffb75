/*
 * Carries the Spanish text for identity warnings on SSH, VNC and FTPS servers, and for export and
 * import dialogs. A warning is assembled from separate entries: a title, a message naming host and
 * port, an explanation, fingerprints and advice. The VNC and FTPS texts treat a changed identity
 * and an unreadable trust store as different situations. These functions only format; comparing
 * fingerprints and storing the answer happen elsewhere.
 */
import type { DialogsTexts } from '../fr/dialogs.ts';

export const dialogs: DialogsTexts = {
  dlgSshSecurityWarning: 'Advertencia de seguridad SSH',
  // Host and port are joined with a colon and no brackets are added, so an IPv6 address such as
  // ::1 with port 22 would show as "::1:22".
  dlgSshKeyChanged: (host, port) => `Advertencia: ¡la clave SSH de ${host}:${port} ha cambiado!`,
  dlgSshMitmWarning: 'Puede tratarse de un ataque de intermediario («man-in-the-middle», MITM).',
  dlgSshAlgorithm: (algorithm) => `Algoritmo: ${algorithm}`,
  dlgSshFingerprint: (fingerprint) => `Huella: ${fingerprint}`,
  dlgSshKeyChangedAdvice:
    'Si has reinstalado el servidor SSH hace poco, puedes continuar. En caso de duda, cancela y consulta al administrador.',
  dlgBtnCancelConnection: 'Cancelar la conexión',
  dlgBtnUpdateAndContinue: 'Actualizar y continuar',
  dlgSshUnknownKey: 'Clave SSH desconocida',
  // Neutral wording for a first contact, where there is no earlier key to compare with. The
  // changed-key message above is an alarm, so the two are not interchangeable.
  dlgSshConnectingTo: (host, port) => `Conexión a ${host}:${port}`,
  dlgSshFirstTimeWarning:
    'Es la primera vez que te conectas a este servidor. Comprueba la huella de la clave antes de aceptar.',
  dlgBtnCancel: 'Cancelar',
  dlgBtnTrustAndContinue: 'Confiar y continuar',

  // Covers a server that used to present an identity key and now offers a method without one. That
  // differs from a changed key: there is no new fingerprint to show.
  dlgVncDowngrade: (host, port) => `El servidor VNC ${host}:${port} ya no se identifica con una clave`,
  dlgVncDowngradeDetail:
    'Hasta ahora este servidor presentaba una clave de identidad, pero ahora ofrece un método que no presenta ninguna. Tu contraseña se enviaría, por tanto, a un servidor sin verificar.',
  dlgVncDowngradeAdvice:
    'Si acabas de cambiar la configuración de este servidor, puedes continuar: la huella guardada se olvidará. En caso de duda, cancela.',
  dlgVncProtocolChanged: (host, port) =>
    `Este servidor VNC ha cambiado de método de autenticación (${host}:${port})`,
  // Order matters: the method seen before comes first, the one offered now second. Swapping them
  // still compiles if both are strings but reverses the story. The line breaks inside the template
  // are part of the message, so the blank line separates two paragraphs, and indenting the
  // continuation would add visible spaces.
  dlgVncProtocolChangedDetail: (previous, presented) =>
    `Hasta ahora este host se autenticaba con ${previous}. Ahora presenta ${presented}.

Una reconfiguración legítima (por ejemplo, una Raspberry Pi que ha pasado de RealVNC a wayvnc) y una máquina que suplanta al servidor tienen exactamente el mismo aspecto: la lista de métodos llega antes de cualquier autenticación y nada la firma.`,
  // Says the identity cannot be verified, not that it changed, because the stored records could
  // not be read. The detail text adds that the answer will not be saved.
  dlgVncStoreUnreadable: (host, port) => `No se puede verificar la identidad de ${host}:${port}`,
  dlgVncStoreUnreadableDetail:
    'No se ha podido leer el archivo de servidores VNC de confianza. No hay nada con lo que comparar la identidad de este servidor, y tu respuesta no se guardará.',
  dlgVncSecurityWarning: 'Advertencia de seguridad VNC',
  dlgVncKeyChanged: (host, port) => `¡La clave de identidad del servidor VNC ${host}:${port} ha cambiado!`,
  dlgVncMitmWarning:
    'Puede que alguien esté interceptando la conexión. Tu nombre de usuario y tu contraseña se cifran con esta clave: un servidor sin verificar los recibiría.',
  // Stored value here, presented value in the next entry. The fingerprints are printed in full so
  // that the user can compare them character by character.
  dlgVncFingerprintPrevious: (fingerprint) => `Huella guardada: ${fingerprint}`,
  dlgVncFingerprintNew: (fingerprint) => `Huella presentada: ${fingerprint}`,
  dlgVncKeyChangedAdvice:
    'Si has reinstalado este servidor hace poco, puedes continuar. En caso de duda, cancela y consulta al administrador.',

  dlgFtpsSecurityWarning: 'Advertencia de seguridad FTPS',
  // Speaks of a certificate, where the SSH and VNC texts speak of a key, because FTPS identifies
  // the server through TLS.
  dlgFtpsCertChanged: (host, port) => `El certificado del servidor FTPS ${host}:${port} ha cambiado`,
  dlgFtpsMitmWarning:
    'Puede que alguien esté interceptando la conexión. Tu nombre de usuario y tu contraseña todavía no se han enviado: irían a este servidor, y tus archivos pasarían por él.',
  // Pairs with the entry below under the same two labels as the VNC dialog, so a user meets the
  // same wording in both.
  dlgFtpsFingerprintPrevious: (fingerprint) => `Huella guardada: ${fingerprint}`,
  dlgFtpsFingerprintNew: (fingerprint) => `Huella presentada: ${fingerprint}`,
  dlgFtpsCertChangedAdvice:
    'Si el certificado de este servidor se acaba de sustituir, puedes continuar. En caso de duda, cancela y consulta al administrador.',
  dlgFtpsStoreUnreadable: (host, port) => `No se puede verificar la identidad de ${host}:${port}`,
  dlgFtpsStoreUnreadableDetail:
    'No se ha podido leer el archivo de servidores FTPS de confianza. No hay nada con lo que comparar la identidad de este servidor, y tu respuesta no se guardará. En caso de duda, cancela.',

  dlgExportProfilesTitle: 'Exportar los perfiles de Tolvix',
  dlgExportSessionLogTitle: 'Exportar el registro de la sesión',
  dlgExportSnippetsTitle: 'Exportar los comandos rápidos',
  dlgFilterAllFiles: 'Todos los archivos',
  dlgFilterLogFiles: 'Archivos de registro',
  dlgFilterTolvixFile: 'Archivo de Tolvix',
  dlgImportSnippetsTitle: 'Importar comandos rápidos',
};
