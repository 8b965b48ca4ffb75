/*
 * Provides the Spanish labels, placeholders, test results and agent hints for the form that edits
 * a connection. Fixed labels are strings, while results that name an authentication method, a
 * connection type or an agent are built by functions. The VNC results say outright that the
 * password was not tested, unlike the SSH, RDP and FTP ones, which report accepted credentials.
 */
import type { ConnectionFormTexts } from '../fr/connection-form.ts';

export const connectionForm: ConnectionFormTexts = {
  connectionType: 'Tipo de conexión',
  serverPlaceholder: 'p. ej. Servidor web',
  host: 'Host',
  hostRequired: 'El host es obligatorio',
  hostPlaceholder: 'p. ej. 192.168.1.10 o servidor.ejemplo.es',
  username: 'Nombre de usuario',
  usernameRequired: 'El nombre de usuario es obligatorio',
  usernamePlaceholder: 'p. ej. root',
  usernamePlaceholderExample: 'administrador',
  usernameExample: 'p. ej. admin',
  domain: 'Dominio',
  domainPlaceholder: 'DOMINIO',
  domainExample: 'p. ej. CORP',
  password: 'Contraseña',
  authentication: 'Autenticación',
  authPassword: 'Contraseña',
  authPrivateKey: 'Clave privada',
  authAgent: 'Agente SSH',

  testConnection: 'Probar la conexión',
  testInProgress: 'Probando…',
  testSSHSuccess: 'Prueba de SSH correcta',
  testSSHSuccessDetail: 'El servidor responde y acepta la autenticación.',
  testRDPSuccess: 'Prueba de RDP correcta',
  testRDPSuccessDetail: 'El escritorio remoto responde y acepta tus credenciales.',
  testVNCSuccess: 'Prueba de VNC correcta',
  // Used when one method is known. The closing sentence matters: a successful VNC test must not be
  // read as proof that the password is right.
  testVNCMethod: (method) => `Método de autenticación: ${method}. No se ha probado la contraseña.`,
  // For a method still open at test time: the argument is printed as a ready-made list, and the
  // text says the choice is made on connecting.
  testVNCMethodUndecided: (methods) =>
    `Método de autenticación: ${methods}, que se concretará al conectar. No se ha probado la contraseña.`,
  // Tells the user that the app itself authenticates to the server, with the method in brackets as
  // a detail.
  testVNCBridged: (method) =>
    `Tolvix se autenticará por sí mismo en el servidor (${method}). No se ha probado la contraseña.`,
  testTelnetSuccess: 'Prueba de Telnet correcta',
  testTelnetSuccessDetail: 'El servidor Telnet responde y completa la negociación de opciones.',
  testFTPSuccess: 'Prueba de FTP correcta',
  testFTPSSuccess: 'Prueba de FTPS correcta',
  testFTPSuccessDetail: 'El servidor responde y acepta tus credenciales.',
  // The type is printed as passed, so give it a display name instead of an internal key.
  testUnsupportedForType: (type) => `Todavía no hay ninguna prueba para las conexiones de tipo ${type}.`,

  connexionGroupSshAuth: 'Autenticación SSH',
  connexionAgentDesc: 'El programa que guarda tus claves y firma las conexiones',
  connexionAgentAuto: (agent) => `Automático · ${agent}`,
  connexionAgentMacos: 'agente de macOS',
  connexionAgentSystem: 'agente del sistema',
  // Noun and participle change together: 1 gives "1 agente detectado", 2 gives "2 agentes
  // detectados". Zero would take the singular branch.
  connexionAgentDetected: (agents) =>
    agents > 1 ? `${agents} agentes detectados` : `${agents} agente detectado`,
  // Joins an agent to the host it applies to; both are inserted unchanged, with the agent first.
  connexionAgentFor: (agent, host) => `${agent} para ${host}`,
  connexionVncShortDesc:
    'Desactivado de forma predeterminada: el botón Pegar, o Cmd+V en un Mac, lo envía cuando quieras.',
  connexionVncDetailsText:
    'El texto del portapapeles local se envía al servidor al conectarte, al volver a la ventana y con cada clic en el escritorio remoto, sin necesidad de pegarlo. Si la conexión no está cifrada, como con la autenticación VNC clásica, viaja en texto sin cifrar.',
  connexionDetails: 'Detalles',
  connexionDetailsHide: 'Ocultar los detalles',
};
