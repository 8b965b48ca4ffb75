/*
 * Moves the stored terminal font size one step and keeps it within 8 to 32: at 32, +1 changes
 * nothing.
 */
import { UiPrefsStore } from '../../shell/preferences/ui-prefs-store.ts';

const smallest = 8;
const largest = 32;
export const usualFontSize = 13;

/** All terminals share one size. */
export function changeFontSize(step: 1 | -1): void {
  const { terminalFontSize, setTerminalFontSize } = UiPrefsStore.getState();
  setTerminalFontSize(Math.min(largest, Math.max(smallest, terminalFontSize + step)));
}
