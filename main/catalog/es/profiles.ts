/*
 * Holds the Spanish text for managing connection profiles: colour, deletion, duplication and the
 * list of keys that profiles use. The suffix for a copied profile starts with a space so that it
 * can be joined straight to the name.
 */
import type { ProfilesTexts } from '../fr/profiles.ts';

export const profiles: ProfilesTexts = {
  port: 'Puerto',
  profileColor: 'Color',
  profileColorNone: 'Sin color',
  profileDeleteConfirm: '¿Eliminar este perfil?',
  profileDeleteDetail: (name) => `«${name}» se eliminará definitivamente.`,
  profileLoadError: 'No se han podido cargar los perfiles',
  profileDeleteError: 'No se ha podido eliminar el perfil',
  profileDuplicated: 'Perfil duplicado',
  profileDuplicateError: 'No se ha podido duplicar el perfil',
  profileCopySuffix: ' (copia)',
  profileKeysTitle: 'Claves que usan tus perfiles',
  // With 1 it gives "1 perfil", with 2 "2 perfiles".
  profileKeysProfileCount: (count) => `${count} ${count > 1 ? 'perfiles' : 'perfil'}`,
  profileKeysReadOnlyNote:
    'Solo lectura: estas claves se gestionan en su perfil. Para reutilizar una, abre el perfil y añádela a las claves gestionadas.',
};
