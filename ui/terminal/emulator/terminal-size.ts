import type { FitAddon } from '@xterm/addon-fit';
import type { Terminal } from '@xterm/xterm';
import { ignoreFailure } from '../../shell/ignore-failure.ts';
import type { TerminalMode } from '../../shell/window-views.ts';

export interface TerminalDimensions {
  cols: number;
  rows: number;
}

/** The main process refuses larger ones; emulator and session must agree, or lines wrap at two places. */
const largest: TerminalDimensions = { cols: 500, rows: 200 };

export function isDisplayed(container: HTMLElement): boolean {
  return container.offsetWidth > 0 && container.offsetHeight > 0;
}

/** A hidden terminal keeps its size: it has none to measure. */
export function fitToContainer(terminal: Terminal, fit: FitAddon, container: HTMLElement): void {
  const size = isDisplayed(container) ? fit.proposeDimensions() : undefined;
  if (!size || Number.isNaN(size.cols) || Number.isNaN(size.rows)) return;
  terminal.resize(Math.min(size.cols, largest.cols), Math.min(size.rows, largest.rows));
}

export function resizeSession(
  mode: TerminalMode,
  sessionId: string,
  { cols, rows }: TerminalDimensions,
): void {
  // A serial line knows no size.
  if (mode === 'serial') return;
  const { resize } = api[mode === 'local' ? 'terminal' : mode];
  ignoreFailure(resize({ sessionId, cols, rows }));
}
