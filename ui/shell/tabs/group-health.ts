/*
 * Sums up the connection states of a tab group's members as one value, and gives the text for it.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { isPlaceholderTab, type SessionTab } from '../sessions/session-tab.ts';

export type GroupHealth = 'ok' | 'pending' | 'down';

/** How a group's sessions fare together: one that is down counts most. */
export function groupHealth(members: readonly SessionTab[]): GroupHealth {
  const connections = members.filter((tab) => !isPlaceholderTab(tab));
  if (connections.some(({ status }) => status === 'disconnected' || status === 'error')) return 'down';
  // A placeholder has no connection, so it makes the group pending: two connected tabs and one
  // placeholder give 2 < 3. A group without members is 'ok'.
  const isPending =
    connections.length < members.length || connections.some(({ status }) => status !== 'connected');
  return isPending ? 'pending' : 'ok';
}

export function groupHealthText(health: GroupHealth, t: Dictionary): string {
  return { ok: t.tabGroupHealthOk, pending: t.tabGroupHealthPending, down: t.tabGroupHealthDown }[health];
}
