/*
 * Moves text between the system clipboard and a terminal session. Copying reports its outcome in a
 * toast, while pasting sends the text to the session as input and stays silent when the clipboard
 * can't be read.
 */
import type { Terminal } from '@xterm/xterm';
import { getTranslations } from '../../../main/catalog/message-catalog.ts';
import { toast } from '../../shell/notifications/toast.ts';
import type { TerminalMode } from '../../shell/window-views.ts';
import { routeTerminalInput } from '../input/route-terminal-input.ts';
import { wrapBracketedPaste } from '../input/wrap-bracketed-paste.ts';

/** Copies, and tells how it went. */
export async function copyWithNotice(text: string): Promise<void> {
  const t = getTranslations();
  try {
    const { success } = await api.clipboard.writeText(text);
    // Brings a refused write to the same notice as a failed call.
    if (!success) throw new Error();
    toast.success(t.terminalCopied, t.terminalCopiedDetail);
  } catch {
    toast.error(t.terminalCopyFailed);
  }
}

/** Sends a text as if it was pasted. */
export function pasteText(terminal: Terminal, mode: TerminalMode, sessionId: string, text: string): void {
  if (!text) return;
  // The program in the terminal switches bracketed paste on and off, so the mode is read at the
  // moment of sending.
  routeTerminalInput(mode, sessionId, wrapBracketedPaste(text, terminal.modes.bracketedPasteMode));
}

export async function pasteClipboard(
  terminal: Terminal,
  mode: TerminalMode,
  sessionId: string,
): Promise<void> {
  try {
    const { data } = await api.clipboard.readText();
    pasteText(terminal, mode, sessionId, data ?? '');
  } catch {
    // Nothing to paste.
  }
}
