/*
 * Gives the Spanish text for the MCP server through which AI assistants reach sessions and files.
 * One part is for the settings screens: server state, port, token, scope, authorized folders and
 * client setup. Another describes how remote commands and sessions ended, including cases where
 * the outcome cannot be known. Entries that need a number, a folder, a signal or a job id are
 * functions returning the finished text, and the rest are fixed strings.
 */
import type { McpTexts } from '../fr/mcp.ts';

/**
 * Many strings here promise behaviour: the port range from 1024 to 65535, listening on this
 * computer only, the old token failing as soon as a new one is made, sessions being closed when
 * autonomy is turned off. Changing that behaviour means changing the wording too. In
 * mcpDesktopPromptIntro, {path} sits in an ordinary quoted string, so JavaScript does not fill it
 * in; the marker is part of the returned text and must keep its exact spelling.
 */
export const mcp: McpTexts = {
  mcpFolderMissing:
    'No se encuentra la carpeta. ¿Ha cambiado de nombre o se ha eliminado? Esta exclusión ya no afecta a ningún servidor.',
  mcpAllowConnect: 'Permitir que el asistente abra sesiones',
  mcpAllowConnectDesc:
    'El asistente se conecta por sí mismo a los servidores a su alcance, con las credenciales guardadas.',
  mcpAllowConnectWarning:
    'El asistente puede abrir por sí mismo una sesión en cada uno de estos servidores. Quita aquellos a los que nunca deba acceder.',
  mcpRdpControl: 'Permitir que el asistente vea y controle sesiones de Windows (RDP)',
  mcpRdpControlDesc:
    'En las sesiones RDP que tú has abierto, el asistente ve la pantalla, hace clic y escribe. Puedes detenerlo en cualquier momento desde la pestaña.',
  mcpLocalFoldersPanelTitle: 'Autorizar una carpeta para el asistente',
  mcpLocalFoldersPanelMessage:
    'Elige una carpeta en la que el asistente podrá leer y escribir archivos durante sus transferencias.',
  mcpLocalFoldersPanelButton: 'Autorizar',
  mcpLocalFoldersErrNotKept: 'macOS no ha conservado el acceso a esta carpeta. Vuelve a intentarlo.',
  mcpLocalFoldersErrTooBroad:
    'Esta carpeta contiene tu carpeta personal y las de otros usuarios. Elige tu carpeta personal o una carpeta dentro de ella.',
  // The limit comes from the caller, so this sentence follows a changed maximum without an edit:
  // 10 gives "10 carpetas como máximo."
  mcpLocalFoldersErrTooMany: (limit) => `${limit} carpetas como máximo. Quita una antes de añadir otra.`,
  mcpLocalFoldersTitle: 'Carpetas de este Mac',
  mcpLocalFoldersDesc:
    'Durante sus transferencias, el asistente lee y escribe en la carpeta Descargas y en las carpetas autorizadas aquí.',
  mcpLocalFoldersAdd: 'Autorizar una carpeta…',
  mcpLocalFoldersRemove: 'Quitar',
  // Names the folder in the label, which tells apart several remove buttons that would otherwise
  // share the bare word "Quitar" from mcpLocalFoldersRemove.
  mcpLocalFoldersRemoveLabel: (folder) => `Quitar ${folder}`,
  mcpLocalFoldersEmpty: 'Ninguna carpeta autorizada: solo Descargas.',
  mcpLocalFoldersRenew: 'Hay que renovar el acceso',
  // Both the noun and the adjective agree with the count: 1 gives "1 servidor accesible", 5 gives
  // "5 servidores accesibles". Having no reachable server has its own text in mcpReachableNone,
  // which explains that new profiles will be included by default.
  mcpReachableCount: (count) =>
    count > 1 ? `${count} servidores accesibles` : `${count} servidor accesible`,
  mcpReachableNone:
    'Todavía no hay ningún perfil SSH o SFTP. Los que crees serán accesibles, salvo que los quites aquí.',
  mcpScopeRule: 'Incluye todos tus perfiles SSH y SFTP, también los nuevos, mientras no los quites.',
  mcpRemoveServer: 'Quitar un servidor…',
  // Says "elementos" and not "servidores" because a removal can be a whole folder as well as a
  // single server. With 1 it gives "1 elemento quitado", with 2 "2 elementos quitados";
  // mcpNothingRemoved words the case where nothing was taken out.
  mcpRemovedCount: (count) => (count > 1 ? `${count} elementos quitados` : `${count} elemento quitado`),
  mcpNothingRemoved: 'Ningún servidor quitado',
  mcpPickerSearch: 'Buscar un servidor o una carpeta…',
  // Describes a folder by the number of servers it holds: 4 gives "Carpeta, 4 servidores". Only
  // the noun varies, so the choice is made inside the template and the rest of the text is shared.
  mcpPickerFolder: (servers) => `Carpeta, ${servers} ${servers > 1 ? 'servidores' : 'servidor'}`,
  mcpPickerNone: 'Sin resultados.',
  mcpRestoreAll: 'Restaurar todo',
  mcpFolderHint: 'Al quitar una carpeta también quedan fuera los servidores que añadas a ella más adelante.',
  // The duration is printed in milliseconds without conversion, so 30000 reads "tras 30000 ms".
  // The text says both that the output is partial and that the command may still be running,
  // because giving up waiting on this side does not prove that the remote process has stopped.
  // Keep both warnings when rewording, or a reader could take the timeout for an end and start the
  // command twice.
  mcpExecTimedOut: (milliseconds) =>
    `tiempo de espera agotado tras ${milliseconds} ms, salida parcial, es posible que el comando siga en ejecución en el servidor`,
  mcpExecTruncatedCode: 'desconocido (salida recortada al llegar al límite, canal cerrado)',
  mcpJobLostAttached:
    'El canal SSH se cortó antes de que terminara el comando: se desconoce su resultado y es posible que siga en ejecución en el servidor.',
  mcpJobLostDetached:
    'El proceso ha desaparecido sin dejar código de salida: alguien lo terminó o el servidor se reinició.',
  mcpJobAttachedNote: 'Comando seguido por su canal SSH: no sobrevive si se corta la sesión.',
  // Unlike mcpExecTimedOut, this wording covers a command that goes on as a job after the wait. It
  // hands over the jobId needed to follow it, and names ssh_job_status and ssh_job_cancel as the
  // ways to read the rest or stop it. Those two names are identifiers and stay untranslated, since
  // a translated name would no longer match what has to be called. The partial output is announced
  // as coming next, so this text has to be placed before it.
  mcpExecPromoted: (milliseconds, jobId) =>
    `sigue en ejecución tras ${milliseconds} ms, salida parcial a continuación. El comando continúa con el jobId ${jobId}: ssh_job_status para ver el resto, ssh_job_cancel para detenerlo`,
  mcpExecNoExitStatus:
    'desconocido (canal cerrado sin código de salida: se cortó la conexión o el servidor no lo envía)',
  // Starts with "ninguno" because a command ended by a signal has no exit code to show: SIGTERM
  // gives "ninguno, comando terminado por la señal SIGTERM". The neighbouring mcpExec entries say
  // "desconocido" instead, for endings where the code could not be learnt. The two words mean
  // different things and should not be merged.
  mcpExecSignal: (signal) => `ninguno, comando terminado por la señal ${signal}`,
  mcpExecInterrupted: 'desconocido, comando interrumpido por el usuario desde Tolvix',
  mcpExecInterruptedUnconfirmed:
    'desconocido, comando interrumpido por el usuario desde Tolvix. Atención: el servidor no ha confirmado la interrupción, es posible que el comando siga en ejecución',
  mcpJobCancelUnconfirmed:
    'El servidor no ha confirmado la interrupción: es posible que el comando siga en ejecución.',
  mcpSessionEndLost: 'conexión perdida, se abandonó la reconexión automática',
  mcpSessionEndExit: 'el shell remoto ha terminado',
  mcpSessionEndClosed: 'cerrada desde la aplicación',
  mcpTitle: 'Servidor MCP',
  mcpDesc: 'Da acceso a tus sesiones y archivos a los asistentes de IA de este ordenador.',
  mcpEnabled: 'Activar el servidor MCP',
  mcpEnabledDesc: 'Los asistentes de IA de este ordenador pueden usar tus sesiones SSH y tus archivos.',
  mcpPort: 'Puerto',
  mcpPortDesc: 'Puerto local del servidor, de 1024 a 65535',
  mcpToken: 'Token de acceso (Bearer)',
  mcpTokenDesc: 'El secreto que presenta cada cliente de IA para conectarse',
  mcpTokenCopy: 'Copiar',
  mcpTokenRegen: 'Regenerar',
  mcpTokenRegenConfirm: '¿Confirmar?',
  mcpRunning: 'Activo',
  mcpStopped: 'Detenido',
  mcpConfigClaudeCode: 'Claude Code: CLI y extensión de IDE',
  mcpConfigDesktop: 'Claude Desktop (aplicación independiente): SSE mediante mcp-remote',
  mcpConfigSSE: 'Otro cliente SSE',
  mcpPathClaudeCode: '~/.claude.json (NO ~/.claude/settings.json, que gestiona los permisos y no MCP)',
  mcpPathCursor: '~/.cursor/mcp.json',
  mcpPathClaudeDesktop: '~/Library/Application Support/Claude/claude_desktop_config.json',
  mcpHintClaudeCodeCli: 'Línea de comandos: añade el servidor para todos tus proyectos',
  mcpDesktopPromptLabel: 'Instrucción para pegar en una IA',
  mcpDesktopPromptIntro:
    'Añade este servidor MCP a mi configuración de Claude Desktop, en el archivo {path}. Intégralo en la clave mcpServers existente (sin quitar mis otros servidores) y copia sus argumentos y su bloque env tal cual:',
  mcpAutoConfig: 'Tolvix configura por sí mismo los clientes de IA que reconoce en este ordenador.',
  mcpExtensionTitle: 'Extensión para Claude Desktop',
  mcpExtensionDesc: 'Añade Tolvix a Claude Desktop sin editar ningún archivo a mano.',
  mcpExtensionButton: 'Instalar la extensión',
  mcpExtensionOpened: 'Extensión abierta',
  mcpExtensionOpenedDetail: 'Termina la instalación en Claude Desktop.',
  mcpExtensionMissing: 'No se encuentra la extensión dentro de la aplicación.',
  mcpTabServer: 'Servidor',
  mcpTabScope: 'Alcance',
  mcpTabClients: 'Clientes',
  mcpAdvanced: 'Avanzado: puerto, token',
  mcpSensitive: 'Delicado',
  mcpStoppedHint:
    'Servidor detenido: ningún asistente puede acceder a tus sesiones. Actívalo para definir el alcance y conectar un cliente.',
  // Puts the current number of servers inside the link itself: 3 gives "Gestionar el alcance (3
  // servidores) →". The arrow belongs to the text, as in mcpAutonomyLink, so a caller that adds
  // its own would show two.
  mcpManageScopeLink: (servers) =>
    `Gestionar el alcance (${servers} ${servers > 1 ? 'servidores' : 'servidor'}) →`,
  mcpScopeWithoutAutonomy:
    'El asistente no abre sesiones por sí mismo: en estos servidores usa las que tú has abierto.',
  mcpAutonomyLink: 'Ajustar la autonomía →',
  mcpSectionExclusions: 'Servidores al alcance del asistente',
  mcpSectionManual: 'Conectar un cliente',
  mcpHelpEnable:
    'El servidor solo escucha en este ordenador (127.0.0.1) y solo responde a los programas que tienen su token.',
  mcpHelpAutonomy:
    'Con esta opción desactivada, el asistente solo usa las sesiones que tú has abierto. Al desactivarla se cierran las que abrió él mismo.',
  mcpHelpPort: 'Cámbialo si otro programa ya ocupa este puerto.',
  mcpHelpToken:
    'Cualquier programa que tenga este token puede usar el servidor. Si ha podido filtrarse, regenéralo: el anterior deja de funcionar al instante.',
  mcpHelpScope: 'El alcance es el conjunto de servidores que el asistente puede usar.',
  mcpHelpManual:
    'La versión de la App Store no puede modificar los archivos de otras aplicaciones: copia cada configuración en el archivo indicado.',
  mcpHelpManualAuto:
    'Claude Code, Cursor y Claude Desktop se configuran al iniciarse el servidor. Para otro cliente, copia una configuración en su archivo de ajustes.',
  mcpManualConfig: 'Para los demás, copia una de las configuraciones siguientes.',
  mcpOpenFolder: 'Abrir la carpeta',
  mcpCopyPath: 'Copiar la ruta',
  mcpPathCopied: 'Ruta copiada en el portapapeles',
  mcpPortRestart: 'Para cambiar el puerto hay que reiniciar el servidor.',
  mcpClientsRestart: 'Hay que reiniciar los clientes de IA para que detecten la configuración.',
  mcpSecurityWarning:
    'Cualquier programa local que tenga este token puede ejecutar comandos en tus servidores SSH y leer o escribir tus archivos. Activa MCP solo si confías en los programas de este ordenador.',
  mcpStartError: 'No se ha podido iniciar el servidor MCP',
  mcpStopError: 'No se ha podido detener el servidor MCP',
  mcpRegenError: 'No se ha podido regenerar el token',
};
