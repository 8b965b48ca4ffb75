import type { FileFilter } from '../../dialogs.ts';
import type { FolderListing } from '../../drawn-messages.ts';

export interface FolderEntry {
  name: string;
  isFolder: boolean;
}

export interface ListingView {
  showHidden: boolean;
  onlyFolders: boolean;
  filter?: FileFilter | undefined;
  language: string;
}

export function entriesOf({ folders, files }: Pick<FolderListing, 'folders' | 'files'>): FolderEntry[] {
  const read = (names: string, isFolder: boolean) =>
    names ? names.split('/').map((name) => ({ name, isFolder })) : [];
  return [...read(folders, true), ...read(files, false)];
}

/** Folders first, each group by name as people sort it: "file2" before "file10". */
export function listEntries(entries: readonly FolderEntry[], view: ListingView): FolderEntry[] {
  const { compare } = new Intl.Collator(view.language, { numeric: true });
  return entries
    .filter(({ name, isFolder }) => {
      if (!view.showHidden && name.startsWith('.')) return false;
      return isFolder || (!view.onlyFolders && fitsFilter(name, view.filter));
    })
    .sort((a, b) => Number(b.isFolder) - Number(a.isFolder) || compare(a.name, b.name));
}

export function fitsFilter(name: string, filter: FileFilter | undefined): boolean {
  if (!filter) return true;
  return filter.extensions.some((extension) => extension === '*' || hasExtension(name, extension));
}

function hasExtension(name: string, extension: string): boolean {
  return name.toLowerCase().endsWith(`.${extension.toLowerCase()}`);
}

/** A name typed without an extension gets the one of the file type; any other is the user's own choice. */
export function completeName(name: string, filter: FileFilter | undefined): string {
  const extension = filter?.extensions[0];
  if (!extension || extension === '*' || /.\.[^./\\]+$/.test(name)) return name;
  return `${name}.${extension}`;
}

/** The name after another file type was chosen: an extension that belonged to the former one follows. */
export function renameForFilter(name: string, former: FileFilter | undefined, chosen: FileFilter): string {
  const extension = former?.extensions.find((candidate) => hasExtension(name, candidate));
  const wanted = chosen.extensions[0];
  if (!extension || !wanted || fitsFilter(name, chosen)) return name;
  return `${name.slice(0, -extension.length)}${wanted}`;
}

/** The part of a name that people change: all before the extension. */
export function stemLength(name: string): number {
  const dot = name.lastIndexOf('.');
  return dot > 0 ? dot : name.length;
}

/** What a path being typed may go on to be. */
export function completions(
  entries: readonly FolderEntry[],
  start: string,
  view: Omit<ListingView, 'showHidden'>,
): FolderEntry[] {
  const wanted = start.toLowerCase();
  const fitting = entries.filter(({ name }) => name.toLowerCase().startsWith(wanted));
  return listEntries(fitting, { ...view, showHidden: start.startsWith('.') });
}
