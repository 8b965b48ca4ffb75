/*
 * Shows a menu at a point, drawn through a portal into the element from menuLayer. When it mounts
 * it remembers which element had the focus, measures itself, moves to where it fits and takes the
 * focus. Arrow keys, Home and End then move between its buttons. Escape, Tab and choosing an entry
 * give the focus back before they call onClose, whereas the window listeners call onClose alone.
 */
import { type KeyboardEvent, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import '../../shell/menus/context-menu.css';
import { MenuItem } from '../../shell/menus/menu-item.tsx';
import { menuLayer } from '../../shell/menus/menu-layer.ts';
import { placeMenuInWindow } from './place-menu-in-window.ts';

export interface SidebarMenuEntry {
  /**
   * Also the React key of the entry, so it must be unique within one menu.
   */
  libelle: string;
  /** For what can be on or off. */
  coche?: boolean;
  onSelect(): void;
}

export interface SidebarMenuProps {
  /** The accessible name. */
  libelle: string;
  entrees: readonly (SidebarMenuEntry | 'separateur')[];
  x: number;
  y: number;
  /** Opened from the keyboard: the first entry takes the focus. */
  auClavier: boolean;
  onClose(): void;
}

/** The context menu of the sidebar. Any click in the window closes it. */
export function SidebarMenu({ libelle, entrees, x, y, auClavier, onClose }: SidebarMenuProps) {
  const menu = useRef<HTMLDivElement>(null);
  // Read during the first render, before the layout effect below moves the focus into the menu.
  const [opener] = useState(() => document.activeElement);
  const buttons = () => [...(menu.current?.querySelectorAll('button') ?? [])];

  // Runs before the browser paints, so the menu isn't seen at its unplaced position. The size can
  // be measured only once the element is in the document.
  useLayoutEffect(() => {
    const element = menu.current;
    if (!element) return;
    const size = { width: element.offsetWidth, height: element.offsetHeight };
    const { innerWidth: width, innerHeight: height } = window;
    const { left, top } = placeMenuInWindow({ x, y }, size, { width, height });
    element.style.left = `${left}px`;
    element.style.top = `${top}px`;
    const first = auClavier ? element.querySelector('button') : null;
    // Opened with the mouse, the menu itself takes the focus, or its key handler would get no
    // keys.
    (first ?? element).focus({ preventScroll: true });
  }, [x, y, auClavier]);

  useEffect(() => {
    window.addEventListener('click', onClose);
    window.addEventListener('contextmenu', onClose);
    return () => {
      window.removeEventListener('click', onClose);
      window.removeEventListener('contextmenu', onClose);
    };
  }, [onClose]);

  /** Before an entry acts: a dialog that it opens gives the focus back to where it found it. */
  const leave = () => {
    if (opener instanceof HTMLElement) opener.focus({ preventScroll: true });
    onClose();
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const { key } = event;
    if (key === 'Tab') {
      // Goes on from the row.
      leave();
      // The default isn't prevented, so the browser still does its own Tab move, now starting from
      // the opener.
      return;
    }
    const all = buttons();
    // This is -1 while the menu itself has the focus: ArrowDown then goes to entry 0 and ArrowUp
    // to the last. With 3 entries, ArrowDown on the last gives (2 + 1) % 3 = 0.
    const current = all.indexOf(document.activeElement as HTMLButtonElement);
    const targets: Record<string, number> = {
      ArrowDown: (current + 1) % all.length,
      ArrowUp: current > 0 ? current - 1 : all.length - 1,
      Home: 0,
      End: all.length - 1,
    };
    const target = targets[key];
    // Past this line, a missing target can only mean Escape.
    if (target === undefined && key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    if (target === undefined) leave();
    else all[target]?.focus({ preventScroll: true });
  };

  return createPortal(
    <div
      ref={menu}
      className="context-menu"
      role="menu"
      aria-label={libelle}
      tabIndex={-1}
      onKeyDown={onKeyDown}
      onContextMenu={(event) => {
        event.preventDefault();
        // Keeps a right click inside the menu from reaching the window listener, which would close
        // it.
        event.stopPropagation();
      }}
    >
      {entrees.map((entry, index) =>
        entry === 'separateur' ? (
          <hr key={index} className="context-menu-separator" />
        ) : (
          <MenuItem
            key={entry.libelle}
            entry={entry}
            onChoose={() => {
              leave();
              entry.onSelect();
            }}
          />
        ),
      )}
    </div>,
    menuLayer(),
  );
}
