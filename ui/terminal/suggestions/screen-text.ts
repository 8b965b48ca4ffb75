import type { IBuffer } from '@xterm/xterm';

/** The line that the cursor is in, up to the cursor, also when it began some rows above. */
export function textBeforeCursor(buffer: IBuffer): string {
  const row = buffer.baseY + buffer.cursorY;
  return wrappedRowsAbove(buffer, row) + rowText(buffer, row, buffer.cursorX);
}

/** The line that ends in a row; blank cells at its end are blanks. */
export function lineEndingIn(buffer: IBuffer, row: number): string {
  return wrappedRowsAbove(buffer, row) + rowText(buffer, row);
}

function wrappedRowsAbove(buffer: IBuffer, row: number): string {
  let text = '';
  for (let current = row; current > 0 && buffer.getLine(current)?.isWrapped; current--) {
    text = rowText(buffer, current - 1) + text;
  }
  return text;
}

function rowText(buffer: IBuffer, row: number, endColumn?: number): string {
  return buffer.getLine(row)?.translateToString(false, 0, endColumn) ?? '';
}
