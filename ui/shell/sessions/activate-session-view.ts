import { isAppLocked } from '../lock/app-lock-flag.ts';

export function sessionActivationEvent(sessionId: string): string {
  return `terminal-activate:${sessionId}`;
}

/** Asks the session's view to take the keyboard. */
export function activateSessionView(sessionId: string): void {
  if (!isAppLocked()) window.dispatchEvent(new CustomEvent(sessionActivationEvent(sessionId)));
}
