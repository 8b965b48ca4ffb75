/*
 * Builds a menu from the runs of the strip, with loose tabs as plain entries and each group as an
 * entry that holds its members. Choosing a tab unfolds its group if needed, asks for the tab to be
 * revealed and activates it.
 */
import { currentCatalog } from '../locale/locale-store.ts';
import {
  ContextMenu,
  type ContextMenuEntry,
  type ContextMenuItem,
  type MenuCloseReason,
} from '../menus/context-menu.tsx';
import { SessionStore } from '../sessions/session-store.ts';
import { isTabInCollapsedGroup } from '../sessions/tab-layout.ts';
import { activateTab, expandGroup } from './strip-gestures.ts';
import type { OverflowPopup, PopupProps } from './strip-popup.ts';
import type { TabStripRun } from './tab-strip-runs.ts';

interface OverflowMenuProps extends PopupProps<OverflowPopup> {
  runs: readonly TabStripRun[];
  outOfView: readonly string[];
  button: Element | null;
}

/** All tabs, also those that the strip doesn't show. */
export function OverflowMenu(props: OverflowMenuProps) {
  const { popup, looks, focus, announce, close, runs, outOfView, button } = props;
  const { x, y, auClavier } = popup;
  const { t } = currentCatalog();
  const layout = SessionStore();

  // Only Escape and Tab send the focus somewhere from here. After a choice, the entry's own
  // `onSelect` has dealt with it.
  const onFermer = (reason: MenuCloseReason) => {
    close();
    if (reason === 'echap' || reason === 'tab') focus.afterChange(auClavier ? 'overflow-button' : 'session');
  };

  const describe = (sessionId: string): ContextMenuItem => {
    const libelle = looks.titleOf(sessionId);
    const isCollapsed = isTabInCollapsedGroup(layout, sessionId);
    // Collapsed comes before out of view, so a tab that is both gets only the first remark. A tab
    // that is neither gets `false`, and the spread below then adds no fields.
    const detail = isCollapsed
      ? t.tabOverflowCollapsed
      : outOfView.includes(sessionId) && t.tabOverflowNotVisible;
    return {
      type: 'action',
      id: `onglet-${sessionId}`,
      libelle,
      ...(detail && { detail, etiquette: `${libelle}, ${detail}` }),
      onSelect() {
        // `layout` is the state of the render, which still tells the tab's group. Unfolding comes
        // before the reveal, since a tab in a collapsed group has no place in view.
        if (isCollapsed) announce(expandGroup(layout.tabGroupOf.get(sessionId) ?? ''));
        focus.revealAfterChange(sessionId);
        activateTab(sessionId);
      },
    };
  };

  const entries = runs.flatMap((run, index): ContextMenuEntry[] => {
    // Stands between runs, so the first one gets none: three runs give two separators.
    const separator: ContextMenuEntry[] =
      index > 0 ? [{ type: 'separateur', id: `separateur-${index}` }] : [];
    if (run.kind === 'tabs') return [...separator, ...run.tabIds.map(describe)];
    const { label = '', color = '' } = looks.groups.find(({ id }) => id === run.groupId) ?? {};
    const entrees = run.memberIds.map(describe);
    return [
      ...separator,
      { type: 'groupe', id: `groupe-${run.groupId}`, libelle: label, couleur: color, entrees },
    ];
  });
  return (
    <ContextMenu
      libelle={t.tabOverflowMenu}
      entrees={entries}
      x={x}
      y={y}
      auClavier={auClavier}
      onFermer={onFermer}
      defilant
      ancre={button}
    />
  );
}
