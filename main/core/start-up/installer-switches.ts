/*
 * Handles the switches passed by the Windows installer: shortcut work goes to the update program,
 * and the application quits once that ends or fails to start.
 */
import { spawn } from 'node:child_process';
import { basename, dirname, join } from 'node:path';
import type { Application } from '../../../desktop/shell.ts';

const shortcutActions: Partial<Record<string, string>> = {
  '--squirrel-install': '--createShortcut',
  '--squirrel-updated': '--createShortcut',
  '--squirrel-uninstall': '--removeShortcut',
};

/** The Windows installer starts the application to let it add or remove its shortcuts. */
export function handleSquirrelEvent(
  app: Pick<Application, 'launchArguments' | 'quit'>,
  executable = process.execPath,
): void {
  const [event = ''] = app.launchArguments;
  if (event === '--squirrel-obsolete') app.quit();
  const action = shortcutActions[event];
  if (!action) return;
  // The update program sits one folder above the executable's own: `root/app-1.0.0/app.exe` leads
  // to `root/Update.exe`.
  const updateProgram = join(dirname(dirname(executable)), 'Update.exe');
  const update = spawn(updateProgram, [action, basename(executable)], { detached: true });
  update.on('error', () => app.quit());
  update.on('close', () => app.quit());
}
