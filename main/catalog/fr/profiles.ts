/**
 * Holds the French texts for profiles: colour, deletion, duplication and the keys they use.
 */
export const profiles = {
  port: 'Port',
  profileColor: 'Couleur',
  profileColorNone: 'Aucune couleur',
  profileDeleteConfirm: 'Supprimer ce profil ?',
  // The quotes mark where the name starts and ends, so a name with spaces stays readable.
  profileDeleteDetail: (name: string) => `« ${name} » sera définitivement supprimé.`,
  profileLoadError: "Les profils n'ont pas pu être chargés",
  profileDeleteError: "Le profil n'a pas pu être supprimé",
  profileDuplicated: 'Profil dupliqué',
  profileDuplicateError: "Le profil n'a pas pu être dupliqué",
  profileCopySuffix: ' (copie)',
  profileKeysTitle: 'Clés utilisées par vos profils',
  // With 0 or 1 it gives « profil », from 2 on « profils ».
  profileKeysProfileCount: (count: number) => `${count} profil${count > 1 ? 's' : ''}`,
  profileKeysReadOnlyNote:
    'Lecture seule : ces clés sont gérées par leur profil. Pour en réutiliser une, ouvrez son profil et ajoutez-la aux clés gérées.',
};

export type ProfilesTexts = typeof profiles;
