import type { Clipboard } from '../../../desktop/shell.ts';
import type { ClipboardForSync } from '../../../model/system-state.ts';

/** Formats that password managers add to what they copy. */
const concealedFormats: Partial<Record<NodeJS.Platform, readonly string[]>> = {
  darwin: ['org.nspasteboard.ConcealedType', 'org.nspasteboard.TransientType'],
  win32: ['ExcludeClipboardContentFromMonitorProcessing'],
  linux: ['x-kde-passwordManagerHint'],
};

const withheld: ClipboardForSync = { success: true, data: '', concealed: true };

/** What may go to a remote machine: whatever can't be told to be harmless stays here. */
export async function readClipboardForSync(
  clipboard: Clipboard,
  platform: NodeJS.Platform = process.platform,
): Promise<ClipboardForSync> {
  try {
    for (const format of concealedFormats[platform] ?? []) {
      if (await clipboard.hasFormat(format)) return withheld;
    }
    return { success: true, data: await clipboard.readText() };
  } catch {
    return withheld;
  }
}
