import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { ProfileRecord } from '../../../model/profile.ts';
import type { SshUrlEvent } from '../../../model/window-events.ts';
import { reloadProfiles } from '../../profiles/reload-profiles.ts';
import { formatUserHost } from '../locale/format-user-host.ts';
import { unlessAppLocked } from '../lock/app-lock-flag.ts';
import { toast } from '../notifications/toast.ts';
import { type OpeningTitles, openProfile } from '../sessions/open-profile.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { thrownMessage } from '../thrown-message.ts';
import { openNewConnection } from './menu-commands.ts';
import { together } from './subscriptions.ts';

/** What comes from outside the window: `ssh://` links, the dock's menu, the system's notifications. */
export function listenToOutsideRequests(): Unsubscribe {
  const { app } = api;
  return together(
    app.onSSHUrl(unlessAppLocked(openSshLink)),
    app.onConnectProfile(unlessAppLocked(connectFromDock)),
    app.onFocusSession(
      unlessAppLocked(({ sessionId }) => {
        const { sessions, setActiveTab } = SessionStore.getState();
        // The session may have been closed since the notification appeared; then the active tab
        // stays.
        if (sessions.has(sessionId)) setActiveTab(sessionId);
      }),
    ),
  );
}

/** What starts the application may ask for a profile before the window has read them. */
async function savedProfiles(): Promise<readonly ProfileRecord[]> {
  // An empty list counts as not yet read, so with no saved profiles each request loads them again.
  if (SessionStore.getState().profiles.length === 0) await reloadProfiles();
  // Asks the store anew, since a state taken before the wait would still hold the old list.
  return SessionStore.getState().profiles;
}

async function openSshLink({ host, port, username }: SshUrlEvent): Promise<void> {
  const t = getTranslations();
  // Host and port must be equal. A user name in the link must match too; without one, the first
  // profile with that host and port wins.
  const profile = (await savedProfiles()).find(
    (candidate) =>
      candidate.host === host && candidate.port === port && (!username || candidate.username === username),
  );
  if (profile) {
    // The link asks for a terminal, whatever the profile opens otherwise.
    await open(
      { ...profile, type: 'ssh' },
      {
        connected: t.appShellConnectedViaUrl,
        connectedDetail: formatUserHost(profile.username, profile.host),
        failed: t.errPrefixSshUrlConnect,
      },
    );
    return;
  }
  toast.info(t.sshUrlReceived, `${username || '?'}@${host}:${port} (${t.sshUrlCreateProfile})`);
  openNewConnection();
}

async function connectFromDock(profileId: string): Promise<void> {
  const t = getTranslations();
  const failureTitles: Partial<Record<ProfileRecord['type'], string>> = {
    ssh: t.errPrefixSshDockConnect,
    rdp: t.errPrefixRdpDockConnect,
    vnc: t.errPrefixVncDockConnect,
  };
  const profile = (await savedProfiles()).find(({ id }) => id === profileId);
  // Undefined for an unknown id and for a type without a title above; such a request ends
  // silently.
  const failed = profile && failureTitles[profile.type];
  if (failed) await open(profile, { failed });
}

/** Nobody waits for these connections, so a thrown error is told here. */
async function open(profile: ProfileRecord, titles: OpeningTitles & { failed: string }): Promise<void> {
  try {
    // The `await` matters: if the promise were merely returned, its rejection would pass by the
    // `catch`.
    await openProfile(profile, titles);
  } catch (thrown) {
    toast.error(titles.failed, thrownMessage(thrown));
  }
}
