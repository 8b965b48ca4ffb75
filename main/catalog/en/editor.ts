/*
 * Supplies the English wording for a remote text editor: save state, encoding trouble, closing
 * with unsaved changes, and cursor position. Messages without a value are plain strings, the
 * others functions.
 */
import type { EditorTexts } from '../fr/editor.ts';

export const editor: EditorTexts = {
  remoteEditorLoading: 'Loading...',
  remoteEditorReadOnly: '[read-only]',
  remoteEditorModified: '● modified',
  remoteEditorSaved: '✓ saved',
  remoteEditorSaving: 'Saving...',
  // The flag changes only the shortcut shown, "⌘S" or "Ctrl+S"; no key is bound here.
  remoteEditorSaveButton: (onMac) => `Save (${onMac ? '⌘S' : 'Ctrl+S'})`,
  remoteEditorBinaryFileError: 'Unable to read this document (binary file).',
  remoteEditorEncodingFallback:
    'This file is not valid UTF-8. It is read and saved as Windows-1252: bytes you do not change stay the same.',
  remoteEditorUnencodableChar: (character, line, encoding) =>
    `The character "${character}" on line ${line} does not exist in ${encoding}. Replace it, then save again.`,
  remoteEditorUnsavedTitle: 'Unsaved changes',
  remoteEditorUnsavedDesc: (file) => `Save the changes to "${file}" before closing?`,
  remoteEditorDiscardChanges: "Don't Save",

  editorCursorPosition: (line, column) => `Ln ${line}, Col ${column}`,
  // The s appears from two lines up: 1 gives "1 line", 2 gives "2 lines".
  editorLineCount: (lines) => `${lines} line${lines > 1 ? 's' : ''}`,
  editorPlainText: 'Text',
};
