/** By these a screen reader knows which tab shows which panel. */
export const tabElementId = (sessionId: string) => `onglet-${sessionId}`;
export const tabPanelId = (sessionId: string) => `session-${sessionId}`;
