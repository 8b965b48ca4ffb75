/*
 * Picks the browser executable: an explicit setting wins, otherwise candidate paths for the
 * platform are built in order of preference and the first that exists is taken. Environment,
 * platform and existence check are parameters, so the search can also run against made-up ones.
 */
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const commands = [
  'chromium',
  'google-chrome-stable',
  'google-chrome',
  'microsoft-edge-stable',
  'microsoft-edge',
  'brave-browser',
  'vivaldi-stable',
  // On Ubuntu it stands for a snap.
  'chromium-browser',
];

const macApplications = ['Chromium', 'Google Chrome', 'Microsoft Edge', 'Brave Browser', 'Vivaldi'];

const windowsPrograms = [
  ['Google', 'Chrome', 'Application', 'chrome.exe'],
  ['Chromium', 'Application', 'chrome.exe'],
  ['Microsoft', 'Edge', 'Application', 'msedge.exe'],
  ['BraveSoftware', 'Brave-Browser', 'Application', 'brave.exe'],
];

function usualPlaces(environment: NodeJS.ProcessEnv, platform: NodeJS.Platform): string[] {
  if (platform === 'darwin') {
    return macApplications.flatMap((name) =>
      ['/Applications', join(environment.HOME ?? '', 'Applications')].map((folder) =>
        join(folder, `${name}.app`, 'Contents', 'MacOS', name),
      ),
    );
  }
  if (platform === 'win32') {
    const { PROGRAMFILES, 'PROGRAMFILES(X86)': programFiles32, LOCALAPPDATA } = environment;
    const folders = [PROGRAMFILES, programFiles32, LOCALAPPDATA].filter((folder) => folder !== undefined);
    // The program counts before the folder: Chrome is tried in each folder before Chromium in the
    // first.
    return windowsPrograms.flatMap((path) => folders.map((folder) => join(folder, ...path)));
  }
  const folders = [...(environment.PATH ?? '').split(delimiter), '/usr/bin', '/usr/local/bin', '/snap/bin'];
  // Empty PATH entries are dropped, as joining one would give a bare name, relative to the working
  // directory.
  const places = commands.flatMap((command) =>
    folders.filter(Boolean).map((folder) => join(folder, command)),
  );
  // A snap may not see the folder of our data: any other browser is better.
  const isSnap = (place: string) => place.startsWith('/snap/');
  // Chromium in /snap/bin thus loses to Google Chrome in /usr/bin, though its command is listed
  // first.
  return [...places.filter((place) => !isSnap(place)), ...places.filter(isSnap)];
}

/** The browser that our windows are made of. TOLVIX_BROWSER names one; nothing when none is installed. */
export function findBrowser(
  environment = process.env,
  platform = process.platform,
  exists: (path: string) => boolean = existsSync,
): string | undefined {
  // A named path is returned without a look at the disk; an empty value counts as unset.
  return environment.TOLVIX_BROWSER || usualPlaces(environment, platform).find(exists);
}
