/*
 * Shows message boxes and file pickers in drawn pages and turns what the pages answer into the
 * results of `Dialogs`. A picker first works out its start folder, then its places, and both kinds
 * go through `show`, which borrows a page, asks it and gives it back. While a picker is open its
 * page calls back to read folders. All dialogs made by one call share the last folder and the list
 * of pages in use.
 */
import { homedir } from 'node:os';
import { basename, dirname, resolve } from 'node:path';
import type { Dialogs, FileFilter, OpenDialogOptions, SaveDialogOptions } from './dialogs.ts';
import type { DrawnPage, DrawnPages } from './drawn.ts';
import { createFolder, describeFiles, findPlaces, isFolderAt, lookAt, readFolder } from './drawn-folders.ts';
import type { DrawnMessageBox, DrawnPicker } from './drawn-messages.ts';
import { wordsIn } from './drawn-words.ts';
import type { AppWindow } from './window.ts';

/** A page that goes away is followed by another; when several go in a row, no more will help. */
const attempts = 3;

export function createDrawnDialogs(pages: DrawnPages): Dialogs {
  // Pages can be lent out more than once, and this keeps the folder handlers from being registered
  // twice on one. Held weakly, so that a page that is gone can be freed.
  const served = new WeakSet<DrawnPage>();
  /** The page of each unanswered dialog. */
  const pagesInUse: DrawnPage[] = [];
  /** Where the last file was picked. */
  let lastFolder = homedir();

  /** Shows a dialog again when its page is reloaded under it. Nothing when its window closes. */
  async function show(channel: string, dialog: unknown, over?: AppWindow): Promise<unknown> {
    for (let attempt = 1; ; attempt += 1) {
      // Checked before each attempt, so a window that closed during the last one ends the question
      // instead of asking for another page.
      if (over?.isDestroyed()) return undefined;
      const { page, release } = await pages.acquire(over);
      try {
        serveFolders(page);
        // Entered once for each dialog, so a page that shows two is in the list twice.
        pagesInUse.push(page);
        return await page.invoke(channel, dialog);
      } catch (error) {
        // Earlier failures are swallowed and the loop goes round again. The third is thrown,
        // unless the window has closed: then the next round answers nothing.
        if (attempt === attempts && !over?.isDestroyed()) throw error;
      } finally {
        // Takes out a single entry, so another dialog on the same page can still be cancelled.
        pagesInUse.splice(pagesInUse.indexOf(page), 1);
        release();
      }
    }
  }

  function serveFolders(page: DrawnPage): void {
    if (served.has(page)) return;
    served.add(page);
    // Looked up at each request, so problems are told in the language of that moment.
    const words = () => wordsIn(pages.language());
    page.handle('read-folder', (base, path) => readFolder(String(base), String(path), words()));
    page.handle('look-at', (base, path) => lookAt(String(base), String(path)));
    page.handle('describe', (folder, names) => describeFiles(String(folder), names as string[]));
    page.handle('create-folder', (folder, name) => createFolder(String(folder), String(name), words()));
  }

  async function pick(picker: Omit<DrawnPicker, 'places' | 'language' | 'words'>, over?: AppWindow) {
    const language = pages.language();
    const words = wordsIn(language);
    const places = await findPlaces(words);
    const picked = await show('pick', { ...picker, places, language, words: words.picker }, over);
    // Anything but a list, such as the nothing of a closed window, counts as cancelled, and the
    // last folder then stays as it was.
    const paths = Array.isArray(picked) ? picked.map(String) : [];
    if (paths[0]) lastFolder = dirname(paths[0]);
    return paths;
  }

  // Splits a proposed path into a folder that can be shown and a file name. With "/usr" as the
  // last folder, "list.txt" gives "/usr" and "list.txt"; no path at all gives the last folder and
  // an empty name.
  async function startFrom(path: string | undefined): Promise<{ folder: string; name: string }> {
    const wanted = resolve(lastFolder, path ?? '');
    if (await isFolderAt(wanted)) return { folder: wanted, name: '' };
    const folder = dirname(wanted);
    // If the folder is missing too, the name is kept and proposed in the last folder.
    return { folder: (await isFolderAt(folder)) ? folder : lastFolder, name: basename(wanted) };
  }

  return {
    async showMessageBox(options, over) {
      const box: DrawnMessageBox = { ...options, cancelButton: options.cancelButton ?? 0 };
      const choice = await show('ask', box, over);
      // A closed window gives no number, and so answers like the cancel button, which is the first
      // one unless the options say otherwise.
      return typeof choice === 'number' ? choice : box.cancelButton;
    },

    async showOpenDialog(options, over) {
      const words = wordsIn(pages.language());
      const has = (property: NonNullable<OpenDialogOptions['properties']>[number]) =>
        options.properties?.includes(property) ?? false;
      // "openDirectory" wins when "openFile" is given as well, and filters are dropped then, since
      // they speak of files.
      const picksFolder = has('openDirectory');
      const picker = {
        picks: picksFolder ? ('folder' as const) : ('files' as const),
        title: options.title || (picksFolder ? words.folderTitle : words.openTitle),
        message: options.message,
        buttonLabel: options.buttonLabel || (picksFolder ? words.choose : words.open),
        many: has('multiSelections'),
        showHidden: has('showHiddenFiles'),
        canCreateFolder: has('createDirectory'),
        filters: picksFolder ? [] : usable(options.filters),
        ...(await startFrom(options.defaultPath)),
      };
      const filePaths = await pick(picker, over);
      return { canceled: filePaths.length === 0, filePaths };
    },

    async showSaveDialog(options: SaveDialogOptions, over) {
      const words = wordsIn(pages.language());
      const picker = {
        picks: 'new-file' as const,
        title: options.title || words.saveTitle,
        message: options.message,
        buttonLabel: options.buttonLabel || words.save,
        many: false,
        showHidden: options.properties?.includes('showHiddenFiles') ?? false,
        canCreateFolder: true,
        filters: usable(options.filters),
        ...(await startFrom(options.defaultPath)),
      };
      // Only the first path counts; an empty list leaves the empty string, which means cancelled.
      const [filePath = ''] = await pick(picker, over);
      return { canceled: !filePath, filePath };
    },

    cancelAll() {
      // The set sends the message once to a page that shows several dialogs, since it ends all of
      // them there.
      for (const page of new Set(pagesInUse)) page.send('cancel-dialogs');
    },
  };
}

/**
 * A filter without extensions could match no file, so it isn't offered.
 */
function usable(filters: readonly FileFilter[] = []): FileFilter[] {
  return filters.filter(({ extensions }) => extensions.length > 0);
}
