import type { Terminal } from '@xterm/xterm';

interface TerminalEntry {
  terminal: Terminal;
  /** A split tab has several terminals. */
  tabId: string;
}

const terminals = new Map<string, TerminalEntry>();
let lastClickedId: string | undefined;

/** Every living emulator by its session. */
export const TerminalRegistry = {
  add(sessionId: string, entry: TerminalEntry): void {
    terminals.set(sessionId, entry);
  },
  remove(sessionId: string): void {
    terminals.delete(sessionId);
    if (lastClickedId === sessionId) lastClickedId = undefined;
  },
  setLastClicked(sessionId: string): void {
    lastClickedId = sessionId;
  },
};

/** The emulator that a copy command means: one of the tab that has a selection, else the view's own. */
export function copySource(own: Terminal | undefined, tabId: string): Terminal | undefined {
  if (own?.hasSelection()) return own;
  const hasSelection = (entry: TerminalEntry) => entry.tabId === tabId && entry.terminal.hasSelection();
  const lastClicked = lastClickedId === undefined ? undefined : terminals.get(lastClickedId);
  const source =
    lastClicked && hasSelection(lastClicked) ? lastClicked : [...terminals.values()].find(hasSelection);
  return source?.terminal ?? own;
}
