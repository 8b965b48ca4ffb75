/*
 * Renders a titled list of connection buttons, or nothing when there are no items. The item ids go
 * to useArrowKeys, which gives back props for the list and for each button, so that Tab stops at
 * one button and the arrow keys reach the others. A click calls the item's own onOpen, while both
 * ways to the context menu, mouse and keyboard, go through the shared actions. Removal goes to
 * onRemove by id, and without that callback neither the button nor the Delete key does anything.
 */
import { X } from 'lucide-react';
import { type KeyboardEvent, useId } from 'react';
import type { ProfileType } from '../../../model/profile.ts';
import { IconButton } from '../../shell/controls/icon-button.tsx';
import { currentCatalog } from '../../shell/locale/locale-store.ts';
import { isMenuKey } from '../../shell/menus/is-menu-key.ts';
import { TypeIcon } from '../../shell/tabs/type-icon.tsx';
import { ProfileMark, type ProfileMarkProps, statutName } from '../profile-mark.tsx';
import './quick-list.css';
import type { MenuSubject, SidebarActions } from './sidebar-actions.ts';
import { useArrowKeys } from './use-arrow-keys.ts';

export interface QuickListItem extends ProfileMarkProps {
  id: string;
  name: string;
  type: ProfileType;
  /** Where it leads: tells items of the same name apart. */
  detail: string;
  /** What its context menu is about; without one it has none. */
  subject: MenuSubject | undefined;
  onOpen(): void;
}

export interface QuickListProps {
  title: string;
  items: readonly QuickListItem[];
  actions: SidebarActions;
  /** Takes an item off the list. */
  onRemove?: (id: string) => void;
}

/** Connections within reach above the tree: one click opens them. */
export function QuickList({ title, items, actions, onRemove }: QuickListProps) {
  const { t } = currentCatalog();
  // Joins the section to its heading; useId keeps the ids apart when several lists are on the
  // page.
  const titleId = useId();
  const { listProps, stopProps } = useArrowKeys(items.map(({ id }) => id));
  // Stays below the hooks: React needs the same hooks on every render, also when the list goes
  // from empty to filled.
  if (items.length === 0) return null;

  const onItemKeyDown = (event: KeyboardEvent<HTMLElement>, { id, subject }: QuickListItem) => {
    // An item without a subject falls through to the Delete test, so the menu key is left alone
    // there.
    if (subject && isMenuKey(event)) {
      event.preventDefault();
      actions.ouvrirMenuClavier(event.currentTarget, subject);
    } else if (onRemove && event.key === 'Delete') {
      // Tab skips the remove button because of its tabIndex of -1, so this key is how the keyboard
      // removes an item.
      onRemove(id);
    }
  };

  return (
    <section className="quick-list" aria-labelledby={titleId}>
      <h3 id={titleId}>{title}</h3>
      <ul {...listProps}>
        {items.map((item) => (
          <li key={item.id} className="quick-item">
            <button
              type="button"
              className="quick-item-open"
              data-tooltip={item.detail}
              aria-label={[item.name, item.detail, statutName(item.statut, t)].filter(Boolean).join(', ')}
              {...stopProps(item.id)}
              // The second click of a double-click would open a second session.
              onClick={(event) => event.detail < 2 && item.onOpen()}
              onKeyDown={(event) => onItemKeyDown(event, item)}
              onContextMenu={(event) => item.subject && actions.handleContextMenu(event, item.subject)}
            >
              <ProfileMark statut={item.statut} couleur={item.couleur} />
              <TypeIcon type={item.type} />
              <span className="quick-item-name">{item.name}</span>
            </button>
            {onRemove && (
              <IconButton
                className="quick-item-remove"
                label={t.removeFromRecents}
                tabIndex={-1}
                onClick={() => onRemove(item.id)}
              >
                <X />
              </IconButton>
            )}
          </li>
        ))}
      </ul>
    </section>
  );
}
