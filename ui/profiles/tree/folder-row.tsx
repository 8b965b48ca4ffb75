/*
 * Draws one folder of the tree as a flat row, whose depth and place among its siblings are told to
 * assistive technology through aria attributes. It keeps no state: focus, toggling and the menu
 * are reported to the actions with the folder's path, and the result comes back as props.
 */
import { ChevronRight, Folder } from 'lucide-react';
import { type KeyboardEvent, memo } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { isMenuKey } from '../../shell/menus/is-menu-key.ts';
import type { SidebarActions } from '../sidebar/sidebar-actions.ts';
import type { RowPlace } from './profile-tree-rows.ts';
import { type TreeRowPosition, treeRowStyle } from './tree-row-style.ts';

export interface FolderRowProps extends RowPlace, TreeRowPosition {
  nom: string;
  chemin: string;
  replie: boolean;
  focalisable: boolean;
  /**
   * Needs the form #rrggbb if given, because the icon's fill appends 55 as its opacity: #336699
   * becomes #33669955, one third opaque.
   */
  couleur: string | undefined;
  /** Profiles directly in the folder. */
  nbProfils: number;
  t: Dictionary;
  actions: SidebarActions;
}

/**
 * memo skips the render while all props are the same, which relies on an unchanged actions object.
 */
export const FolderRow = memo(function FolderRow(props: FolderRowProps) {
  const { nom, chemin, replie, focalisable, couleur, nbProfils, niveau, rang, taille, t, actions } = props;
  const subject = { type: 'group', groupName: chemin } as const;

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    const { key } = event;
    // Only the arrow that changes something toggles: ArrowRight on a collapsed folder, ArrowLeft
    // on an open one.
    const toggles = key === 'Enter' || key === ' ' || key === (replie ? 'ArrowRight' : 'ArrowLeft');
    // Other keys pass on with their default intact.
    if (!toggles && !isMenuKey(event)) return;
    // Space would otherwise scroll the list.
    event.preventDefault();
    if (toggles) actions.toggleGroup(chemin);
    else actions.ouvrirMenuClavier(event.currentTarget, subject);
  };

  return (
    <div
      className="tree-row folder-row"
      style={treeRowStyle('dossier', props)}
      role="treeitem"
      tabIndex={focalisable ? 0 : -1}
      data-cle={chemin}
      aria-label={`${nom}, ${replie ? t.ariaFolderCollapsed : t.ariaFolderExpanded}`}
      aria-expanded={!replie}
      aria-level={niveau}
      aria-posinset={rang}
      aria-setsize={taille}
      onFocus={() => actions.focusItem(chemin)}
      onClick={() => actions.toggleGroup(chemin)}
      onKeyDown={onKeyDown}
      onContextMenu={(event) => actions.handleContextMenu(event, subject)}
    >
      <ChevronRight className="folder-chevron" size={12} aria-hidden />
      <Folder
        className="folder-icon"
        size={14}
        color={couleur}
        fill={couleur ? `${couleur}55` : 'none'}
        aria-hidden
      />
      <span className="folder-name" data-tooltip={nom} data-tooltip-if-cut="">
        {nom}
      </span>
      {nbProfils > 0 && <span className="folder-count">{nbProfils}</span>}
    </div>
  );
});
