/*
 * Tests what the pickers read from the disk, on a real temporary folder with a subfolder, a file,
 * a link to the subfolder and a link to nowhere. The tests share that folder and one of them adds
 * to it, so their order matters.
 */
import { mkdir, mkdtemp, rm, symlink, writeFile } from 'node:fs/promises';
import { homedir, tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { createFolder, describeFiles, lookAt, readFolder } from './drawn-folders.ts';
import { wordsIn } from './drawn-words.ts';

const words = wordsIn('en');
let folder = '';

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'picker-'));
  await mkdir(join(folder, 'sub'));
  await writeFile(join(folder, 'note.txt'), 'hello');
  await symlink(join(folder, 'sub'), join(folder, 'link'));
  // The target is never created, which makes this a broken link.
  await symlink(join(folder, 'gone'), join(folder, 'broken'));
});
afterAll(() => rm(folder, { recursive: true }));

test('a link to a folder can be entered, a broken one is a file', async () => {
  const { folders, files, parent, problem } = await readFolder('/', folder, words);
  // Sorted, because the order in which the system lists names is not fixed.
  expect({ folders: folders.split('/').sort(), files: files.split('/').sort() }).toEqual({
    folders: ['link', 'sub'],
    files: ['broken', 'note.txt'],
  });
  expect([parent, problem]).toEqual([join(folder, '..'), undefined]);
  // The root is its own parent, so none is given.
  expect((await readFolder('/', '/', words)).parent).toBeUndefined();
});

test('a folder that can’t be read says why', async () => {
  // A relative path starts in the base, so this looks for "none" inside the test folder.
  expect(await readFolder(folder, 'none', words)).toMatchObject({ files: '', problem: words.gone });
  expect(await readFolder(folder, 'note.txt', words)).toMatchObject({ problem: words.noFolder });
});

test('paths are found as people type them', async () => {
  // The spaces around the name are trimmed.
  expect(await lookAt(folder, ' sub ')).toEqual({ path: join(folder, 'sub'), is: 'folder', hasFolder: true });
  expect(await lookAt('/', join(folder, 'note.txt'))).toMatchObject({ is: 'file' });
  expect(await lookAt(folder, 'new.txt')).toMatchObject({ is: 'nothing', hasFolder: true });
  // Neither the file nor its folder exists, so nothing could be saved there.
  expect(await lookAt(folder, 'none/new.txt')).toMatchObject({ is: 'nothing', hasFolder: false });
  expect(await lookAt(folder, '~')).toMatchObject({ path: homedir() });
  // "~" means the home folder only when it stands alone or before a slash; here it is part of a
  // name.
  expect(await lookAt(folder, '~note')).toMatchObject({ path: join(folder, '~note') });
});

test('a new folder needs a free name of its own', async () => {
  // The first call leaves "new" behind, which the second runs into. The listing test expects
  // exactly two folders, so it has to come before this one.
  expect(await createFolder(folder, 'new', words)).toEqual({ path: join(folder, 'new') });
  expect(await createFolder(folder, 'new', words)).toEqual({ problem: words.alreadyThere });
  for (const name of ['', '..', '../out', 'a/b']) {
    expect(await createFolder(folder, name, words)).toEqual({ problem: words.badName });
  }
});

test('details of a file that has gone are left out', async () => {
  // The answers keep the order of the names, with a gap for the missing file. "hello" is 5 bytes.
  const [note, gone] = await describeFiles(folder, ['note.txt', 'gone']);
  expect(note?.size).toBe(5);
  expect(gone).toBeUndefined();
});
