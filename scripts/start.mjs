/*
 * Brings packages and build up to date, makes sure of a browser, and runs the built application as
 * a child with the switches given here. The browser search loads a built module, so it has to
 * follow the build.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { build } from './build.mjs';
import { root } from './root.mjs';
import { installNodePackages, provideBrowser } from './set-up.mjs';

const switches = process.argv.slice(2);

installNodePackages();
await build();
provideBrowser();

const hasDisplay = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
if (!hasDisplay && !switches.includes('--headless')) {
  switches.push('--headless');
  console.log(
    [
      'There is no display here, so Tolvix runs without a window.',
      'For a window, start it from a desktop session, or over "ssh -X".',
      'To drive it without one, add: -- --remote-debugging-port=9222',
    ].join('\n'),
  );
}

const application = spawn(process.execPath, [join(root, 'dist', 'main', 'main.cjs'), ...switches], {
  stdio: 'inherit',
});
// The application cleans up, and we end with it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => application.kill(signal));
// npm hands a signal to its shell alone, which ends without telling us.
const parent = process.ppid;
// An orphan gets another parent, so a changed parent id tells that the shell is gone; unref keeps
// this timer from holding the process open.
setInterval(() => process.ppid !== parent && application.kill(), 500).unref();
application.on('exit', (status) => process.exit(status ?? 1));
