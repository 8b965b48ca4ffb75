import type { Line } from '../line.ts';

const settleMs = 100;

/** Tells what only the page sees of its window: the focus, the colours of the system, signs of a move. */
export function watchWindow(shell: Line): void {
  const tellFocus = () => shell.send('focus-changed', document.hasFocus());
  window.addEventListener('focus', tellFocus);
  window.addEventListener('blur', tellFocus);
  tellFocus();

  const dark = matchMedia('(prefers-color-scheme: dark)');
  const tellDark = () => shell.send('dark-changed', dark.matches);
  dark.addEventListener('change', tellDark);
  tellDark();

  // No event tells of a move. It is done with the pointer outside the page, which then comes back.
  let isSettling = false;
  const tellPlace = () => {
    if (isSettling) return;
    isSettling = true;
    setTimeout(() => {
      isSettling = false;
      shell.send('place-changed');
    }, settleMs);
  };
  for (const type of ['resize', 'focus', 'blur'] as const) window.addEventListener(type, tellPlace);
  document.addEventListener('visibilitychange', tellPlace);
  document.addEventListener('mouseenter', tellPlace);
}
