/*
 * Holds the German wording for listing, deleting and duplicating profiles, as fixed strings plus
 * functions that insert a name or a count, all typed against the shape declared beside the French
 * catalogue.
 */
import type { ProfilesTexts } from '../fr/profiles.ts';

export const profiles: ProfilesTexts = {
  port: 'Port',
  profileColor: 'Farbe',
  profileColorNone: 'Keine Farbe',
  profileDeleteConfirm: 'Dieses Profil löschen?',
  profileDeleteDetail: (name) => `„${name}“ wird endgültig gelöscht.`,
  profileLoadError: 'Die Profile konnten nicht geladen werden',
  profileDeleteError: 'Das Profil konnte nicht gelöscht werden',
  profileDuplicated: 'Profil dupliziert',
  profileDuplicateError: 'Das Profil konnte nicht dupliziert werden',
  profileCopySuffix: ' (Kopie)',
  profileKeysTitle: 'Von Ihren Profilen verwendete Schlüssel',
  // The noun is chosen separately from the number: 1 gives “1 Profil”, 3 gives “3 Profile”.
  profileKeysProfileCount: (count) => `${count} ${count > 1 ? 'Profile' : 'Profil'}`,
  profileKeysReadOnlyNote:
    'Schreibgeschützt: Diese Schlüssel werden in ihrem Profil verwaltet. Um einen wiederzuverwenden, öffnen Sie das Profil und fügen Sie ihn dort den verwalteten Schlüsseln hinzu.',
};
