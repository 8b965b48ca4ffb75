import { SessionStore } from '../sessions/session-store.ts';
import { SessionView } from './session-view.tsx';
import './session-area.css';

/** Every tab's view stays mounted, so that terminals and desktops keep their state; one is displayed. */
export function SessionArea() {
  const sessions = SessionStore((state) => state.sessions);
  const activeTabId = SessionStore((state) => state.activeTabId);
  return [...sessions.values()].map(({ sessionId, type }) => (
    <div key={sessionId} className="session-area-tab" hidden={sessionId !== activeTabId}>
      <SessionView sessionId={sessionId} type={type} />
    </div>
  ));
}
