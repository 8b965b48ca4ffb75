/*
 * Supplies the Spanish text for the remote file editor: status marks, save prompts, encoding
 * messages and cursor details.
 */
import type { EditorTexts } from '../fr/editor.ts';

export const editor: EditorTexts = {
  remoteEditorLoading: 'Cargando…',
  remoteEditorReadOnly: '[solo lectura]',
  remoteEditorModified: '● modificado',
  remoteEditorSaved: '✓ guardado',
  remoteEditorSaving: 'Guardando…',
  // Shows the shortcut for the platform, ⌘S on macOS and Ctrl+S elsewhere; the key binding itself
  // is not set here.
  remoteEditorSaveButton: (onMac) => `Guardar (${onMac ? '⌘S' : 'Ctrl+S'})`,
  remoteEditorBinaryFileError: 'No se puede leer este documento (archivo binario).',
  remoteEditorEncodingFallback:
    'Este archivo no es UTF-8 válido. Se lee y se guarda como Windows-1252: los bytes que no cambies quedan igual.',
  // Names the character, its line and the encoding, so the user can find what blocks saving.
  remoteEditorUnencodableChar: (character, line, encoding) =>
    `El carácter «${character}» de la línea ${line} no existe en ${encoding}. Cámbialo y vuelve a guardar.`,
  remoteEditorUnsavedTitle: 'Cambios sin guardar',
  remoteEditorUnsavedDesc: (file) => `¿Guardar los cambios de «${file}» antes de cerrar?`,
  remoteEditorDiscardChanges: 'No guardar',

  editorCursorPosition: (line, column) => `Línea ${line}, columna ${column}`,
  // One gives "1 línea", 12 gives "12 líneas".
  editorLineCount: (lines) => `${lines} línea${lines > 1 ? 's' : ''}`,
  editorPlainText: 'Texto',
};
