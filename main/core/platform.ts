import { readFileSync } from 'node:fs';
import { homedir, release, type UserInfo, userInfo } from 'node:os';

export const isMac = process.platform === 'darwin';
export const isWindows = process.platform === 'win32';
export const isLinux = process.platform === 'linux';

/** The sandboxed build of the Mac App Store; the variable makes any build behave like it. */
export function isStoreBuild(app: { readonly isStoreBuild: boolean }): boolean {
  return app.isStoreBuild || process.env.TOLVIX_FORCE_MAS === '1';
}

/** Inside the sandbox of macOS the home folder is the container's; this is the user's own. */
export function realHomeDir(home = homedir()): string {
  return home.replace(/\/Library\/Containers\/[^/]+\/Data$/, '');
}

/** Nothing where the system doesn't know the account, as in some containers. */
export function systemAccount(): UserInfo<string> | undefined {
  try {
    return userInfo();
  } catch {
    return undefined;
  }
}

/** As users know it on macOS, whose kernel counts in its own way; elsewhere the kernel's. */
export function systemVersion(): string {
  if (!isMac) return release();
  try {
    const versions = readFileSync('/System/Library/CoreServices/SystemVersion.plist', 'utf8');
    return /<key>ProductVersion<\/key>\s*<string>([^<]+)</.exec(versions)?.[1] ?? '';
  } catch {
    return '';
  }
}
