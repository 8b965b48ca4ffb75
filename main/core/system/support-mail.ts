/*
 * Opens a mail to support with a diagnostic block under the user's text. If the opener rejects,
 * the address goes to the clipboard and a box shows it with the same block. Most of the diagnostic
 * values are read through diagnosticValue, so one that throws or is empty becomes '?' and doesn't
 * stop the mail.
 */
import { arch, cpus } from 'node:os';
import type { Shell } from '../../../desktop/shell.ts';
import type { AppWindow } from '../../../desktop/window.ts';
import type { LinuxPackageFormat } from '../../../model/system-state.ts';
import { getLocale, getTranslations } from '../../catalog/message-catalog.ts';
import { isLinux, isMac, isStoreBuild, isWindows, systemVersion } from '../platform.ts';
import { getLinuxSystemInfo } from './linux-system-info.ts';
import { releaseBuildNumber, supportAddress } from './product.ts';

export interface SupportMailRequest {
  sujet: string;
  corps?: string;
  /** Title of the box that stands in for a missing mail program. */
  titreRepli: string;
  fenetre?: AppWindow;
}

const linuxPackageLabels: Record<LinuxPackageFormat, string> = {
  deb: '.deb',
  rpm: '.rpm',
  pacman: 'pacman',
  appimage: 'AppImage',
  flatpak: 'Flatpak',
  snap: 'Snap',
  autre: 'linux',
};

function distributionChannel(app: Shell['app']): string {
  // The order matters: an unpackaged run is 'dev' on every platform, and a store build must be
  // recognised before isMac would call it a DMG.
  if (!app.isPackaged) return 'dev';
  if (isStoreBuild(app)) return 'Mac App Store';
  if (isMac) return 'DMG';
  if (isWindows) return 'Windows';
  return isLinux ? linuxPackageLabels[getLinuxSystemInfo().paquet] : process.platform;
}

function systemDescription(): string {
  if (isLinux) {
    const { nom, session, bureau } = getLinuxSystemInfo();
    // Empty parts are dropped, so a missing desktop name leaves no stray comma.
    return [nom, session, bureau, `Linux ${systemVersion()}`].filter(Boolean).join(', ');
  }
  const name = isMac ? 'macOS' : isWindows ? 'Windows' : process.platform;
  return `${name} ${systemVersion()}`;
}

function processorDescription(): string {
  // The list of processors can be empty; the architecture then stands alone.
  const model = cpus()[0]?.model.replace(/\s+/g, ' ').trim();
  // The name that macOS shows to Intel programs which it translates.
  const isTranslated = isMac && model?.startsWith('VirtualApple');
  // A translated program gets, for instance, 'VirtualApple @ 2.50GHz (x64, Rosetta)', which tells
  // it from a real Intel Mac.
  const architecture = isTranslated ? `${arch()}, Rosetta` : arch();
  return model ? `${model} (${architecture})` : architecture;
}

function diagnosticValue(read: () => string): string {
  try {
    return read() || '?';
  } catch {
    return '?';
  }
}

function diagnosticBlock(app: Shell['app']): string {
  return getTranslations().supportMailDiagnostic({
    version: diagnosticValue(() => `${app.version} (build ${releaseBuildNumber})`),
    system: diagnosticValue(systemDescription),
    processor: diagnosticValue(processorDescription),
    language: getLocale(),
    channel: diagnosticValue(() => distributionChannel(app)),
  });
}

/** Opens a mail with what support needs to know; false when the user got a box with it instead. */
export async function sendSupportMail(shell: Shell, request: SupportMailRequest): Promise<boolean> {
  // Without a window in the request the first open one is used, and with none open the box has no
  // parent.
  const { sujet, corps = '', titreRepli, fenetre = shell.windows.all()[0] } = request;
  const diagnostic = diagnosticBlock(shell.app);
  // Encoding keeps an & or # in the text from ending the body early, and carries the line breaks.
  const body = encodeURIComponent(`${corps}\n\n\n${diagnostic}`);
  try {
    await shell.opener.openExternal(
      `mailto:${supportAddress}?subject=${encodeURIComponent(sujet)}&body=${body}`,
    );
    return true;
  } catch {
    // A failing clipboard must not keep the box from appearing.
    await shell.clipboard.writeText(supportAddress).catch(() => {
      // The box shows the address too.
    });
    const { ok, supportNoMailClient } = getTranslations();
    const detail = `${supportAddress}\n\n${diagnostic}`;
    // The window may have closed while the mail program was tried, so a destroyed one isn't used
    // as parent.
    await shell.dialogs.showMessageBox(
      { type: 'info', title: titreRepli, message: supportNoMailClient, detail, buttons: [ok] },
      fenetre?.isDestroyed() ? undefined : fenetre,
    );
    return false;
  }
}
