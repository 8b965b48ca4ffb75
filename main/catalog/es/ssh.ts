/*
 * Gathers the Spanish texts for SSH: connection settings, reconnection, jump hosts, tunnels,
 * diagnostics, host keys and the import of an SSH configuration. Most entries are fixed labels.
 * The import messages are functions that report separate outcomes, so a single import can combine
 * several of them, from profiles created to included files or keys that could not be read.
 */
import type { SshTexts } from '../fr/ssh.ts';

/**
 * Some limits are written into the wording, such as the 5 hops in sshMaxHops and the 1 second
 * minimum in sshTimeoutDesc. They do not follow the code that enforces them, so a change to either
 * limit has to be repeated here.
 */
export const ssh: SshTexts = {
  sshDefaultPort: 'Puerto predeterminado',
  sshDefaultPortDesc: 'Se propone al crear un perfil SSH o SFTP',
  sshKeepalive: 'Mantener la conexión',
  sshKeepaliveDesc: 'Intervalo entre las señales que la mantienen activa; 0 las desactiva',
  sshTimeout: 'Tiempo de espera de la conexión',
  sshTimeoutDesc: 'Tiempo que tiene el servidor para responder, antes de la autenticación (1 s como mínimo)',
  autoReconnect: 'Reconexión automática',
  autoReconnectDesc: 'Restablece una sesión SSH cuya conexión se ha perdido',

  sshVerifyingConnection: 'Comprobando la conexión…',
  sshReconnecting: 'Reconectando…',
  // Both numbers are printed as received, so attempt counts from 1 to read naturally: the second
  // try of five gives "intento 2/5".
  sshReconnectAttempt: (attempt, maximum) => `Reconectando… (intento ${attempt}/${maximum})`,
  sshReconnectSuccess: 'Conexión restablecida',
  sshReconnectFailed: 'No se ha podido reconectar automáticamente',
  sshReconnectedFreshShell:
    'Reconectado (shell nuevo: se han perdido la carpeta, el entorno y los procesos anteriores)',
  unknownSSHError: 'Error SSH desconocido',

  sshJumpChain: 'Hosts de salto',
  sshAddHop: 'Añadir un salto',
  sshRemoveHop: 'Quitar este salto',
  sshMaxHops: 'Se ha alcanzado el máximo de 5 saltos',
  jumpHostNone: 'Ninguno (conexión directa)',
  jumpTargetDefault: 'destino',

  localTunnels: 'Túneles locales',
  localTunnelAdd: '+ Añadir',
  localTunnelNone: 'No hay túneles locales',
  localHostPlaceholder: 'host local',
  localPortPlaceholder: 'puerto local',
  socksProxy: 'Proxy SOCKS5',
  socksProxyDesc: 'puerto en este ordenador',
  socksProxyPlaceholder: 'p. ej. 1080',

  tunnelStatus: 'Túneles SSH',
  tunnelLocal: 'Local',
  tunnelRemote: 'Remoto',
  tunnelSocks: 'SOCKS',
  tunnelClose: 'Cerrar el túnel',
  tunnelConnections: 'conexión(es)',
  tunnelNew: 'Nuevo túnel',
  tunnelCreate: 'Crear el túnel',
  tunnelCreateError: 'No se ha podido crear el túnel',
  tunnelNotStarted: 'Túnel no iniciado',
  tunnelLocalPortLabel: 'Puerto local',
  tunnelRemoteHostLabel: 'Host remoto',
  tunnelRemotePortLabel: 'Puerto remoto',
  tunnelLocalHostLabel: 'Host local',

  sshDiagnostics: 'Diagnóstico SSH',
  sshCipher: 'Cifrado',
  sshMac: 'MAC',
  sshCompression: 'Compresión',
  sshKeyExchange: 'Intercambio de claves',
  sshHostKeyAlgo: 'Algoritmo de la clave de host',
  sshAuthMethod: 'Método de autenticación',
  sshFingerprint: 'Huella del servidor',
  sshTiming: 'Duración de la conexión',
  sshBanner: 'Mensaje de bienvenida del servidor',
  sshDiagExport: 'Exportar el diagnóstico',
  sshSecurityExcellent: 'Excelente',
  sshSecurityBon: 'Buena',
  sshSecurityMauvais: 'Débil',
  sshSecurityDangereux: 'Peligrosa',
  sshSecurityWeaknesses: 'Algoritmos débiles detectados',
  diagnosisUnavailable: 'Diagnóstico no disponible',

  knownHostsTitle: 'Claves de host de confianza',
  knownHostsDesc:
    'Servidores SSH cuya clave has aceptado. Quita un servidor después de reinstalarlo o para comprobar su clave en la próxima conexión.',
  knownHostsEmpty: 'No hay hosts conocidos',
  knownHostsAlgorithm: 'Algoritmo',
  knownHostsAddedAt: 'Añadido el',
  knownHostsRemove: 'Quitar',
  knownHostsRemoveConfirm: 'Confirmar',
  knownHostsRemoved: 'Host quitado de las claves de confianza',

  sshUrlReceived: 'Enlace SSH recibido',
  sshUrlCreateProfile: 'no hay ningún perfil para este servidor: crea uno',

  sshConfigSelectFolderDialogTitle: 'Elegir la carpeta .ssh',
  sshConfigSelectFolderDialogMessage:
    'Elige la carpeta .ssh de tu carpeta personal: Tolvix lee en ella el archivo config, los archivos que incluye y tus claves.',
  // The files value lands between a colon and a full stop, so it has to be one readable list
  // without its own closing punctuation. The sentence also tells the user that the hosts in those
  // files were left out.
  sshConfigIncludesUnreadable: (files) =>
    `Archivos incluidos que no se han podido leer; sus hosts no se han importado: ${files}.`,
  // Quotes the button label «Examinar», so renaming that button means changing this text too.
  sshConfigKeysUnreachable: (files) =>
    `Claves que no se han podido leer; elígelas en el perfil con «Examinar»: ${files}.`,
  // Spells out the settings path Ajustes › Conexión › Agente SSH as plain text. Renaming a section
  // there would leave the user with directions that no longer match the screen.
  sshConfigIdentityAgentUnknown: (agents) =>
    `IdentityAgent no importado porque Tolvix no reconoce el agente: ${agents}. Estos servidores usarán el agente elegido en Ajustes › Conexión › Agente SSH o el de su perfil.`,
  sshConfigOutsideFolderHint:
    'Tolvix solo lee la carpeta elegida: si un archivo está en otro lugar, repite la importación y elige una carpeta que lo contenga.',
  // Number() is applied for the comparison alone, while the text shows the value in the form it
  // was passed. So "3" compares as 3 and gives "3 perfiles importados". A value that does not
  // parse becomes NaN, which is not greater than 1, and takes the singular.
  sshConfigImportedCount: (profiles) =>
    Number(profiles) > 1 ? `${profiles} perfiles importados` : `${profiles} perfil importado`,
  // Noun and participle agree together, so both change at 2: "1 duplicado omitido", "2 duplicados
  // omitidos".
  sshConfigSkippedCount: (duplicates) =>
    Number(duplicates) > 1 ? `${duplicates} duplicados omitidos` : `${duplicates} duplicado omitido`,
  // Unlike the two counts above, the number falls in the middle, so just the noun varies: 2 ends
  // in "perfiles" and 1 in "perfil". The lower-case start suits a fragment joined to other text.
  sshConfigRepairedCount: (profiles) =>
    `acceso a la clave restablecido en ${profiles} ${Number(profiles) > 1 ? 'perfiles' : 'perfil'}`,
};
