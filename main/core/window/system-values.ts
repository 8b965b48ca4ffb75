import { arch } from 'node:os';
import type { SystemValues } from '../../../bridge/api.ts';
import { pageHomeFolder } from '../../../bridge/home-folder.ts';
import type { Application } from '../../../desktop/shell.ts';
import { isLinux, isMac, isStoreBuild, isWindows, realHomeDir, systemVersion } from '../platform.ts';

/** What the page knows of the system from its first line on. */
export function systemValues(app: Application): SystemValues {
  return {
    isMas: isStoreBuild(app),
    isMac,
    isWindows,
    isLinux,
    platform: process.platform,
    systemVersion: systemVersion(),
    arch: arch(),
    homeDir: pageHomeFolder(realHomeDir(), process.env.HOME),
  };
}
