/**
 * Holds the French texts for shared accounts and, at the same time, defines the shape a
 * translation of them must have. Strings containing an apostrophe use double quotes, which avoids
 * escaping.
 */
export const accounts = {
  account: 'Compte',
  accountNone: 'Aucun (identifiants saisis ici)',
  accountNew: 'Nouveau compte',
  accountEdit: 'Modifier le compte',
  accountShared: 'Comptes partagés',
  accountNoShared: 'Aucun compte partagé',
  accountNoResults: 'Aucun résultat',
  accountReuse: 'Un compte permet de réutiliser les mêmes identifiants pour plusieurs connexions',
  accountName: 'Nom du compte',
  accountNamePlaceholder: 'ex. : Admin Production',
  accountNameExample: 'ex. : Serveur de production',
  accountNoUsername: "Le compte choisi n'a pas de nom d'utilisateur",
  accountPasswordEdit: "laisser vide pour garder l'actuel",
  accountEncrypted: 'Chiffré et conservé en sécurité sur cet ordinateur',
  accountWillUse: 'Sera utilisé :',
  accountSaving: 'Enregistrement…',
  accountCreateError: "Le compte n'a pas pu être créé",
  accountUpdateError: "Le compte n'a pas pu être modifié",
  accountDeleteConfirm: 'Supprimer ce compte ?',
  // The parameter needs its explicit type because nothing else supplies one here; an object
  // annotated with the exported type can infer it.
  accountDeleteDetail: (name: string) =>
    `« ${name} » sera définitivement supprimé. Les connexions qui utilisent ce compte devront être reconfigurées.`,
  manageAccounts: 'Gérer les comptes',
};

/**
 * Derived from the object, so adding a key here makes it required in each object declared with
 * this type. Without "as const" the values widen to string, which lets translations differ from
 * the French.
 */
export type AccountsTexts = typeof accounts;
