/*
 * Checks, row by row, the environment that a local shell receives and the program that is started
 * as the shell. Platform, environment and login shell are passed in as arguments, so the rows for
 * each system run on any machine.
 */
import { expect, test } from 'vitest';
import { buildPtyEnvironment } from './shell-environment.ts';
import { userShell } from './user-shell.ts';

const terminal = { TERM: 'xterm-256color', COLORTERM: 'truecolor' };

// Where start-up kept a former value, the shell gets it back and the helper variable is gone from
// the result; the Windows row expects no terminal variables.
test.each([
  [
    'a value that start-up replaced',
    'linux',
    { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '/var/me' },
    { TMPDIR: '/var/me', ...terminal },
  ],
  ['a value that only start-up set', 'linux', { TMPDIR: '/tmp', TOLVIX_TMPDIR_ORIGINE: '' }, terminal],
  [
    'the name of the desktop',
    'linux',
    { XDG_CURRENT_DESKTOP: 'X', ORIGINAL_XDG_CURRENT_DESKTOP: 'KDE' },
    { XDG_CURRENT_DESKTOP: 'KDE', ...terminal },
  ],
  [
    'no desktop at all',
    'linux',
    { XDG_CURRENT_DESKTOP: 'X', ORIGINAL_XDG_CURRENT_DESKTOP: 'undefined' },
    terminal,
  ],
  ['everything as it is', 'win32', { TERM: undefined, TMPDIR: 'C:\\T' }, { TMPDIR: 'C:\\T' }],
] as const)('a local shell gets %s', (_case, platform, environment, expected) => {
  // `toEqual` ignores properties that are undefined, so the `TERM` of the Windows row may be
  // dropped or kept.
  expect(buildPtyEnvironment(environment, platform)).toEqual(expected);
});

// `COMSPEC` or `SHELL` wins, then the login shell, then a default for the platform.
test.each([
  ['win32', { COMSPEC: 'C:\\cmd.exe' }, undefined, 'C:\\cmd.exe', []],
  ['win32', {}, undefined, 'powershell.exe', ['-NoLogo']],
  ['linux', { SHELL: '/bin/fish' }, '/bin/bash', '/bin/fish', []],
  ['linux', {}, '/bin/bash', '/bin/bash', []],
  ['linux', {}, undefined, '/bin/sh', []],
  ['darwin', {}, undefined, '/bin/zsh', []],
] as const)(
  'on %s with %j and the login shell %s it is %s',
  (platform, environment, login, program, args) => {
    expect(userShell(environment, platform, () => login)).toEqual({ program, arguments: args });
  },
);
