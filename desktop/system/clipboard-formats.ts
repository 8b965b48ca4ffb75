/*
 * Asks the system which formats its clipboard holds. Linux without Wayland goes to the X11 reader;
 * otherwise `lister` picks a helper program whose printed lines become the list. A helper that is
 * missing, fails or outlasts the limit rejects the promise.
 */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { readX11ClipboardFormats } from './x11-clipboard.ts';

const run = promisify(execFile);
const timeout = 5_000;

/** One format a line. */
const macScript = `ObjC.import('AppKit'); ObjC.deepUnwrap($.NSPasteboard.generalPasteboard.types).join('\\n')`;
const windowsScript =
  'Add-Type -AssemblyName System.Windows.Forms; [Windows.Forms.Clipboard]::GetDataObject().GetFormats()';

/** What native formats the clipboard holds, by their system's names; fails where that can't be told. */
export async function readClipboardFormats(usesWayland: boolean): Promise<string[]> {
  if (process.platform === 'linux' && !usesWayland) return readX11ClipboardFormats(process.env.DISPLAY ?? '');
  const [command, options] = lister();
  const { stdout } = await run(command, options, { timeout });
  // Drops the empty piece after the last line break: "a\r\nb\r\n" gives "a" and "b".
  return stdout.split(/\r?\n/).filter(Boolean);
}

function lister(): [command: string, options: string[]] {
  if (process.platform === 'darwin') return ['osascript', ['-l', 'JavaScript', '-e', macScript]];
  // Windows Forms reaches the clipboard only from a single-threaded apartment, hence `-STA`.
  if (process.platform === 'win32') return ['powershell', ['-NoProfile', '-STA', '-Command', windowsScript]];
  return ['wl-paste', ['--list-types']];
}
