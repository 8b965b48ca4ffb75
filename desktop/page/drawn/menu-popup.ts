/*
 * Draws an open menu as a column of rows and runs it by pointer and keyboard. The focused row is
 * the highlighted one: hovering, arrow keys and typed letters all end in #focus, which also closes
 * an open submenu. A submenu is another MenuPopup, whose owner hands choices on and turns every
 * way of leaving except "next" into a return to the parent row. What a choice or a departure leads
 * to is up to the owner; the menu doesn't remove itself after either. Call showAt before
 * focusFirst, because rows can take focus only once they are in the document.
 */
import type { DrawnMenuCommand, DrawnMenuItem } from '../../drawn-messages.ts';
import { findTyped, nextUsable, TypedText } from './choosing.ts';
import { element, icon } from './element.ts';
import type { Surface } from './surface.ts';

export interface MenuOwner {
  choose(command: DrawnMenuCommand): void;
  /** "back" closes this menu alone, the others go on to the neighbour in the menu bar. */
  leave(to: 'back' | 'previous' | 'next'): void;
  /** Whether the mouse button went down in the menu bar and is still held. */
  isDragging(): boolean;
}

const gap = 4;

/** One open menu. Removing its element closes it. */
export class MenuPopup {
  readonly element: HTMLElement;
  readonly #surface: Surface;
  readonly #items: readonly DrawnMenuItem[];
  readonly #owner: MenuOwner;
  readonly #rows: HTMLElement[];
  readonly #typed = new TypedText();
  /**
   * At most one child menu is open, kept with its row so that closing it can reset the row's
   * aria-expanded.
   */
  #submenu: { popup: MenuPopup; row: HTMLElement } | undefined;

  constructor(surface: Surface, label: string, items: readonly DrawnMenuItem[], owner: MenuOwner) {
    this.#surface = surface;
    this.#items = items;
    this.#owner = owner;
    this.#rows = items.map((item, index) => this.#drawRow(item, index));
    this.element = element('div', { class: 'menu', role: 'menu', 'aria-label': label }, ...this.#rows);
    surface.onKey(this.element, (event) => this.#press(event));
  }

  /** Under a title of the menu bar, or beside a row of the menu around; always whole inside the window. */
  showAt(anchor: DOMRect, side: 'below' | 'beside'): void {
    // The element has no size until it is in the document, so it must be appended before it is
    // measured.
    this.#surface.root.append(this.element);
    const { offsetWidth: width, offsetHeight: height } = this.element;
    const wanted =
      side === 'below' ? { x: anchor.left, y: anchor.bottom } : { x: anchor.right, y: anchor.top };
    // In a window 1000 wide, a submenu 200 wide beside a row from 700 to 900 would end at 1100,
    // past 996, so it turns to the left side and starts at 500.
    const turned = side === 'beside' && wanted.x + width > innerWidth - gap ? anchor.left - width : wanted.x;
    // The lower bound is applied last: a menu wider than the window keeps its left edge in view.
    this.element.style.left = `${Math.max(gap, Math.min(turned, innerWidth - width - gap))}px`;
    this.element.style.top = `${Math.max(gap, Math.min(wanted.y, innerHeight - height - gap))}px`;
  }

  focusFirst(): void {
    this.#focus(nextUsable(this.#usable(), -1, 1));
  }

  remove(): void {
    // The submenu's element hangs in the surface root, not inside this one, so it has to be
    // removed separately.
    this.#closeSubmenu();
    this.element.remove();
  }

  #closeSubmenu(): void {
    this.#submenu?.popup.remove();
    this.#submenu?.row.setAttribute('aria-expanded', 'false');
    this.#submenu = undefined;
  }

  #usable(): boolean[] {
    return this.#items.map((item) => item.type === 'submenu' || (item.type === 'command' && item.enabled));
  }

  #focus(index: number): void {
    this.#closeSubmenu();
    this.#rows[index]?.focus();
  }

  #drawRow(item: DrawnMenuItem, index: number): HTMLElement {
    if (item.type === 'separator') return element('div', { role: 'separator' });
    const isSubmenu = item.type === 'submenu';
    const shortcut = isSubmenu ? undefined : item.shortcut?.text;
    const row = element(
      'div',
      {
        ...{ class: 'item', role: 'menuitem', tabindex: -1, 'aria-label': item.label },
        'aria-haspopup': isSubmenu && 'menu',
        'aria-expanded': isSubmenu && 'false',
        'aria-disabled': !isSubmenu && !item.enabled && 'true',
        'aria-keyshortcuts': shortcut,
      },
      element('span', {}, item.label),
      shortcut && element('kbd', {}, shortcut),
      isSubmenu && icon('M9 6l6 6-6 6'),
    );
    row.addEventListener('pointermove', ({ movementX, movementY }) => {
      // A menu that opens under a resting pointer must not take it for a choice.
      if ((movementX || movementY) && this.#surface.root.activeElement !== row) this.#hover(index);
    });
    // A press that began in the menu bar and ends here makes no click on the row, so the release
    // itself counts as the choice.
    row.addEventListener('pointerup', () => this.#owner.isDragging() && this.#choose(index));
    row.addEventListener('click', () => this.#choose(index));
    return row;
  }

  #hover(index: number): void {
    // Over a separator or a disabled row, the focus and any open submenu stay as they are.
    if (!this.#usable()[index]) return;
    this.#focus(index);
    if (this.#items[index]?.type === 'submenu') this.#openSubmenu(index);
  }

  #choose(index: number): void {
    const item = this.#items[index];
    if (item?.type === 'submenu') this.#openSubmenu(index);
    else if (item?.type === 'command' && item.enabled) this.#owner.choose(item);
  }

  #openSubmenu(index: number): MenuPopup | undefined {
    const item = this.#items[index];
    const row = this.#rows[index];
    if (item?.type !== 'submenu' || !row) return undefined;
    this.#closeSubmenu();
    const popup = new MenuPopup(this.#surface, item.label, item.items, {
      ...this.#owner,
      // "back" and "previous" only close the submenu and focus its row again; "next" travels up
      // through all parents to the menu bar.
      leave: (to) => (to === 'next' ? this.#owner.leave(to) : this.#focus(index)),
    });
    popup.showAt(row.getBoundingClientRect(), 'beside');
    row.setAttribute('aria-expanded', 'true');
    this.#submenu = { popup, row };
    return popup;
  }

  #press(event: KeyboardEvent): boolean {
    // This is -1 when no row has the focus; the lookups below then find no item.
    const current = this.#rows.indexOf(this.#surface.root.activeElement as HTMLElement);
    const usable = this.#usable();
    const typed = this.#typed.add(event);
    switch (event.key) {
      case 'ArrowDown':
        this.#focus(nextUsable(usable, current, 1));
        break;
      case 'ArrowUp':
        this.#focus(nextUsable(usable, Math.max(current, 0), -1));
        break;
      case 'Home':
        this.#focus(nextUsable(usable, -1, 1));
        break;
      case 'End':
        this.#focus(nextUsable(usable, 0, -1));
        break;
      case 'ArrowRight': {
        // On a row without a submenu nothing opens, and the key moves on to the next menu instead.
        const submenu = this.#openSubmenu(current);
        if (submenu) submenu.focusFirst();
        else this.#owner.leave('next');
        break;
      }
      case 'ArrowLeft':
        this.#owner.leave('previous');
        break;
      case 'Escape':
        this.#owner.leave('back');
        break;
      case 'Enter':
      case ' ':
        // A key still held from opening the menu must not choose a row, but it still counts as
        // handled.
        if (event.repeat) break;
        if (this.#items[current]?.type === 'submenu') this.#openSubmenu(current)?.focusFirst();
        else this.#choose(current);
        break;
      default:
        if (!typed) return false;
        this.#focusTyped(typed, current);
    }
    return true;
  }

  #focusTyped(typed: string, current: number): void {
    const usable = this.#usable();
    // One label per item, separators included, keeps the found index equal to the row's index.
    const labels = this.#items.map((item, index) => ('label' in item && usable[index] ? item.label : ''));
    const found = findTyped(labels, current, typed);
    if (found >= 0) this.#focus(found);
  }
}
