/*
 * Provides the Spanish texts for the keyboard shortcut list and its editor, plus the lookup that
 * turns key identifiers into readable names. Two module-level maps feed nomTouche, and
 * requiredKeys feeds the two messages about modifiers, so both describe the same requirement in
 * the same words. The platform is passed in as onMac on each call; nothing here detects it or
 * remembers it.
 */
import type { ShortcutsTexts } from '../fr/shortcuts.ts';

/**
 * Base names for every platform, keyed by the exact, case-sensitive identifier. Entries whose
 * value equals the key, such as Alt, change nothing in the result, because nomTouche falls back to
 * the key itself.
 */
const keyNames = new Map([
  ['Cmd', 'Comando'],
  ['Shift', 'Mayúsculas'],
  ['Alt', 'Alt'],
  ['Ctrl', 'Ctrl'],
  ['Tab', 'Tabulador'],
  ['Enter', 'Intro'],
  ['Backspace', 'Retroceso'],
  ['Delete', 'Suprimir'],
  ['Escape', 'Escape'],
  ['Space', 'Espacio'],
  ['ArrowUp', 'Flecha arriba'],
  ['ArrowDown', 'Flecha abajo'],
  ['ArrowLeft', 'Flecha izquierda'],
  ['ArrowRight', 'Flecha derecha'],
  ['+', 'Más'],
  [',', 'Coma'],
]);

/**
 * Holds just the names that differ on a Mac. A key absent here, such as Cmd, still resolves
 * through keyNames to "Comando".
 */
const macKeyNames = new Map([
  ['Alt', 'Opción'],
  ['Ctrl', 'Control'],
]);

/**
 * Returns a fragment that must fit after the verb "necesita" in both callers, so it has no
 * capitalised sentence start and no final stop. An omitted needsShift counts as false.
 */
const requiredKeys = (onMac: boolean, needsShift?: boolean) => {
  // The Mac answer comes first and ignores needsShift, since Cmd alone meets the requirement
  // there.
  if (onMac) return 'Cmd, sin Ctrl';
  return needsShift ? 'Ctrl y Shift' : 'la tecla Ctrl';
};

export const shortcuts: ShortcutsTexts = {
  shortcuts: 'Atajos de teclado',
  shortcutCatGeneral: 'General',
  shortcutCatTerminal: 'Terminal',
  shortcutCatNavigation: 'Navegación',

  shortcutNewConnection: 'Nueva conexión',
  shortcutNewConnectionDesc: 'Abrir la ventana de conexión',
  shortcutLocalTerminal: 'Terminal local',
  shortcutLocalTerminalDesc: 'Abrir un terminal en este ordenador',
  shortcutCloseTab: 'Cerrar pestaña',
  shortcutCloseTabDesc: 'Cerrar la pestaña activa',
  shortcutSettings: 'Ajustes',
  shortcutSettingsDesc: 'Abrir los ajustes',
  shortcutQuickConnect: 'Conexión rápida',
  shortcutQuickConnectDesc: 'Buscar un perfil y conectarse',
  shortcutSearchHistory: 'Búsqueda en el historial',
  shortcutSearchHistoryDesc: 'Encontrar una conexión anterior',

  shortcutSplitH: 'División horizontal',
  shortcutSplitHDesc: 'Abrir un panel junto al terminal',
  shortcutSplitV: 'División vertical',
  shortcutSplitVDesc: 'Abrir un panel debajo del terminal',
  shortcutSFTPDesc: 'Mostrar u ocultar el panel SFTP',
  shortcutSnippets: 'Comandos rápidos',
  shortcutSnippetsDesc: 'Mostrar u ocultar los comandos rápidos',
  shortcutBroadcast: 'Difusión',
  shortcutBroadcastDesc: 'Enviar un comando a todas las sesiones SSH',
  shortcutClearTerminal: 'Limpiar el terminal',
  shortcutClearTerminalDesc: 'Borrar el contenido del terminal activo',

  shortcutNextTab: 'Pestaña siguiente',
  shortcutNextTabDesc: 'Ir a la pestaña siguiente',
  shortcutPrevTab: 'Pestaña anterior',
  shortcutPrevTabDesc: 'Ir a la pestaña anterior',
  shortcutSidebar: 'Barra lateral',
  shortcutSidebarDesc: 'Mostrar u ocultar la barra lateral',
  shortcutFocusTabs: 'Ir a la barra de pestañas',
  shortcutFocusTabsDesc: 'Recorrer las pestañas con el teclado',

  shortcutUnassigned: 'Sin asignar',
  shortcutsEditHint:
    'Haz clic en una tecla para cambiarla y pulsa la nueva combinación. Para cancelar, pulsa Esc.',
  shortcutsEditElsewhere: 'Los atajos se cambian en Ajustes › Atajos.',
  shortcutsChange: 'Cambiar este atajo',
  shortcutsPressKeys: 'Pulsa…',
  shortcutsReset: 'Restablecer todo',
  shortcutsResetOne: 'Volver al atajo predeterminado',
  shortcutsFixedByMenu: (onMac) => (onMac ? 'fijado por el menú de macOS' : 'fijado por el menú'),
  shortcutsConflict: (action) => `Esa combinación ya la usa «${action}».`,
  // Builds the shared start once, then adds the explanation for the case. With onMac false and
  // needsShift true it reads "Esta acción necesita Ctrl y Shift: Ctrl por sí solo se reserva para
  // el terminal." Without needsShift there is nothing to explain, so just a full stop follows.
  shortcutsNeedsAppModifier: (onMac, needsShift) => {
    const start = `Esta acción necesita ${requiredKeys(onMac, needsShift)}`;
    if (onMac) return `${start}: en macOS, Ctrl se reserva para el terminal.`;
    return needsShift ? `${start}: Ctrl por sí solo se reserva para el terminal.` : `${start}.`;
  },
  shortcutsKeyIgnored: (onMac, needsShift) =>
    `Esta combinación no hace nada: la acción necesita ${requiredKeys(onMac, needsShift)}. Elige otra.`,

  // The parentheses matter: without them, a Mac key absent from macKeyNames would return undefined
  // instead of trying keyNames. On a Mac, Alt gives "Opción" and Shift falls through to
  // "Mayúsculas"; a key in neither map, such as K, comes back as it is.
  nomTouche: (key, onMac) => (onMac ? macKeyNames.get(key) : undefined) ?? keyNames.get(key) ?? key,
};
