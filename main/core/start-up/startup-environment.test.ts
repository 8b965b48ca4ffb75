/*
 * Checks the choices made from the process environment and the command line: the temporary folder,
 * the Linux keyring, the search for a Secret Service and the refusal of debugging. Environments,
 * files and bus answers are passed in as plain values, so the results don't depend on the machine
 * that runs the tests. Fake switches and a fake application record what was chosen.
 */
import { expect, test } from 'vitest';
import { createFakeShell } from '../../../desktop/fake-shell.ts';
import { secretServiceProbe } from './secret-service-probe.ts';
import { chooseLinuxKeyring, refuseDebugging, setTemporaryFolder } from './startup-environment.ts';

// The columns are platform, store build, environment before and environment after. The third row
// is a start from a shell of the application itself: the empty original is already there and must
// not be replaced by "/tmp".
test.each<[NodeJS.Platform, boolean, NodeJS.ProcessEnv, NodeJS.ProcessEnv]>([
  ['linux', false, { TMPDIR: '/mine' }, { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '/mine' }],
  ['linux', false, {}, { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '' }],
  [
    'linux',
    false,
    { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '' },
    { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '' },
  ],
  ['darwin', false, { TMPDIR: '/mine' }, { TMPDIR: '/tmp' }],
  ['darwin', true, { TMPDIR: '/mine' }, { TMPDIR: '/sandbox' }],
  ['win32', false, { TMPDIR: 'C:\\mine' }, { TMPDIR: 'C:\\mine' }],
])(
  'on %s (store build: %s) the temporary folder follows from %o',
  (platform, isStoreBuild, before, after) => {
    // The function changes the object it is given, so it gets a copy and the table stays as
    // written.
    const environment = { ...before };
    setTemporaryFolder(environment, { platform, isStoreBuild, sandboxFolder: '/sandbox' });
    expect(environment).toEqual(after);
  },
);

test('the Secret Service is chosen where there is one, except in KDE or against the user', () => {
  const chosenStore = (desktop: string, available: boolean, given?: string) => {
    const { switches } = createFakeShell().app;
    if (given !== undefined) switches.append('password-store', given);
    chooseLinuxKeyring(switches, { XDG_CURRENT_DESKTOP: desktop }, () => available);
    // An empty text means that no keyring was named, as in KDE or without a Secret Service.
    return switches.value('password-store');
  };
  expect(chosenStore('GNOME', true)).toBe('gnome-libsecret');
  expect(chosenStore('GNOME', false)).toBe('');
  expect(chosenStore('plasma:KDE', true)).toBe('');
  expect(chosenStore('GNOME', true, 'basic')).toBe('basic');
});

test('a Secret Service is found by its service file, else by its owner on the bus', () => {
  // The name stands among other lines and has spaces around it, and must still be recognised.
  const files: Record<string, string> = {
    '/data/dbus-1/services/other.service': '[D-BUS Service]\nName=org.example',
    '/data/dbus-1/services/keys.service': '[D-BUS Service]\n  Name=org.freedesktop.secrets \nExec=x',
  };
  const asked: string[] = [];
  const probe = (folder: string, isOwned: boolean | undefined) =>
    secretServiceProbe(
      { XDG_DATA_HOME: '/nothing', XDG_DATA_DIRS: `::${folder}` },
      {
        lister: (path) =>
          Object.keys(files)
            .filter((file) => file.startsWith(path))
            .map((file) => file.slice(path.length + 1)),
        lire: (path) => files[path],
        nomPris: (name) => {
          asked.push(name);
          return isOwned;
        },
      },
    );
  expect(probe('/data', undefined)).toBe(true);
  // A matching service file settles the question, so the bus is not asked.
  expect(asked).toEqual([]);
  // An undefined answer from the bus counts as no service.
  expect([probe('/empty', true), probe('/empty', undefined)]).toEqual([true, false]);
});

// The last argument is longer than a refused name by one letter and has no "=" after that name, so
// it passes.
test.each([
  [['--remote-debugging-port=9222'], 1],
  [['--remote-debugging-pipe'], 1],
  [['--remote-debugging-ports'], undefined],
])('a packaged application refuses to be debugged (%s)', (launchArguments, status) => {
  const { app } = createFakeShell();
  app.launchArguments = launchArguments;
  // An exit that throws is caught here, so that the recorded status can still be compared;
  // undefined means that the application was not closed.
  try {
    refuseDebugging(app);
  } catch {
    // The end of the process.
  }
  expect(app.exitStatus).toBe(status);
});
