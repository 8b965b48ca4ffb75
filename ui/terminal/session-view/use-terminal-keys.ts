import { type RefObject, useEffect, useRef } from 'react';
import { isDialogOpen } from '../../shell/focus/is-dialog-open.ts';
import { isTextInputElement } from '../../shell/focus/is-text-input-element.ts';
import { isAppLocked } from '../../shell/lock/app-lock-flag.ts';
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';
import { isActiveTab } from '../../shell/sessions/session-store.ts';
import { matchesShortcut } from '../../shell/shortcuts/shortcut-store.ts';
import { changeFontSize, usualFontSize } from './font-size.ts';

interface TerminalKeysOptions {
  tabId: string;
  isActivePane: boolean;
  view: RefObject<HTMLElement | null>;
  /** Only the view with a header answers keys that are pressed outside any terminal. */
  hasHeader: boolean;
  clear(): void;
  toggleSearch(): void;
  /** Only SSH sessions take part in a broadcast. */
  toggleBroadcast: (() => void) | undefined;
}

/**
 * The keys of the view around the emulator. They are listened to on the window and in the bubbling phase: what
 * the emulator sends to the session, such as Ctrl+F, never gets here.
 */
export function useTerminalKeys(options: TerminalKeysOptions): void {
  const current = useRef(options);
  current.current = options;

  useEffect(() => {
    const onKeyDown = (event: KeyboardEvent) => {
      const { tabId } = current.current;
      if (!isActiveTab(tabId) || isAppLocked() || isDialogOpen()) return;
      const action = viewAction(event, current.current) ?? broadcastAction(event, current.current);
      if (!action) return;
      event.preventDefault();
      action();
    };
    window.addEventListener('keydown', onKeyDown);
    return () => window.removeEventListener('keydown', onKeyDown);
  }, []);
}

function viewAction(event: KeyboardEvent, { isActivePane, clear, toggleSearch }: TerminalKeysOptions) {
  if (!isActivePane || !(event.metaKey || event.ctrlKey)) return undefined;
  if (event.shiftKey && event.key === 'K') return clear;
  switch (event.key) {
    case 'f':
      return toggleSearch;
    case '=':
    case '+':
      return () => changeFontSize(1);
    case '-':
      return () => changeFontSize(-1);
    case '0':
      return () => UiPrefsStore.getState().setTerminalFontSize(usualFontSize);
    default:
      return undefined;
  }
}

function broadcastAction(event: KeyboardEvent, { toggleBroadcast, view, hasHeader }: TerminalKeysOptions) {
  if (!toggleBroadcast || !matchesShortcut(event, 'toggle-broadcast', api.system.isMac)) return undefined;
  const target = event.target instanceof Element ? event.target : null;
  const isMeant = view.current?.contains(target) || (hasHeader && !isTextInputElement(target));
  if (!isMeant) return undefined;
  return event.repeat ? () => {} : toggleBroadcast;
}
