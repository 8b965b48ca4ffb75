/**
 * Describes cloud synchronisation for its callers: the account's availability, the current state
 * with the keys that are too large, and the counts of one run.
 */
export type CloudAccountStatus =
  'available' | 'noAccount' | 'restricted' | 'temporarilyUnavailable' | 'unknown' | 'couldNotDetermine';

export interface CloudSyncStatus {
  supported: boolean;
  enabled: boolean;
  account: CloudAccountStatus;
  syncing: boolean;
  lastSyncAt?: string;
  lastError?: string;
  oversizedKeys: { profileId: string; name: string }[];
}

export interface CloudSyncResult {
  success: boolean;
  pulled: number;
  pushed: number;
  removed: number;
  error?: string;
}
