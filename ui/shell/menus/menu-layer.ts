/**
 * Where menus, popups and dialogs are drawn: above the rest of the window, but inside the container that
 * becomes inert when the application locks.
 */
export function menuLayer(): Element {
  return document.querySelector('[data-calque-menus]') ?? document.body;
}
