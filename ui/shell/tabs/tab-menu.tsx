/*
 * Builds the context menu of one tab from the session store and the looks of the groups, and
 * carries out the entry that is chosen. Helpers add entries for the tab's folder and for the
 * groups only where they apply. A ref shared by the handlers decides where the focus goes when the
 * menu closes: an entry's handler may change it, and the closing handler reads it, so the entry
 * has to be handled first.
 */
import { useRef } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { ColorPalette } from '../colors/color-palette.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import { ContextMenu, type ContextMenuEntry, type MenuCloseReason } from '../menus/context-menu.tsx';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';
import { tabFolder } from '../sessions/folder-path.ts';
import { profilesById } from '../sessions/profiles-by-id.ts';
import { closeTab } from '../sessions/session-launcher.ts';
import { type SessionState, SessionStore } from '../sessions/session-store.ts';
import { groupMembers } from '../sessions/tab-layout.ts';
import type { PopupProps, TabMenuPopup } from './strip-popup.ts';
import { defaultTabGroupName } from './tab-group-looks.ts';
import { tabKey } from './tab-strip-runs.ts';
import type { GroupLooks } from './use-tab-looks.ts';

interface TabMenuProps extends PopupProps<TabMenuPopup> {
  /** A new group shows its panel, so that it can be named. */
  onGroupCreated(groupId: string): void;
}

/** What can be done with one tab. */
export function TabMenu({ popup, looks, focus, announce, close, onGroupCreated }: TabMenuProps) {
  const { sessionId, x, y, auClavier } = popup;
  const { t } = currentCatalog();
  const store = SessionStore();
  // A ref is enough, as the value is only read on closing and draws nothing. A menu opened by
  // keyboard gives the focus back to its tab, one opened by pointer to the session.
  const focusReturn = useRef<'tab' | 'session' | 'panel'>(auClavier ? 'tab' : 'session');

  const createGroup = () => {
    const name = defaultTabGroupName(store.tabGroups, t.tabGroupDefaultName);
    const groupId = store.createTabGroup([sessionId], { name, color: freeColor(looks.groups) });
    // Without an id there is no group: nothing is announced, no panel is asked for, and the focus
    // returns as it would have anyway.
    if (!groupId) return;
    // Keeps the closing handler from moving the focus, which would take it away from the new
    // group's panel.
    focusReturn.current = 'panel';
    announce(t.tabAnnounceJoined(name));
    onGroupCreated(groupId);
  };

  const onFermer = (reason: MenuCloseReason) => {
    close();
    // After 'dehors' the focus is left where it is. The menu itself is already closed by then in
    // every case.
    if (reason === 'dehors' || focusReturn.current === 'panel') return;
    // Only a request, served after the next drawing, because the chosen entry may have moved the
    // tab to another place. If the tab is no longer drawn, the focus goes to the session view
    // instead.
    if (focusReturn.current === 'tab') focus.afterChange({ key: tabKey(sessionId) });
    else activateActiveSessionView();
  };

  const entries: ContextMenuEntry[] = [
    ...folderEntries(store, sessionId, t, announce),
    { type: 'action', id: 'nouveau-groupe', libelle: t.tabMenuNewGroup, onSelect: createGroup },
    ...groupEntries(store, sessionId, looks.groups, t, announce),
    { type: 'separateur', id: 'separateur' },
    {
      type: 'action',
      id: 'fermer',
      libelle: t.tabMenuCloseTab,
      onSelect() {
        // The closed tab cannot take the focus back, so this overrides the 'tab' of a menu opened
        // by keyboard.
        focusReturn.current = 'session';
        closeTab(sessionId);
      },
    },
  ];
  return (
    <ContextMenu
      libelle={t.tabMenuLabel}
      entrees={entries}
      x={x}
      y={y}
      auClavier={auClavier}
      onFermer={onFermer}
    />
  );
}

/** The first colour of the palette that no group shows. */
function freeColor(groups: readonly GroupLooks[]): string {
  // Only the groups' side is lowercased, so palette colours have to be lowercase to be recognised
  // as taken. A group without a colour gives undefined and blocks nothing.
  const taken = groups.map(({ color }) => color?.toLowerCase());
  // With the first and third colours taken, the second is returned. Once all are taken, the first
  // is used again, so two groups can share a colour.
  return (ColorPalette.find(({ color }) => !taken.includes(color)) ?? ColorPalette[0]).color;
}

function folderEntries(
  { sessions, profiles, tabGroupFolders, setFolderTabGrouping }: SessionState,
  sessionId: string,
  t: Dictionary,
  announce: (text: string) => void,
): ContextMenuEntry[] {
  const folder = tabFolder(sessions.get(sessionId)?.profileId ?? '', profilesById(profiles));
  if (folder === undefined) return [];
  // The state before the click: choosing the entry stores the opposite. Only switching on is
  // announced, with the count that the store returns.
  const coche = tabGroupFolders.includes(folder);
  const onSelect = () => {
    const count = setFolderTabGrouping(folder, !coche);
    if (!coche) announce(t.tabAnnounceRegrouped(folder, count));
  };
  return [{ type: 'case', id: 'regrouper', libelle: t.tabMenuRegroupFolder(folder), coche, onSelect }];
}

function groupEntries(
  store: SessionState,
  sessionId: string,
  groups: readonly GroupLooks[],
  t: Dictionary,
  announce: (text: string) => void,
): ContextMenuEntry[] {
  // A tab without a group looks up undefined, which matches no id. Then own is undefined, all
  // groups count as others, and the entry for leaving a group is not added.
  const own = groups.find(({ id }) => id === store.tabGroupOf.get(sessionId));
  const others = groups.filter((group) => group !== own);
  const entries: ContextMenuEntry[] = [];
  // Keeps the submenu from opening empty when the tab's own group is the only one.
  if (others.length > 0) {
    const entrees = others.map(({ id, label, color }) => ({
      type: 'action' as const,
      id: `ajouter-${id}`,
      libelle: label,
      couleur: color ?? '',
      detail: String(groupMembers(store, id).length),
      onSelect() {
        store.addToTabGroup([sessionId], id);
        announce(t.tabAnnounceJoined(label));
      },
    }));
    entries.push({ type: 'groupe', id: 'ajouter', libelle: t.tabMenuAddToGroup, entrees });
  }
  if (own) {
    const onSelect = () => {
      store.removeFromTabGroup([sessionId]);
      announce(t.tabAnnounceLeft(own.label));
    };
    entries.push({ type: 'action', id: 'retirer', libelle: t.tabMenuRemoveFromGroup, onSelect });
  }
  if (groups.length > 0) {
    const collapseOthers = () => store.collapseOtherTabGroups(own?.id);
    entries.push(
      { type: 'action', id: 'replier-autres', libelle: t.tabMenuCollapseOthers, onSelect: collapseOthers },
      { type: 'action', id: 'deplier-tout', libelle: t.tabMenuExpandAll, onSelect: store.expandAllTabGroups },
    );
  }
  return entries;
}
