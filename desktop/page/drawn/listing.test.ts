/*
 * Checks how the packed names of a folder become entries, which of them a view shows and in what
 * order, and how a name gains or changes its extension with the file type. The listing and
 * completion tests share one folder with hidden names, an accent, capitals and a double extension.
 */
import { expect, test } from 'vitest';
import { completeName, completions, entriesOf, listEntries, renameForFilter } from './listing.ts';

const entries = entriesOf({
  folders: 'src/.git/Docs',
  files: 'file10.txt/file2.txt/.hidden/École.PDF/archive.tar.gz',
});
const text = { name: 'Text', extensions: ['txt', 'tar.gz'] };
const any = { name: 'Any', extensions: ['*'] };
const everything = { showHidden: false, onlyFolders: false, language: 'fr' };

test('a folder lists its folders first, in the order people expect, and only what fits', () => {
  const names = (view: Partial<Parameters<typeof listEntries>[1]>) =>
    listEntries(entries, { ...everything, ...view }).map(({ name }) => name);

  expect(names({})).toEqual(['Docs', 'src', 'archive.tar.gz', 'École.PDF', 'file2.txt', 'file10.txt']);
  expect(names({ filter: text })).toEqual(['Docs', 'src', 'archive.tar.gz', 'file2.txt', 'file10.txt']);
  expect(names({ filter: { name: 'PDF', extensions: ['pdf'] } })).toEqual(['Docs', 'src', 'École.PDF']);
  expect(names({ onlyFolders: true, showHidden: true })).toEqual(['.git', 'Docs', 'src']);
  expect(names({ showHidden: true, filter: any })).toContain('.hidden');
  // Splitting an empty string would give one entry without a name, so this case needs its own
  // answer.
  expect(entriesOf({ folders: '', files: '' })).toEqual([]);
});

test('a typed path goes on with what begins so; hidden names only after a dot', () => {
  const names = (start: string) => completions(entries, start, everything).map(({ name }) => name);
  expect(names('D')).toEqual(['Docs']);
  expect(names('FILE')).toEqual(['file2.txt', 'file10.txt']);
  expect(names('.')).toEqual(['.git', '.hidden']);
  expect(names('')).not.toContain('.git');
});

test.each([
  ['backup', text, 'backup.txt'],
  ['backup.old', text, 'backup.old'],
  ['.profile', text, '.profile.txt'],
  ['backup', any, 'backup'],
  ['backup', undefined, 'backup'],
])('"%s" is saved with the extension it needs', (name, filter, saved) => {
  // The dot that begins ".profile" starts no extension, as a character has to stand before it.
  expect(completeName(name, filter)).toBe(saved);
});

test('another file type changes an extension that came with the former one', () => {
  const json = { name: 'JSON', extensions: ['json'] };
  expect(renameForFilter('list.txt', text, json)).toBe('list.json');
  // The former extension is matched whole: taking the 6 characters of "tar.gz" off leaves "list.",
  // and "json" follows.
  expect(renameForFilter('list.tar.gz', text, json)).toBe('list.json');
  expect(renameForFilter('list.old', text, json)).toBe('list.old');
  // The star fits every name, so there is nothing to change.
  expect(renameForFilter('list.txt', text, any)).toBe('list.txt');
});
