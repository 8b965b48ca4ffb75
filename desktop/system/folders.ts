/*
 * Builds the path of an application's data folder from platform and environment, without creating
 * it.
 */
import { homedir } from 'node:os';
import { join } from 'node:path';

/** Where this system keeps a user's data of an application. */
export function userDataDir(
  application: string,
  environment = process.env,
  platform = process.platform,
): string {
  const { APPDATA, XDG_CONFIG_HOME } = environment;
  if (platform === 'darwin') return join(homedir(), 'Library', 'Application Support', application);
  // `||` rather than `??`, so that an empty variable counts as unset too.
  if (platform === 'win32') return join(APPDATA || join(homedir(), 'AppData', 'Roaming'), application);
  return join(XDG_CONFIG_HOME || join(homedir(), '.config'), application);
}
