import type { DrawnLine } from '../../drawn.ts';

/** Runs in the shell's isolated world at the start of each document, before its body exists. */
export function startDrawnParts(line: DrawnLine): void {
  void line;
}
