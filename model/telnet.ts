/**
 * Asks for a telnet session by host and port; a profile is optional.
 */
export interface TelnetConnectRequest {
  host: string;
  port: number;
  cols: number;
  rows: number;
  username?: string;
  profileId?: string;
}
