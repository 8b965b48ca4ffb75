/*
 * Draws the entries of a folder as a list box with rows of one height, and lets keys, mouse and
 * typed letters choose among them. Each change of the choice goes through #select, which scrolls,
 * redraws and tells the owner. #draw makes elements only for the rows near the visible part, then
 * has #describe ask for sizes and times still unknown, and the answer leads to another draw. The
 * selection holds indexes into #entries, so both have to be replaced together, as show does.
 */
import type { FileDetails, PickerWords } from '../../drawn-messages.ts';
import { findTyped, TypedText } from './choosing.ts';
import { element, icon, setAttributes } from './element.ts';
import type { FolderEntry } from './listing.ts';
import {
  extendTo,
  nothingSelected,
  rowForKey,
  type Selection,
  selectAll,
  selectOnly,
  toggle,
} from './selection.ts';
import type { Surface } from './surface.ts';

/**
 * In pixels. Scrolling, page steps and the row under the pointer are computed from it, so rows
 * have to be drawn at just this height.
 */
const rowHeight = 28;
const folderIcon =
  'M3 6.5A1.5 1.5 0 0 1 4.5 5H9l2 2.5h8.5A1.5 1.5 0 0 1 21 9v9a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 18z';
const fileIcon = 'M6 3.5h7.5L18 8v12.5H6z M13.5 3.5V8H18';

export interface FileListOptions {
  surface: Surface;
  words: PickerWords;
  language: string;
  many: boolean;
  /** Sizes and times, in the order of the names. */
  describe(names: string[]): Promise<(FileDetails | undefined)[]>;
  selected(): void;
  open(entry: FolderEntry): void;
}

/** The content of a folder. Only the rows in sight exist, so a folder of any size opens at once. */
export class FileList {
  readonly element: HTMLElement;
  readonly #options: FileListOptions;
  readonly #rows = element('div', { class: 'rows', role: 'presentation' });
  readonly #typed = new TypedText();
  readonly #formatTime: Intl.DateTimeFormat;
  #entries: readonly FolderEntry[] = [];
  #selection: Selection = nothingSelected;
  /**
   * By name. A key with the value undefined was asked for without result; that the key exists
   * keeps it from being asked for again.
   */
  #details = new Map<string, FileDetails | undefined>();
  #isDescribing = false;

  constructor(options: FileListOptions) {
    const { surface, words, language, many } = options;
    this.#options = options;
    this.#formatTime = new Intl.DateTimeFormat(language, { dateStyle: 'medium', timeStyle: 'short' });
    this.element = element(
      'div',
      {
        ...{ class: 'files', role: 'listbox', tabindex: 0, 'aria-label': words.files },
        'aria-multiselectable': many && 'true',
      },
      this.#rows,
    );
    this.element.addEventListener('scroll', () => this.#draw());
    // Listens on the container because each draw replaces the rows, even between the two presses
    // of a double click.
    this.#rows.addEventListener('mousedown', (event) => this.#click(event));
    surface.onKey(this.element, (event) => this.#press(event));
    new ResizeObserver(() => this.#draw()).observe(this.element);
  }

  /** Shows other entries, with the named one chosen if it is there. */
  show(entries: readonly FolderEntry[], chosen?: string): void {
    this.#entries = entries;
    this.#details = new Map();
    this.element.scrollTop = 0;
    const index = chosen === undefined ? -1 : entries.findIndex(({ name }) => name === chosen);
    this.#select(index < 0 ? nothingSelected : selectOnly(index));
  }

  selected(): FolderEntry[] {
    // Rows may have been added in any order; the comparison by number gives the order of the list,
    // where a plain sort would put 10 before 9.
    const rows = [...this.#selection.rows].sort((a, b) => a - b);
    return rows.flatMap((index) => this.#entries[index] ?? []);
  }

  #select(selection: Selection): void {
    this.#selection = selection;
    // Scrolls no further than needed: in a list 280 high at scrollTop 0, row 20 spans 560 to 588,
    // so scrollTop becomes 308. With −1 as current, the lower edge is 0 and neither branch
    // scrolls.
    const top = selection.current * rowHeight;
    const { scrollTop, clientHeight } = this.element;
    if (selection.current >= 0 && top < scrollTop) this.element.scrollTop = top;
    else if (top + rowHeight > scrollTop + clientHeight)
      this.element.scrollTop = top + rowHeight - clientHeight;
    this.#draw();
    this.#options.selected();
  }

  #press(event: KeyboardEvent): boolean {
    const { current } = this.#selection;
    // One row less than fits, so that a page step keeps a known row in sight: a height of 280
    // gives 9. A very low list still moves by 1.
    const pageRows = Math.max(1, Math.floor(this.element.clientHeight / rowHeight) - 1);
    const isCommand = event.ctrlKey || event.metaKey || event.altKey;
    const target = isCommand ? undefined : rowForKey(event.key, current, this.#entries.length, pageRows);
    if (target !== undefined && this.#entries.length > 0) {
      const isRange = event.shiftKey && this.#options.many;
      this.#select(isRange ? extendTo(this.#selection, target) : selectOnly(target));
      return true;
    }
    // A key held down must not open one folder after the other as the list changes beneath it.
    if (event.key === 'Enter' && this.#selection.rows.size === 1 && !event.repeat)
      return this.#openAt(current);
    if (event.key.toLowerCase() === 'a' && (event.ctrlKey || event.metaKey) && this.#options.many) {
      this.#select(selectAll(this.#selection, this.#entries.length));
      return true;
    }
    // These two begin a path.
    const typed = event.key === '/' || event.key === '~' ? undefined : this.#typed.add(event);
    if (!typed) return false;
    const found = findTyped(
      this.#entries.map(({ name }) => name),
      current,
      typed,
    );
    if (found >= 0) this.#select(selectOnly(found));
    return true;
  }

  #rowAt({ clientY }: MouseEvent): number {
    // The container's top moves up as the list scrolls, so the difference is a place in the whole
    // list: a top of −280 and a pointer at 20 give 300 / 28, row 10.
    const index = Math.floor((clientY - this.#rows.getBoundingClientRect().top) / rowHeight);
    return index < this.#entries.length ? index : -1;
  }

  #click(event: MouseEvent): void {
    const index = this.#rowAt(event);
    if (index < 0 || event.button !== 0) return;
    // On mousedown, detail counts the presses. The first press of a double click has already
    // chosen the row through a branch below.
    if (event.detail === 2) this.#openAt(index);
    else if (this.#options.many && event.shiftKey) this.#select(extendTo(this.#selection, index));
    else if (this.#options.many && (event.ctrlKey || event.metaKey))
      this.#select(toggle(this.#selection, index));
    else this.#select(selectOnly(index));
  }

  #openAt(index: number): boolean {
    const entry = this.#entries[index];
    if (entry) this.#options.open(entry);
    return entry !== undefined;
  }

  #draw(): void {
    const { scrollTop, clientHeight } = this.element;
    // Four spare rows at each end cover small scroll steps. At scrollTop 280 and a height of 280,
    // rows 6 to 23 are made.
    const first = Math.max(0, Math.floor(scrollTop / rowHeight) - 4);
    const shown = this.#entries.slice(first, Math.ceil((scrollTop + clientHeight) / rowHeight) + 4);
    // The height of all rows, though few exist, gives the scroll bar its true length.
    this.#rows.style.height = `${this.#entries.length * rowHeight}px`;
    this.#rows.replaceChildren(...shown.map((entry, offset) => this.#drawRow(entry, first + offset)));
    const { current } = this.#selection;
    setAttributes(this.element, { 'aria-activedescendant': current >= 0 && `row-${current}` });
    void this.#describe(shown);
  }

  #drawRow(entry: FolderEntry, index: number): HTMLElement {
    const details = this.#details.get(entry.name);
    // Set size and position are spelled out because assistive technology would otherwise count
    // only the rows that exist.
    const row = element(
      'div',
      {
        ...{ id: `row-${index}`, role: 'option', 'aria-label': entry.name },
        'aria-selected': this.#selection.rows.has(index) ? 'true' : 'false',
        ...{ 'aria-setsize': this.#entries.length, 'aria-posinset': index + 1 },
        class: index === this.#selection.current ? 'file current' : 'file',
      },
      icon(entry.isFolder ? folderIcon : fileIcon, entry.isFolder ? 'icon folder-icon' : 'icon'),
      element('span', { class: 'name', title: entry.name }, entry.name),
      element(
        'span',
        { class: 'size' },
        details && !entry.isFolder && formatSize(details.size, this.#options.language),
      ),
      element('span', { class: 'time' }, details && this.#formatTime.format(details.modified)),
    );
    row.style.top = `${index * rowHeight}px`;
    return row;
  }

  /** One question at a time: what was passed while scrolling is never asked for. */
  async #describe(shown: readonly FolderEntry[]): Promise<void> {
    const names = shown.map(({ name }) => name).filter((name) => !this.#details.has(name));
    if (this.#isDescribing || names.length === 0) return;
    this.#isDescribing = true;
    // Held here because show puts a new map in place for another folder. A late answer then fills
    // the old map and can't lend its sizes to files of the same name elsewhere.
    const details = this.#details;
    // A failed question counts as answered with nothing. Each name still gets its key below, or
    // the redraw would ask again without end.
    const found = await this.#options.describe(names).catch(() => []);
    for (const [index, name] of names.entries()) details.set(name, found[index]);
    this.#isDescribing = false;
    // Besides showing the answer, this asks for rows that came into sight meanwhile, which the
    // flag had turned away.
    this.#draw();
  }
}

const sizeUnits = ['byte', 'kilobyte', 'megabyte', 'gigabyte', 'terabyte'];

/**
 * Goes by powers of 1000: 1,500,000 has a log10 of about 6.2, so the power is 2 and the value 1.5
 * megabytes. Zero is raised to 1 for the logarithm only, and sizes past the last unit stay in
 * terabytes.
 */
function formatSize(bytes: number, language: string): string {
  const power = Math.min(sizeUnits.length - 1, Math.floor(Math.log10(Math.max(bytes, 1)) / 3));
  const unit = sizeUnits[power] ?? 'byte';
  const value = bytes / 1000 ** power;
  return new Intl.NumberFormat(language, {
    ...{ style: 'unit', unit, unitDisplay: 'short' },
    maximumFractionDigits: power && value < 10 ? 1 : 0,
  }).format(value);
}
