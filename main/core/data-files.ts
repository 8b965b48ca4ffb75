/*
 * Maps each kind of stored data to a file path directly inside the given directory.
 */
import { join } from 'node:path';

/** Where the user's data lives. */
export function dataFilesIn(userDataDir: string) {
  // Paths are built without touching the disk. Changing a name here makes the application look
  // past the file that already holds the user's data.
  const file = (name: string) => join(userDataDir, name);
  return {
    settings: file('settings.json'),
    profiles: file('profiles.json'),
    credentials: file('credentials.json'),
    accounts: file('accounts.json'),
    keys: file('keys.json'),
    history: file('history.json'),
    otpVault: file('otp-vault.json'),
    snippets: file('snippets.json'),
    windowState: file('windowState.json'),
    masterVault: file('coffre.json'),
    sshKnownHosts: file('known_hosts.json'),
    vncKnownServers: file('vnc_known_servers.json'),
    ftpsKnownServers: file('ftps_known_servers.json'),
  };
}
