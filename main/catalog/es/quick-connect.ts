/*
 * Covers, in Spanish, the quick connection box, connection results, the connection history and the
 * steps for opening a terminal on this Mac over SSH. Functions insert the target, the profile name
 * or an elapsed time, and fixed strings do the rest.
 */
import type { QuickConnectTexts } from '../fr/quick-connect.ts';

export const quickConnect: QuickConnectTexts = {
  quickConnectSearch: 'Busca un perfil o escribe usuario@host:puerto…',
  // Shows the target as passed, for example "Conectar a ana@host:22"; nothing is parsed or
  // shortened here.
  quickConnectTo: (target) => `Conectar a ${target}`,
  quickConnectSSHAgent: 'SSH con agente',
  quickConnectNavigate: 'Navegar',
  quickConnectConnect: 'Conectar',

  connected: 'Conectado',
  connectedToProfile: (profile) => `Conectado a ${profile}`,
  connectionFailed: 'No se ha podido conectar',
  connectionFailedToProfile: (profile) => `No se ha podido conectar a ${profile}`,
  disconnect: 'Desconectar',
  disconnectError: 'Error al desconectar',

  historySearchPlaceholder: 'Buscar en el historial de conexiones…',
  historySearchEmpty: 'No hay conexiones en el historial',
  historySearchNoProfile: 'Perfil no encontrado (¿eliminado?)',
  historyJustNow: 'ahora mismo',
  // Only attaches the unit, so the caller picks the entry and does the division: 90 minutes shown
  // as hours needs a whole number passed to historyHours. The abbreviations "min", "h" and "d"
  // need no plural form.
  historyMinutes: (minutes) => `${minutes} min`,
  historyHours: (hours) => `${hours} h`,
  historyDays: (days) => `${days} d`,
  historyClear: 'Borrar el historial',
  historyClearConfirm: '¿Borrar todo el historial de conexiones?',

  thisMacTerminal: 'Terminal en este Mac',
  thisMacIntro:
    'La versión de la App Store no tiene permiso para iniciar un shell, pero puede conectarse a este Mac por SSH, como a un servidor.',
  thisMacStep1: 'En Ajustes del Sistema › General › Compartir, activa «Sesión remota».',
  thisMacOpenSharing: 'Abrir los ajustes de Compartir',
  thisMacStep2: 'Conéctate con tu cuenta de este Mac. Se te pedirá su contraseña.',
  thisMacUsername: 'Nombre de usuario en este Mac',
  thisMacConnect: 'Conectar',
  thisMacProfileName: 'Este Mac',
  thisMacSharingError: 'No se han podido abrir los ajustes de Compartir',
};
