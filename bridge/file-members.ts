/*
 * Describes the page's file operations on remote sessions and on the local disk, and the opening
 * and closing of FTP sessions. No member takes more than one argument, so nothing needs packing
 * and each record crosses as the page built it. Requests answer through their promise, while the
 * course of transfers arrives through three events. Those are unkeyed: each subscriber hears about
 * all transfers and has to pick out its own.
 */
import type { FileEntry, SearchHit, TextEncoding } from '../model/file-entry.ts';
import type {
  LocalDeleteRequest,
  LocalListRequest,
  LocalPathRequest,
  LocalRenameRequest,
} from '../model/local-file-requests.ts';
import type {
  BookmarkRequest,
  BulkDeleteRequest,
  BulkDownloadRequest,
  DownloadRequest,
  DownloadToRequest,
  RemoteChmodRequest,
  RemoteDeleteRequest,
  RemoteListRequest,
  RemotePathRequest,
  RemoteRenameRequest,
  RemoteSearchRequest,
  ResumeDownloadRequest,
  ResumeUploadRequest,
  SessionRef,
  UploadRequest,
  WriteFileRequest,
} from '../model/remote-file-requests.ts';
import type { BulkDownloadResult, DownloadStartResult, TransferRef } from '../model/transfer.ts';
import { request, subscription } from './members.ts';

/** Serves SFTP and FTP sessions alike. */
export const sftp = {
  home: request<[SessionRef], string>(),
  list: request<[RemoteListRequest], FileEntry[]>(),
  download: request<[DownloadRequest], DownloadStartResult>(),
  upload: request<[UploadRequest], TransferRef>(),
  downloadTo: request<[DownloadToRequest], TransferRef>(),
  mkdir: request<[RemotePathRequest]>(),
  rename: request<[RemoteRenameRequest]>(),
  delete: request<[RemoteDeleteRequest]>(),
  chmod: request<[RemoteChmodRequest]>(),
  stat: request<[RemotePathRequest], FileEntry>(),
  readFile: request<[RemotePathRequest], string, { encoding?: TextEncoding }>(),
  writeFile: request<[WriteFileRequest]>(),
  bulkDelete: request<[BulkDeleteRequest]>(),
  bulkDownload: request<[BulkDownloadRequest], BulkDownloadResult>(),
  search: request<[RemoteSearchRequest], SearchHit[]>(),
  searchCancel: request<[{ requestId: string }]>(),
  resumeDownload: request<[ResumeDownloadRequest], TransferRef>(),
  resumeUpload: request<[ResumeUploadRequest], TransferRef>(),
  cancelTransfer: request<[TransferRef]>(),
  bookmarksGet: request<[{ profileId: string }], string[]>(),
  bookmarksAdd: request<[BookmarkRequest], string[]>(),
  bookmarksRemove: request<[BookmarkRequest], string[]>(),
  onTransferProgress: subscription('transferProgress'),
  onTransferComplete: subscription('transferComplete'),
  onTransferFailed: subscription('transferFailed'),
};

/**
 * `connect` takes a record and answers a `sessionId`; `disconnect` wants that id back as a bare
 * string, not wrapped in a record.
 */
export const ftp = {
  connect: request<[{ profileId: string }], { sessionId: string }>(),
  disconnect: request<[sessionId: string]>(),
};

/**
 * Shares several names with `sftp` but has no session: `home` takes no argument here, while
 * `sftp.home` needs a `SessionRef`.
 */
export const localfs = {
  home: request<[], string>(),
  list: request<[LocalListRequest], FileEntry[]>(),
  mkdir: request<[LocalPathRequest]>(),
  rename: request<[LocalRenameRequest]>(),
  delete: request<[LocalDeleteRequest]>(),
  pickRoot: request<[], string>(),
};
