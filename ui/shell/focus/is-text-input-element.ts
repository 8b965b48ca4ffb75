/**
 * Counts every INPUT, checkboxes included, every SELECT and any editable element as text input.
 */
const textInputTags = ['INPUT', 'TEXTAREA', 'SELECT'];

export function isTextInputElement(element: Element | null | undefined): boolean {
  if (!element) return false;
  return textInputTags.includes(element.tagName) || (element as HTMLElement).isContentEditable === true;
}
