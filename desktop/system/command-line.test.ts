/*
 * Checks what start-up reads from its surroundings: switches for the browser, languages from the
 * environment and the browser to use. Arguments, environments and installed files are made up by
 * the cases.
 */
import { expect, it } from 'vitest';
import { findBrowser } from '../browser/find-browser.ts';
import { preferredLanguages } from './preferred-languages.ts';
import { CommandLineSwitches } from './switches.ts';

it('passes on to the browser what tools need, but not from a package', () => {
  const switches = new CommandLineSwitches([
    '--headless',
    '--remote-debugging-port=9222',
    '--user-data-dir=/tmp',
    'ssh://--lang=fr',
  ]);
  switches.append('ozone-platform', 'wayland');
  // The order is that of the list of names, not of the arguments. `--user-data-dir` is in neither
  // list, and the ssh address doesn't begin with dashes, so both are left out.
  expect(switches.forBrowser(false)).toEqual([
    '--ozone-platform=wayland',
    '--headless',
    '--remote-debugging-port=9222',
  ]);
  expect(switches.forBrowser(true)).toEqual(['--ozone-platform=wayland']);
});

// `LC_ALL` hides `LANG`; "C.UTF-8" is cut to "C" and dropped, which on Linux leaves nothing.
it.each([
  [{ LANGUAGE: 'de_AT:fr', LANG: 'en_US.UTF-8' }, ['de-AT', 'fr', 'en-US']],
  [{ LC_ALL: 'C.UTF-8', LANG: 'fr_FR.UTF-8' }, []],
  [{ LANG: 'es_ES@euro' }, ['es-ES']],
])('reads the languages of %o', (environment, languages) => {
  expect(preferredLanguages(environment)).toEqual(languages);
});

it('takes the browser that the user names, else the first that is installed, a snap last', () => {
  const installed = ['/snap/bin/chromium', '/opt/bin/google-chrome', '/usr/bin/microsoft-edge'];
  const find = (environment: NodeJS.ProcessEnv) =>
    findBrowser(environment, 'linux', (path) => installed.includes(path));
  // The snap is passed over although its folder leads the path.
  expect(find({ PATH: '/snap/bin:/usr/bin:/opt/bin' })).toBe('/opt/bin/google-chrome');
  expect(find({ PATH: '', TOLVIX_BROWSER: '/home/ada/browser' })).toBe('/home/ada/browser');
  expect(findBrowser({}, 'linux', () => false)).toBeUndefined();
});
