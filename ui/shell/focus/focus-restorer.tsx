import { useLayoutEffect } from 'react';
import { isAppLocked } from '../lock/app-lock-flag.ts';
import { SessionStore } from '../sessions/session-store.ts';

/**
 * Gives the focus back to where it was when `open` turned on, once it turns off or the view goes. Does so only
 * when nothing else has claimed it: another tab, a dialog, the lock.
 */
export function FocusRestorer({ open }: { open: boolean }) {
  useLayoutEffect(() => {
    if (!open) return;
    const element = document.activeElement;
    const { activeTabId } = SessionStore.getState();
    return () => {
      // The closing view is still in the page here.
      queueMicrotask(() => {
        const focused = document.activeElement;
        if (!(element instanceof HTMLElement) || element === document.body || !element.isConnected) return;
        if (focused && focused !== document.body) return;
        if (SessionStore.getState().activeTabId !== activeTabId) return;
        if (isAppLocked() || document.querySelector('[aria-modal="true"]')) return;
        element.focus({ preventScroll: true });
      });
    };
  }, [open]);
  return null;
}
