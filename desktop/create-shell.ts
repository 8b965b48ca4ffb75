/*
 * Builds the shell for a Chromium-based browser: it finds the executable, settles the switches,
 * creates the windows and gathers the drawn and system parts around them. The application comes
 * first, because its switches and profile folder feed the windows, and the display must be chosen
 * before anything reads those switches. Window events then flow back to the application, while
 * menus and dialogs share the windows' drawn pages.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { DesktopApplication } from './application.ts';
import { BrowserLauncher } from './browser/browser-launcher.ts';
import { BrowserWindows } from './browser/browser-windows.ts';
import { BrowserClipboard, type ClipboardPlace } from './browser/clipboard.ts';
import { findBrowser } from './browser/find-browser.ts';
import { BrowserNotifications } from './browser/notifications.ts';
import { BrowserTheme } from './browser/theme.ts';
import { createDrawnDialogs } from './drawn-dialogs.ts';
import { createDrawnMenuBar } from './drawn-menu-bar.ts';
import { Handlers } from './handlers.ts';
import { noMacFeatures } from './no-mac.ts';
import type { Shell } from './shell.ts';
import { SystemKeyring, systemKeyringEntry } from './system/keyring.ts';
import { systemOpener } from './system/opener.ts';
import { SystemPower } from './system/power.ts';
import { ScreenReader } from './system/screen-reader.ts';
import type { AppWindow } from './window.ts';

/** The main script runs from "dist/main" in it. */
const ownApplicationDir = join(process.argv[1] ?? '', '..', '..', '..');

export interface ShellOptions {
  /** Where package.json lies. */
  applicationDir?: string;
  /** The script that gives the page its bridge. */
  bridgeScript?: string;
}

/**
 * Defaults are worked out from left to right, so a caller that gives only `applicationDir` gets
 * the bridge from that folder's "dist" too.
 */
export function createShell({
  applicationDir = ownApplicationDir,
  bridgeScript = join(applicationDir, 'dist', 'page-scripts', 'bridge.js'),
}: ShellOptions = {}): Shell {
  const app = new DesktopApplication(applicationDir);
  // Without a browser there is nothing to draw in, so the process ends here with code 1, and the
  // code below can rely on a path.
  const executable = findBrowser();
  if (!executable) {
    console.error('No Chromium, Chrome, Edge or Brave found. Install one, or name it in TOLVIX_BROWSER.');
    process.exit(1);
  }
  chooseDisplay(app.switches);
  // Takes both an unpackaged application and the switch; a packaged one ignores the switch here.
  const isOpenToTools = !app.isPackaged && app.switches.has('remote-debugging-port');
  const messages = new Handlers<[AppWindow]>();
  const windows = new BrowserWindows({
    launcher: new BrowserLauncher(),
    executable,
    profileDir: app.browserProfileDir,
    scripts: {
      shell: readFileSync(join(applicationDir, 'dist', 'page-scripts', 'shell.js'), 'utf8'),
      bridge: readFileSync(bridgeScript, 'utf8'),
    },
    messages,
    // A function, so that the switches are read when it is called and not while the shell is being
    // built.
    switches: () => app.switches.forBrowser(app.isPackaged),
    isOpenToTools,
    allowsBrowserMenu: !app.isPackaged,
    quit: () => app.quit(),
  });
  windows.events.on('all-closed', () => app.allWindowsClosed());
  const accessibility = new ScreenReader();
  // Nobody waits for the refresh, so the application hears of the focus without delay.
  windows.events.on('focused', (window) => {
    app.emit('window-focused', window);
    void accessibility.refresh();
  });

  const keyring = new SystemKeyring();
  app.start(windows, async () => {
    accessibility.watch();
    // With the "basic" store the system keyring is never opened. Screen readers are watched either
    // way, so that call has to stay above this return.
    if (app.switches.value('password-store') === 'basic') return;
    await keyring.open(() => systemKeyringEntry('Tolvix'));
  });

  return {
    app,
    windows,
    messages,
    menus: createDrawnMenuBar(windows.drawnPages),
    dialogs: createDrawnDialogs(windows.drawnPages),
    clipboard: new BrowserClipboard(windows, () => clipboardPlace(app)),
    notifications: new BrowserNotifications(windows),
    theme: new BrowserTheme(windows),
    power: new SystemPower(windows),
    accessibility,
    keyring,
    opener: systemOpener,
    mac: noMacFeatures,
  };
}

/**
 * The order matters: headless wins on every platform, and the display protocol is asked for on
 * Linux only. There anything but "wayland" counts as X11, which relies on `chooseDisplay` having
 * filled in the switch.
 */
function clipboardPlace({ switches }: Shell['app']): ClipboardPlace {
  if (switches.has('headless')) return 'browser';
  if (process.platform !== 'linux') return 'system';
  return switches.value('ozone-platform') === 'wayland' ? 'wayland' : 'x11';
}

/**
 * Where both displays are there the browser takes the older one: the other lets no window choose its place,
 * and tells nobody what the clipboard holds.
 */
function chooseDisplay(switches: Shell['app']['switches']): void {
  // A platform named by the user is kept, and a headless browser needs none.
  if (process.platform !== 'linux' || switches.has('ozone-platform') || switches.has('headless')) return;
  switches.append('ozone-platform', process.env.DISPLAY ? 'x11' : 'wayland');
}
