/*
 * Tests the drawn dialogs against fake pages that answer from a prepared list, so that reloads,
 * closed windows and cancelling can be played without a browser. Each call to a page takes the
 * next answer and records the dialog it was given. The picker test still looks at the real disk.
 */
import { expect, test } from 'vitest';
import type { DrawnPage, DrawnPages } from './drawn.ts';
import { createDrawnDialogs } from './drawn-dialogs.ts';
import { createFakeShell } from './fake-shell.ts';

/** Pages that answer in turn; an error stands for one that goes away. */
function pagesAnswering(answers: unknown[]) {
  // Filled while the dialogs run; a test reads it afterwards to see how often a page was asked,
  // and with what.
  const asked: unknown[] = [];
  const pages: DrawnPages = {
    on: () => () => {},
    runRole: () => {},
    language: () => 'en',
    acquire: async () => ({ page: page(), release: () => {} }),
  };
  const page = (): DrawnPage => ({
    ...{ window: undefined, send: () => {}, handle: () => {}, on: () => () => {} },
    async invoke(_channel, dialog) {
      asked.push(dialog);
      // Shared by all pages of a test, so a second attempt gets the second answer even though its
      // page is new.
      const answer = answers.shift();
      if (answer instanceof Error) throw answer;
      return answer;
    },
  });
  return { pages, asked };
}

const box = { message: 'Sure?', buttons: ['No', 'Yes'], cancelButton: 0 };

test('a question outlives the reload of its page', async () => {
  // The first page fails and the second answers 1, hence two recorded questions.
  const { pages, asked } = pagesAnswering([new Error('reloaded'), 1]);
  expect(await createDrawnDialogs(pages).showMessageBox(box)).toBe(1);
  expect(asked).toHaveLength(2);
});

test('a window that closes answers like the cancel button', async () => {
  const { pages } = pagesAnswering([new Error('closed')]);
  const window = createFakeShell().windows.create();
  // Not awaited yet, so the window can be destroyed while the question is open. The cancel button
  // is 1 here because 0 is also the default and would prove less.
  const answer = createDrawnDialogs(pages).showMessageBox({ ...box, cancelButton: 1 }, window);
  window.destroy();
  expect(await answer).toBe(1);
});

test('pages that fail again and again fail the question', async () => {
  // Three errors match the number of attempts, and it is the last one that reaches the caller.
  const { pages } = pagesAnswering([1, 2, 3].map((attempt) => new Error(`attempt ${attempt}`)));
  await expect(createDrawnDialogs(pages).showMessageBox(box)).rejects.toThrow('attempt 3');
});

test('a picker proposes a name, and begins the next time where the last file was', async () => {
  // "/usr" and "/usr/share" must exist, as the start folder is checked on the disk. The `null`
  // stands for a cancelled picker.
  const { pages, asked } = pagesAnswering([['/usr/share/list.txt'], null]);
  const dialogs = createDrawnDialogs(pages);
  expect(await dialogs.showSaveDialog({ defaultPath: '/usr/list.txt' })).toEqual({
    canceled: false,
    filePath: '/usr/share/list.txt',
  });
  expect(await dialogs.showOpenDialog({})).toEqual({ canceled: true, filePaths: [] });
  // The second picker has no path of its own, so it starts in the folder of the file saved before,
  // with no name to propose.
  expect(asked).toMatchObject([
    { folder: '/usr', name: 'list.txt' },
    { folder: '/usr/share', name: '' },
  ]);
});
