import { useEffect, useState } from 'react';
import { setAppLocked } from './app-lock-flag.ts';

const unlockPollMs = 2_000;

/** "unknown" until the main process has answered: nothing may be seen or touched before. */
export type LockState = 'unknown' | 'locked' | 'unlocked';

/** An unclear answer counts as locked. */
async function isLocked(): Promise<boolean> {
  try {
    const enabled = await api.appLock.isEnabled();
    if (!enabled.success) return true;
    return enabled.data === true && !(await isUnlocked());
  } catch {
    return true;
  }
}

async function isUnlocked(): Promise<boolean> {
  const { success, data } = await api.appLock.isUnlocked();
  return success && data === true;
}

/** Follows App Lock, and keeps the flag that all views read in step with it. */
export function useAppLock(): LockState {
  const [state, setState] = useState<LockState>('unknown');

  useEffect(() => {
    let isMounted = true;
    const change = (locked: boolean) => {
      if (!isMounted) return;
      setAppLocked(locked);
      setState(locked ? 'locked' : 'unlocked');
    };
    void isLocked().then(change);
    const stopListening = api.appLock.onLocked(() => change(true));
    return () => {
      isMounted = false;
      stopListening();
    };
  }, []);

  useEffect(() => {
    if (state !== 'locked') return;
    // The lock screen doesn't tell of its success: the main process is asked, which alone knows.
    const poll = setInterval(async () => {
      if (!(await isUnlocked().catch(() => false))) return;
      setAppLocked(false);
      setState('unlocked');
    }, unlockPollMs);
    return () => clearInterval(poll);
  }, [state]);

  return state;
}
