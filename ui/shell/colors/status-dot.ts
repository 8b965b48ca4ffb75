/*
 * Chooses the CSS classes of the dot that shows a session's status; the three states of passage
 * share the pending look.
 */
import type { SessionStatus, SessionTab } from '../sessions/session-tab.ts';
import './status-dot.css';

const classes: Record<SessionStatus, string> = {
  connected: 'status-dot status-dot-connected',
  connecting: 'status-dot status-dot-pending',
  reconnecting: 'status-dot status-dot-pending',
  disconnecting: 'status-dot status-dot-pending',
  error: 'status-dot status-dot-error',
  disconnected: 'status-dot status-dot-idle',
};

/** The look of a session's status dot. */
export function statusDotClass({ status }: Pick<SessionTab, 'status'>): string {
  // The type covers every status, but a value outside it at run time still gets the idle look.
  return classes[status] ?? classes.disconnected;
}
