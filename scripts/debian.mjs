import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/** The servers, keyrings and desktops that the end-to-end tests talk to. */
export const testPackages = [
  'at-spi2-core',
  'dbus',
  'gnome-keyring',
  'openssh-client',
  'openssh-server',
  'openbox',
  'xclip',
  'xdotool',
  'xvfb',
];

export const isDebian = existsSync('/etc/debian_version') && existsSync('/usr/bin/apt-get');

/** Ubuntu has a snap in its place, which may not see the folder of our data. */
export const browserPackage =
  isDebian && !/^ID=ubuntu$/m.test(readFileSync('/etc/os-release', 'utf8')) ? 'chromium' : undefined;

const isRoot = process.getuid?.() === 0;

/** @param {string} name */
function isInstalled(name) {
  const { stdout } = spawnSync('dpkg', ['--status', name], { encoding: 'utf8' });
  return stdout.includes('Status: install ok installed');
}

/**
 * Installs what is missing where we may; answers what is still missing.
 * @param {string[]} names
 */
export function installPackages(names) {
  const missing = names.filter((name) => !isInstalled(name));
  if (missing.length === 0 || !isRoot) return missing;
  console.log(`Installing ${missing.join(', ')} …`);
  const environment = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const apt = (/** @type {string[]} */ ...options) =>
    execFileSync('apt-get', ['-q', '-y', ...options], {
      env: environment,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  try {
    apt('update');
    apt('install', '--no-install-recommends', ...missing);
    return [];
  } catch {
    // It has said itself what was wrong.
    return missing;
  }
}
