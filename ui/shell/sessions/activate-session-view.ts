import { isAppLocked } from '../lock/app-lock-flag.ts';
import { SessionStore } from './session-store.ts';

/** The window event by which a session's view is asked to take the keyboard. */
export function sessionActivationEvent(sessionId: string): string {
  return `terminal-activate:${sessionId}`;
}

export function activateSessionView(sessionId: string): void {
  if (!isAppLocked()) window.dispatchEvent(new Event(sessionActivationEvent(sessionId)));
}

export function activateActiveSessionView(): void {
  const { activeTabId } = SessionStore.getState();
  if (activeTabId) activateSessionView(activeTabId);
}
