/** One entry of a remote or local folder. */
export interface FileEntry {
  name: string;
  path: string;
  size: number;
  isDirectory: boolean;
  isSymbolicLink: boolean;
  /**
   * Either true or left out, never false.
   */
  isSpecial?: true;
  symlinkTarget?: string;
  permissions: string;
  permissionsOctal: string;
  owner: string;
  group: string;
  modifiedAt: string;
  accessedAt: string;
}

/**
 * Carries less than a folder entry: no dates, owner, permissions or link target.
 */
export interface SearchHit {
  path: string;
  name: string;
  size: number;
  isDirectory: boolean;
}

export type TextEncoding = 'utf-8' | 'windows-1252';
