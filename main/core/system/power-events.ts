/*
 * Turns the machine's power events into a delayed probe of the sessions after waking and a lock of
 * the application on sleep or screen lock. On Linux the session is polled as well. Both routes end
 * in lockApplication, which does nothing when the lock is off or already closed, so they may
 * overlap.
 */
import type { IdleState, Power } from '../../../desktop/shell.ts';
import { logInfo } from '../log.ts';
import { isLinux } from '../platform.ts';

const probeDelayMs = 500;
const idlePollMs = 5_000;
const idleThresholdSeconds = 60;

export interface SessionLockHooks {
  actif(): boolean;
  surVerrou(): void;
  lireEtat(): Promise<IdleState>;
}

/** Linux desktops don't announce that their session was locked, so this looks every few seconds. */
export function watchLinuxSessionLock({ actif, surVerrou, lireEtat }: SessionLockHooks): () => void {
  let wasLocked = false;
  async function poll(): Promise<void> {
    if (!actif()) {
      // Forgetting the state here lets a session that is still locked trigger once the lock is
      // switched on again.
      wasLocked = false;
      return;
    }
    let isLocked: boolean;
    try {
      isLocked = (await lireEtat()) === 'locked';
    } catch {
      // An unreadable state changes nothing: wasLocked stays, so a lock already handled isn't
      // reported twice.
      return;
    }
    const justLocked = isLocked && !wasLocked;
    // Stored before the return below, so that an unlocked reading also prepares the next lock.
    wasLocked = isLocked;
    if (!justLocked) return;
    logInfo('Session Linux verrouillee : verrouillage de Tolvix');
    surVerrou();
  }
  // Without unref the timer would keep the process alive.
  const timer = setInterval(poll, idlePollMs).unref();
  return () => clearInterval(timer);
}

export interface PowerEventOptions {
  power: Power;
  appLock: { isEnabled(): boolean; getIsUnlocked(): boolean; lock(): void };
  /** Finds out which sessions survived. */
  probeSessions(): void;
}

export function followPowerEvents({ power, appLock, probeSessions }: PowerEventOptions): void {
  let pendingProbe: NodeJS.Timeout | undefined;
  const wake = (reason: 'resume' | 'unlock-screen') => {
    logInfo('Reveil systeme detecte — sonde des sessions SSH', { reason });
    // Each wake event restarts the delay, so resume followed by unlock-screen within 500 ms leads
    // to one probe.
    clearTimeout(pendingProbe);
    pendingProbe = setTimeout(probeSessions, probeDelayMs).unref();
  };
  power.on('resume', () => wake('resume'));
  power.on('unlock-screen', () => wake('unlock-screen'));

  const lockApplication = () => {
    if (!appLock.isEnabled() || !appLock.getIsUnlocked()) return;
    logInfo('Verrouillage App Lock — mise en veille ou verrouillage session');
    appLock.lock();
  };
  power.on('lock-screen', lockApplication);
  power.on('suspend', lockApplication);
  if (!isLinux) return;
  watchLinuxSessionLock({
    actif: () => appLock.isEnabled(),
    surVerrou: lockApplication,
    lireEtat: () => power.idleState(idleThresholdSeconds),
  });
}
