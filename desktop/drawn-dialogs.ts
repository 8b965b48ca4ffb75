import type { Dialogs } from './dialogs.ts';
import type { DrawnPages } from './drawn.ts';

export function createDrawnDialogs(pages: DrawnPages): Dialogs {
  void pages;
  const notBuilt = () => Promise.reject(new Error('not built yet'));
  return { showMessageBox: notBuilt, showOpenDialog: notBuilt, showSaveDialog: notBuilt };
}
