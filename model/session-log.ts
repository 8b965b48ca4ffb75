/**
 * Requests and results for recording a session to a file and for listing and deleting the recorded
 * logs.
 */
export interface SessionLogStartRequest {
  sessionId: string;
  filePath?: string;
  withTimestamps?: boolean;
  cols?: number;
}

/**
 * Test success first: filePath exists only on the true branch and error only on the false one.
 */
export type SessionLogStartResult = { success: true; filePath: string } | { success: false; error: string };

export type SessionLogStopResult =
  { success: true; filePath: string; bytesWritten: number } | { success: false };

export interface SessionLogStatus {
  active: boolean;
  filePath?: string;
  bytesWritten?: number;
  startedAt?: string;
}

export interface SessionLogEntry {
  name: string;
  path: string;
  size: number;
  createdAt: string;
}

export interface SessionLogDeleteResult {
  deleted: number;
  errors: string[];
}
