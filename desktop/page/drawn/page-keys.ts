/**
 * Gives a key to the page as if the browser had, and answers whether the page left it alone. A real key can't
 * tell us: by the time the page has decided, the browser acts on it as well.
 */
export function offerToPage(event: KeyboardEvent): boolean {
  event.preventDefault();
  event.stopImmediatePropagation();
  const { key, code, location, repeat, ctrlKey, metaKey, altKey, shiftKey, keyCode } = event;
  const modifiers = { ctrlKey, metaKey, altKey, shiftKey };
  const copy = new KeyboardEvent(event.type, {
    ...{ key, code, location, repeat, keyCode, ...modifiers },
    ...{ bubbles: true, cancelable: true, composed: true, view: window },
  });
  const target = event.composedPath()[0] ?? document;
  return target.dispatchEvent(copy);
}
