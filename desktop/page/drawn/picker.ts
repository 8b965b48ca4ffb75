/*
 * Lets the user browse folders and choose files, a folder or a name to save under, all in one
 * modal dialog. #goTo reads a folder through the line and makes it the current #folder;
 * #showEntries then filters it into the list. Accepting goes through #accept, which looks first at
 * a typed path, then at the name or the selection, and either opens a folder, complains or calls
 * #finish. Requests to the line carry the current folder's path, so #folder must be set before the
 * first one. #update decides whether the accept button can be used.
 */
import type { FileFilter } from '../../dialogs.ts';
import type { DrawnLine } from '../../drawn.ts';
import type {
  CreatedFolder,
  DrawnPicker,
  FileDetails,
  FolderListing,
  FoundPath,
} from '../../drawn-messages.ts';
import { element, icon } from './element.ts';
import { FileList } from './file-list.ts';
import {
  completeName,
  completions,
  entriesOf,
  type FolderEntry,
  listEntries,
  renameForFilter,
  stemLength,
} from './listing.ts';
import { askWithBox } from './message-box.ts';
import { buttonRow, openModal } from './modal.ts';
import { askForFolderName } from './new-folder.ts';
import { PathField } from './path-field.ts';
import type { Surface } from './surface.ts';

/** Answers the chosen paths, or nothing when cancelled. */
export function pickWithPicker(
  surface: Surface,
  line: DrawnLine,
  options: DrawnPicker,
): Promise<string[] | undefined> {
  return new Promise((resolve) => {
    const picker = new Picker(surface, line, options, (paths) => {
      close();
      resolve(paths);
    });
    // The callback above needs close, which is set only when open returns; open itself must
    // therefore not finish the picker synchronously.
    const close = picker.open();
  });
}

class Picker {
  readonly #surface: Surface;
  readonly #line: DrawnLine;
  readonly #options: DrawnPicker;
  readonly #finish: (paths: string[] | undefined) => void;
  readonly #list: FileList;
  readonly #path: PathField;
  readonly #name = element('input', { type: 'text', id: 'name', spellcheck: 'false', autocomplete: 'off' });
  readonly #hidden = element('input', { type: 'checkbox' });
  readonly #places: HTMLButtonElement[];
  readonly #up: HTMLButtonElement;
  readonly #acceptButton: HTMLButtonElement;
  readonly #notice = element('p', { class: 'notice' });
  readonly #problem = element('p', { class: 'problem', role: 'alert' });
  /**
   * The filter in force, read anew for each listing, completion and save; it is undefined when the
   * options bring no filters.
   */
  #filter: FileFilter | undefined;
  #folder: FolderListing;
  /** Counts the folders asked for, so that a slow one can't replace a later one. */
  #visits = 0;
  #isAccepting = false;

  constructor(
    surface: Surface,
    line: DrawnLine,
    options: DrawnPicker,
    finish: (paths: string[] | undefined) => void,
  ) {
    const { words, language } = options;
    this.#surface = surface;
    this.#line = line;
    this.#options = options;
    this.#finish = finish;
    this.#filter = options.filters[0];
    // Holds the starting path until the first read answers, because that read already sends
    // #folder.path along.
    this.#folder = { path: options.folder, separator: '/', folders: '', files: '' };
    this.#name.value = options.name;
    this.#name.addEventListener('input', () => this.#update());
    this.#hidden.checked = options.showHidden;
    this.#hidden.addEventListener('change', () => this.#showEntries());
    this.#acceptButton = this.#button(options.buttonLabel, () => this.#accept());
    this.#acceptButton.className = 'main';
    this.#up = this.#button('', () => this.#goUp());
    this.#up.append(icon('M12 19V6 M6 11.5l6-6 6 6'));
    this.#up.ariaLabel = this.#up.title = words.parentFolder;
    this.#places = options.places.map(({ label, path }) => {
      const place = this.#button(label, () => void this.#goTo(path));
      place.className = 'place';
      place.title = path;
      return place;
    });
    this.#list = new FileList({
      ...{ surface, words, language, many: options.many },
      // Reads #folder at the time of the call, so names are described in the folder then in view.
      describe: (names) =>
        line.invoke('describe', this.#folder.path, names) as Promise<(FileDetails | undefined)[]>,
      selected: () => this.#takeSelection(),
      open: (entry) => this.#openEntry(entry),
    });
    this.#path = new PathField({
      ...{ surface, label: words.path },
      read: (path) => this.#read(path),
      complete: (entries, start) =>
        completions(entries, start, { language, onlyFolders: this.#picksFolder, filter: this.#filter }),
      typed: () => this.#update(),
      // Enter in the path field handles only the typed path; it doesn't fall back on the list's
      // selection.
      accept: () => this.#accept(() => this.#acceptTyped()),
    });
  }

  get #picksFolder(): boolean {
    return this.#options.picks === 'folder';
  }

  get #saves(): boolean {
    return this.#options.picks === 'new-file';
  }

  open(): () => void {
    const { title, message, words, canCreateFolder } = this.#options;
    const newFolder = canCreateFolder && this.#button(words.newFolder, () => void this.#createFolder());
    const places = element('nav', { 'aria-label': words.places }, ...this.#places);
    // Handled on the places themselves, so plain arrow keys are used up before the dialog's own
    // #press sees them.
    this.#surface.onKey(places, (event) => this.#pressInPlaces(event));
    const heading = element(
      'div',
      { class: 'heading', 'aria-hidden': 'true' },
      ...[words.name, words.size, words.modified].map((text) => element('span', {}, text)),
    );
    const close = openModal(this.#surface, {
      ...{ className: 'picker', title, cancel: () => this.#finish(undefined) },
      content: [
        element('h1', {}, title),
        ...(message ? [element('p', { class: 'detail' }, message)] : []),
        ...(this.#saves
          ? [element('div', { class: 'line' }, element('label', { for: 'name' }, words.name), this.#name)]
          : []),
        element('div', { class: 'line' }, this.#up, this.#path.element, newFolder),
        element(
          'div',
          { class: 'content' },
          places,
          element('div', { class: 'folder' }, heading, this.#list.element, this.#notice),
        ),
        this.#problem,
        element(
          'div',
          { class: 'line foot' },
          element('label', {}, this.#hidden, words.hiddenFiles),
          this.#options.filters.length > 1 && this.#filterChoice(),
          buttonRow(this.#surface, [
            this.#button(words.cancel, () => this.#finish(undefined)),
            this.#acceptButton,
          ]),
        ),
      ],
      press: (event) => this.#press(event),
    });
    // For saving, the first stemLength characters of the name are selected, so typing replaces
    // them and leaves the rest standing. Otherwise the list gets the focus.
    if (this.#saves) {
      this.#name.focus();
      this.#name.setSelectionRange(0, stemLength(this.#name.value));
    } else {
      this.#list.element.focus();
    }
    // Started without waiting: the dialog is up at once and fills when the folder has been read.
    // The suggested name is passed on as the entry to choose.
    void this.#goTo(this.#options.folder, this.#options.name);
    return close;
  }

  #button(label: string, act: () => void): HTMLButtonElement {
    const button = element('button', { type: 'button' }, label);
    button.addEventListener('click', act);
    return button;
  }

  #filterChoice(): HTMLSelectElement {
    const { filters, words } = this.#options;
    const choice = element(
      'select',
      { 'aria-label': words.fileType },
      ...filters.map(({ name }, index) => element('option', { value: index }, name)),
    );
    choice.addEventListener('change', () => {
      // renameForFilter needs the filter being left as well as the new one, so it is kept before
      // being replaced.
      const former = this.#filter;
      this.#filter = filters[choice.selectedIndex];
      if (this.#filter) this.#name.value = renameForFilter(this.#name.value, former, this.#filter);
      this.#showEntries();
    });
    return choice;
  }

  #press(event: KeyboardEvent): boolean {
    const focused = this.#surface.root.activeElement;
    const isInList = focused === this.#list.element;
    // Backspace goes up only from the list, since in a text field it has to delete. Alt with the
    // up arrow works from elsewhere in the dialog, too.
    if ((event.key === 'ArrowUp' && event.altKey) || (event.key === 'Backspace' && isInList)) this.#goUp();
    else if (isInList && (event.key === '/' || event.key === '~')) this.#path.begin(event.key);
    else if (event.key !== 'Enter' || focused instanceof HTMLButtonElement) return false;
    else if (!event.repeat) this.#accept();
    return true;
  }

  #pressInPlaces(event: KeyboardEvent): boolean {
    const step = event.key === 'ArrowDown' ? 1 : event.key === 'ArrowUp' ? -1 : 0;
    const current = this.#places.indexOf(this.#surface.root.activeElement as HTMLButtonElement);
    // There is no wrapping: past either end no button is found and the focus stays. With Alt held
    // the key is left alone, so that it can still mean the parent folder.
    if (step && !event.altKey) this.#places[current + step]?.focus();
    return step !== 0 && !event.altKey;
  }

  #read(path: string): Promise<FolderListing> {
    return this.#line.invoke('read-folder', this.#folder.path, path) as Promise<FolderListing>;
  }

  async #goTo(path: string, chosen?: string): Promise<void> {
    this.#visits += 1;
    // Keeps this call's number. If visit 1 answers after visit 2 has begun, 1 no longer equals
    // #visits and its folder is dropped.
    const visit = this.#visits;
    // An answer within 300 ms cancels the timer, so a quick change of folder shows no loading text
    // in between.
    const slowAfter = setTimeout(() => {
      this.#list.show([]);
      this.#notice.textContent = this.#options.words.loading;
    }, 300);
    const folder = await this.#read(path);
    clearTimeout(slowAfter);
    if (visit !== this.#visits) return;
    this.#folder = folder;
    // Also clears what was typed; #acceptChoice relies on this to see that a typed folder has been
    // opened.
    this.#path.show(folder.path);
    // Without a parent there is nowhere to go up to, and #goUp checks the same for the keyboard.
    this.#up.disabled = folder.parent === undefined;
    this.#options.places.forEach((place, index) => {
      const button = this.#places[index];
      if (button) button.ariaCurrent = place.path === folder.path ? 'true' : null;
    });
    this.#showEntries(chosen);
  }

  #goUp(): void {
    const { parent, path, separator } = this.#folder;
    // The folder being left is passed on as the entry to choose: going up from "/home/ann" opens
    // "/home" with "ann".
    if (parent !== undefined) void this.#goTo(parent, path.slice(path.lastIndexOf(separator) + 1));
  }

  #showEntries(chosen?: string): void {
    const { words, language } = this.#options;
    const { problem } = this.#folder;
    const entries = entriesOf(this.#folder);
    const view = { showHidden: this.#hidden.checked, onlyFolders: this.#picksFolder, filter: this.#filter };
    const shown = listEntries(entries, { ...view, language });
    // Tells a folder with no entries at all from one whose entries are all hidden or filtered out.
    const emptiness = entries.length === 0 ? words.emptyFolder : words.nothingFits;
    // A problem with reading the folder goes before both of these texts.
    this.#notice.textContent = problem ?? (shown.length === 0 ? emptiness : '');
    this.#list.show(shown, chosen);
  }

  #takeSelection(): void {
    const [entry] = this.#list.selected();
    // Selecting a file offers its name for saving, while selecting a folder keeps the name already
    // entered.
    if (this.#saves && entry && !entry.isFolder) this.#name.value = entry.name;
    this.#update();
  }

  /** Whether there is something to accept, and no old complaint. */
  #update(): void {
    this.#problem.textContent = '';
    const hasTyped = this.#path.typed() !== undefined;
    // Saving needs a name that isn't blank; the other modes need a selected entry.
    const hasChoice = this.#saves ? this.#name.value.trim() !== '' : this.#list.selected().length > 0;
    // When a folder is wanted, the one in view will do without any selection, unless it couldn't
    // be read.
    const isFolderItself = this.#picksFolder && !this.#folder.problem;
    this.#acceptButton.disabled = !hasTyped && !hasChoice && !isFolderItself;
  }

  #pathOf({ name }: FolderEntry): string {
    const { path, separator } = this.#folder;
    // A root already ends with its separator: "/" and "etc" give "/etc", while "/home" and "ann"
    // give "/home/ann".
    return path.endsWith(separator) ? path + name : path + separator + name;
  }

  #openEntry(entry: FolderEntry): void {
    if (entry.isFolder) void this.#goTo(this.#pathOf(entry));
    else this.#accept();
  }

  /** Enter pressed twice must not ask twice, nor choose in a folder that is about to change. */
  #accept(accept = () => this.#acceptChoice()): void {
    if (this.#isAccepting) return;
    this.#isAccepting = true;
    // The flag is held until the whole answer is through, with any reading or question in it, and
    // is released after a failure as well.
    void accept().finally(() => {
      this.#isAccepting = false;
    });
  }

  async #acceptChoice(): Promise<void> {
    // A typed path goes before the name field and the selection.
    if (this.#path.typed() !== undefined) {
      await this.#acceptTyped();
      // Only a typed folder can be the choice that is left to make.
      if (!this.#picksFolder || this.#path.typed() !== undefined) return;
    }
    if (this.#saves) return this.#save(this.#name.value);
    const chosen = this.#list.selected();
    if (this.#picksFolder) {
      // With nothing selected the folder in view is the answer, which is also how a folder just
      // typed and opened gets chosen.
      const paths = chosen.length > 0 ? chosen.map((entry) => this.#pathOf(entry)) : [this.#folder.path];
      if (!this.#folder.problem) this.#finish(paths);
      return;
    }
    // Files win over folders in a mixed selection. Only when no file is selected does the first
    // folder open, and the picker stays up.
    const files = chosen.filter(({ isFolder }) => !isFolder);
    if (files.length > 0) this.#finish(files.map((entry) => this.#pathOf(entry)));
    else if (chosen[0]) await this.#goTo(this.#pathOf(chosen[0]));
  }

  /** A folder opens, a file is the choice. */
  async #acceptTyped(): Promise<void> {
    const typed = this.#path.typed();
    // With nothing typed, Enter in the path field just moves on to the list.
    if (typed === undefined) return this.#list.element.focus();
    const found = await this.#lookAt(typed);
    // Checked before the mode, so a typed folder opens even while saving instead of being taken
    // for a file name.
    if (found.is === 'folder') {
      this.#list.element.focus();
      return this.#goTo(found.path);
    }
    // While saving, a path that leads to nothing is no mistake but may be the new file.
    if (this.#saves) return this.#save(typed);
    if (found.is === 'nothing') this.#complain(this.#options.words.notFound);
    else if (this.#picksFolder) this.#complain(this.#options.words.notAFolder);
    else this.#finish([found.path]);
  }

  async #save(typed: string): Promise<void> {
    if (!typed.trim()) return;
    const { words } = this.#options;
    let found = await this.#lookAt(typed);
    // The text is looked at as typed first, so that an existing folder is recognised before
    // completeName can change the name for the filter.
    if (found.is !== 'folder') found = await this.#lookAt(completeName(typed.trim(), this.#filter));
    if (found.is === 'folder') return this.#goTo(found.path);
    // The file may be new, but the folder it goes into has to exist.
    if (!found.hasFolder) return this.#complain(words.missingFolder);
    // Only an existing file calls for the question. Declining returns without finishing, so the
    // picker stays open with the name as it was.
    if (found.is === 'file' && !(await this.#mayReplace(found.path))) return;
    this.#finish([found.path]);
  }

  async #mayReplace(path: string): Promise<boolean> {
    const { words } = this.#options;
    const name = path.slice(path.lastIndexOf(this.#folder.separator) + 1);
    // Cancel is button 0 and also the default and the cancel answer, so Enter straight away or
    // Escape keeps the old file; replacing takes index 1.
    const choice = await askWithBox(this.#surface, {
      ...{ type: 'warning', title: words.replaceTitle },
      message: words.replaceQuestion.replace('%', () => name),
      ...{ buttons: [words.cancel, words.replace], defaultButton: 0, cancelButton: 0 },
    });
    return choice === 1;
  }

  #lookAt(path: string): Promise<FoundPath> {
    return this.#line.invoke('look-at', this.#folder.path, path) as Promise<FoundPath>;
  }

  #complain(problem: string): void {
    // Stays until the next #update, which clears it when the user types or the selection changes.
    this.#problem.textContent = problem;
  }

  async #createFolder(): Promise<void> {
    // The new folder is made inside the folder in view when the name is submitted.
    const create = (name: string) =>
      this.#line.invoke('create-folder', this.#folder.path, name) as Promise<CreatedFolder>;
    const path = await askForFolderName(this.#surface, this.#options.words, create);
    // Goes straight into the new folder; undefined means the user gave up, and the view stays as
    // it was.
    if (path !== undefined) await this.#goTo(path);
  }
}
