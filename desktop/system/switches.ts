import type { Switches } from '../shell.ts';

/** What the browser gets of the switches that the user gave, or that start-up added. */
const forBrowser = ['ozone-platform', 'force-device-scale-factor', 'disable-gpu', 'lang'];

/** Tools drive an application under development through these; a package refuses them. */
const forTools = ['headless', 'remote-debugging-port'];

export class CommandLineSwitches implements Switches {
  readonly #values = new Map<string, string>();

  constructor(launchArguments: readonly string[]) {
    for (const argument of launchArguments) {
      const [, name, value = ''] = /^--([^=]+)(?:=(.*))?$/s.exec(argument) ?? [];
      if (name) this.#values.set(name, value);
    }
  }

  has = (name: string) => this.#values.has(name);
  value = (name: string) => this.#values.get(name) ?? '';
  append = (name: string, value = '') => void this.#values.set(name, value);

  forBrowser(isPackaged: boolean): string[] {
    const names = isPackaged ? forBrowser : [...forBrowser, ...forTools];
    return names.filter(this.has).map((name) => {
      const value = this.value(name);
      return value ? `--${name}=${value}` : `--${name}`;
    });
  }
}
