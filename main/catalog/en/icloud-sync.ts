/*
 * Holds the English text shown around iCloud sync: the explanation, the account states, the last
 * sync and the notices about oversized keys. The entries are plain strings, so nothing is computed
 * here and the calling code picks the one that matches the current state.
 */
import type { IcloudSyncTexts } from '../fr/icloud-sync.ts';

/**
 * The 2,560-byte limit is written out in both `syncKeysTooLargeDesc` and
 * `syncKeyTooLargeProfileDesc`. A change to it has to be made in both, or the general notice and
 * the per-profile one disagree.
 */
export const icloudSync: IcloudSyncTexts = {
  syncHelp:
    'Your profiles, accounts and secrets are synced between your Mac, iPhone and iPad through the iCloud account already signed in on this Mac. There are no credentials to enter.',
  syncEnable: 'Enable iCloud sync',
  syncEnableDesc:
    'Profiles go through your private iCloud database; passwords, passphrases and private keys through iCloud Keychain, encrypted end to end. No Kastimbra server is involved.',
  syncAccountLabel: 'iCloud account',
  syncAccountAvailable: 'Signed in',
  syncAccountNoAccount: 'No iCloud account on this Mac',
  syncAccountRestricted: 'Restricted',
  syncAccountUnavailable: 'Temporarily unavailable',
  syncAccountUnknown: 'Unknown',
  syncLast: 'Last sync',
  syncNever: 'Never',
  syncErrorLabel: 'Error',
  syncKeysTooLarge: 'Private key not synced, too large',
  syncKeysTooLargeDesc:
    'iCloud Keychain does not accept keys over 2,560 bytes, such as 3072-bit and 4096-bit RSA keys. These profiles reach your other devices without their key; nothing changes on this Mac. Ed25519, ECDSA and 2048-bit RSA keys are synced.',
  syncKeyTooLargeProfileDesc:
    "This profile's key is over the 2,560 bytes that iCloud Keychain allows: the profile reaches your other devices without it. Nothing changes on this Mac.",
  syncNowBtn: 'Sync now',
  syncing: 'Syncing…',
  syncPrivacyNote:
    'Your data stays in your private iCloud, encrypted by Apple. Kastimbra has no access to it, keeps no data, runs no server and asks for no sign-up.',
};
