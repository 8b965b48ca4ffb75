import { dirname, join } from 'node:path';
import { createShell } from '../../desktop/create-shell.ts';

/** A main process that does nothing but what a test sends it, to try the desktop shell alone. */
const folder = dirname(process.argv[1] ?? '');
const applicationDir = join(folder, '..', '..');
const shell = createShell({ applicationDir, bridgeScript: join(folder, 'bridge.js') });
const { app, windows, messages } = shell;

messages.handle('run', (window, source, ...details) =>
  new Function(`return (${source})`)()({ shell, window }, ...details),
);
messages.handle('echo', (_window, ...details) => details);
messages.on('tell', (window, ...details) => window.send('told', ...details));

const requests: string[] = [];
Object.assign(globalThis, { requests });

if (!app.requestSingleInstanceLock()) app.quit();
app.on('second-instance', (launchArguments) => requests.push(`second ${launchArguments.join(' ')}`));
app.on('all-windows-closed', () => app.quit());
app.on('ready', () => {
  const window = windows.create({
    title: 'Shell',
    width: 1000,
    height: 700,
    minimumWidth: 900,
    minimumHeight: 600,
    backgroundColor: '#1a1b26',
    pageDir: join(applicationDir, 'tests', 'shell', 'page'),
    initialValues: { home: '/home/ada', nothing: undefined },
    mayNavigate: (target, current) => {
      requests.push(`navigate ${target}`);
      return target === current;
    },
  });
  window.on('new-window-requested', (url) => requests.push(`open ${url}`));
  for (const event of ['page-gone', 'unresponsive', 'full-screen-changed', 'key-captured'] as const) {
    window.on(event, (...details: unknown[]) => requests.push(`${event} ${JSON.stringify(details)}`));
  }
});
