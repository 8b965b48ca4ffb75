/*
 * Draws the application menu in each window's page and runs what is chosen there. Items are turned
 * into plain descriptions with numbers, since a click handler can't be sent to a page; the page
 * answers with a number, which is looked up here. The current menus and the hidden windows are
 * remembered, so a page that opens later, or replaces another, is brought up to date at once.
 */
import type { DrawnPage, DrawnPages } from './drawn.ts';
import { chordText, parseAccelerator, standardAccelerator } from './drawn-accelerators.ts';
import type { DrawnMenuItem } from './drawn-messages.ts';
import type { MenuItem, Menus } from './menus.ts';
import type { AppWindow } from './window.ts';

export function createDrawnMenuBar(pages: DrawnPages, platform = process.platform): Menus {
  /** The newest document of each window. */
  const documents = new Map<AppWindow, DrawnPage>();
  // Kept apart from the pages, so a bar that was hidden stays hidden when the window gets a new
  // document.
  const hidden = new WeakSet<AppWindow>();
  let menus: DrawnMenuItem[] = [];
  let actions = new Map<number, (window: AppWindow) => void>();
  // Numbers are never used twice, so a click in a menu that was just replaced can't hit another item.
  let lastId = 0;

  const describe = (item: MenuItem): DrawnMenuItem => {
    if ('type' in item) return item;
    // Submenus get no number, as only commands can be chosen.
    if ('submenu' in item) {
      return { type: 'submenu', label: item.label, items: item.submenu.map(describe) };
    }
    const id = ++lastId;
    const role = 'role' in item ? item.role : undefined;
    // An item's own accelerator goes before the standard one of its role.
    const accelerator = item.accelerator ?? (role && standardAccelerator(role, platform));
    const chord = accelerator ? parseAccelerator(accelerator, platform) : undefined;
    actions.set(id, 'role' in item ? (window) => pages.runRole(item.role, window) : item.click);
    return {
      type: 'command',
      id,
      label: item.label,
      enabled: 'role' in item || item.enabled !== false,
      ...(role && { role }),
      ...(chord && { shortcut: { chord, text: chordText(chord, platform) } }),
    };
  };

  pages.on('opened', (page) => {
    const { window } = page;
    if (!window) return;
    // Only the first document of a window adds this listener; later ones just replace the entry.
    if (!documents.has(window)) window.on('closed', () => documents.delete(window));
    documents.set(window, page);
    // `actions` is read at the moment of the click, so a number from replaced menus finds nothing
    // and is ignored.
    page.on('menu-chosen', (id) => actions.get(Number(id))?.(window));
    page.send('show-menu-bar', !hidden.has(window));
    page.send('set-menus', menus);
  });
  pages.on('menu-bar-visible-changed', (window, visible) => {
    if (visible) hidden.delete(window);
    else hidden.add(window);
    // A window without a page yet gets the state when one opens.
    documents.get(window)?.send('show-menu-bar', visible);
  });

  return {
    setApplicationMenu(items) {
      // Emptied before the items are described, because `describe` fills it with the new numbers.
      actions = new Map();
      menus = items.map(describe);
      for (const page of documents.values()) page.send('set-menus', menus);
    },
  };
}
