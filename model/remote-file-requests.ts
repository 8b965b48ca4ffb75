/*
 * Requests about files on a remote host, built up by extension: SessionRef names the session,
 * RemotePathRequest adds one path, and single-path operations extend that. Renaming, bulk work and
 * searching start from SessionRef because they carry two paths, a list or a base path instead.
 * BookmarkRequest goes by profile, so it needs no session.
 */
import type { TextEncoding } from './file-entry.ts';

export interface SessionRef {
  sessionId: string;
}

export interface RemotePathRequest extends SessionRef {
  remotePath: string;
}

export interface RemoteListRequest extends RemotePathRequest {
  showHidden?: boolean;
}

export interface DownloadRequest extends RemotePathRequest {
  localPath?: string;
}

export interface UploadRequest extends RemotePathRequest {
  localPath: string;
}

export interface DownloadToRequest extends RemotePathRequest {
  localPath: string;
  isDirectory?: boolean;
}

export interface RemoteRenameRequest extends SessionRef {
  oldPath: string;
  newPath: string;
}

export interface RemoteDeleteRequest extends RemotePathRequest {
  /**
   * Required here, while DownloadToRequest may leave it out.
   */
  isDirectory: boolean;
}

export interface RemoteChmodRequest extends RemotePathRequest {
  mode: string;
}

export interface WriteFileRequest extends RemotePathRequest {
  content: string;
  encoding?: TextEncoding;
}

export interface BulkDeleteRequest extends SessionRef {
  paths: { path: string; isDirectory: boolean }[];
}

export interface BulkDownloadRequest extends SessionRef {
  remotePaths: string[];
}

export interface RemoteSearchRequest extends SessionRef {
  basePath: string;
  pattern: string;
  maxDepth?: number;
  requestId: string;
}

export interface ResumeUploadRequest extends UploadRequest {
  transferId: string;
}

/**
 * Takes both paths and transferId from the upload shapes, so a field added to UploadRequest
 * appears here too.
 */
export interface ResumeDownloadRequest extends ResumeUploadRequest {
  offset: number;
}

export interface BookmarkRequest {
  profileId: string;
  path: string;
}
