import type { AppWindow } from './window.ts';

/** Given a window the dialog is modal to it; without one it stands free. */
export interface Dialogs {
  /** Answers the index of the chosen button; closing the box answers `cancelButton`. */
  showMessageBox(options: MessageBoxOptions, over?: AppWindow): Promise<number>;
  showOpenDialog(options: OpenDialogOptions, over?: AppWindow): Promise<OpenDialogAnswer>;
  showSaveDialog(options: SaveDialogOptions, over?: AppWindow): Promise<SaveDialogAnswer>;
  /** Closes all that are open or wait for their turn, as the user would by cancelling them. */
  cancelAll(): void;
}

export interface MessageBoxOptions {
  type?: 'none' | 'info' | 'question' | 'warning' | 'error' | undefined;
  title?: string | undefined;
  message: string;
  /** Smaller text under the message; line breaks are kept. */
  detail?: string | undefined;
  buttons: readonly string[];
  defaultButton?: number | undefined;
  cancelButton?: number | undefined;
}

export interface FileFilter {
  name: string;
  /** Without the dot; "*" stands for every file. */
  extensions: readonly string[];
}

interface PickerOptions {
  title?: string | undefined;
  /** A line of explanation above the files. */
  message?: string | undefined;
  buttonLabel?: string | undefined;
  /** Where to start: a folder, or a file to propose. */
  defaultPath?: string | undefined;
  filters?: readonly FileFilter[] | undefined;
}

export type OpenDialogProperty =
  'openFile' | 'openDirectory' | 'multiSelections' | 'showHiddenFiles' | 'createDirectory';

export interface OpenDialogOptions extends PickerOptions {
  /** Without "openFile" and "openDirectory" files are chosen. */
  properties?: readonly OpenDialogProperty[] | undefined;
}

export interface SaveDialogOptions extends PickerOptions {
  properties?: readonly ('showHiddenFiles' | 'createDirectory')[] | undefined;
}

export interface OpenDialogAnswer {
  canceled: boolean;
  filePaths: string[];
  /** Security-scoped bookmarks of the chosen paths, in the macOS store build only. */
  bookmarks?: string[];
}

export interface SaveDialogAnswer {
  canceled: boolean;
  /** Empty when cancelled. */
  filePath: string;
  bookmark?: string;
}
