/*
 * Hands addresses to the system's opener and reports refusals as an IpcResult. An address from
 * outside must be a string, parse as a URL and have a listed scheme before it is opened; if the
 * opener then rejects, the caller gets the rejection. The sharing settings turn such a rejection
 * into a logged failure instead.
 */
import type { Opener } from '../../../desktop/shell.ts';
import type { IpcResult } from '../../../model/ipc-result.ts';
import { errorMessage } from '../error-message.ts';
import { logWarn } from '../log.ts';
import { isMac, systemVersion } from '../platform.ts';
import { failure } from '../register-requests.ts';

const openableSchemes = ['http:', 'https:', 'mailto:'];

export async function openExternalAddress(address: unknown, opener: Opener): Promise<IpcResult> {
  if (typeof address !== 'string' || !URL.canParse(address)) return failure('invalid_url');
  if (!openableSchemes.includes(new URL(address).protocol)) return failure('scheme_denied');
  await opener.openExternal(address);
  return { success: true };
}

/** The pane moved when macOS 13 replaced its settings application. */
function sharingPane(version: string): string {
  return Number.parseInt(version, 10) < 13
    ? 'com.apple.preferences.sharing'
    : 'com.apple.Sharing-Settings.extension';
}

/** Where the user turns on remote login to this Mac. */
export async function openSharingSettings(
  opener: Opener,
  onMac = isMac,
  version = systemVersion(),
): Promise<IpcResult> {
  if (!onMac) return failure('unsupported');
  try {
    await opener.openExternal(`x-apple.systempreferences:${sharingPane(version)}`);
    return { success: true };
  } catch (error) {
    logWarn('Reglages de Partage non ouverts', { error: errorMessage(error) });
    return failure(errorMessage(error));
  }
}
