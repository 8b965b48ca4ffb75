import type { FileFilter, MessageBoxOptions } from './dialogs.ts';
import type { MenuRole } from './menus.ts';

/** What the drivers and the drawn parts say to each other over a `DrawnLine`. */

/** To the page "set-menus" (menus) and "show-menu-bar" (boolean); from it "menu-chosen" (id). */
export type DrawnMenuItem = DrawnMenuCommand | DrawnSubmenu | { type: 'separator' };

export interface DrawnMenuCommand {
  type: 'command';
  id: number;
  label: string;
  enabled: boolean;
  shortcut?: { chord: Chord; text: string };
  role?: MenuRole;
}

/** A key with exactly these modifiers. */
export interface Chord {
  /** As the page's key events name it, letters in upper case. */
  key: string;
  ctrl: boolean;
  meta: boolean;
  alt: boolean;
  shift: boolean;
}

export interface DrawnSubmenu {
  type: 'submenu';
  label: string;
  items: DrawnMenuItem[];
}

/** To the page "ask"; answers the index of the chosen button. "cancel-dialogs" ends all of them, and pickers too. */
export interface DrawnMessageBox extends MessageBoxOptions {
  cancelButton: number;
}

/** To the page "pick"; answers the chosen paths, or nothing when cancelled. */
export interface DrawnPicker {
  picks: 'files' | 'folder' | 'new-file';
  title: string;
  message?: string | undefined;
  buttonLabel: string;
  many: boolean;
  showHidden: boolean;
  canCreateFolder: boolean;
  filters: readonly FileFilter[];
  folder: string;
  /** The name of the file to propose; may be empty. */
  name: string;
  places: Place[];
  language: string;
  words: PickerWords;
}

export interface Place {
  label: string;
  path: string;
}

/** From the page "read-folder" (base, path), "look-at" (base, path), "describe" (folder, names), "create-folder" (folder, name). */
export interface FolderListing {
  path: string;
  /** Nothing at the top. */
  parent?: string | undefined;
  separator: string;
  /** Names joined by "/", which none can hold: a large folder crosses several times faster than as a list. */
  folders: string;
  files: string;
  /** Why the folder can't be read, for the user. */
  problem?: string | undefined;
}

export interface FoundPath {
  path: string;
  is: 'folder' | 'file' | 'nothing';
  /** Whether a file could be created there. */
  hasFolder: boolean;
}

export interface FileDetails {
  size: number;
  /** Milliseconds since the epoch. */
  modified: number;
}

export type CreatedFolder = { path: string } | { problem: string };

export interface PickerWords {
  cancel: string;
  places: string;
  path: string;
  parentFolder: string;
  files: string;
  name: string;
  size: string;
  modified: string;
  fileType: string;
  hiddenFiles: string;
  newFolder: string;
  newFolderName: string;
  create: string;
  emptyFolder: string;
  nothingFits: string;
  loading: string;
  replace: string;
  replaceTitle: string;
  /** "%" stands for the name. */
  replaceQuestion: string;
  notFound: string;
  notAFolder: string;
  missingFolder: string;
}
