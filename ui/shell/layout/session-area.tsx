/*
 * Draws one tab panel per session in the store and hides those whose id isn't the active one, so
 * changing tabs unmounts nothing.
 */
import { SessionStore } from '../sessions/session-store.ts';
import { tabElementId, tabPanelId } from '../tabs/element-ids.ts';
import { PanelErrorBoundary } from './panel-error-boundary.tsx';
import { SessionView } from './session-view.tsx';
import './session-area.css';

/** Every tab's view stays mounted, so that terminals and desktops keep their state; one is displayed. */
export function SessionArea() {
  const sessions = SessionStore((state) => state.sessions);
  const activeTabId = SessionStore((state) => state.activeTabId);
  // The key ties each view to its session, so closing one tab leaves the others mounted. Each
  // boundary confines a failure to its tab.
  return [...sessions.values()].map(({ sessionId, type }) => (
    <div
      key={sessionId}
      className="session-area-tab"
      role="tabpanel"
      id={tabPanelId(sessionId)}
      aria-labelledby={tabElementId(sessionId)}
      hidden={sessionId !== activeTabId}
    >
      <PanelErrorBoundary>
        <SessionView sessionId={sessionId} type={type} />
      </PanelErrorBoundary>
    </div>
  ));
}
