/*
 * Turns key presses anywhere in the window into tab changes, a move of the focus to the tab strip,
 * or a toggled sidebar. Each press is compared with the user's current keys, and the first action
 * that matches takes it, even if it then declines. A press that leads to nothing keeps its default
 * effect, because preventDefault is called only once the action is sure to run.
 */
import { isTextInputElement } from '../focus/is-text-input-element.ts';
import { isAppLocked } from '../lock/app-lock-flag.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { SessionStore } from '../sessions/session-store.ts';
import { tabDisplayOrder } from '../sessions/tab-layout.ts';
import { hasSidebarModifiers } from './modifier-rules.ts';
import { matchesShortcut } from './shortcut-store.ts';

/** The tab strip then takes the keyboard. */
export const focusTabsEvent = 'barre-onglets-focus';

/**
 * The shortcuts of the whole window. Listens in the bubbling phase: what the terminal takes for itself never
 * gets here.
 */
export function listenToPageKeys(): () => void {
  window.addEventListener('keydown', handlePageKey);
  return () => window.removeEventListener('keydown', handlePageKey);
}

function handlePageKey(event: KeyboardEvent): void {
  // Behind the lock no shortcut may change tabs or the sidebar.
  if (isAppLocked()) return;
  const { isMac } = api.system;
  if (matchesShortcut(event, 'next-tab', isMac)) {
    stepToTab(event, 1);
  } else if (matchesShortcut(event, 'prev-tab', isMac)) {
    stepToTab(event, -1);
  } else if (matchesShortcut(event, 'focus-tabs', isMac)) {
    if (!mayFocusTabs(event.target)) return;
    event.preventDefault();
    window.dispatchEvent(new Event(focusTabsEvent));
  } else if (matchesShortcut(event, 'toggle-sidebar', isMac) && hasSidebarModifiers(event, isMac)) {
    event.preventDefault();
    UiPrefsStore.getState().toggleSidebar();
  }
}

function stepToTab(event: KeyboardEvent, step: 1 | -1): void {
  const state = SessionStore.getState();
  const tabs = tabDisplayOrder(state);
  // With one tab or none there is nowhere to go, so the key is left to the page.
  if (tabs.length < 2) return;
  event.preventDefault();
  // Without an active tab in the list, indexOf gives -1, and the step counts from the first tab.
  const index = Math.max(0, tabs.indexOf(state.activeTabId ?? ''));
  // The added length keeps the sum from going below zero: from the first of three tabs, one step
  // back is (0 - 1 + 3) % 3 = 2, the last.
  state.setActiveTab(tabs[(index + step + tabs.length) % tabs.length] ?? null);
}

function mayFocusTabs(target: EventTarget | null): boolean {
  if (UiPrefsStore.getState().fullscreen || !SessionStore.getState().activeTabId) return false;
  if (!(target instanceof Element)) return true;
  // The hidden field by which the terminal takes what is typed.
  const isTerminal = target.classList.contains('xterm-helper-textarea');
  // Someone who types in a field keeps the key; only the terminal's own field lets it through.
  if (isTextInputElement(target) && !isTerminal) return false;
  return !target.closest('[role="dialog"], [role="alertdialog"]');
}
