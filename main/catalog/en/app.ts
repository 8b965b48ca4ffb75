/*
 * Supplies the English texts for the application as a whole: the lock screen, quitting, crash
 * recovery, notifications and the reports on what the assistant does. Session names, paths and
 * errors are inserted as received. Counting entries add an "s" above 1, so the caller passes
 * numbers and no ready-made plural.
 */
import type { AppTexts } from '../fr/app.ts';

export const app: AppTexts = {
  appLockScreenTitle: 'Application locked',
  appLockPasswordPlaceholder: 'Master password',
  ariaLabelMasterPassword: 'Master password',
  ariaLabelConfirmPassword: 'Confirm password',
  appLockUnlock: 'Unlock',
  appLockVerifying: 'Verifying…',
  appLockWrongPassword: 'Wrong password',
  appLockCommError: 'Communication error',
  appLockLockNow: 'Lock now',
  appLockAutoTimeout: 'Lock after inactivity (minutes, 0 = disabled)',
  appLockTimeoutRefused:
    'Delay not saved, the previous value is kept. Enter a whole number of minutes, no more than one day.',
  appLockDisconnectOnLock: 'Disconnect sessions on lock',
  appLockDisconnectOnLockHelp:
    'Locking hides the interface. Enable this option to also disconnect SSH, RDP, VNC, Telnet and the serial console.',

  appShellConnectedViaUrl: 'Connected through an ssh:// link',
  appShellDisconnected: (session) => `${session}: session disconnected`,
  appShellMcpSessionOpened: (session) => `Session opened by the assistant: ${session}`,
  appShellMcpSessionClosed: (session) => `Session closed by the assistant: ${session}`,
  // Arguments arrive as path, chunks, kilobytes, but the size is printed before the chunks:
  // ('/tmp/a', 2, 12) gives "The assistant wrote /tmp/a (12 KB in 2 chunks)". The size is not
  // rounded here.
  appShellMcpFileWritten: (path, chunks, kilobytes) =>
    `The assistant wrote ${path} (${kilobytes} KB in ${chunks} chunk${chunks > 1 ? 's' : ''})`,
  appShellMcpActivity: (activity) => `Assistant: ${activity}`,
  appStorePage: 'App Store',

  quitTitle: 'Active Sessions',
  // 1 gives "1 active session", 3 gives "3 active sessions".
  quitMessage: (sessions) => `${sessions} active session${sessions > 1 ? 's' : ''}`,
  quitDetail: 'If you quit, all SSH, RDP and terminal sessions will be closed.',
  quitButton: 'Quit',

  crashTitle: 'Tolvix ran into a problem',
  crashMessage: 'The window must be reloaded. Active sessions will be closed.',
  crashReloadButton: 'Reload',

  // The panel name opens the sentence, so it needs a capital letter. The default label just below
  // fits the same slot and gives "This panel stopped working".
  errorBoundaryTitle: (panel) => `${panel} stopped working`,
  errorBoundaryDefaultLabel: 'This panel',
  errorBoundaryDesc: 'The rest of Tolvix keeps working. Reload the panel to try again.',
  errorBoundaryReload: 'Reload panel',

  notifSessionDisconnected: 'Session disconnected',
  notifTransferComplete: 'Transfer complete',
  notifVncConnectionError: (error) => `VNC connection error: ${error}`,
  toastConnectedTo: (name) => `Connected to ${name}`,
  toastConnectionFailedTo: (name) => `Could not connect to ${name}`,
  toastRdpConnectionFailedTo: (name) => `Could not connect to ${name} over RDP`,
  // The noun takes its "s" above 1, while "could not be restored" suits singular and plural alike,
  // so one template is enough.
  toastRestoreFailedCount: (sessions) =>
    `${sessions} session${sessions > 1 ? 's' : ''} could not be restored`,
};
