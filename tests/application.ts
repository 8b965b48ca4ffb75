import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from 'playwright-core';
import type { Api } from '../bridge/api.ts';

declare global {
  /** For what a test evaluates in the page. */
  var api: Api;
}

const builtApplication = fileURLToPath(new URL('../dist/main/main.cjs', import.meta.url));
const startLimitMs = 20_000;

export interface ApplicationOptions {
  /** More switches and links for the command line. */
  launchArguments?: string[];
  /** More variables; DISPLAY with `hasWindow` opens a real window. */
  environment?: NodeJS.ProcessEnv;
  hasWindow?: boolean;
  /** Another application than the built one. */
  mainScript?: string;
}

/**
 * The built application with a user-data folder of its own, without a display unless asked otherwise, driven
 * as a person would. `api` asks the main process through the page; `page` is the page itself.
 */
export class RunningApplication {
  readonly #options: ApplicationOptions;
  #process: ChildProcess | undefined;
  #browser: Browser | undefined;
  #page: Page | undefined;
  #output = '';

  private constructor(
    /** What XDG_CONFIG_HOME names. */
    readonly configDir: string,
    options: ApplicationOptions,
  ) {
    this.#options = options;
  }

  static async start(options: ApplicationOptions = {}): Promise<RunningApplication> {
    const application = new RunningApplication(await mkdtemp(join(tmpdir(), 'tolvix-')), options);
    await application.start();
    return application;
  }

  get userDataDir(): string {
    return join(this.configDir, 'Tolvix');
  }

  get page(): Page {
    if (!this.#page) throw new Error('the application does not run');
    return this.#page;
  }

  get pid(): number | undefined {
    return this.#process?.pid;
  }

  /** Requests and one-way messages, asked in the page. */
  readonly api = new Proxy({} as Api, {
    get: (_api, space: string) =>
      new Proxy(
        {},
        {
          get:
            (_space, member: string) =>
            (...details: unknown[]) =>
              this.page.evaluate(
                ([space, member, details]) => {
                  const spaces = api as unknown as Record<
                    string,
                    Record<string, (...d: unknown[]) => unknown>
                  >;
                  return spaces[space]?.[member]?.(...details);
                },
                [space, member, details] as const,
              ),
        },
      ),
  });

  async start(): Promise<void> {
    const { launchArguments = [], hasWindow, mainScript = builtApplication } = this.#options;
    await rm(this.#portFile, { force: true });
    const switches = [...(hasWindow ? [] : ['--headless']), '--remote-debugging-port=0'];
    const child = spawn(process.execPath, [mainScript, ...switches, ...launchArguments], {
      env: this.#environment(),
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    this.#process = child;
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (text) => {
        this.#output += text;
      });
    }
    await this.connect();
  }

  get #portFile(): string {
    return join(this.userDataDir, 'browser', 'DevToolsActivePort');
  }

  /** Takes hold of the page; again after a crash, which ends the former hold. */
  async connect(): Promise<void> {
    await this.#browser?.close().catch(() => {});
    const [port] = (await this.#until(() => readFile(this.#portFile, 'utf8').catch(() => ''))).split('\n');
    this.#browser = await chromium.connectOverCDP(`http://127.0.0.1:${port}`);
    const [context] = this.#browser.contexts();
    this.#page = await this.#until(async () =>
      context?.pages().find((page) => page.url().startsWith('https://tolvix/')),
    );
    await this.#page.waitForFunction(() => typeof api === 'object');
  }

  /** What a second start with the same data ends with, while the first one runs. */
  async startBeside(...launchArguments: string[]): Promise<number | null> {
    const { mainScript = builtApplication } = this.#options;
    const child = spawn(process.execPath, [mainScript, ...launchArguments], {
      env: this.#environment(),
      stdio: 'ignore',
    });
    const [status] = await once(child, 'exit');
    return status;
  }

  /** Ends the application as the system would, and starts it again with the same data. */
  async restart(): Promise<void> {
    await this.quit();
    await this.start();
  }

  async quit(signal: NodeJS.Signals = 'SIGTERM'): Promise<void> {
    const child = this.#process;
    this.#process = undefined;
    this.#page = undefined;
    if (child && child.exitCode === null && child.signalCode === null) {
      const ended = once(child, 'exit');
      child.kill(signal);
      await ended;
    }
    await this.#browser?.close().catch(() => {});
    this.#browser = undefined;
  }

  /** Resolves with the exit status when the application ends by itself. */
  async ended(): Promise<number | null> {
    const child = this.#process;
    if (child && child.exitCode === null && child.signalCode === null) await once(child, 'exit');
    return child?.exitCode ?? null;
  }

  async stop(): Promise<void> {
    await this.quit();
    // The browser writes its profile to the end.
    await rm(this.configDir, { recursive: true, force: true, maxRetries: 20, retryDelay: 100 });
  }

  /** As when the terminal goes from which it was started. */
  closeOutput(): void {
    this.#process?.stdout?.destroy();
    this.#process?.stderr?.destroy();
  }

  /** All that the application has logged, debug lines included. */
  log(): string {
    return this.#output;
  }

  /** A home of its own too: shells that a test ends must not leave the user's start-up files half done. */
  #environment(): NodeJS.ProcessEnv {
    const { configDir } = this;
    return { ...process.env, HOME: configDir, XDG_CONFIG_HOME: configDir, ...this.#options.environment };
  }

  async #until<Found>(find: () => Promise<Found | undefined | ''>): Promise<Found> {
    for (const deadline = Date.now() + startLimitMs; ; await pause(20)) {
      const found = await find();
      if (found) return found;
      if (this.#process?.exitCode !== null || Date.now() > deadline) {
        throw new Error(`the application does not start:\n${this.#output}`);
      }
    }
  }
}
