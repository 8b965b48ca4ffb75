/*
 * Carries news between the page and the main process: user activity, the type of the active tab
 * and the focus in editable fields go out, the screen reader and fullscreen states come in. Each
 * function starts one such watch and returns what ends it.
 */
import type { Unsubscribe } from '../../../bridge/channel-multiplexer.ts';
import { ignoreFailure } from '../ignore-failure.ts';
import { UiPrefsStore } from '../preferences/ui-prefs-store.ts';
import { SessionStore } from '../sessions/session-store.ts';

/**
 * The mouse fires many events a second; at most one report leaves in this span.
 */
const activityReportMs = 30_000;

/** Puts off the automatic lock. Listens in the capture phase: a terminal keeps its keys to itself. */
export function reportActivity(): Unsubscribe {
  // Zero lies far enough back for the first event to be reported at once.
  let lastReport = 0;
  const report = () => {
    const now = Date.now();
    if (now - lastReport < activityReportMs) return;
    lastReport = now;
    ignoreFailure(api.appLock.resetLockTimer());
  };
  // One abort takes all three listeners away.
  const listeners = new AbortController();
  for (const event of ['mousemove', 'keydown', 'wheel']) {
    window.addEventListener(event, report, { capture: true, passive: true, signal: listeners.signal });
  }
  return () => listeners.abort();
}

/** By these the main process knows which keys belong to a remote desktop. */
export function reportActiveTabType(): Unsubscribe {
  // Undefined differs even from the empty type, so the first report goes out without an active tab
  // too.
  let reported: string | undefined;
  const report = () => {
    const { sessions, activeTabId } = SessionStore.getState();
    const type = sessions.get(activeTabId ?? '')?.type ?? '';
    if (type === reported) return;
    reported = type;
    api.app.setActiveTabType(type);
  };
  // The subscription tells only of later changes.
  report();
  return SessionStore.subscribe(report);
}

export function reportEditableFocus(): Unsubscribe {
  const report = ({ type, target }: FocusEvent) => {
    if (!(target instanceof HTMLElement)) return;
    const isEditable = ['INPUT', 'TEXTAREA'].includes(target.tagName) || target.isContentEditable;
    if (isEditable) api.app.setEditableFocus(type === 'focusin');
  };
  // Unlike focus and blur, these two events bubble up to the document. From one field to the next,
  // focusout comes before focusin, so the last word is true.
  document.addEventListener('focusin', report);
  document.addEventListener('focusout', report);
  return () => {
    document.removeEventListener('focusin', report);
    document.removeEventListener('focusout', report);
  };
}

export function followScreenReader(): Unsubscribe {
  const { noterLecteurEcran } = UiPrefsStore.getState();
  // The subscription brings only changes, so the present state is asked for once; an answer
  // without data counts as no screen reader.
  ignoreFailure(api.system.lecteurEcran().then(({ data }) => noterLecteurEcran(data === true)));
  return api.system.onLecteurEcran(noterLecteurEcran);
}

export function followFullscreen(): Unsubscribe {
  return api.app.onFullscreenChanged(UiPrefsStore.getState().setFullscreen);
}
