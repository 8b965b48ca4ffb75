/*
 * Shows the folders and profiles as one flat list of rows with a single tab stop. The folder tree
 * and the set of collapsed paths are flattened into `rows`; `useTreeFocus` picks the current row
 * from them, `useVisibleRows` chooses which ones to draw, and `drawRow` turns each into an
 * element. A key press runs the other way: it finds a target row, and `focusRow` reports its key
 * through `actions.focusItem` before moving the real focus.
 */
import { type KeyboardEvent, useMemo, useRef } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import { normalizeColor } from '../../shell/colors/normalize-color.ts';
import type { FolderColors } from '../../shell/colors/profile-color.ts';
import { type ConnectionStates, shownConnectionState } from '../connection-states.ts';
import { FolderRow } from './folder-row.tsx';
import type { ProfileFolderNode } from './profile-folders.ts';
import { ProfileRow } from './profile-row.tsx';
import './profile-tree.css';
import type { SidebarActions } from '../sidebar/sidebar-actions.ts';
import { flattenProfileTree, indentPerLevel, type ProfileTreeRow } from './profile-tree-rows.ts';
import { treeItemNamed, treeItemReachedBy, useTypedName } from './tree-navigation.ts';
import { treeRowStyle } from './tree-row-style.ts';
import { useTreeFocus } from './use-tree-focus.ts';
import { useVisibleRows } from './use-visible-rows.ts';

export interface ProfileTreeProps {
  racine: ProfileFolderNode;
  dossiersReplies: ReadonlySet<string>;
  couleursDossiers: FolderColors;
  statuts: ConnectionStates;
  /** The profile that the sidebar is connecting. */
  profilEnConnexion: string | undefined;
  /** The row that had the focus last. */
  cleFocalisee: string | undefined;
  t: Dictionary;
  actions: SidebarActions;
  /** The scrolling element that holds the tree. */
  conteneur: HTMLElement;
}

export function ProfileTree(props: ProfileTreeProps) {
  const { racine, dossiersReplies, couleursDossiers, statuts, profilEnConnexion, t, actions } = props;
  const tree = useRef<HTMLDivElement>(null);
  // Both inputs are compared by identity, so a change has to arrive as a new object. The stable
  // array matters further on as well: `useVisibleRows` takes a new one as the sign to compute all
  // places again.
  const rows = useMemo(() => flattenProfileTree(racine, dossiersReplies), [racine, dossiersReplies]);
  const focus = useTreeFocus(tree, rows, props.cleFocalisee, actions.focusItem);
  const { current, index, focusRow, treeProps } = focus;
  // `index` goes along so that the current row stays drawn even when scrolled out of sight.
  // Otherwise the Tab key would have no row to reach and a focused row would vanish from the page.
  const { visible, height } = useVisibleRows(rows, index, props.conteneur, tree);
  const addToTypedName = useTypedName();

  const onKeyDown = (event: KeyboardEvent) => {
    const { key, defaultPrevented, ctrlKey, altKey, metaKey } = event;
    // A row gets the event first, and what it has already dealt with ends here. Combinations with
    // Ctrl, Alt or Meta are left to others; Shift is let through, so capitals can be typed.
    if (defaultPrevented || ctrlKey || altKey || metaKey) return;
    // Named keys such as "ArrowDown" are longer than one character. Digits and signs count as
    // letters here, since names may begin with them.
    const isLetter = key.length === 1 && key !== ' ';
    const target = isLetter
      ? treeItemNamed(addToTypedName(key), rows, index)
      : treeItemReachedBy(key, rows, index);
    // With nowhere to go the key keeps its default effect. Otherwise that is prevented, so that
    // arrows, Home and End don't scroll the list as well.
    if (!target) return;
    event.preventDefault();
    focusRow(target.key);
  };

  const drawRow = (row: ProfileTreeRow, haut: number | undefined) => {
    // `current` is taken from `rows` itself, so comparing by identity makes at most one row
    // focusable.
    const shared = { haut, focalisable: row === current, t, actions };
    switch (row.kind) {
      case 'dossier': {
        // `depth` is 1 for a top-level folder, which is therefore indented by 8 pixels, and a
        // profile in it by 16. The colour is the folder's own, not one taken from a folder above.
        const { node, depth, niveau, rang, taille } = row;
        return (
          <FolderRow
            key={`dossier:${row.key}`}
            {...shared}
            nom={node.name}
            chemin={node.fullPath}
            retrait={indentPerLevel * depth}
            replie={dossiersReplies.has(node.fullPath)}
            couleur={normalizeColor(couleursDossiers[node.fullPath])}
            nbProfils={node.profiles.length}
            niveau={niveau}
            rang={rang}
            taille={taille}
          />
        );
      }
      case 'profil': {
        // The record is passed field by field, so the memoized row isn't drawn again when a new
        // record holds the same values.
        const { profile, dossier, retrait, niveau, rang, taille } = row;
        return (
          <ProfileRow
            key={`profil:${row.key}`}
            {...shared}
            id={profile.id}
            nom={profile.name}
            utilisateur={profile.username}
            hote={profile.host}
            port={profile.port}
            type={profile.type}
            couleur={profile.color}
            dossier={dossier}
            retrait={retrait}
            statut={shownConnectionState(profile.id, statuts, profilEnConnexion)}
            niveau={niveau}
            rang={rang}
            taille={taille}
          />
        );
      }
      // Not a `treeitem` and never focusable. Its key equals that of its folder, which is why the
      // React keys start with the kind.
      case 'vide': {
        const style = treeRowStyle('vide', { retrait: indentPerLevel * (row.depth + 1), haut });
        return (
          <div key={`vide:${row.key}`} className="tree-row empty-folder" style={style}>
            {t.emptyFolder}
          </div>
        );
      }
    }
  };

  // Has to stay below the hooks, which must run in the same order on every render, with or without
  // rows.
  if (rows.length === 0) return null;
  return (
    <div
      ref={tree}
      className="profile-tree"
      style={{ height }}
      role="tree"
      aria-label={t.ariaConnectionsTree}
      onKeyDown={onKeyDown}
      {...treeProps}
    >
      {visible.map(({ row, haut }) => drawRow(row, haut))}
    </div>
  );
}
