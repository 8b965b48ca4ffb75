/** An `ssh://` link that the application was asked to open. */
export interface SshUrlEvent {
  host: string;
  port: number;
  /** Empty when the link names none. */
  username: string;
}

/** The notification of a session was clicked. */
export interface FocusSessionEvent {
  sessionId: string;
}

/** A Command-key chord kept from the menus because a remote desktop has the keyboard. */
export interface RdpKeyHijackEvent {
  key: 'a' | 'c' | 'v' | 'x';
  code: string;
  meta: true;
  ctrl: boolean;
}
