import { fileURLToPath } from 'node:url';
import type { PagePort } from '../../desktop/page-port.ts';
import type { Shell } from '../../desktop/shell.ts';
import type { AppWindow } from '../../desktop/window.ts';
import { type ApplicationOptions, RunningApplication } from '../application.ts';

declare global {
  var port: PagePort;
  var initialValues: Record<string, unknown>;
  /** In the main process: what the window was asked for. */
  var requests: string[];
}

const mainScript = fileURLToPath(new URL('../../dist/shell-test/main.cjs', import.meta.url));

/** An application of its own around the desktop shell, with a page that holds next to nothing. */
export async function startShellTest(options: ApplicationOptions = {}) {
  const application = await RunningApplication.start({ ...options, mainScript });

  /** Runs a function in the main process; it sees its arguments and nothing of the test. */
  function inMain<Answer, Details extends unknown[]>(
    run: (main: { shell: Shell; window: AppWindow }, ...details: Details) => Answer,
    ...details: Details
  ): Promise<Awaited<Answer>> {
    return application.page.evaluate(
      ([source, details]) => port.invoke('run', source, ...details) as Promise<Awaited<Answer>>,
      [run.toString(), details] as const,
    );
  }
  return Object.assign(application, { inMain });
}
