/**
 * Requests on local files, each naming its target by path; listing and deleting extend the plain
 * path request.
 */
export interface LocalPathRequest {
  path: string;
}

export interface LocalListRequest extends LocalPathRequest {
  showHidden?: boolean;
}

export interface LocalRenameRequest {
  oldPath: string;
  newPath: string;
}

export interface LocalDeleteRequest extends LocalPathRequest {
  isDirectory: boolean;
}
