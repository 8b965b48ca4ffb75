import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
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

const root = fileURLToPath(new URL('../..', import.meta.url));
const folder = join(root, 'dist', 'shell-test');

/** An application of its own around the desktop shell, with a page that holds next to nothing. */
async function buildShellTest(): Promise<void> {
  const common = { root, configFile: false, logLevel: 'error', publicDir: false } as const;
  const scripts = join(folder, 'dist', 'page-scripts');
  await mkdir(join(folder, 'page'), { recursive: true });
  await build({
    ...common,
    build: {
      ssr: 'tests/shell/main.ts',
      outDir: join(folder, 'dist', 'main'),
      rolldownOptions: { output: { format: 'cjs', entryFileNames: 'main.cjs' } },
    },
  });
  await build({
    ...common,
    build: {
      outDir: scripts,
      lib: { entry: 'tests/shell/bridge.ts', formats: ['iife'], name: 'bridge', fileName: () => 'bridge.js' },
    },
  });
  await copyFile(join(root, 'dist', 'page-scripts', 'shell.js'), join(scripts, 'shell.js'));
  await writeFile(join(folder, 'package.json'), '{"productName": "Tolvix", "version": "1.0.0"}');
  await copyFile(join(root, 'tests', 'shell', 'page.html'), join(folder, 'page', 'index.html'));
}

export async function startShellTest(options: ApplicationOptions = {}) {
  await buildShellTest();
  const mainScript = join(folder, 'dist', 'main', 'main.cjs');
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
