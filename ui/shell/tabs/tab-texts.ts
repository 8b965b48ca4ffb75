/*
 * Chooses the words for a tab: a title from its type, profile and connection, and a label for its
 * status. In both functions the first case that fits wins.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import type { SessionTab } from '../sessions/session-tab.ts';

export function tabTitle(tab: SessionTab, profile: ProfileRecord | undefined, t: Dictionary): string {
  const { type, serialPath, serialBaud, username, host } = tab;
  if (type === 'tools') return t.tabTools;
  if (type === 'local') return t.tabLocal;
  // A name made only of blanks counts as missing. A real name is returned untrimmed.
  if (profile?.name.trim()) return profile.name;
  if (type === 'serial') {
    // '/dev/ttyS0' at 9600 becomes 'ttyS0 · 9600'. A path left empty falls back to the general
    // title.
    const port = serialPath?.replace(/^\/dev\//, '') || t.serialTitle;
    return serialBaud ? `${port} · ${serialBaud}` : port;
  }
  return host ? formatUserHost(username, host) : t.loading;
}

export function tabStatusLabel({ status, reparationAgent }: SessionTab, t: Dictionary): string {
  if (reparationAgent && status === 'error') return t.reparationAgentSurtitre;
  const labels = {
    connected: t.statusDotConnected,
    connecting: t.statusDotConnecting,
    disconnecting: t.statusDotDisconnecting,
    error: t.statusDotError,
    reconnecting: t.statusDotReconnecting,
    disconnected: t.statusDotDisconnected,
  };
  // A status that the table lacks reads as disconnected.
  return labels[status] ?? t.statusDotDisconnected;
}
