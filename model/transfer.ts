/**
 * Events and results of file transfers, tied together by transferId, which a start result returns
 * and the progress, completion and failure events repeat.
 */
export interface TransferProgressEvent {
  transferId: string;
  bytesTransferred: number;
  totalBytes: number;
  speed: number;
}

export interface TransferCompleteEvent {
  transferId: string;
  /** Entries of a folder that were left out. */
  skipped?: number;
}

export interface TransferFailedEvent {
  transferId: string;
  error: string;
  /**
   * Tells a cancelled transfer from a real error, as both use this event.
   */
  cancelled: boolean;
}

export interface TransferRef {
  transferId: string;
}

export interface DownloadStartResult {
  transferId: string;
  localPath: string;
  fileName: string;
  totalBytes: number;
}

export interface PathError {
  path: string;
  message: string;
}

export interface BulkDownloadResult {
  destDir: string;
  count: number;
  transfers: DownloadStartResult[];
  /**
   * Can be filled while transfers is too, so check both.
   */
  errors: PathError[];
  skipped: number;
}
