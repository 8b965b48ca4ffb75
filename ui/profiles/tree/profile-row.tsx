/*
 * Draws one profile of the sidebar's tree as a single `treeitem`. Everything shown comes in
 * through flat props, and everything the user does goes out through `actions` with the profile's
 * id or a menu subject. The one piece of state kept here is whether the pointer is over the row,
 * which decides if the two buttons exist. Key presses are handled here first and then bubble to
 * the tree, which moves the focus.
 */
import { Pencil, Trash2 } from 'lucide-react';
import { type KeyboardEvent, type MouseEvent, memo, useState } from 'react';
import type { Dictionary } from '../../../main/catalog/message-catalog.ts';
import type { ProfileType } from '../../../model/profile.ts';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { formatUserHost } from '../../shell/locale/format-user-host.ts';
import { isMenuKey } from '../../shell/menus/is-menu-key.ts';
import { TypeIcon } from '../../shell/tabs/type-icon.tsx';
import { ProfileMark, type ProfileMarkProps, statutName } from '../profile-mark.tsx';
import type { SidebarActions } from '../sidebar/sidebar-actions.ts';
import type { RowPlace } from './profile-tree-rows.ts';
import { type TreeRowPosition, treeRowStyle } from './tree-row-style.ts';

export interface ProfileRowProps extends RowPlace, TreeRowPosition, ProfileMarkProps {
  id: string;
  nom: string;
  utilisateur: string;
  hote: string;
  port: number;
  type: ProfileType;
  dossier: string;
  focalisable: boolean;
  t: Dictionary;
  actions: SidebarActions;
}

/**
 * `memo` compares the props one by one, so a row is drawn again only when one of its own values
 * changes. This helps only as long as `t` and `actions` stay the same objects between renders of
 * the tree.
 */
export const ProfileRow = memo(function ProfileRow(props: ProfileRowProps) {
  const { id, nom, type, couleur, dossier, statut, focalisable, niveau, rang, taille, t, actions } = props;
  // Two buttons in every row would double the time that a long list takes to draw.
  const [isPointedAt, setPointedAt] = useState(false);
  const address = formatUserHost(props.utilisateur, props.hote, props.port);
  // Shared by the menu key and the right click, so both open the menu for the same profile and
  // folder.
  const subject = { type: 'profile', groupName: dossier, profileId: id } as const;

  const onKeyDown = (event: KeyboardEvent<HTMLElement>) => {
    if (isMenuKey(event)) {
      // Also tells the tree's own key handler, which the event reaches next, to leave this key
      // alone: it returns early on `defaultPrevented`.
      event.preventDefault();
      actions.ouvrirMenuClavier(event.currentTarget, subject);
    } else {
      actions.profileKeyDown(event, id);
    }
  };
  // Neither the focus nor the row itself has anything to do with what these buttons do.
  const keepToItself = {
    tabIndex: -1,
    // Pressing the mouse on a button would move the focus to it even with `tabIndex` -1.
    // Preventing the default leaves the focus where it was.
    onMouseDown: (event: MouseEvent) => event.preventDefault(),
    // Without this, two quick clicks on a button would bubble up to the row and connect the
    // profile.
    onDoubleClick: (event: MouseEvent) => event.stopPropagation(),
  };

  return (
    <div
      className="tree-row profile-row"
      style={treeRowStyle('profil', props)}
      role="treeitem"
      tabIndex={focalisable ? 0 : -1}
      data-cle={id}
      aria-label={[nom, address, statutName(statut, t)].filter(Boolean).join(', ')}
      aria-level={niveau}
      aria-posinset={rang}
      aria-setsize={taille}
      onPointerEnter={() => setPointedAt(true)}
      onPointerLeave={() => setPointedAt(false)}
      onFocus={() => actions.focusItem(id)}
      onDoubleClick={() => actions.connectProfile(id)}
      onKeyDown={onKeyDown}
      onContextMenu={(event) => actions.handleContextMenu(event, subject)}
    >
      <ProfileMark statut={statut} couleur={couleur} />
      <TypeIcon type={type} />
      <span className="profile-row-texts">
        <span className="profile-row-name" data-tooltip={nom} data-tooltip-if-cut="">
          {nom}
        </span>
        <span className="profile-row-address" data-tooltip={address} data-tooltip-if-cut="">
          {address}
        </span>
      </span>
      {isPointedAt && (
        <span className="profile-row-buttons">
          <IconButton label={t.edit} {...keepToItself} onClick={() => actions.editProfile(id)}>
            <Pencil />
          </IconButton>
          <IconButton label={t.delete} {...keepToItself} onClick={() => actions.askDeleteProfile(id)}>
            <Trash2 />
          </IconButton>
        </span>
      )}
    </div>
  );
});
