/*
 * Checks the menu bar and the dock menu through the data they return and through a fake window
 * that records what reaches it. The helpers find items by their translated label, so the tests
 * depend on the current language, French unless a test changes it. No real menu is shown.
 */
import { afterEach, expect, test } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import type { MenuItem } from '../../../desktop/menus.ts';
import { setLocale } from '../../catalog/message-catalog.ts';
import { type ApplicationMenuOptions, applicationMenu } from './application-menu.ts';
import { dockMenu } from './dock-menu.ts';

// The language is shared by the whole module and the first test switches it to English; without
// this reset the later tests would look for French labels in an English menu.
afterEach(() => setLocale('fr'));

const openWindow = () => createFakeShell().windows.create();

/**
 * Defaults to a packaged build outside macOS with no main window. The given options are spread
 * last, so that a test names only what differs.
 */
function build(options: Partial<ApplicationMenuOptions> = {}): MenuItem[] {
  const nothing = () => {};
  return applicationMenu({
    ...{ isMac: false, isPackaged: true, isStoreBuild: false },
    ...{ getMainWindow: () => undefined, createMainWindow: nothing, openProductPage: nothing },
    ...{ reportProblem: nothing, copySupportAddress: nothing },
    ...options,
  });
}

/** Labels of a menu, each separator as a line. */
function outline(items: readonly MenuItem[]): string[] {
  return items.map((item) => ('label' in item ? item.label : '-'));
}

/**
 * A label that isn't found, or an item without a submenu, gives an empty list, so a wrong label
 * shows up in the comparison instead of as an exception.
 */
function submenu(items: readonly MenuItem[], label: string): readonly MenuItem[] {
  const item = items.find((candidate) => 'label' in candidate && candidate.label === label);
  return item && 'submenu' in item ? item.submenu : [];
}

function click(items: readonly MenuItem[], label: string): void {
  const item = items.find((candidate) => 'label' in candidate && candidate.label === label);
  if (item && 'click' in item) item.click(undefined);
}

test('the menu bar follows the system, the build and the language', () => {
  expect(outline(build())).toEqual(['Fichier', 'Edition', 'Affichage', 'Fenêtre', 'Aide']);
  // Outside macOS the file menu ends with settings and quit, each in a group of its own.
  expect(outline(submenu(build(), 'Fichier')).slice(-4)).toEqual(['-', 'Réglages…', '-', 'Quitter Tolvix']);
  // The first item tells the builds apart: zoom in a packaged one, reload in development.
  expect(outline(submenu(build(), 'Affichage'))[0]).toBe('Zoom par défaut');
  expect(outline(submenu(build({ isPackaged: false }), 'Affichage'))[0]).toBe('Recharger');

  // The store build leaves the new connection alone in its group, so a separator follows it
  // directly, with no local terminal between.
  const storeMenu = build({ isMac: true, isStoreBuild: true });
  expect(outline(storeMenu)[0]).toBe('Tolvix');
  expect(outline(submenu(storeMenu, 'Fichier')).slice(0, 4)).toEqual([
    ...['Nouvelle connexion…', '-', "Fermer l'onglet", '-'],
  ]);
  setLocale('en');
  expect(outline(build())[0]).toBe('File');
});

test('menu commands reach the main window, and do nothing without one', () => {
  const window = openWindow();
  const menu = build({ getMainWindow: () => window });
  click(submenu(menu, 'Fichier'), 'Onglet 3');
  click(submenu(menu, 'Fenêtre'), 'Agrandir');
  // Tab 3 travels as index 2, and the maximize item changes the window itself without sending the
  // page an event.
  expect([window.sent, window.state]).toEqual([[['switchTab', 2]], 'maximized']);
  // Quitting goes through the window's close, which destroys the fake window.
  click(submenu(menu, 'Fichier'), 'Quitter Tolvix');
  expect(window.destroyed).toBe(true);
  expect(() => click(submenu(build(), 'Fichier'), 'Onglet 3')).not.toThrow();
});

test('the dock offers recent connections', () => {
  const window = openWindow();
  // Starts minimized, so that the state 'normal' and the focus expected below can only come from
  // the click having brought the window forward.
  window.minimize();
  const entry = { id: 'e', profileId: 'p', profileName: 'Serveur', host: 'h', username: 'u' };
  // The cast spares the test a complete history entry; the menu reads only the profile's id and
  // name.
  const recent = [{ ...entry, timestamp: '', success: true }] as never[];
  const options = { isStoreBuild: false, getMainWindow: () => window };
  const menu = dockMenu({ ...options, getRecent: () => recent });
  click(submenu(menu, 'Connexions récentes'), 'Serveur');
  expect([window.sent, window.state, window.hasFocus]).toEqual([[['connectProfile', 'p']], 'normal', true]);
  // An empty history still gives one line, disabled, instead of an empty submenu.
  const empty = submenu(dockMenu({ ...options, getRecent: () => [] }), 'Connexions récentes');
  expect(empty).toMatchObject([{ label: 'Aucune connexion récente', enabled: false }]);
});
