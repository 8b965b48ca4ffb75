import type { Unsubscribe } from './events.ts';

/**
 * The page's end of the way to the main process. Values arrive as they were sent: keys without a value,
 * null, NaN and byte arrays included.
 */
export interface PagePort {
  /** Fails with the message of the error that the handler raised. */
  invoke(channel: string, ...details: unknown[]): Promise<unknown>;
  send(channel: string, ...details: unknown[]): void;
  on(channel: string, listener: (...details: unknown[]) => void): Unsubscribe;
  /** The local path of a file that was dropped or chosen; empty where no file on disk stands behind it. */
  pathForFile(file: unknown): string;
}
