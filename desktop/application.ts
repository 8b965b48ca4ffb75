import { readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, dirname, join } from 'node:path';
import { Events } from './events.ts';
import type { Application, ApplicationEvents } from './shell.ts';
import { userDataDir } from './system/folders.ts';
import { preferredLanguages } from './system/preferred-languages.ts';
import { SingleInstance } from './system/single-instance.ts';
import { CommandLineSwitches } from './system/switches.ts';
import type { AppWindow } from './window.ts';

/** What the application asks of its windows. */
export interface WindowsOfApplication {
  all(): readonly AppWindow[];
  setLanguage(language: string): void;
  /** Resolves when nothing of the browser runs any more. */
  end(): Promise<void>;
}

export class DesktopApplication extends Events<ApplicationEvents> implements Application {
  readonly applicationDir: string;
  readonly version: string;
  readonly versions: Application['versions'];
  readonly isPackaged: boolean;
  readonly isStoreBuild = false;
  readonly userDataDir: string;
  readonly browserProfileDir: string;
  readonly resourcesDir: string;
  readonly tempDir = tmpdir();
  readonly launchArguments: readonly string[] = process.argv.slice(2);
  readonly switches = new CommandLineSwitches(this.launchArguments);
  readonly #instance: SingleInstance;
  #windows: WindowsOfApplication | undefined;
  #isReady = false;
  #isQuitting = false;

  constructor(applicationDir: string) {
    super();
    this.applicationDir = applicationDir;
    const { version, productName } = JSON.parse(readFileSync(join(applicationDir, 'package.json'), 'utf8'));
    this.version = version;
    this.userDataDir = userDataDir(productName);
    this.browserProfileDir = join(this.userDataDir, 'browser');
    this.versions = { browser: lastBrowserVersion(this.browserProfileDir), node: process.versions.node };
    // A package keeps the application in its folder of resources.
    const parent = dirname(applicationDir);
    this.isPackaged = basename(applicationDir) === 'app' && basename(parent) === 'resources';
    this.resourcesDir = this.isPackaged ? parent : join(applicationDir, 'resources');
    this.#instance = new SingleInstance(this.userDataDir, (theirs) => this.emit('second-instance', theirs));
  }

  /** Raises "ready" when the main script has run to its end and `prepared` is settled. */
  start(windows: WindowsOfApplication, prepare: () => Promise<void>): void {
    this.#windows = windows;
    this.#quitOnSignals();
    setImmediate(async () => {
      await prepare();
      if (this.#isQuitting) return;
      this.#isReady = true;
      this.emit('ready');
    });
  }

  allWindowsClosed(): void {
    if (!this.#isQuitting) this.emit('all-windows-closed');
  }

  preferredLanguages = () => preferredLanguages();
  isReady = () => this.#isReady;
  requestSingleInstanceLock = () => this.#instance.request(this.launchArguments);

  setLanguage(language: string): void {
    this.#windows?.setLanguage(language);
  }

  quit(): void {
    this.emit('about-to-quit');
    this.#isQuitting = true;
    const windows = this.#windows?.all() ?? [];
    for (const window of [...windows]) window.close();
    if (windows.length > 0) this.#isQuitting = false;
    else void this.#end();
  }

  exit(status: number): never {
    process.exit(status);
  }

  // Links and taskbar groups belong to whoever installs the application.
  isLinkHandler = () => false;
  becomeLinkHandler = () => false;
  setApplicationId(): void {}

  /** Nothing to do: the browser's profile has spelling switched off, dictionaries included. */
  setSpellCheckLanguages(): void {}

  /** Once: a terminal tells the whole family, and a parent may pass it on. */
  #quitOnSignals(): void {
    let isToldToEnd = false;
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
      process.on(signal, () => {
        if (!isToldToEnd) this.quit();
        isToldToEnd = true;
      });
    }
  }

  async #end(): Promise<void> {
    await this.#windows?.end();
    this.#instance.release();
    process.exit();
  }
}

/** The browser notes it in its profile; before the first start nobody knows. */
function lastBrowserVersion(profileDir: string): string {
  try {
    return readFileSync(join(profileDir, 'Last Version'), 'utf8').trim();
  } catch {
    return '';
  }
}
