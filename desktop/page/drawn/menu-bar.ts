/*
 * Draws a menu bar within the page and runs its commands, chosen by pointer, by keys in the bar or
 * by shortcuts pressed in the page. setMenus turns the menus into titles and a flat list of
 * commands, which #pressInPage searches for a matching chord. #openMenu goes through #enter, which
 * remembers the page's focus and moves it to a title, and then hangs a MenuPopup there, whose
 * callbacks run a command or step to a neighbour. #putAway ends the use of the bar; close also
 * gives the focus back.
 */
import type { DrawnMenuCommand, DrawnMenuItem, DrawnSubmenu } from '../../drawn-messages.ts';
import { findTyped, nextUsable, TypedText } from './choosing.ts';
import { isBrowserChord, matchesChord } from './chords.ts';
import { element } from './element.ts';
import { MenuPopup } from './menu-popup.ts';
import { offerToPage } from './page-keys.ts';
import { isMac, type Surface, whenDocumentHasRoot } from './surface.ts';

const height = '30px';

/** What the browser does by itself, with the same chords. */
const browserRoles = ['undo', 'redo', 'cut', 'copy', 'paste', 'selectAll', 'zoomIn', 'zoomOut', 'resetZoom'];

export class MenuBar {
  readonly #surface: Surface;
  readonly #run: (command: DrawnMenuCommand) => void;
  readonly #bar = element('div', { class: 'menu-bar', role: 'menubar', hidden: true });
  readonly #typed = new TypedText();
  #menus: DrawnSubmenu[] = [];
  #commands: DrawnMenuCommand[] = [];
  #isVisible = false;
  #titles: HTMLElement[] = [];
  /**
   * Set only while #use is set as well: #openMenu enters the bar first, and #putAway clears both.
   */
  #open: { index: number; popup: MenuPopup } | undefined;
  /** While the bar is in use: what gets the focus back, if anything had it. */
  #use: { focused: HTMLElement | undefined } | undefined;
  /**
   * True from the press on a title until the button comes up anywhere; the popup asks for it
   * through isDragging.
   */
  #isDragging = false;
  /** An Alt key that went down alone; it opens the menu bar when it comes up. */
  #lonelyAlt: KeyboardEvent | undefined;

  constructor(surface: Surface, run: (command: DrawnMenuCommand) => void) {
    this.#surface = surface;
    this.#run = run;
    surface.root.append(this.#bar);
    surface.onKey(this.#bar, (event) => this.#press(event));
    // Capturing at the window hears a key before the elements of the page do, so #pressInPage can
    // decide when the page gets its turn.
    window.addEventListener('keydown', (event) => this.#pressInPage(event), true);
    window.addEventListener('keyup', (event) => this.#releaseInPage(event), true);
    window.addEventListener('pointerup', () => {
      this.#isDragging = false;
    });
    const closeOutside = (event: Event) => {
      // A click or a lost window while Alt is down means that the key wasn't pressed for the menu.
      this.#lonelyAlt = undefined;
      if (!surface.owns(event)) this.close();
    };
    window.addEventListener('pointerdown', closeOutside, true);
    // The focus has already reached something in the page, so the bar is only put away; close
    // would pull the focus back to where it was before.
    window.addEventListener('focusin', (event) => !surface.owns(event) && this.#use && this.#putAway(), true);
    // Capturing also hears the blur of each element in the page; only that of the window itself
    // counts.
    window.addEventListener('blur', (event) => event.target === window && closeOutside(event), true);
  }

  setMenus(menus: DrawnMenuItem[]): void {
    // Comes first because the open menu is known by its index among the old titles.
    this.close();
    this.#menus = menus.filter((menu) => menu.type === 'submenu');
    this.#commands = commandsOf(menus);
    this.#titles = this.#menus.map(({ label }, index) => this.#drawTitle(label, index));
    this.#bar.replaceChildren(...this.#titles);
    this.#layOut();
  }

  setVisible(visible: boolean): void {
    this.#isVisible = visible;
    this.#layOut();
  }

  /** A hidden bar shows itself while it is used, over the page. */
  #layOut(): void {
    const hasRoom = this.#isVisible && this.#menus.length > 0;
    this.#bar.hidden = !hasRoom && !this.#use;
    whenDocumentHasRoot(({ style }) => {
      style.setProperty('--menu-bar-height', hasRoom ? height : '0px');
      // The padding then counts as part of the root's height, so a root as high as the window
      // doesn't grow by the height of the bar.
      style.setProperty('box-sizing', 'border-box', 'important');
      style.setProperty('padding-top', 'var(--menu-bar-height)', 'important');
    });
  }

  #drawTitle(label: string, index: number): HTMLElement {
    const title = element(
      'div',
      { class: 'title', role: 'menuitem', 'aria-haspopup': 'menu', 'aria-expanded': 'false', tabindex: -1 },
      label,
    );
    // Keeps the press from moving the focus by itself; #enter has to see first what had it.
    title.addEventListener('mousedown', (event) => event.preventDefault());
    title.addEventListener('pointerdown', (event) => {
      if (event.button !== 0) return;
      if (this.#open?.index === index) return this.close();
      this.#isDragging = true;
      this.#openMenu(index);
    });
    // With one menu open, passing over another title is enough to switch to it.
    title.addEventListener('pointerenter', () => this.#open && this.#openMenu(index));
    // Assistive technology clicks without a pointer.
    title.addEventListener('click', (event) => event.detail === 0 && this.#openMenu(index));
    return title;
  }

  /**
   * Only the first call of a use records the focus, since later ones would find it in the bar and
   * lose the way back. The layout comes before the focus, because a hidden title can't take it.
   */
  #enter(index: number): void {
    if (!this.#use) {
      this.#use = { focused: this.#surface.focusedInPage() };
      this.#layOut();
    }
    this.#closeMenu();
    this.#titles[index]?.focus();
  }

  #openMenu(index: number): void {
    const menu = this.#menus[index];
    const title = this.#titles[index];
    if (!menu || !title) return;
    // Also closes the menu that was open, so it has to run before the new one is recorded in
    // #open.
    this.#enter(index);
    const popup = new MenuPopup(this.#surface, menu.label, menu.items, {
      choose: (command) => {
        // Closing first puts the focus back in the page, so a command that works on the focused
        // element finds the right one.
        this.close();
        this.#run(command);
      },
      leave: (to) => {
        // Going back enters the title again, which closes the popup and leaves the bar in use.
        if (to === 'back') this.#enter(index);
        else this.#openFirst(this.#neighbour(index, to === 'next' ? 1 : -1));
      },
      isDragging: () => this.#isDragging,
    });
    popup.showAt(title.getBoundingClientRect(), 'below');
    title.setAttribute('aria-expanded', 'true');
    this.#open = { index, popup };
  }

  #openFirst(index: number): void {
    this.#openMenu(index);
    this.#open?.popup.focusFirst();
  }

  #neighbour(index: number, step: 1 | -1): number {
    // The added length keeps the result from going below zero: with 4 menus, a step left from 0
    // gives 3 % 4, the last one.
    return (index + step + this.#menus.length) % this.#menus.length;
  }

  #closeMenu(): void {
    if (!this.#open) return;
    this.#titles[this.#open.index]?.setAttribute('aria-expanded', 'false');
    this.#open.popup.remove();
    this.#open = undefined;
  }

  /** Ends the use of the bar and gives the focus back. */
  close(): void {
    // Read before #putAway clears it. Where the remembered element has left the document, or there
    // was none, the bar merely gives up its own focus.
    const use = this.#use;
    if (!use) return;
    this.#putAway();
    if (use.focused?.isConnected) use.focused.focus({ preventScroll: true });
    else (this.#surface.root.activeElement as HTMLElement | null)?.blur();
  }

  #putAway(): void {
    this.#use = undefined;
    this.#closeMenu();
    this.#layOut();
  }

  #press(event: KeyboardEvent): boolean {
    const current = this.#titles.indexOf(this.#surface.root.activeElement as HTMLElement);
    // Every title can be entered, so nextUsable only serves to go round at the ends.
    const usable = this.#menus.map(() => true);
    const typed = this.#typed.add(event);
    switch (event.key) {
      case 'ArrowRight':
        this.#enter(nextUsable(usable, current, 1));
        break;
      case 'ArrowLeft':
        this.#enter(nextUsable(usable, current, -1));
        break;
      case 'Home':
        this.#enter(0);
        break;
      case 'End':
        this.#enter(usable.length - 1);
        break;
      case 'ArrowDown':
      case 'ArrowUp':
      case 'Enter':
      case ' ':
        this.#openFirst(current);
        break;
      case 'Escape':
      case 'Tab':
      case 'Alt':
      case 'F10':
        this.close();
        break;
      default: {
        if (!typed) return false;
        const found = findTyped(
          this.#menus.map(({ label }) => label),
          current,
          typed,
        );
        if (found >= 0) this.#openFirst(found);
      }
    }
    return true;
  }

  /** The page comes first: a terminal keeps the chords that belong to its shell. */
  #pressInPage(event: KeyboardEvent): void {
    // Leaves out events made by a script, keys that are composing a character, and keys in the bar
    // itself, which #press handles.
    if (!event.isTrusted || event.isComposing || this.#surface.owns(event)) return;
    const isAltAlone = event.key === 'Alt' && !event.ctrlKey && !event.shiftKey && !event.metaKey;
    // Any other key going down clears it, so Alt+F doesn't open the bar when Alt comes up.
    this.#lonelyAlt = isAltAlone && !isMac ? event : undefined;

    const command = this.#commands.find(
      ({ enabled, shortcut }) => enabled && shortcut && matchesChord(event, shortcut.chord),
    );
    // Leaves the event untouched, so that the browser does the work on its own.
    if (command?.role && browserRoles.includes(command.role)) return;
    if (!command && !isBrowserChord(event, isMac)) return;
    // Chords of the browser that belong to no command get this far just to be offered to the page;
    // of those, only F10 does something below.
    if (!offerToPage(event)) return;
    // A key held down must not close one tab after the other.
    if (command && (!event.repeat || command.role)) this.#run(command);
    else if (event.key === 'F10' && !isMac) this.#enter(0);
  }

  #releaseInPage(event: KeyboardEvent): void {
    if (event.key !== 'Alt' || !event.isTrusted) return;
    const down = this.#lonelyAlt;
    this.#lonelyAlt = undefined;
    // A remote desktop keeps the key for itself.
    if (!down || down.defaultPrevented || this.#menus.length === 0) return;
    event.preventDefault();
    this.#enter(0);
  }
}

/**
 * Collects commands from any depth in the order of the menus, so the first enabled one wins where
 * two share a chord. Disabled ones are kept here and passed over at the key press.
 */
function commandsOf(items: readonly DrawnMenuItem[]): DrawnMenuCommand[] {
  return items.flatMap((item) => {
    if (item.type === 'submenu') return commandsOf(item.items);
    return item.type === 'command' ? [item] : [];
  });
}
