import type { BrowserWindows } from '../browser/browser-windows.ts';
import { Events } from '../events.ts';
import type { IdleState, Power } from '../shell.ts';

const tickMs = 2_000;
/** Longer than any work of ours keeps the clock from ticking. */
const sleepMs = 10_000;

type PowerEvents = { suspend: []; resume: []; 'lock-screen': []; 'unlock-screen': [] };

/** The browser tells of a locked screen; sleep shows in clocks that went on without us. */
export class SystemPower extends Events<PowerEvents> implements Power {
  readonly #windows: BrowserWindows;

  constructor(windows: BrowserWindows) {
    super();
    this.#windows = windows;
    windows.events.on('screen-lock-changed', (isLocked) =>
      this.emit(isLocked ? 'lock-screen' : 'unlock-screen'),
    );
    this.#watchSleep();
  }

  async idleState(): Promise<IdleState> {
    const document = this.#windows.all().find((window) => window.document)?.document;
    if (!document) throw new Error('no window tells whether the user is there');
    return (await document.shell.invoke('idle-state')) as IdleState;
  }

  #watchSleep(): void {
    let wall = Date.now();
    let awake = performance.now();
    setInterval(() => {
      const slept = Date.now() - wall - sinceTick(performance.now() - awake);
      wall = Date.now();
      awake = performance.now();
      if (slept < sleepMs) return;
      this.emit('suspend');
      this.emit('resume');
    }, tickMs).unref();
  }
}

/** On Windows the fine clock goes on during sleep, so that only a late tick tells. */
function sinceTick(elapsedMs: number): number {
  return process.platform === 'win32' ? tickMs : elapsedMs;
}
