/*
 * Spanish sentences for SSH connections: keys, authentication, jump hosts, port forwarding,
 * sessions and the ~/.ssh/config file. Causes that look alike to the user, such as a refused
 * password, too many attempts or a connection cut before the handshake, have separate entries
 * because the remedy differs. Functions insert a port, path, host or underlying error and return
 * the finished sentence. Server settings such as MaxAuthTries and MaxStartups keep their sshd
 * names so that an administrator can search for them.
 */
import type { ErrorsSshTexts } from '../fr/errors-ssh.ts';

export const errorsSsh: ErrorsSshTexts = {
  errKeyNotFound: 'Clave no encontrada',
  errKeyFileUnreadable: 'No se puede leer el archivo de clave: vuelve a seleccionarlo con «Examinar».',
  errSshKeyMissing: 'Falta la clave SSH: vuelve a seleccionar el archivo de clave en el perfil.',
  // The flag chooses the likely cause to name: true mentions a key not yet synced by iCloud, false
  // one unreadable in the system keychain. The advice is the same in both.
  errManagedKeyUnavailable: (syncedByIcloud) =>
    syncedByIcloud
      ? 'Clave gestionada no disponible en este dispositivo (eliminada o aún no sincronizada por iCloud). Vuelve a generar la clave o elige un archivo en el perfil.'
      : 'Clave gestionada no disponible en este ordenador (eliminada o ilegible en el llavero del sistema). Vuelve a generar la clave o elige un archivo en el perfil.',
  errDiagnosticsUnavailable: 'Diagnóstico no disponible para esta sesión',
  errMetricsUnavailable: 'No se han podido obtener las métricas',
  errSSHOpenShell: (error) => `No se ha podido abrir el shell: ${error}`,
  errJumpHostTunnel: (error) => `Ha fallado el túnel a través del host de salto: ${error}`,
  errLocalForwardPort: (port, error) => `Puerto ${port}: ${error}`,
  // Names the direction, unlike errLocalForwardPort, because a remote forward listens on the
  // server and the same port number could otherwise be read as a local one.
  errRemoteForwardPort: (port, error) => `Reenvío remoto, puerto ${port}: ${error}`,
  errSOCKSPort: (port, error) => `Puerto SOCKS ${port}: ${error}`,
  errParentSessionNotFound: (sessionId) => `Sesión principal ${sessionId} no encontrada`,
  errSSHOpenExtraShell: (error) => `No se ha podido abrir otro shell: ${error}`,
  errSessionNotFoundExec: (sessionId) => `Sesión ${sessionId} no encontrada`,
  // The delay is printed in milliseconds without conversion: 30000 gives "30000 ms".
  errExecTimeout: (milliseconds) => `Tiempo de espera agotado tras ${milliseconds} ms`,
  errAuthFailed:
    'Error de autenticación: comprueba el nombre de usuario, la contraseña, la clave o la frase de contraseña',
  errCipherMismatch: 'Algoritmo de cifrado incompatible con el servidor',
  errConnRefused: 'Conexión rechazada (puerto SSH cerrado o servidor inaccesible)',
  errServerNotFound: 'Servidor no encontrado: comprueba la dirección (host o IP)',
  errConnTimeout: 'Tiempo de espera agotado: el servidor no responde',
  errTunnelRemoteFailed: (serverPort, error) =>
    `No se ha podido abrir el túnel remoto en el puerto ${serverPort} del servidor: ${error}`,
  // Separate from the first-opening failure because the cause is often different: after a dropped
  // connection the server may still hold the port for the old one, and a later attempt can
  // succeed.
  errTunnelRemoteRestoreFailed: (serverPort, error) =>
    `El túnel remoto del puerto ${serverPort} del servidor no se ha restablecido tras la reconexión: ${error}. Puede que el servidor aún reserve ese puerto para la conexión perdida.`,
  errTunnelSocksFailed: (port, error) =>
    `No se ha podido abrir el proxy SOCKS en el puerto ${port}: ${error}`,
  errLocalNetworkBlocked:
    'No se puede acceder al host. Puede que macOS bloquee el acceso de Tolvix a la red local: abre Ajustes del Sistema › Privacidad y seguridad › Red local, activa Tolvix y vuelve a conectarte. Si Tolvix ya está activado ahí, comprueba que el dispositivo esté encendido y en la misma red.',
  errPasswordPromptCancelled: 'Conexión cancelada: no se ha introducido ninguna contraseña',
  errConnReset: 'El servidor ha interrumpido la conexión',
  errAuthAbandonedByServer:
    'El servidor ha cerrado la conexión durante la autenticación. Vuelve a intentarlo y responde más rápido a su solicitud.',
  errAuthTooMany:
    'El servidor ha cortado la conexión tras demasiados intentos de autenticación (MaxAuthTries).',
  // An SSH server counts each key offered as an attempt, so an agent holding many keys can use up
  // the allowance before the right one is tried. Hence the count, and the advice to choose one key
  // in the profile.
  errAuthTooManyAgentKeys: (agent, keys) =>
    `El servidor ha cortado la conexión tras demasiados intentos de autenticación (MaxAuthTries): el agente SSH (${agent}) le ha ofrecido ${keys} clave${keys > 1 ? 's' : ''}. Elige en el perfil la clave que se debe usar.`,
  errConnLostBeforeHandshake:
    'El servidor ha cortado la conexión nada más abrirse. Puede que reciba demasiadas conexiones a la vez (MaxStartups) o que rechace esta dirección durante un rato tras varios fallos. Espera un minuto y vuelve a intentarlo.',
  errAuthAbandonedPasswordRefused:
    'El servidor ha rechazado la contraseña guardada y ha cerrado la conexión. Comprueba la contraseña en el perfil.',
  errSSHUnknown: 'Error de conexión SSH desconocido',
  // Combines two failures so that the earlier one is not lost: the server's refusal comes first,
  // then the agent's error. No full stop is added, so the ending is that of agentError.
  errAuthFailedAfterAgent: (agentError) =>
    `El servidor ha rechazado tus respuestas, y antes no se había podido usar el agente SSH: ${agentError}`,
  errSSHSessionNotFound: (sessionId) => `Sesión SSH ${sessionId} no encontrada`,
  errTunnelLocalFailed: (port, error) =>
    `No se ha podido abrir el túnel local en el puerto ${port}: ${error}`,
  errKeyDeployInvalidKey: 'Formato de clave pública inesperado: instalación rechazada por seguridad.',
  errCannotResolveHostname: (host) => `No se ha podido resolver el nombre de host: ${host}`,
  errJumpHopClientUnavailable: (hop) => `No se ha podido recuperar la conexión del host de salto ${hop}`,
  // Says that connecting to the hop failed, while errJumpHopFailed only puts the hop's name before
  // an error that explains itself.
  errJumpHopConnectFailed: (hop, error) => `Ha fallado el host de salto ${hop}: ${error}`,
  errJumpHopFailed: (hop, error) => `Host de salto ${hop}: ${error}`,
  errKeyFileMissingHint:
    'Puede que el archivo se haya movido o eliminado: vuelve a seleccionarlo en el perfil con «Examinar».',
  errKeyFilePermissionHint:
    'Tolvix no tiene permiso para leerlo: vuelve a seleccionarlo en el perfil con «Examinar».',
  errSshKeyUnreadable: (path) => `No se puede acceder a la clave SSH: ${path}`,

  errNoSshConfigEntries: 'No se ha encontrado ninguna entrada en ~/.ssh/config',
  errSshConfigAccessNotKept: 'macOS no ha conservado el acceso a esta carpeta. Vuelve a elegirla.',
  errSshConfigNotInFolder:
    'No hay ningún archivo config en esta carpeta. Elige la carpeta .ssh de tu carpeta personal.',
  // The full stop directly after the path belongs to the sentence, not to the file name.
  errSshConfigUnreadable: (path) => `No se puede leer el archivo config: ${path}.`,
};
