/*
 * Feeds the panel of one tab group from the session and preference stores, and turns what the user
 * does there into store changes. A group bound to a folder has its colour in the preferences,
 * under that folder; other groups keep it in the session store. The handlers that end the panel
 * call `close` first and settle the focus last, once the stores have changed.
 */
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { normalizeColor } from '../colors/normalize-color.ts';
import { currentCatalog } from '../locale/locale-store.ts';
import { toast } from '../notifications/toast.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { disconnectSession } from '../sessions/session-launcher.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { groupMembers } from '../sessions/tab-layout.ts';
import type { GroupPanelPopup, PopupProps } from './strip-popup.ts';
import { defaultTabGroupName } from './tab-group-looks.ts';
import { type PanelCloseReason, TabGroupPanel } from './tab-group-panel.tsx';
import { groupKey, tabKey } from './tab-strip-runs.ts';

/** Joins the panel of a group to the stores. */
export function GroupPanel({ popup, looks, focus, announce, close }: PopupProps<GroupPanelPopup>) {
  const { groupId, x, y, auClavier, nomSelectionne } = popup;
  const { t } = currentCatalog();
  const store = SessionStore();
  const folderColors = UiPrefsStore((state) => state.groupColors);
  const group = store.tabGroups.get(groupId);
  // Draws nothing when the store has no such group, even while the popup still names it.
  if (!group) return null;

  const { folder } = group;
  const { label = '' } = looks.groups.find(({ id }) => id === groupId) ?? {};
  const members = groupMembers(store, groupId);

  // Escape leads back to the pill, and so does confirming if the keyboard opened the panel. A
  // press outside leaves the focus to whatever was pressed.
  const onFermer = (reason: PanelCloseReason) => {
    close();
    if (folder === undefined) store.renameTabGroup(groupId, finalName(groupId));
    if (reason === 'dehors') return;
    focus.afterChange(reason === 'echap' || auClavier ? { key: groupKey(groupId) } : 'session');
  };

  const onChoisirCouleur = (color: string | undefined) => {
    if (folder === undefined) {
      store.setTabGroupColor(groupId, color);
      return;
    }
    // Clearing a colour takes the folder's entry out instead of storing an undefined one.
    const { [folder]: _former, ...others } = folderColors;
    UiPrefsStore.getState().setGroupColors(color ? { ...others, [folder]: color } : others);
  };

  // Builds a click handler around the given change. `members` dates from the render, so the first
  // tab is still known once the group has ended and its pill can't take the focus.
  const endGroup = (end: () => void) => () => {
    close();
    end();
    const [first] = members;
    focus.afterChange(auClavier && first ? { key: tabKey(first) } : 'session');
  };

  // The disconnects must start before the sessions are removed: `disconnectAll` looks its tabs up
  // in the store before it first waits. The active tab is then read afresh, because `store` still
  // holds the state of the render.
  const onFermerSessions = () => {
    close();
    const { activeTabId } = store;
    void disconnectAll(members, looks.titleOf);
    store.removeSessions(members);
    announce(t.tabAnnounceClosed(members.length));
    if (SessionStore.getState().activeTabId === activeTabId) focus.afterChange('session');
  };

  return (
    <TabGroupPanel
      groupe={group}
      libelle={label}
      nombre={members.length}
      couleur={normalizeColor(folder === undefined ? group.color : folderColors[folder])}
      x={x}
      y={y}
      nomSelectionne={nomSelectionne}
      t={t}
      onChoisirCouleur={onChoisirCouleur}
      onNePlusRegrouper={endGroup(() => store.setFolderTabGrouping(folder ?? '', false))}
      onRenommer={(name) => store.renameTabGroup(groupId, name)}
      onDissocier={endGroup(() => store.ungroupTabs(groupId))}
      onFermerSessions={onFermerSessions}
      onFermer={onFermer}
    />
  );
}

/** A name left empty gives way to a numbered one. */
function finalName(groupId: string): string {
  const { tabGroups } = SessionStore.getState();
  // The group itself is left out, so that its own label can't block a number.
  const others = new Map([...tabGroups].filter(([id]) => id !== groupId));
  return (
    tabGroups.get(groupId)?.name.trim() || defaultTabGroupName(others, getTranslations().tabGroupDefaultName)
  );
}

/** Ends the connections behind tabs that close together, and tells once which ones failed. */
async function disconnectAll(
  sessionIds: readonly string[],
  titleOf: (sessionId: string) => string,
): Promise<void> {
  const { sessions } = SessionStore.getState();
  // A rejected disconnect becomes the title of its tab, so one failure doesn't hide the others and
  // a single message can name them all.
  const failures = await Promise.all(
    sessionIds.map(async (sessionId) => {
      const tab = sessions.get(sessionId);
      const title = titleOf(sessionId);
      return (
        tab &&
        disconnectSession(tab).then(
          () => undefined,
          () => title,
        )
      );
    }),
  );
  const failed = failures.filter((title) => title !== undefined);
  if (failed.length > 0) toast.error(getTranslations().disconnectError, failed.join(', '));
}
