/*
 * Keeps the set of open tabs that received output while out of sight; a subscription made on
 * import clears a mark when its tab is shown or closed.
 */
import { create } from 'zustand';
import { SessionStore } from './session-store.ts';

interface UnreadOutputState {
  /** The tabs that received output while another one was shown. */
  readonly nonLus: Readonly<Record<string, true>>;
  markUnreadOutput(sessionId: string): void;
  clearUnreadOutput(sessionIds: readonly string[]): void;
}

export const UnreadOutputStore = create<UnreadOutputState>()((set, get) => ({
  nonLus: {},
  markUnreadOutput(sessionId) {
    const { activeTabId, sessions } = SessionStore.getState();
    const { nonLus } = get();
    // Output can arrive often: a tab already marked stops here, so subscribers wake once and not
    // with each piece.
    if (nonLus[sessionId] || sessionId === activeTabId || !sessions.has(sessionId)) return;
    set({ nonLus: { ...nonLus, [sessionId]: true } });
  },
  clearUnreadOutput(sessionIds) {
    const { nonLus } = get();
    if (!sessionIds.some((id) => nonLus[id])) return;
    set({ nonLus: Object.fromEntries(Object.entries(nonLus).filter(([id]) => !sessionIds.includes(id))) });
  },
}));

SessionStore.subscribe(({ activeTabId, sessions }, former) => {
  const { nonLus, clearUnreadOutput } = UnreadOutputStore.getState();
  // When no tab is active any more, no mark is cleared here.
  if (activeTabId !== former.activeTabId && activeTabId) clearUnreadOutput([activeTabId]);
  if (sessions !== former.sessions) clearUnreadOutput(Object.keys(nonLus).filter((id) => !sessions.has(id)));
});
