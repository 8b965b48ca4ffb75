import { homedir } from 'node:os';
import { join } from 'node:path';

export const isMac = process.platform === 'darwin';
export const isWindows = process.platform === 'win32';
export const isLinux = process.platform === 'linux';

/** The sandboxed build of the Mac App Store; the variable makes any build behave like it. */
export const isStoreBuild = process.env.TOLVIX_FORCE_MAS === '1';

/** Inside the sandbox of macOS the home folder is the container's; this is the user's own. */
export function realHomeDir(): string {
  return homedir().replace(/\/Library\/Containers\/[^/]+\/Data$/, '');
}

function configurationDir(): string {
  if (isMac) return join(homedir(), 'Library', 'Application Support');
  if (isWindows) return process.env.APPDATA || join(homedir(), 'AppData', 'Roaming');
  return process.env.XDG_CONFIG_HOME || join(homedir(), '.config');
}

export function userDataDir(): string {
  return join(configurationDir(), 'Tolvix');
}

export const settingsFilePath = () => join(userDataDir(), 'settings.json');
export const profilesFilePath = () => join(userDataDir(), 'profiles.json');
export const credentialsFilePath = () => join(userDataDir(), 'credentials.json');
export const accountsFilePath = () => join(userDataDir(), 'accounts.json');
export const keysFilePath = () => join(userDataDir(), 'keys.json');
export const historyFilePath = () => join(userDataDir(), 'history.json');
export const otpVaultFilePath = () => join(userDataDir(), 'otp-vault.json');
export const snippetsFilePath = () => join(userDataDir(), 'snippets.json');
export const windowStateFilePath = () => join(userDataDir(), 'windowState.json');
