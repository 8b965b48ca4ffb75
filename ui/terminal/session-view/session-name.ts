/*
 * Builds the short badge and the title that name a terminal's connection, from its mode, tab and
 * profile.
 */
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import { formatUserHost } from '../../shell/locale/format-user-host.ts';
import type { SessionTab } from '../../shell/sessions/session-tab.ts';
import type { TerminalMode } from '../../shell/window-views.ts';

export function sessionBadge(mode: TerminalMode, t: Dictionary): string {
  return { ssh: 'SSH', telnet: 'TELNET', serial: t.serialBadge, local: 'LOCAL' }[mode];
}

/** What the terminal is connected to. */
export function sessionTitle(
  mode: TerminalMode,
  tab: SessionTab | undefined,
  profile: ProfileRecord | undefined,
  t: Dictionary,
): string {
  if (mode === 'local') return 'LOCAL';
  if (mode === 'serial') {
    // Path "/dev/ttyUSB0" at 9600 gives "ttyUSB0 · 9600 Bd". A missing or empty path falls back to
    // the general serial title.
    const port = tab?.serialPath?.replace(/^\/dev\//, '') || t.serialTitle;
    return tab?.serialBaud ? `${port} · ${tab.serialBaud} Bd` : port;
  }
  // The profile wins over the tab's own host, which serves when there is no profile.
  if (profile) return formatUserHost(profile.username, profile.host, profile.port);
  return tab?.host ? formatUserHost(tab.username, tab.host) : 'SSH';
}
