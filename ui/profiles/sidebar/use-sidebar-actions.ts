/*
 * Holds the sidebar's interaction state and builds the actions that change it. Rows pass only ids,
 * paths or a menu subject; the current profile is fetched from the session store when an action
 * runs. Connecting goes through one ProfileConnector, which gets the setter for the connection in
 * flight.
 */
import { useCallback, useMemo, useState } from 'react';
import type { ProfileRecord } from '../../../model/profile.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { profilesById } from '../../shell/sessions/profiles-by-id.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { deleteProfile } from '../change-profile.ts';
import { ProfileConnector } from './profile-connector.ts';
import type { MenuSubject, SidebarActions } from './sidebar-actions.ts';

export interface OpenSidebarMenu extends MenuSubject {
  x: number;
  y: number;
  auClavier: boolean;
}

/** The profile as it is now: the rows know only its id. */
function withProfile(act: (profile: ProfileRecord) => unknown): (profileId: string) => void {
  // An id whose profile no longer exists does nothing.
  return (profileId) => {
    const profile = profilesById(SessionStore.getState().profiles).get(profileId);
    if (profile) act(profile);
  };
}

/** What the sidebar's rows can ask for, and what that has changed: the focused row, the open menu, the connection being made. */
export function useSidebarActions(toggleGroup: (path: string) => void) {
  const [cleFocalisee, focusItem] = useState<string>();
  const [menu, setMenu] = useState<OpenSidebarMenu>();
  const [profilEnConnexion, setInFlight] = useState<string>();
  const [connector] = useState(() => new ProfileConnector(setInFlight));
  const closeMenu = useCallback(() => setMenu(undefined), []);

  // Focus, menu and connection changes don't touch the dependencies, so the object stays the same.
  // A new toggleGroup replaces it.
  const actions = useMemo<SidebarActions>(() => {
    const connectProfile = withProfile((profile) => connector.connectProfile(profile));
    return {
      focusItem,
      toggleGroup,
      connectProfile,
      editProfile: UiPrefsStore.getState().openConnectionDialog,
      askDeleteProfile: withProfile(deleteProfile),
      handleContextMenu(event, subject) {
        event.preventDefault();
        // Otherwise the event would reach the window listener of a menu that is already open,
        // which would close the menu set here.
        event.stopPropagation();
        setMenu({ ...subject, x: event.clientX, y: event.clientY, auClavier: false });
      },
      ouvrirMenuClavier(row, subject) {
        const { left, bottom } = row.getBoundingClientRect();
        // There is no pointer position, so the menu hangs from the row's lower edge: a row
        // starting at 8 gives x = 24.
        setMenu({ ...subject, x: left + 16, y: bottom, auClavier: true });
      },
      profileKeyDown(event, profileId) {
        // A held Enter key repeats its event and would ask to connect again each time.
        if (event.key !== 'Enter' || event.repeat) return;
        event.preventDefault();
        connectProfile(profileId);
      },
    };
  }, [toggleGroup, connector]);

  return { actions, cleFocalisee, menu, closeMenu, profilEnConnexion, connector };
}
