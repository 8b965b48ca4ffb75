import type { Line } from '../line.ts';

/** Not yet in the compiler's own description of the browser. */
interface NavigateEvent extends Event {
  destination: { url: string; sameDocument: boolean };
}

declare const navigation: EventTarget;

const isEditable = (target: EventTarget | undefined) =>
  target instanceof HTMLInputElement ||
  target instanceof HTMLTextAreaElement ||
  (target instanceof HTMLElement && target.isContentEditable);

/** What would take the page away, or open another beside it, goes to the main process to decide. */
export function keepInPlace(shell: Line, allowsBrowserMenu: boolean): void {
  navigation.addEventListener('navigate', (event) => {
    const { destination } = event as NavigateEvent;
    if (destination.sameDocument || !event.cancelable) return;
    event.preventDefault();
    shell.send('navigation-requested', destination.url, location.href);
  });

  const openElsewhere = (event: MouseEvent) => {
    const link = event.composedPath().find((place) => place instanceof HTMLAnchorElement);
    if (event.defaultPrevented || !link?.href) return;
    const staysHere = ['', '_self', '_top', '_parent'].includes(link.target);
    const asksForMore = event.button === 1 || event.ctrlKey || event.metaKey || event.shiftKey;
    if (staysHere && !asksForMore) return;
    event.preventDefault();
    shell.send('new-window-requested', link.href);
  };
  afterPage('click', openElsewhere);
  afterPage('auxclick', openElsewhere);

  // A file that the page doesn't take would open in its place.
  for (const type of ['dragover', 'drop'] as const) {
    afterPage(type, (event) => {
      if (event.defaultPrevented || !event.dataTransfer?.types.includes('Files')) return;
      event.dataTransfer.dropEffect = 'none';
      event.preventDefault();
    });
  }

  // The browser's menu is of use where text is edited; the rest of it belongs to a browser.
  afterPage('contextmenu', (event) => {
    if (!allowsBrowserMenu || !isEditable(event.composedPath()[0])) event.preventDefault();
  });

  // Makes the close button ask first: the main process gets to know, and decides.
  window.addEventListener('beforeunload', (event) => event.preventDefault());
}

/** Listens behind every listener of the page, those added later included. */
function afterPage<Type extends keyof WindowEventMap>(
  type: Type,
  listener: (event: WindowEventMap[Type]) => void,
): void {
  window.addEventListener(
    type,
    () => {
      window.removeEventListener(type, listener);
      window.addEventListener(type, listener);
    },
    true,
  );
}
