import type { Handlers } from '../handlers.ts';
import type { Line } from '../line.ts';

/** Not yet in the compiler's own description of the browser. */
interface IdleDetector extends EventTarget {
  readonly userState: 'active' | 'idle' | null;
  readonly screenState: 'locked' | 'unlocked' | null;
  start(options: { threshold: number }): Promise<void>;
}

declare const IdleDetector: { new (): IdleDetector } | undefined;

/** The shortest that browsers allow. */
const thresholdMs = 60_000;

/** Follows the screen's lock and the user's absence, where the system tells the browser. */
export function watchIdleness(shell: Line, chores: Handlers<[]>): void {
  let detector: IdleDetector | undefined;

  chores.handle('idle-state', () => {
    if (!detector?.userState) return 'unknown';
    return detector.screenState === 'locked' ? 'locked' : detector.userState;
  });

  async function start(): Promise<void> {
    if (typeof IdleDetector === 'undefined') return;
    const started = new IdleDetector();
    let wasLocked = false;
    started.addEventListener('change', () => {
      const isLocked = started.screenState === 'locked';
      if (isLocked !== wasLocked) shell.send('screen-lock-changed', isLocked);
      wasLocked = isLocked;
    });
    await started.start({ threshold: thresholdMs });
    detector = started;
  }
  start().catch(() => {});
}
