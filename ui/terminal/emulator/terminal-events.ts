/** Window events that join a terminal to what surrounds it. */
export const terminalContextMenuEvent = (sessionId: string) => `terminal-context-menu:${sessionId}`;
export const clearTerminalEvent = (tabId: string) => `terminal-clear:${tabId}`;

export type TerminalContextMenuRequest = CustomEvent<{ x: number; y: number }>;
