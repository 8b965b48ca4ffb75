/*
 * Spanish sentences for file browsing and transfers over SFTP, FTP and FTPS. Most are fixed; a few
 * insert a session identifier or a path. The 10 MB ceiling is written out as text in two of them,
 * so both must be edited if the limit they describe changes.
 */
import type { ErrorsFilesTexts } from '../fr/errors-files.ts';

export const errorsFiles: ErrorsFilesTexts = {
  errPathMissing: 'Falta la ruta',
  errResumeNothingToSend:
    'No hay nada que subir: el archivo remoto ya es tan grande como el local. Inicia la transferencia de nuevo en lugar de reanudarla.',
  errFileTooLarge: 'Archivo demasiado grande (> 10 MB): usa la transferencia SFTP',
  // The identifier sits in mid-sentence because advice follows it; the message for a missing FTP
  // session has no such advice.
  errCannotGetSFTPChannel: (sessionId) =>
    `El canal SFTP de la sesión ${sessionId} se ha cerrado. Vuelve a intentarlo.`,
  errFTPSessionNotFound: (sessionId) => `Sesión FTP ${sessionId} no encontrada`,
  errFileNotFound: (path) => `Archivo no encontrado: ${path}`,
  errSftpChannelLost: 'Se ha perdido la conexión SFTP antes de terminar la operación',
  errSftpSubsystemMissing:
    'Este servidor no ofrece SFTP: el terminal funciona, pero el explorador de archivos no.',
  errFtpsIdentityRejected:
    'Conexión FTPS interrumpida: no se ha confirmado la identidad del servidor. No se ha enviado ninguna credencial.',
  errFtpsDataIdentity:
    'Transferencia interrumpida: la conexión de datos FTPS no presenta el certificado del servidor.',
  errSftpSpecialFile: 'No hay nada que descargar: es un socket, una tubería o un dispositivo, no un archivo.',
  errPathNullByte: 'La ruta no puede contener caracteres nulos',
  errPathTraversal: 'La ruta no puede salir de la carpeta permitida',
  errSftpContentTooLarge: 'Contenido demasiado grande (máx. 10 MB)',
};
