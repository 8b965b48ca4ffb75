export interface FileFilter {
  name: string;
  /** Without the dot; "*" stands for every file. */
  extensions: string[];
}

export type OpenDialogProperty =
  'openFile' | 'openDirectory' | 'multiSelections' | 'showHiddenFiles' | 'createDirectory';

export interface OpenDialogOptions {
  title?: string | undefined;
  message?: string | undefined;
  buttonLabel?: string | undefined;
  defaultPath?: string | undefined;
  filters?: FileFilter[] | undefined;
  properties?: OpenDialogProperty[] | undefined;
}

export type SaveDialogOptions = Omit<OpenDialogOptions, 'properties'>;

export interface OpenDialogResult {
  /** False when the user cancelled. */
  success: boolean;
  data: string[];
  /** Only where the system's sandbox asks for them. */
  bookmarks?: string[];
  error?: string;
}

export interface SaveDialogResult {
  /** False when the user cancelled. */
  success: boolean;
  data?: string | undefined;
  error?: string;
}

export interface ConfirmRequest {
  /** The first line is the question, the rest its detail. */
  texte: string;
  bouton?: string | undefined;
  /** Makes the cancel button the default one. */
  destructif?: boolean | undefined;
}

export const confirmLimits = { texte: 4_000, bouton: 80 } as const;
