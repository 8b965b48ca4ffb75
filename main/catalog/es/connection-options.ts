/*
 * Gathers the Spanish text for a connection's secondary settings: file protocol, folder, tags,
 * colours, startup command and remote tunnels. There are no functions here, so no entry depends on
 * a count or a name. The protocol hints carry meaning beyond style: they mark SFTP and FTPS as
 * encrypted and warn that plain FTP sends credentials and files in clear.
 */
import type { ConnectionOptionsTexts } from '../fr/connection-options.ts';

/**
 * The type annotation lets the compiler compare these keys with the shared type, so rename a key
 * there and here together.
 */
export const connectionOptions: ConnectionOptionsTexts = {
  newConnection: 'Nueva conexión',
  newConnectionShort: 'Nueva conexión…',
  editConnection: 'Editar la conexión',

  fileProtocolLabel: 'Protocolo',
  fileProtocolSftpHint: 'SFTP: transferencia de archivos por SSH (cifrada, recomendada).',
  fileProtocolFtpsHint: 'FTPS: FTP sobre TLS (conexión cifrada).',
  fileProtocolFtpWarning:
    'FTP simple: las credenciales y los archivos se envían SIN CIFRAR. Evítalo salvo en una red de confianza.',

  folder: 'Carpeta',
  groupNone: 'Sin carpeta',
  groupNew: 'Nueva carpeta…',
  groupNamePlaceholder: 'Nombre de la carpeta',
  tags: 'Etiquetas',
  tagsPlaceholder: 'Añadir una etiqueta…',

  couleurRouge: 'Rojo',
  couleurOrange: 'Naranja',
  couleurJaune: 'Amarillo',
  couleurVert: 'Verde',
  couleurCyan: 'Cian',
  couleurBleu: 'Azul',
  couleurViolet: 'Morado',
  couleurRose: 'Rosa',

  searchAccount: 'Buscar una cuenta…',
  savePassword: 'Guardar la contraseña (de forma segura)',

  advancedOptions: 'Opciones avanzadas',
  startupCommandLabel: 'Comando de inicio',
  startupCommandPlaceholder: 'p. ej. tmux attach',
  startupCommandHint: 'Se ejecuta en el terminal en cuanto se abre la sesión.',
  remoteTunnels: 'Túneles remotos',
  remoteTunnelAdd: '+ Añadir',
  remoteTunnelNone: 'No hay túneles remotos',
  remoteHostPlaceholder: 'host remoto',
  remotePortPlaceholder: 'puerto remoto',
};
