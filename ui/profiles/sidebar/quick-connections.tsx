/*
 * Shows the favourites and, unless a search is on, the recent connections. Both become the same
 * kind of list item, so a saved profile looks alike in either list. They differ in how they open:
 * a saved profile goes through `actions`, while a connection without one is repeated by
 * `connector`.
 */
import { useMemo } from 'react';
import type { ProfileRecord } from '../../../model/profile.ts';
import { formatUserHost } from '../../shell/locale/format-user-host.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { profilesById } from '../../shell/sessions/profiles-by-id.ts';
import { type ConnectionStates, shownConnectionState } from '../connection-states.ts';
import { favoriteProfiles } from './filter-profiles.ts';
import type { ProfileConnector } from './profile-connector.ts';
import { QuickList, type QuickListItem } from './quick-list.tsx';
import { shownRecents } from './shown-recents.ts';
import type { SidebarActions } from './sidebar-actions.ts';
import { useRecentConnections } from './use-recent-connections.ts';

interface QuickConnectionsProps {
  /**
   * The unfiltered list, in which the profile behind a recent entry is looked up.
   */
  profiles: readonly ProfileRecord[];
  /** Those that pass the search; only the favourites follow it. */
  matching: readonly ProfileRecord[];
  isSearching: boolean;
  statuts: ConnectionStates;
  /**
   * The id of a profile whose connection is being made; together with `statuts` it decides the
   * state an item shows.
   */
  profilEnConnexion: string | undefined;
  actions: SidebarActions;
  connector: ProfileConnector;
}

/** The favourites and the last connections. */
export function QuickConnections(props: QuickConnectionsProps) {
  const { profiles, matching, isSearching, statuts, profilEnConnexion, actions, connector } = props;
  const { t } = currentCatalog();
  const [recents, forgetRecent] = useRecentConnections();
  // Filters and sorts again only when `matching` is another array, not on each change of a
  // connection state.
  const favorites = useMemo(() => favoriteProfiles(matching), [matching]);
  const byId = profilesById(profiles);

  const profileItem = (profile: ProfileRecord): QuickListItem => {
    // The detail joins the address and the folder with a comma. Without a group that part is
    // filtered out, so no comma is left dangling.
    const { id, name, type, host, port, username, group, color } = profile;
    return {
      id,
      name,
      type,
      detail: [formatUserHost(username, host, port), group && t.sidebarInFolder(group)]
        .filter(Boolean)
        .join(', '),
      couleur: color,
      statut: shownConnectionState(id, statuts, profilEnConnexion),
      subject: { type: 'profile', groupName: group ?? '', profileId: id },
      onOpen: () => actions.connectProfile(id),
    };
  };
  const recentItems = shownRecents(recents, byId, statuts).map((entry): QuickListItem => {
    const { profileId, username, host, port } = entry;
    // An entry whose profile is found shows the profile's present name, address and colour, not
    // the recorded ones.
    const profile = byId.get(profileId);
    if (profile) return profileItem(profile);
    const address = formatUserHost(username, host, port);
    // Only the address is known here, so it serves as both name and detail. There is no profile
    // for `subject` to point to.
    return {
      id: profileId,
      name: address,
      type: 'ssh',
      detail: address,
      couleur: undefined,
      statut: shownConnectionState(profileId, statuts, profilEnConnexion),
      subject: undefined,
      // The entry itself holds the username, host and port needed to connect again.
      onOpen: () => connector.connectAdHoc(entry),
    };
  });

  return (
    <>
      <QuickList title={t.favorites} items={favorites.map(profileItem)} actions={actions} />
      {!isSearching && (
        <QuickList
          title={t.recentConnections}
          items={recentItems}
          actions={actions}
          onRemove={forgetRecent}
        />
      )}
    </>
  );
}
