/*
 * Gathers the facts about platform and system that mainWindowOptions gives the page as initial
 * values, and settles which home folder it sees.
 */
import { arch } from 'node:os';
import type { SystemValues } from '../../../bridge/api.ts';
import type { Application } from '../../../desktop/shell.ts';
import { isLinux, isMac, isStoreBuild, isWindows, realHomeDir, systemVersion } from '../platform.ts';

/** As the page shows it: always a path that begins with "/". */
export function pageHomeFolder(home: string, homeVariable = ''): string {
  // With || an empty result falls through as well, so C:\Users\ada without HOME gives "/Users".
  return home.startsWith('/') ? home : realHomeDir(homeVariable) || '/Users';
}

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
