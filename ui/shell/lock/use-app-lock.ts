import { useCallback, useEffect, useState } from 'react';
import { setAppLocked } from './app-lock-flag.ts';

const unlockPollMs = 2_000;

/** "unknown" until the main process has answered: nothing may be seen or touched before. */
export type LockState = 'unknown' | 'locked' | 'unlocked';

async function isUnlocked(): Promise<boolean> {
  const { success, data } = await api.appLock.isUnlocked();
  return success && data === true;
}

/** An unclear answer counts as locked. */
async function isLocked(): Promise<boolean> {
  try {
    const { success, data: isEnabled } = await api.appLock.isEnabled();
    if (success && isEnabled === false) return false;
    return !success || !(await isUnlocked());
  } catch {
    return true;
  }
}

/** Follows App Lock, and keeps the flag that all views read in step with it. */
export function useAppLock(): { lock: LockState; checkUnlocked(): Promise<void> } {
  const [lock, setLock] = useState<LockState>('unknown');

  const change = useCallback((locked: boolean) => {
    setAppLocked(locked);
    setLock(locked ? 'locked' : 'unlocked');
  }, []);

  const checkUnlocked = useCallback(async () => {
    if (await isUnlocked().catch(() => false)) change(false);
  }, [change]);

  useEffect(() => {
    void isLocked().then(change);
    return api.appLock.onLocked(() => change(true));
  }, [change]);

  useEffect(() => {
    if (lock !== 'locked') return;
    const poll = setInterval(checkUnlocked, unlockPollMs);
    return () => clearInterval(poll);
  }, [lock, checkUnlocked]);

  return { lock, checkUnlocked };
}
