import { useLayoutEffect, useRef } from 'react';
import { activateActiveSessionView } from '../sessions/activate-session-view.ts';

/** Gives the focus back to where the lock found it, such as a half-filled dialog, else to the active session. */
export function useFocusAfterUnlock(isUnlocked: boolean): void {
  const focused = useRef<Element | null>(null);
  useLayoutEffect(() => {
    if (!isUnlocked) {
      focused.current = document.activeElement;
      return;
    }
    // Without a lock screen, such as at the start, the user may have gone elsewhere: into the menu bar.
    if (document.activeElement !== document.body) return;
    const element = focused.current;
    // It may have gone meanwhile, or its tab may no longer be the active one.
    const isThere = element instanceof HTMLElement && element !== document.body && element.checkVisibility();
    if (isThere) element.focus({ preventScroll: true });
    else activateActiveSessionView();
  }, [isUnlocked]);
}
