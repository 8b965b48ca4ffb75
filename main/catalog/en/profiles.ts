/*
 * Contains the English text for managing connection profiles: colour, deletion, duplication and
 * the list of keys they use.
 */
import type { ProfilesTexts } from '../fr/profiles.ts';

export const profiles: ProfilesTexts = {
  port: 'Port',
  profileColor: 'Color',
  profileColorNone: 'No color',
  profileDeleteConfirm: 'Delete this profile?',
  // Quotes the name so that one containing spaces still stands out from the sentence.
  profileDeleteDetail: (name) => `"${name}" will be permanently deleted.`,
  profileLoadError: 'Could not load the profiles',
  profileDeleteError: 'Could not delete the profile',
  profileDuplicated: 'Profile duplicated',
  profileDuplicateError: 'Could not duplicate the profile',
  profileCopySuffix: ' (copy)',
  profileKeysTitle: 'Keys used by your profiles',
  // Adds the plural ending above one: 1 gives `1 profile`, 2 gives `2 profiles`.
  profileKeysProfileCount: (count) => `${count} profile${count > 1 ? 's' : ''}`,
  profileKeysReadOnlyNote:
    'Read-only: these keys are managed by their profile. To reuse one, open the profile and add it to the managed keys there.',
};
