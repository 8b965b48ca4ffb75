/** Browsers don't name these in the page; their prototypes are found on the first of each kind. */
type EntryKind = FileSystemEntry | FileSystemDirectoryReader;

/** A copied drop has no entries of its own. */
const copiedEntries = new WeakMap<File, FileSystemEntry>();

/** What was dropped, for later: the browser empties its own record right after the event. */
export function copyDropped(dropped: DataTransfer): DataTransfer {
  const copy = new DataTransfer();
  for (const type of dropped.types) if (type !== 'Files') copy.setData(type, dropped.getData(type));
  for (const item of dropped.items) {
    const file = item.getAsFile();
    if (!file) continue;
    copy.items.add(file);
    const entry = item.webkitGetAsEntry();
    if (entry) copiedEntries.set(file, entry);
  }
  return copy;
}

/** Has each file looked at before it reaches the page, however deep in a dropped folder it lies. */
export function watchDroppedEntries(look: (file: File) => Promise<void>): void {
  const known = new WeakSet<object>();

  function firstOfItsKind(thing: EntryKind): boolean {
    const prototype = Object.getPrototypeOf(thing);
    if (known.has(prototype)) return false;
    known.add(prototype);
    return true;
  }

  function watchEntry(entry: FileSystemEntry): void {
    if (!firstOfItsKind(entry)) return;
    if (entry.isFile) watchFiles(Object.getPrototypeOf(entry));
    else watchFolders(Object.getPrototypeOf(entry));
  }

  function watchFiles(prototype: FileSystemFileEntry): void {
    const readFile = prototype.file;
    prototype.file = function file(onFile, onError) {
      readFile.call(this, (found) => void look(found).then(() => onFile(found)), onError);
    };
  }

  function watchFolders(prototype: FileSystemDirectoryEntry): void {
    const createReader = prototype.createReader;
    prototype.createReader = function create() {
      const reader = createReader.call(this);
      if (firstOfItsKind(reader)) watchReaders(Object.getPrototypeOf(reader));
      return reader;
    };
  }

  function watchReaders(prototype: FileSystemDirectoryReader): void {
    const readEntries = prototype.readEntries;
    prototype.readEntries = function read(onEntries, onError) {
      const pass = (entries: FileSystemEntry[]) => {
        for (const entry of entries) watchEntry(entry);
        onEntries(entries);
      };
      readEntries.call(this, pass, onError);
    };
  }

  const { webkitGetAsEntry } = DataTransferItem.prototype;
  DataTransferItem.prototype.webkitGetAsEntry = function getAsEntry() {
    const entry = webkitGetAsEntry.call(this) ?? copiedEntries.get(this.getAsFile() as File) ?? null;
    if (entry) watchEntry(entry);
    return entry;
  };
}
