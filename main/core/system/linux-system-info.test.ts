/*
 * Checks the reading of os-release, the desktop name and the package format on texts, environments
 * and path lists given in the test, so no real system is consulted.
 */
import { expect, test } from 'vitest';
import { detectLinuxPackageFormat, linuxDesktopName, parseOsRelease } from './linux-system-info.ts';

test('the distribution is read from every form that os-release allows', () => {
  // The commented line and the lower-case "id" must be skipped, while an indented name still
  // counts.
  const ubuntu =
    'ID=Ubuntu\n# VERSION_ID=1\n  VERSION_ID="24.04"\nPRETTY_NAME="Ubuntu \\"Noble\\" 24.04"\nid=no\n';
  expect(parseOsRelease(ubuntu)).toEqual({ id: 'ubuntu', versionId: '24.04', nom: 'Ubuntu "Noble" 24.04' });
  // Between single quotes a backslash is an ordinary character and stays.
  expect(parseOsRelease("NAME='a\\\"b'").nom).toBe('a\\"b');
  expect(parseOsRelease('')).toEqual({ id: 'linux', versionId: '', nom: 'Linux' });
});

test('the desktop is the one that the user logged into', () => {
  expect(linuxDesktopName({ ORIGINAL_XDG_CURRENT_DESKTOP: 'KDE', XDG_CURRENT_DESKTOP: 'Unity' })).toBe('KDE');
  expect(linuxDesktopName({ ORIGINAL_XDG_CURRENT_DESKTOP: 'undefined', XDG_CURRENT_DESKTOP: 'KDE' })).toBe(
    'KDE',
  );
  expect(linuxDesktopName({ XDG_CURRENT_DESKTOP: '', DESKTOP_SESSION: 'xfce' })).toBe('xfce');
});

const executable = '/mnt/app/tolvix';

// The columns are format, environment, existing paths and pacman entries. "/mnt/ap" is only the
// beginning of a folder name, so the second row is no AppImage; "tolvix-extra" is another package,
// and a program folder without an rpm database proves nothing.
test.each([
  ['appimage', { APPIMAGE: '/a.AppImage', APPDIR: '/mnt/app//' }, ['/var/lib/dpkg/info/tolvix.list'], []],
  ['deb', { APPIMAGE: '/a.AppImage', APPDIR: '/mnt/ap' }, ['/var/lib/dpkg/info/tolvix.list'], []],
  ['snap', { SNAP: '/mnt' }, [], []],
  ['pacman', {}, [], ['tolvix-bin-2.0.11-1']],
  ['autre', { APPDIR: '/mnt/app' }, ['/usr/lib/tolvix'], ['tolvix-extra-2.0.11-1']],
  ['rpm', {}, ['/usr/lib/tolvix', '/usr/lib/sysimage/rpm'], []],
])('%s is recognised by its traces', (format, environment, paths: string[], packages: string[]) => {
  const exists = (path: string) => paths.includes(path);
  expect(detectLinuxPackageFormat(environment, exists, executable, () => packages)).toBe(format);
});
