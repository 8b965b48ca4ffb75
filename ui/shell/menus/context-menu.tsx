/*
 * Draws a menu in the shared menu layer, places it inside the window and handles its keys. The
 * focused DOM element is the only record of the current item: the enabled items are queried again
 * for each key, and no index is kept in state. The component doesn't hide itself; choosing,
 * leaving keys and outside events all call `onFermer` with a reason, and the owner does the rest.
 */
import { type KeyboardEvent, type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import './context-menu.css';
import { MenuDot, MenuItem, type MenuItemLooks } from './menu-item.tsx';
import { menuLayer } from './menu-layer.ts';
import { placeMenu, scrollingMenuHeight } from './place-menu.ts';

interface MenuAction extends MenuItemLooks {
  /** Distinct among its siblings. */
  id: string;
  onSelect(): void;
}

/**
 * The presence of `coche`, even when false, makes `MenuItem` draw a checkable item; an `action`
 * lacks it.
 */
export type ContextMenuItem =
  ({ type: 'action' } & MenuAction) | ({ type: 'case'; coche: boolean } & MenuAction);

/**
 * A group holds items only, so groups can't nest.
 */
export type ContextMenuEntry =
  | ContextMenuItem
  | { type: 'groupe'; id: string; libelle: string; couleur?: string; entrees: readonly ContextMenuItem[] }
  | { type: 'separateur'; id: string }
  /** A sentence that explains what the menu offers. */
  | { type: 'note'; id: string; libelle: string };

/** "dehors": a press outside, or the window lost the focus or changed its size. */
export type MenuCloseReason = 'dehors' | 'choix' | 'echap' | 'tab';

export interface ContextMenuProps {
  /** The accessible name. */
  libelle: string;
  entrees: readonly ContextMenuEntry[];
  /**
   * The wished position in window pixels; `placeMenu` may move the menu away from it.
   */
  x: number;
  y: number;
  /** Opened from the keyboard: the first item takes the focus. */
  auClavier: boolean;
  /** The owner then stops rendering the menu and decides where the focus goes. */
  onFermer(reason: MenuCloseReason): void;
  /** Scrolls rather than grow beyond the window. */
  defilant?: boolean;
  /** The button that opened the menu: a press on it isn't one outside. */
  ancre?: Element | null | undefined;
}

/**
 * The prefix match covers both `menuitem` and `menuitemcheckbox`; disabled buttons are left out,
 * so the keys skip them.
 */
const itemSelector = '[role^="menuitem"]:enabled';

export function ContextMenu(props: ContextMenuProps) {
  const { libelle, entrees, x, y, auClavier, onFermer, defilant = false, ancre } = props;
  const menu = useRef<HTMLDivElement>(null);
  const items = () => [...(menu.current?.querySelectorAll<HTMLElement>(itemSelector) ?? [])];

  // A layout effect runs before the browser paints, so the menu isn't seen flashing at an unplaced
  // position.
  useLayoutEffect(() => {
    const element = menu.current;
    if (!element) return;
    // Must be set before measuring, since the limit changes `offsetHeight`. The empty text lifts
    // an earlier limit.
    element.style.maxHeight = defilant ? `${scrollingMenuHeight(y, window.innerHeight)}px` : '';
    const size = { width: element.offsetWidth, height: element.offsetHeight };
    const { left, top } = placeMenu({ x, y }, size, { width: window.innerWidth, height: window.innerHeight });
    element.style.left = `${left}px`;
    element.style.top = `${top}px`;
    const first = auClavier ? element.querySelector<HTMLElement>(itemSelector) : null;
    // The menu itself takes the focus when opened by the pointer or when no item is enabled, so
    // that its key handler still receives keys.
    (first ?? element).focus({ preventScroll: true });
  }, [x, y, auClavier, defilant]);

  useEffect(() => {
    const leave = () => onFermer('dehors');
    const onMouseDown = ({ target }: MouseEvent) => {
      if (!(target instanceof Node) || menu.current?.contains(target) || ancre?.contains(target)) return;
      leave();
    };
    // Capturing on the window sees the press even if an element on the page stops its propagation.
    window.addEventListener('mousedown', onMouseDown, true);
    window.addEventListener('blur', leave);
    window.addEventListener('resize', leave);
    return () => {
      // The capture flag has to match the one used for adding, or the listener would stay.
      window.removeEventListener('mousedown', onMouseDown, true);
      window.removeEventListener('blur', leave);
      window.removeEventListener('resize', leave);
    };
  }, [onFermer, ancre]);

  const choose = (entry: ContextMenuItem) => {
    // The action runs first, so the owner settles the focus after the action has started.
    entry.onSelect();
    onFermer('choix');
  };

  const moveTo = (index: number) => {
    const all = items();
    // Wraps around: of 5 items, index 5 gives item 0 and -1 gives item 4. Without items the
    // remainder is NaN and `item` is undefined.
    const item = all[(index + all.length) % all.length];
    item?.focus({ preventScroll: true });
    if (defilant) item?.scrollIntoView({ block: 'nearest' });
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const all = items();
    const current = all.indexOf(document.activeElement as HTMLElement);
    const actions: Record<string, () => void> = {
      ArrowDown: () => moveTo(current + 1),
      // `current` is -1 while no item has the focus. Subtracting 1 then would ask for -2 and land
      // on the last but one.
      ArrowUp: () => moveTo(current < 0 ? -1 : current - 1),
      Home: () => moveTo(0),
      End: () => moveTo(-1),
      // A key that is held down doesn't choose. `preventDefault` below stops the button's own
      // reaction to Enter, so an item isn't clicked twice.
      Enter: () => !event.repeat && all[current]?.click(),
      ' ': () => !event.repeat && all[current]?.click(),
      Escape: () => onFermer('echap'),
      Tab: () => onFermer('tab'),
    };
    const action = actions[event.key];
    if (!action) return;
    // Handled keys go no further, so React handlers above the menu don't act on them too; other
    // keys pass through.
    event.preventDefault();
    event.stopPropagation();
    action();
  };

  const drawItem = (entry: ContextMenuItem): ReactNode => (
    <MenuItem key={entry.id} entry={entry} onChoose={() => choose(entry)} />
  );

  const drawEntry = (entry: ContextMenuEntry): ReactNode => {
    switch (entry.type) {
      case 'action':
      case 'case':
        return drawItem(entry);
      case 'separateur':
        return <hr key={entry.id} className="context-menu-separator" />;
      case 'note':
        return (
          <p key={entry.id} className="context-menu-note">
            {entry.libelle}
          </p>
        );
      case 'groupe':
        return (
          // biome-ignore lint/a11y/useSemanticElements: a fieldset has no place in a menu.
          <div key={entry.id} role="group" aria-label={entry.libelle}>
            <div className="context-menu-heading" aria-hidden>
              <MenuDot color={entry.couleur} />
              <span className="context-menu-label">{entry.libelle}</span>
            </div>
            {entry.entrees.map(drawItem)}
          </div>
        );
    }
  };

  // The portal moves only the DOM nodes: React events still bubble to the component that rendered
  // the menu.
  return createPortal(
    <div
      ref={menu}
      className="context-menu titlebar-no-drag"
      role="menu"
      aria-label={libelle}
      tabIndex={-1}
      onKeyDown={onKeyDown}
      onContextMenu={(event) => event.preventDefault()}
    >
      {entrees.map(drawEntry)}
    </div>,
    menuLayer(),
  );
}
