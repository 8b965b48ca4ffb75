/*
 * Asks for a folder name in a small modal dialog and has the given create function make the
 * folder. A refusal is shown under the input and the dialog stays open for another try; success
 * closes it and resolves with the new path, while giving up resolves with undefined.
 */
import type { CreatedFolder, PickerWords } from '../../drawn-messages.ts';
import { element } from './element.ts';
import { buttonRow, openModal } from './modal.ts';
import type { Surface } from './surface.ts';

/** Asks until the folder is there or the user gives up; answers its path. */
export function askForFolderName(
  surface: Surface,
  words: PickerWords,
  create: (name: string) => Promise<CreatedFolder>,
): Promise<string | undefined> {
  return new Promise((resolve) => {
    const finish = (path?: string) => {
      close();
      resolve(path);
    };
    const input = element('input', { type: 'text', id: 'folder-name', spellcheck: 'false' });
    const problem = element('p', { class: 'problem', role: 'alert' });
    // The name is trimmed before it is sent, and the answer's "path" key tells success from a
    // problem.
    const accept = async () => {
      const created = await create(input.value.trim());
      if ('path' in created) finish(created.path);
      else problem.textContent = created.problem;
    };
    const cancel = element('button', { type: 'button' }, words.cancel);
    const main = element('button', { type: 'button', class: 'main' }, words.create);
    // The wrapper keeps the click event from being passed to finish as if it were a path.
    cancel.addEventListener('click', () => finish());
    main.addEventListener('click', () => void accept());
    surface.onKey(input, (event) => {
      if (event.key !== 'Enter') return false;
      // A held Enter is swallowed, so one long press asks for one folder only.
      if (!event.repeat) void accept();
      return true;
    });
    const close = openModal(surface, {
      ...{ className: 'message-box', title: words.newFolder, cancel: finish },
      content: [
        element('label', { for: 'folder-name' }, words.newFolderName),
        input,
        problem,
        buttonRow(surface, [cancel, main]),
      ],
    });
    input.focus();
  });
}
