import { useEffect, useRef, useState } from 'react';
import type { LockState } from '../lock/use-app-lock.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { LastSessions } from './last-sessions.ts';
import { type RestoreOutcome, restoreLastSessions } from './restore-last-sessions.ts';
import { type StartupSettings, startSettings } from './start-settings.ts';

const lastSessions = new LastSessions();

/**
 * Applies the settings, does what the user wants at the start, then keeps track of the open tabs. Answers
 * whether the page has its final looks, or will get none.
 */
export function useStartUp(lock: LockState): boolean {
  const [settings, setSettings] = useState<StartupSettings | 'unreadable'>();
  const [outcome, setOutcome] = useState<RestoreOutcome>();
  const hasStarted = useRef(false);

  useEffect(() => {
    startSettings().then(
      (read) => setSettings(read ?? 'unreadable'),
      () => setSettings('unreadable'),
    );
  }, []);

  useEffect(() => {
    if (lock !== 'unlocked' || !settings || hasStarted.current) return;
    hasStarted.current = true;
    const finish = (result: RestoreOutcome) => {
      // The main process locked before the page knew: again after the unlock.
      if (result === 'locked') hasStarted.current = false;
      else setOutcome(result);
    };
    runStartupAction(settings).then(finish, () => finish('unreadable'));
  }, [lock, settings]);

  useEffect(
    () => (outcome ? lastSessions.follow({ mayBeLost: outcome === 'unreadable' }) : undefined),
    [outcome],
  );

  return settings !== undefined;
}

async function runStartupAction(settings: StartupSettings | 'unreadable'): Promise<RestoreOutcome> {
  if (settings === 'unreadable') return 'unreadable';
  const { action, sessions } = settings;
  if (action === 'restoreLast' && sessions.length > 0) return restoreLastSessions(sessions, lastSessions);
  if (action === 'showDialog') UiPrefsStore.getState().openConnectionDialog();
  return 'started';
}
