/**
 * Size and optional starting folder for a new local terminal.
 */
export interface LocalTerminalSpawnRequest {
  cols: number;
  rows: number;
  cwd?: string;
}
