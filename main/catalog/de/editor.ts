/*
 * Holds the German texts of the remote file editor: load and save states, encoding notices, the
 * question about unsaved changes and the status bar figures.
 */
import type { EditorTexts } from '../fr/editor.ts';

export const editor: EditorTexts = {
  remoteEditorLoading: 'Wird geladen…',
  remoteEditorReadOnly: '[schreibgeschützt]',
  remoteEditorModified: '● geändert',
  remoteEditorSaved: '✓ gespeichert',
  remoteEditorSaving: 'Wird gespeichert…',
  // The shortcut follows the platform flag: true gives "Speichern (⌘S)", false gives "Speichern
  // (Ctrl+S)".
  remoteEditorSaveButton: (onMac) => `Speichern (${onMac ? '⌘S' : 'Ctrl+S'})`,
  remoteEditorBinaryFileError: 'Dieses Dokument lässt sich nicht lesen (Binärdatei).',
  remoteEditorEncodingFallback:
    'Diese Datei ist kein gültiges UTF-8. Sie wird als Windows-1252 gelesen und gespeichert: Bytes, die Sie nicht ändern, bleiben gleich.',
  // Names the character and its line so the user can find what blocks saving in the given
  // encoding.
  remoteEditorUnencodableChar: (character, line, encoding) =>
    `Das Zeichen „${character}“ in Zeile ${line} gibt es in ${encoding} nicht. Ersetzen Sie es und speichern Sie erneut.`,
  remoteEditorUnsavedTitle: 'Nicht gespeicherte Änderungen',
  remoteEditorUnsavedDesc: (file) => `Änderungen an „${file}“ vor dem Schließen speichern?`,
  remoteEditorDiscardChanges: 'Nicht speichern',

  editorCursorPosition: (line, column) => `Zeile ${line}, Spalte ${column}`,
  // Only the plural ending varies: 1 gives "1 Zeile", 5 gives "5 Zeilen".
  editorLineCount: (lines) => `${lines} Zeile${lines > 1 ? 'n' : ''}`,
  editorPlainText: 'Text',
};
