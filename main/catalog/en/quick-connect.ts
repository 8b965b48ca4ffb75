/*
 * Covers in English the quick connection box, the connection notices, the history list and the
 * steps for reaching this Mac over SSH. Functions insert a target, a profile name or an elapsed
 * time; the rest is fixed text.
 */
import type { QuickConnectTexts } from '../fr/quick-connect.ts';

export const quickConnect: QuickConnectTexts = {
  quickConnectSearch: 'Search profiles or type user@host:port…',
  quickConnectTo: (target) => `Connect to ${target}`,
  quickConnectSSHAgent: 'SSH via Agent',
  quickConnectNavigate: 'Navigate',
  quickConnectConnect: 'Connect',

  connected: 'Connected',
  // Names the profile, whereas `connected` is the form to use when there is no name to show.
  connectedToProfile: (profile) => `Connected to ${profile}`,
  connectionFailed: 'Connection failed',
  connectionFailedToProfile: (profile) => `Could not connect to ${profile}`,
  disconnect: 'Disconnect',
  disconnectError: 'Disconnect error',

  historySearchPlaceholder: 'Search connection history…',
  historySearchEmpty: 'No connections in history',
  historySearchNoProfile: 'Profile not found (deleted?)',
  historyJustNow: 'just now',
  // The unit is abbreviated, so no plural is needed: 1 gives `1 min` and 45 gives `45 min`. The
  // caller chooses between minutes, hours and days and does the rounding.
  historyMinutes: (minutes) => `${minutes} min`,
  historyHours: (hours) => `${hours} h`,
  historyDays: (days) => `${days} d`,
  historyClear: 'Clear history',
  historyClearConfirm: 'Clear the entire connection history?',

  thisMacTerminal: 'Terminal on this Mac',
  thisMacIntro:
    'The App Store version is not allowed to start a shell, but it can connect to this Mac over SSH, as it would to a server.',
  thisMacStep1: 'In System Settings > General > Sharing, turn on "Remote Login".',
  thisMacOpenSharing: 'Open Sharing settings',
  thisMacStep2: 'Connect with your account on this Mac. You will be asked for its password.',
  thisMacUsername: 'Username on this Mac',
  thisMacConnect: 'Connect',
  thisMacProfileName: 'This Mac',
  thisMacSharingError: 'The Sharing settings could not be opened',
};
