/*
 * Spanish sentences for serial consoles, local terminals, session logs and Telnet; all are fixed
 * strings except the Linux permission error, which names the device.
 */
import type { ErrorsTerminalsTexts } from '../fr/errors-terminals.ts';

export const errorsTerminals: ErrorsTerminalsTexts = {
  errSerialInvalidDevice: 'Dispositivo serie no válido',
  errSerialInvalidSession: 'Sesión no válida',
  errSerialUnavailable: 'Consola serie no disponible en este ordenador',
  // The group that owns serial ports varies by distribution, so both names are given. Logging out
  // is part of the remedy because Linux reads group membership at login.
  errSerialPermissionLinux: (path) =>
    `Acceso denegado a ${path}. Añade tu cuenta al grupo del puerto («dialout» en Debian, Ubuntu y Fedora, «uucp» en Arch), cierra la sesión del sistema y vuelve a entrar.`,
  errLocalTerminalUnavailable: 'Terminal local no disponible (Mac App Store)',
  errLogFileNotFound: 'Archivo de registro no encontrado',
  errSessionLogAlreadyActive: 'Ya se está guardando un registro de esta sesión',
  errTelnetTimeout: 'Tiempo de espera agotado: el servidor Telnet no responde',
  errTerminalNotAvailableMas: 'El terminal local no está disponible en la versión de la Mac App Store',
  errTelnetConnRefused: 'Conexión rechazada (puerto Telnet cerrado o servidor inaccesible)',
  errTelnetGeneric: 'Error de conexión Telnet',
};
