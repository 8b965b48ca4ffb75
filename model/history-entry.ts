/** The profile id that every connection without a saved profile carries. */
export const adHocProfileId = 'ad-hoc';

/** One attempt to connect. */
export interface HistoryEntry {
  id: string;
  profileId: string;
  profileName: string;
  type: string;
  host: string;
  username: string;
  port: number;
  success: boolean;
  /** Only when the attempt failed. */
  error?: string;
  timestamp: string;
}

export type HistoryEntryInput = Omit<HistoryEntry, 'id' | 'timestamp'>;
