/*
 * Puts the sidebar together from header, search field, tag filter, quick connections, folder tree
 * and context menu. The profiles from the session store go through useProfileFilter, and the
 * matches are built into a tree of folders. Text and tag together form one search key, which
 * decides through useCollapsedFolders which folders are closed. The toggle function from there
 * goes into useSidebarActions, whose actions object is handed to the lists and the tree. When a
 * row asks for a menu, it comes back as state and is drawn here.
 */
import { Search } from 'lucide-react';
import { type KeyboardEvent, useEffect, useMemo, useState } from 'react';
import { Button } from '../../shell/controls/button.tsx';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { profilesById } from '../../shell/sessions/profiles-by-id.ts';
import { SessionStore } from '../../shell/sessions/session-store.ts';
import { profileConnectionStates } from '../connection-states.ts';
import { reloadProfiles } from '../reload-profiles.ts';
import { buildProfileTree } from '../tree/profile-folders.ts';
import { ProfileTree } from '../tree/profile-tree.tsx';
import { folderMenu, profileMenu } from './profile-menu.ts';
import { QuickConnections } from './quick-connections.tsx';
import './sidebar.css';
import { SidebarHeader } from './sidebar-header.tsx';
import { SidebarMenu } from './sidebar-menu.tsx';
import { TagFilter } from './tag-filter.tsx';
import { useCollapsedFolders } from './use-collapsed-folders.ts';
import { useProfileFilter } from './use-profile-filter.ts';
import { useSidebarActions } from './use-sidebar-actions.ts';

/** The column from which people open their connections. */
export function Sidebar() {
  const { t } = currentCatalog();
  const profiles = SessionStore((state) => state.profiles);
  const emptyGroups = UiPrefsStore((state) => state.emptyGroups);
  const groupColors = UiPrefsStore((state) => state.groupColors);
  // React calls profileConnectionStates as the initialiser, and the selector that it returns is
  // kept. That selector remembers its last result, so it gives the same map while no state
  // changes; one made anew on each render would lose that memory.
  const [connectionStates] = useState(profileConnectionStates);
  const statuts = SessionStore(connectionStates);
  const [areProfilesRead, setProfilesRead] = useState(false);
  // State rather than a ref, because setting it renders again: the tree needs its scroll container
  // and is left out until that exists.
  const [scroller, setScroller] = useState<HTMLElement | null>(null);

  const { query, setQuery, applyQuery, appliedQuery, tags, tag, setTag, matching } =
    useProfileFilter(profiles);
  const searched = appliedQuery.trim();
  // JSON keeps text and tag apart: the text "a" gives ["a",null], the tag "a" gives ["","a"].
  // Undefined means that there is no search, which is also so for a query of blanks.
  const search = searched || tag ? JSON.stringify([searched, tag]) : undefined;
  const [collapsed, toggleGroup] = useCollapsedFolders(search);
  const racine = useMemo(() => buildProfileTree(matching, emptyGroups), [matching, emptyGroups]);
  const { actions, cleFocalisee, menu, closeMenu, profilEnConnexion, connector } =
    useSidebarActions(toggleGroup);

  // What the promise resolves with goes into areProfilesRead. Until then, an empty list isn't
  // taken as a sign that no profiles are saved, and the invitation to create one stays hidden.
  useEffect(() => ignoreFailure(reloadProfiles().then(setProfilesRead)), []);

  // Each new search shows its first matches.
  useEffect(() => {
    // The key holds the trimmed text, so a blank typed at either end doesn't scroll the list.
    scroller?.scrollTo(0, 0);
  }, [search]);

  const onSearchKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'ArrowDown') return;
    event.preventDefault();
    // With many profiles the filter waits for a pause in typing. This applies the typed text and
    // renders at once, so that the lookup below finds the new rows and not those of the previous
    // search.
    applyQuery();
    // From a search to its first match, else to where the keyboard was last.
    const row = query.trim() || tag ? '.profile-row' : '[role="treeitem"][tabindex="0"]';
    scroller?.querySelector<HTMLElement>(row)?.focus();
  };

  // Looked up on each render instead of being kept in the menu, so the name and the entries follow
  // a change to the profile.
  const menuProfile = menu?.profileId && profilesById(profiles).get(menu.profileId);
  const menuEntries = () => {
    if (menuProfile) return profileMenu(menuProfile, t, actions);
    // A profile that has gone while its menu was open leaves an empty list of entries.
    return menu?.type === 'group' ? folderMenu(menu.groupName, t) : [];
  };

  return (
    <nav className="sidebar" aria-label={t.ariaSidebarNav}>
      <SidebarHeader />
      <div className="sidebar-search">
        <Search size={14} aria-hidden />
        <input
          className="field-control"
          type="search"
          placeholder={t.searchProfile}
          aria-label={t.searchProfile}
          autoComplete="off"
          spellCheck={false}
          value={query}
          onChange={(event) => setQuery(event.target.value)}
          onKeyDown={onSearchKeyDown}
        />
      </div>
      <TagFilter tags={tags} tag={tag} onChange={setTag} />
      <div ref={setScroller} className="sidebar-scroller">
        <QuickConnections
          profiles={profiles}
          matching={matching}
          isSearching={search !== undefined}
          statuts={statuts}
          profilEnConnexion={profilEnConnexion}
          actions={actions}
          connector={connector}
        />
        <p className="sidebar-notice" role="status">
          {searched && matching.length === 0 && t.sidebarNoResults(searched)}
        </p>
        {areProfilesRead && profiles.length === 0 && (
          <div className="sidebar-start">
            <p>{t.sidebarNoProfilesSaved}</p>
            <Button onClick={() => UiPrefsStore.getState().openConnectionDialog()}>
              {t.sidebarCreateConnection}
            </Button>
          </div>
        )}
        {scroller && (
          <ProfileTree
            racine={racine}
            dossiersReplies={collapsed}
            couleursDossiers={groupColors}
            statuts={statuts}
            profilEnConnexion={profilEnConnexion}
            cleFocalisee={cleFocalisee}
            t={t}
            actions={actions}
            conteneur={scroller}
          />
        )}
      </div>
      {menu && (
        <SidebarMenu
          key={`${menu.x}:${menu.y}`}
          libelle={menuProfile ? menuProfile.name : menu.groupName}
          entrees={menuEntries()}
          x={menu.x}
          y={menu.y}
          auClavier={menu.auClavier}
          onClose={closeMenu}
        />
      )}
    </nav>
  );
}
