import { isBrowserChord } from './chords.ts';
import dialogStyles from './dialogs.css?inline';
import { element } from './element.ts';
import menuStyles from './menus.css?inline';
import pickerStyles from './picker.css?inline';
import styles from './styles.css?inline';

/** Answers whether it took the key; otherwise the element around gets it. */
export type KeyHandler = (event: KeyboardEvent) => boolean;

export const isMac = navigator.platform.startsWith('Mac');

/**
 * Where everything drawn stands: an element beside the page's body, whose inside neither the page's styles nor
 * its scripts reach. Keys pressed in it never get to the page, however early the page listens; the handlers
 * registered here get them instead.
 */
export class Surface {
  readonly root: ShadowRoot;
  readonly #host = element('desktop-shell' as 'div');
  readonly #keyHandlers = new WeakMap<Element, KeyHandler>();
  /** Open dialogs, the top one last, and how each is cancelled. */
  readonly #dialogs = new Map<HTMLDialogElement, () => void>();

  constructor(mode: ShadowRootMode) {
    this.root = this.#host.attachShadow({ mode });
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(styles + menuStyles + dialogStyles + pickerStyles);
    this.root.adoptedStyleSheets = [sheet];
    for (const type of ['keydown', 'keypress', 'keyup', 'copy', 'cut', 'paste'] as const) {
      window.addEventListener(type, (event) => this.#keepFromPage(event), true);
    }
    // The browser's own menu offers to go back, reload and print.
    this.root.addEventListener('contextmenu', (event) => {
      if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
    });
    whenDocumentHasRoot((root) => root.append(this.#host));
  }

  onKey(element: Element, handler: KeyHandler): void {
    this.#keyHandlers.set(element, handler);
  }

  /** Whether the event is none of the page's business. While a dialog is open, no key is. */
  owns(event: Event): boolean {
    return event.target === this.#host || this.#dialogs.size > 0;
  }

  /** Puts a dialog over everything until the answer is called, which gives the focus back. */
  showModal(dialog: HTMLDialogElement, cancel: () => void): () => void {
    const focused = this.root.activeElement ?? this.focusedInPage();
    this.root.append(dialog);
    dialog.showModal();
    this.#dialogs.set(dialog, cancel);
    return () => {
      this.#dialogs.delete(dialog);
      dialog.close();
      dialog.remove();
      if (focused instanceof HTMLElement && focused.isConnected) focused.focus({ preventScroll: true });
    };
  }

  cancelDialogs(): void {
    for (const cancel of [...this.#dialogs.values()].reverse()) cancel();
  }

  /** What has the focus in the page, if anything has: where it goes back to. */
  focusedInPage(): HTMLElement | undefined {
    const focused = document.activeElement;
    return focused instanceof HTMLElement && focused !== this.#host && focused !== document.body
      ? focused
      : undefined;
  }

  #keepFromPage(event: Event): void {
    if (!this.owns(event)) return;
    event.stopImmediatePropagation();
    // What the page makes up itself isn't the user's choice.
    if (!event.isTrusted) return;
    if (event instanceof KeyboardEvent && event.type === 'keydown' && !event.isComposing) this.#press(event);
  }

  #press(event: KeyboardEvent): void {
    const focused = this.root.activeElement ?? [...this.#dialogs.keys()].at(-1) ?? null;
    for (let place: Element | null = focused; place; place = place.parentElement) {
      if (this.#keyHandlers.get(place)?.(event)) {
        event.preventDefault();
        return;
      }
    }
    if (isBrowserChord(event, isMac)) event.preventDefault();
  }
}

/** The script runs before the document's first element exists, and may hear from the main process by then. */
export function whenDocumentHasRoot(use: (root: HTMLElement) => void): void {
  if (document.documentElement) {
    use(document.documentElement);
    return;
  }
  const observer = new MutationObserver(() => {
    if (!document.documentElement) return;
    observer.disconnect();
    use(document.documentElement);
  });
  observer.observe(document, { childList: true });
}
