/*
 * Spanish sentences returned when a request made by the AI assistant through MCP cannot be carried
 * out. They cover session access, local and remote files, background jobs, transfers and control
 * of Windows sessions. Many name the tool or argument to use next, so the text also steers the
 * following call. Tool names, argument names and literal values such as replaceAll: true are
 * therefore left untranslated: a translated one would match nothing.
 */
import type { ErrorsMcpTexts } from '../fr/errors-mcp.ts';

export const errorsMcp: ErrorsMcpTexts = {
  errMcpSessionIdCommandRequired: 'sessionId y command son obligatorios',
  errMcpProfileIdRequired: 'profileId es obligatorio',
  errMcpSessionIdRequired: 'sessionId es obligatorio',
  // Host and port are joined as "host:port", for example "srv:22". The remedy is a connection made
  // by a person in the application, since the assistant may not approve a fingerprint.
  errMcpHostKeyUnknown: (host, port) =>
    `Clave de host desconocida para ${host}:${port}. Aprobar una huella debe seguir siendo una decisión humana: conéctate una vez desde la aplicación y vuelve a intentarlo.`,
  // Kept apart from the unknown-key case because a key that changed may mean a different machine
  // is answering: the text asks for a check of the server, not just for one connection.
  errMcpHostKeyChanged: (host, port) =>
    `La clave de host de ${host}:${port} ha cambiado desde la última conexión. Conexión rechazada. Comprueba el servidor desde la aplicación antes de volver a intentarlo.`,
  errMcpTouchIdRefused: 'Touch ID no ha autorizado el acceso: el asistente no ha podido abrir la sesión.',
  errMcpSessionNotOwned: 'Esta sesión la abrió el usuario y solo se puede cerrar desde la aplicación.',
  errMcpProfileNotSsh: 'Este perfil no es una conexión SSH ni SFTP.',
  errMcpConnectNotAllowed:
    'El asistente no tiene permiso para abrir sesiones. Activa «Permitir que el asistente abra sesiones» en Ajustes › MCP.',
  errMcpProfileNotAllowed:
    'Este servidor se ha dejado fuera del alcance del asistente. Para hacerlo accesible: Ajustes › MCP, lista de servidores.',
  errMcpUnavailable: 'El servidor MCP no está disponible.',
  errMcpConnectFailed: 'La conexión ha fallado.',
  errMcpAppLocked: 'Tolvix está bloqueado. Desbloquea la aplicación para que el asistente pueda continuar.',
  errMcpLocalPathDenied: (path) =>
    `Acceso denegado: ${path} queda fuera del alcance del asistente, igual que la carpeta de datos de Tolvix y las carpetas ocultas de la carpeta personal. Usa una carpeta visible, como Documentos o Descargas.`,
  // A function with a body, because one sentence in the middle depends on whether any folder has
  // been authorised yet.
  errMcpLocalFolderNotAuthorized: (path, allowedFolders) => {
    // Joining an empty list would leave "Carpetas autorizadas: ." so that case gets its own
    // sentence. Two folders give "Carpetas autorizadas: /a, /b."
    const folders =
      allowedFolders.length > 0
        ? `Carpetas autorizadas: ${allowedFolders.join(', ')}.`
        : 'Todavía no hay ninguna carpeta autorizada.';
    // Descargas is followed by ~/Downloads because macOS shows a translated folder name while the
    // path on disk keeps the English one, and the assistant needs the path.
    return `Tolvix no tiene acceso a ${path}. En la versión de la Mac App Store, el asistente solo lee y escribe en la carpeta Descargas (~/Downloads) y en las carpetas que el usuario le ha autorizado (Ajustes › MCP › Carpetas de este Mac). ${folders} Usa una de ellas o pide al usuario que autorice esta carpeta.`;
  },
  errMcpNoWindow:
    'No hay ninguna ventana de Tolvix abierta, así que la sesión no se puede mostrar. Abre la aplicación y vuelve a intentarlo.',
  errMcpSessionIdRemotePathRequired: 'sessionId y remotePath son obligatorios',
  errMcpRemoteTildeUser: 'La forma abreviada ~usuario no se admite. Indica una ruta absoluta.',
  errMcpEditOldStringRequired: 'oldString es obligatorio y no puede estar vacío.',
  errMcpEditNoop: 'oldString y newString son idénticos: no hay nada que cambiar.',
  errMcpEditNotUtf8: 'Este archivo no es texto UTF-8. Editarlo lo dañaría.',
  errMcpEditNotFound: (path) => `No se ha encontrado el texto en ${path}. No se ha escrito nada.`,
  // The count tells the assistant how far the text is from being unique. It can then lengthen
  // oldString or accept replacing every occurrence, and it knows the file is unchanged.
  errMcpEditAmbiguous: (matches) =>
    `El texto aparece ${matches} veces. Añade contexto alrededor para que sea único o usa replaceAll: true. No se ha escrito nada.`,
  errMcpReadIsDirectory: 'Esta ruta es una carpeta. Usa sftp_list.',
  errMcpRmdirNotEmpty: 'La carpeta no está vacía. Usa recursive: true para eliminar su contenido.',
  // Both numbers are raw bytes; the unit is written once, after the size, and holds for the limit
  // as well.
  errMcpFileTooLarge: (size, limit) => `Archivo demasiado grande (${size} bytes, límite: ${limit})`,
  errMcpContentTooLarge: (limit) =>
    `Contenido demasiado grande (límite: ${limit} bytes): usa sftp_write_file_chunk o sftp_write_from_local_path.`,
  errMcpBase64DataRequired: 'base64Data es obligatorio y no puede estar vacío.',
  // This length is in characters of base64 text, not bytes of the file: base64 turns 3 bytes into
  // 4 characters, so the text is about a third longer than the data.
  errMcpBase64TooLarge: (length) =>
    `base64Data es demasiado largo (${length} caracteres): envía el archivo en varios bloques.`,
  errMcpBase64Invalid: 'base64Data no es válido (contiene caracteres ajenos a base64)',
  errMcpChunkTooLarge: (size, limit) => `Bloque demasiado grande (${size} bytes, límite: ${limit})`,
  errMcpSessionLocalRemoteRequired: 'sessionId, localPath y remotePath son obligatorios',
  errMcpNotAFile: (path) => `${path} no es un archivo`,
  errMcpCwdInvalid: 'cwd debe ser la ruta de una carpeta del servidor, en una sola línea.',
  errMcpEnvInvalid:
    'env debe ser un objeto: nombres formados por letras, cifras y «_» que no empiecen por una cifra, y valores de tipo texto, número o booleano.',
  errMcpCwdMissing: (folder) =>
    `La carpeta ${folder} no existe en el servidor o no se puede acceder a ella: el comando no se ha iniciado.`,
  // An empty answer would leave the sentence hanging after the colon, so it becomes "Respuesta del
  // servidor: ninguna".
  errMcpJobStartFailed: (serverAnswer) =>
    `No se ha podido iniciar la tarea en segundo plano: necesita un shell POSIX (sh) en el servidor y una carpeta personal con permiso de escritura. Respuesta del servidor: ${serverAnswer || 'ninguna'}`,
  // The profileId is printed so that the assistant can call ssh_connect without looking it up. The
  // text also says the job goes on running, so that it is not started a second time.
  errMcpJobNoSession: (profileId) =>
    `No hay ninguna sesión abierta en el servidor de esta tarea. Abre otra con ssh_connect (profileId ${profileId}) y vuelve a llamar a esta herramienta: la tarea sigue en marcha en el servidor.`,
  errMcpJobStatusFailed: (serverAnswer) =>
    `No se ha podido leer el estado de la tarea. Respuesta del servidor: ${serverAnswer || 'ninguna'}`,
  // Both identifiers are requested because after a restart a jobId alone does not say which server
  // to ask; the open session supplies that.
  errMcpJobUnknown: (jobId) =>
    `Tarea desconocida: ${jobId}. Si Tolvix se ha reiniciado desde que empezó, vuelve a intentarlo con jobId y sessionId, una sesión abierta en el mismo servidor.`,
  errMcpJobCommandRequired: 'sessionId y command son obligatorios.',
  // The reason is placed in brackets as received, so it should read as a short phrase. Server and
  // profileId together give what is needed to reopen the session.
  errMcpSessionGone: (reason, server, profileId) =>
    `Esta sesión está cerrada (${reason}). Servidor: ${server}. Vuelve a abrirla con ssh_connect, profileId ${profileId}.`,
  // Waiting is advised before ssh_connect, because a session that is already reconnecting may come
  // back without opening another.
  errMcpSessionReconnecting: (profileId) =>
    `La sesión se está reconectando automáticamente y no se ha restablecido a tiempo. Vuelve a intentarlo en unos segundos; si sigue sin restablecerse, usa ssh_connect con profileId ${profileId}.`,
  errMcpRemoteParentMissing: (folder) =>
    `La carpeta remota ${folder} no existe: no se ha escrito nada. Créala con sftp_mkdir (recursive: true) o usa createParents: true.`,
  // The order of the arguments matters: the digest of what was sent comes first, the one read back
  // from the server second. Swapped, the message would blame the wrong side.
  errMcpChecksumMismatch: (sent, readBack) =>
    `El archivo escrito no coincide con el enviado (SHA-256 enviado ${sent}, leído ${readBack}). Vuelve a enviar el archivo.`,
  errMcpCopySameFile: 'El origen y el destino son el mismo archivo.',
  errMcpCopyArgsRequired: 'sourceSessionId, sourcePath, targetSessionId y targetPath son obligatorios',
  errMcpLocalFileInaccessible: (detail) => `No se puede acceder al archivo local: ${detail}`,
  errMcpTransferUnknown: (transferId) =>
    `Transferencia desconocida: ${transferId}. Puede que terminara hace tiempo o que nunca haya existido.`,
  // Gives the size next to the limit, then names the two tools that replace the single call: one
  // starts the upload, the other follows it.
  errMcpUseBackgroundUpload: (size, limit) =>
    `El archivo ocupa ${size} bytes y una llamada síncrona admite ${limit} como máximo: usa sftp_upload_start, que responde al momento y se sigue con sftp_transfer_status.`,
  errMcpSessionRemoteLocalRequired: 'sessionId, remotePath y localPath son obligatorios',
  errMcpSessionPathsRequired: 'sessionId, oldPath y newPath son obligatorios',
  errMcpUnknownTool: (tool) => `Herramienta desconocida: ${tool}`,
  errMcpRdpControlOff:
    'El asistente no tiene permiso para ver ni controlar sesiones de Windows. Activa «Permitir que el asistente vea y controle sesiones de Windows (RDP)» en Ajustes › MCP.',
  errMcpRdpSessionNotFound:
    'Sesión RDP no encontrada: se ha cerrado o este identificador no es el de una sesión RDP. Usa rdp_list_sessions.',
  errMcpRdpStopped:
    'El usuario ha detenido al asistente en esta sesión desde el aviso de su pestaña. Puede volver a autorizarlo ahí: no lo intentes de nuevo hasta entonces.',
  // Coordinates start at 0, so the last valid one is the size minus 1: a capture of 1280 by 720
  // gives x from 0 to 1279 and y from 0 to 719.
  errMcpRdpCoordinates: (width, height) =>
    `Coordenadas fuera de la captura: x de 0 a ${width - 1} e y de 0 a ${height - 1}, en píxeles de la captura completa (rdp_screenshot sin region).`,
  // Here the sizes are printed whole, without subtracting 1, because they describe the capture's
  // dimensions and not its last pixel.
  errMcpRdpRegion: (width, height) =>
    `Zona no válida: x, y, width y height en píxeles de la captura completa (${width} x ${height}). Empieza dentro de la captura y mide al menos un píxel por lado.`,
  errMcpRdpCaptureFailed:
    'Captura no disponible: la sesión aún no ha mostrado nada o acaba de cerrarse. Vuelve a intentarlo en un momento.',
  // The key names are values the assistant has to send, so they stay in English. The list is plain
  // text and must be kept in step with the names the tool accepts.
  errMcpRdpKeyUnknown: (key) =>
    `Tecla desconocida: «${key}». Nombres admitidos: ctrl, alt, shift, win, enter, tab, escape, space, backspace, delete, insert, home, end, pageup, pagedown, up, down, left, right, f1 a f12, menu, printscreen o un solo carácter, unidos con +.`,
  errMcpRdpKeysRequired:
    'keys es obligatorio: una tecla o una combinación unida con +, por ejemplo ctrl+s o enter, de 64 caracteres como máximo.',
  errMcpRdpClipboardUnavailable:
    'El portapapeles de esta sesión no ha aceptado el texto (pantalla de inicio de sesión o redirección prohibida por una directiva). Escríbelo con rdp_type.',
  errMcpRdpClipboardTooLarge: (limit) =>
    `Texto demasiado grande para el portapapeles (límite: ${limit} bytes).`,
  errMcpRdpTextRequired: 'text es obligatorio y no puede estar vacío.',
  // Offers a route for long text: fill the clipboard first, then paste with ctrl+v; the reverse
  // order would paste the old content.
  errMcpRdpTextTooLong: (limit) =>
    `Texto demasiado largo para escribirlo tecla a tecla (límite: ${limit} caracteres). Usa rdp_clipboard_set y luego rdp_key con ctrl+v.`,
  errMcpRdpButton: 'button debe ser left, right o middle.',
  errMcpRdpDirection: 'direction debe ser up, down, left o right.',
  // Shared by any integer argument: field is the argument's own name, and "de … a …" presents both
  // bounds as allowed.
  errMcpRdpInteger: (field, min, max) => `${field} debe ser un número entero de ${min} a ${max}.`,
};
