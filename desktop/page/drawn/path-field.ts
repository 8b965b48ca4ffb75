/*
 * Lets the user type a path and offers ways to complete it from the folder typed so far. Each edit
 * runs #offer, which splits the text at its last separator, reads that folder and draws the
 * matches; keys and mouse then pick among them. The focus stays in the input all the while, and
 * the chosen row is only marked. Whoever uses the field calls show after each change of folder,
 * which also forgets the last listing, and reads typed to learn whether something is waiting to be
 * accepted.
 */
import type { FolderListing } from '../../drawn-messages.ts';
import { element, setAttributes } from './element.ts';
import { entriesOf, type FolderEntry } from './listing.ts';
import type { Surface } from './surface.ts';

const offered = 8;

export interface PathFieldOptions {
  surface: Surface;
  label: string;
  /** Reads the folder that the typed path is in. */
  read(path: string): Promise<FolderListing>;
  complete(entries: readonly FolderEntry[], start: string): FolderEntry[];
  typed(): void;
  accept(): void;
}

/** The path of the folder in view, to be typed over; it offers how the path may go on. */
export class PathField {
  readonly element: HTMLElement;
  readonly #options: PathFieldOptions;
  readonly #input: HTMLInputElement;
  readonly #list = element('div', { id: 'completions', class: 'menu', role: 'listbox', hidden: true });
  #path = '';
  /**
   * Keeps the promise rather than its result, so quick typing within one folder shares a single
   * read.
   */
  #listing: { of: string; folder: Promise<FolderListing> } | undefined;
  #offers: string[] = [];
  /**
   * Index into #offers, or -1 when none is marked.
   */
  #chosen = -1;

  constructor(options: PathFieldOptions) {
    this.#options = options;
    this.#input = element('input', {
      ...{ type: 'text', role: 'combobox', 'aria-label': options.label, spellcheck: 'false' },
      ...{ autocomplete: 'off', 'aria-controls': 'completions', 'aria-expanded': 'false' },
    });
    this.#list.setAttribute('aria-label', options.label);
    this.element = element('div', { class: 'path' }, this.#input, this.#list);
    this.#input.addEventListener('input', () => {
      options.typed();
      void this.#offer();
    });
    this.#input.addEventListener('blur', () => this.#close());
    options.surface.onKey(this.#input, (event) => this.#press(event));
  }

  show(path: string): void {
    this.#path = path;
    this.#input.value = path;
    this.#listing = undefined;
    this.#close();
  }

  /** What was typed and not yet gone to. */
  typed(): string | undefined {
    // Blank text and the path already in view both count as nothing typed.
    const text = this.#input.value.trim();
    return text && text !== this.#path ? text : undefined;
  }

  /** Goes on with a path that was begun elsewhere. */
  begin(text: string): void {
    // Setting the value from code fires no input event, so the two steps of the input listener are
    // repeated here.
    this.#input.value = text;
    this.#input.focus();
    this.#options.typed();
    void this.#offer();
  }

  async #offer(): Promise<void> {
    const text = this.#input.value;
    // Both kinds of slash count. "/home/an" splits into the folder "/home/" and the start "an";
    // text without a slash is all start.
    const startAt = Math.max(text.lastIndexOf('/'), text.lastIndexOf('\\')) + 1;
    const folderPath = text.slice(0, startAt);
    if (this.#listing?.of !== folderPath) {
      this.#listing = { of: folderPath, folder: this.#options.read(folderPath) };
    }
    const folder = await this.#listing.folder;
    // While the folder was being read the user may have typed on or left the field, and then these
    // offers are out of date.
    if (this.#input.value !== text || this.#options.surface.root.activeElement !== this.#input) return;
    const found = text
      ? this.#options.complete(entriesOf(folder), text.slice(startAt)).slice(0, offered)
      : [];
    // A folder's offer ends with the separator, so taking it makes the next round list what is
    // inside.
    this.#offers = found.map(({ name, isFolder }) => folderPath + name + (isFolder ? folder.separator : ''));
    this.#chosen = -1;
    this.#drawList();
  }

  #drawList(): void {
    const rows = this.#offers.map((offer, index) => {
      const isChosen = index === this.#chosen;
      const row = element(
        'div',
        {
          id: `offer-${index}`,
          class: 'offer',
          role: 'option',
          'aria-selected': isChosen ? 'true' : 'false',
        },
        offer,
      );
      row.addEventListener('mousedown', (event) => {
        // Without this the press would take the focus from the input, and its blur would close the
        // list.
        event.preventDefault();
        this.#take(offer);
      });
      return row;
    });
    this.#list.replaceChildren(...rows);
    this.#list.hidden = rows.length === 0;
    setAttributes(this.#input, {
      'aria-expanded': rows.length > 0 ? 'true' : 'false',
      'aria-activedescendant': this.#chosen >= 0 && `offer-${this.#chosen}`,
    });
  }

  #close(): void {
    this.#offers = [];
    this.#chosen = -1;
    this.#drawList();
  }

  #take(offer: string): void {
    this.#input.value = offer;
    this.#options.typed();
    void this.#offer();
  }

  #press(event: KeyboardEvent): boolean {
    const count = this.#offers.length;
    // With no row marked this is the first offer, which Tab fills in; Enter uses an offer only
    // when one is marked.
    const offer = this.#offers[Math.max(this.#chosen, 0)];
    switch (event.key) {
      case 'ArrowDown':
      case 'ArrowUp':
        if (count === 0) return false;
        // One place more than there are offers: none of them.
        this.#chosen = ((this.#chosen + (event.key === 'ArrowDown' ? 2 : count + 1)) % (count + 1)) - 1;
        this.#drawList();
        return true;
      case 'Tab':
        // When there is nothing to fill in, Tab is left alone and moves the focus on.
        if (!offer || event.shiftKey || offer === this.#input.value) return false;
        this.#take(offer);
        return true;
      case 'Escape':
        // The first Escape closes the list; with no list open the key is left for the dialog
        // around.
        if (count === 0) return false;
        this.#close();
        return true;
      case 'Enter':
        if (event.repeat) return true;
        if (this.#chosen >= 0 && offer) this.#input.value = offer;
        this.#close();
        this.#options.accept();
        return true;
      default:
        return false;
    }
  }
}
