/*
 * Holds the Spanish text for the app lock, quitting, crashes, panel failures, notifications and
 * assistant activity. Most entries are constants; the functions insert a session, panel or error,
 * or choose singular or plural from a count. Nothing is stored between calls, and showing the text
 * or acting on the answer is left to the caller.
 */
import type { AppTexts } from '../fr/app.ts';

export const app: AppTexts = {
  appLockScreenTitle: 'Aplicación bloqueada',
  appLockPasswordPlaceholder: 'Contraseña maestra',
  ariaLabelMasterPassword: 'Contraseña maestra',
  ariaLabelConfirmPassword: 'Confirmar la contraseña',
  appLockUnlock: 'Desbloquear',
  appLockVerifying: 'Comprobando…',
  appLockWrongPassword: 'Contraseña incorrecta',
  appLockCommError: 'Error de comunicación',
  appLockLockNow: 'Bloquear ahora',
  appLockAutoTimeout: 'Bloquear tras un tiempo de inactividad (minutos, 0 = desactivado)',
  appLockTimeoutRefused:
    'El tiempo no se ha guardado y se mantiene el valor anterior. Escribe un número entero de minutos que no supere un día.',
  appLockDisconnectOnLock: 'Desconectar las sesiones al bloquear',
  appLockDisconnectOnLockHelp:
    'Al bloquear se oculta la interfaz. Activa esta opción para desconectar también las sesiones SSH, RDP, VNC y Telnet y la consola serie.',

  appShellConnectedViaUrl: 'Conexión establecida desde un enlace ssh://',
  appShellDisconnected: (session) => `${session}: sesión desconectada`,
  appShellMcpSessionOpened: (session) => `Sesión abierta por el asistente: ${session}`,
  appShellMcpSessionClosed: (session) => `Sesión cerrada por el asistente: ${session}`,
  // Arguments arrive as path, chunks, kilobytes, but the sentence prints the size before the
  // chunks. With 3 chunks and 90 kilobytes it ends in "(90 KB en 3 bloques)". The size is not
  // rounded here.
  appShellMcpFileWritten: (path, chunks, kilobytes) =>
    `El asistente ha escrito ${path} (${kilobytes} KB en ${chunks} bloque${chunks > 1 ? 's' : ''})`,
  appShellMcpActivity: (activity) => `Asistente: ${activity}`,
  appStorePage: 'App Store',

  quitTitle: 'Sesiones activas',
  // Noun and adjective must agree, so both change together: 1 gives "1 sesión activa", 2 gives "2
  // sesiones activas".
  quitMessage: (sessions) => (sessions > 1 ? `${sessions} sesiones activas` : `${sessions} sesión activa`),
  quitDetail: 'Si sales, se cerrarán todas las sesiones SSH, RDP y de terminal.',
  quitButton: 'Salir',

  crashTitle: 'Tolvix ha tenido un problema',
  crashMessage: 'Hay que recargar la ventana. Se cerrarán las sesiones activas.',
  crashReloadButton: 'Recargar',

  // The argument is the subject of the sentence. The fallback label below is capitalised to fit
  // this slot and gives "Este panel ha dejado de funcionar".
  errorBoundaryTitle: (panel) => `${panel} ha dejado de funcionar`,
  errorBoundaryDefaultLabel: 'Este panel',
  errorBoundaryDesc: 'El resto de Tolvix sigue funcionando. Recarga el panel para volver a intentarlo.',
  errorBoundaryReload: 'Recargar el panel',

  notifSessionDisconnected: 'Sesión desconectada',
  notifTransferComplete: 'Transferencia completada',
  notifVncConnectionError: (error) => `Error de conexión VNC: ${error}`,
  toastConnectedTo: (name) => `Conectado a ${name}`,
  toastConnectionFailedTo: (name) => `No se ha podido conectar a ${name}`,
  toastRdpConnectionFailedTo: (name) => `No se ha podido conectar a ${name} por RDP`,
  // The auxiliary verb changes with the count as well as the noun, "han" against "ha", so each
  // branch carries a full sentence.
  toastRestoreFailedCount: (sessions) =>
    sessions > 1
      ? `No se han podido restaurar ${sessions} sesiones`
      : `No se ha podido restaurar ${sessions} sesión`,
};
