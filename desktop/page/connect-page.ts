import type { PagePort } from '../page-port.ts';

/**
 * Called once by the application's bridge script, before any other script of the page. `start` runs at once,
 * with the values that the main process gave with `WindowOptions.initialValues`.
 */
export function connectPage(
  start: (port: PagePort, initialValues: Readonly<Record<string, unknown>>) => void,
): void {
  void start;
  throw new Error('not built yet');
}
