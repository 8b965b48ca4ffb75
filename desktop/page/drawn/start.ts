import type { DrawnLine } from '../../drawn.ts';
import type { DrawnMenuItem, DrawnMessageBox, DrawnPicker } from '../../drawn-messages.ts';
import { MenuBar } from './menu-bar.ts';
import { askWithBox } from './message-box.ts';
import { pickWithPicker } from './picker.ts';
import { Surface } from './surface.ts';

/**
 * Runs in the shell's isolated world at the start of each document, before its body exists. Tools that drive
 * the browser over its debugging port reach everything anyway; for them what is drawn lies open.
 */
export function startDrawnParts(line: DrawnLine, isOpenToTools = false): void {
  const surface = new Surface(isOpenToTools ? 'open' : 'closed');

  const menuBar = new MenuBar(surface, ({ id }) => line.send('menu-chosen', id));
  line.on('set-menus', (menus) => menuBar.setMenus(menus as DrawnMenuItem[]));
  line.on('show-menu-bar', (visible) => menuBar.setVisible(visible === true));

  // One dialog at a time: a second one would take the keys meant for the first.
  let last: Promise<unknown> = Promise.resolve();
  let cancellations = 0;
  const inTurn = <Answer>(show: () => Promise<Answer>): Promise<Answer> => {
    const cancellationsBefore = cancellations;
    const answer = last.then(() => {
      menuBar.close();
      const shown = show();
      if (cancellations > cancellationsBefore) surface.cancelDialogs();
      return shown;
    });
    last = answer.catch(() => {});
    return answer;
  };
  line.on('cancel-dialogs', () => {
    cancellations += 1;
    surface.cancelDialogs();
  });
  line.handle('ask', (box) => inTurn(() => askWithBox(surface, box as DrawnMessageBox)));
  line.handle('pick', (picker) => inTurn(() => pickWithPicker(surface, line, picker as DrawnPicker)));
}
