/** While one is, nothing behind it takes keys or the focus. */
export function isDialogOpen(): boolean {
  return document.querySelector('[aria-modal="true"]') !== null;
}
