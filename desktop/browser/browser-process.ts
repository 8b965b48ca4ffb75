import { type ChildProcess, spawn } from 'node:child_process';
import type { Readable, Writable } from 'node:stream';
import { preferredLanguages } from '../system/preferred-languages.ts';
import { prepareProfile } from './browser-profile.ts';
import { DevtoolsPipe } from './devtools.ts';
import { Zoom } from './zoom.ts';

export interface BrowserOptions {
  executable: string;
  profileDir: string;
  /** Shown until the page comes. */
  backgroundColor: string;
  title: string;
  width: number;
  height: number;
  position?: { x: number; y: number };
  /** Switches that the user gave to be passed on, as "--name=value". */
  switches: readonly string[];
}

const fixedSwitches = [
  '--remote-debugging-pipe=cbor',
  '--no-first-run',
  '--no-default-browser-check',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-default-apps',
  '--disable-extensions',
  '--disable-popup-blocking',
  // Output of a session goes on while the window is covered or minimized.
  '--disable-background-timer-throttling',
  '--disable-backgrounding-occluded-windows',
  '--disable-renderer-backgrounding',
  // A hung page is ours to deal with, and the browser's own question would stand in the way.
  '--disable-hang-monitor',
  `--disable-features=${[
    'Translate',
    'MediaRouter',
    'OptimizationHints',
    'GlobalMediaControls',
    // With it a typed key would reach the main process only after the next frame.
    'DeferRendererTasksAfterInput',
    'SitePerProcess',
  ]}`,
  // The profile holds nothing that needs the user's keyring, so none is asked to open.
  '--password-store=basic',
  '--use-mock-keychain',
  // Nothing but this machine can be reached, whatever part of the browser tries: no such proxy exists.
  '--proxy-server=127.0.0.1:1',
  // There is but one site, so its page takes over the process that showed the first paint.
  '--renderer-process-limit=1',
  // Messages to the page are evaluated once; kept compiled they would fill its memory.
  '--js-flags=--no-compilation-cache',
  '--class=Tolvix',
];

/** The exit status of a browser that has no display, or lacks something else that waiting doesn't bring. */
export const generalFailure = 1;

const keptErrorLength = 4_096;

function switchesFor(options: BrowserOptions): string[] {
  const { backgroundColor, height, position, profileDir, title, width } = options;
  const languages = preferredLanguages();
  const firstPaint = `<title>${title}</title><body style="background:${backgroundColor}">`;
  return [
    ...fixedSwitches,
    `--user-data-dir=${profileDir}`,
    `--window-size=${width},${height}`,
    ...(position ? [`--window-position=${position.x},${position.y}`] : []),
    // The page speaks the user's language also where the browser was installed without it.
    ...(languages.length > 0 ? [`--accept-lang=${languages}`] : []),
    // The browser's sandbox refuses to work for root.
    ...(process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []),
    ...options.switches,
    `--app=data:text/html,${encodeURIComponent(firstPaint)}`,
  ];
}

/** A running browser with one application window. */
export class BrowserProcess {
  readonly devtools: DevtoolsPipe;
  readonly zoom: Zoom;
  /** Resolves when the browser has ended, with its exit status. */
  readonly ended: Promise<number | undefined>;
  readonly #child: ChildProcess;
  #errors = '';

  constructor(options: BrowserOptions) {
    const { folder: profileDir, release } = prepareProfile(options.profileDir);
    this.#child = spawn(options.executable, switchesFor({ ...options, profileDir }), {
      stdio: ['ignore', 'ignore', 'pipe', 'pipe', 'pipe'],
    });
    this.ended = new Promise((resolve) => {
      this.#child.once('exit', (status) => resolve(status ?? undefined));
      this.#child.once('error', ({ message }) => {
        this.#errors = message;
        resolve(generalFailure);
      });
    });
    void this.ended.then(release);
    this.#child.stderr?.on('data', (chunk: Buffer) => {
      this.#errors = (this.#errors + chunk).slice(-keptErrorLength);
    });
    const [, , , output, input] = this.#child.stdio;
    this.devtools = new DevtoolsPipe(output as Writable, input as Readable);
    this.zoom = new Zoom(this.devtools);
  }

  /** Whether it answers; a browser that finds its profile in use ends instead. */
  async isUp(): Promise<boolean> {
    const { browser } = this.devtools;
    return browser.send('Browser.getVersion').then(
      () => true,
      () => false,
    );
  }

  /** The last of what it wrote about its troubles. */
  errors(): string {
    return this.#errors;
  }

  /** Lets the browser write its profile, but not for ever. */
  async end(limitMs = 3_000): Promise<void> {
    const timer = setTimeout(() => this.kill(), limitMs);
    this.devtools.browser.send('Browser.close').catch(() => {});
    await this.ended;
    clearTimeout(timer);
  }

  kill(): void {
    this.#child.kill('SIGKILL');
  }
}
