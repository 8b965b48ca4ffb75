import { execFile, spawn } from 'node:child_process';
import { promisify } from 'node:util';
import { Events } from '../events.ts';
import type { Accessibility } from '../shell.ts';

const run = promisify(execFile);
const timeout = 2_000;

/** Each system has a place where it notes a running screen reader. */
const questions: Partial<Record<NodeJS.Platform, { command: string; options: string[]; yes: RegExp }>> = {
  linux: {
    command: 'dbus-send',
    options: [
      '--session',
      '--print-reply',
      '--dest=org.a11y.Bus',
      '/org/a11y/bus',
      'org.freedesktop.DBus.Properties.Get',
      'string:org.a11y.Status',
      'string:ScreenReaderEnabled',
    ],
    yes: /boolean true/,
  },
  darwin: {
    command: 'defaults',
    options: ['read', 'com.apple.universalaccess', 'voiceOverOnOffKey'],
    yes: /^1/,
  },
  win32: {
    command: 'reg',
    options: ['query', 'HKCU\\Software\\Microsoft\\Narrator\\NoRoam', '/v', 'RunningState'],
    yes: /0x1\b/,
  },
};

const linuxSignal = "type='signal',interface='org.freedesktop.DBus.Properties',path='/org/a11y/bus'";

export class ScreenReader
  extends Events<{ 'screen-reader-changed': [on: boolean] }>
  implements Accessibility
{
  #isOn = false;
  #lastLook: Promise<void> = Promise.resolve();

  isScreenReaderOn = () => this.#isOn;

  /** Looks again, after a look that is under way: its answer may be out of date. */
  refresh(): Promise<void> {
    this.#lastLook = this.#lastLook.then(() => this.#look());
    return this.#lastLook;
  }

  /** Where no answer comes, none is running. */
  async #look(): Promise<void> {
    const question = questions[process.platform];
    if (!question) return;
    const { command, options, yes } = question;
    const isOn = await run(command, options, { timeout }).then(
      ({ stdout }) => yes.test(stdout),
      () => false,
    );
    if (isOn === this.#isOn) return;
    this.#isOn = isOn;
    this.emit('screen-reader-changed', isOn);
  }

  /** Linux tells of changes; elsewhere they show when the window gets the focus. */
  watch(): void {
    void this.refresh();
    if (process.platform !== 'linux' || !process.env.DBUS_SESSION_BUS_ADDRESS) return;
    const monitor = spawn('dbus-monitor', ['--session', linuxSignal], {
      stdio: ['ignore', 'pipe', 'ignore'],
    });
    monitor.stdout.on('data', () => void this.refresh());
    monitor.on('error', () => {});
    monitor.unref();
    process.once('exit', () => monitor.kill());
  }
}
