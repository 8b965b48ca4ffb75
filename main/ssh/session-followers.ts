/** Services that live beside SSH sessions and follow what happens to them. */
export interface SessionFollowers {
  sftp?: {
    /** Ends the file channel of a session. `abandon`: its transfers won't be taken up again. */
    disconnect(sessionId: string, options?: { abandon?: boolean }): unknown;
  };
  sessionLog?: {
    isActive(sessionId: string): boolean;
    write(sessionId: string, output: Uint8Array): void;
    resize(sessionId: string, cols: number): void;
    stop(sessionId: string): unknown;
  };
}
