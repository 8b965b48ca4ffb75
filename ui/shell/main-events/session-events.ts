/*
 * Applies news from the main process to the stores and shows SSH errors as toasts. Each handler
 * takes the store's state when its event arrives, so it works on the tabs of that moment and not
 * on those at the time of subscribing.
 */
import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import type { SshErrorEvent } from '../../../model/ssh-session.ts';
import { SharedAccountStore } from '../../profiles/accounts/shared-account-store.ts';
import { toast } from '../notifications/toast.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { together } from './subscriptions.ts';

/** What the main process says of open sessions, and of data that changed behind the page's back. */
export function listenToSessionEvents(): Unsubscribe {
  return together(
    api.ssh.onStatus(({ sessionId, status, cleanExit }) => {
      const { removeSession, updateSessionStatus } = SessionStore.getState();
      // Without `cleanExit` the tab stays and merely shows the new status.
      if (status === 'disconnected' && cleanExit) removeSession(sessionId);
      else updateSessionStatus(sessionId, status);
    }),
    api.ssh.onError(reportSshError),
    api.cloud.onProfilesChanged((profiles) => SessionStore.getState().setProfiles(profiles)),
    api.cloud.onAccountsChanged(() => SharedAccountStore.getState().fetchAccounts()),
  );
}

function reportSshError({ sessionId, code, message }: SshErrorEvent): void {
  const t = getTranslations();
  // Two codes get a warning under their own title; any other code is told as a disconnection.
  if (code === 'TUNNEL_FAILED') {
    toast.warning(t.tunnelNotStarted, message);
  } else if (code === 'AGENT_FORWARD_INACTIVE') {
    toast.warning(t.agentForwardInactiveTitle, message);
  } else {
    const { sessions, profiles } = SessionStore.getState();
    const tab = sessions.get(sessionId);
    const profile = tab && profiles.find(({ id }) => id === tab.profileId);
    // `||` also skips an empty profile name, so the host comes next, and `SSH` when the session
    // has no tab.
    toast.error(t.appShellDisconnected(profile?.name || tab?.host || 'SSH'), message);
  }
}
