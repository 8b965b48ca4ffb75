import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { browserPackage, installPackages } from './debian.mjs';
import { root } from './root.mjs';

/** @param {string} path */
function lockedPackages(path) {
  if (!existsSync(path)) return {};
  return JSON.parse(readFileSync(path, 'utf8')).packages ?? {};
}

/** Whether node_modules holds what package-lock.json asks for; packages of other systems may be absent. */
function packagesAreCurrent() {
  const installed = lockedPackages(join(root, 'node_modules', '.package-lock.json'));
  const wanted = Object.entries(lockedPackages(join(root, 'package-lock.json')));
  return wanted.every(
    ([path, { version, optional }]) =>
      path === '' || installed[path]?.version === version || (optional && !installed[path]),
  );
}

export function installNodePackages() {
  if (packagesAreCurrent()) return;
  console.log('Installing packages …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  // The build's own packages too, whatever the environment says of production.
  execFileSync(npm, ['install', '--include=dev', '--no-save', '--no-audit', '--no-fund'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
}

/** Ends the script when there is no browser and none can be installed. Needs the built application. */
export function provideBrowser() {
  const { findBrowser } = createRequire(import.meta.url)(join(root, 'dist', 'main', 'find-browser.cjs'));
  if (findBrowser()) return;
  if (browserPackage && installPackages([browserPackage]).length === 0 && findBrowser()) return;
  const ways = {
    darwin: 'brew install --cask chromium',
    win32: 'winget install Google.Chrome',
    linux: browserPackage
      ? `sudo apt install ${browserPackage}`
      : 'Chromium or Google Chrome, but not as a snap',
  };
  console.error(
    [
      'Tolvix needs a Chromium-family browser for its window, and none was found.',
      `Install one: ${ways[process.platform] ?? 'Chromium, Chrome, Edge or Brave'}`,
      'Or name one that is installed elsewhere in the variable TOLVIX_BROWSER.',
    ].join('\n'),
  );
  process.exit(1);
}
