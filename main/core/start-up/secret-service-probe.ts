/*
 * Tells whether a Secret Service can be reached, first by looking for a D-Bus service file that
 * names it, then by asking the session bus whether the name is taken. The sources are a parameter,
 * so both questions can be answered without a real system.
 */
import { spawnSync } from 'node:child_process';
import { homedir } from 'node:os';
import { join } from 'node:path';
import { listFolderOrEmpty, readOrNothing } from '../system/linux-system-info.ts';

const busName = 'org.freedesktop.secrets';

export interface SecretServiceSources {
  lister(folder: string): string[];
  lire(path: string): string | undefined;
  /** Whether the name has an owner on the session bus; nothing when the question fails. */
  nomPris(name: string): boolean | undefined;
}

function hasOwnerOnSessionBus(name: string): boolean | undefined {
  const { status, stdout } = spawnSync(
    'dbus-send',
    [
      '--session',
      '--print-reply',
      '--reply-timeout=1000',
      '--dest=org.freedesktop.DBus',
      '/org/freedesktop/DBus',
      'org.freedesktop.DBus.NameHasOwner',
      `string:${name}`,
    ],
    { encoding: 'utf8', timeout: 1_500 },
  );
  // A missing `dbus-send`, a timeout or an error exit leaves a status other than 0, which gives
  // undefined: not known, rather than no.
  return status === 0 ? stdout.includes('boolean true') : undefined;
}

const systemSources: SecretServiceSources = {
  lister: listFolderOrEmpty,
  lire: readOrNothing,
  nomPris: hasOwnerOnSessionBus,
};

function serviceFolders(environment: NodeJS.ProcessEnv): string[] {
  const home = environment.XDG_DATA_HOME || join(homedir(), '.local', 'share');
  // An empty variable counts as unset, and empty parts are dropped. By default this yields
  // `/usr/local/share/dbus-1/services` and `/usr/share/dbus-1/services`, after the user's own
  // folder.
  const shared = (environment.XDG_DATA_DIRS || '/usr/local/share:/usr/share').split(':').filter(Boolean);
  return [home, ...shared].map((folder) => join(folder, 'dbus-1', 'services'));
}

/** Whether a Secret Service runs on the session bus or can be started by it. */
export function secretServiceProbe(environment: NodeJS.ProcessEnv, sources = systemSources): boolean {
  const announces = (path: string) =>
    sources
      .lire(path)
      ?.split('\n')
      .some((line) => line.trim() === `Name=${busName}`) === true;
  const announced = serviceFolders(environment).some((folder) =>
    sources
      .lister(folder)
      .filter((entry) => entry.endsWith('.service'))
      .some((entry) => announces(join(folder, entry))),
  );
  // A matching file is enough, and saves starting a process that can block for up to 1.5 seconds.
  // An unknown owner counts as none.
  return announced || sources.nomPris(busName) === true;
}
