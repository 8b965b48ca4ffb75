/**
 * Supplies the French labels, states and errors of the remote file editor, with functions where a
 * file name, position, count or platform changes the text. No entry keeps state or depends on
 * another.
 */
export const editor = {
  remoteEditorLoading: 'Chargement…',
  remoteEditorReadOnly: '[lecture seule]',
  remoteEditorModified: '● modifié',
  remoteEditorSaved: '✓ enregistré',
  remoteEditorSaving: 'Enregistrement…',
  // The caller says which platform it is; nothing is detected here.
  remoteEditorSaveButton: (onMac: boolean) => `Enregistrer (${onMac ? '⌘S' : 'Ctrl+S'})`,
  remoteEditorBinaryFileError: 'Impossible de lire ce document (fichier binaire).',
  remoteEditorEncodingFallback:
    "Ce fichier n'est pas en UTF-8 valide. Il est lu et enregistré en Windows-1252 : les octets que vous ne modifiez pas restent les mêmes.",
  // The line number is shown as received, so it must already count the way the user sees it.
  remoteEditorUnencodableChar: (character: string, line: number, encoding: string) =>
    `Le caractère « ${character} », ligne ${line}, n'existe pas en ${encoding}. Remplacez-le, puis enregistrez à nouveau.`,
  remoteEditorUnsavedTitle: 'Modifications non enregistrées',
  remoteEditorUnsavedDesc: (file: string) => `Enregistrer les modifications de « ${file} » avant de fermer ?`,
  remoteEditorDiscardChanges: 'Ne pas enregistrer',

  editorCursorPosition: (line: number, column: number) => `Ligne ${line}, colonne ${column}`,
  // French keeps the singular for zero: 0 gives « 0 ligne », 1 gives « 1 ligne », 2 gives « 2
  // lignes ».
  editorLineCount: (lines: number) => `${lines} ligne${lines > 1 ? 's' : ''}`,
  editorPlainText: 'Texte',
};
export type EditorTexts = typeof editor;
