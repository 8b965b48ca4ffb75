/*
 * Reads folders, looks up typed paths, creates folders and finds starting places for the pickers.
 * Typed paths are made absolute first, and links are followed, so a link to a folder counts as
 * one. Failures of the disk don't reject: they come back as a problem in the user's words, as
 * "nothing", or as a gap in the list. Nothing is kept between calls, so each answer shows the disk
 * as it was at that moment.
 */
import { mkdir, readdir, readFile, stat } from 'node:fs/promises';
import { homedir } from 'node:os';
import { basename, dirname, join, resolve, sep } from 'node:path';
import type { CreatedFolder, FileDetails, FolderListing, FoundPath, Place } from './drawn-messages.ts';
import type { Words } from './drawn-words.ts';

/** What the pickers see of the disk. */

/** A path as a person types it: "~" is the home folder, a relative one starts in `base`. */
function typedPath(base: string, typed: string): string {
  const path = typed.trim();
  // The lookahead lets "~" and "~/notes" through but not "~notes", which is an ordinary name in
  // `base`. An absolute path ignores `base`.
  return /^~(?=$|[/\\])/.test(path) ? join(homedir(), path.slice(1)) : resolve(base, path);
}

export async function readFolder(base: string, typed: string, words: Words): Promise<FolderListing> {
  const path = typedPath(base, typed);
  const parent = dirname(path);
  // At the top `dirname` answers the path itself, and the parent is left out.
  const place = { path, separator: sep, ...(parent !== path && { parent }) };
  try {
    const found = await readdir(path, { withFileTypes: true });
    // A link's entry doesn't say what it points to, so only links cost a further look at the disk.
    // A broken one counts as a file.
    const isFolder = await Promise.all(
      found.map((entry) =>
        entry.isSymbolicLink() ? isFolderAt(join(path, entry.name)) : entry.isDirectory(),
      ),
    );
    // `isFolder` runs parallel to `found`, so the index ties a name to its answer; those of the
    // other kind become empty lists and vanish.
    const names = (folders: boolean) =>
      found.flatMap(({ name }, index) => (isFolder[index] === folders ? name : [])).join('/');
    return { ...place, folders: names(true), files: names(false) };
  } catch (error) {
    // The path is still given, so the picker can show where the problem lies.
    return { ...place, folders: '', files: '', problem: explain(error, words) };
  }
}

export async function lookAt(base: string, typed: string): Promise<FoundPath> {
  const path = typedPath(base, typed);
  const found = await stat(path).catch(() => undefined);
  if (found) return { path, is: found.isDirectory() ? 'folder' : 'file', hasFolder: true };
  // For a name that is still free the folder around it decides whether a file could be created.
  return { path, is: 'nothing', hasFolder: await isFolderAt(dirname(path)) };
}

/** Nothing for what has gone meanwhile. */
export async function describeFiles(
  folder: string,
  names: readonly string[],
): Promise<(FileDetails | undefined)[]> {
  const details = names.map(async (name) => {
    const { size, mtimeMs } = await stat(join(folder, name));
    return { size, modified: mtimeMs };
  });
  // `allSettled` keeps order and length, so one vanished file neither fails the rest nor shifts
  // them against `names`.
  return (await Promise.allSettled(details)).map((result) =>
    result.status === 'fulfilled' ? result.value : undefined,
  );
}

export async function createFolder(folder: string, name: string, words: Words): Promise<CreatedFolder> {
  // `basename` changes whatever holds a separator: "a/b" becomes "b" and is refused. "." and ".."
  // pass that comparison, so they are named here.
  if (name !== basename(name) || name === '.' || name === '..' || !name) return { problem: words.badName };
  const path = join(folder, name);
  try {
    // Not recursive, so an existing name fails with EEXIST instead of passing for a new folder.
    await mkdir(path);
    return { path };
  } catch (error) {
    return { problem: explain(error, words) };
  }
}

/** The folders that people start from; only those that exist. */
export async function findPlaces(words: Words, platform = process.platform): Promise<Place[]> {
  const home = homedir();
  const own = platform === 'linux' ? await linuxUserFolders(home) : {};
  const places = [
    { label: words.home, path: home },
    { label: words.desktop, path: own.DESKTOP ?? join(home, 'Desktop') },
    { label: words.documents, path: own.DOCUMENTS ?? join(home, 'Documents') },
    { label: words.downloads, path: own.DOWNLOAD ?? join(home, 'Downloads') },
    ...(await volumes(words, platform)),
  ];
  const exists = await Promise.all(places.map(({ path }) => isFolderAt(path)));
  const paths = places.map(({ path }) => path);
  // Two entries may lead to the same path, for instance when a user folder is set to the home
  // folder itself; the first one stays.
  return places.filter(({ path }, index) => exists[index] && paths.indexOf(path) === index);
}

/** Linux desktops name these folders in the user's language and keep the names in this file. */
async function linuxUserFolders(home: string): Promise<Partial<Record<string, string>>> {
  const configuration = process.env.XDG_CONFIG_HOME || join(home, '.config');
  const text = await readFile(join(configuration, 'user-dirs.dirs'), 'utf8').catch(() => '');
  // A line such as XDG_DOWNLOAD_DIR="$HOME/Load" gives DOWNLOAD and the path. Comment lines don't
  // match, as the name must begin the line.
  const lines = text.matchAll(/^XDG_(\w+)_DIR="([^"]+)"/gm);
  return Object.fromEntries(
    Array.from(lines, ([, name, path]) => [name, path?.replace('$HOME', () => home)]),
  );
}

async function volumes(words: Words, platform: NodeJS.Platform): Promise<Place[]> {
  if (platform === 'win32') {
    // Offers every letter; `findPlaces` drops those without a drive.
    return Array.from('ABCDEFGHIJKLMNOPQRSTUVWXYZ', (letter) => ({
      label: `${letter}:`,
      path: `${letter}:\\`,
    }));
  }
  const user = basename(homedir());
  const folders = platform === 'darwin' ? ['/Volumes'] : [`/media/${user}`, `/run/media/${user}`];
  // Either folder may be missing, which counts as nothing mounted.
  const names = await Promise.all(folders.map((folder) => readdir(folder).catch(() => [])));
  const mounted = folders.flatMap((folder, index) =>
    (names[index] ?? []).map((name) => ({ label: name, path: join(folder, name) })),
  );
  return [{ label: words.computer, path: '/' }, ...mounted];
}

/**
 * Never rejects: a path that is missing or can't be looked at is simply no folder. The callers
 * rely on this when they ask about many at once.
 */
export async function isFolderAt(path: string): Promise<boolean> {
  return stat(path).then(
    (found) => found.isDirectory(),
    () => false,
  );
}

function explain(error: unknown, words: Words): string {
  const { code, message } = error as NodeJS.ErrnoException;
  if (code === 'EACCES' || code === 'EPERM') return words.notAllowed;
  if (code === 'ENOENT') return words.gone;
  if (code === 'ENOTDIR') return words.noFolder;
  if (code === 'EEXIST') return words.alreadyThere;
  // Other errors keep the system's own message, put in where the "%" stands.
  return words.failed.replace('%', () => message);
}
